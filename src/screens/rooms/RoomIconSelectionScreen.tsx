import { observer } from 'mobx-react-lite';
import { iconOf } from '@/network/groups/GroupModel';
import { ROOM_ICONS } from '@/network/networks/roomIcons';
import { SymbolScreen } from '@/ui/naming/SymbolScreen';
import { useGroupSelection } from '@/ui/stores/storeHooks';

export const RoomIconSelectionScreen = observer(function RoomIconSelectionScreen() {
  const room = useGroupSelection();
  return room ? (
    <SymbolScreen
      icon={room.uiIcon.source}
      icons={ROOM_ICONS}
      onIconChange={(icon) => room.onChangeRoomIcon(iconOf(icon))}
    />
  ) : null;
});
