import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { TouchView } from './useTouchView';

export type { TouchView } from './useTouchView';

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
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    element.setAttribute('role', ownRole.current!);
  }, []);
  return { view, attach: attach as Ref<TouchView> };
}
