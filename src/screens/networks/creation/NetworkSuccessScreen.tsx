import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';

/** The network is there. What is left of its creation can't be gone back to. */
export function NetworkSuccessScreen() {
  const { t } = useTranslation();
  const { dispatch } = useRootNavigation();
  const finish = () => dispatch(ResetAction('TabSetup'));
  return (
    <ScreenSuccessView
      title={t(tk.common.success)}
      subtitle={t(tk.network_manager.create.success_description)}
      onPressSuccess={finish}
      onBack={finish}
    />
  );
}
