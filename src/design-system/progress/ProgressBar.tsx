/*
 * Shows a fraction as a bar that fills from the left. The value goes two ways: through
 * `useShownFraction`, which limits and animates it, to the bar's shift, and through
 * `useProgressAccessibility` to screen readers, which get the new percentage at once.
 */
import type { ViewProps } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useDrawnColors } from '../theme/drawnColors';
import { createViewStyle } from '../utilities/createStyle';
import { selectAndroidOrIOS } from '../utilities/platform';
import { useOnLayoutSize } from '../utilities/useLayoutSize';
import { ProgressTrack } from './ProgressTrack';
import { useProgressAccessibility } from './useProgressAccessibility';
import { useShownFraction } from './useShownFraction';

export interface ProgressBarProps extends ViewProps {
  /** The fraction that is done. */
  value: number;
}

const fill = createViewStyle({ height: 4, borderRadius: selectAndroidOrIOS(0, 4) });

export function ProgressBar({ value, ...viewProps }: ProgressBarProps) {
  const tokens = useDrawnColors();
  const fraction = useShownFraction(value);
  const { width, onLayout } = useOnLayoutSize();
  // The bar is as wide as the track and is pushed out to the left by the part that isn't done. At
  // 0.25 in a track 200 wide the shift is -150, which leaves 50 in sight.
  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: (fraction.get() - 1) * width.get() }],
  }));
  return (
    <ProgressTrack onLayout={onLayout} {...useProgressAccessibility(value)} {...viewProps}>
      <Animated.View style={[fill, { backgroundColor: tokens['md.sys.color.primary'] }, position]} />
    </ProgressTrack>
  );
}
ProgressBar.displayName = 'ProgressBar';
