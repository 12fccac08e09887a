import { isOmbrixSwitchType } from '@/catalogue/typePredicates';
import { BatteryDeviceMixin } from '../../model/BatteryDevice';
import { Device } from '../../model/Device';

/** A button with a battery, set up like any switch. */
export class OmbrixSwitch extends BatteryDeviceMixin(Device) {
  override async bindModels(force = false): Promise<this> {
    if (!force && this.isModelKeyBound) return this;
    await this.tryToBindBattery(force);
    await this.models.bindSwitch(force);
    this.note({ isModelKeyBound: true });
    return this;
  }
}

export const isOmbrixSwitch = (device: { type: string }): device is OmbrixSwitch =>
  isOmbrixSwitchType(device.type);
