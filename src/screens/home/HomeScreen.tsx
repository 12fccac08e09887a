import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/core/translation/translations';
import {
  bottomTabTransparentNavigator,
  Icon,
  selectAndroidOrIOS,
  type TransparentTabOptions,
  useBottomTabNavigatorScreenOptions,
} from '@/design-system';
import { pageComponent } from '@/ui/navigation/pageStack';
import { TouchGate } from '@/ui/navigation/TouchGate';
import { useSettled } from '@/ui/navigation/useSettled';
import { useAppStore } from '@/ui/stores/storeHooks';
import { type HomeTab, homeTabs } from './homeTabs';
import { tabPages } from './tabPages';

// Both take the options of both.
const Tab = selectAndroidOrIOS(
  bottomTabTransparentNavigator,
  createBottomTabNavigator as unknown as typeof bottomTabTransparentNavigator,
)();

const tabs = homeTabs.map((tab) => ({ tab, Page: pageComponent(tab.name, tabPages[tab.name]) }));

const TabIcon = ({ tab, color }: { tab: HomeTab; color: string }) => (
  <Icon
    kind={selectAndroidOrIOS(tab.unfocusedIcon, tab.focusedIcon)}
    namespace={selectAndroidOrIOS('system', tab.iosNamespace)}
    size={selectAndroidOrIOS(24, 25)}
    color={color}
  />
);

/** The home of the app once a network is active. Its tabs follow the app's mode. */
export const HomeScreen = observer(function HomeScreen() {
  const { t } = useTranslation();
  const { appMode } = useAppStore();
  const screenOptions = useBottomTabNavigatorScreenOptions() as TransparentTabOptions;
  return (
    // Flows end here, with a button where the tabs are.
    <TouchGate isOpen={useSettled(true)}>
      <Tab.Navigator screenOptions={screenOptions}>
        {tabs
          .filter(({ tab }) => (tab.mode ?? appMode) === appMode)
          .map(({ tab, Page }) => (
            <Tab.Screen
              key={tab.name}
              name={tab.name}
              component={Page}
              options={{
                tabBarLabel: t(tab.label),
                // The library's own one says in English which of how many tabs it is.
                tabBarAccessibilityLabel: t(tab.label),
                focusedIcon: tab.focusedIcon,
                unfocusedIcon: tab.unfocusedIcon,
                tabBarTouchableTestID: tab.testID,
                tabBarButtonTestID: tab.testID,
                tabBarIcon: ({ color }) => <TabIcon tab={tab} color={color} />,
              }}
            />
          ))}
      </Tab.Navigator>
    </TouchGate>
  );
});
