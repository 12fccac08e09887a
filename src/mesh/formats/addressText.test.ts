/*
 * Checks that addresses are written as at least four uppercase hex digits, and that reading is
 * more lenient than writing.
 */
import { expect, test } from 'vitest';
import { decodeAddress, encodeAddress } from './addressText';

test.each([
  [0, '0000'],
  [1, '0001'],
  [0xc000, 'C000'],
  [0x10000, '10000'],
])('writes %i as %s and reads it back', (address, text) => {
  expect(encodeAddress(address)).toBe(text);
  expect(decodeAddress(text)).toBe(address);
});

// Reading stops at the first character that is no hex digit, so the 12 before the space gives
// 0x12, which is 18.
test.each([
  ['c000', 0xc000],
  ['0xC000', 0xc000],
  [' 12 nodes', 0x12],
])('reads %j', (text, address) => {
  expect(decodeAddress(text)).toBe(address);
});

test.each(['', '0x', 'node'])('finds no number in %j', (text) => {
  expect(() => decodeAddress(text)).toThrow('Failed to parse Base 16 encoded number');
});

test('refuses what is no whole number', () => {
  expect(() => encodeAddress(1.5)).toThrow();
  // All hex digits, but too large for a number to hold exactly.
  expect(() => decodeAddress('912550884AB940E9BBCB21D6C8E7BFCE')).toThrow();
});
