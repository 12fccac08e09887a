import { type ComponentRef, type Ref, useImperativeHandle, useRef } from 'react';
import type { View } from 'react-native';

export type TouchView = ComponentRef<typeof View>;

/** The view of a touch target, for the touch target itself and for whoever gave `ref`. */
export function useTouchView(ref?: Ref<TouchView>) {
  const view = useRef<TouchView>(null);
  useImperativeHandle(ref, () => view.current!);
  return { view, attach: view as Ref<TouchView> };
}
