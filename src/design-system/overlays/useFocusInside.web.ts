import { type ComponentRef, type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** How many overlays lie above an element. */
const coverCounts = new WeakMap<HTMLElement, number>();

function cover(element: HTMLElement, change: 1 | -1): void {
  const count = (coverCounts.get(element) ?? 0) + change;
  coverCounts.set(element, count);
  element.inert = count > 0;
}

/**
 * What is drawn before the overlay lies below it: its earlier siblings and those of its ancestors. What keeps people out
 * by itself, such as a closed sheet, goes on doing so when the overlay has gone.
 */
function elementsBelow(overlay: HTMLElement): HTMLElement[] {
  const below: HTMLElement[] = [];
  for (let layer: Element | null = overlay; layer && layer !== document.body; layer = layer.parentElement) {
    for (let other = layer.previousElementSibling; other; other = other.previousElementSibling) {
      if (other instanceof HTMLElement && (!other.inert || coverCounts.get(other))) below.push(other);
    }
  }
  return below;
}

/** A sheet that is focused on its way up would be scrolled into sight, and stay there when it has closed. */
function stayInPlace({ target }: Event): void {
  if (target instanceof HTMLElement && getComputedStyle(target).overflowY === 'hidden') target.scrollTop = 0;
}

/** Takes the focus as soon as it can: an overlay that fades in is hidden at first. */
function takeFocus(content: HTMLElement): () => void {
  let frame = 0;
  const attempt = () => {
    content.focus({ preventScroll: true });
    if (!content.contains(document.activeElement)) frame = requestAnimationFrame(attempt);
  };
  attempt();
  return () => cancelAnimationFrame(frame);
}

export function useFocusInside(
  isOpen: boolean,
  close?: () => void,
): RefObject<ComponentRef<typeof View> | null> {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const latestClose = useRef(close);
  useLayoutEffect(() => {
    latestClose.current = close;
  });
  useLayoutEffect(() => {
    if (!isOpen) return;
    const overlay = ref.current as unknown as HTMLElement;
    const focusedBefore = document.activeElement;
    const below = elementsBelow(overlay);
    for (const element of below) cover(element, 1);

    const closeWithKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented || !latestClose.current) return;
      event.preventDefault();
      latestClose.current();
    };
    overlay.addEventListener('keydown', closeWithKey);
    overlay.addEventListener('scroll', stayInPlace, true);

    const content = overlay.querySelector<HTMLElement>('[role="dialog"], [role="menu"]') ?? overlay;
    content.tabIndex = -1;
    content.style.outline = 'none';
    const leaveFocus = takeFocus(content);
    return () => {
      leaveFocus();
      overlay.removeEventListener('keydown', closeWithKey);
      overlay.removeEventListener('scroll', stayInPlace, true);
      for (const element of below) cover(element, -1);
      const { activeElement } = document;
      const isFocusFree = activeElement === document.body || overlay.contains(activeElement);
      if (isFocusFree && focusedBefore instanceof HTMLElement) focusedBefore.focus({ preventScroll: true });
    };
  }, [isOpen]);
  return ref;
}
