import type { Group } from '@/network/groups/Group';
import { useGroupStore } from '@/ui/stores/storeHooks';

/** Begins a group of which nothing is chosen yet. It isn't stored before it has a name. */
export function useNewGroupFromDevices(): () => Group | null {
  const groupStore = useGroupStore();
  return () => {
    const group = groupStore?.createAndEditGroup() ?? null;
    group?.loadDeviceSelection();
    return group;
  };
}
