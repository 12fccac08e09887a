import { Signal } from './Signal';

const STORAGE_KEY = 'simulated-phone.appearance';
const DARK = '(prefers-color-scheme: dark)';

type Scheme = 'light' | 'dark';

/** Follows the browser until somebody chooses for the phone. The choice outlives the page. */
export class PhoneAppearance {
  private readonly changed = new Signal();

  constructor() {
    this.color();
    globalThis.window?.matchMedia?.(DARK).addEventListener('change', this.color);
  }

  onChange = this.changed.add;

  get scheme(): Scheme {
    const chosen = globalThis.localStorage?.getItem(STORAGE_KEY);
    if (chosen) return chosen as Scheme;
    return globalThis.window?.matchMedia?.(DARK).matches ? 'dark' : 'light';
  }

  choose(scheme: Scheme): void {
    globalThis.localStorage?.setItem(STORAGE_KEY, scheme);
    this.color();
  }

  /** The page itself, for what the browser draws: scroll bars, form fields, alerts. */
  private readonly color = (): void => {
    if (globalThis.document) document.documentElement.style.colorScheme = this.scheme;
    this.changed.emit();
  };
}
