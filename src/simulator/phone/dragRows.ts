/** In pixels. A hand is never quite still while it clicks. */
const SLOP = 6;

/** What scrolls sideways and holds the element. */
function rowAround(element: Element | null): Element | undefined {
  for (let row = element; row; row = row.parentElement) {
    const isRow = row.scrollWidth > row.clientWidth && /auto|scroll/.test(getComputedStyle(row).overflowX);
    if (isRow) return row;
  }
  return undefined;
}

/** A mouse drags rows that are wider than the phone, as a finger does. */
export function dragRows(): void {
  window.addEventListener(
    'pointerdown',
    ({ pointerType, pointerId, button, target, clientX }) => {
      const row = pointerType === 'mouse' && button === 0 ? rowAround(target as Element) : undefined;
      if (!row) return;
      const start = row.scrollLeft;
      let isDragged = false;
      const move = (event: PointerEvent) => {
        if (!isDragged && Math.abs(event.clientX - clientX) > SLOP) {
          isDragged = true;
          // As with a finger: what was pressed is not pressed any more.
          target?.dispatchEvent(new PointerEvent('pointercancel', { bubbles: true, pointerId, pointerType }));
        }
        if (isDragged) row.scrollLeft = start + clientX - event.clientX;
      };
      const end = () => {
        window.removeEventListener('pointermove', move, true);
        if (!isDragged) return;
        const swallow = (event: Event) => event.stopPropagation();
        window.addEventListener('click', swallow, true);
        setTimeout(() => window.removeEventListener('click', swallow, true));
      };
      window.addEventListener('pointermove', move, true);
      window.addEventListener('pointerup', end, { capture: true, once: true });
    },
    true,
  );
}
