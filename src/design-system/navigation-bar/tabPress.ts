import type { NavigationBarProps, NavigationRoute, TabPressEvent } from './NavigationState';

/** A press on the tab at `index`: listeners first, then the change of page unless one of them prevented it. */
export function pressTab<Route extends NavigationRoute>(
  {
    navigationState,
    onTabPress,
    onIndexChange,
  }: Pick<NavigationBarProps<Route>, 'navigationState' | 'onTabPress' | 'onIndexChange'>,
  index: number,
): void {
  const route = navigationState.routes[index];
  if (!route) return;
  let defaultPrevented = false;
  const event: TabPressEvent<Route> = {
    route,
    get defaultPrevented() {
      return defaultPrevented;
    },
    preventDefault: () => {
      defaultPrevented = true;
    },
  };
  onTabPress?.(event);
  if (!event.defaultPrevented && index !== navigationState.index) onIndexChange(index);
}
