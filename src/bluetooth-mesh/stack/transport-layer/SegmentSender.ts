export interface SegmentSenderOptions {
  count: number;
  /** How often the missing segments leave again without any of them being confirmed in between. */
  rounds: number;
  /** Milliseconds between two segments, which a proxy needs to pass them on. */
  pace: number;
  /** Milliseconds to wait for a confirmation after each round. */
  patience: number;
  transmit(index: number): Promise<void> | void;
}

/** Sends the segments of one message until the receiver has them all or stays silent. */
export class SegmentSender {
  private readonly missing: Set<number>;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private wake: (() => void) | undefined;
  private isStopped = false;

  constructor(private readonly options: SegmentSenderOptions) {
    this.missing = new Set(Array(options.count).keys());
  }

  async run(): Promise<void> {
    const { rounds, patience } = this.options;
    for (let round = 0; round < rounds && this.missing.size > 0; round++) {
      const missingBefore = this.missing.size;
      await this.sendMissing();
      if (this.missing.size > 0) await this.pause(patience);
      if (this.isStopped) throw new Error('The message was given up');
      if (this.missing.size < missingBefore) round = -1;
    }
  }

  /** Takes the receiver's list of segments; an empty one means that it can't take the message. */
  acknowledge(block: number): void {
    for (const index of this.missing) if (block === 0 || (block >>> index) & 1) this.missing.delete(index);
    this.wake?.();
  }

  stop(): void {
    this.isStopped = true;
    this.missing.clear();
    this.wake?.();
  }

  private async sendMissing(): Promise<void> {
    const { pace, transmit } = this.options;
    let isFirst = true;
    for (const index of [...this.missing]) {
      if (!isFirst && pace > 0) await this.pause(pace);
      isFirst = false;
      if (this.missing.has(index)) await transmit(index);
    }
  }

  private pause(milliseconds: number): Promise<void> {
    return new Promise((resolve) => {
      this.wake = () => {
        clearTimeout(this.timer);
        this.wake = undefined;
        resolve();
      };
      this.timer = setTimeout(this.wake, milliseconds);
    });
  }
}
