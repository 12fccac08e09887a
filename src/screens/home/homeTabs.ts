import type { IconKind } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import { testIds } from '@/ui/testIds';
import type { TabRoutes } from './routes';

export interface HomeTab {
  name: keyof TabRoutes;
  /** The only mode of the app that has it; both have it when left out. */
  mode?: 'project' | 'user';
  label: TextKey;
  focusedIcon: IconKind;
  unfocusedIcon: IconKind;
  /** The icon set of an iPhone's own tab bar. */
  iosNamespace: 'ios' | 'system';
  testID: string;
}

const { tabs_title } = tk.home;

export const homeTabs: readonly HomeTab[] = [
  {
    name: 'TabSetup',
    mode: 'project',
    label: tabs_title.project,
    focusedIcon: 'ui/clipboard-filled',
    unfocusedIcon: 'ui/clipboard',
    iosNamespace: 'ios',
    testID: testIds.tabBar.project,
  },
  {
    name: 'TabDashboard',
    mode: 'user',
    label: tabs_title.dashboard,
    focusedIcon: 'ui/home-filled',
    unfocusedIcon: 'ui/home',
    iosNamespace: 'ios',
    testID: testIds.tabBar.dashboard,
  },
  {
    name: 'TabDevices',
    mode: 'project',
    label: tk.common.devices,
    focusedIcon: 'ui/networkDecentral-filled',
    unfocusedIcon: 'ui/networkDecentral-filled',
    iosNamespace: 'ios',
    testID: testIds.tabBar.devices,
  },
  {
    name: 'TabGroups',
    label: tabs_title.groups,
    focusedIcon: 'ui/grid-filled',
    unfocusedIcon: 'ui/grid',
    iosNamespace: 'system',
    testID: testIds.tabBar.groups,
  },
  {
    name: 'TabScenes',
    label: tabs_title.scenes,
    focusedIcon: 'ui/scene-filled',
    unfocusedIcon: 'ui/scene',
    iosNamespace: 'system',
    testID: testIds.tabBar.scenes,
  },
  {
    name: 'TabSchedules',
    mode: 'user',
    label: tabs_title.schedules,
    focusedIcon: 'ui/time-filled',
    unfocusedIcon: 'ui/time',
    iosNamespace: 'system',
    testID: testIds.tabBar.schedules,
  },
];
