import type { StyleProp, ViewStyle } from 'react-native';
import { VStack } from '../utilities/Stack';
import { NavigationBarPages } from './NavigationBarPages';
import { NavigationBarTabs } from './NavigationBarTabs';
import type { NavigationBarProps, NavigationRoute } from './NavigationState';
import { transparentBarStyle } from './navigationBarLayout';

/** Pages that fill the screen, under a bar of tabs without a background of its own. */
export function NavigationBarTransparent<Route extends NavigationRoute>({
  style,
  ...bar
}: NavigationBarProps<Route> & { style?: StyleProp<ViewStyle> }) {
  return (
    <VStack flex>
      <NavigationBarPages {...bar} />
      <NavigationBarTabs {...bar} style={[transparentBarStyle, style]} />
    </VStack>
  );
}
