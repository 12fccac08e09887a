import { mmkvService } from '@/core/services/MMKVService';
import type { Fault } from '../../home/Faults';
import type { SimulatedDevice } from '../../home/SimulatedDevice';
import type { Simulator } from '../../home/Simulator';
import type { SimulatedPhone } from '../../phone/SimulatedPhone';
import { killAfter, limitRoom } from '../limitWrites';

const { mmkv } = mmkvService;

/** In milliseconds: the app may repeat a message for so long, and what gets lost is lost with its repetitions. */
const REPETITIONS = 5000;

export const messageTroubles = [
  'lose the message',
  'lose the answer',
  'refuse',
  'fill the phone',
  'end the app',
  'put the phone away',
] as const;

/** What becomes of the lamp that has the phone. */
export const linkTroubles = ['leave its reach', 'cut its power', 'cut its power for a moment'] as const;
type LinkTrouble = (typeof linkTroubles)[number];
const isLinkTrouble = (what: string): what is LinkTrouble => linkTroubles.some((trouble) => trouble === what);
const MOMENT = 10_000;

/** What goes wrong, and at which message or write of a flow. */
export interface Trouble {
  what: (typeof messageTroubles)[number] | LinkTrouble | 'fail a write';
  at: number;
}

/** Counts what a flow sends and writes, and makes trouble at one point of it. */
export class Interruption {
  /** The names of the messages so far, without their repetitions. */
  readonly messages: string[] = [];
  writes = 0;
  /** It had the phone. */
  lostLamp: SimulatedDevice | undefined;
  private isAway = false;
  private readonly latest = new Map<string, { number: number; until: number }>();
  private readonly ends: (() => void)[] = [];

  constructor(
    private readonly home: Simulator,
    private readonly phone: SimulatedPhone,
    private readonly trouble: Trouble | undefined,
    private readonly endApp: () => void,
  ) {
    home.accident = (message) => this.meet(message);
    const { set } = mmkv;
    mmkv.set = (key, value) => {
      const number = this.writes++;
      if (trouble?.what === 'fail a write' && number === trouble.at) throw new Error('The store is full');
      set(key, value);
    };
    this.ends.push(
      () => void Object.assign(mmkv, { set }),
      () => {
        home.accident = () => undefined;
      },
    );
  }

  /** From here on everything goes well, and nothing counts. */
  end(): void {
    for (const end of this.ends.splice(0).reverse()) end();
  }

  private meet(message: string): Fault['does'] | undefined {
    const now = Date.now();
    const known = this.latest.get(message);
    const isRepeated = known !== undefined && now < known.until;
    const number = isRepeated ? known.number : this.messages.length;
    if (!isRepeated) {
      this.messages.push(message.split(' ')[0]!);
      this.latest.set(message, { number, until: now + REPETITIONS });
    }
    if (number === this.trouble?.at) return this.strike(this.trouble.what, isRepeated);
    return this.isSuspended ? 'lose the message' : undefined;
  }

  /** The phone learns late that the lamp has gone. */
  loseLink(what: Trouble['what']): void {
    const lamp = this.home.devices.find(({ antenna }) => antenna.hasLink);
    if (!lamp) return;
    this.lostLamp = lamp;
    if (what === 'leave its reach') lamp.reach = 'by devices';
    else lamp.power(false);
    const comeBack = () => {
      lamp.power(true);
      lamp.reach = 'by everybody';
    };
    this.ends.push(comeBack);
    if (what === 'cut its power for a moment') setTimeout(comeBack, MOMENT);
  }

  /** On a phone the app would stand still. */
  private get isSuspended(): boolean {
    return this.isAway && !this.phone.timeUnseen.isRunning;
  }

  private strike(what: Trouble['what'], isRepeated: boolean): Fault['does'] | undefined {
    if (what === 'fail a write') return undefined;
    if (isLinkTrouble(what)) {
      // Whoever has heard the message still does what it says.
      if (!isRepeated) setTimeout(() => this.loseLink(what));
      return undefined;
    }
    if (what === 'fill the phone') {
      if (!isRepeated) this.ends.push(limitRoom(mmkv, 0));
      return undefined;
    }
    if (what === 'put the phone away') {
      if (!isRepeated) this.phone.appState.set('background');
      this.isAway = true;
      return undefined;
    }
    if (what !== 'end the app') return what;
    if (!isRepeated) {
      this.ends.push(killAfter(mmkv, 0));
      this.endApp();
    }
    return 'lose the message';
  }
}
