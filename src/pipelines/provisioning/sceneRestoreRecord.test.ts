/*
 * Checks the scene record byte by byte: the count, then the number and values of each scene, low
 * byte first.
 */
import { expect, test } from 'vitest';
import { calculateRestoreValue } from './sceneRestoreRecord';

const LIGHT = 'com.orvanta.led.white';
const SOCKET = 'com.orvanta.socket';
const entry = (sceneNumber: number, ...sceneValue: number[]) => ({ sceneNumber, sceneValue });

test.each([
  ['a light', LIGHT, [entry(5, 258)], [1, 5, 0, 2, 1, 0]],
  ['another device', SOCKET, [entry(300, 1)], [1, 0x2c, 1, 1, 0]],
  ['scenes in the order of their numbers', SOCKET, [entry(7, 1), entry(6, 0)], [2, 6, 0, 0, 0, 7, 0, 1, 0]],
  ['values beyond 16 bits', SOCKET, [entry(1, -1, 0x12345)], [1, 1, 0, 0xff, 0xff, 0x45, 0x23]],
  ['no scenes', LIGHT, [], [0]],
])('the record holds %s', (_, type, entries, bytes) => {
  expect(calculateRestoreValue(entries, type)).toEqual(bytes);
});

test('a device holds the 16 scenes with the lowest numbers', () => {
  const entries = Array.from({ length: 17 }, (_, index) => entry(17 - index, 1));
  const [count, ...bytes] = calculateRestoreValue(entries, SOCKET);
  // A scene with one value takes four bytes, so the fourth from the end begins the last scene: 16,
  // as 17 is left out.
  expect([count, bytes.length, bytes.at(-4)]).toEqual([16, 16 * 4, 16]);
});
