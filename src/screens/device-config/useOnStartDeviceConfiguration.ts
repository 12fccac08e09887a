import { tk } from '@/core/translation';
import { listText } from '@/core/translation/listText';
import { useTranslation } from '@/core/translation/translations';
import type { Device } from '@/devices/model/Device';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useAlert } from '@/ui/screen/useAlert';
import { useConfigureDevice } from './useConfigureDevice';

/** Gives a box the ports that its page shows. Devices that have none of them any more leave the network. */
export function useOnStartDeviceConfiguration(device: Device | null): () => void {
  const { t } = useTranslation();
  const alert = useAlert();
  const { isFocused } = useRootNavigation();
  const configure = useConfigureDevice();
  return () => {
    const plan = device?.box.portPlan;
    // A second press finds the page covered: the box can be rewritten once at a time.
    if (!plan || !isFocused()) return;
    const start = () => configure(device, plan.asBoxConfiguration());
    const { partsToRemove } = device.box;
    if (partsToRemove.length === 0) return start();
    const { title, text } = tk.device_config.removal;
    alert({
      title: t(title),
      message: t(text, { names: listText(partsToRemove.map(({ name }) => name)) }),
      buttons: [
        { text: t(tk.common.cancel), style: 'cancel' },
        { text: t(tk.common.delete), style: 'destructive', onPress: start },
      ],
    });
  };
}
