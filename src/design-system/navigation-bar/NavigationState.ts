import type { ReactNode } from 'react';
import type { IconKind } from '../icons/IconKind';

export interface NavigationRoute {
  readonly key: string;
}

/** The pages of a navigation bar, as the navigator hands them over. */
export interface NavigationState<Route extends NavigationRoute = NavigationRoute> {
  readonly routes: readonly Route[];
  /** The position of the route that shows. */
  readonly index: number;
}

export interface TabOptions {
  unfocusedIcon: IconKind;
  /** Without one, a focused tab keeps its other icon. */
  focusedIcon?: IconKind;
  tabBarLabel?: string;
  tabBarBadgeVariant?: 'small' | 'large';
  tabBarBadgeLabel?: string | number;
  tabBarTouchableTestID?: string;
}

export interface TabPressEvent<Route extends NavigationRoute = NavigationRoute> {
  readonly route: Route;
  readonly defaultPrevented: boolean;
  preventDefault(): void;
}

export interface NavigationBarProps<Route extends NavigationRoute = NavigationRoute> {
  navigationState: NavigationState<Route>;
  renderScene: (scene: { route: Route }) => ReactNode;
  getOptions: (scene: { route: Route }) => TabOptions;
  /** Asks the navigator to show another page. */
  onIndexChange: (index: number) => void;
  /** Told every press first. It may prevent the change of page. */
  onTabPress?: (event: TabPressEvent<Route>) => void;
  /** Lets pages rise and sink. */
  sceneAnimationEnabled?: boolean;
}
