import { applicationId, nativeApplicationVersion } from 'expo-application';
import * as Device from 'expo-device';
import { PixelRatio } from 'react-native';
import { os } from './os';

/** The phone, and the app as it is installed there. */
export interface DeviceInformation {
  isEmulator: boolean;
  appVersion: string;
  /** The app's id in the store. */
  bundleId: string;
  /** The maker's name for the model. */
  modelId: string;
  brand: string;
  systemName: string;
  systemVersion: string;
  systemBuildId: string;
  type: 'phone' | 'tablet' | 'desktop' | 'other';
  /** How much larger than usual the phone's owner wants texts. */
  readonly fontScale: number;
}

const TYPES: Partial<Record<Device.DeviceType, DeviceInformation['type']>> = {
  [Device.DeviceType.PHONE]: 'phone',
  [Device.DeviceType.TABLET]: 'tablet',
  [Device.DeviceType.DESKTOP]: 'desktop',
};

export const deviceInformation: DeviceInformation = {
  isEmulator: !Device.isDevice,
  appVersion: nativeApplicationVersion ?? '',
  bundleId: applicationId ?? '',
  modelId: (os.name === 'ios' ? Device.modelId : Device.designName) ?? '',
  brand: Device.brand ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  systemBuildId: Device.osBuildId ?? '',
  type: (Device.deviceType && TYPES[Device.deviceType]) || 'other',
  get fontScale() {
    return PixelRatio.getFontScale();
  },
};
