/**
 * In this order: what people press, what is set up for them, what is said once more, the same of what the last link has lost,
 * and questions.
 */
const URGENCIES = ['press', 'setup', 'copy', 'late copy', 'question'] as const;
/** Somebody looks at what the answer to a 'look' changes. So it waits for nodes to answer, but not for silence. */
export type Urgency = (typeof URGENCIES)[number] | 'look';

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
  /** Who is to answer. */
  node?: number;
  /** For the proxy itself. */
  isDirect?: boolean;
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
/** Bluetooth 4 takes four times as long as usual. */
export const SLOWEST = 5;
/** Whoever is a little slower than the proxy loses nothing. */
const RESERVE = 1.07;

/** What was heard before keeps the phone silent for no longer. */
const LONGEST_WAIT = 5000;
/**
 * Nor do others who never stop talking. Slow nodes that were told too much repeat it to one another for some 20 s, and would
 * go on for ever if the phone didn't wait for the end of that.
 */
const LONGEST_SILENCE = 30_000;

/**
 * After each question, slow nodes are left alone for so many times as long as its own way takes: others ask, too, and whoever
 * taps comes behind all that they have yet to pass on.
 */
const SILENCE = 3;
/** The same until the next one for which nobody waits. */
const LONG_SILENCE = 4;
/** Nobody else asks if so many answers in a row were there after little more than one message takes. */
const PROMPT_ANSWERS = 4;
const PROMPT = 1.25;

/** Nodes that are asked at the same time. Several phones ask, and none hears what the others do. */
const MOST_ASKED = 2;
/** Milliseconds in which a node answers as a rule. */
const ANSWERING_TIME = 500;
/** For so many messages, nobody counts as silent. */
const PATIENCE = 7;

const isPressed = (urgency?: Urgency): boolean =>
  urgency === 'press' || urgency === 'copy' || urgency === 'late copy';

const rankOf = ({ urgency = 'setup' }: Wish) => (urgency === 'look' ? 'question' : urgency);

/** Who may speak next over one connection. After a pause, nobody waits. */
export class Turns {
  private readonly waiting: Waiting[] = [];
  private lastLeft = Number.NEGATIVE_INFINITY;
  /** When the proxy will have passed on all that it was told, and what others have said. */
  private free = 0;
  /** When slow nodes may be asked again for what nobody waits for. */
  private nextRound = 0;
  private timer?: ReturnType<typeof setTimeout>;
  /** When nodes were asked that have yet to answer. */
  private readonly asked = new Map<number, number>();
  /** By how much the last answers were late. In a mesh that is told too much, all are. */
  private readonly delays = [0, 0];
  /** In a row. */
  private promptAnswers = 0;
  private hasEnded = false;
  private knownSlowness: number | undefined = 1;

  constructor(private readonly messageTime = () => MESSAGE_TIME) {}

  /**
   * How many times as long as usual the proxy needs. As long as nobody knows, it is spared all but what people press: slow
   * nodes that are asked too much answer nobody.
   */
  get slowness(): number | undefined {
    return this.knownSlowness;
  }

  set slowness(slowness: number | undefined) {
    const { pace } = this;
    this.knownSlowness = slowness;
    const now = performance.now();
    // Nobody has to wait for what a slow one would still be passing on.
    if (this.pace < pace) {
      this.free = now + ((this.free - now) * this.pace) / pace;
      this.nextRound = 0;
    }
    this.next();
  }

  /**
   * Resolves when the message may leave, perhaps to a node that is to answer. It waits for so many milliseconds after the last
   * one. False: nobody wants it any more.
   */
  take(wish: Wish, pause?: number, node?: number): Promise<boolean> {
    return this.wait({ ...wish, node, isPart: pause !== undefined, pause: pause ?? this.usualPause });
  }

  /** The same for what needs no air, since it is for the proxy itself. But many let all others hear what they answer. */
  takeDirect(wish: Wish): Promise<boolean> {
    // A tap must not come behind the answer and whatever else leaves with this.
    const pause = wish.urgency === 'question' ? this.usualPause : 0;
    return this.wait({ ...wish, isDirect: true, isPart: false, pause });
  }

  /** The proxy passes on what others say, too. */
  noteHeard(): void {
    this.free = this.after(this.free, this.usualPause * this.pace);
    this.next();
  }

  noteAnswer(node: number): void {
    const now = performance.now();
    const time = now - (this.asked.get(node) ?? Number.NEGATIVE_INFINITY);
    this.asked.delete(node);
    if (Number.isFinite(time))
      this.promptAnswers = time < PROMPT * this.usualPause * this.pace ? this.promptAnswers + 1 : 0;
    if (time < LONGEST_WAIT) {
      this.delays.shift();
      this.delays.push(Math.max(0, time - ANSWERING_TIME * this.pace));
      // Nodes repeat again what they have forgotten by then, so the mesh needs silence to catch up.
      this.free = Math.max(this.free, Math.min(now + 2 * this.lateness, now + LONGEST_WAIT));
    }
    this.next();
  }

