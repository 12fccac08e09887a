/*
 * Shows one room of the selection with its icon, name and checkbox. The row and its checkbox share
 * one toggle, so a tap on either does the same.
 */
import { observer } from 'mobx-react-lite';
import type { SelectableRoomUIController } from '@/network/networks/SelectableRoomUIController';
import { CardListItem } from '@/ui/lists/CardListItem';
import { ListItemCheckbox } from '@/ui/lists/ListItemCheckbox';
import { testIds } from '@/ui/testIds';
import { RoomListItemIcon } from '../../rooms/RoomListItemIcon';

export const RoomSelectionListItem = observer(function RoomSelectionListItem({
  room,
}: {
  /**
   * The toggle is passed on without its room, so onPressToggle must work without a receiver.
   */
  room: SelectableRoomUIController;
}) {
  return (
    <CardListItem
      testID={testIds.network.create.roomListItem}
      leftDetail={<RoomListItemIcon kind={room.icon} />}
      primary={room.name}
      rightDetail={<ListItemCheckbox value={room.selected} onPress={room.onPressToggle} />}
      onPress={room.onPressToggle}
    />
  );
});
