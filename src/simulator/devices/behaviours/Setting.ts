/*
 * Holds a few bytes that can be read and written as a property, and gives other code their values
 * as numbers.
 */
import type { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import type { Appliance } from '../Appliance';
import type { Behaviour, Properties } from '../Behaviour';
import { toNumber } from '../littleEndian';

/** A setting that always has as many bytes as in the factory. */
export class Setting implements Behaviour {
  readonly properties: Properties;
  private readonly memory: { bytes: readonly number[] };

  constructor(
    device: Appliance,
    id: KvoPropertyId,
    factoryBytes: readonly number[],
    isValid: (bytes: readonly number[]) => boolean = () => true,
  ) {
    // The id is part of the name, which keeps several settings of one device apart.
    this.memory = device.remember(`setting ${id}`, { bytes: factoryBytes });
    this.properties = {
      [id]: {
        read: () => this.memory.bytes,
        write: (bytes: readonly number[]) => {
          // The length is checked first, so isValid can count on the factory length. A rejected
          // write leaves the old bytes.
          if (bytes.length !== factoryBytes.length || !isValid(bytes)) return false;
          this.memory.bytes = bytes;
          return true;
        },
      },
    };
  }

  /**
   * The index must lie within the factory length; it isn't checked here.
   */
  byte = (index = 0): number => this.memory.bytes[index]!;

  /** Of two bytes. */
  number = (offset: number): number => toNumber(this.memory.bytes, offset);
}
