/*
 * Checks `lineClass` against a table: an empty second line counts as none, and a limit of 2 gives
 * 'three' even without a text.
 */
import { expect, test } from 'vitest';
import { type LineClass, lineClass } from './lineClass';

test.for<[secondary: string | undefined, lines: number | undefined, LineClass]>([
  [undefined, undefined, 'one'],
  ['', undefined, 'one'],
  ['text', undefined, 'two'],
  ['text', 5, 'two'],
  ['text', 2, 'three'],
  [undefined, 2, 'three'],
])('a second line "%s" of %s lines makes a row of class %s', ([secondary, lines, expected]) => {
  expect(lineClass(secondary, lines)).toBe(expected);
});
