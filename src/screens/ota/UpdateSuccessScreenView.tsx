import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { illustrations } from '@/ui/pictures/illustrations';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';

/** The device has its new firmware. */
export function UpdateSuccessScreenView({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const { title, description } = tk.device_update.success;
  return (
    <ScreenSuccessView
      illustration={illustrations.update.upToDate}
      title={t(title)}
      subtitle={t(description)}
      onPressSuccess={onClose}
      onBack={onClose}
    />
  );
}
