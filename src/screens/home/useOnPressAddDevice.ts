import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useBleCheck } from './useBleCheck';

/** Looks for new devices, once nothing stands in the way. */
export function useOnPressAddDevice(): () => void {
  const { navigate } = useRootNavigation();
  return useWithAdminPermissionsCallback(
    useBleCheck(useMigrationCheck(() => navigate('RootProvisioningScreen'))),
  );
}
