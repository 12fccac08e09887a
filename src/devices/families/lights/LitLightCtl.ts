import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import { LightCtl } from '../../model/LightCtl';

/** A tunable-white light that is on when it is new, and when its power comes back. */
export class LitLightCtl extends LightCtl {
  override loadDefaultValues(): void {
    super.loadDefaultValues();
    const on = deviceFormatter.getDefaultOnValues(this.type);
    this.setValue(on);
    this.setLastValue(deviceFormatter.getDefaultOffValues(this.type));
    this.update({ powerManagementDefaultValue: on });
  }
}
