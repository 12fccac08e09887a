import { when } from 'mobx';
import { mmkvService } from '@/core/services/MMKVService';
import type { Fault } from '../../home/Faults';
import type { SimulatedDevice } from '../../home/SimulatedDevice';
import { simulator } from '../../simulator';
import { killAfter, limitRoom } from '../limitWrites';
import { shareNetwork } from '../networkFile';
import { clearAway, connectSlowly, loadPhone, openBench, slowDown } from '../openBench';
import { Chance } from './Chance';
import type { Surroundings } from './Deed';
import { disagreements, loose } from './disagreements';
import { fixRandomness } from './fixRandomness';
import { type Hitch, hitchOf } from './hitches';
import { illusions, UNREACHED } from './illusions';
import { missedTomorrow } from './missedTomorrow';
import { Owner } from './Owner';
import { deeds, type Plan, type Step } from './plan';
import { notePlans, type StrangersPlans } from './strangersPlans';
import { whenOffered } from './whenOffered';

/** Nobody waits longer than that for anything. */
const LONGEST_DEED = 900_000;
const LONGEST_PAUSE = 60_000;
const SOON = 10_000;
/** In which messages arrive, and the app takes notice. */
const CALM = 1000;

const TIME_TO_NOTICE = 10_000;
/** Through most proxies, phones don't hear what others tell single lamps. The app has to ask one lamp after the other. */
const TIME_TO_ASK = 40_000;
/** Who was silent is asked less and less often. */
const TIME_TO_FIND = 6 * 60_000;

/** How something ends that a working home shouldn't refuse. A device with old firmware can't be set up by trying again. */
const FAILURE = /fails|error(?!\/fatalError)|put off|it stays|never ends/;
/** Devices that somebody else has set up anew can't be told anything until both phones know that. */
const BY_SEVERAL: readonly Step['deed'][] = ['partWays', 'actTogether'];

/** No other lamp helps if the phone is too far from the device itself. */
const NEED_REACH: readonly Step['deed'][] = ['updateDevice', 'updateRoom', 'resetByHand', 'changePorts'];

const FIRST_PHONE = '';
const GUEST = 'Ben';

const pause = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

export interface Outcome {
  diary: string[];
  /** What the app and the devices disagree about; the evening ends there. */
  trouble: string[];
}

/** Somebody lives through the steps of a plan, then has the home mended and finishes with the app what is open. */
export async function live(plan: Plan): Promise<Outcome> {
  // Whatever has gone on in this process before, the same evening goes the same way.
  await clearAway();
  if (plan.steps.some(({ deed }) => deed === 'actTogether')) await loadPhone(GUEST);
  const release = fixRandomness(plan.seed);
  const { isFormer, isSlow = false, mesh, home } = plan;
  const bench = await openBench({ devices: isFormer ? undefined : home, mesh });
  const evening = new Evening(bench, isSlow);
  if (isSlow) {
    // The next home is quick again by itself.
    slowDown();
    connectSlowly();
  }
  try {
    if (isFormer) await evening.moveIn(home);
    const trouble = await evening.live(plan.steps).catch((error) => [`The evening breaks off: ${error}`]);
    return { diary: evening.diary, trouble };
  } finally {
    // Whoever is still at something would go on with the app of the next evening's phone.
    evening.owner.loseApp();
    evening.allowWrites();
    release();
  }
}

type Bench = Awaited<ReturnType<typeof openBench>>;

class Evening implements Surroundings {
  readonly diary: string[] = [];
  allowWrites = () => {};
  readonly owner: Owner;
  readonly home: Bench['simulator'];
  private guest: { owner: Owner; known: ReadonlySet<string>; leave(): void } | undefined;
  private readonly plans: StrangersPlans = new Map();
  copy: string | undefined;
  private phone = FIRST_PHONE;
  private readonly mends: (() => void)[] = [];
  private end = Promise.withResolvers<string>();
  private hasEnded = false;

