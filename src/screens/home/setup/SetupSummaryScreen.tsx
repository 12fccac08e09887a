import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Screen } from '@/ui/screen/Screen';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { SetupSummaryViewController } from './SetupSummaryViewController';

/** The devices by what they are, in the whole network or in one room. */
export const SetupSummaryScreen = observer(function SetupSummaryScreen() {
  const { t } = useTranslation();
  const network = useActiveNetwork();
  const setup = network?.deviceStore.setupUIController;
  useEffect(() => () => setup?.setSelectedRoom(null), [setup]);
  return (
    <Screen title={t(tk.setup.summary.title)} variant="center-aligned">
      {network ? <SetupSummaryViewController network={network} /> : null}
    </Screen>
  );
});
