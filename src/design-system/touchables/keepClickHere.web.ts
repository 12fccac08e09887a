import type { TouchView } from './useTouchView';

/**
 * Once a press has been answered, another page may lie under the finger. The click that the browser still sends must
 * not press what is there now.
 */
export function keepClickHere(view: TouchView | null): void {
  const element = view as unknown as HTMLElement | null;
  const watch = new AbortController();
  const { signal } = watch;
  const keep = (event: MouseEvent) => {
    watch.abort();
    if (event.detail === 0 || element?.contains(event.target as Node)) return;
    event.stopPropagation();
    event.preventDefault();
  };
  addEventListener('click', keep, { capture: true, signal });
  // The next press has a click of its own.
  addEventListener('pointerdown', () => watch.abort(), { capture: true, signal });
}
