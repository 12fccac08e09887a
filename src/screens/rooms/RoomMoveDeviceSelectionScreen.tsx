/*
 * Lets the person tick the devices that leave a room, then hands over to the choice of the target.
 * The ticks live in the selection of the draft's RoomMove, not in this page, so the header, the
 * rows and the next page all work on the same task.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, isIOS, ListHeader, observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { RoomMove } from '@/devices/tasks/RoomMove';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useSettingsRoute } from '@/ui/navigation/useRootRoute';
import { Screen } from '@/ui/screen/Screen';
import { oneSection, ScreenRowList } from '@/ui/screen/ScreenRowList';
import { testIds } from '@/ui/testIds';
import { DeviceCheckListItem } from '../selection/DeviceCheckListItem';
import { usePartCountLabel } from './usePartCountLabel';

/**
 * One button serves both ways: it offers to deselect once all are selected, and to select all
 * otherwise.
 */
const RoomMoveDeviceListHeader = observerFC<{ task: RoomMove }>('RoomMoveDeviceListHeader', ({ task }) => {
  const { t } = useTranslation();
  const { select_all, deselect_all } = tk.room.move;
  // The task's handler is passed as a bare reference, so it must keep working when called without
  // the task.
  return (
    <ListHeader
      rightDetail={
        <Button onPress={task.onPressToggleAll}>{t(task.uiIsAllSelected ? deselect_all : select_all)}</Button>
      }
    >
      {t(tk.common.devices)}
    </ListHeader>
  );
});

/**
 * The row reads and toggles the selection through the task, so it needs no selected flag from the
 * list.
 */
interface RoomMoveDeviceListItemProps {
  device: Device;
  task: RoomMove;
}

/** A device moves with all its parts. */
const RoomMoveDeviceListItem = observerFC<RoomMoveDeviceListItemProps>(
  'RoomMoveDeviceListItem',
  ({ device, task: { selection } }) => (
    <DeviceCheckListItem
      device={device}
      secondary={usePartCountLabel(device)}
      isSelected={selection.has(device)}
      onToggle={() => selection.toggle(device)}
      testID={testIds.group.creation.device}
    />
  ),
);

/** The first step out of a room: which devices leave. */
export const RoomMoveDeviceSelectionScreen = groupPage('RoomMoveDeviceSelectionScreen', ({ group: room }) => {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  // Neither is used here; both travel on to the target page, which picks the progress page by
  // them.
  const { isDeleting, deviceId } = useSettingsRoute<'RoomMoveDeviceSelectionScreen'>().params;
  const groupId = room.id;
  // Set by beginMove before this page opens. The check comes after the hooks, so their order holds
  // even when the move goes away.
  const task = room.draft.move;
  if (!task) return null;
  return (
    <Screen
      title={t(tk.room.move.title)}
      variant="center-aligned"
      modal={isIOS}
      confirm={{
        label: t(tk.common.next),
        testID: testIds.room.move.next,
        ios: { testID: testIds.header.next },
        disabled: task.uiIsNoneSelected,
        // The chosen devices are confirmed on the task before the target page opens on that same
        // task. The button is disabled while none is selected, so an empty choice can't get this
        // far.
        onPress: () => {
          task.onPressConfirmDevices();
          navigate('RoomMoveTargetSelectionScreen', { groupId, isDeleting, deviceId });
        },
      }}
    >
      <ScreenRowList
        sections={oneSection(room.contents.devices)}
        renderItem={(device) => <RoomMoveDeviceListItem device={device} task={task} />}
        header={<RoomMoveDeviceListHeader task={task} />}
      />
    </Screen>
  );
});
