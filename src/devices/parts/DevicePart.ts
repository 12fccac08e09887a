import type { Device } from '../model/Device';

/** An ability of a device, made when somebody first uses it. */
export abstract class DevicePart {
  constructor(readonly device: Device) {}

  dispose?(): void;
}
