import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { useBleCheck } from '../useBleCheck';

/** Begins a new group, once nothing stands in the way. */
export function useOnPressAddGroup(): () => void {
  const { navigate } = useRootNavigation();
  const groupStore = useGroupStore();
  const create = () => {
    const group = groupStore?.createGroup();
    if (!group) return;
    navigate('RootGroupScreen', { screen: 'GroupDeviceSelectionScreen', params: { groupId: group.id } });
  };
  return useWithAdminPermissionsCallback(useBleCheck(useMigrationCheck(create)));
}
