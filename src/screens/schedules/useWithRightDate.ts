import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useAlert } from '@/ui/screen/useAlert';
import { useScheduleStore } from '@/ui/stores/storeHooks';

/** Lets an action pass that plans something, unless the phone has lost its date. */
export function useWithRightDate(): (action: () => void) => void {
  const { t } = useTranslation();
  const alert = useAlert();
  const { clock } = useScheduleStore();
  return (action) => {
    const { title, description } = tk.schedule.wrong_date;
    if (clock.isDateWrong)
      alert({ title: t(title), message: t(description), buttons: [{ text: t(tk.common.done) }] });
    else action();
  };
}
