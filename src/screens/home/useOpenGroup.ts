import type { Group } from '@/network/groups/Group';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';

/** Opens the page of a group or room. */
export function useOpenGroup(): (group: Group) => void {
  const { navigate } = useRootNavigation();
  return (group) => navigate('GroupScreen', { groupId: group.id });
}
