import { useRootNavigation, useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useGroupStore } from '@/ui/stores/storeHooks';

/** Starts a new room. It joins the network once it has a name. */
export function useCreateRoom(): () => void {
  const { navigate } = useRootSettingsNavigation();
  const groupStore = useGroupStore();
  return () => {
    if (groupStore) navigate('RoomNamingScreen', { groupId: groupStore.createGroup('room').id });
  };
}

/** The same from another flow, to which the page for the name returns. */
export function useCreateRoomOnTheWay(): () => void {
  const { navigate } = useRootNavigation();
  const groupStore = useGroupStore();
  return () => {
    if (!groupStore) return;
    const params = { groupId: groupStore.createGroup('room').id };
    navigate('RootSettingsScreen', { screen: 'RoomNamingScreen', params });
  };
}
