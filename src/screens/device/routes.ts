import type { Pages } from '@/ui/navigation/Pages';
import { screenOptions } from '@/ui/navigation/screenOptions';

export type DeviceRoutes = {
  UnconfiguredDeviceScreen: { deviceId: string };
  DeviceScreen: { deviceId: string };
  DeviceScreenModal: { deviceId: string; sceneEditMode?: boolean };
};

export const devicePages: Pages<DeviceRoutes> = {
  UnconfiguredDeviceScreen: { load: () => import('./UnconfiguredDeviceScreen') },
  DeviceScreen: { load: () => import('./DeviceScreen') },
  DeviceScreenModal: { load: () => import('./DeviceScreenModal'), options: screenOptions.modal },
};
