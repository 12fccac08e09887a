import { FlashList, type FlashListProps } from '@shopify/flash-list';
import Animated from 'react-native-reanimated';
import { useIndicatorStyle } from './useIndicatorStyle';

function ThemedFlashList<Item>(props: FlashListProps<Item>) {
  return <FlashList indicatorStyle={useIndicatorStyle()} {...props} />;
}

export const AnimatedFlashList = Animated.createAnimatedComponent(ThemedFlashList);
