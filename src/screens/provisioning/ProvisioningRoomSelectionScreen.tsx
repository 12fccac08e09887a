/*
 * Lets people pick a room from the group store or create one, and then starts adding the device.
 * The choice goes to the provision store through onChangeRoom and comes back as uiRoomId, which
 * marks the selected room and, on Android, unlocks the button. Confirming starts the provisioning
 * and opens the page that follows it.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isAndroid, isIOS } from '@/design-system';
import { useRootProvisioningNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { useGroupStore, useProvisionStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { RoomList } from '../rooms/RoomList';
import { useCreateRoomOnTheWay } from '../rooms/useCreateRoom';

/** Gives the chosen device its room, and adds it to the network. */
export const ProvisioningRoomSelectionScreen = observer(function ProvisioningRoomSelectionScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootProvisioningNavigation();
  const provisionStore = useProvisionStore();
  const createRoom = useCreateRoomOnTheWay();
  const groupStore = useGroupStore();
  // Without a group store there are no rooms to show. The hooks stand above, so their order stays
  // the same.
  if (!groupStore) return null;
  const { uiRoomId } = provisionStore;
  const { title, button } = tk.provisioning.v3.room;
  return (
    <Screen
      title={t(title)}
      variant="center-aligned"
      modal={isIOS}
      confirm={{
        label: t(button),
        testID: testIds.provision.start,
        ios: { label: t(tk.common.add), testID: testIds.provision.start },
        // iPhones go on without one: the device gets the network's own.
        disabled: isAndroid && !uiRoomId,
        // Starts before it navigates, since ProvisioningScreen takes its stage from the store's
        // task.
        onPress: () => {
          provisionStore.onPressStartSecureProvisioning();
          navigate('ProvisioningScreen');
        },
      }}
    >
      <RoomList
        rooms={groupStore.roomGroups}
        selectedId={uiRoomId}
        onSelect={({ id }) => provisionStore.onChangeRoom(id)}
        onPressNew={createRoom}
      />
    </Screen>
  );
});
