import { useEffect, useRef } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** A page can go while a finger is on one of its controls. Then that never hears that the finger has left. */
export function useEndOfTouch(isTouched: SharedValue<boolean>, end: () => void): void {
  const latest = useRef(end);
  useEffect(() => {
    latest.current = end;
  });
  useEffect(
    () => () => {
      if (isTouched.get()) latest.current();
    },
    [isTouched],
  );
}
