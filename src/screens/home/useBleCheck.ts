import { when } from 'mobx';
import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { links } from '@/platform/links';
import { bluetoothSwitchLabel } from '@/ui/feedback/bluetoothSwitchLabel';
import { useAlert } from '@/ui/screen/useAlert';
import { useStores } from '@/ui/stores/StoreContext';
import { useBleAdapterStore, useNetworkStore } from '@/ui/stores/storeHooks';

/** Lets an action pass that talks to devices, or says what is switched off. Demo networks need no radio. */
export function useBleCheck<Arguments extends unknown[]>(
  action: (...args: Arguments) => unknown,
): (...args: Arguments) => void {
  const { t } = useTranslation();
  const alert = useAlert();
  const bleAdapterStore = useBleAdapterStore();
  const networkStore = useNetworkStore();
  const { permissionsStore } = useStores();
  return useCallback(
    (...args) => {
      if (networkStore.networkActive?.isDemoModus || bleAdapterStore.isBleAvailable) {
        action(...args);
        return;
      }
      // Android lets only those ask for Bluetooth who may use it.
      const enableAdapter = async () => {
        const wasAsked = permissionsStore.didAskForBlePermissionsOnce;
        if (await permissionsStore.requestBlePermissions()) await bleAdapterStore.enableAdapter();
        else if (wasAsked) await links.openAppSettings();
      };
      const { no_ble, location } = tk.alert;
      const missing = bleAdapterStore.isLocationEnabled
        ? {
            ...no_ble,
            label: bluetoothSwitchLabel,
            onPress: enableAdapter,
            isThere: () => bleAdapterStore.isAdapterEnabled,
          }
        : {
            title: location.title,
            message: tk.permissions.location.description,
            label: location.settings,
            onPress: () => bleAdapterStore.enableLocation(),
            isThere: () => bleAdapterStore.isLocationEnabled,
          };
      const close = alert({
        title: t(missing.title),
        message: t(missing.message),
        buttons: [
          { text: t(tk.common.cancel), style: 'cancel' },
          { text: t(missing.label), onPress: missing.onPress },
        ],
        options: { cancelable: true },
      });
      // People also switch it on outside the app.
      when(missing.isThere, close);
    },
    [action, alert, bleAdapterStore, networkStore, permissionsStore, t],
  );
}
