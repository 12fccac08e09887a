import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';

export function NetworkImportSuccessScreenView({ onCloseScreen }: { onCloseScreen: () => void }) {
  const { t } = useTranslation();
  return (
    <ScreenSuccessView
      title={t(tk.common.success)}
      subtitle={t(tk.network_import.import.success_description)}
      onPressSuccess={onCloseScreen}
      onBack={onCloseScreen}
    />
  );
}
