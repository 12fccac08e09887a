/*
 * Checks both sides of each bound between ranges, such as 10 and 11 lux, and that the threshold a
 * range sets lies within that same range.
 */
import { expect, test } from 'vitest';
import { brightnessRanges, rangeOf, thresholdFor } from './brightnessRanges';

test.each([
  [5, 'night'],
  [10, 'night'],
  [11, 'dusk'],
  [50, 'dusk'],
  [51, 'roomlight'],
  [400, 'roomlight'],
  [401, 'daylight'],
  [1000, 'daylight'],
])('%i lux are "%s"', (threshold, range) => {
  expect(rangeOf(threshold)).toBe(range);
});

test('a range that is chosen stays marked', () => {
  expect(brightnessRanges.map((range) => rangeOf(thresholdFor(range)))).toEqual(brightnessRanges);
});
