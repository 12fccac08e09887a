import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useAlert } from './useAlert';
import type { Answers } from './useAlertDuplicateNetwork';

/** Asks whether devices are to be told now how they come back after a power cut. */
export function useAlertUpdatePowerSettings() {
  const { t } = useTranslation();
  const alert = useAlert();
  return useCallback(
    ({ cancel, ok }: Answers) =>
      alert({
        title: t(tk.power_settings.alert.title),
        message: t(tk.power_settings.alert.description),
        buttons: [
          { text: t(tk.power_settings.alert.later), style: 'cancel', onPress: cancel },
          { text: t(tk.power_settings.alert.now), onPress: ok },
        ],
      }),
    [t, alert],
  );
}
