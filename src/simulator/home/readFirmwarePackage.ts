import { strFromU8, unzipSync } from 'fflate';
import { readAsset } from './readAsset';

export interface FirmwarePackage {
  /** Which devices it is for: its own name. */
  type: string;
  version: string;
}

/** Rejects for anything that is no package. */
export async function readFirmwarePackage(filePath: string): Promise<FirmwarePackage> {
  const fileName = filePath.slice(filePath.lastIndexOf('/') + 1);
  const { 'manifest.json': manifest } = unzipSync(await readAsset(`firmware/${fileName}`));
  if (!manifest) throw new Error(`${fileName} has no manifest`);
  return JSON.parse(strFromU8(manifest));
}
