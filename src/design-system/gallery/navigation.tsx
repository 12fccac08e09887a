/*
 * Shows two navigation bars over the same pages: one with its index in React state, and one that
 * React Navigation drives through a tab navigator. `pages` feeds both, as routes for the first and
 * as screens for the second. Each page has a text field, and what is typed there tells whether a
 * page survives a change of tab.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { bottomTabTransparentNavigator } from '../navigation-bar/bottomTabTransparentNavigator';
import { NavigationBar } from '../navigation-bar/NavigationBar';
import type { TabOptions } from '../navigation-bar/NavigationState';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { VStack } from '../utilities/Stack';
import type { GalleryEntry } from './GalleryEntry';
import { PhoneFrame } from './PhoneFrame';

interface Page {
  /**
   * Serves as route key, as screen name and as the heading of the page, so it has to be unique.
   */
  key: string;
  options: TabOptions;
}

/**
 * The pages cover different options: `rooms` has a badge with a number, `settings` a small one
 * without a label and `devices` none. Only `devices` names an icon of its own for the focused
 * state.
 */
const pages: readonly Page[] = [
  {
    key: 'devices',
    options: {
      unfocusedIcon: 'ui/grid',
      focusedIcon: 'ui/grid-filled',
      tabBarLabel: 'Devices',
      tabBarTouchableTestID: 'tab-devices',
    },
  },
  {
    key: 'rooms',
    options: {
      unfocusedIcon: 'ui/home',
      tabBarLabel: 'Rooms',
      tabBarBadgeLabel: 3,
      tabBarTouchableTestID: 'tab-rooms',
    },
  },
  {
    key: 'settings',
    options: {
      unfocusedIcon: 'ui/settings',
      tabBarLabel: 'Settings',
      tabBarBadgeVariant: 'small',
      tabBarTouchableTestID: 'tab-settings',
    },
  },
];

function Notes({ name }: { name: string }) {
  const { tokens } = useTheme();
  return (
    <VStack flex padding={24} spacing={16}>
      <Typography variant="headlineSmall">{name}</Typography>
      <TextInput
        placeholder={`Notes on ${name}`}
        testID={`notes-${name}`}
        style={{
          padding: 12,
          borderRadius: 8,
          color: tokens['md.sys.color.on-surface'],
          backgroundColor: tokens['md.custom.color.surface.elevation3'],
        }}
      />
    </VStack>
  );
}

function OpaqueNavigationBar() {
  // The index lives here: `onIndexChange` writes it, and the next render hands it back to the bar
  // together with the routes.
  const [index, setIndex] = useState(0);
  return (
    <PhoneFrame>
      <NavigationBar
        navigationState={{ routes: pages, index }}
        getOptions={({ route }) => route.options}
        renderScene={({ route }) => <Notes name={route.key} />}
        onIndexChange={setIndex}
        sceneAnimationEnabled
      />
    </PhoneFrame>
  );
}

/**
 * Made once for the module: created during a render, the navigator would be a new component type
 * each time, and its screens would lose their state.
 */
const Tabs = bottomTabTransparentNavigator();

function TransparentTabs() {
  // `NavigationIndependentTree` cuts this container off from one further up, as React Navigation
  // refuses nested containers otherwise. With `documentTitle` off, the browser's title isn't
  // changed by the tabs.
  return (
    <PhoneFrame>
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Tabs.Navigator>
            {pages.map(({ key, options }) => (
              <Tabs.Screen key={key} name={key} options={options}>
                {() => <Notes name={key} />}
              </Tabs.Screen>
            ))}
          </Tabs.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </PhoneFrame>
  );
}

export const navigation: readonly GalleryEntry[] = [
  { id: 'navigation-bar', title: 'Navigation bar', group: 'Bars', render: () => <OpaqueNavigationBar /> },
  { id: 'transparent-tabs', title: 'Transparent tabs', group: 'Bars', render: () => <TransparentTabs /> },
];
