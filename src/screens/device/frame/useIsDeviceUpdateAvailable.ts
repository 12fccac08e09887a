import { useAppStore, useDeviceSelection } from '@/ui/stores/storeHooks';

/** Whether to point out that the page's device has an update: who only operates a home isn't bothered with it. */
export function useIsDeviceUpdateAvailable(): boolean {
  const { appMode } = useAppStore();
  const device = useDeviceSelection();
  return appMode === 'project' && device?.needsUpdate === true;
}
