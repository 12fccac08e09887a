/*
 * Keeps the end of a countdown in the device's memory, so that a countdown created anew goes on
 * waiting for it. An `end` of 0 means that none runs.
 */
import type { Appliance } from './Appliance';

/** Time that runs out, also while nobody looks at the home. */
export class Countdown {
  private readonly memory: { end: number };
  private callOff = () => {};

  constructor(
    private readonly device: Appliance,
    private readonly ended: () => void,
  ) {
    this.memory = device.remember('countdown', { end: 0 });
    if (this.memory.end > 0) this.wait();
  }

  get isRunning(): boolean {
    return this.memory.end > 0;
  }

  start(milliseconds: number): void {
    this.memory.end = this.device.clock.now + milliseconds;
    this.wait();
  }

  stop(): void {
    this.callOff();
    this.memory.end = 0;
  }

  private wait(): void {
    this.callOff();
    const { memory, device } = this;
    this.callOff = device.clock.after(Math.max(0, memory.end - device.clock.now), () => {
      // Cleared first, so that `ended` finds the countdown over and may start it again.
      memory.end = 0;
      this.ended();
    });
  }
}
