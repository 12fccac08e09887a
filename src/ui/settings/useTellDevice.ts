import { useState } from 'react';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useAlert } from '../screen/useAlert';

/** What rejects unless the device took it. Anything that tells a failure by its value would pass for success. */
export type Write = () => Promise<void> | Promise<AccessMessage>;

/** Tells a device something, one thing at a time. What it didn't take can be sent again, or given up. */
export function useTellDevice() {
  const { t } = useTranslation();
  const alert = useAlert();
  const [isBusy, setBusy] = useState(false);
  const tell = async (write: Write, onTaken?: () => void): Promise<void> => {
    if (isBusy) return;
    setBusy(true);
    const isTaken = await Promise.resolve(write()).then(
      () => true,
      () => false,
    );
    setBusy(false);
    if (isTaken) {
      onTaken?.();
      return;
    }
    const { error_alert_label, error_description, error_alert_retry } = tk.device.remote;
    alert({
      title: t(error_alert_label),
      message: t(error_description),
      buttons: [
        { text: t(tk.common.cancel), style: 'cancel' },
        { text: t(error_alert_retry), onPress: () => void tell(write, onTaken) },
      ],
    });
  };
  return { isBusy, tell };
}
