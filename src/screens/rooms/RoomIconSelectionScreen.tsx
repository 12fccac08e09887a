/*
 * Lets the person pick a symbol from ROOM_ICONS; the choice is written to the room's draft, from
 * which the current icon is read.
 */
import { iconOf } from '@/network/groups/Group';
import { ROOM_ICONS } from '@/network/networks/roomIcons';
import { SymbolScreen } from '@/ui/naming/SymbolScreen';
import { groupPage } from '@/ui/navigation/pagesAbout';

export const RoomIconSelectionScreen = groupPage('RoomIconSelectionScreen', ({ group: room }) => (
  <SymbolScreen
    icon={room.draft.uiIcon.source}
    icons={ROOM_ICONS}
    onIconChange={(icon) => room.draft.onChangeRoomIcon(iconOf(icon))}
  />
));
