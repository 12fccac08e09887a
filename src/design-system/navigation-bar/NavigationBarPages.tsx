/*
 * Renders a screen for every route and leaves it to each screen to tell from the index whether it
 * shows. A change of index therefore mounts and unmounts nothing.
 */
import { View } from 'react-native';
import { clipped } from './hiddenPage';
import { NavigationBarRouteScreen } from './NavigationBarRouteScreen';
import type { NavigationBarProps, NavigationRoute } from './NavigationState';
import { contentStyle } from './navigationBarLayout';

/** All pages at once, one of which shows. */
export function NavigationBarPages<Route extends NavigationRoute>({
  navigationState,
  renderScene,
  sceneAnimationEnabled = false,
}: Pick<NavigationBarProps<Route>, 'navigationState' | 'renderScene' | 'sceneAnimationEnabled'>) {
  // The route's key identifies a page, so the page keeps its React state when its position among
  // the routes changes.
  return (
    <View style={[contentStyle, clipped]}>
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
