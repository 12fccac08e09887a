import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import { useActiveNetwork } from '@/ui/stores/storeHooks';

/** Keeps up to date what the devices do, as long as somebody looks at the app. */
export function useTaskScheduler(): void {
  const isFocused = useIsFocused();
  const scheduler = useActiveNetwork()?.networkTaskScheduler;
  useEffect(() => {
    if (!scheduler) return;
    scheduler.resume();
    const endListening = appState.onChange((state) => {
      if (state === 'active') scheduler.resume();
      else scheduler.pause();
    });
    return () => {
      endListening();
      scheduler.pause();
    };
    // The devices are asked again when a page opens or closes.
  }, [scheduler, isFocused]);
}
