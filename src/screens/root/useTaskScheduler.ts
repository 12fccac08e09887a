import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import type { RootRoutes } from '@/ui/navigation/RootRoutes';
import { useActiveNetwork } from '@/ui/stores/storeHooks';

/** Of the pages that were drawn last: Android may draw them anew, and takes the former ones away only afterwards. */
let latest: unknown;

/**
 * Keeps up to date what the devices do, as long as somebody looks at the app. They are all asked again when the home
 * page comes back.
 */
export function useTaskScheduler(container: NavigationContainerRefWithCurrent<RootRoutes>): void {
  const network = useActiveNetwork();
  useEffect(() => {
    latest = container;
  }, [container]);
  useEffect(() => {
    if (!network) return;
    const { networkTaskScheduler: scheduler } = network;
    const openDeviceId = () =>
      (container.getCurrentRoute()?.params as { deviceId?: string } | undefined)?.deviceId;
    scheduler.resume();
    let wasHome = true;
    const endFollowingPages = container.addListener('state', ({ data: { state } }) => {
      scheduler.states.noteActivity();
      const isHome = state?.routes[state.index ?? 0]?.name === 'Root';
      if (isHome && !wasHome) scheduler.resume();
      else if (wasHome && !isHome) scheduler.watch(openDeviceId());
      wasHome = isHome;
    });
    let isAway = false;
    // iPhones call an app "inactive" that people go on seeing, below a message or the Control Center.
    const endFollowingApp = appState.onChange((state) => {
      if (state === 'background') scheduler.pause();
      if (state === 'active' && isAway) scheduler.resume(openDeviceId());
      if (state !== 'inactive') isAway = state === 'background';
    });
    return () => {
      endFollowingPages();
      endFollowingApp();
      if (container === latest) scheduler.pause();
    };
  }, [network, container]);
}
