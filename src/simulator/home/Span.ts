import type { HomeClock } from '../devices/HomeClock';

/** A while that ends by itself. */
export class Span {
  private end = 0;
  private callOff = () => {};

  constructor(
    private readonly clock: HomeClock,
    private readonly ended: () => void,
  ) {}

  get isRunning(): boolean {
    return this.clock.now < this.end;
  }

  /** It may end sooner than before. */
  run(milliseconds: number): void {
    this.callOff();
    this.end = this.clock.now + milliseconds;
    this.callOff = this.clock.after(milliseconds, this.ended);
  }

  runAtLeast(milliseconds: number): void {
    if (this.clock.now + milliseconds > this.end) this.run(milliseconds);
  }
}
