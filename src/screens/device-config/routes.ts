import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';

export type DeviceConfigFlowRoutes = {
  DeviceConfigScreen: { deviceId: string };
  DeviceConfigLoadingScreen: { deviceId: string };
};

export type DeviceConfigRoutes = {
  RootDeviceConfigScreen: FlowParams<DeviceConfigFlowRoutes>;
};

const deviceConfigFlowPages: Pages<DeviceConfigFlowRoutes> = {
  DeviceConfigScreen: { load: () => import('./DeviceConfigScreen') },
  DeviceConfigLoadingScreen: {
    load: () => import('./DeviceConfigLoadingScreen'),
    options: { gestureEnabled: false },
  },
};

export const deviceConfigPages: Pages<DeviceConfigRoutes> = {
  RootDeviceConfigScreen: {
    component: pageStack(deviceConfigFlowPages, 'DeviceConfigScreen'),
    options: screenOptions.modal,
  },
};
