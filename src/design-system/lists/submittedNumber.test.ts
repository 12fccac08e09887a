/*
 * Checks how typed texts are parsed, scaled by the unit, clamped and floored to a step.
 */
import { expect, test } from 'vitest';
import { type NumberRange, submittedNumber } from './submittedNumber';

const interval: NumberRange = { minimumValue: 10, maximumValue: 320, step: 10 };
/**
 * Steps count from zero, not from the minimum: 1 floors to 0 and is then clamped back to 1.
 */
const odd: NumberRange = { minimumValue: 1, maximumValue: 9, step: 2 };

test.for<[string, NumberRange, number | undefined]>([
  ['47', interval, 40],
  ['5', interval, 10],
  ['999', interval, 320],
  [' 120 ms', interval, 120],
  ['fast', interval, undefined],
  ['', interval, undefined],
  ['1', odd, 1],
  ['-3', {}, -3],
  ['30', { minimumValue: 0.2, maximumValue: 180, unitSize: 1 / 60 }, 0.5],
])('"%s" in %o is %s', ([text, range, number]) => {
  expect(submittedNumber(text, range)).toBe(number);
});
