import type { ReactNode } from 'react';
import Animated, {
  scrollTo,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { type AnimatedScrollView, isIOS, useSharedScrollViewValue } from '@/design-system';
import { useKeyboardHandler } from '@/platform/keyboardMotion';
import { ScreenScrollView, type ScreenScrollViewProps } from './ScreenScrollView';

export type KeyboardAwareScreenScrollViewProps = Omit<ScreenScrollViewProps, 'children' | 'ref'> & {
  children?: ReactNode;
};

/** A page whose inputs move above the keyboard, and back when it closes. */
export function KeyboardAwareScreenScrollView({
  flex = true,
  children,
  ...scrollViewProps
}: KeyboardAwareScreenScrollViewProps) {
  const scrollView = useAnimatedRef<typeof AnimatedScrollView>();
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
  return (
    <ScreenScrollView ref={scrollView as never} flex {...scrollViewProps}>
      <Animated.View style={[flex && { flexGrow: 1 }, room]}>{children}</Animated.View>
    </ScreenScrollView>
  );
}
