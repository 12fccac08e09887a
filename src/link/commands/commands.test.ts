/*
 * Checks the bytes of an advertised command, then runs CommandSender through the real bridge
 * against the advertiser of a simulated phone. Fake timers stand for the five-second turns and the
 * bridge's shortest airtime, so a test moves time on itself. The advertiser is shared by the
 * tests, which is why the hooks reset its list, its receiver and its failure.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { permissionsService } from '@/core/services/permissionsService';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { Peripheral } from '../scan/Peripheral';
import { blePeripheralBridge } from './blePeripheralBridge';
import { CommandSender } from './CommandSender';
import { AdvertisedCommand, calculatePayload } from './calculatePayload';

const { reset, updateMode } = AdvertisedCommand;

// The last byte brings the sum of all bytes to a multiple of 256. In the first row
// FF+01+03+A1+B2+C3 is 793, which leaves 25, and 256-25 is 231, or E7. A counter of 256 is cut to
// 00.
test.each([
  [1, reset, 'A1B2C3', 'FF0103A1B2C3E7'],
  [2, reset, 'A1B2C3', 'FF0203A1B2C3E6'],
  [1, updateMode, 'A1B2C3', 'FF0102A1B2C3E8'],
  [256, reset, 'A1B2C3', 'FF0003A1B2C3E8'],
  [1, reset, '', 'FF0103FD'],
  [1, reset, null, undefined],
] as const)('press %i sends command %i to "%s" as %s', (counter, command, macBytes, payload) => {
  expect(calculatePayload(counter, command, macBytes)).toBe(payload);
});

const { advertiser } = simulatedPhone;
const heard = vi.fn();
/**
 * The cast is enough because the sender reads only macBytes, and tells devices apart by object
 * identity.
 */
const lamp = { macBytes: 'A1B2C3' } as Peripheral;
const newSender = () => new CommandSender({ bridge: blePeripheralBridge, permissionsService }, reset);

beforeEach(() => {
  vi.useFakeTimers();
  advertiser.sent.length = 0;
  advertiser.receiver = heard.mockClear();
});
afterEach(async () => {
  advertiser.failure = undefined;
  // Runs out the sender's turn and the bridge's delayed stop while the timers are still fake, so
  // that neither reaches into the next test.
  await vi.runAllTimersAsync();
  vi.useRealTimers();
});

test('one command at a time is on the air, for five seconds', async () => {
  const sender = newSender();
  expect(await sender.send(lamp)).toBe(true);
  // The lamp keeps its place in the line until its turn ends, so a repeated press is refused and
  // not queued.
  expect(await sender.send(lamp)).toBe(false);
  await vi.advanceTimersByTimeAsync(5000);
  expect(sender.receiver).toBeUndefined();
  expect(await sender.send(lamp)).toBe(true);
  expect(advertiser.sent).toEqual(['FF0103A1B2C3E7', 'FF0203A1B2C3E6']);
});

// At 5000 ms the first turn is over and the second device is on the air before the page is left.
// At 4000 ms stop empties the line first, so the waiting call finds its device gone and answers
// false.
test.each([
  ['is told after the first', 5000, [true, 2]],
  ['is told nothing if the page is left before', 4000, [false, 1]],
])('a second device that is confirmed meanwhile %s', async (_, leftAfter, end) => {
  const sender = newSender();
  const other = { macBytes: 'D4E5F6' } as Peripheral;
  await sender.send(lamp);
  const isTold = sender.send(other);
  await vi.advanceTimersByTimeAsync(4000);
  expect([sender.receiver, advertiser.sent.length]).toEqual([lamp, 1]);
  await vi.advanceTimersByTimeAsync(leftAfter - 4000);
  sender.stop();
  await vi.advanceTimersByTimeAsync(10_000);
  expect([await isTold, advertiser.sent.length]).toEqual(end);
  expect(sender.receiver).toBeUndefined();
  expect(await sender.send(other)).toBe(true);
});

test('devices hear a command although its page is left at once', async () => {
  const sender = newSender();
  await sender.send(lamp);
  sender.stop();
  // After 500 ms the payload is still on the air, since the bridge delays the stop until 1000 ms
  // after the start. The send that follows takes its place and cancels that stop.
  await vi.advanceTimersByTimeAsync(500);
  expect(heard).toHaveBeenCalledOnce();
  expect(await sender.send(lamp)).toBe(true);
});

test('a device without readable digits is told nothing, since others might feel meant', async () => {
  // The sender has to refuse the empty name itself: calculatePayload would still make FF0103FD of
  // it, a command without digits.
  for (const macBytes of ['', null, 'XYZ']) {
    expect(await newSender().send({ macBytes } as Peripheral)).toBe(false);
  }
  expect(advertiser.sent).toEqual([]);
});

test('after a failure the next press is taken', async () => {
  const sender = newSender();
  advertiser.failure = new Error('Bluetooth is off');
  expect(await sender.send(lamp)).toBe(false);
  expect(sender.hasFailed).toBe(true);
  advertiser.failure = undefined;
  // A failed start frees the lamp's place at once and its turn isn't waited for, so no time has to
  // pass here. Beginning the new turn clears hasFailed.
  expect(await sender.send(lamp)).toBe(true);
  expect(sender.hasFailed).toBe(false);
});
