/*
 * Checks the shapes that a whole row gets, by running each position through `segmentType` and then
 * `segmentShape`.
 */
import { expect, test } from 'vitest';
import { segmentShape, segmentType } from './segmentShape';

const shapes = (count: number, density: number) =>
  Array.from({ length: count }, (_, position) => segmentShape(segmentType(position, count), density));

test('neighbouring segments share a line, and only the outer ends are round', () => {
  expect(shapes(3, 0)).toMatchObject([
    { height: 40, paddingHorizontal: 20, borderTopLeftRadius: 20, borderBottomLeftRadius: 20 },
    { height: 40, borderLeftWidth: 0 },
    { height: 40, borderLeftWidth: 0, borderTopEndRadius: 20, borderBottomEndRadius: 20 },
  ]);
  // `toMatchObject` passes over properties that aren't listed, so the missing radius needs a check
  // of its own.
  expect(shapes(3, 0)[1]).not.toHaveProperty('borderTopEndRadius');
});

// Density -2 gives a height of 32 and so a radius of 16.
test('a segment that stands alone is round on the left only', () => {
  expect(shapes(1, -2)).toEqual([
    expect.objectContaining({ height: 32, borderWidth: 1, borderBottomLeftRadius: 16 }),
  ]);
  expect(shapes(1, -2)[0]).not.toHaveProperty('borderTopEndRadius');
});
