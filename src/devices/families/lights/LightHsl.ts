/*
 * Binds a colour light through the shared plan: the light with its HSL server, then hue at offset
 * 2 and saturation at offset 3.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isLightHslType } from '@/catalogue/typePredicates';
import { bindByPlan, lightElement } from '../../model/bindByPlan';
import { Device } from '../../model/Device';
import { hueElement, saturationElement } from './colorElements';

/** A colour light. */
export class LightHsl extends Device {
  override readonly canBeFavorited = true;
  protected override readonly followsSchedules = true;

  override get elementCount(): number {
    // Saturation sits at offset 3, so a smaller count would leave it outside the device.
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
