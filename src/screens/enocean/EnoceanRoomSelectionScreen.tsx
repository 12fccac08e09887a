import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import { useEnoceanNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { useEnoceanConfigurationStore, useGroupStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { NewRoomButton } from '../rooms/NewRoomButton';
import { RoomSelectionListItemView } from '../rooms/RoomSelectionListItemView';

/** Gives the switch its room. */
export const EnoceanRoomSelectionScreen = observerFC('EnoceanRoomSelectionScreen', () => {
  const { t } = useTranslation();
  const { navigate } = useEnoceanNavigation();
  const { roomId, setRoomId } = useEnoceanConfigurationStore();
  const groupStore = useGroupStore();
  if (!groupStore) return null;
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
      <ScreenFlatCustomList
        data={roomGroups}
        extraData={roomId}
        renderItem={({ item }) => (
          <RoomSelectionListItemView
            room={item}
            selected={item.id === roomId}
            onPress={() => setRoomId(item.id)}
          />
        )}
        ListFooterComponent={
          <NewRoomButton
            title={t(tk.room.management.create)}
            onPress={() => {
              const { id: groupId } = groupStore.createGroup('room');
              navigate('RootSettingsScreen', { screen: 'RoomNamingScreen', params: { groupId } });
            }}
          />
        }
      />
    </Screen>
  );
});
