import type { Device } from '../model/Device';

/** An ability of a device, made when somebody first uses it. */
export abstract class DevicePart {
  constructor(readonly device: Device) {}

  dispose?(): void;

  /** The device was reset, and no set-up gives back what this part has told it. */
  forget?(): void;
}
