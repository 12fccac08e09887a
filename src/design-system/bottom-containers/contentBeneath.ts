import type { SharedScrollViewValue } from '../animated/SharedScrollViewValueContext';

/** How much of the scrolled content lies below the upper edge of a container over its end. */
export function contentBeneath(
  { contentSizeHeight, contentOffsetY, scrollViewHeight }: SharedScrollViewValue,
  containerHeight = 0,
): number {
  'worklet';
  return contentSizeHeight.get() - contentOffsetY.get() - scrollViewHeight.get() + containerHeight;
}
