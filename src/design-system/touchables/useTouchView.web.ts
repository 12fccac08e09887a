import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { TouchView } from './useTouchView';

export type { TouchView } from './useTouchView';

/** An event of the gesture library. */
const PRESS_CANCELLED = 'gh:gestureCanceled';

/**
 * The gesture library serves only views whose role is "button" when they mount: it looks after their refs are
 * attached and before the layout effects of the components around. Meanwhile each has that role.
 */
export function useTouchView(ref?: Ref<TouchView>) {
  const view = useRef<TouchView>(null);
  const ownRole = useRef<string>(null);
  useImperativeHandle(ref, () => view.current!);
  const attach = useRef((mounted: TouchView | null) => {
    view.current = mounted;
    const element = mounted as unknown as HTMLElement | null;
    if (!element) return;
    ownRole.current = element.getAttribute('role');
    element.setAttribute('role', 'button');
  }).current;
  const hasBeenHidden = useRef(false);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    element.setAttribute('role', ownRole.current!);
    // A page that another one covers loses the end of the press that led there, and would show it for ever.
    if (hasBeenHidden.current) element.dispatchEvent(new CustomEvent(PRESS_CANCELLED));
    return () => {
      hasBeenHidden.current = true;
    };
  }, []);
  return { view, attach: attach as Ref<TouchView> };
}
