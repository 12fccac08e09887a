import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useAlert } from './useAlert';

/** Runs what shares a network, and says so if it fails. */
export function useShareNetwork(): (share: () => Promise<void>) => Promise<void> {
  const { t } = useTranslation();
  const alert = useAlert();
  return useCallback(
    (share) =>
      share().catch(() => {
        const { title, description } = tk.network_manager.share_error;
        alert({ title: t(title), message: t(description), buttons: [{ text: t(tk.common.done) }] });
      }),
    [t, alert],
  );
}
