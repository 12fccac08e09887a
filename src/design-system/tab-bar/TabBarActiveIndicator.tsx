/*
 * Places a line under the focused tab from shared values, without a render for each move. The
 * measured width of the strip divided by `count` gives the width of a tab; a reaction turns that
 * and the focused index into an offset, and the animated style draws it. A "secondary" line is as
 * wide as its tab, while a "primary" one has the given width and is centred.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { animationCurves } from '../motion/animationCurves';
import { animationDurations } from '../motion/animationDurations';
import { animationMotionCurves } from '../motion/animationMotionCurves';
import { useDrawnColors } from '../theme/drawnColors';
import { useOnLayoutSize } from '../utilities/useLayoutSize';
import type { TabBarVariant } from './TabBarVariant';

export interface TabBarActiveIndicatorProps {
  variant: TabBarVariant;
  focusedIndex: SharedValue<number>;
  /** The width of a "primary" indicator. */
  width: SharedValue<number>;
  /** The number of tabs. */
  count: number;
}

const DURATION = animationDurations.medium1;

/** The line under the focused tab. A "primary" one stretches on its way. */
export function TabBarActiveIndicator({ variant, focusedIndex, width, count }: TabBarActiveIndicatorProps) {
  const tokens = useDrawnColors();
  const { width: stripWidth, onLayout } = useOnLayoutSize();
  const offset = useSharedValue(0);
  const stretch = useSharedValue(1);
  const isPrimary = variant === 'primary';

  useAnimatedReaction(
    () => {
      const tab = stripWidth.get() / count;
      const ownWidth = isPrimary ? width.get() : tab;
      const index = focusedIndex.get();
      // In a strip of 360 with 3 tabs, a tab is 120 wide. A primary line of 40 at index 1 starts
      // at 120 + (120 - 40) / 2 = 160.
      return { index, left: index * tab + (tab - ownWidth) / 2 };
    },
    (place, before) => {
      // Only a new index is animated. The first run, a new layout or a new label width puts the
      // line in its place at once, so it doesn't slide in from the edge when the strip is first
      // measured.
      const hasMoved = before !== null && before.index !== place.index;
      offset.set(
        hasMoved
          ? withTiming(place.left, { duration: DURATION, easing: animationCurves.easeIn })
          : place.left,
      );
      if (hasMoved && isPrimary) {
        // Both halves together last as long as the slide, so the line is back at its own width on
        // arrival.
        stretch.set(
          withSequence(
            withTiming(1.5, { duration: DURATION / 2, easing: animationMotionCurves.easingOutSine }),
            withTiming(1, { duration: DURATION / 2, easing: animationMotionCurves.easingInSine }),
          ),
        );
      }
    },
  );

  // The translation comes before the scale; the other way round, the stretch would multiply the
  // offset too.
  const line = useAnimatedStyle(() => ({
    width: isPrimary ? width.get() : stripWidth.get() / count,
    transform: [{ translateX: offset.get() }, { scaleX: stretch.get() }],
  }));
  return (
    <View onLayout={onLayout}>
      <Animated.View style={[styles[variant], { backgroundColor: tokens['md.sys.color.primary'] }, line]} />
    </View>
  );
}

const styles = StyleSheet.create({
  primary: { height: 3, borderTopLeftRadius: 3, borderTopRightRadius: 3 },
  secondary: { height: 2 },
});
