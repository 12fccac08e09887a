/*
 * Builds the menu of a room's page: rename, move devices out, delete. Moving and deleting a room
 * with devices both start a move in the room's draft and go to the device selection, told apart by
 * isDeleting. An empty room skips that and goes straight to its deletion page.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarButtonContainer, observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { PageMenu } from '@/ui/screen/PageMenu';
import { useAskToDelete } from '@/ui/screen/useAskToDelete';
import { useDependents } from '@/ui/screen/useDependents';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useEnv, useGroupStore, useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/** All that can be done with a room. Its devices need another one before it can go. */
export const HeaderButtonsRoomViewController = observerFC<{ room: Group }>(
  'HeaderButtonsRoomVC',
  ({ room }) => {
    const { t } = useTranslation();
    const { navigate } = useRootSettingsNavigation();
    const isConnected = useIsNetworkConnected() ?? false;
    // A store that isn't there counts as 0 rooms, which hides both moving and deleting.
    const hasOtherRooms = (useGroupStore()?.roomGroups.length ?? 0) > 1;
    const isEmpty = room.contents.devices.length === 0;
    const { menu } = testIds.room.actions;
    const params = { groupId: room.id };

    // The move has to begin before navigating, because the selection page reads it from the draft
    // and renders nothing without it.
    const chooseDevices = (isDeleting: boolean) => {
      room.draft.beginMove();
      navigate('RoomMoveDeviceSelectionScreen', { ...params, isDeleting });
    };
    const texts = tk.room.delete;
    const question = {
      title: t(texts.question, { roomName: room.uiNameLabel }),
      message: useDependents(t(texts.description), room),
    };
    // Runs the deletion without waiting for it, since the deletion page follows its state.
    const begin = () => {
      if (!isEmpty) return chooseDevices(true);
      void room.onPressDeleteRoom();
      navigate('RoomDeletionScreen', params);
    };
    // Only an empty room hands over markForDeletion; one with devices passes undefined.
    const askToDelete = useAskToDelete(question, begin, isEmpty ? () => room.markForDeletion() : undefined);
    // Items are hidden by attribute and not left out, so the hooks called within them run in the
    // same order on each render. For example, with two rooms and no connection, delete shows for
    // an empty room but not for one with devices.
    return (
      <AppBarButtonContainer>
        <PageMenu
          testID={menu.toggle}
          items={[
            {
              id: 'rename',
              title: t(tk.common.rename),
              image: 'pencil',
              testID: menu.rename,
              onPress: useWithAdminPermissionsCallback(() => navigate('RoomRenamingScreen', params)),
            },
            {
              id: 'move',
              title: t(tk.room.move.title),
              image: 'arrow.left.arrow.right',
              attributes: {
                hidden: !(useEnv().featureFlags.moveRoom && !isEmpty && hasOtherRooms && isConnected),
              },
              onPress: useWithAdminPermissionsCallback(() => chooseDevices(false)),
            },
            {
              id: 'destructive',
              title: t(tk.common.delete),
              image: 'trash',
              attributes: { destructive: true, hidden: !(hasOtherRooms && (isConnected || isEmpty)) },
              testID: menu.delete,
              onPress: askToDelete,
            },
          ]}
        />
      </AppBarButtonContainer>
    );
  },
);
