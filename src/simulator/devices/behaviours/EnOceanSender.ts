import { toHex } from '@/bluetooth-mesh/values/bytes';
import { randomBytes } from '@/platform/random';
import type { Appliance } from '../Appliance';
import type { Behaviour, Control, Gesture } from '../Behaviour';

/** What a switch without a battery sends. Its address and its key are hexadecimal digits. */
export interface Telegram {
  address: string;
  securityKey: string;
  /** What is under the pressed button: counted from the top of the left rocker. */
  contact: number;
  gesture: Gesture;
  /** Receivers that wait for a new switch learn this one. */
  isTeachIn: boolean;
}

const KEY_LENGTH = 16;
const LONG = 7000;

/** A switch that lives on the power of the fingers that press it, and has no other radio than this. */
export class EnOceanSender implements Behaviour {
  readonly controls: readonly Control[];
  private readonly memory: { securityKey: string };
  private heldSince = 0;
  /** The first half of the teach-in: a long press. A short one completes it. */
  private wasHeldLong = false;

  constructor(
    private readonly device: Appliance,
    /** The contacts by the names of the buttons above them. */
    contacts: Readonly<Record<string, number>>,
  ) {
    this.memory = device.remember('enocean', { securityKey: toHex(randomBytes(KEY_LENGTH)) });
    this.controls = Object.entries(contacts).map(([name, contact]) => {
      const send = (gesture: Gesture) => () => this.send(contact, gesture);
      return {
        name,
        column: contact < 2 ? 0 : 1,
        press: send('press'),
        pressTwice: send('pressTwice'),
        hold: send('hold'),
        pressAndHold: send('pressAndHold'),
        release: send('release'),
      };
    });
  }

  get code(): string {
    const { address, memory } = this;
    return `30S${address}+Z${memory.securityKey}+30PEOSW+2PDA01+S${address}`;
  }

  private get address(): string {
    return this.device.settings.macAddress;
  }

  private send(contact: number, gesture: Gesture): void {
    const { address, memory } = this;
    const { now } = this.device.clock;
    if (gesture === 'hold') this.heldSince = now;
    const isLong = gesture === 'release' && now - this.heldSince >= LONG;
    const isTeachIn = this.wasHeldLong && !isLong && gesture !== 'hold';
    if (gesture !== 'hold') this.wasHeldLong = isLong;
    this.device.host.radiate?.({ address, ...memory, contact, gesture, isTeachIn });
  }
}
