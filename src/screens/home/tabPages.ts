import type { Pages } from '@/ui/navigation/Pages';
import type { TabRoutes } from './routes';

export const tabPages: Pages<TabRoutes> = {
  TabSetup: {},
  TabDashboard: {},
  TabDevices: {},
  TabGroups: {},
  TabScenes: {},
  TabSchedules: {},
};
