import { useEffect } from 'react';

/** What was typed or moved on a page ends with that page. `forget` stays the same function for as long as it is open. */
export function useForget(forget: (() => void) | undefined): void {
  useEffect(() => forget, [forget]);
}
