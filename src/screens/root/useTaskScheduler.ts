import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import type { RootRoutes } from '@/ui/navigation/RootRoutes';
import { useActiveNetwork } from '@/ui/stores/storeHooks';

/**
 * Keeps up to date what the devices do, as long as somebody looks at the app. They are all asked again when the home
 * page is covered or comes back.
 */
export function useTaskScheduler(container: NavigationContainerRefWithCurrent<RootRoutes>): void {
  const network = useActiveNetwork();
  useEffect(() => {
    if (!network) return;
    const { networkTaskScheduler: scheduler } = network;
    const resume = () => {
      const params = container.getCurrentRoute()?.params as { deviceId?: string } | undefined;
      scheduler.resume(params?.deviceId);
    };
    scheduler.resume();
    let wasHome = true;
    const endFollowingPages = container.addListener('state', ({ data: { state } }) => {
      const isHome = state?.routes[state.index ?? 0]?.name === 'Root';
      if (isHome !== wasHome) resume();
      wasHome = isHome;
    });
    const endFollowingApp = appState.onChange((state) => (state === 'active' ? resume() : scheduler.pause()));
    return () => {
      endFollowingPages();
      endFollowingApp();
      scheduler.pause();
    };
  }, [network, container]);
}
