import { action, makeObservable, observable } from 'mobx';

/** A flag that turns itself off again. */
export class TimedFlag {
  isOn = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    makeObservable(this, { isOn: observable, turnOn: action, turnOff: action });
  }

  /** Starts the time anew if the flag is on already. */
  turnOn(durationMs: number, onEnd?: () => void): void {
    clearTimeout(this.timer);
    this.isOn = true;
    this.timer = setTimeout(() => {
      this.turnOff();
      onEnd?.();
    }, durationMs);
  }

  turnOff(): void {
    clearTimeout(this.timer);
    this.isOn = false;
  }
}
