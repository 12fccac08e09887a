import type { Group } from '@/network/groups/Group';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useGroupStore } from '@/ui/stores/storeHooks';

/** Opens the page of a group or room, which shows the one that is selected. */
export function useOpenGroup(): (group: Group) => void {
  const { navigate } = useRootNavigation();
  const groupStore = useGroupStore();
  return (group) => {
    if (!groupStore) return;
    groupStore.setGroupSelected(group);
    navigate('GroupScreen', { groupId: group.id });
  };
}
