import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { Group } from '@/network/groups/Group';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useAskToDelete } from '@/ui/screen/useAskToDelete';
import { useDependents } from '@/ui/screen/useDependents';

/** Asks first, then shows how the group leaves its devices. */
export function useOnPressDeleteGroup(group: Group): () => void {
  const { navigate } = useRootNavigation();
  const { t } = useTranslation();
  const { title, description } = tk.group_management.delete;
  const message = useDependents(t(description), group);
  const begin = () => {
    void group.onPressDeleteGroup();
    navigate('RootGroupScreen', { screen: 'GroupDeletionScreen', params: { groupId: group.id } });
  };
  return useAskToDelete({ title: t(title), message }, begin, () => group.markForDeletion());
}
