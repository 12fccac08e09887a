import { Data } from 'effect';
import { action, computed, makeObservable, observable } from 'mobx';
import { defer, filter, finalize, type Observable, repeat, Subscription, take } from 'rxjs';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import type { EnoceanTeachedIn } from '@/mesh/formats/deviceSettings';
import { InOrder } from '@/platform/InOrder';
import type { Device } from '../../model/Device';
import { DevicePart } from '../../parts/DevicePart';
import { commissionRecord, readCommissioned, UNKNOWN_ORIENTATION } from './commissionRecord';
import { EnoceanQrCode } from './EnoceanQrCode';

const { EnOceanCommission, EnOceanCommissioned, EnOceanCommissioningAction } = KvoProperty.ids;

export enum EnoceanCommissioning {
  NotCommissioning = 0,
  /** The box waits for a switch that is being taught in. */
  Commissioning = 1,
  /** The box forgets every switch. */
  UncommissionAll = 2,
}

/** Upright: for switches from a time when nobody noted how they hang. */
const USUAL_ORIENTATION = { enoceanSwitch: 3, enoceanDoubleSwitch: 1 };

/** In milliseconds. */
const TEACH_IN_PAUSE = 3000;
const ORIENTATION_PAUSE = 1000;
const ANSWER_TIMEOUT = 2000;

/** Somebody has scanned the code of something else. */
export class NoSwitchCodeError extends Data.TaggedError('NoSwitchCodeError') {}

/**
 * Asks again and again, one question at a time, until there is an answer. Failures are no answers. The signal tells a
 * question of several steps that nobody waits any more.
 */
const askUntilAnswered = <Answer>(
  pause: number,
  ask: (end: AbortSignal) => Promise<Answer | undefined>,
): Observable<Answer> =>
  defer(() => {
    const end = new AbortController();
    return defer(() => ask(end.signal).catch(() => undefined)).pipe(
      repeat({ delay: pause }),
      filter((answer) => answer !== undefined),
      take(1),
      finalize(() => end.abort()),
    );
  });

/**
 * Makes a switch without a mesh radio known to the box that hears it and speaks for it. The record has what the box
 * has learnt, since a box that gets other ports or new firmware forgets it. A box can't change what it knows without
 * forgetting it first: until that has come to an end, the record has the former state, which comes back otherwise.
 */
export class EnoceanTeachIn extends DevicePart {
  /** The box waits for a switch. Null: nobody knows. */
  isAutocommissioning: boolean | null = null;
  /** The box waits for the press that shows how the switch hangs. */
  isWaitingForOrientation = false;
  private readonly actions = new InOrder();
  private teachInPoll = Subscription.EMPTY;
  private orientationPoll = Subscription.EMPTY;

  constructor(device: Device) {
    super(device);
    makeObservable(this, {
      isAutocommissioning: observable,
      isWaitingForOrientation: observable,
      isTeachedIn: computed,
      isOrientationKnown: computed,
      setAutocommissioning: action,
      setWaitingForOrientation: action,
    });
  }

  get isTeachedIn(): boolean {
    return this.device.enoceanTeachedInList.length > 0;
  }

  /** Otherwise the switch does nothing, or the wrong thing. */
  get isOrientationKnown(): boolean {
    const { enoceanTeachedInList, record } = this.device;
    const isKnown = enoceanTeachedInList.every(({ bottomLeft }) => bottomLeft !== UNKNOWN_ORIENTATION);
    return isKnown && !record.isEnoceanChanging;
  }

  /** The app waits for somebody who presses the buttons. */
  get isListening(): boolean {
    return !this.teachInPoll.closed || !this.orientationPoll.closed;
  }

  /** Teaches the switch in that has this code. */
  async commission(qrText: string): Promise<void> {
    const code = EnoceanQrCode.fromString(qrText);
    if (!code) throw new NoSwitchCodeError();
    await this.call();
    const { sourceAddress: address, securityKey: secret } = code;
    try {
      await this.save([{ address, secret, bottomLeft: UNKNOWN_ORIENTATION }]);
    } catch (error) {
      this.takeBack();
      throw error;
    }
  }

