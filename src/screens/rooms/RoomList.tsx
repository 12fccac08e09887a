/*
 * Lists rooms with one marked as selected and a button for a new one as the footer. The selection
 * belongs to the caller: a press only reports the room, and the mark moves when a new selectedId
 * comes in.
 */
import { observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { NewRoomButton } from './NewRoomButton';
import { RoomSelectionListItemView } from './RoomSelectionListItemView';

interface RoomListProps {
  rooms: readonly Group[];
  /**
   * Also given to the list as extraData, so rows render again when only the selection changes.
   */
  selectedId: string | null | undefined;
  onSelect: (room: Group) => void;
  onPressNew: () => void;
}

/** The rooms of which one is chosen, and below them the way to another. */
export const RoomList = observerFC<RoomListProps>(
  'RoomList',
  ({ rooms, selectedId, onSelect, onPressNew }) => (
    <ScreenFlatCustomList
      data={rooms}
      extraData={selectedId}
      renderItem={({ item }) => (
        <RoomSelectionListItemView
          room={item}
          selected={item.id === selectedId}
          onPress={() => onSelect(item)}
        />
      )}
      ListFooterComponent={<NewRoomButton onPress={onPressNew} />}
    />
  ),
);
