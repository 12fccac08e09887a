/*
 * Wraps an animated view whose background follows the shared scroll offset; on iOS the scroll sets
 * no colour.
 */
import type { ComponentProps } from 'react';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { AppBarConstants, isIOS, useSharedScrollViewValue, useStripStyle, useTheme } from '@/design-system';

/** Continues the app bar, which darkens as soon as the page is scrolled. */
export function AnimatedBackground({ style, ...viewProps }: ComponentProps<typeof Animated.View>) {
  const { tokens } = useTheme();
  const { contentOffsetY } = useSharedScrollViewValue();
  const colors = [tokens['md.custom.color.surface.elevation1'], tokens['md.custom.color.surface.elevation2']];
  // Follows the scroll without a React render: the first colour at offset 0, the second at the
  // small app bar's height, a blend between.
  const background = useAnimatedStyle(() =>
    isIOS
      ? {}
      : {
          backgroundColor: interpolateColor(contentOffsetY.get(), [0, AppBarConstants.height.small], colors),
        },
  );
  // The caller's style comes last and wins.
  return <Animated.View style={[background, useStripStyle(), style]} {...viewProps} />;
}
