import { Logger } from '@/core/logger/Logger';
import { Device } from './Device';

const logger = new Logger('model:uninitialized', { level: 'trace' });

/** Stands in for the device of a node whose elements aren't known yet. */
export class UninitializedDevice extends Device {
  readonly uninitilizedDevice = true;

  override get elementCount(): number {
    return notYet();
  }

  override async bindModels(): Promise<this> {
    return notYet();
  }
}

export const isUninitializedDevice = (device: object): device is UninitializedDevice =>
  'uninitilizedDevice' in device;

function notYet(): never {
  const message = 'Should never be called.';
  logger.error(message);
  throw new Error(message);
}
