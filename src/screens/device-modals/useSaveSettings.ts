import { useState } from 'react';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useAlert } from '@/ui/screen/useAlert';

/** What rejects unless the device took it. Anything that tells a failure by its value would pass for success. */
type Write = () => Promise<void> | Promise<AccessMessage>;

/**
 * Tells a device its settings and closes the page. What the device didn't take stays on the page, and can be sent
 * again.
 */
export function useSaveSettings(write: Write): { isSaving: boolean; save: () => void } {
  const { t } = useTranslation();
  const { goBack } = useRootNavigation();
  const alert = useAlert();
  const [isSaving, setSaving] = useState(false);
  const save = async () => {
    setSaving(true);
    const isSaved = await Promise.resolve(write()).then(
      () => true,
      () => false,
    );
    setSaving(false);
    if (isSaved) {
      goBack();
      return;
    }
    const { error_alert_label, error_description, error_alert_retry } = tk.device.remote;
    alert({
      title: t(error_alert_label),
      message: t(error_description),
      buttons: [
        { text: t(tk.common.cancel), style: 'cancel' },
        { text: t(error_alert_retry), onPress: () => void save() },
      ],
    });
  };
  return { isSaving, save: () => void save() };
}