  uncommission(): Promise<void> {
    this.device.logger.debug('uncommissioning all');
    return this.save([]);
  }

  /** Has the box know these switches and no others. */
  setCommissions(switches: readonly EnoceanTeachedIn[]): Promise<void> {
    return this.actions.run('', async () => {
      await this.change(switches);
      // Whatever comes next has to know what the box knows now.
      this.device.update({ isEnoceanChanging: undefined, enoceanTeachedInList: switches });
    });
  }

  /** Until `stopAutocommission`, the box learns the next switch that is taught in at its own buttons. */
  autoCommission(): void {
    this.device.logger.debug('activate use auto commission mode');
    this.teachInPoll.unsubscribe();
    let hasForgotten = false;
    this.teachInPoll = askUntilAnswered(TEACH_IN_PAUSE, async (end) => {
      // Its code may be learnt at the same time.
      const isWanted = () => !end.aborted && !this.isTeachedIn;
      // The box may know a switch from before, and would tell of that one.
      if (!hasForgotten) await this.tell(EnoceanCommissioning.UncommissionAll, isWanted);
      hasForgotten = true;
      const found = await this.getCommissionedDevice(0);
      if (!found) await this.keepWaiting(isWanted);
      if (!found || !isWanted()) return undefined;
      // First this, then the record: whoever finds no switch there knows that the box may still wait for one.
      await this.stopWaiting();
      const learnt = { ...found, bottomLeft: UNKNOWN_ORIENTATION };
      // Fingers that went on pressing have shown the box some button, and not the one at the bottom left.
      if (found.bottomLeft !== UNKNOWN_ORIENTATION) await this.save([learnt]);
      return learnt;
    }).subscribe((learnt) => this.addTeachedIn(learnt));
  }

  stopAutocommission(): void {
    this.teachInPoll.unsubscribe();
    this.stopWaiting().catch((error) => this.device.logger.error('could not end the teach-in', error));
  }

  /** The network is connected again. Meanwhile the app may have ended, or the box may have lost its power. */
  resumeAutocommission(): void {
    this.takeBack();
    if (this.isTeachedIn) return;
    this.setAutocommissioning(null);
    if (this.teachInPoll.closed) this.stopAutocommission();
  }

  /**
   * Calls back once the box has heard the button at the bottom left. After another one, the switch works upside down:
   * `anew` has the box forget that.
   */
  waitForButtonOrientation(done: () => void, anew = false): void {
    this.device.logger.trace('poll for button orientation');
    this.orientationPoll.unsubscribe();
    this.setWaitingForOrientation(!anew);
    const poll = askUntilAnswered(ORIENTATION_PAUSE, async (end) => {
      if (!this.isWaitingForOrientation) await this.forgetOrientation();
      if (end.aborted) return undefined;
      this.setWaitingForOrientation(true);
      const found = await this.getCommissionedDevice(0);
      return found?.bottomLeft === UNKNOWN_ORIENTATION ? undefined : found;
    });
    this.orientationPoll = poll.subscribe((found) => {
      this.addTeachedIn(found);
      done();
    });
  }

  /** A switch that worked before goes on as it did. */
  stopWaitingForButtonOrientation(): void {
    this.device.logger.trace('stop poll for button orientation');
    this.orientationPoll.unsubscribe();
    this.setWaitingForOrientation(false);
    this.takeBack();
  }

  /** What was begun with the switch and came to no end: the box gets to know it again as before. */
  takeBack(): void {
    const work = async () => {
      if (!this.device.record.isEnoceanChanging || !this.orientationPoll.closed) return;
      this.device.note({ isProcessing: true });
      try {
        await this.change(this.device.enoceanTeachedInList);
        this.device.update({ isEnoceanChanging: undefined });
        await this.device.saveToStorage();
      } finally {
        this.device.note({ isProcessing: false });
      }
    };
    this.actions.run('', work).catch((error) => this.device.logger.error('could not take back', error));
  }

  /** Answers what the box does then. */
  async setCommmissioningAction(action: EnoceanCommissioning): Promise<EnoceanCommissioning> {
    await this.device.mesh.kvoPropertySet(EnOceanCommissioningAction, [action], this.address);
    return this.getCommmissioningAction();
  }

