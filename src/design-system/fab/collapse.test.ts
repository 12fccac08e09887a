/*
 * Pins the limits of `isCollapsedBy`: a velocity of exactly 1 decides nothing, and a negative
 * offset outweighs a fast scroll.
 */
import { expect, test } from 'vitest';
import { isCollapsedBy } from './collapse';

test.each([
  [100, 1, undefined],
  [100, 1.5, true],
  [100, -1.5, false],
  [-3, 2, false],
  [0, 0.5, undefined],
])('at offset %d with velocity %d the label is hidden: %s', (offset, velocity, hidden) => {
  expect(isCollapsedBy(offset, velocity)).toBe(hidden);
});
