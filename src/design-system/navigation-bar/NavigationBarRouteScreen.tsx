/*
 * Keeps one page mounted in a layer that fills its parent. The focus acts in two ways: the layer's
 * own props switch at the render, while a shared value moves between 0 and 1 and sets the opacity
 * and the vertical shift of the content.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Resting } from '../utilities/Resting';
import { hiddenPage } from './hiddenPage';
import type { NavigationBarProps, NavigationRoute } from './NavigationState';
import { ANIMATION_CONFIG, contentStyle } from './navigationBarLayout';

export interface NavigationBarRouteScreenProps<Route extends NavigationRoute>
  extends Pick<NavigationBarProps<Route>, 'navigationState' | 'renderScene'> {
  index: number;
  animated: boolean;
}

/** Holds one page, which stays as it is while others show. */
export function NavigationBarRouteScreen<Route extends NavigationRoute>({
  navigationState,
  index,
  animated,
  renderScene,
}: NavigationBarRouteScreenProps<Route>) {
  const { height } = useWindowDimensions();
  const isFocused = navigationState.index === index;
  const shown = useSharedValue(isFocused ? 1 : 0);
  useEffect(() => {
    shown.set(withTiming(isFocused ? 1 : 0, ANIMATION_CONFIG));
  }, [shown, isFocused]);

  const placement = useAnimatedStyle(() => {
    // Without animation the style follows the focus directly and ignores the running timing.
    const share = animated ? shown.get() : Number(isFocused);
    // In a window 800 points high, a share of 0.25 puts the page 600 points down; at 0 it lies a
    // whole window height lower.
    return { opacity: share, transform: [{ translateY: interpolate(share, [0, 1], [height, 0], 'clamp') }] };
  });

  // An index beyond the routes gives undefined, and the layer then stays empty.
  const route = navigationState.routes[index];
  // Hidden pages are still mounted, so the layer itself has to keep touches and screen readers
  // away from them.
  return (
    <View
      collapsable={false}
      aria-hidden={!isFocused}
      pointerEvents={isFocused ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { zIndex: isFocused ? 1 : 0 }, !isFocused && hiddenPage]}
    >
      <Animated.View style={[contentStyle, placement]}>
        <Resting isResting={!isFocused}>{route ? renderScene({ route }) : null}</Resting>
      </Animated.View>
    </View>
  );
}
