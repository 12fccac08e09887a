import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { UnlockScreenView } from './UnlockScreenView';

/** Stands for any page that sets the home up, while the app is locked. */
export function LockedPage() {
  const { t } = useTranslation();
  return <UnlockScreenView title={t(tk.admin.settings.pin.unlock.title)} />;
}
