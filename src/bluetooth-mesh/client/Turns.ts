/** In this order: what people press, what is set up for them, what is said once more, what nobody has asked for. */
const URGENCIES = ['press', 'setup', 'copy', 'question'] as const;
export type Urgency = (typeof URGENCIES)[number];

/** How a message is to leave the phone. */
export interface Wish {
  urgency?: Urgency;
  /** Asked when its turn has come: it may be outdated by then. */
  isWanted?(): boolean;
  /** Its turn has come, or that of the next part of it. */
  begun?(): void;
}

interface Waiting extends Wish {
  since: number;
  /** Part of a long message, which finds out by itself how quickly its parts may follow. */
  isPart: boolean;
  pause: number;
  resolve(isWanted: boolean): void;
  reject(error: Error): void;
}

/**
 * Milliseconds. All nodes repeat what they send and what they pass on: a proxy is busy that long with a message, has room for
 * few others, and drops the rest without a word.
 */
export const MESSAGE_TIME = 150;
/** Whoever is a little slower than the proxy loses nothing. */
const RESERVE = 1.07;

/** What was heard before keeps the phone silent for no longer. */
const LONGEST_WAIT = 5000;
/**
 * Nor do others who never stop talking. Slow nodes that were told too much repeat it to one another for some 20 s, and would
 * go on for ever if the phone didn't wait for the end of that.
 */
const LONGEST_SILENCE = 30_000;

/** Who may speak next over one connection. After a pause, nobody waits. */
export class Turns {
  private readonly waiting: Waiting[] = [];
  private lastLeft = Number.NEGATIVE_INFINITY;
  /** When the proxy will have passed on all that it was told, and what others have said. */
  private free = 0;
  private timer?: ReturnType<typeof setTimeout>;
  private hasEnded = false;
  /** How many times as long as usual the proxy needs. */
  slowness = 1;

  constructor(private readonly messageTime = () => MESSAGE_TIME) {}

  /** Resolves when the message may leave. It waits for so many milliseconds after the last one. False: nobody wants it any more. */
  take(wish: Wish, pause?: number): Promise<boolean> {
    return new Promise((resolve, reject) => {
      if (this.hasEnded) throw new Error('The message was given up');
      const isPart = pause !== undefined;
      const since = performance.now();
      this.waiting.push({ ...wish, since, isPart, pause: pause ?? this.usualPause, resolve, reject });
      this.next();
    });
  }

  /** The proxy passes on what others say, too. */
  noteHeard(): void {
    this.free = this.after(this.free, this.usualPause);
    this.next();
  }

  /** The connection has ended, or the network is another one. */
  end(): void {
    this.hasEnded = true;
    clearTimeout(this.timer);
    for (const { reject } of this.waiting.splice(0)) reject(new Error('The message was given up'));
  }

  private next(): void {
    clearTimeout(this.timer);
    const first = this.mostUrgent;
    if (!first) return;
    const wait = this.waitOf(first);
    if (wait > 0) {
      this.timer = setTimeout(() => this.next(), wait);
      return;
    }
    this.waiting.splice(this.waiting.indexOf(first), 1);
    const isWanted = first.isWanted?.() ?? true;
    if (isWanted) {
      this.lastLeft = performance.now();
      this.free = this.after(this.free, first.pause);
      first.begun?.();
    }
    first.resolve(isWanted);
    this.next();
  }

  private get usualPause(): number {
    return this.messageTime() * RESERVE;
  }

  private get mostUrgent(): Waiting | undefined {
    for (const urgency of URGENCIES) {
      const first = this.waiting.find((one) => (one.urgency ?? 'setup') === urgency);
      if (first) return first;
    }
    return undefined;
  }

  /** Somebody who presses waits for nobody else's messages: in a busy home they never end. */
  private waitOf({ urgency, isPart, pause, since }: Waiting): number {
    const soonest = this.lastLeft + pause * this.slowness;
    const latest = Math.max(this.lastLeft, since) + LONGEST_SILENCE;
    return (urgency === 'press' || isPart ? soonest : Math.min(this.free, latest)) - performance.now();
  }

  private after(time: number, pause: number): number {
    const now = performance.now();
    return Math.min(Math.max(time, now) + pause * this.slowness, now + LONGEST_WAIT);
  }
}
