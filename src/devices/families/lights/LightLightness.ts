/*
 * Fits a dimmable light to its node: element count and binding plan both ask hasLightController,
 * so the two stay in step.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isLightLightnessType } from '@/catalogue/typePredicates';
import { bindByPlan, lightElement } from '../../model/bindByPlan';
import { LightDevice } from '../../model/LightDevice';

const { LIGHT_LC_SERVER, LIGHT_LC_SETUP_SERVER } = ModelId.mesh;

/** A light that can only be dimmed. */
export class LightLightness extends LightDevice {
  override get elementCount(): number {
    // With a controller the plan below names offset 1, so the count is 2; otherwise 1.
    return this.hasLightController ? 2 : 1;
  }

  override bindModels(force = false): Promise<this> {
    return bindByPlan(this, force, [
      lightElement(),
      ...(this.hasLightController ? ([[1, LIGHT_LC_SERVER, LIGHT_LC_SETUP_SERVER]] as const) : []),
    ]);
  }
}

export const isLightLightness = ({ type }: { type: string }): boolean => isLightLightnessType(type);
