import type { TouchView } from './useTouchView';

/**
 * Once a press has been answered, another page may lie under the finger. After a touch the browser still sends a mouse
 * button and its click there: they must not press what is there now, nor take the focus from the field that the answer
 * gave it to.
 */
export function keepClickHere(view: TouchView | null): void {
  const element = view as unknown as HTMLElement | null;
  const focusedBefore = document.activeElement;
  const watch = new AbortController();
  const options = { capture: true, signal: watch.signal };
  const keepFocus = (event: MouseEvent) => {
    const focused = document.activeElement;
    if (focused !== focusedBefore && focused !== document.body) event.preventDefault();
  };
  const keep = (event: MouseEvent) => {
    watch.abort();
    if (event.detail === 0 || element?.contains(event.target as Node)) return;
    event.stopPropagation();
    event.preventDefault();
  };
  addEventListener('mousedown', keepFocus, options);
  addEventListener('click', keep, options);
  // The next press has events of its own.
  addEventListener('pointerdown', () => watch.abort(), options);
}
