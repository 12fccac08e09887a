import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import type { Device } from '../model/Device';

/** An ability of a device, made when somebody first uses it. */
export abstract class DevicePart {
  constructor(readonly device: Device) {}

  dispose?(): void;

  /** Gives the device the settings that it had before it left the network. */
  restore?(backup: KvoDeviceWithBackupJson): Promise<void>;
}
