import type { Pages } from '@/ui/navigation/Pages';
import type { TabRoutes } from './routes';

export const tabPages: Pages<TabRoutes> = {
  TabSetup: { load: () => import('./setup/TabSetupScreen') },
  TabDashboard: { load: () => import('./dashboard/TabDashboardScreen') },
  TabDevices: { load: () => import('./devices/TabDevicesScreen') },
  TabGroups: { load: () => import('./lists/TabGroupsScreen') },
  TabScenes: { load: () => import('./lists/TabScenesScreen') },
  TabSchedules: { load: () => import('./lists/TabSchedulesScreen') },
};
