import { Subject } from 'rxjs';
import type { Appliance } from '../Appliance';
import { type Output, PowerUp } from './Output';
import { AT_ONCE, type Change } from './Quantity';

/** A contact, or what it moves: a motor, a lock. */
export class Relay implements Output {
  readonly changes = new Subject<void>();
  private readonly memory: { isOn: boolean };
  private cancel = () => {};
  private end: number | undefined;

  constructor(
    private readonly device: Appliance,
    /** After so many milliseconds it goes off by itself, as a motor does at its end stop. */
    private readonly offAfter?: number,
  ) {
    this.memory = device.remember('relay', { isOn: false });
    this.goOffLater();
  }

  get isOn(): boolean {
    return this.memory.isOn;
  }

  get target(): boolean | undefined {
    return this.end === undefined ? undefined : false;
  }

  get remaining(): number {
    return this.end === undefined ? 0 : this.end - this.device.clock.now;
  }

  /** A relay that fades is on from the start of the fade to its end. */
  switch(isOn: boolean, { delay, duration }: Change = AT_ONCE): void {
    const wait = isOn ? delay : delay + duration;
    this.cancel();
    this.end = undefined;
    if (wait === 0) {
      this.settle(isOn);
      return;
    }
    if (!isOn) this.end = this.device.clock.now + wait;
    this.cancel = this.device.clock.after(wait, () => this.settle(isOn));
  }

  get values(): number[] {
    return [this.isOn ? 1 : 0];
  }

  recall([value = 0]: readonly number[], change?: Change): void {
    this.switch(value > 0, change);
  }

  powerUp(setting: PowerUp): void {
    if (setting === PowerUp.Restore && this.offAfter === undefined) return;
    this.switch(setting === PowerUp.Default && this.offAfter === undefined);
  }

  get appearance() {
    return { isOn: this.isOn };
  }

  get outlook() {
    return { isOn: this.target ?? this.isOn };
  }

  private settle(isOn: boolean): void {
    this.memory.isOn = isOn;
    this.end = undefined;
    this.goOffLater();
    this.changes.next();
  }

  private goOffLater(): void {
    if (!this.isOn || this.offAfter === undefined) return;
    this.cancel = this.device.clock.after(this.offAfter, () => this.settle(false));
  }
}
