/*
 * Lets people keep or change the suggested name of the device before they choose a room. The text
 * lives in the provision store: typing goes there through onChangeName, and the field and the
 * warning about a taken name are read back from it.
 */
import { observer } from 'mobx-react-lite';
import { getLocalizedDeviceDefaultName } from '@/catalogue/typeName';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { NamingScreen } from '@/ui/naming/NamingScreen';
import { useRootProvisioningNavigation } from '@/ui/navigation/useRootNavigation';
import { useProvisionStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/** Names the chosen device. It has a name already that nobody has to change. */
export const ProvisioningNamingScreen = observer(function ProvisioningNamingScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootProvisioningNavigation();
  const { uiDeviceName, uiHasUniqueName, onChangeName, autoProvisioningAndBindingTask } = useProvisionStore();
  const { placeholder, unique_warning_label } = tk.provisioning.v3.naming;
  // Turns null into undefined, too. The type serves the placeholder alone, not the name in the
  // field.
  const type = autoProvisioningAndBindingTask?.ctx.node.type ?? undefined;
  return (
    <NamingScreen
      input={{
        name: uiDeviceName,
        onChangeName,
        placeholder: t(placeholder, { deviceDefaultName: getLocalizedDeviceDefaultName(type, t) }),
        // Whoever just types replaces the suggestion.
        selectTextOnFocus: true,
      }}
      isTaken={!uiHasUniqueName}
      takenText={t(unique_warning_label)}
      confirm={{
        label: t(tk.common.next),
        testID: testIds.provision.start,
        // No parameters are passed on, as the name stays in the store.
        onPress: () => navigate('ProvisioningRoomSelectionScreen'),
      }}
    />
  );
});
