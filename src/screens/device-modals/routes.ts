import type { Pages } from '@/ui/navigation/Pages';
import { screenOptions } from '@/ui/navigation/screenOptions';

export type DeviceModalRoutes = {
  DeviceControlTunableScreen: { deviceId: string };
  DeviceControlHSLScreen: { deviceId: string };
  DeviceControlColorRunScreen: { deviceId: string };
  DeviceNamingScreen: { deviceId: string };
  DeviceInformationScreen: { deviceId: string };
  DeviceLimitsScreen: { deviceId: string };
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
  DeviceControlTunableScreen: { options: screenOptions.modal },
  DeviceControlHSLScreen: { options: screenOptions.modal },
  DeviceControlColorRunScreen: { options: screenOptions.modal },
  DeviceNamingScreen: { options: screenOptions.modal },
  DeviceInformationScreen: { options: screenOptions.modal },
  DeviceLimitsScreen: { options: screenOptions.modal },
  DeviceDeletionScreen: { options: screenOptions.modalNoGesture },
  DeviceSettingsScreen: { options: screenOptions.modal },
  FlapFittingQuickSetupScreen: { options: screenOptions.modal },
  FlapFittingSettingsScreen: { options: screenOptions.modal },
  JungSensorSettingsScreen: { options: screenOptions.modal },
  DevicePowerSettingsScreen: { options: screenOptions.modal },
  DeviceUpdateLoadingScreen: { options: screenOptions.modal },
  BatteryLevelCheckScreen: { options: screenOptions.modal },
};
