import type { Keyboard, KeyboardFrame } from '@/platform/keyboard';
import { Signal } from './Signal';

/** The keyboard that covers the lower part of the phone's window. */
export class OnScreenKeyboard implements Keyboard {
  height = 0;
  private readonly shown = new Signal<KeyboardFrame>();
  private readonly hidden = new Signal<KeyboardFrame>();

  onShow = this.shown.add;
  onHide = this.hidden.add;

  show(height = 300): void {
    this.height = height;
    this.shown.emit({ height });
  }

  hide(): void {
    this.height = 0;
    this.hidden.emit({ height: 0 });
  }

  dismiss = (): void => {
    const focused = globalThis.document?.activeElement;
    if (focused instanceof HTMLElement) focused.blur();
    if (this.height > 0) this.hide();
  };
}
