import { Transition, TransitionResolution } from '@/bluetooth-mesh/values/Transition';
import type { Change } from '../outputs/Quantity';

const DELAY_STEP = 5;
const RESOLUTIONS = [
  TransitionResolution.HundredMilliseconds,
  TransitionResolution.Seconds,
  TransitionResolution.TenSeconds,
  TransitionResolution.TenMinutes,
];
const MOST_STEPS = 62;
const UNKNOWN = Transition.fromSteps(63, TransitionResolution.HundredMilliseconds);

/** When the change that a message asks for begins, and how long it takes. */
export const changeOf = ({ transition, delay = 0 }: { transition?: Transition; delay?: number }): Change => ({
  delay: delay * DELAY_STEP,
  duration: (transition && Transition.milliseconds(transition)) ?? 0,
});

/** The finest transition that is long enough. */
export function transitionOf(milliseconds: number): Transition {
  for (const resolution of RESOLUTIONS) {
    const steps = Math.ceil(milliseconds / Transition.milliseconds({ steps: 1, resolution })!);
    if (steps <= MOST_STEPS) return Transition.fromSteps(steps, resolution);
  }
  return UNKNOWN;
}
