/*
 * Renames the active network on the shared naming page. Typing changes the name in the network's
 * draft, and confirming runs onPressSaveName through the save hook, which also gets goBack.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useForget } from '@/ui/screen/useForget';
import { useSave } from '@/ui/screen/useSave';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { NetworkNameScreen } from './NetworkNameScreen';

export const NetworkRenamingScreen = observer(function NetworkRenamingScreen() {
  const { t } = useTranslation();
  const { goBack } = useRootSettingsNavigation();
  const network = useActiveNetwork();
  // The function is passed without its draft, so resetUIName must work without a receiver. With no
  // active network the hook gets undefined.
  useForget(network?.draft.resetUIName);
  const { save } = useSave();
  return (
    <NetworkNameScreen
      network={network}
      title={t(tk.network_settings.input.name_label)}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.network.edit.name,
        ios: { label: t(tk.common.done) },
        // NetworkNameScreen renders nothing for a null network, so the check mostly serves the
        // types.
        onPress: () => network && void save(() => network.draft.onPressSaveName(), goBack),
      }}
    />
  );
});
