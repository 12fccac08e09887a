import { tk } from '@/core/translation';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import { useAlert } from './useAlert';
import { useWithAdminPermissionsCallback } from './useWithAdminPermissionsCallback';

interface Question {
  title: TranslatedText;
  message: TranslatedText;
  /** "Delete" unless told otherwise. */
  confirm?: TranslatedText;
  testID?: string;
}

/** A press that deletes something, once it is allowed and confirmed. */
export function useAskToDelete(
  { title, message, confirm, testID }: Question,
  onConfirm: () => void,
): () => void {
  const { t } = useTranslation();
  const alert = useAlert();
  return useWithAdminPermissionsCallback(() =>
    alert({
      title,
      message,
      buttons: [
        { text: t(tk.common.cancel), style: 'cancel' },
        { text: confirm ?? t(tk.common.delete), style: 'destructive', testID, onPress: onConfirm },
      ],
    }),
  );
}
