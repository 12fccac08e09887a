/*
 * Shows how the move held in the room's draft gets on and, when the room is to be deleted, carries
 * the flow further by itself. Once such a move succeeds, the effect either saves the deletion mark
 * and goes to the deletion page, or begins another move and goes back to the choice of devices.
 * onComplete dispatches a reset whose settings routes end at the room's own page.
 */
import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useSettingsRoute } from '@/ui/navigation/useRootRoute';
import { useLogger } from '@/ui/screen/useLogger';
import { useSave } from '@/ui/screen/useSave';
import { MovingProgressView } from './MovingProgressView';

/** The pages that lie below the one of a room when it is reached from the settings. */
const roomPage = ['SettingsScreen', 'NetworkScreen', 'RoomManagerScreen', 'RoomScreen'] as const;

/** Devices move out of a room. One that is to be deleted goes when it is empty; until then more devices are chosen. */
export const RoomMovingDevicesProgressScreen = groupPage(
  'RoomMovingDevicesProgressScreen',
  ({ group: room }) => {
    const { navigate, dispatch } = useRootSettingsNavigation();
    const { isDeleting } = useSettingsRoute<'RoomMovingDevicesProgressScreen'>().params;
    const logger = useLogger('RoomMovingDevicesProgressScreen');
    const groupId = room.id;
    const { save } = useSave();
    const task = room.draft.move;
    // A success counts only while deleting, so the effect stays idle in an ordinary move. With no
    // task the comparison gives false as well.
    const isMovedOut = isDeleting && task?.state.type === 'success';

    useEffect(() => {
      if (!isMovedOut) return;
      // If 2 of 5 devices are still in the room after a move, the other branch asks for those 2;
      // the round that leaves 0 gets here.
      if (room.contents.devices.length === 0) {
        logger.debug('delete empty room', room.uiNameLabel);
        void save(
          () => room.markForDeletion(),
          () => {
            // Not awaited, so the deletion page opens while the deletion may still be going on.
            void room.onPressDeleteRoom();
            navigate('RoomDeletionScreen', { groupId });
          },
        );
      } else {
        logger.debug('continue moving room devices', room.uiNameLabel);
        // Comes before the navigation, so the selection page opens on a move that has already
        // begun. The flag goes along as true to keep the deletion in the route.
        room.draft.beginMove();
        navigate('RoomMoveDeviceSelectionScreen', { groupId, isDeleting: true });
      }
    }, [isMovedOut, room, groupId, navigate, logger]);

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
                params: { state: { routes: roomPage.map((name) => ({ name, params: { groupId } })) } },
              },
            ]),
          )
        }
      />
    ) : null;
  },
);
