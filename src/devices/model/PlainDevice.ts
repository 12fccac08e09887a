import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import { Device } from './Device';
import type { DeviceContext } from './record/DeviceContext';

/** A device without a class of its own. What it has no use for stays in its record as it was. */
export abstract class PlainDevice extends Device {
  private readonly record: KvoDeviceJson;
  readonly canBeFavorited = false;

  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    this.record = record;
  }

  override get asKvoJson(): KvoDeviceJson {
    const { modules, scheduleData } = this.record;
    return { ...this.record, ...super.asKvoJson, modules: modules ?? [], scheduleData };
  }
}
