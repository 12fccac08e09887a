import { action, makeObservable, observable } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import { stdlib } from '@/core/stdlib/stdlib';

/** A finger that rests for so long may have gone without a word. */
const LONGEST_REST = 10_000;

const logger = new Logger('model:held-value');

/**
 * What a finger moves and lets go of. While it moves, one message is on its way at most, and the values between are left
 * out. The one at which it lets go always follows, as the last.
 */
export class HeldValue<Value extends object> {
  /** What the lamps say of themselves meanwhile is outdated. */
  isMoving = false;
  /** What a finger has made of it last. */
  latest: Value | undefined;
  private lastMessage = Promise.resolve();
  /** How many messages, or pauses after them, haven't ended. */
  private busy = 0;
  private waiting: Value | undefined;
  private touches = 0;
  private rest?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly send: (value: Value, isReleased: boolean) => Promise<void>,
    /** From one message to the next, in milliseconds. What comes in a pause is sent at its end. */
    private readonly pauseAfter: (value: Value) => number = () => 0,
  ) {
    makeObservable<HeldValue<Value>, 'setMoving'>(this, { isMoving: observable, setMoving: action });
  }

  move(value: Value): void {
    this.touch(value);
    const pause = this.pauseAfter(value);
    if (this.busy > 0) {
      if (pause > 0) this.waiting = value;
      return;
    }
    this.lastMessage = this.send(value, false).catch((error) =>
      logger.warn('could not send the value of a slider', error),
    );
    void this.occupy(
      pause > 0 ? Promise.all([this.lastMessage, stdlib.promise.timeout(pause)]) : this.lastMessage,
    );
  }

  /** Resolves when all that somebody has asked of the light has been sent, or could not be. */
  get settled(): Promise<void> {
    return this.lastMessage;
  }

  /**
   * Whatever is pressed beside the slider counts from where the finger has let go, and from what the press before it has
   * made of the light.
   */
  press(act: () => Promise<void>): Promise<void> {
    // Whether the one before it arrived doesn't matter any more.
    const done = this.lastMessage.then(act);
    this.lastMessage = done.catch(() => {});
    void this.occupy(this.lastMessage);
    return done;
  }

  /** Rejects if the value could not be sent. */
  async release(value: Value): Promise<void> {
    const touch = this.touch(value);
    this.waiting = undefined;
    try {
      await this.press(() => this.send(value, true));
    } finally {
      if (touch === this.touches) this.setMoving(false);
    }
  }

  private touch(value: Value): number {
    this.latest = value;
    this.setMoving(true);
    this.touches += 1;
    return this.touches;
  }

  private setMoving(isMoving: boolean): void {
    this.isMoving = isMoving;
    clearTimeout(this.rest);
    if (isMoving) this.rest = setTimeout(() => this.setMoving(false), LONGEST_REST);
  }

  private async occupy(work: Promise<unknown>): Promise<void> {
    this.busy += 1;
    await work;
    this.busy -= 1;
    const { waiting } = this;
    if (this.busy > 0 || !waiting) return;
    this.waiting = undefined;
    this.move(waiting);
  }
}
