/*
 * Builds the scroll-view props that write the offset, the content's height and the view's own
 * height into the values from the context. The offset comes from a Reanimated scroll handler, the
 * two heights from ordinary callbacks, which then call the caller's own listener. Both hooks throw
 * outside a provider of these values.
 */
import { useCallback } from 'react';
import type { LayoutChangeEvent, ScrollViewProps } from 'react-native';
import { useAnimatedScrollHandler } from 'react-native-reanimated';
import type { AppBarVariant } from '../app-bar/AppBarConstants';
import { scrollViewAppBarLayout } from '../app-bar/scrollViewAppBarLayout';
import { useSharedScrollViewValue } from './SharedScrollViewValueContext';

/**
 * A listener for onScroll isn't among them, since the hook returns its own and would not call
 * another.
 */
type Listeners = Pick<ScrollViewProps, 'scrollEventThrottle' | 'onContentSizeChange' | 'onLayout'>;

/** The scroll-view props that keep the screen's shared scroll values. */
export function useSharedScrollViewValueChangeProps({
  scrollEventThrottle = 16,
  onContentSizeChange: onOwnContentSizeChange,
  onLayout: onOwnLayout,
}: Listeners = {}) {
  const { contentOffsetY, contentSizeHeight, scrollViewHeight } = useSharedScrollViewValue();
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    contentOffsetY.set(contentOffset.y);
  });
  const onContentSizeChange = useCallback(
    (width: number, height: number) => {
      contentSizeHeight.set(height);
      onOwnContentSizeChange?.(width, height);
    },
    [contentSizeHeight, onOwnContentSizeChange],
  );
  const onLayout = useCallback(
    (event: LayoutChangeEvent) => {
      scrollViewHeight.set(event.nativeEvent.layout.height);
      onOwnLayout?.(event);
    },
    [scrollViewHeight, onOwnLayout],
  );
  return { scrollEventThrottle, onScroll, onContentSizeChange, onLayout };
}

/** The same for a screen below an app bar, with the room that the bar needs. */
export function useSharedScrollViewValueProps(variant: AppBarVariant) {
  // Kept apart from scrollViewProps, so the caller must attach onLayout itself, and
  // scrollViewHeight becomes the height of the view that gets it.
  const { onLayout, ...changeProps } = useSharedScrollViewValueChangeProps();
  return { scrollViewProps: { ...changeProps, ...scrollViewAppBarLayout(variant) }, onLayout };
}
