/*
 * Keeps a list of scene numbers, one for each button, and offers it as a property of bytes: a
 * count, then two bytes for each number.
 */
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import type { Appliance } from '../Appliance';
import type { Properties } from '../Behaviour';
import { toBytes, toNumber } from '../littleEndian';

/** The scenes that the buttons of an element recall, as a setting of the element. */
export class SceneNumbers {
  private readonly memory: { numbers: number[] };

  constructor(device: Appliance) {
    this.memory = device.remember('scene numbers', { numbers: [] });
  }

  readonly properties: Properties = {
    [KvoPropertyId.SceneIds]: {
      read: () => {
        const { numbers } = this.memory;
        return [numbers.length, ...numbers.flatMap((number) => toBytes(number))];
      },
      // The bytes 2, 5, 0, 1, 1 give the scenes 5 and 257. If count and length disagree, the old
      // list stays; an empty value clears it.
      write: ([count = 0, ...bytes]) => {
        if (bytes.length !== 2 * count) return false;
        this.memory.numbers = Array.from({ length: count }, (_, i) => toNumber(bytes, 2 * i));
        return true;
      },
    },
  };

  /** 0 stands for no scene. */
  of(button: number): number {
    return this.memory.numbers[button] ?? 0;
  }
}
