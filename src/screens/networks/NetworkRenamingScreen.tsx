import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useSaveName } from '@/ui/naming/useSaveName';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { NetworkNameScreen } from './NetworkNameScreen';

export const NetworkRenamingScreen = observer(function NetworkRenamingScreen() {
  const { t } = useTranslation();
  const network = useActiveNetwork();
  return (
    <NetworkNameScreen
      network={network}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.network.edit.name,
        onPress: useSaveName(() => network?.draft.onPressSaveName()),
      }}
    />
  );
});
