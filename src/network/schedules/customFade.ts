/*
 * Turns the fade that a user types into a resolution with a count of steps, and such a transition
 * back into text. A typed number is first brought to seconds, then given a resolution, rounded and
 * capped. The text handed back is made from that result, so number and unit can differ from what
 * was typed.
 */
import { useTranslation } from '@/core/translation/translations';
import type { TransitionTime } from '@/mesh/formats/scheduleRegister';
import { parseTransitionTime } from '@/mesh/formats/scheduleRegister';
import { numberText } from '@/platform/writing';

export type FadeUnit = 'seconds' | 'minutes';

/** What a user types for a fade. */
export interface CustomFade {
  steps: string;
  unit: FadeUnit;
}

/** Steps in a second, or seconds in a step, by the resolution. */
export function toSeconds({ resolution, steps }: TransitionTime): number {
  return resolution === 0 ? steps / 10 : steps * { 1: 1, 2: 10, 3: 600 }[resolution];
}

const toText = (value: number): string =>
  numberText(Math.round(value * 100) / 100, useTranslation().language);

export function toCustomFading(transition: TransitionTime): CustomFade {
  const seconds = toSeconds(transition);
  return transition.resolution < 2
    ? { steps: toText(seconds), unit: 'seconds' }
    : { steps: toText(seconds / 60), unit: 'minutes' };
}

const MAX_STEPS = 62;

/** The nearest transition that devices know, and how to write it. */
export function toNearestTransitionTime(
  value: number,
  unit: FadeUnit,
): CustomFade & { transitionTime: TransitionTime } {
  const seconds = unit === 'minutes' ? value * 60 : value;
  if (seconds <= 0) {
    return { steps: '0', unit, transitionTime: parseTransitionTime({ resolution: 0, steps: 0 }) };
  }
  const [resolution, steps] = nearestSteps(seconds);
  // The cap matters only at resolution 3: 700 minutes give 70 steps, cut to 62, which is 620
  // minutes.
  const transitionTime = parseTransitionTime({ resolution, steps: Math.min(Math.round(steps), MAX_STEPS) });
  return { ...toCustomFading(transitionTime), transitionTime };
}

function nearestSteps(seconds: number): [resolution: number, steps: number] {
  // Each bound is 62 steps of its resolution, so rounding stays within the maximum. 90 seconds
  // become [2, 9], written as 1.5 minutes.
  if (seconds < 6.2) return [0, seconds * 10];
  if (seconds < 62) return [1, seconds];
  if (seconds < 620) return [2, seconds / 10];
  return [3, seconds / 600];
}
