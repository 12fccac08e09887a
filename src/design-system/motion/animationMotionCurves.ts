/*
 * Gives each motion role an easing curve. One entry is the very function that `animationCurves`
 * holds; the others are made here, as Béziers or as sine worklets.
 */
import { Easing } from 'react-native-reanimated';
import { animationCurves } from './animationCurves';

const { bezierFn } = Easing;

/** Easing curves by the role of the motion; `easingEmphasized` is the three-point curve. */
export const animationMotionCurves = {
  easingEmphasized: animationCurves.easeInOutCubicEmphasized,
  easingEmphasizedAccelerate: bezierFn(0.3, 0, 0.8, 0.2),
  easingEmphasizedDecelerate: bezierFn(0.1, 0.7, 0.1, 1),
  easingStandard: bezierFn(0.2, 0, 0, 1),
  easingStandardAccelerate: bezierFn(0.3, 0, 1, 1),
  easingStandardDecelerate: bezierFn(0, 0, 0, 1),
  easingLegacy: bezierFn(0.4, 0, 0.2, 1),
  easingLegacyAccelerate: bezierFn(0.4, 0, 1, 1),
  easingLegacyDecelerate: bezierFn(0, 0, 0.2, 1),
  easingLinear: bezierFn(0, 0, 1, 1),
  easingOutSine: (t: number) => {
    'worklet';
    // The first quarter of a sine wave, steep at 0 and flat at 1: 0.5 gives about 0.707.
    return Math.sin((t * Math.PI) / 2);
  },
  easingInSine: (t: number) => {
    'worklet';
    // Flat at 0 and steep at 1: 0.5 gives about 0.293.
    return 1 - Math.cos((t * Math.PI) / 2);
  },
} as const;
