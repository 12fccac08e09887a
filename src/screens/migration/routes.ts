import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';

export type MigrationFlowRoutes = {
  MigrationInfoScreen: undefined;
  MigrationWarningScreen: undefined;
  MigrationRoomScreen: undefined;
  MigrationLoadingScreen: undefined;
};

export type MigrationRoutes = {
  RootMigrationScreen: FlowParams<MigrationFlowRoutes>;
};

const migrationFlowPages: Pages<MigrationFlowRoutes> = {
  MigrationInfoScreen: { load: () => import('./MigrationInfoScreen') },
  MigrationWarningScreen: { load: () => import('./MigrationWarningScreen') },
  MigrationRoomScreen: { load: () => import('./MigrationRoomScreen') },
  MigrationLoadingScreen: {
    load: () => import('./MigrationLoadingScreen'),
    options: { gestureEnabled: false },
  },
};

export const migrationPages: Pages<MigrationRoutes> = {
  RootMigrationScreen: {
    component: pageStack(migrationFlowPages, 'MigrationInfoScreen'),
    options: screenOptions.modal,
  },
};
