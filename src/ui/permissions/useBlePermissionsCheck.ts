import { useStores } from '../stores/StoreContext';
import { useIsDemoModus } from '../stores/storeHooks';

/** Whether the app may look for devices. Demo networks need no radio. */
export function useBlePermissionsCheck(): boolean {
  const isDemo = useIsDemoModus() ?? false;
  return useStores().permissionsStore.isBleMeshPermissionsGranted || isDemo;
}
