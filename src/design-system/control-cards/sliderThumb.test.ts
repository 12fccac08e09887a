/*
 * Checks the thumb's place under a finger and the side its label takes.
 */
import { expect, test } from 'vitest';
import { isLabelOnRight, thumbOffset } from './sliderThumb';

// 110.5 less half the thumb, 10.5, is 100; 0.7 of 200 turns the label after 140.
test.each([
  [5, 0, true],
  [110.5, 100, true],
  [150.5, 140, true],
  [151, 140.5, false],
  [400, 179, false],
])('a finger at %d on a track of 200 puts the thumb at %d', (touchX, offset, labelOnRight) => {
  expect(thumbOffset(touchX, 200)).toBe(offset);
  expect(isLabelOnRight(offset, 200)).toBe(labelOnRight);
});

test('a track that has no width yet keeps the thumb at its start', () => {
  expect(thumbOffset(50, 0)).toBe(0);
});
