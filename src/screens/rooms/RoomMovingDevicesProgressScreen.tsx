import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useSettingsRoute } from '@/ui/navigation/useRootRoute';
import { useLogger } from '@/ui/screen/useLogger';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { MovingProgressView } from './MovingProgressView';

/** The pages that lie below the one of a room when it is reached from the settings. */
const roomPage = ['SettingsScreen', 'NetworkScreen', 'RoomManagerScreen', 'RoomScreen'] as const;

/** Devices move out of a room. One that is to be deleted goes when it is empty; until then more devices are chosen. */
export const RoomMovingDevicesProgressScreen = observer(function RoomMovingDevicesProgressScreen() {
  const { navigate, dispatch } = useRootSettingsNavigation();
  const { isDeleting } = useSettingsRoute<'RoomMovingDevicesProgressScreen'>().params;
  const logger = useLogger('RoomMovingDevicesProgressScreen');
  const task = useGroupStore()?.movingTask;
  const isMovedOut = isDeleting && task?.state.type === 'success';

  useEffect(() => {
    if (!isMovedOut || !task) return;
    const { baseRoom } = task;
    if (baseRoom.roomPrimaryDevices.length === 0) {
      logger.debug('delete empty room', baseRoom.uiNameLabel);
      void baseRoom.onPressDeleteRoom();
      navigate('RoomDeletionScreen');
    } else {
      logger.debug('continue moving room devices', baseRoom.uiNameLabel);
      baseRoom.onPressMoveRoomDevices();
      navigate('RoomMoveDeviceSelectionScreen', { groupId: baseRoom.id, isDeleting: true });
    }
  }, [isMovedOut, task, navigate, logger]);

  return task ? (
    <MovingProgressView
      task={task}
      texts={tk.room.move}
      isContinued={isDeleting}
      onComplete={() =>
        dispatch(
          ResetAction('TabSetup', [
            {
              name: 'RootSettingsScreen',
              params: { state: { routes: roomPage.map((name) => ({ name })) } },
            },
          ]),
        )
      }
    />
  ) : null;
});
