import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

/** The props that connect a screen's scroll view with its `ButtonFabScrollController`. */
export function useButtonFabScrollHandler() {
  const translationY = useSharedValue(0);
  const translationYVelocity = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset, velocity }) => {
    // A browser tells no velocity: there the distance between two events stands in.
    translationYVelocity.set(velocity?.y ?? (contentOffset.y - translationY.get()) / 16);
    translationY.set(contentOffset.y);
  });
  return {
    scrollViewProps: { onScroll, scrollEventThrottle: 16 },
    fabButtonScrollControllerProps: { translationY, translationYVelocity },
    translationY,
    translationYVelocity,
  };
}
