/*
 * Takes both the number of elements and the models to bind from one plan, so that a subclass
 * changes the two together by overriding it. The plan therefore needs exactly one entry for each
 * element.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { bindByPlan, type ElementModels } from '../../model/bindByPlan';
import { Device } from '../../model/Device';

const switched: ElementModels = [0, ModelId.mesh.GENERIC_ON_OFF_SERVER];

/** A device that knows on and off, and no schedules. */
export abstract class SwitchedActuator extends Device {
  override readonly canBeFavorited = true;
  protected readonly bindingPlan: readonly ElementModels[] = [switched];

  override get elementCount(): number {
    return this.bindingPlan.length;
  }

  override bindModels(force = false): Promise<this> {
    return bindByPlan(this, force, this.bindingPlan);
  }
}
