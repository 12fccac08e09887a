import { useEffect, useState } from 'react';

/** In milliseconds, the time between the two taps of a person in a hurry. */
const DOUBLE_TAP = 300;

/**
 * Whether something has been there for a while: the second tap on what was in its place before is not for it. What is
 * there from the start waits, too, unless it `startsSettled`.
 */
export function useSettled(isThere: boolean, startsSettled = false): boolean {
  const [isSettled, setSettled] = useState(startsSettled);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(isThere), isThere ? DOUBLE_TAP : 0);
    return () => clearTimeout(timer);
  }, [isThere]);
  return isThere && isSettled;
}
