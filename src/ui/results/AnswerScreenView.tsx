import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { illustrations } from '../pictures/illustrations';
import { ErrorPlaceholder } from './ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from './ScreenErrorView';

const { waiting, waiting_hint } = tk.provisioning.returning;

/** In place of "not found": the device may be back, but nobody has said yet whether it is the owner's. */
export function AnswerScreenView({ onCloseScreen }: { onCloseScreen: () => void }) {
  const { t } = useTranslation();
  return (
    <ScreenErrorView
      onCloseScreen={onCloseScreen}
      ErrorPlaceholderComponent={
        <ErrorPlaceholder
          title={t(waiting)}
          subtitle={t(waiting_hint)}
          illustration={illustrations.empty.scan}
        />
      }
    />
  );
}
