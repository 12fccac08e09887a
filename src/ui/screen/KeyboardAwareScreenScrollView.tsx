/*
 * Puts the children into an animated view inside ScreenScrollView. One hook supplies both the
 * scroll view's ref and the animated style `room`, which is why callers can't pass a ref.
 */
import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { ScreenScrollView, type ScreenScrollViewProps } from './ScreenScrollView';
import { useRoomForKeyboard } from './useRoomForKeyboard';

export type KeyboardAwareScreenScrollViewProps = Omit<ScreenScrollViewProps, 'children' | 'ref'> & {
  children?: ReactNode;
};

/** A page whose inputs move above the keyboard, and back when it closes. */
export function KeyboardAwareScreenScrollView({
  flex = true,
  children,
  ...scrollViewProps
}: KeyboardAwareScreenScrollViewProps) {
  // `flex={false}` only stops the content from growing to the page's height; the scroll view
  // itself keeps its `flex`.
  const { scrollView, room } = useRoomForKeyboard();
  return (
    <ScreenScrollView ref={scrollView as never} flex {...scrollViewProps}>
      <Animated.View style={[flex && { flexGrow: 1 }, room]}>{children}</Animated.View>
    </ScreenScrollView>
  );
}
