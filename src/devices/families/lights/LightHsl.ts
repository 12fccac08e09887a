import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isLightHslType } from '@/catalogue/typePredicates';
import { bindByPlan, lightElement } from '../../model/bindByPlan';
import { ScheduledDevice } from '../../model/ScheduledDevice';
import { hueElement, saturationElement } from './colorElements';

/** A colour light. */
export class LightHsl extends ScheduledDevice {
  readonly canBeFavorited = true;

  override get elementCount(): number {
    return 4;
  }

  override bindModels(force = false): Promise<this> {
    return bindByPlan(this, force, [
      lightElement(ModelId.mesh.LIGHT_HSL_SERVER),
      hueElement,
      saturationElement,
    ]);
  }
}

export const isLightHsl = ({ type }: { type: string }): boolean => isLightHslType(type);
