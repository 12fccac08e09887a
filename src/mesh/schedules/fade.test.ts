/*
 * Checks that the two named fades survive the way to a transition and back, and what becomes of
 * values that match neither.
 */
import { expect, test } from 'vitest';
import { fadeToTransitionTime, transitionTimeToNearestFade } from './fade';

test.each(['instant', 'smooth'])('a fade %s is read back from its transition', (fade) => {
  expect(transitionTimeToNearestFade(fadeToTransitionTime(fade))).toBe(fade);
});

test('any other transition is custom, any other fade instant', () => {
  expect(transitionTimeToNearestFade({ resolution: 1, steps: 4 })).toBe('custom');
  expect(fadeToTransitionTime('custom')).toEqual({ resolution: 0, steps: 0 });
});
