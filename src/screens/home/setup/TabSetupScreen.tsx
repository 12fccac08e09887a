import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { TabScreen } from '../TabScreen';
import { TabSetupViewController } from './TabSetupViewController';

/** What an installer has done so far, and what is left to do. */
export const TabSetup = observer(function TabSetupScreen() {
  const { t } = useTranslation();
  const network = useActiveNetwork();
  return (
    <TabScreen title={t(tk.home.tabs_title.project)}>
      {network ? <TabSetupViewController network={network} /> : null}
    </TabScreen>
  );
});
