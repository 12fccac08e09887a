import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useAlert } from './useAlert';

export interface Answers {
  cancel?: () => void;
  ok?: () => void;
}

/** Asks whether a network that is there already is to be replaced. */
export function useAlertDuplicateNetwork() {
  const { t } = useTranslation();
  const alert = useAlert();
  return useCallback(
    ({ cancel, ok }: Answers) =>
      alert({
        icon: 'ui/error',
        title: t(tk.network_import.replace_alert.title),
        message: t(tk.network_import.replace_alert.description),
        buttons: [
          { text: t(tk.common.cancel), style: 'cancel', onPress: cancel },
          { text: t(tk.network_import.replace_alert.replace), style: 'destructive', onPress: ok },
        ],
      }),
    [t, alert],
  );
}
