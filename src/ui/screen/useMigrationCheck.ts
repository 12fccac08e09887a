import { useCallback } from 'react';
import { useRootNavigation } from '../navigation/useRootNavigation';
import { useActiveNetwork } from '../stores/storeHooks';

/** Leads to the flow for networks of the former app while a device of the network still has to go through it. */
export function useMigrationCheck<Arguments extends unknown[]>(
  action: (...args: Arguments) => unknown,
  after?: (...args: Arguments) => unknown,
): (...args: Arguments) => void {
  const { navigate } = useRootNavigation();
  const isMigrationRequired = useActiveNetwork()?.isMigrationRequired;
  return useCallback(
    (...args) => {
      if (isMigrationRequired) navigate('RootMigrationScreen');
      else action(...args);
      after?.(...args);
    },
    [isMigrationRequired, navigate, action, after],
  );
}
