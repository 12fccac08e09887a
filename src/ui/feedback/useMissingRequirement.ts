import { useStores } from '../stores/StoreContext';
import { useIsDemoModus } from '../stores/storeHooks';
import { missingRequirement } from './networkStatus';

/** What the phone lacks to reach devices. Its caller is an observer. */
export function useMissingRequirement() {
  const { bleAdapterStore, permissionsStore } = useStores();
  const { isAdapterEnabled, isLocationEnabled } = bleAdapterStore;
  const { isBleMeshPermissionsGranted } = permissionsStore;
  return missingRequirement({ isAdapterEnabled, isLocationEnabled, isBleMeshPermissionsGranted });
}

/** No device of the open network answers then, whatever is done about its power. */
export function useIsBluetoothOff(): boolean {
  const isDemo = useIsDemoModus();
  return useMissingRequirement() === 'adapter' && !isDemo;
}
