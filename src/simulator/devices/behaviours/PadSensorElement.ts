import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from '../Appliance';
import { InputElement } from './InputElement';

const { GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, LIGHT_CTL_CLIENT, SCENE_CLIENT } = ModelId.mesh;

/** A sensor in a lighting pad. It switches the lamp above or below it until it is told to switch others. */
export class PadSensorElement extends InputElement {
  constructor(device: Appliance) {
    super(
      device,
      'Motion',
      [GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, LIGHT_CTL_CLIENT, SCENE_CLIENT],
      true,
    );
  }

  override switch(isOn: boolean): void {
    if (this.publishes(GENERIC_ON_OFF_CLIENT)) super.switch(isOn);
    else this.ownLamp?.switch(isOn);
  }

  private get ownLamp() {
    const behaviours = this.device.elements.flatMap((element) => element.behaviours);
    const sensors = behaviours.filter((behaviour) => behaviour instanceof PadSensorElement);
    return this.device.outputs[sensors.indexOf(this)];
  }
}
