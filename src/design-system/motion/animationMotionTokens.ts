/*
 * Builds one curve for each motion role when the module loads. `animationMotionCurves` has the
 * same keys, but its three emphasized curves differ from these, so swapping the tables changes how
 * those motions look.
 */
import { Easing } from 'react-native-reanimated';

const { bezierFn } = Easing;

/** The motion roles as single Bézier curves. */
export const animationMotionTokens = {
  easingEmphasized: bezierFn(0.2, 0, 0, 1),
  easingEmphasizedAccelerate: bezierFn(0.3, 0, 0.8, 0.15),
  easingEmphasizedDecelerate: bezierFn(0.05, 0.7, 0.1, 1),
  easingLegacy: bezierFn(0.4, 0, 0.2, 1),
  easingLegacyAccelerate: bezierFn(0.4, 0, 1, 1),
  easingLegacyDecelerate: bezierFn(0, 0, 0.2, 1),
  easingLinear: bezierFn(0, 0, 1, 1),
  easingStandard: bezierFn(0.2, 0, 0, 1),
  easingStandardAccelerate: bezierFn(0.3, 0, 1, 1),
  easingStandardDecelerate: bezierFn(0, 0, 0, 1),
} as const;
