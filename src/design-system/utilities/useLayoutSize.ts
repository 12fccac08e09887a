/*
 * Keeps a measured width and height in Reanimated shared values, so that animated styles can
 * follow them without a React render. useOnLayoutSize builds on useContentSizeChange and only
 * unpacks the layout event into its two numbers. The callbacks are memoized and keep their
 * identity between renders.
 */
import { useCallback } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

export interface LayoutSize {
  width: SharedValue<number>;
  height: SharedValue<number>;
}

/** Follows the size of the view that gets `onLayout`. */
export function useOnLayoutSize(initial = 0): LayoutSize & { onLayout: (event: LayoutChangeEvent) => void } {
  const { width, height, onContentSizeChange } = useContentSizeChange(initial);
  const onLayout = useCallback(
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => onContentSizeChange(layout.width, layout.height),
    [onContentSizeChange],
  );
  return { width, height, onLayout };
}

/** Follows the size of what the scroll view with `onContentSizeChange` scrolls. */
export function useContentSizeChange(
  initial = 0,
): LayoutSize & { onContentSizeChange: (width: number, height: number) => void } {
  // Both dimensions start from the same number and hold it until the first measurement.
  const width = useSharedValue(initial);
  const height = useSharedValue(initial);
  const onContentSizeChange = useCallback(
    (newWidth: number, newHeight: number) => {
      width.set(newWidth);
      height.set(newHeight);
    },
    [width, height],
  );
  return { width, height, onContentSizeChange };
}
