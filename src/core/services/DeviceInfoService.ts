import { Context, Effect, Layer } from 'effect';
import { deviceInformationService as device } from '../environment/deviceInformationService';

interface DeviceInfo {
  isEmulatorSync(): Effect.Effect<boolean>;
  isEmulator(): Effect.Effect<boolean>;
  getApiLevel(): Effect.Effect<number>;
  getFontScale(): Effect.Effect<number>;
  getBuildId(): Effect.Effect<string>;
  readonly deviceId: string;
  readonly systemName: string;
  readonly brand: string;
  readonly isTablet: boolean;
  readonly version: string;
  readonly systemVersion: string;
  readonly isDesktop: boolean;
  readonly isTabletLike: boolean;
  readonly isPrereleaseApp: boolean;
}

/** The phone, for effect programs. */
export class DeviceInfoService extends Context.Service<DeviceInfoService, DeviceInfo>()('DeviceInfoService') {
  static readonly Live = Layer.sync(DeviceInfoService, () => ({
    isEmulatorSync: () => Effect.sync(device.isEmulatorSync),
    isEmulator: () => Effect.sync(device.isEmulatorSync),
    getApiLevel: () => Effect.promise(device.getApiLevel),
    getFontScale: () => Effect.promise(device.getFontScale),
    getBuildId: () => Effect.promise(device.getBuildId),
    deviceId: device.getDeviceId(),
    systemName: device.getSystemName(),
    brand: device.getBrand(),
    isTablet: device.isTablet(),
    version: device.getVersion(),
    systemVersion: device.getSystemVersion(),
    isDesktop: device.isDesktop(),
    isTabletLike: device.isTabletLike(),
    isPrereleaseApp: device.isPrereleaseApp(),
  }));
  static readonly Mock = Layer.succeed(DeviceInfoService, {
    isEmulatorSync: () => Effect.succeed(false),
    isEmulator: () => Effect.succeed(false),
    getApiLevel: () => Effect.succeed(0),
    getFontScale: () => Effect.succeed(0),
    getBuildId: () => Effect.succeed(''),
    deviceId: '',
    systemName: '',
    brand: '',
    isTablet: false,
    version: '',
    systemVersion: '',
    isDesktop: false,
    isTabletLike: false,
    isPrereleaseApp: false,
  });
}
