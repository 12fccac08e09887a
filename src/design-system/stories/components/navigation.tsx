/*
 * Four stories that place navigation inside a phone frame, two with the tabs at the bottom and two
 * with tabs of a `TabNavigator`. The bottom ones are built from the same `pages`, so their icons,
 * labels and badges can be compared directly. `OpaqueNavigationBar` holds the selected index in
 * React state and passes it back in, while the others leave the current tab to their navigator.
 * Whatever the tab, its content is a `Notes` page.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { bottomTabTransparentNavigator } from '../../navigation-bar/bottomTabTransparentNavigator';
import { NavigationBar } from '../../navigation-bar/NavigationBar';
import type { TabOptions } from '../../navigation-bar/NavigationState';
import { TabBarIcon } from '../../tab-bar/TabBarIcon';
import type { TabBarVariant } from '../../tab-bar/TabBarVariant';
import { Tab, TabNavigator } from '../../tab-bar/TabNavigator';
import { TabScreenContainer } from '../../tab-bar/TabScreenContainer';
import { useTheme } from '../../theme/ThemeContext';
import { Typography } from '../../typography/Typography';
import { VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';
import { PhoneFrame } from './PhoneFrame';

/**
 * `key` has three uses: the route key, the screen name in `TransparentTabs`, and the name that
 * `Notes` shows. It therefore has to be unique within `pages`.
 */
interface Page {
  key: string;
  options: TabOptions;
}

/**
 * The entries differ on purpose in what they exercise: Devices has a second icon for the focused
 * state, Rooms a badge with the number 3, and Settings a small badge without a label.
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

/**
 * The input has no `value`, so typed text lives in the mounted field alone. Text that is still
 * there after a change of tab shows that the page stayed mounted.
 */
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

/**
 * The bar is controlled: `onIndexChange` writes the index, and the next render selects that entry
 * of `pages`. Index 1, for example, shows Rooms.
 */
function OpaqueNavigationBar() {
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
 * Created once at module level, so that the navigator and screen types stay the same between
 * renders; new types would make React remount the pages and lose their text.
 */
const Tabs = bottomTabTransparentNavigator();

/**
 * The independent tree lets this container stand inside another navigation container, which React
 * Navigation otherwise rejects. With `documentTitle` off, switching tabs leaves the title of the
 * browser page alone.
 */
function TransparentTabs() {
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

/**
 * Shows three tabs, or six when `scrollable` adds the second list. A name is at once key, route
 * name, title and test ID suffix, so a repeated one would clash.
 */
function TopTabs({ variant, scrollable }: { variant: TabBarVariant; scrollable: boolean }) {
  return (
    <PhoneFrame>
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <TabNavigator variant={variant} scrollable={scrollable}>
            {['Lights', 'Groups', 'Scenes', ...(scrollable ? ['Timers', 'Sensors', 'Switches'] : [])].map(
              (name) => (
                <Tab.Screen
                  key={name}
                  name={name}
                  options={{
                    title: name,
                    tabBarIcon: ({ color }) => <TabBarIcon kind="ui/home" color={color} />,
                  }}
                >
                  {() => (
                    <TabScreenContainer>
                      <Notes name={name} />
                    </TabScreenContainer>
                  )}
                </Tab.Screen>
              ),
            )}
          </TabNavigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </PhoneFrame>
  );
}

export const navigation: readonly StoryEntry[] = [
  { id: 'navigation-bar', title: 'Navigation bar', group: 'Bars', render: () => <OpaqueNavigationBar /> },
  { id: 'transparent-tabs', title: 'Transparent tabs', group: 'Bars', render: () => <TransparentTabs /> },
  {
    id: 'top-tabs',
    title: 'Top tabs',
    group: 'Bars',
    render: () => <TopTabs variant="primary" scrollable={false} />,
  },
  {
    id: 'top-tabs-scrollable',
    title: 'Top tabs that scroll',
    group: 'Bars',
    render: () => <TopTabs variant="secondary" scrollable />,
  },
];