  constructor(
    private readonly bench: Bench,
    private readonly isSlow: boolean,
  ) {
    this.home = bench.simulator;
    this.owner = new Owner(bench);
  }

  async moveIn(devices: Plan['home']): Promise<void> {
    this.note('a home of the former app');
    const [first, second, ...others] = devices;
    await this.owner.moveIn(this.home.seedFormer({ Kitchen: [first!, second!], Hall: others }));
  }

  async live(steps: readonly Step[]): Promise<string[]> {
    for (const step of steps) {
      if (step.number > 0) await this.settleIn();
      const chance = new Chance(step.seed);
      if (!(await this.take(step, chance))) continue;
      if (this.hasEnded) await this.reopenApp();
      await pause(CALM + chance.below(LONGEST_PAUSE));
      // What still went on may have met its end.
      if (this.hasEnded) await this.reopenApp();
      this.noteGuestsPlans();
      const trouble = [...disagreements(this.owner, this.home, this.plans), ...(await this.illusions())];
      if (trouble.length > 0) return trouble;
      this.sayGoodbye();
    }
    this.owner.redo = undefined;
    await pause(SOON);
    this.note('the home is well again, and the app finishes its work');
    await this.mendHome();
    await this.owner.finishEverything(this.wakeAll);
    await pause(SOON);
    // The rest the app does by itself, as fast as the mesh allows.
    const end = Date.now() + LONGEST_PAUSE;
    while (loose(this.owner).length > 0 && Date.now() < end) await pause(CALM);
    const trouble = [
      ...loose(this.owner),
      ...disagreements(this.owner, this.home, this.plans),
      ...(await this.illusions()),
    ];
    return trouble.length > 0 ? trouble : missedTomorrow(this.owner, this.home, this.plans);
  }

  private noteGuestsPlans(): void {
    if (this.guest) notePlans(this.plans, this.guest.owner, this.guest.known, this.owner);
  }

  /** Guests go on with what they do if the owner's app has ended meanwhile. */
  private sayGoodbye(): void {
    this.noteGuestsPlans();
    this.guest?.leave();
    this.guest = undefined;
  }

  /** Before the rooms of a former home are brought over, the app lets nobody do anything else. */
  private async settleIn(): Promise<void> {
    if (!this.owner.app.network.isMigrationRequired) return;
    this.note('the home is well again, and all rooms are brought over');
    await this.mendHome();
    await this.owner.bringOver(this.wakeAll);
  }

  private async mendHome(): Promise<void> {
    for (const mend of this.mends) mend();
    for (const device of this.home.devices) {
      device.comeback = 'as a member';
      device.power(true);
    }
    simulator.phone.bluetooth.turn(true);
    await this.reopenApp();
    const { network, deviceStore } = this.owner.app;
    // Somebody may have deleted all devices.
    if (deviceStore.nodes.length > 0) await when(() => network.link.isConnected, { timeout: LONGEST_PAUSE });
  }

  private wakeAll = (): void => {
    for (const device of this.home.devices) device.wake();
  };

  /** What just changes isn't seen at once. */
  private async illusions(): Promise<string[]> {
    const people = [this.owner, ...(this.guest ? [this.guest.owner] : [])];
    const look = () => people.map((person) => illusions(person, this.home));
    const first = look();
    if (first.every((texts) => texts.length === 0)) return [];
    await pause(this.home.proxies === 'sound' ? TIME_TO_NOTICE : TIME_TO_ASK);
    if (look().some((texts) => texts.some((text) => text.endsWith(UNREACHED)))) await pause(TIME_TO_FIND);
    const still = look();
    return first.flatMap((texts, index) =>
      texts
        .filter((text) => still[index]!.includes(text))
        .map((text) => (index === 0 ? text : `On the other phone: ${text}`)),
    );
  }

  keepCopy = async (): Promise<void> => {
    this.copy = await shareNetwork(this.owner.app);
  };

