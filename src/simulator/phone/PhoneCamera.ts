import { Signal } from './Signal';

export class PhoneCamera {
  isPresent = true;
  private readonly seen = new Signal<string>();

  onCode = this.seen.add;

  /** Holds a code with this text before the camera. Answers whether anybody looks through it. */
  show(text: string): boolean {
    const isOn = this.seen.hasListeners;
    this.seen.emit(text);
    return isOn;
  }
}
