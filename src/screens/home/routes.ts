import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Pages } from '@/ui/navigation/Pages';
import { HomeScreen } from './HomeScreen';

export type TabRoutes = {
  TabSetup: undefined;
  TabDashboard: undefined;
  TabDevices: undefined;
  TabGroups: undefined;
  TabScenes: undefined;
  TabSchedules: undefined;
};

export type HomeRoutes = {
  Root: NavigatorScreenParams<TabRoutes> | undefined;
  FavoritesScreen: undefined;
  SetupSummaryScreen: undefined;
};

export const homePages: Pages<HomeRoutes> = {
  Root: { component: HomeScreen },
  FavoritesScreen: { load: () => import('./favorites/FavoritesScreen') },
  SetupSummaryScreen: { load: () => import('./setup/SetupSummaryScreen') },
};
