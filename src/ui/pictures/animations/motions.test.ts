/*
 * Checks the easing between the values of a motion, and that drawings and motions agree on the
 * names of layers.
 */
import { expect, test } from 'vitest';
import { drawings } from '../drawings';
import { motions, valueAt } from './motions';

// 0.3 lies halfway from 0.2 to 0.4, where easing changes nothing: 15. Outside the stretches the
// first or last value holds.
test.each([
  [0, 10],
  [0.2, 10],
  [0.3, 15],
  [0.4, 20],
  [0.7, 0],
  [1, 0],
])('at %f of the whole', (progress, value) =>
  expect(valueAt([0.2, 0.4, 0.6], [10, 20, 0], progress)).toBeCloseTo(value),
);

test('every layer of a drawing has a motion', () => {
  const layers = Object.values(drawings).flatMap((drawing) =>
    [...drawing.matchAll(/<!--(.*?)-->/g)].map(([, name]) => name!),
  );
  expect(layers.filter((name) => !(name in motions))).toEqual([]);
  // Without this, having no layers at all would pass the check above.
  expect(layers.length).toBeGreaterThan(0);
});
