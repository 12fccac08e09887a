import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { NetworkNameScreen } from './NetworkNameScreen';

export const NetworkRenamingScreen = observer(function NetworkRenamingScreen() {
  const { t } = useTranslation();
  const { goBack } = useRootSettingsNavigation();
  const network = useActiveNetwork();
  return (
    <NetworkNameScreen
      network={network}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.network.edit.name,
        onPress: async () => {
          await network?.draft.onPressSaveName();
          goBack();
        },
      }}
    />
  );
});
