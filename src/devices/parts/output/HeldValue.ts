import partition from 'lodash/partition';
import { action, makeObservable, observable } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import { stdlib } from '@/core/stdlib/stdlib';
import { type LightChange, outdoes } from '@/mesh/lights/lightValues';

/** A finger that rests for so long may have gone without a word. */
const LONGEST_REST = 10_000;

const logger = new Logger('model:held-value');

interface Release {
  value: LightChange;
  /** Ends with the one that is sent instead. */
  successor?: Promise<void>;
}

/**
 * What a finger moves and lets go of. While it moves, one message is on its way at most, and the values between are left
 * out. The one at which it lets go always follows, as the last.
 */
export class HeldValue {
  /** What the lamps say of themselves meanwhile is outdated. */
  isMoving = false;
  /** What a finger has made of it last. */
  latest: LightChange | undefined;
  private lastMessage = Promise.resolve();
  /** How many messages, or pauses after them, haven't ended. */
  private busy = 0;
  private waiting: LightChange | undefined;
  /** A finger has let go of these, and their turn has yet to come. */
  private released: readonly Release[] = [];
  private touches = 0;
  private rest?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly send: (value: LightChange, isReleased: boolean) => Promise<void>,
    /** From one message to the next, in milliseconds. What comes in a pause is sent at its end. */
    private readonly pauseAfter: (value: LightChange) => number = () => 0,
  ) {
    makeObservable<HeldValue, 'setMoving'>(this, { isMoving: observable, setMoving: action });
  }

  move(value: LightChange): void {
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

  /** Resolves when the lamps were told the value, or a later one in its place, and rejects if they could not be. */
  async release(value: LightChange): Promise<void> {
    const touch = this.touch(value);
    this.waiting = undefined;
    try {
      await this.sendInTurn(value);
    } finally {
      if (touch === this.touches) this.setMoving(false);
    }
  }

  /** In a large home, a lamp may have to wait for seconds. Nobody wants to see all that was chosen meanwhile. */
  private sendInTurn(value: LightChange): Promise<void> {
    const release: Release = { value };
    const [outdone, others] = partition(this.released, (earlier) => outdoes(value, earlier.value));
    this.released = [...others, release];
    const sent = this.press(async () => {
      if (release.successor) return;
      this.released = this.released.filter((other) => other !== release);
      await this.send(value, true);
    }).then(() => release.successor);
    for (const earlier of outdone) earlier.successor = sent;
    return sent;
  }

  private touch(value: LightChange): number {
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
