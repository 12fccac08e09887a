/*
 * Slides a short bar across a track again and again. A shared value runs from 0 to 1 without end,
 * and the animated style turns it into a shift with the measured width of the track, so no frame
 * needs a render. When `animating` is false the effect stops the run and the track turns
 * transparent.
 */
import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import Animated, {
  cancelAnimation,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { animationCurves } from '../motion/animationCurves';
import { useDrawnColors } from '../theme/drawnColors';
import { createViewStyle } from '../utilities/createStyle';
import { useOnLayoutSize } from '../utilities/useLayoutSize';
import { ProgressTrack } from './ProgressTrack';
import { useProgressAccessibility } from './useProgressAccessibility';

export interface IndeterminateProgressBarProps extends ViewProps {
  /** Keeps its place but shows nothing when false. */
  animating?: boolean;
}

const PASS_MS = 1400;
/** Of the track's width. */
const BAR = 0.4;

const bar = createViewStyle({ height: 4, width: `${100 * BAR}%` });
const invisible = createViewStyle({ opacity: 0 });

/** Shows that something is being done, not how much of it. */
export function IndeterminateProgressBar({
  animating = true,
  style,
  ...viewProps
}: IndeterminateProgressBarProps) {
  const tokens = useDrawnColors();
  const { width, onLayout } = useOnLayoutSize();
  const pass = useSharedValue(0);
  useEffect(() => {
    if (!animating) return;
    // Each repetition starts from the value found here. After a stop halfway, the bar would
    // otherwise begin every pass in the middle.
    pass.set(0);
    const once = withTiming(1, { duration: PASS_MS, easing: animationCurves.easeInOut });
    // Whoever has removed animations would see it stand at its end, where it is empty.
    pass.set(withRepeat(once, -1, false, undefined, ReduceMotion.Never));
    // An endless repetition has to be cancelled, both when `animating` turns false and on
    // unmounting.
    return () => cancelAnimation(pass);
  }, [pass, animating]);
  // The bar starts just outside the left edge and ends just outside the right one. In a track 200
  // wide the shift goes from -80 to 200, as the bar itself is 80 wide.
  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: (pass.get() * (1 + BAR) - BAR) * width.get() }],
  }));
  return (
    <ProgressTrack
      onLayout={onLayout}
      aria-hidden={!animating}
      {...useProgressAccessibility()}
      style={[style, !animating && invisible]}
      {...viewProps}
    >
      <Animated.View style={[bar, { backgroundColor: tokens['md.sys.color.primary'] }, position]} />
    </ProgressTrack>
  );
}
IndeterminateProgressBar.displayName = 'IndeterminateProgressBar';