  invite = async (): Promise<Owner> => {
    const app = await this.bench.invite(GUEST);
    const owner = new Owner(app);
    const leave = () => {
      owner.loseApp();
      app.end();
    };
    this.guest = { owner, known: new Set(owner.schedules.map(({ id }) => id)), leave };
    return owner;
  };

  endApp = (writes: number): void => {
    this.allowWrites();
    this.allowWrites = killAfter(mmkvService.mmkv, writes, () => {
      this.bench.end();
      this.owner.loseApp();
      this.hasEnded = true;
      this.end.resolve('the app has ended');
    });
  };

  fillPhone = (seconds: number): void => {
    this.allowWrites();
    const makeRoom = limitRoom(mmkvService.mmkv, 0);
    this.allowWrites = makeRoom;
    setTimeout(() => {
      if (this.allowWrites === makeRoom) makeRoom();
    }, seconds * 1000);
  };

  changePhones = async (): Promise<void> => {
    this.allowWrites();
    const file = await shareNetwork(this.owner.app);
    await this.takeOtherPhone();
    await this.owner.openFile(file);
  };

  onBothPhones: Surroundings['onBothPhones'] = async (here, there, keepsRest = true) => {
    await this.changePhones();
    await there();
    const file = await shareNetwork(this.owner.app);
    await this.takeOtherPhone();
    await here();
    await this.owner.openFile(file, keepsRest);
  };

  fail = (device: SimulatedDevice, fault: Fault): void => void this.mends.push(device.fail(fault));

  soon = (act: () => void): void => void setTimeout(act, SOON / 2);

  private async takeOtherPhone(): Promise<void> {
    this.phone = this.phone === FIRST_PHONE ? 'second' : FIRST_PHONE;
    this.owner.redo = undefined;
    await this.owner.open(await this.bench.takePhone(this.phone));
  }

  /** False when there is nothing to do it with. */
  private async take({ number, deed }: Step, chance: Chance): Promise<boolean> {
    const idea = deeds[deed](this, chance, number);
    if (!idea) return false;
    const [text, act] = idea;
    let isSound = this.isSlow && !BY_SEVERAL.includes(deed);
    if (this.isSlow) {
      const hitch = await this.meetHitch(chance);
      await whenOffered(deed, this);
      this.wakeAll();
      const isFar = hitch?.kind === 'walk' && NEED_REACH.includes(deed);
      isSound &&= hitch?.kind !== 'cut' && !isFar && this.hasPower;
    }
    const line = this.note(`${number}. ${text}`);
    const begun = Date.now();
    this.owner.redo = undefined;
    const work = async () => (await act()) ?? 'done';
    const end = await Promise.race([
      work().catch((error) => `fails: ${error}`),
      this.end.promise,
      pause(LONGEST_DEED).then(() => 'never ends'),
    ]);
    this.diary[line] += `: ${end}`;
    if (!this.isSlow) return true;
    this.diary[line] += `, after ${Math.round((Date.now() - begun) / 1000)} s`;
    if (isSound && this.hasPower && FAILURE.test(`${end}`))
      this.owner.complaints.push(`All devices work, and yet: ${end}`);
    return true;
  }

  private get hasPower(): boolean {
    return this.home.devices.every(({ isPowered }) => isPowered);
  }

  private async meetHitch(chance: Chance): Promise<Hitch | undefined> {
    const hitch = chance.happens(0.5) ? hitchOf(this.home, this.bench.phone, chance) : undefined;
    if (!hitch) return undefined;
    this.mends.push(hitch.end);
    this.note(hitch.text);
    await hitch.begin();
    return hitch;
  }

  private async reopenApp(): Promise<void> {
    this.allowWrites();
    this.hasEnded = false;
    this.end = Promise.withResolvers();
    await this.owner.open(await this.bench.restart());
  }

  private note(text: string): number {
    return this.diary.push(`${new Date().toISOString().slice(11, 19)} ${text}`) - 1;
  }
}
