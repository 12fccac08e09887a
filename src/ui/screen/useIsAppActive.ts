/*
 * Mirrors the stream of app states into React state, where every state but 'active' counts as not
 * seen.
 */
import { useEffect, useState } from 'react';
import { appService } from '@/core/services/AppService';

/** Whether people see the app. */
export function useIsAppActive(): boolean {
  // Holds until the stream delivers a state.
  const [isActive, setIsActive] = useState(true);
  useEffect(() => {
    const subscription = appService.rxAppState.subscribe((state) => setIsActive(state === 'active'));
    return () => subscription.unsubscribe();
  }, []);
  return isActive;
}
