import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import { DeviceUIController } from './DeviceUIController';

/** A device of a network, whatever its kind: `families` says what differs. Nothing extends it. */
export class Device extends DeviceUIController {
  override get elementCount(): number {
    return this.family.elementCount(this);
  }

  override get asKvoJson(): KvoDeviceJson {
    return { ...super.asKvoJson, ...(this.controls && { modules: this.controls.moduleJson }) };
  }

  override async bindModels(force = false): Promise<this> {
    if (this.controls) await this.controls.bind(force);
    else await this.family.bind?.(this, force);
    return this;
  }
}
