/*
 * Checks that places on the track give the expected values and that these survive the way back
 * through `fractionOf`.
 */
import { expect, test } from 'vitest';
import { fractionOf, valueAt } from './sliderValue';

// In steps of 2 from 1, a fraction of 0.3 is 2.7 along, which rounds to one step and gives 3.
test.each([
  [0, 100, 0, 0.125, 12.5],
  [0, 100, 5, 0.13, 15],
  [1, 10, 2, 0.3, 3],
  [1, 10, 2, 1, 10],
  [0, 1, 0.1, 0.31, 0.3],
  [-32768, 32767, 1, 0.5, 0],
  [0, 100, 0, -2, 0],
  [5, 5, 1, 0.5, 5],
])(
  'from %d to %d in steps of %d, %d of the track is %d',
  (minimumValue, maximumValue, step, fraction, value) => {
    const range = { minimumValue, maximumValue, step };
    expect(valueAt(fraction, range)).toBe(value);
    if (maximumValue > minimumValue) expect(valueAt(fractionOf(value, range), range)).toBe(value);
  },
);
