import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useActiveNetwork } from '@/ui/stores/storeHooks';

/** Lets the network do its periodic work while the home tabs are in front. */
export function useTaskScheduler(): void {
  const isFocused = useIsFocused();
  const scheduler = useActiveNetwork()?.networkTaskScheduler;
  useEffect(() => {
    if (!isFocused || !scheduler) return;
    scheduler.resume();
    return () => scheduler.pause();
  }, [isFocused, scheduler]);
}
