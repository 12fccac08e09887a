/*
 * Checks the three tables of curves by their ends, by some values in between and by how their
 * emphasized roles differ.
 */
import { expect, test } from 'vitest';
import { animationCurves } from './animationCurves';
import { animationMotionCurves } from './animationMotionCurves';
import { animationMotionTokens } from './animationMotionTokens';

/**
 * The elastic entries are makers, so they are taken out and called with their default period. Left
 * as they are, `curve(0)` would return a function instead of a number.
 */
const { elasticIn, elasticInOut, elasticOut, ...plainCurves } = animationCurves;
const curves = {
  ...plainCurves,
  elasticIn: elasticIn(),
  elasticInOut: elasticInOut(),
  elasticOut: elasticOut(),
};

test('every curve starts at 0 and ends at 1', () => {
  for (const table of [curves, animationMotionCurves, animationMotionTokens]) {
    for (const [name, curve] of Object.entries(table)) {
      // The name stands on both sides so that a failure tells which curve it belongs to.
      expect([name, curve(0), curve(1)]).toEqual([name, expect.closeTo(0), expect.closeTo(1)]);
    }
  }
});

// `bounceIn` at 0.5 is 1 - bounce(0.5) = 1 - 0.765625 = 0.234375, and `bounceInOut` at 0.25 is
// half of that.
test.each<[keyof typeof curves, number, number]>([
  ['bounceIn', 0.5, 0.234375],
  ['bounceInOut', 0.25, 0.1171875],
  ['bounceInOut', 0.5, 0.5],
  ['bounceInOut', 0.75, 0.8828125],
  ['decelerate', 0.5, 0.75],
  ['elasticOut', 0.25, 1.125],
  ['elasticIn', 0.75, -0.125],
  ['elasticInOut', 0.5, 0.5],
  ['easeInOutCubicEmphasized', 0.166666, 0.4],
])('%s at %d is %d', (name, t, eased) => {
  expect(curves[name](t)).toBeCloseTo(eased);
});

test('the emphasized role is the three-point curve in one table and a single Bézier in the other', () => {
  expect(animationMotionCurves.easingEmphasized).toBe(animationCurves.easeInOutCubicEmphasized);
  expect(animationMotionTokens.easingEmphasized(0.1)).not.toBeCloseTo(
    animationMotionCurves.easingEmphasized(0.1),
  );
});
