import { readFileSync } from 'node:fs';

/** Reads at once: tests don't let their fake time wait for the disk. */
export const readAsset = async (path: string): Promise<Uint8Array> => readFileSync(`public/${path}`);
