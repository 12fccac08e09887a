/*
 * Answers questions about the phone and the installed app from the platform's values. Each method
 * reads them when called and keeps nothing, so a change shows at the next call.
 */
import { deviceInformation } from '@/platform/deviceInformation';
import { os } from '@/platform/os';
import { prerelease } from '../stdlib/version';

const DEVELOPMENT_SUFFIX = '.dev';

/**
 * Both must hold: a desktop whose system isn't named "ios" counts neither here nor in
 * isTabletLike.
 */
const isDesktop = (): boolean => deviceInformation.type === 'desktop' && os.name === 'ios';

export const deviceInformationService = {
  isEmulatorSync: (): boolean => deviceInformation.isEmulator,
  getVersion: (): string => deviceInformation.appVersion,
  // Either sign is enough. "2.4.0-beta.3" yields the name "beta"; a version without prerelease
  // names falls back to an empty list and so to false.
  isPrereleaseApp: (): boolean =>
    deviceInformation.bundleId.endsWith(DEVELOPMENT_SUFFIX) ||
    (prerelease(deviceInformation.appVersion) ?? []).some((name) => name === 'alpha' || name === 'beta'),
  /** The maker's name for the phone's model; no id of the single phone. */
  getDeviceId: (): string => deviceInformation.modelId,
  getSystemName: (): string => deviceInformation.systemName,
  getSystemVersion: (): string => deviceInformation.systemVersion,
  getBrand: (): string => deviceInformation.brand,
  getApiLevel: async (): Promise<number> => os.version,
  getFontScale: async (): Promise<number> => deviceInformation.fontScale,
  getBuildId: async (): Promise<string> => deviceInformation.systemBuildId,
  isTablet: (): boolean => deviceInformation.type === 'tablet',
  isDesktop,
  isTabletLike: (): boolean => deviceInformation.type === 'tablet' || isDesktop(),
};

export type DeviceInformationService = typeof deviceInformationService;
