/*
 * Returns a function that shows an alert with a cancel button and a destructive one. Only the
 * second runs the given disconnect.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { useAlert } from '@/ui/screen/useAlert';

/** Asks before a sensor, or a channel of a remote, controls nothing any more. */
export function useAskToDisconnect(): (module: DeviceModule, disconnect: () => void) => void {
  const { t } = useTranslation();
  const alert = useAlert();
  const { device_module } = tk.alert;
  return ({ device }, disconnect) => {
    // A device without controls counts as having one module: 1 > 1 is false, so it gets the reset
    // title. Four modules give the remote title.
    const isOneOfMany = (device.controls?.modules.length ?? 1) > 1;
    alert({
      title: t(isOneOfMany ? device_module.remote.title : tk.device.furnitureSwitch.reset),
      message: t(device_module.description),
      buttons: [
        { text: t(tk.common.cancel), style: 'cancel' },
        { text: t(tk.common.disconnect), style: 'destructive', onPress: disconnect },
      ],
    });
  };
}
