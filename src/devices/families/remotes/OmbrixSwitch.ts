import { BatteryDeviceMixin } from '../../model/BatteryDevice';
import { Device } from '../../model/Device';
import { bindSwitch } from '../boxes';

/** A button with a battery, set up like any switch. */
export class OmbrixSwitch extends BatteryDeviceMixin(Device) {
  override async bindModels(force = false): Promise<this> {
    if (!force && this.isModelKeyBound) return this;
    await this.tryToBindBattery(force);
    await bindSwitch(this, force);
    this.note({ isModelKeyBound: true });
    return this;
  }
}
