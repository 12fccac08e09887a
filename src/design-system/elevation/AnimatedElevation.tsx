/*
 * Turns a shared elevation value into a view's shadow; the caller's style comes last and can
 * override it.
 */
import type { ComponentProps } from 'react';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { animatedElevationStyle } from './elevationStyle';

export interface AnimatedElevationProps extends ComponentProps<typeof Animated.View> {
  elevation: SharedValue<number>;
}

/** A view whose shadow follows an animated elevation. */
export function AnimatedElevation({ elevation, style, ...viewProps }: AnimatedElevationProps) {
  // Reads the value in a worklet, so no render is needed per frame.
  const shadow = useAnimatedStyle(() => animatedElevationStyle(elevation));
  return <Animated.View {...viewProps} style={[shadow, style]} />;
}
