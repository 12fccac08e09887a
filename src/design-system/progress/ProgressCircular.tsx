/*
 * Draws a fraction as a ring that closes clockwise from the top. The animated fraction drives two
 * shapes in the same place, a path for the open arc and a circle for the full ring, and at most
 * one of them is visible. Screen readers get the percentage of `value` itself, not of the
 * animation.
 */
import { memo } from 'react';
import { View, type ViewProps } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import Svg, { Circle, Path } from 'react-native-svg';
import { useDrawnColors } from '../theme/drawnColors';
import { selectAndroidOrIOS } from '../utilities/platform';
import { arcPath } from './arcPath';
import { useProgressAccessibility } from './useProgressAccessibility';
import { useShownFraction } from './useShownFraction';

export interface ProgressCircularProps extends ViewProps {
  /** The fraction that is done. */
  value: number;
  /** The diameter, to the middle of the line. */
  size?: number;
}

const STROKE = selectAndroidOrIOS(1.8, 3);

const AnimatedPath = Animated.createAnimatedComponent(Path);
const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** A small ring that closes. */
export const ProgressCircular = memo(function ProgressCircular({
  value,
  size = selectAndroidOrIOS(15, 16),
  ...viewProps
}: ProgressCircularProps) {
  const tokens = useDrawnColors();
  const fraction = useShownFraction(value);
  const radius = size / 2;
  // Half the line lies outside the radius, so the drawing needs room around it. A size of 16 with
  // a stroke of 3 puts the centre at 11 in a drawing 22 wide.
  const center = radius + STROKE;
  const line = { stroke: tokens['md.sys.color.primary'], strokeWidth: STROKE, fill: 'none' };
  const arc = useAnimatedProps(() => ({
    d: arcPath(fraction.get(), radius, STROKE),
    // Its ends would show as a dot on an empty ring.
    opacity: fraction.get() > 0 && fraction.get() < 1 ? 1 : 0,
  }));
  // A full arc would end where it began, and SVG draws nothing for such an arc. The circle
  // therefore takes over at exactly 1.
  const ring = useAnimatedProps(() => ({ opacity: fraction.get() === 1 ? 1 : 0 }));
  return (
    <View {...useProgressAccessibility(value)} {...viewProps}>
      <Svg width={2 * center} height={2 * center}>
        <AnimatedPath {...line} strokeLinecap={selectAndroidOrIOS('square', 'round')} animatedProps={arc} />
        <AnimatedCircle {...line} cx={center} cy={center} r={radius} animatedProps={ring} />
      </Svg>
    </View>
  );
});
ProgressCircular.displayName = 'ProgressCircular';
