import type { BackButton, BackListener } from '@/platform/backButton';
import { takeBrowserBack } from './browserBack';

/** The phone's back key: `press()`, or the Escape key of the browser's keyboard. The browser's own button goes back, too. */
export class BackKey implements BackButton {
  private readonly listeners: BackListener[] = [];
  private readonly fallbacks: BackListener[] = [];

  constructor(private readonly isPresent: () => boolean) {
    globalThis.document?.addEventListener('keydown', (event) => {
      if (event.key === 'Escape' && !event.defaultPrevented) this.press();
    });
    if (globalThis.window) takeBrowserBack(this.goBack);
  }

  add = (listener: BackListener): (() => void) => addTo(this.listeners, listener);

  onUnhandled = (listener: BackListener): (() => void) => addTo(this.fallbacks, listener);

  /** Answers whether anybody used the press. iPhones have no such key. */
  press(): boolean {
    return this.isPresent() && this.goBack();
  }

  private goBack = (): boolean =>
    [...this.fallbacks, ...this.listeners].reverse().some((listener) => listener());
}

function addTo(list: BackListener[], listener: BackListener): () => void {
  const entry = () => listener();
  list.push(entry);
  return () => {
    const index = list.indexOf(entry);
    if (index >= 0) list.splice(index, 1);
  };
}
