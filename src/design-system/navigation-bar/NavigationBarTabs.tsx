/*
 * Lays out the tabs in a row, inside the safe area, and passes each press with the tab's index to
 * `pressTab`, which decides whether the page changes. The keyboard's events set two things: React
 * state, which switches touches and layout, and a shared value, which slides the bar on the UI
 * thread.
 */
import { useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../theme/ThemeContext';
import { HStack } from '../utilities/Stack';
import { useKeyboard } from '../utilities/useKeyboard';
import { NavigationBarItem } from './NavigationBarItem';
import type { NavigationBarProps, NavigationRoute } from './NavigationState';
import { ANIMATION_CONFIG, barStyle, NAVIGATION_BAR_HEIGHT } from './navigationBarLayout';
import { pressTab } from './tabPress';

interface NavigationBarTabsProps<Route extends NavigationRoute>
  extends Omit<NavigationBarProps<Route>, 'renderScene' | 'sceneAnimationEnabled'> {
  style?: StyleProp<ViewStyle>;
  /** Takes the bar out of the layout while the keyboard covers it. */
  styleUnderKeyboard?: StyleProp<ViewStyle>;
}

/** The row of tabs. It slides out of the way of the keyboard. */
export function NavigationBarTabs<Route extends NavigationRoute>({
  style,
  styleUnderKeyboard,
  ...bar
}: NavigationBarTabsProps<Route>) {
  // `bar` is also kept whole, because `pressTab` takes the state and both callbacks from it.
  const { navigationState, getOptions } = bar;
  const theme = useTheme();
  const { left, right, bottom } = useSafeAreaInsets();
  // 1 when the bar is in place, 0 when it has moved down.
  const isVisible = useSharedValue(1);
  const [isCovered, setCovered] = useState(false);
  // Memoized so that `useKeyboard` gets the same listeners at each render, not a new pair.
  const keyboardListeners = useMemo(() => {
    // Returns a handler for one direction. The state switches as soon as the event comes, while
    // the slide takes 100 ms.
    const follow = (covered: boolean) => () => {
      setCovered(covered);
      isVisible.set(withTiming(covered ? 0 : 1, ANIMATION_CONFIG));
    };
    return { onShow: follow(true), onHide: follow(false) };
  }, [isVisible]);
  useKeyboard(keyboardListeners);
  // The bar moves by its height without the safe area: halfway through, at 0.5, it is 40 points
  // down.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(isVisible.get(), [0, 1], [NAVIGATION_BAR_HEIGHT, 0], 'clamp') }],
  }));
  // Later styles win: `style` may replace the insets' paddings, and `styleUnderKeyboard` overrides
  // everything else while the keyboard is up.
  return (
    <Animated.View
      pointerEvents={isCovered ? 'none' : 'auto'}
      style={[
        barStyle,
        slide,
        { paddingLeft: left, paddingRight: right, paddingBottom: bottom },
        style,
        isCovered && styleUnderKeyboard,
      ]}
    >
      <HStack role="tablist" spacing={theme.spacing(1)} justifyContent="space-between">
        {navigationState.routes.map((route, index) => (
          <NavigationBarItem
            key={route.key}
            navigationState={navigationState}
            index={index}
            options={getOptions({ route })}
            onTabPress={() => pressTab(bar, index)}
          />
        ))}
      </HStack>
    </Animated.View>
  );
}
