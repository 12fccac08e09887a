import type { TouchView } from './useTouchView';

/** Browsers tell of the click soon after the touch. */
const CLICK_DELAY = 350;

/**
 * Once a press has been answered, another page may lie under the finger. The click that the browser still sends must
 * not press what is there now.
 */
export function keepClickHere(view: TouchView | null): void {
  const element = view as unknown as HTMLElement | null;
  const keep = (event: MouseEvent) => {
    if (event.detail === 0 || element?.contains(event.target as Node)) return;
    event.stopPropagation();
    event.preventDefault();
  };
  const listening = new AbortController();
  addEventListener('click', keep, { capture: true, once: true, signal: listening.signal });
  setTimeout(() => listening.abort(), CLICK_DELAY);
}
