import {
  getBootloaderOtaNotSupported,
  getFirmware,
  getLatestFirmware,
  getOtaNotSupported,
} from '@/catalogue/deviceTypes';
import {
  currentFirmwareBuildNumber,
  fallbackBootloaderVersion,
  firmwareFileName,
  migrationRequiredFirmwareVersion,
} from '@/catalogue/firmware';
import { vendorMap } from '@/catalogue/vendorMap';
import { ltSafe } from '@/core/stdlib/version';
import { hasFirmwarePackage } from '@/platform/firmwarePackages';

/** Some nodes report a build number in place of a version. */
const isBuildNumber = (version: string): boolean => !version.includes('.');

/** Whoever builds the app for phones has all packages or none. */
export const hasFirmware = (): boolean => hasFirmwarePackage(firmwareFileName);

/** Whether the app can update devices of this type. What only newer apps know may run anybody's firmware. */
export const hasFirmwareFor = (type: string): boolean =>
  Boolean(vendorMap.get(type)) && !getOtaNotSupported(type) && hasFirmwarePackage(getFirmware(type));

/** Whether there is newer firmware, be it in this app or not. */
export function hasOldFirmware(type: string, firmwareVersion: string | null): boolean {
  if (getOtaNotSupported(type) || !firmwareVersion) return false;
  return isBuildNumber(firmwareVersion)
    ? Number.parseInt(firmwareVersion, 10) < Number(currentFirmwareBuildNumber)
    : ltSafe(firmwareVersion, getLatestFirmware(type));
}

/** What only newer apps know may be older than it seems. */
export const hasNewestFirmware = (type: string, firmwareVersion: string | null): boolean =>
  Boolean(vendorMap.get(type)) && !hasOldFirmware(type, firmwareVersion);

export const needsFirmwareUpgrade = (type: string, firmwareVersion: string | null): boolean =>
  hasOldFirmware(type, firmwareVersion) && hasFirmwareFor(type);

/** Whether the step to the latest firmware also changes what the node stores. */
export const isBeforeMigration = (firmwareVersion: string | null): boolean =>
  ltSafe(firmwareVersion, migrationRequiredFirmwareVersion);

export const needsBootloaderUpgrade = (type: string, bootloaderVersion: string | null): boolean =>
  hasFirmwareFor(type) &&
  !getBootloaderOtaNotSupported(type) &&
  bootloaderVersion === fallbackBootloaderVersion;
