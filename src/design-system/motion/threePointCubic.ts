import { Easing } from 'react-native-reanimated';
import type { EasingCurve } from './EasingCurve';

type Point = readonly [x: number, y: number];

/**
 * Two Bézier curves joined at `middle`, with the control points `a1`, `a2` before and `b1`, `b2` after it, all
 * in the coordinates of the whole curve.
 */
export function threePointCubic(a1: Point, a2: Point, middle: Point, b1: Point, b2: Point): EasingCurve {
  const [mx, my] = middle;
  const first = Easing.bezierFn(a1[0] / mx, a1[1] / my, a2[0] / mx, a2[1] / my);
  const second = Easing.bezierFn(
    (b1[0] - mx) / (1 - mx),
    (b1[1] - my) / (1 - my),
    (b2[0] - mx) / (1 - mx),
    (b2[1] - my) / (1 - my),
  );
  return (t) => {
    'worklet';
    return t < mx ? first(t / mx) * my : second((t - mx) / (1 - mx)) * (1 - my) + my;
  };
}
