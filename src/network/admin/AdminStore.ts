/*
 * Collects digits into a PIN, judges it shortly after the fourth and locks or unlocks the network
 * list. The fourth digit starts a timer, which hands the entry to a judgement that depends on the
 * mode: first entry, repetition or verification. Whether the lock is on isn't kept here but read
 * from the list's stored value. So `reset` has to run once that value is known, to choose the mode
 * that fits it.
 */
import { action, computed, makeObservable, observable } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import { AdminPinEntryMode } from './AdminPinEntryMode';
import { isPin, makePinVerifier } from './pinVerifier';

interface AdminContext {
  networkList: {
    readonly adminPin: string | null;
    setAdminPin(verifier: string | null): void;
    save(): Promise<boolean>;
  };
}

/** Not called for a PIN that is wrong, or has to be repeated. */
type OnComplete = (isStored: boolean) => void;

const logger = new Logger('store:admin');

const PIN_LENGTH = 4;

/** The lock on everything that sets the home up. A PIN locks it; typing the PIN unlocks it and removes the PIN. */
export class AdminStore {
  pinEntryMode = AdminPinEntryMode.verification;
  /** What has been typed; never the stored PIN. */
  adminPin = '';
  isErrorShown = false;
  /**
   * The first entry of a new PIN, held until the second has been compared with it.
   */
  adminRetryCopy = '';
  timeOut: ReturnType<typeof setTimeout> | null = null;
  /** Milliseconds in which the last digit can be seen. */
  readonly pinEntryTimeout = 200;
  /**
   * True while hashing or saving is awaited; digits, removals and further judgements are ignored
   * meanwhile.
   */
  private isJudging = false;

  constructor(private readonly ctx: AdminContext) {
    makeObservable(this, {
      pinEntryMode: observable,
      adminPin: observable,
      isErrorShown: observable,
      isAdminUser: computed,
      reset: action,
      setAdminPin: action,
      setPinEntryMode: action,
      setIsErrorShown: action,
    });
  }

  get isAdminUser(): boolean {
    return this.ctx.networkList.adminPin === null;
  }

  reset(): void {
    this.setAdminPin('');
    this.setPinEntryMode(this.isAdminUser ? AdminPinEntryMode.initial : AdminPinEntryMode.verification);
    this.setIsErrorShown(false);
  }

  /**
   * Digits that follow a complete entry are dropped until it has been judged. With `staysLocked`, the PIN is only
   * checked.
   */
  handlePinEntry(digit: string, onComplete?: OnComplete, staysLocked = false): void {
    // The timer covers the pause after the last digit, the flag the judgement that follows it.
    if (this.timeOut !== null || this.isJudging) return;
    this.setAdminPin(this.adminPin + digit);
    if (this.adminPin.length < PIN_LENGTH) {
      this.setIsErrorShown(false);
      return;
    }
    this.timeOut = setTimeout(() => {
      this.timeOut = null;
      this.handlePinEntryComplete(onComplete, staysLocked);
    }, this.pinEntryTimeout);
  }

  handleRemovePinEntry(): void {
    if (this.isJudging) return;
    // A digit taken back within the pause cancels the judgement: 2581 becomes 258 and waits for
    // another fourth digit.
    if (this.timeOut !== null) clearTimeout(this.timeOut);
    this.timeOut = null;
    this.setAdminPin(this.adminPin.slice(0, -1));
    this.setIsErrorShown(false);
  }

  async handlePinEntryComplete(onComplete?: OnComplete, staysLocked = false): Promise<void> {
    if (this.isJudging) return;
    this.isJudging = true;
    try {
      await this.judge(this.adminPin, staysLocked, onComplete);
    } finally {
      // Has to happen after a failure too, or no digit would be accepted again.
      this.isJudging = false;
    }
  }

  setAdminPin(typed: string): void {
    this.adminPin = typed;
  }

  setPinEntryMode(mode: AdminPinEntryMode): void {
    this.pinEntryMode = mode;
  }

  setIsErrorShown(isShown: boolean): void {
    this.isErrorShown = isShown;
  }

  private async judge(typed: string, staysLocked: boolean, onComplete?: OnComplete): Promise<void> {
    const { networkList } = this.ctx;
    if (this.pinEntryMode === AdminPinEntryMode.initial) {
      this.adminRetryCopy = typed;
      this.setAdminPin('');
      this.setPinEntryMode(AdminPinEntryMode.repeat);
    } else if (this.pinEntryMode === AdminPinEntryMode.repeat) {
      // The length counts because a judgement can also be started directly: an empty entry would
      // otherwise match an empty first one.
      const isRepeated = typed.length === PIN_LENGTH && typed === this.adminRetryCopy;
      this.adminRetryCopy = '';
      if (isRepeated) await this.change(await makePinVerifier(typed), onComplete);
      else this.refuse(AdminPinEntryMode.initial);
    } else {
      const stored = networkList.adminPin;
      // With nothing stored, no PIN is right.
      const isRight = stored !== null && (await isPin(typed, stored));
      if (!isRight) return this.refuse(AdminPinEntryMode.verification);
      if (!staysLocked) return this.change(null, onComplete);
      this.reset();
      onComplete?.(true);
    }
  }

  private async change(verifier: string | null, onComplete?: OnComplete): Promise<void> {
    const { networkList } = this.ctx;
    const former = networkList.adminPin;
    networkList.setAdminPin(verifier);
    // The list is saved with the new value already in it, so that value is set first and the
    // former one put back when the answer is false.
    const isStored = await networkList.save();
    if (!isStored) networkList.setAdminPin(former);
    logger.debug(networkList.adminPin ? 'locked' : 'unlocked');
    // Comes after a possible restore, since it picks the mode from what the list holds by now:
    // verification when locked, initial when not.
    this.reset();
    onComplete?.(isStored);
  }

  /**
   * The error stays visible until the next digit is typed or taken back, or the store is reset.
   */
  private refuse(nextMode: AdminPinEntryMode): void {
    this.setIsErrorShown(true);
    this.setAdminPin('');
    this.setPinEntryMode(nextMode);
  }
}
