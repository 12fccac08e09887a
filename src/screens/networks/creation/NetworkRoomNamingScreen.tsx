/*
 * Edits the name and icon of the draft's newUIRoom, which the room selection sets just before it
 * navigates here. The icon is picked on a further page that writes to the same room, so no result
 * has to be passed back.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { NamingScreen } from '@/ui/naming/NamingScreen';
import { RoomIconButton } from '@/ui/naming/RoomIconButton';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useNetworkStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/** Names a room that isn't among the usual ones. */
export const NetworkRoomNamingScreen = observer(function NetworkRoomNamingScreen() {
  const { t } = useTranslation();
  const { navigate, goBack } = useRootSettingsNavigation();
  const network = useNetworkStore().newNetwork;
  const room = network?.draft.newUIRoom;
  // A room implies a network, so the code below can use the draft without another check.
  if (!room) return null;
  const changeSymbol = () => navigate('NetworkRoomIconSelectionScreen');
  return (
    <NamingScreen
      input={{
        name: room.name,
        onChangeName: (name) => room.onChangeName(name),
        placeholder: t(tk.room.management.name_placeholder),
        icon: <RoomIconButton icon={room.icon} onPress={changeSymbol} accessible={false} />,
        onPressChangeSymbol: changeSymbol,
      }}
      isTaken={!network.draft.uiHasNewGroupUniqueName}
      confirm={{
        label: t(tk.room.create.button_title),
        testID: testIds.room.create,
        ios: { label: t(tk.common.done) },
        onPress: () => {
          // Only confirming adds the room to the draft. Going back without it skips this call.
          network.draft.addUIRoom();
          goBack();
        },
      }}
    />
  );
});
