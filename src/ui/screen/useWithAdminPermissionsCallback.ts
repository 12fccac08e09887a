import { useCallback } from 'react';
import { useNetworkStore } from '../stores/storeHooks';
import { useAdminAlert } from './useAdminAlert';

/**
 * Lets an action pass unless the app is locked. It is the outermost guard of an action: somebody without the PIN
 * need not be told of anything else.
 */
export function useWithAdminPermissionsCallback<Arguments extends unknown[]>(
  action: (...args: Arguments) => unknown,
  onDenied?: (...args: Arguments) => unknown,
): (...args: Arguments) => void {
  const { adminStore } = useNetworkStore();
  const showAdminAlert = useAdminAlert();
  return useCallback(
    (...args) => {
      if (adminStore.isAdminUser) {
        action(...args);
        return;
      }
      showAdminAlert();
      onDenied?.(...args);
    },
    [adminStore, showAdminAlert, action, onDenied],
  );
}
