import { useRef, useState } from 'react';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { NotStoredError } from '@/core/services/NotStoredError';
import { untilDone } from '@/core/services/work';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useAlert } from './useAlert';

/** What rejects unless it was taken. Anything that tells a failure by its value would pass for success. */
export type Write = () => Promise<void> | Promise<AccessMessage>;

/** For a phone without room. */
export const phoneFullTexts = {
  title: tk.device.wallswitch.unsaved.title,
  description: tk.network_manager.create.error.description,
  /** As pages of failures call it. */
  instructions: tk.network_manager.create.error.description,
};

/** Stores something on the phone or in a device, one thing at a time. What failed can be tried again, or given up. */
export function useSave() {
  const { t } = useTranslation();
  const alert = useAlert();
  const isBusy = useRef(false);
  const [isSaving, setSaving] = useState(false);
  const save = async (write: Write, onSaved?: () => void): Promise<void> => {
    if (isBusy.current) return;
    isBusy.current = true;
    setSaving(true);
    try {
      await untilDone<unknown>(write());
    } catch (error) {
      const { error_alert_label, error_description, error_alert_retry } = tk.device.remote;
      const { title, description } =
        error instanceof NotStoredError
          ? phoneFullTexts
          : { title: error_alert_label, description: error_description };
      alert({
        title: t(title),
        message: t(description),
        buttons: [
          { text: t(tk.common.cancel), style: 'cancel' },
          { text: t(error_alert_retry), onPress: () => void save(write, onSaved) },
        ],
      });
      return;
    } finally {
      isBusy.current = false;
      setSaving(false);
    }
    onSaved?.();
  };
  return { isSaving, save };
}
