import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useSettingsRoute } from '@/ui/navigation/useRootRoute';
import { Screen } from '@/ui/screen/Screen';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { NewRoomButton } from './NewRoomButton';
import { RoomSelectionListItemView } from './RoomSelectionListItemView';
import { useCreateRoom } from './useCreateRoom';

/** The last step of a move: where to. */
export const RoomMoveTargetSelectionScreen = observer(function RoomMoveTargetSelectionScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  const { isDeleting, deviceId } = useSettingsRoute<'RoomMoveTargetSelectionScreen'>().params;
  const groupStore = useGroupStore();
  const createRoom = useCreateRoom();
  const task = groupStore?.movingTask;
  if (!task) return null;
  const { targetRoom } = task;
  return (
    <Screen
      title={t(tk.room.move.move_to)}
      variant="center-aligned"
      modal={isIOS}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.room.move.save,
        ios: { label: t(tk.common.done), testID: testIds.header.next },
        disabled: !targetRoom,
        onPress: () => {
          groupStore.setGroupSelected(task.baseRoom);
          void task.onPressConfirmMoving();
          if (deviceId) navigate('DeviceMovingProgressScreen', { isDeleting: false, deviceId });
          else navigate('RoomMovingDevicesProgressScreen', { isDeleting });
        },
      }}
    >
      <ScreenFlatCustomList
        data={task.selectableRooms}
        extraData={targetRoom}
        renderItem={({ item }) => (
          <RoomSelectionListItemView
            room={item}
            selected={item === targetRoom}
            onPress={() => task.setTargetRoom(item)}
          />
        )}
        ListFooterComponent={<NewRoomButton onPress={createRoom} />}
      />
    </Screen>
  );
});