  /** A single node may have had no power until now. */
  private get lateness(): number {
    return Math.min(...this.delays);
  }

  /** The connection has ended, or the network is another one. */
  end(): void {
    this.hasEnded = true;
    clearTimeout(this.timer);
    for (const { reject } of this.waiting.splice(0)) reject(new Error('The message was given up'));
  }

  private wait(wish: Omit<Waiting, 'since' | 'resolve' | 'reject'>): Promise<boolean> {
    return new Promise((resolve, reject) => {
      if (this.hasEnded) throw new Error('The message was given up');
      this.waiting.push({ ...wish, since: performance.now(), resolve, reject });
      this.next();
    });
  }

  private next(): void {
    clearTimeout(this.timer);
    const first = this.mostUrgent;
    if (!first) return;
    const wait = this.waitOf(first);
    if (wait > 0) {
      this.timer = setTimeout(() => this.next(), Math.ceil(wait));
      return;
    }
    this.waiting.splice(this.waiting.indexOf(first), 1);
    const isWanted = first.isWanted?.() ?? true;
    if (isWanted) {
      const now = performance.now();
      if (!first.isDirect) this.lastLeft = now;
      this.free = this.after(this.free, this.pauseAfter(first) * (this.leavesRoom(first) ? SILENCE : 1));
      if (first.urgency === 'question' && this.pace > 1)
        this.nextRound = Math.max(now, this.nextRound) + LONG_SILENCE * this.usualPause * this.pace;
      if (first.node !== undefined) {
        // Who has stayed silent is hardly about to answer, and holds up nobody else again.
        if (this.asked.has(first.node)) this.promptAnswers = 0;
        else this.asked.set(first.node, now);
      }
      first.begun?.();
    }
    first.resolve(isWanted);
    this.next();
  }

  /** Whoever waits for a setting has slow nodes for himself if nobody else seems to ask. */
  private leavesRoom({ node }: Waiting): boolean {
    return this.pace > 1 && node !== undefined && this.promptAnswers < PROMPT_ANSWERS;
  }

  private get pace(): number {
    return this.knownSlowness ?? SLOWEST;
  }

  private get usualPause(): number {
    return this.messageTime() * RESERVE;
  }

  private get mostUrgent(): Waiting | undefined {
    // What waits for answers, or for silence, holds up nobody else.
    const now = performance.now();
    const isReady = ({ node, urgency }: Waiting) =>
      (node === undefined || this.nextQuestion <= now) && (urgency !== 'question' || this.nextRound <= now);
    const ready = this.waiting.filter(isReady);
    const candidates = ready.length > 0 ? ready : this.waiting;
    for (const urgency of URGENCIES) {
      const first = candidates.find((one) => rankOf(one) === urgency);
      if (first) return first;
    }
    return undefined;
  }

  /** Somebody who presses waits for nobody else's messages: in a busy home they never end. */
  private waitOf({ urgency, isPart, isDirect, pause, node, since }: Waiting): number {
    const soonest = isDirect ? 0 : this.lastLeft + this.pauseAfter({ urgency, pause });
    // Slow proxies are old ones, which keep their answers to the phone from the air.
    const isUnheard = isDirect && this.pace > 1;
    // All else would keep copies waiting until nobody wants them any more. But slow nodes must not get them with each press.
    const isSpared = urgency === 'copy' && (this.knownSlowness ?? 1) > 1;
    const isQuick = (isPressed(urgency) && !isSpared) || isPart || isUnheard;
    const latest = Math.max(this.lastLeft, since) + LONGEST_SILENCE;
    const next = Math.max(
      this.free,
      node === undefined ? 0 : this.nextQuestion,
      urgency === 'question' ? this.nextRound : 0,
    );
    return (isQuick ? soonest : Math.min(next, latest)) - performance.now();
  }

  private get patience(): number {
    return PATIENCE * this.usualPause * this.pace + 2 * this.lateness;
  }

  /** When few enough are left to answer. */
  private get nextQuestion(): number {
    const latest = [...this.asked.values()].sort((one, other) => other - one)[MOST_ASKED - 1];
    return latest === undefined ? 0 : latest + this.patience;
  }

  private pauseAfter({ urgency, pause }: Pick<Waiting, 'urgency' | 'pause'>): number {
    return pause * (isPressed(urgency) ? (this.knownSlowness ?? 1) : this.pace);
  }

  private after(time: number, pause: number): number {
    const now = performance.now();
    return Math.min(Math.max(time, now) + pause, now + LONGEST_WAIT);
  }
}
