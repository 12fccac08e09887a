import { observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { ListItemLeadingButton } from '@/ui/device-icons/ListItemLeadingButton';
import { CARD_TILE_STYLE } from '@/ui/layout/rowLayout';
import { CardListItem } from '@/ui/lists/CardListItem';

/** The room whose devices are updated. */
export const RoomRow = observerFC<{ room: Group }>('RoomRow', ({ room }) => (
  <CardListItem
    inactive
    enabled={false}
    primary={room.uiNameLabel}
    leftDetail={<ListItemLeadingButton icon={room.iconType} enabled={false} style={CARD_TILE_STYLE} />}
  />
));
