import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { randomBytes } from '@/platform/random';
import type { Appliance } from '../Appliance';
import type { Behaviour, Properties } from '../Behaviour';
import { toBytes, toNumber } from '../littleEndian';

enum Commissioning {
  Off = 0,
  Waiting = 1,
  ForgetAll = 2,
}

const ADDRESS_LENGTH = 6;
const SEQUENCE_LENGTH = 4;
const KEY_LENGTH = 16;
const RECORD_LENGTH = ADDRESS_LENGTH + SEQUENCE_LENGTH + KEY_LENGTH + 1;
const ORIENTATION = RECORD_LENGTH - 1;
const UNKNOWN_ORIENTATION = 4;
const BOTTOM_LEFT = 2;

/** Learns battery-less switches, and stands in for them in the mesh. */
export class EnOceanReceiver implements Behaviour {
  private readonly memory: { action: Commissioning; switches: (readonly number[])[] };

  constructor(device: Appliance) {
    this.memory = device.remember('enocean', { action: Commissioning.Off, switches: [] });
  }

  readonly properties: Properties = {
    [KvoPropertyId.EnOceanCommissioningAction]: {
      read: () => [this.memory.action],
      write: ([action = Commissioning.Off]) => {
        if (!(action in Commissioning)) return false;
        if (action === Commissioning.ForgetAll) this.memory.switches = [];
        this.memory.action = action === Commissioning.Waiting ? action : Commissioning.Off;
        return true;
      },
    },
    [KvoPropertyId.EnOceanCommission]: {
      write: (record) => {
        if (record.length !== RECORD_LENGTH) return false;
        const address = record.slice(0, ADDRESS_LENGTH).join();
        const others = this.memory.switches.filter(
          (known) => known.slice(0, ADDRESS_LENGTH).join() !== address,
        );
        this.memory.switches = [record, ...others];
        return true;
      },
    },
    [KvoPropertyId.EnOceanCommissioned]: {
      read: (index) => {
        const { switches } = this.memory;
        return [...toBytes(switches.length), ...(switches[toNumber(index)] ?? [])];
      },
    },
  };

  /**
   * Somebody presses a switch in reach of the receiver. Answers whether the receiver acts on it: it does when
   * it knows the switch and how that is mounted, which it learns from the first press.
   */
  hear(): boolean {
    const [known, ...others] = this.memory.switches;
    if (!known) {
      if (this.memory.action === Commissioning.Waiting) this.memory.switches = [newSwitch()];
      return false;
    }
    if (known[ORIENTATION] !== UNKNOWN_ORIENTATION) return true;
    this.memory.switches = [[...known.slice(0, ORIENTATION), BOTTOM_LEFT], ...others];
    return false;
  }
}

const newSwitch = (): number[] => [
  ...randomBytes(ADDRESS_LENGTH),
  ...Array(SEQUENCE_LENGTH).fill(0),
  ...randomBytes(KEY_LENGTH),
  UNKNOWN_ORIENTATION,
];
