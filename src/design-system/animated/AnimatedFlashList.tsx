/*
 * A FlashList that can be animated and whose scroll indicator has a default style.
 */
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import Animated from 'react-native-reanimated';
import type { AnimatedListProps } from './AnimatedListProps';
import { FlashList } from './FlashList';
import { useIndicatorStyle } from './useIndicatorStyle';

function ThemedFlashList<Item>(props: FlashListProps<Item>) {
  // The props come last, so a caller's own `indicatorStyle` wins.
  return <FlashList indicatorStyle={useIndicatorStyle()} {...props} />;
}

/**
 * The cast keeps the list generic, so that rows and ref are typed by `Item`.
 */
export const AnimatedFlashList = Animated.createAnimatedComponent(ThemedFlashList) as <Item>(
  props: AnimatedListProps<FlashListProps<Item>> & { ref?: Ref<FlashListRef<Item>> },
) => ReactElement;
