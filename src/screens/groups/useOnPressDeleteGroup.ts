import { tk } from '@/core/translation';
import type { Group } from '@/network/groups/Group';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useAskToDelete } from '@/ui/screen/useAskToDelete';

/** Asks first, then shows how the group leaves its devices. */
export function useOnPressDeleteGroup(group: Group): () => void {
  const { navigate } = useRootNavigation();
  return useAskToDelete(tk.group_management.delete, () => {
    void group.onPressDeleteGroup();
    navigate('RootGroupScreen', { screen: 'GroupDeletionScreen' });
  });
}
