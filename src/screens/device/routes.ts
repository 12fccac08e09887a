/*
 * Ties the name of each device page to its params and to the module that holds it. An import runs
 * only when its load is called, so this table doesn't pull in the pages.
 */
import type { Pages } from '@/ui/navigation/Pages';
import { screenOptions } from '@/ui/navigation/screenOptions';

export type DeviceRoutes = {
  UnconfiguredDeviceScreen: { deviceId: string };
  /** With the group from whose page it is opened. */
  DeviceScreen: { deviceId: string; groupId?: string };
  DeviceScreenModal: { deviceId: string; sceneEditMode?: boolean };
};

export const devicePages: Pages<DeviceRoutes> = {
  UnconfiguredDeviceScreen: { load: () => import('./UnconfiguredDeviceScreen') },
  DeviceScreen: { load: () => import('./DeviceScreen') },
  DeviceScreenModal: { load: () => import('./DeviceScreenModal'), options: screenOptions.modal },
};
