import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isLightCtlType } from '@/catalogue/typePredicates';
import { bindByPlan, lightElement, temperatureElement } from './bindByPlan';
import { LightDevice } from './LightDevice';

/** A tunable-white light: lightness and colour temperature. */
export class LightCtl extends LightDevice {
  /** The last element is that of the colour temperature. */
  override get elementCount(): number {
    return this.hasLightController ? 3 : 2;
  }

  override bindModels(force = false): Promise<this> {
    return bindByPlan(this, force, [
      lightElement(ModelId.mesh.LIGHT_CTL_SERVER),
      temperatureElement(this.elementCount - 1),
    ]);
  }

  /** A colour temperature comes with a deviation. */
  override getSceneValue([lightness = 0, temperature = 0]: readonly number[]): readonly number[] {
    return [lightness, temperature, 0];
  }
}

export const isLightCtl = ({ type }: { type: string }): boolean => isLightCtlType(type);
