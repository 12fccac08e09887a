/*
 * Keeps the learnt switches in the device's memory and turns their telegrams into gestures on the
 * buttons it was given. A switch gets in by a property write that holds its whole record, or by a
 * teach-in telegram while the receiver is waiting. After a teach-in the orientation is still open:
 * the next gesture other than a release settles it, and only later telegrams reach the buttons.
 */
import { fromHex, toHex } from '@/bluetooth-mesh/values/bytes';
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import type { Appliance } from '../Appliance';
import type { Behaviour, Control, Properties } from '../Behaviour';
import { toBytes, toNumber } from '../littleEndian';
import type { Telegram } from './EnOceanSender';

enum Commissioning {
  Off = 0,
  Waiting = 1,
  ForgetAll = 2,
}

const ADDRESS_LENGTH = 6;
const SEQUENCE_LENGTH = 4;
const KEY_LENGTH = 16;
/**
 * 6 + 4 + 16 + 1 = 27 bytes, in this order: address, sequence, key, orientation.
 */
const RECORD_LENGTH = ADDRESS_LENGTH + SEQUENCE_LENGTH + KEY_LENGTH + 1;
/**
 * The last byte holds the contact that lies under the bottom left button, or 4 while that is
 * unknown. With 2 stored, contact 2 gives 2 ^ 2 ^ 1 = 1, the bottom left button, and contact 0
 * gives 0 ^ 2 ^ 1 = 3.
 */
const ORIENTATION = RECORD_LENGTH - 1;
const UNKNOWN_ORIENTATION = 4;
/** Of the buttons, which are counted down each column, from the left. */
const BOTTOM_LEFT = 1;

type SwitchRecord = readonly number[];

/**
 * The record holds the address in reverse byte order, so it is turned round before it is compared
 * with the digits of the telegram. The key is the 16 bytes before the last one. Both have to
 * match.
 */
const isFrom = (record: SwitchRecord, { address, securityKey }: Telegram): boolean =>
  toHex(record.slice(0, ADDRESS_LENGTH).reverse()) === address &&
  toHex(record.slice(-1 - KEY_LENGTH, -1)) === securityKey;

/** Learns battery-less switches, and stands in for them in the mesh. */
export class EnOceanReceiver implements Behaviour {
  private readonly memory: { action: Commissioning; switches: SwitchRecord[] };

  constructor(
    device: Appliance,
    private readonly buttons: readonly Control[],
  ) {
    this.memory = device.remember('enocean', { action: Commissioning.Off, switches: [] });
  }

  readonly properties: Properties = {
    [KvoPropertyId.EnOceanCommissioningAction]: {
      read: () => [this.memory.action],
      write: ([action = Commissioning.Off]) => {
        if (!(action in Commissioning)) return false;
        if (action === Commissioning.ForgetAll) this.memory.switches = [];
        // Forgetting is done at once, so the action reads as Off afterwards. Waiting stays until
        // another action is written: learning a switch does not end it.
        this.memory.action = action === Commissioning.Waiting ? action : Commissioning.Off;
        return true;
      },
    },
    [KvoPropertyId.EnOceanCommission]: {
      write: (record) => {
        if (record.length !== RECORD_LENGTH) return false;
        this.learn(record);
        return true;
      },
    },
    [KvoPropertyId.EnOceanCommissioned]: {
      read: (index) => {
        const { switches } = this.memory;
        // The number of switches comes first, then the record at the index. An index past the end
        // gets the number alone.
        return [...toBytes(switches.length), ...(switches[toNumber(index)] ?? [])];
      },
    },
  };

  knows(code: string): boolean {
    return this.memory.switches.some((record) => {
      const address = toHex(record.slice(0, ADDRESS_LENGTH).reverse());
      return code.includes(`S${address}+Z${toHex(record.slice(-1 - KEY_LENGTH, -1))}`);
    });
  }

  /** It acts for a switch that it knows once it has learnt from a first press which button is at the bottom left. */
  hear(telegram: Telegram): void {
    const { action, switches } = this.memory;
    const known = switches.find((record) => isFrom(record, telegram));
    const { address, securityKey, contact, gesture, isTeachIn } = telegram;
    if (!known) {
      if (!isTeachIn || action !== Commissioning.Waiting) return;
      const sequence = Array<number>(SEQUENCE_LENGTH).fill(0);
      this.learn([...fromHex(address).reverse(), ...sequence, ...fromHex(securityKey), UNKNOWN_ORIENTATION]);
    } else if (known[ORIENTATION] !== UNKNOWN_ORIENTATION) {
      // A switch that hangs upside down has its contacts in the opposite order.
      this.buttons[contact ^ known[ORIENTATION]! ^ BOTTOM_LEFT]?.[gesture]?.();
    } else if (gesture !== 'release') this.learn([...known.slice(0, ORIENTATION), contact]);
  }

  private learn(record: SwitchRecord): void {
    const address = record.slice(0, ADDRESS_LENGTH).join();
    // A record replaces the one with the same address, whatever its key, and goes to the front.
    // The indexes of other records can therefore shift.
    const others = this.memory.switches.filter((known) => known.slice(0, ADDRESS_LENGTH).join() !== address);
    this.memory.switches = [record, ...others];
  }
}