  async getCommmissioningAction(): Promise<EnoceanCommissioning> {
    const answer = await this.device.mesh.kvoPropertyGet(EnOceanCommissioningAction, undefined, this.address);
    return answer.value[0] ?? EnoceanCommissioning.NotCommissioning;
  }

  /** Nothing where the box knows fewer switches. */
  async getCommissionedDevice(index: number): Promise<Required<EnoceanTeachedIn> | undefined> {
    const payload = [index & 0xff, index >> 8];
    const { value } = await this.device.mesh.kvoPropertyGet(EnOceanCommissioned, payload, this.address);
    const found = readCommissioned(value);
    this.device.logger.debug('commissioned device', index, found?.address, found?.bottomLeft);
    return found;
  }

  override dispose(): void {
    this.teachInPoll.unsubscribe();
    this.orientationPoll.unsubscribe();
  }

  setAutocommissioning(isWaiting: boolean | null): void {
    this.isAutocommissioning = isWaiting;
  }

  setWaitingForOrientation(isWaiting: boolean): void {
    this.isWaitingForOrientation = isWaiting;
  }

  private forgetOrientation(): Promise<void> {
    const forget = (each: EnoceanTeachedIn) => ({ ...each, bottomLeft: UNKNOWN_ORIENTATION });
    return this.actions.run('', () => this.change(this.device.enoceanTeachedInList.map(forget)));
  }

  /** From the first message on, only the record knows what the switch was. */
  private async change(switches: readonly EnoceanTeachedIn[]): Promise<void> {
    this.device.update({ isEnoceanChanging: true });
    await this.device.saveToStorage();
    await this.act(EnoceanCommissioning.UncommissionAll);
    const bottomLeft = USUAL_ORIENTATION[this.device.kind as keyof typeof USUAL_ORIENTATION];
    for (const each of switches) {
      this.device.logger.trace('set commission', each.address, each.bottomLeft);
      const record = commissionRecord({ bottomLeft, ...each });
      await this.device.mesh.kvoPropertySet(EnOceanCommission, record, this.address);
    }
  }

  /** Rejects soon if the box is silent: the rest would be tried for half a minute. */
  private async call(): Promise<void> {
    const question = Messages.KvoPropertyGet(EnOceanCommissioningAction);
    await this.device.mesh.ask(question, { address: this.address, timeout: ANSWER_TIMEOUT });
  }

  private get address(): number {
    return this.device.deviceMeshAddress.asNumber;
  }

  private save(switches: readonly EnoceanTeachedIn[]): Promise<void> {
    return this.device.settings.save('enoceanTeachedInList', switches);
  }

  /** The box has told of the switch itself. */
  private addTeachedIn(found: EnoceanTeachedIn): void {
    const isOther = ({ address }: EnoceanTeachedIn) => address.toLowerCase() !== found.address;
    const others = this.device.enoceanTeachedInList.filter(isOther);
    this.device.update({ enoceanTeachedInList: [...others, found], isEnoceanChanging: undefined });
    this.device.saveInBackground();
  }

  /** The box stops waiting when its power fails, and when another phone connects, which knows of no teach-in. */
  private keepWaiting(isWanted: () => boolean): Promise<void> {
    const { Commissioning } = EnoceanCommissioning;
    return this.actions.run('', async () => {
      if (!isWanted()) return;
      if ((await this.getCommmissioningAction()) === Commissioning) this.setAutocommissioning(true);
      else await this.act(Commissioning);
    });
  }

  private stopWaiting(): Promise<void> {
    return this.tell(EnoceanCommissioning.NotCommissioning, () => this.isAutocommissioning !== false);
  }

  /** One after the other: an attempt that is still being repeated must not undo what came after it. */
  private tell(action: EnoceanCommissioning, isNeeded = () => true): Promise<void> {
    return this.actions.run('', async () => {
      if (isNeeded()) await this.act(action);
    });
  }

  private async act(action: EnoceanCommissioning): Promise<void> {
    this.setAutocommissioning(null);
    const now = await this.setCommmissioningAction(action);
    this.setAutocommissioning(now === EnoceanCommissioning.Commissioning);
  }
}
