import type { AppState } from '@/platform/appState';
import { Signal } from './Signal';

/** Follows the page's tab, and what scenarios set. */
export class PhoneAppState implements AppState {
  isUnseen = false;
  private readonly changed = new Signal<string>();

  constructor() {
    globalThis.document?.addEventListener('visibilitychange', () =>
      this.set(document.visibilityState === 'visible' ? 'active' : 'background'),
    );
  }

  onChange = this.changed.add;

  set(state: 'active' | 'inactive' | 'background'): void {
    this.isUnseen = state === 'background';
    this.changed.emit(state);
  }
}
