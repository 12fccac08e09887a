import { isOmbrixSwitchType } from '@/catalogue/typePredicates';
import { BatteryDeviceMixin } from '../../model/BatteryDevice';
import { GenericDevice } from '../../model/GenericDevice';

/** A button with a battery, set up like any switch. */
export class OmbrixSwitch extends BatteryDeviceMixin(GenericDevice) {
  override async bindModels(force = false): Promise<this> {
    if (!force && this.isModelKeyBound) return this;
    await this.tryToBindBattery(force);
    await this.meshBindSwitch(force);
    this.note({ isModelKeyBound: true });
    return this;
  }
}

export const isOmbrixSwitch = (device: { type: string }): device is OmbrixSwitch =>
  isOmbrixSwitchType(device.type);
