import { computed, makeObservable } from 'mobx';
import type { KeySymbol } from './KeySymbol';
import { TimedFlag } from './TimedFlag';

const ERROR_SHOWN_MS = 700;

export interface PinEntryOptions {
  value: string;
  length: number;
  maskDelay: number;
  onPress: (symbol: KeySymbol) => void;
  onFill?: (pin: string) => void;
}

/** When a PIN entry takes digits, shows an error and reports that it is full. */
export class PinEntry {
  readonly error = new TimedFlag();
  private readonly filled = new TimedFlag();

  constructor() {
    makeObservable(this, { isActive: computed });
  }

  get isActive(): boolean {
    return !this.error.isOn && !this.filled.isOn;
  }

  /** An error is shown once, until it is taken back and set again. */
  setError(isWrong: boolean): void {
    if (isWrong && !this.error.isOn) this.error.turnOn(ERROR_SHOWN_MS);
    else this.error.turnOff();
  }

  press(symbol: KeySymbol, { value, length, maskDelay, onPress, onFill }: PinEntryOptions): void {
    onPress(symbol);
    if (!onFill || symbol === 'delete') return;
    const pin = value + symbol;
    if (pin.length === length) this.filled.turnOn(maskDelay, () => onFill(pin));
  }

  /** Nothing is reported from now on. */
  close(): void {
    this.error.turnOff();
    this.filled.turnOff();
  }
}
