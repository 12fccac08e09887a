import { useDisableTimerForScreen } from '@/core/services/IdleService';
import { useWork } from '@/core/services/work';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { TextKey } from '@/i18n/TextKey';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useLeaveGuard } from '@/ui/navigation/useLeaveGuard';
import { usePreventInterruptProcessDialog } from '@/ui/screen/usePreventInterruptProcessDialog';

/** Keeps the phone awake, and people on the page, while a device is written to. */
export function useStayDuringUpdate(
  isAtWork: boolean,
  { title, description }: Readonly<Record<'title' | 'description', TextKey>> = tk.provisioning.loading
    .abort_alert,
): void {
  const { t } = useTranslation();
  const askForPatience = usePreventInterruptProcessDialog(t(title), t(description), !isAtWork);
  useLeaveGuard(isAtWork ? askForPatience : undefined);
  useDisableBackGestureForScreen();
  useDisableTimerForScreen();
  useWork(isAtWork);
}
