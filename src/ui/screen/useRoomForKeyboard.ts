import { scrollTo, useAnimatedRef, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { isIOS, useSharedScrollViewValue } from '@/design-system';
import { useKeyboardHandler } from '@/platform/keyboardMotion';

/** Moves what scrolls above the keyboard, and back when it closes. `room` is the style of its last view. */
export function useRoomForKeyboard() {
  const scrollView = useAnimatedRef();
  const { contentOffsetY } = useSharedScrollViewValue();
  const keyboardHeight = useSharedValue(0);
  const previousOffsetY = useSharedValue(contentOffsetY.get());

  useKeyboardHandler(
    {
      onStart: ({ height }) => {
        'worklet';
        keyboardHeight.set(height);
        if (height > 0) previousOffsetY.set(isIOS ? contentOffsetY.get() : 0);
      },
      onMove: ({ height }) => {
        'worklet';
        keyboardHeight.set(height);
      },
      onEnd: ({ height }) => {
        'worklet';
        keyboardHeight.set(height);
        const offset = isIOS ? contentOffsetY.get() : 0;
        scrollTo(scrollView, 0, height === 0 ? previousOffsetY.get() : offset + height, true);
      },
    },
    [],
  );
  const room = useAnimatedStyle(() => ({ paddingBottom: keyboardHeight.get() }));
  return { scrollView, room };
}
