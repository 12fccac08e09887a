/*
 * Joins the navigator of React Navigation to this app's tab bar and wraps every screen in a
 * `TabPage`. `variant` and `scrollable` go to the bar, everything else to the navigator.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentProps } from 'react';
import { TabBar } from './TabBar';
import type { TabBarVariant } from './TabBarVariant';
import { TabPage } from './TabPage';

/** Declares the pages of a `TabNavigator`: `Tab.Screen`. */
export const Tab = createMaterialTopTabNavigator();

export type TabNavigatorProps = ComponentProps<typeof Tab.Navigator> & {
  variant?: TabBarVariant;
  scrollable?: boolean;
};

/** Pages side by side under a bar of tabs. */
export function TabNavigator({
  variant = 'primary',
  scrollable = false,
  ...navigatorProps
}: TabNavigatorProps) {
  // The caller's props come last, so a `tabBar` or `screenLayout` among them replaces the one set
  // here.
  return (
    <Tab.Navigator
      screenLayout={({ children }) => <TabPage>{children}</TabPage>}
      tabBar={(bar) => <TabBar {...bar} scrollable={scrollable} variant={variant} />}
      {...navigatorProps}
    />
  );
}
