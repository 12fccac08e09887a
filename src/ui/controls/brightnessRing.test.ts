/*
 * Checks both directions of the ring's conversion between angle and brightness, also in the
 * opening below, where the angle jumps by a turn.
 */
import { expect, test } from 'vitest';
import { polarPoint } from '@/design-system';
import { angleOfValue, valueOfAngle } from './brightnessRing';

const center = { x: 100, y: 100 };

// Angles grow counterclockwise from the right. The left is at 180°, which gives (225 - 180) / 270
// = 1/6.
test.each([
  ['at the lower left end', 30, 170, 0],
  ['at the left', 20, 100, 1 / 6],
  ['at the top', 100, 10, 0.5],
  ['at the right', 190, 100, 5 / 6],
  ['at the lower right end', 170, 170, 1],
  ['in the opening, on its left half', 99, 190, 0],
  ['in the opening, on its right half', 101, 190, 1],
  ['straight below', 100, 190, 1],
])('a finger %s', (_, x, y, value) => {
  expect(valueOfAngle(polarPoint({ x, y }, center).theta)).toBeCloseTo(value);
});

// Steps of 1/64 are exact in binary, so the loop reaches 1 itself.
test('the thumb stands where the finger was', () => {
  for (let value = 0; value <= 1; value += 1 / 64) {
    // As `Math.atan2` gives it.
    const angle = angleOfValue(value);
    expect(valueOfAngle(angle > Math.PI ? angle - 2 * Math.PI : angle)).toBeCloseTo(value);
  }
});
