/*
 * Checks that a text within the bounds comes back unchanged, one beyond them as the bound, and one
 * without a number as undefined.
 */
import { expect, test } from 'vitest';
import { submittedText } from './submittedText';

test.each([
  ['150', '100'],
  ['-3', '0'],
  ['42.9', '42.9'],
  ['007', '007'],
  ['', undefined],
  ['abc', undefined],
])('"%s" is handed over as %s', (typed, accepted) => {
  expect(submittedText(typed, 0, 100)).toBe(accepted);
});

test('without bounds every number is taken', () => {
  expect(submittedText('-12000')).toBe('-12000');
});
