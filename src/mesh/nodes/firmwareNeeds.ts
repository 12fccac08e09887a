import { getBootloaderOtaNotSupported, getLatestFirmware, getOtaNotSupported } from '@/catalogue/deviceTypes';
import {
  currentFirmwareBuildNumber,
  fallbackBootloaderVersion,
  migrationRequiredFirmwareVersion,
} from '@/catalogue/firmware';
import { ltSafe } from '@/core/stdlib/version';

/** Some nodes report a build number in place of a version. */
const isBuildNumber = (version: string): boolean => !version.includes('.');

export function needsFirmwareUpgrade(type: string, firmwareVersion: string | null): boolean {
  if (getOtaNotSupported(type) || !firmwareVersion) return false;
  return isBuildNumber(firmwareVersion)
    ? Number.parseInt(firmwareVersion, 10) < Number(currentFirmwareBuildNumber)
    : ltSafe(firmwareVersion, getLatestFirmware(type));
}

/** Whether the step to the latest firmware also changes what the node stores. */
export const isBeforeMigration = (firmwareVersion: string | null): boolean =>
  ltSafe(firmwareVersion, migrationRequiredFirmwareVersion);

export const needsBootloaderUpgrade = (type: string, bootloaderVersion: string | null): boolean =>
  !getOtaNotSupported(type) &&
  !getBootloaderOtaNotSupported(type) &&
  bootloaderVersion === fallbackBootloaderVersion;
