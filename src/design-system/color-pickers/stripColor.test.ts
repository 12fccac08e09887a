/*
 * Between margins of half a thumb, 10 to 110 is the usable width, so 60 is its middle.
 */
import { expect, test } from 'vitest';
import { stripColor } from './stripColor';

test.each([
  [5, 5, 0, 1],
  [60, 104, 0.5, 0.5],
  [500, 500, 1, 0],
])('a touch at %d, %d of a strip of 120 by 208 has hue %d and saturation %d', (x, y, hue, saturation) => {
  expect(stripColor(x, y, 120, 208)).toEqual({ hue, saturation });
});
