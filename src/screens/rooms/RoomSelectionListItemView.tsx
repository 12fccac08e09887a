/*
 * Draws a room as a row that can be selected. The icon and name come from the room, and the
 * remaining props, selected among them, are spread last, so a leftDetail or primary from the
 * caller wins.
 */
import { observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { SelectableListItem, type SelectableListItemProps } from '@/ui/lists/SelectableListItem';
import { RoomListItemIcon } from './RoomListItemIcon';

/**
 * onSelect is left out because the required onPress is handed to the row in its place.
 */
interface RoomSelectionListItemProps extends Omit<Partial<SelectableListItemProps>, 'onPress' | 'onSelect'> {
  room: Group;
  selected: boolean;
  onPress: () => void;
}

/** One of several rooms of which one is chosen. */
export const RoomSelectionListItemView = observerFC<RoomSelectionListItemProps>(
  'RoomSelectionListItemView',
  ({ room, onPress, ...rowProps }) => (
    <SelectableListItem
      leftDetail={<RoomListItemIcon kind={room.icon.source} />}
      primary={room.uiNameLabel}
      onSelect={onPress}
      {...rowProps}
    />
  ),
);
