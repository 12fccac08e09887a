import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { CommonActions } from '@react-navigation/native';

type Route = MaterialTopTabBarProps['state']['routes'][number];

/** Opens the page of a pressed tab, unless that page wants to do something else. */
export const tabPresser =
  (navigation: MaterialTopTabBarProps['navigation']) =>
  (route: Route, isFocused: boolean): void => {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!isFocused && !event.defaultPrevented) {
      navigation.dispatch(CommonActions.navigate(route.name, undefined, { merge: true }));
    }
  };
