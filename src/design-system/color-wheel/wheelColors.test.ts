/*
 * Checks that polar2Color and getThumbPosition undo each other: a point becomes a colour and must
 * return to the same point.
 */
import { expect, test } from 'vitest';
import { polarPoint } from '../geometry/circle';
import { getThumbPosition, polar2Color } from './wheelColors';

const center = { x: 100, y: 100 };

// The radius is 80. Hue grows anticlockwise from the right, and 60 lies 40 from the centre, hence
// saturation 0.5.
test.each([
  ['right edge', 180, 100, 0, 1],
  ['top edge', 100, 20, 0.25, 1],
  ['left, half way', 60, 100, 0.5, 0.5],
  ['bottom edge', 100, 180, 0.75, 1],
  ['centre', 100, 100, 0, 0],
])('%s of the wheel', (_, x, y, h, s) => {
  const { theta, distance } = polarPoint({ x, y }, center);
  const color = polar2Color(theta, distance, 80);
  expect([color.h, color.s]).toEqual([expect.closeTo(h), expect.closeTo(s)]);
  const thumb = getThumbPosition(80, color.h * 360, color.s * 100, center);
  expect([thumb.x, thumb.y]).toEqual([expect.closeTo(x), expect.closeTo(y)]);
});

// Uncapped, 300 / 80 would be 3.75.
test('a touch outside the wheel has the colour of its edge', () => {
  expect(polar2Color(0, 300, 80)).toEqual({ h: 0, s: 1 });
});
