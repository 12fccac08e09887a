import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isAndroid } from '@/design-system';
import { useAlert } from '@/ui/screen/useAlert';
import { useBleAdapterStore, useNetworkStore } from '@/ui/stores/storeHooks';

/** Lets an action pass that talks to devices, or says what is switched off. Demo networks need no radio. */
export function useBleCheck<Arguments extends unknown[]>(
  action: (...args: Arguments) => unknown,
): (...args: Arguments) => void {
  const { t } = useTranslation();
  const alert = useAlert();
  const bleAdapterStore = useBleAdapterStore();
  const networkStore = useNetworkStore();
  return useCallback(
    (...args) => {
      if (networkStore.networkActive?.isDemoModus || bleAdapterStore.isBleAvailable) {
        action(...args);
        return;
      }
      const { no_ble, ble } = tk.alert;
      alert({
        title: t(no_ble.title),
        message: t(no_ble.message),
        buttons: isAndroid
          ? [
              { text: t(tk.common.cancel), style: 'cancel' },
              { text: t(ble.settings), onPress: () => bleAdapterStore.enableAdapter() },
            ]
          : undefined,
        options: { cancelable: true },
      });
    },
    [action, alert, bleAdapterStore, networkStore, t],
  );
}
