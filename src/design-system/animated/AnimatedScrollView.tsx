/*
 * A gesture-aware scroll view that can be animated, with a default indicator style.
 */
import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useIndicatorStyle } from './useIndicatorStyle';

function ThemedScrollView(props: ComponentProps<typeof ScrollView>) {
  // A caller's `indicatorStyle` overrides this one.
  return <ScrollView indicatorStyle={useIndicatorStyle()} {...props} />;
}

export const AnimatedScrollView = Animated.createAnimatedComponent(ThemedScrollView);
