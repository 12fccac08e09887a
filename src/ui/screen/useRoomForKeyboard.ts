import { scrollTo, useAnimatedRef, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSharedScrollViewValue } from '@/design-system';
import { useFocusedField, useKeyboardHandler, useWindowDimensions } from '@/platform/keyboardMotion';

/** Between the field and the keyboard. */
const ROOM_BELOW_FIELD = 32;

/**
 * What scrolls moves as far as the field needs in which somebody types, and back when the keyboard closes. `room` is
 * the style of its last view.
 */
export function useRoomForKeyboard() {
  const scrollView = useAnimatedRef();
  const { contentOffsetY } = useSharedScrollViewValue();
  const field = useFocusedField();
  const windowHeight = useWindowDimensions().height;
  const keyboardHeight = useSharedValue(0);
  /** Where the content has its place with the keyboard and without, once it had to move. */
  const places = useSharedValue<{ above: number; former: number } | null>(null);

  useKeyboardHandler(
    {
      onStart: ({ height }) => {
        'worklet';
        keyboardHeight.set(height);
        const { absoluteY, height: fieldHeight } = field.get()?.layout ?? { absoluteY: 0, height: 0 };
        const covered = absoluteY + fieldHeight + ROOM_BELOW_FIELD + height - windowHeight;
        if (height === 0 || (covered <= 0 && !places.get())) return;
        const offset = contentOffsetY.get();
        places.set({ above: offset + Math.max(0, covered), former: places.get()?.former ?? offset });
      },
      onMove: ({ height }) => {
        'worklet';
        keyboardHeight.set(height);
      },
      onEnd: ({ height }) => {
        'worklet';
        keyboardHeight.set(height);
        const known = places.get();
        if (!known) return;
        scrollTo(scrollView, 0, height > 0 ? known.above : known.former, true);
        if (height === 0) places.set(null);
      },
    },
    [windowHeight],
  );
  const room = useAnimatedStyle(() => ({ paddingBottom: keyboardHeight.get() }));
  return { scrollView, room };
}
