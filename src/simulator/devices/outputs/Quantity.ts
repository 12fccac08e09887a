import { Subject } from 'rxjs';
import type { DeviceClock } from '../DeviceClock';

/** When a change begins, and how long it takes, in milliseconds. */
export interface Change {
  delay: number;
  duration: number;
}

export const AT_ONCE: Change = { delay: 0, duration: 0 };

export interface Motion {
  from: number;
  /** Per millisecond. */
  speed: number;
  start: number;
  /** Without one, it goes on until it is stopped. */
  end?: number;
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
  private cancel = () => {};

  constructor(
    private readonly clock: DeviceClock,
    /** Where the device keeps the value, or the one that it is on its way to. */
    private readonly memory: Record<Name, number>,
    /** Where it keeps how the value changes at the moment. */
    private readonly motions: Partial<Record<Name, Motion>>,
    private readonly name: Name,
    readonly range: Range,
  ) {
    this.arriveInTime();
  }

  get present(): number {
    if (!this.motion) return this.memory[this.name];
    const { from, speed, start, end = Number.POSITIVE_INFINITY } = this.motion;
    const passed = Math.min(Math.max(this.clock.now, start), end) - start;
    return this.fit(from + speed * passed);
  }

  /** Where a gradual change ends. */
  get target(): number | undefined {
    return this.motion?.end === undefined ? undefined : this.memory[this.name];
  }

  /** Milliseconds until the target is reached. */
  get remaining(): number {
    return this.motion?.end === undefined ? 0 : this.motion.end - this.clock.now;
  }

  set(value: number, { delay, duration }: Change = AT_ONCE): void {
    const from = this.present;
    const target = this.fit(value);
    this.settle(target);
    if (delay + duration > 0) {
      const start = this.clock.now + delay;
      const speed = (target - from) / (duration || 1);
      this.motions[this.name] = { from, speed, start, end: start + duration };
      this.arriveInTime();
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
    this.motions[this.name] = { from, speed, start: this.clock.now + delay };
    this.changes.next();
  }

  stop(): void {
    this.settle(this.present);
    this.changes.next();
  }

  private get motion(): Motion | undefined {
    return this.motions[this.name];
  }

  private arriveInTime(): void {
    if (this.motion?.end === undefined) return;
    this.cancel = this.clock.after(Math.max(0, this.remaining), () => {
      this.settle(this.memory[this.name]);
      this.changes.next();
    });
  }

  private settle(value: number): void {
    this.cancel();
    delete this.motions[this.name];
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
