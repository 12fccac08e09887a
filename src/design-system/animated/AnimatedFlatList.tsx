import type { ComponentProps } from 'react';
import { FlatList } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useIndicatorStyle } from './useIndicatorStyle';

function ThemedFlatList(props: ComponentProps<typeof FlatList>) {
  return <FlatList indicatorStyle={useIndicatorStyle()} {...props} />;
}

export const AnimatedFlatList = Animated.createAnimatedComponent(ThemedFlatList);
