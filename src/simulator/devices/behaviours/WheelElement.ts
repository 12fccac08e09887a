import type { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from '../Appliance';
import { ClientElement } from './ClientElement';

/** One of the quantities that a wheel changes, and one of the scene buttons around it. */
export class WheelElement extends ClientElement {
  constructor(
    device: Appliance,
    models: readonly ModelId[],
    private readonly step: () => number,
  ) {
    super(device, models);
  }

  turn(steps: number): void {
    this.changeLevel(steps * this.step());
  }
}
