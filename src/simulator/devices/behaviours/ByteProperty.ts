/*
 * Offers a setting of one byte as a property to read and write, and keeps its value in the
 * device's memory.
 */
import type { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import type { Appliance } from '../Appliance';
import type { Behaviour, Properties } from '../Behaviour';

/** A setting of one byte. */
export class ByteProperty implements Behaviour {
  readonly properties: Properties;
  private readonly memory: { value: number };

  constructor(device: Appliance, id: KvoPropertyId, initial: number) {
    this.memory = device.remember('setting', { value: initial });
    this.properties = {
      [id]: {
        read: () => [this.memory.value],
        // Several bytes are refused and the old value stays; no bytes at all are stored as 0.
        write: ([value = 0, ...more]: readonly number[]) => {
          if (more.length > 0) return false;
          this.memory.value = value;
          return true;
        },
      },
    };
  }

  get value(): number {
    return this.memory.value;
  }
}
