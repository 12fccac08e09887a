import { mkdirSync, writeFileSync } from 'node:fs';
import { strToU8, zipSync } from 'fflate';
import {
  currentBootloaderVersion,
  currentEspFirmwareVersion,
  currentFirmwareVersion,
  firmware2FileName,
  firmwareConfiguratorFileName,
  firmwareEspFileName,
  firmwareFileName,
  firmwareKabriFileName,
  firmwareRemoteControlFileName,
  firmwareRozizeFileName,
} from '../../src/catalogue/firmware.ts';

/**
 * Makes the packages for simulated devices, which hold no firmware: only which devices they are for, and the
 * version. Real devices refuse them.
 */
const versions: Record<string, string> = {
  'bootloader.zip': currentBootloaderVersion,
  [firmwareEspFileName]: currentEspFirmwareVersion,
  [firmwareFileName]: currentFirmwareVersion,
  [firmware2FileName]: currentFirmwareVersion,
  [firmwareConfiguratorFileName]: currentFirmwareVersion,
  [firmwareKabriFileName]: currentFirmwareVersion,
  [firmwareRemoteControlFileName]: currentFirmwareVersion,
  [firmwareRozizeFileName]: currentFirmwareVersion,
};

const FOLDER = 'public/firmware';
mkdirSync(FOLDER, { recursive: true });
for (const [fileName, version] of Object.entries(versions)) {
  const manifest = { type: fileName.replace('.zip', ''), version };
  const files = { 'manifest.json': strToU8(JSON.stringify(manifest)) };
  writeFileSync(`${FOLDER}/${fileName}`, zipSync(files, { mtime: '2026-01-01T12:00:00' }));
}
