/*
 * Checks the drag arithmetic on a track of 300, where the thumb has 280 points of travel: it stops
 * at both ends, and the label changes sides only beyond 210.
 */
import { expect, test } from 'vitest';
import { dragFraction, dragPosition, isLabelOnFilledPart } from './dragPosition';

test.each([
  [100, 50, 150, 150 / 280, false],
  [100, 500, 280, 1, true],
  [100, -500, 0, 0, false],
  [100, 110, 210, 0.75, false],
  [100, 111, 211, 211 / 280, true],
])('a thumb at %d moved by %d on a track of 300', (start, translation, position, fraction, onFilledPart) => {
  const moved = dragPosition(start, translation, 300);
  expect([moved, dragFraction(moved, 300), isLabelOnFilledPart(moved, 300)]).toEqual([
    position,
    fraction,
    onFilledPart,
  ]);
});
