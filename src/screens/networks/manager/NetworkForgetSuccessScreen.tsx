/*
 * Tells the user that a network was forgotten and then leads on to the network manager.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ResetActionNetworkManager } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';

export function NetworkForgetSuccessScreen() {
  const { t } = useTranslation();
  const { dispatch } = useRootNavigation();
  // Serves the button and the way back alike, so both leave through the same reset.
  const finish = () => dispatch(ResetActionNetworkManager());
  return (
    <ScreenSuccessView
      title={t(tk.common.success)}
      subtitle={t(tk.network_settings.forget.success)}
      onPressSuccess={finish}
      onBack={finish}
    />
  );
}
