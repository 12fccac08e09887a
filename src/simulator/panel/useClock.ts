import { useEffect, useReducer } from 'react';

const MINUTE = 60_000;

/** The time of a clock, kept current while the view is shown. */
export function useClock(now: () => number): string {
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  const time = now();
  useEffect(() => {
    const timer = setTimeout(drawAgain, MINUTE - (time % MINUTE));
    return () => clearTimeout(timer);
  });
  return new Date(time).toLocaleTimeString([], { hour: 'numeric', minute: '2-digit' });
}
