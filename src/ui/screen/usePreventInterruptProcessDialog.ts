import { useCallback, useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useDialogs } from '@/design-system';
import { useAlert } from './useAlert';

/** Asks for patience while work is under way. `hideWhen` the work ends, the alert goes by itself. */
export function usePreventInterruptProcessDialog(
  title: string,
  message: string,
  hideWhen: boolean,
): () => void {
  const { t } = useTranslation();
  const alert = useAlert();
  const dialogs = useDialogs();
  useEffect(() => {
    if (hideWhen) dialogs.hideAll();
  }, [hideWhen, dialogs]);
  return useCallback(
    () => alert({ title, message, buttons: [{ text: t(tk.common.continue), style: 'cancel' }] }),
    [alert, title, message, t],
  );
}
