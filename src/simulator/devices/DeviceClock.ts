import type { HomeClock } from './HomeClock';

/** The timers of one device, which end with its power. */
export class DeviceClock {
  private readonly running = new Set<() => void>();

  constructor(
    private readonly home: HomeClock,
    /** Called after each timer, since what it did may have to be stored. */
    private readonly acted: () => void = () => {},
  ) {}

  /** Milliseconds since 1970, whatever the device itself believes. */
  get now(): number {
    return this.home.now;
  }

  /** Answers a function that calls it off. */
  after(milliseconds: number, action: () => void): () => void {
    const cancel = this.home.after(milliseconds, () => {
      this.running.delete(cancel);
      action();
      this.acted();
    });
    this.running.add(cancel);
    return () => {
      this.running.delete(cancel);
      cancel();
    };
  }

  stop(): void {
    for (const cancel of this.running) cancel();
    this.running.clear();
  }
}
