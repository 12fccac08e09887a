import { View } from 'react-native';
import { NavigationBarRouteScreen } from './NavigationBarRouteScreen';
import type { NavigationBarProps, NavigationRoute } from './NavigationState';
import { containerStyle } from './navigationBarLayout';

/** All pages at once, one of which shows. */
export function NavigationBarPages<Route extends NavigationRoute>({
  navigationState,
  renderScene,
  sceneAnimationEnabled = false,
}: Pick<NavigationBarProps<Route>, 'navigationState' | 'renderScene' | 'sceneAnimationEnabled'>) {
  return (
    // Clipped, or else the pages that were moved away would make a browser's window scroll.
    <View style={containerStyle}>
      {navigationState.routes.map((route, index) => (
        <NavigationBarRouteScreen
          key={route.key}
          navigationState={navigationState}
          index={index}
          animated={sceneAnimationEnabled}
          renderScene={renderScene}
        />
      ))}
    </View>
  );
}
