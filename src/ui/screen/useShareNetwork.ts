import { useCallback, useRef } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useAlert } from './useAlert';

/** Runs what shares a network, and says so if it fails. Phones have one sheet for it: a second press finds it open. */
export function useShareNetwork(): (share: () => Promise<void>) => Promise<void> {
  const { t } = useTranslation();
  const alert = useAlert();
  const isSharing = useRef(false);
  return useCallback(
    async (share) => {
      if (isSharing.current) return;
      isSharing.current = true;
      try {
        await share();
      } catch {
        const { title, description } = tk.network_manager.share_error;
        alert({ title: t(title), message: t(description), buttons: [{ text: t(tk.common.done) }] });
      }
      isSharing.current = false;
    },
    [t, alert],
  );
}
