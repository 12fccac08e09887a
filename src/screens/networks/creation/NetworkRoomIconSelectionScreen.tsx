/*
 * Lets the user pick an icon for the room that is being made. The choice goes into newUIRoom,
 * which the naming page shows too.
 */
import { observer } from 'mobx-react-lite';
import { ROOM_ICONS } from '@/network/networks/roomIcons';
import { SymbolScreen } from '@/ui/naming/SymbolScreen';
import { useNetworkStore } from '@/ui/stores/storeHooks';

export const NetworkRoomIconSelectionScreen = observer(function NetworkRoomIconSelectionScreen() {
  const room = useNetworkStore().newNetwork?.draft.newUIRoom;
  return room ? (
    <SymbolScreen icon={room.icon} icons={ROOM_ICONS} onIconChange={(icon) => room.onChangeIcon(icon)} />
  ) : null;
});
