import { Signal } from './Signal';

const STORAGE_KEY = 'simulated-phone.appearance';
const DARK = '(prefers-color-scheme: dark)';

type Scheme = 'light' | 'dark';

/** Follows the browser until somebody chooses for the phone. The choice outlives the page. */
export class PhoneAppearance {
  private readonly changed = new Signal();
  private appScheme: Scheme | null = null;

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

  /** What the phone draws in the app follows that, whatever the owner has chosen for the phone. */
  get ofApp(): Scheme {
    return this.appScheme ?? this.scheme;
  }

  dressApp = (scheme: Scheme | null): void => {
    this.appScheme = scheme;
    this.color();
  };

  choose(scheme: Scheme): void {
    globalThis.localStorage?.setItem(STORAGE_KEY, scheme);
    this.color();
  }

  /** The page itself, for what the browser draws: scroll bars, form fields, alerts. */
  private readonly color = (): void => {
    if (globalThis.document) document.documentElement.style.colorScheme = this.ofApp;
    this.changed.emit();
  };
}
