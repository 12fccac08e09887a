import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { deviceInformation } from '@/platform/deviceInformation';
import { NAVIGATION_BAR_HEIGHT } from '../navigation-bar/navigationBarLayout';
import { drawnColors } from '../theme/drawnColors';
import { useTheme } from '../theme/ThemeContext';
import { textColors } from '../typography/textColors';
import { isAndroid, isIOS } from '../utilities/platform';

/** How much of a page the bottom tabs cover, without the phone's own area below them. */
export function useBottomTabBarHeight(): number {
  const { width, height } = useSafeAreaFrame();
  if (isAndroid) return NAVIGATION_BAR_HEIGHT;
  return width > height && deviceInformation.type !== 'tablet' ? 32 : 49;
}

export const useBottomTabBarHeightWithInset = (): number =>
  useBottomTabBarHeight() + useSafeAreaInsets().bottom;

/** The options that make the platform's own bottom tabs look like the rest of the app. */
export function useBottomTabNavigatorScreenOptions(): BottomTabNavigationOptions {
  const theme = useTheme();
  const height = useBottomTabBarHeightWithInset();
  if (!isIOS) return { headerShown: false };
  return {
    headerShown: false,
    tabBarStyle: {
      borderTopWidth: 0,
      position: 'absolute',
      bottom: 0,
      backgroundColor: 'transparent',
      height,
    },
    // The strip is as high as the phone's own, whose labels never grow.
    tabBarAllowFontScaling: false,
    // In browsers, texts shrink with their row: Chinese labels would lose their lower half.
    tabBarLabelStyle: { paddingBottom: 5, fontWeight: 500, fontSize: 10, flexShrink: 0 },
    tabBarActiveTintColor: textColors(theme).accent,
    tabBarInactiveTintColor: drawnColors(theme)['md.sys.color.on-surface-variant'],
  };
}
