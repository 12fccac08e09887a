import { DeviceUIController } from './DeviceUIController';

/** A device of a network, whatever its kind: `families` says what differs. */
export class Device extends DeviceUIController {
  override get elementCount(): number {
    return this.family.elementCount(this);
  }

  override async bindModels(force = false): Promise<this> {
    await this.family.bind(this, force);
    return this;
  }
}
