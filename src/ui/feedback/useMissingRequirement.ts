import { useStores } from '../stores/StoreContext';
import { missingRequirement } from './networkStatus';

/** What the phone lacks to reach devices. Its caller is an observer. */
export function useMissingRequirement() {
  const { bleAdapterStore, permissionsStore } = useStores();
  const { isAdapterEnabled, isLocationEnabled } = bleAdapterStore;
  const { isBleMeshPermissionsGranted } = permissionsStore;
  return missingRequirement({ isAdapterEnabled, isLocationEnabled, isBleMeshPermissionsGranted });
}
