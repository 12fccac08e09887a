/*
 * Asks for the name of the network that is being created. Typing goes straight into the draft of
 * newNetwork.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useNetworkStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { NetworkNameScreen } from '../NetworkNameScreen';

/** The first step to a new network. */
export const NetworkNamingScreen = observer(function NetworkNamingScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  return (
    <NetworkNameScreen
      network={useNetworkStore().newNetwork}
      confirm={{
        label: t(tk.common.next),
        testID: testIds.network.create.next,
        // Nothing is saved or passed along here: the room selection reads the same newNetwork from
        // the store, and saves its draft when confirmed.
        onPress: () => navigate('NetworkRoomSelectionScreen'),
      }}
    />
  );
});
