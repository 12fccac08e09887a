/*
 * Shows the rooms of the group store and writes the chosen id into the configuration store, then
 * leads on to the choice of the parent device. The selection lives in the store alone, so a room
 * set there earlier shows as selected.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import { useEnoceanNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { useEnoceanConfigurationStore, useGroupStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { RoomList } from '../rooms/RoomList';
import { useCreateRoomOnTheWay } from '../rooms/useCreateRoom';

/** Gives the switch its room. */
export const EnoceanRoomSelectionScreen = observerFC('EnoceanRoomSelectionScreen', () => {
  const { t } = useTranslation();
  const { navigate } = useEnoceanNavigation();
  const { roomId, setRoomId } = useEnoceanConfigurationStore();
  const createRoom = useCreateRoomOnTheWay();
  const groupStore = useGroupStore();
  // Stays below the hooks: React needs the same hooks in each render, also in the one in which the
  // store appears.
  if (!groupStore) return null;
  // The list and the check for the Next button use the same rooms. A roomId that matches none of
  // them, or is undefined, keeps the button disabled.
  const { roomGroups } = groupStore;
  return (
    <Screen
      title={t(tk.enocean.room.title)}
      variant="center-aligned"
      modal={isIOS}
      confirm={{
        label: t(tk.common.next),
        testID: testIds.enocean.room.next,
        disabled: !roomGroups.some(({ id }) => id === roomId),
        onPress: () => navigate('EnoceanParentScreen'),
      }}
    >
      <RoomList
        rooms={roomGroups}
        selectedId={roomId}
        onSelect={({ id }) => setRoomId(id)}
        onPressNew={createRoom}
      />
    </Screen>
  );
});
