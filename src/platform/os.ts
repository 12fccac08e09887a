import { Platform } from 'react-native';

export interface OperatingSystem {
  readonly name: 'android' | 'ios';
  /** The API level on Android, the system's version number on iOS. */
  readonly version: number;
}

/** The one place that knows which phone platform the app runs on. */
export const os: OperatingSystem = {
  name: Platform.OS === 'ios' ? 'ios' : 'android',
  version: Number.parseFloat(String(Platform.Version)),
};
