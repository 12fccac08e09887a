/*
 * Multiplies a power of two by a sine wave, so that the swing grows towards the end, fades after
 * the start, or does both around the middle. The results leave the range from 0 to 1 on the way.
 */
import type { EasingCurve } from './EasingCurve';

/** Each makes a curve that swings like a spring of the given period. */
export function elasticIn(period = 0.4): EasingCurve {
  return (t) => {
    'worklet';
    // With the default period the formula gives about -0.001 at 0, so the ends are returned
    // exactly.
    if (t === 0 || t === 1) return t;
    return -(2 ** (10 * (t - 1))) * Math.sin(((t - 1 - period / 4) * 2 * Math.PI) / period);
  };
}

export function elasticOut(period = 0.4): EasingCurve {
  return (t) => {
    'worklet';
    if (t === 0 || t === 1) return t;
    return 2 ** (-10 * t) * Math.sin(((t - period / 4) * 2 * Math.PI) / period) + 1;
  };
}

export function elasticInOut(period = 0.4): EasingCurve {
  return (t) => {
    'worklet';
    if (t === 0 || t === 1) return t;
    // Runs from -1 to 1, with its sign choosing the half. At `t` 0.5 it is 0 and the swing is -1,
    // so both formulas meet at 0.5.
    const u = 2 * t - 1;
    const swing = Math.sin(((u - period / 4) * 2 * Math.PI) / period);
    return u < 0 ? -0.5 * 2 ** (10 * u) * swing : 0.5 * 2 ** (-10 * u) * swing + 1;
  };
}
