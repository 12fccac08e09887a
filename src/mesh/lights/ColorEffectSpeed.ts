import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { Transition, TransitionResolution } from '@/bluetooth-mesh/values/Transition';

export const ColorEffectSpeed = { slow: 'slow', default: 'default', fast: 'fast' } as const;
export type ColorEffectSpeed = (typeof ColorEffectSpeed)[keyof typeof ColorEffectSpeed];

/** How far the hue moves in a second. */
const HUE_STEPS: Record<ColorEffectSpeed, number> = { slow: 819, default: 1638, fast: 3276 };

/** For the element or the group address that holds the hue. Null stops it. */
export const colorRunCommand = (speed: ColorEffectSpeed | null, transactionId: number) =>
  Messages.GenericMoveSetUnacknowledged(
    speed === null ? 0 : (HUE_STEPS[speed] ?? HUE_STEPS.default),
    transactionId,
    Transition.fromSteps(speed === null ? 0 : 10, TransitionResolution.HundredMilliseconds),
    0,
  );

/** Slower than any run: a light that hardly changes. */
const LEAST_STEPS = HUE_STEPS.slow / 2;

/** The speed of a run that moves the hue so far in a second; null if the colours stand still. */
export function speedOfSteps(steps: number): ColorEffectSpeed | null {
  if (steps < LEAST_STEPS) return null;
  const speeds = Object.values(ColorEffectSpeed);
  // Answers take their time, but each speed is twice the one before.
  return speeds.find((speed) => steps < HUE_STEPS[speed] * Math.SQRT2) ?? ColorEffectSpeed.fast;
}
