/*
 * Gathers easing curves in one table, to be looked up by name. Most entries are built from two
 * control points when the module loads; the others are worklets written here or in neighbouring
 * modules. A plain entry takes the progress and can go straight into a timing configuration, while
 * an elastic one has to be called first, with a period if the default doesn't suit.
 */
import { Easing } from 'react-native-reanimated';
import { bounce, bounceIn, bounceInOut } from './bounce';
import { elasticIn, elasticInOut, elasticOut } from './elastic';
import { threePointCubic } from './threePointCubic';

/**
 * `bezierFn` returns the curve itself, which can be called with a number. `Easing.bezier` would
 * return an object around a factory, and direct calls to the curves would break.
 */
const { bezierFn } = Easing;

/** Easing curves by name. The three elastic entries are makers of curves: `elasticOut()` is a curve. */
export const animationCurves = {
  bounceIn,
  bounceInOut,
  bounceOut: bounce,
  // Fast at first, then slower: 0.5 gives 1 - 0.5 ** 2 = 0.75. The directive lets Reanimated run
  // the function on the UI thread.
  decelerate: (t: number) => {
    'worklet';
    return 1 - (1 - t) ** 2;
  },
  ease: bezierFn(0.25, 0.1, 0.25, 1),
  easeIn: bezierFn(0.42, 0, 1, 1),
  easeInBack: bezierFn(0.6, -0.28, 0.735, 0.045),
  easeInCirc: bezierFn(0.6, 0.04, 0.98, 0.335),
  easeInCubic: bezierFn(0.55, 0.055, 0.675, 0.19),
  easeInExpo: bezierFn(0.95, 0.05, 0.795, 0.035),
  easeInOut: bezierFn(0.42, 0, 0.58, 1),
  easeInOutBack: bezierFn(0.68, -0.55, 0.265, 1.55),
  easeInOutCirc: bezierFn(0.785, 0.135, 0.15, 0.86),
  easeInOutCubic: bezierFn(0.645, 0.045, 0.355, 1),
  easeInOutCubicEmphasized: threePointCubic(
    [0.05, 0],
    [0.133333, 0.06],
    [0.166666, 0.4],
    [0.208333, 0.82],
    [0.25, 1],
  ),
  easeInOutExpo: bezierFn(1, 0, 0, 1),
  easeInOutQuad: bezierFn(0.455, 0.03, 0.515, 0.955),
  easeInOutQuart: bezierFn(0.77, 0, 0.175, 1),
  easeInOutQuint: bezierFn(0.86, 0, 0.07, 1),
  easeInOutSine: bezierFn(0.445, 0.05, 0.55, 0.95),
  easeInQuad: bezierFn(0.55, 0.085, 0.68, 0.53),
  easeInQuart: bezierFn(0.895, 0.03, 0.685, 0.22),
  easeInQuint: bezierFn(0.755, 0.05, 0.855, 0.06),
  easeInSine: bezierFn(0.47, 0, 0.745, 0.715),
  easeInToLinear: bezierFn(0.67, 0.03, 0.65, 0.09),
  easeOut: bezierFn(0, 0, 0.58, 1),
  easeOutBack: bezierFn(0.175, 0.885, 0.32, 1.275),
  easeOutCirc: bezierFn(0.075, 0.82, 0.165, 1),
  easeOutCubic: bezierFn(0.215, 0.61, 0.355, 1),
  easeOutExpo: bezierFn(0.19, 1, 0.22, 1),
  easeOutQuad: bezierFn(0.25, 0.46, 0.45, 0.94),
  easeOutQuart: bezierFn(0.165, 0.84, 0.44, 1),
  easeOutQuint: bezierFn(0.23, 1, 0.32, 1),
  easeOutSine: bezierFn(0.39, 0.575, 0.565, 1),
  elasticIn,
  elasticInOut,
  elasticOut,
  fastLinearToSlowEaseIn: bezierFn(0.18, 1, 0.04, 1),
  fastOutSlowIn: bezierFn(0.4, 0, 0.2, 1),
  // Constant speed. It needs the directive although it only hands its argument back, since timings
  // call it on the UI thread too.
  linear: (t: number) => {
    'worklet';
    return t;
  },
  linearToEaseOut: bezierFn(0.35, 0.91, 0.33, 0.97),
  slowMiddle: bezierFn(0.15, 0.85, 0.85, 0.15),
} as const;
