/*
 * Lets the person choose the room that devices move to, then starts the move and opens a progress
 * page. The target is kept on the draft's RoomMove, which also supplies the rooms to choose from,
 * so the progress page picks up the same task.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useSettingsRoute } from '@/ui/navigation/useRootRoute';
import { Screen } from '@/ui/screen/Screen';
import { testIds } from '@/ui/testIds';
import { RoomList } from './RoomList';
import { useCreateRoom } from './useCreateRoom';

/** The last step of a move: where to. */
export const RoomMoveTargetSelectionScreen = groupPage('RoomMoveTargetSelectionScreen', ({ group: room }) => {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  const { isDeleting, deviceId } = useSettingsRoute<'RoomMoveTargetSelectionScreen'>().params;
  const createRoom = useCreateRoom();
  const groupId = room.id;
  const task = room.draft.move;
  // Without a move in the draft there is nothing to choose for.
  if (!task) return null;
  // Saving stays disabled until this is set.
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
        // The move isn't awaited, because the progress page shows its state and its errors. A
        // deviceId leads to the page for one device; without it the room's page opens and learns
        // from isDeleting whether a deletion is meant to follow.
        onPress: () => {
          void task.onPressConfirmMoving();
          if (deviceId) navigate('DeviceMovingProgressScreen', { groupId, deviceId });
          else navigate('RoomMovingDevicesProgressScreen', { groupId, isDeleting });
        },
      }}
    >
      <RoomList
        rooms={task.selectableRooms}
        selectedId={targetRoom?.id}
        onSelect={(target) => task.setTargetRoom(target)}
        onPressNew={createRoom}
      />
    </Screen>
  );
});
