/*
 * Checks the length-prefixed text encoding and the strict hexadecimal parser.
 */
import { expect, test } from 'vitest';
import { fromHex, fromUInt8StringWithLengthArray, toHex } from './bytes';

test('texts stand behind the number of their UTF-8 bytes', () => {
  expect(toHex(fromUInt8StringWithLengthArray(['Küche', '']))).toBe('064BC3BC63686500');
  // Each ü takes two bytes, so 128 make 256, one above the limit.
  expect(() => fromUInt8StringWithLengthArray(['ü'.repeat(128)])).toThrow(RangeError);
});

test('only pairs of hexadecimal digits are bytes', () => {
  expect(fromHex('00fF')).toEqual([0, 255]);
  for (const text of ['0', '0x10', 'zz']) expect(() => fromHex(text), text).toThrow(RangeError);
});
