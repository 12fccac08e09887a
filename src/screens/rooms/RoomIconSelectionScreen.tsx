import { iconOf } from '@/network/groups/GroupModel';
import { ROOM_ICONS } from '@/network/networks/roomIcons';
import { SymbolScreen } from '@/ui/naming/SymbolScreen';
import { groupPage } from '@/ui/navigation/pagesAbout';

export const RoomIconSelectionScreen = groupPage('RoomIconSelectionScreen', ({ group: room }) => (
  <SymbolScreen
    icon={room.uiIcon.source}
    icons={ROOM_ICONS}
    onIconChange={(icon) => room.onChangeRoomIcon(iconOf(icon))}
  />
));
