/*
 * Maps fade names to register transitions and back. The way back compares by content, as an equal
 * transition may be another object; what equals neither known pair is custom, and custom itself
 * maps to instant.
 */
import isEqual from 'lodash/isEqual';
import { parseTransitionTime, type TransitionTime } from '../formats/scheduleRegister';

const FADES = {
  instant: parseTransitionTime({ resolution: 0, steps: 0 }),
  /** Five seconds. */
  smooth: parseTransitionTime({ resolution: 1, steps: 5 }),
};
export type Fade = keyof typeof FADES | 'custom';

export const fadeToTransitionTime = (fade: string): TransitionTime =>
  fade === 'smooth' ? FADES.smooth : FADES.instant;

export function transitionTimeToNearestFade(transition: TransitionTime): Fade {
  if (isEqual(transition, FADES.instant)) return 'instant';
  return isEqual(transition, FADES.smooth) ? 'smooth' : 'custom';
}
