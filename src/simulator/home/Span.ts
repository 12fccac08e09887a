import type { HomeClock } from '../devices/HomeClock';

/** A while that ends by itself. */
export class Span {
  private callOff = () => {};

  /** A record that outlives a reload of the page keeps the span running. */
  constructor(
    private readonly clock: HomeClock,
    private readonly ended: () => void,
    private readonly record = { end: 0 },
  ) {
    if (this.isRunning) this.run(record.end - clock.now);
  }

  get isRunning(): boolean {
    return this.clock.now < this.record.end;
  }

  /** It may end sooner than before. */
  run(milliseconds: number): void {
    this.callOff();
    this.record.end = this.clock.now + milliseconds;
    this.callOff = this.clock.after(milliseconds, this.ended);
  }

  runAtLeast(milliseconds: number): void {
    if (this.clock.now + milliseconds > this.record.end) this.run(milliseconds);
  }
}
