import { Signal } from './Signal';

export class PhoneCamera {
  isPresent = true;
  private readonly seen = new Signal<string>();

  onCode = this.seen.add;

  /** Somebody looks through it. */
  get isOn(): boolean {
    return this.seen.hasListeners;
  }

  /** Holds a code with this text before the camera. */
  show(text: string): void {
    this.seen.emit(text);
  }
}
