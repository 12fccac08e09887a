import { Subject } from 'rxjs';
import type { DeviceClock } from '../DeviceClock';

/** When a change begins, and how long it takes, in milliseconds. */
export interface Change {
  delay: number;
  duration: number;
}

export const AT_ONCE: Change = { delay: 0, duration: 0 };

interface Motion {
  from: number;
  /** Per millisecond. */
  speed: number;
  start: number;
  end: number;
}

interface Range {
  lowest: number;
  highest: number;
  /** Whether the lowest value follows the highest one, as on a wheel of colours. */
  isCircle?: boolean;
}

/** A whole number that changes at once, gradually, or until it is stopped. */
export class Quantity<Name extends string = string> {
  /** At the start and at the end of a change. */
  readonly changes = new Subject<void>();
  private motion: Motion | undefined;
  private cancel = () => {};

  constructor(
    private readonly clock: DeviceClock,
    /** Where the device keeps the value, or the one that it is on its way to. */
    private readonly memory: Record<Name, number>,
    private readonly name: Name,
    readonly range: Range,
  ) {}

  get present(): number {
    if (!this.motion) return this.memory[this.name];
    const { from, speed, start, end } = this.motion;
    const passed = Math.min(Math.max(this.clock.now, start), end) - start;
    return this.fit(from + speed * passed);
  }

  /** Where a gradual change ends. */
  get target(): number | undefined {
    return this.motion && Number.isFinite(this.motion.end) ? this.memory[this.name] : undefined;
  }

  /** Milliseconds until the target is reached. */
  get remaining(): number {
    return this.target === undefined ? 0 : this.motion!.end - this.clock.now;
  }

  set(value: number, { delay, duration }: Change = AT_ONCE): void {
    const from = this.present;
    const target = this.fit(value);
    this.settle(target);
    if (delay + duration > 0) {
      const start = this.clock.now + delay;
      this.motion = { from, speed: (target - from) / (duration || 1), start, end: start + duration };
      this.cancel = this.clock.after(delay + duration, () => {
        this.settle(target);
        this.changes.next();
      });
    }
    this.changes.next();
  }

  /** Goes on changing, by so much each millisecond, up to the end of the range. */
  move(speed: number, delay = 0): void {
    const { lowest, highest, isCircle } = this.range;
    if (!isCircle) {
      const target = speed < 0 ? lowest : highest;
      this.set(target, { delay, duration: (target - this.present) / speed });
      return;
    }
    const from = this.present;
    this.settle(from);
    this.motion = { from, speed, start: this.clock.now + delay, end: Number.POSITIVE_INFINITY };
    this.changes.next();
  }

  stop(): void {
    this.settle(this.present);
    this.changes.next();
  }

  private settle(value: number): void {
    this.cancel();
    this.motion = undefined;
    this.memory[this.name] = value;
  }

  private fit(value: number): number {
    const { lowest, highest, isCircle } = this.range;
    const size = highest - lowest + 1;
    const whole = Math.round(value);
    if (isCircle) return lowest + ((((whole - lowest) % size) + size) % size);
    return Math.min(Math.max(whole, lowest), highest);
  }
}
