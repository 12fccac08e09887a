import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { TextKey } from '@/i18n/TextKey';
import { useAlert } from './useAlert';
import { useWithAdminPermissionsCallback } from './useWithAdminPermissionsCallback';

interface Question {
  title: TextKey;
  description: TextKey;
}

/** A press that deletes something, once it is allowed and confirmed. */
export function useAskToDelete({ title, description }: Question, onConfirm: () => void): () => void {
  const { t } = useTranslation();
  const alert = useAlert();
  return useWithAdminPermissionsCallback(() =>
    alert({
      title: t(title),
      message: t(description),
      buttons: [
        { text: t(tk.common.cancel), style: 'cancel' },
        { text: t(tk.common.delete), style: 'destructive', onPress: onConfirm },
      ],
    }),
  );
}
