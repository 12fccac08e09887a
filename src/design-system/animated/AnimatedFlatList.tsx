import type { ComponentProps, ReactElement, Ref } from 'react';
import type { FlatListProps, FlatList as NativeFlatList } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import type { AnimatedListProps } from './AnimatedListProps';
import { useIndicatorStyle } from './useIndicatorStyle';

function ThemedFlatList(props: ComponentProps<typeof FlatList>) {
  return <FlatList indicatorStyle={useIndicatorStyle()} {...props} />;
}

/**
 * For lists that stay short. It makes each row anew that comes into view, and with some hundred rows it drops frames:
 * long lists take `AnimatedFlashList`, which uses its rows again.
 */
export const AnimatedFlatList = Animated.createAnimatedComponent(ThemedFlatList) as <Item>(
  props: AnimatedListProps<FlatListProps<Item>> & { ref?: Ref<NativeFlatList<Item>> },
) => ReactElement;
