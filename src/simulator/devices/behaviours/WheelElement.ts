import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import type { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from '../Appliance';
import type { Properties } from '../Behaviour';
import { ClientElement } from './ClientElement';

const RECORD_LENGTH = 9;
const DEFAULT_STEP = 0x2aaa;
const MODE = 0;
const FACTORY_RECORD = [
  MODE,
  ...Array(4)
    .fill([DEFAULT_STEP & 0xff, DEFAULT_STEP >> 8])
    .flat(),
];

/** How far each of the four elements of a wheel changes its level at a step. */
export class WheelSteps {
  private readonly memory: { record: readonly number[] };

  constructor(device: Appliance) {
    this.memory = device.remember('wheel', { record: FACTORY_RECORD });
  }

  readonly properties: Properties = {
    [KvoPropertyId.ControlWheelMode]: {
      read: () => this.memory.record,
      write: (record) => {
        if (record.length !== RECORD_LENGTH) return false;
        this.memory.record = record;
        return true;
      },
    },
  };

  of = (element: number): number =>
    this.memory.record[1 + 2 * element]! + 256 * this.memory.record[2 + 2 * element]!;
}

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
