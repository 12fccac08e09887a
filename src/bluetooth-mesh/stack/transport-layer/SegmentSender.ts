import type { Pace } from './Pace';

export interface SegmentSenderOptions {
  count: number;
  /** How often the missing segments leave without any of them being confirmed in between. */
  rounds: number;
  pace: Pace;
  /** Milliseconds to wait for the next confirmation. */
  patience: number;
  /** For all segments but the first one. */
  takeTurn?(pause: number): Promise<boolean>;
  transmit(index: number): Promise<void> | void;
}

/** Sends the segments of one message until the receiver has them all or stays silent. */
export class SegmentSender {
  private readonly missing: Set<number>;
  /** Those to send next. The other missing ones may still be on their way. */
  private readonly due: Set<number>;
  /** By segment: which transmission was its latest. */
  private readonly latest = new Map<number, number>();
  private transmissions = 0;
  private wake: (() => void) | undefined;
  private isStopped = false;

  constructor(private readonly options: SegmentSenderOptions) {
    this.missing = new Set(Array(options.count).keys());
    this.due = new Set(this.missing);
  }

  async run(): Promise<void> {
    const { rounds, pace, patience } = this.options;
    let silentRounds = 0;
    while (this.missing.size > 0 && silentRounds < rounds) {
      await this.sendDue();
      const left = this.missing.size;
      if (left > 0) await this.pause(patience + 2 * pace.interval);
      if (this.isStopped) throw new Error('The message was given up');
      if (this.missing.size < left) {
        silentRounds = 0;
      } else {
        silentRounds++;
        for (const index of this.missing) this.due.add(index);
      }
    }
  }

  /** Takes the receiver's list of segments; an empty one means that it can't take the message. */
  acknowledge(block: number): void {
    const arrived = [...this.missing].filter((index) => block === 0 || (block >>> index) & 1);
    if (arrived.length === 0) return;
    for (const index of arrived) {
      this.missing.delete(index);
      this.due.delete(index);
    }
    // Segments rarely overtake each other: one that left before another that has arrived is lost.
    const newest = Math.max(...arrived.map((index) => this.latest.get(index) ?? 0));
    const lost = [...this.missing].filter(
      (index) => !this.due.has(index) && (this.latest.get(index) ?? newest) < newest,
    );
    for (const index of lost) this.due.add(index);
    if (block !== 0) this.options.pace.follow(arrived.length, lost.length);
    this.wake?.();
  }

  stop(): void {
    this.isStopped = true;
    this.missing.clear();
    this.due.clear();
    this.wake?.();
  }

  private async sendDue(): Promise<void> {
    const { pace, transmit, takeTurn } = this.options;
    for (const index of this.due) {
      if (takeTurn && this.transmissions > 0) await takeTurn(pace.interval);
      if (!this.due.delete(index)) continue;
      this.latest.set(index, ++this.transmissions);
      await transmit(index);
    }
  }

  private pause(milliseconds: number): Promise<void> {
    return new Promise((resolve) => {
      const timer = setTimeout(resolve, milliseconds);
      this.wake = () => {
        clearTimeout(timer);
        this.wake = undefined;
        resolve();
      };
    });
  }
}
