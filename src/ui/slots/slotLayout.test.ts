/*
 * Checks slot sizes for several window widths, and tile widths.
 */
import { expect, test } from 'vitest';
import { slotSizeIn, tileWidth } from './slotLayout';

// 372 - 32 - 40 leaves 300, which just reaches the cap of 50.
test.each([
  [360, 48],
  [372, 50],
  [1000, 50],
])('six slots fill a window of %d points with squares of %d', (width, size) => {
  expect(slotSizeIn(width)).toBe(size);
});

test('a tile covers its slots and the gaps between them', () => {
  expect(tileWidth(1, 50, 8)).toBe(50);
  expect(tileWidth(3, 50, 8)).toBe(166);
});
