import { useEffect, useInsertionEffect, useRef } from 'react';

let endOpenField: (() => void) | undefined;

/**
 * Hands over what is being typed. On phones a press on a button leaves the field its focus, so the buttons that end
 * a page do this first.
 */
export const endTyping = (): void => endOpenField?.();

/** What ends the typing in a field that hands over its value at the end. */
export function useEndTyping(isTyping: boolean, end: () => void): void {
  const latest = useRef(end);
  useInsertionEffect(() => {
    latest.current = end;
  });
  useEffect(() => {
    if (!isTyping) return;
    const endThis = () => latest.current();
    endOpenField = endThis;
    return () => {
      if (endOpenField === endThis) endOpenField = undefined;
    };
  }, [isTyping]);
}
