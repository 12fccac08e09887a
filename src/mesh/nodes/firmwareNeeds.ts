import {
  currentFirmwareBuildNumber,
  fallbackBootloaderVersion,
  migrationRequiredFirmwareVersion,
} from '@/catalogue/firmware';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { ltSafe } from '@/core/stdlib/version';

/** Some nodes report a build number in place of a version. */
const isBuildNumber = (version: string): boolean => !version.includes('.');

export function needsFirmwareUpgrade(type: string, firmwareVersion: string | null): boolean {
  if (vendorUtils.getOtaNotSupported(type) || !firmwareVersion) return false;
  return isBuildNumber(firmwareVersion)
    ? Number.parseInt(firmwareVersion, 10) < Number(currentFirmwareBuildNumber)
    : ltSafe(firmwareVersion, vendorUtils.getLatestFirmware(type));
}

/** Whether the step to the latest firmware also changes what the node stores. */
export const isBeforeMigration = (firmwareVersion: string | null): boolean =>
  ltSafe(firmwareVersion, migrationRequiredFirmwareVersion);

export const needsBootloaderUpgrade = (type: string, bootloaderVersion: string | null): boolean =>
  !vendorUtils.getOtaNotSupported(type) &&
  !vendorUtils.getBootloaderOtaNotSupported(type) &&
  bootloaderVersion === fallbackBootloaderVersion;
