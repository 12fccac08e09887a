/*
 * Keeps the width and offset of the highlight in two shared values that its animated style reads.
 * Layout sets both at once, while a change of the chosen position slides the offset.
 */
import { useEffect, useMemo } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const timing = { duration: 300, easing: Easing.inOut(Easing.bezierFn(0.42, 0, 1, 1)) };

/** Moves the highlight of a segmented control under the chosen segment. */
export function useSegmentedControlStyle<Value>(
  selected: Value | undefined,
  values: readonly Value[],
  comparator: (selected: Value | undefined, value: Value) => boolean,
) {
  const segmentWidth = useSharedValue(0);
  const offset = useSharedValue(0);
  // No match gives -1, which is raised to 0, the first segment.
  const position = useMemo(
    () =>
      Math.max(
        values.findIndex((value) => comparator(selected, value)),
        0,
      ),
    [selected, values, comparator],
  );

  // Before the first layout the width is 0, so this has nowhere to slide.
  useEffect(() => {
    offset.set(withTiming(position * segmentWidth.get(), timing));
  }, [position, offset, segmentWidth]);

  // Places the highlight without animation: 300 wide with three segments gives 100 each, and
  // position 2 starts at 200.
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const width = layout.width / values.length;
    segmentWidth.set(width);
    offset.set(position * width);
  };

  const highlightStyle = useAnimatedStyle(() => ({
    width: segmentWidth.get(),
    transform: [{ translateX: offset.get() }],
  }));
  return { highlightStyle, onLayout };
}
