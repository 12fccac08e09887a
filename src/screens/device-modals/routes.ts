/*
 * Lists the pages that open as modals over a device, once as a type with the parameters of each
 * route and once as a table that tells how to load and present it. Screens go to these routes by
 * name, for example navigate('DeviceLimitsScreen', { deviceId }). The modules are imported when
 * load is called, not when this table is read.
 */
import type { Pages } from '@/ui/navigation/Pages';
import { screenOptions } from '@/ui/navigation/screenOptions';

/**
 * The keys are the route names and match those of the table below, so a page is added, renamed or
 * removed in both places. Parameters carry an id rather than the device itself, which keeps them
 * plain strings.
 */
export type DeviceModalRoutes = {
  DeviceControlTunableScreen: { deviceId: string };
  DeviceControlHSLScreen: { deviceId: string };
  DeviceControlColorRunScreen: { deviceId: string };
  DeviceNamingScreen: { deviceId: string };
  DeviceInformationScreen: { deviceId: string };
  DeviceLimitsScreen: { deviceId: string };
  /**
   * Takes a type instead of an id, unlike the other routes here, so this page can't look up a
   * device from its parameters.
   */
  DeviceDeletionScreen: { deviceType: string };
  DeviceSettingsScreen: { deviceId: string };
  FlapFittingQuickSetupScreen: { deviceId: string };
  FlapFittingSettingsScreen: { deviceId: string };
  JungSensorSettingsScreen: { deviceId: string };
  DevicePowerSettingsScreen: { deviceId: string };
  DeviceUpdateLoadingScreen: { deviceId: string };
  BatteryLevelCheckScreen: { deviceId: string };
};

export const deviceModalPages: Pages<DeviceModalRoutes> = {
  DeviceControlTunableScreen: {
    // Written as a literal path inside a function, so that a bundler can find the module and its
    // code runs on the first call.
    load: () => import('./control/DeviceControlTunableScreen'),
    options: screenOptions.modal,
  },
  DeviceControlHSLScreen: {
    load: () => import('./control/DeviceControlHSLScreen'),
    options: screenOptions.modal,
  },
  DeviceControlColorRunScreen: {
    load: () => import('./control/DeviceControlColorRunScreen'),
    options: screenOptions.modal,
  },
  DeviceNamingScreen: { load: () => import('./DeviceNamingScreen'), options: screenOptions.modal },
  DeviceInformationScreen: { load: () => import('./DeviceInformationScreen'), options: screenOptions.modal },
  DeviceLimitsScreen: { load: () => import('./settings/DeviceLimitsScreen'), options: screenOptions.modal },
  DeviceDeletionScreen: {
    // The one page here with the modalNoGesture options; the others use the plain modal ones.
    load: () => import('./DeviceDeletionScreen'),
    options: screenOptions.modalNoGesture,
  },
  DeviceSettingsScreen: {
    load: () => import('./settings/DeviceSettingsScreen'),
    options: screenOptions.modal,
  },
  FlapFittingQuickSetupScreen: {
    load: () => import('./flap-fitting/FlapFittingQuickSetupScreen'),
    options: screenOptions.modal,
  },
  FlapFittingSettingsScreen: {
    load: () => import('./flap-fitting/FlapFittingSettingsScreen'),
    options: screenOptions.modal,
  },
  JungSensorSettingsScreen: {
    load: () => import('./jung-sensor/JungSensorSettingsScreen'),
    options: screenOptions.modal,
  },
  DevicePowerSettingsScreen: {
    load: () => import('./settings/DevicePowerSettingsScreen'),
    options: screenOptions.modal,
  },
  DeviceUpdateLoadingScreen: {
    // Lives outside this folder, next to the other update code, but is opened as a device modal.
    load: () => import('../ota/DeviceUpdateLoadingScreen'),
    options: screenOptions.modal,
  },
  BatteryLevelCheckScreen: { load: () => import('./BatteryLevelCheckScreen'), options: screenOptions.modal },
};
