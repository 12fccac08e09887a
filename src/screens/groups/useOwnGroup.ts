import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { Group } from '@/network/groups/Group';
import { useGroupStore } from '@/ui/stores/storeHooks';

/**
 * The group or room that was selected when the page opened. Flows above the page may select another one; the page
 * selects its own again when they are left.
 */
export function useOwnGroup(): Group | null {
  const groupStore = useGroupStore();
  const [group] = useState(groupStore?.groupSelected ?? null);
  useFocusEffect(useCallback(() => groupStore?.setGroupSelected(group), [groupStore, group]));
  return group;
}
