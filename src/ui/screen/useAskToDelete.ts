import { tk } from '@/core/translation';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import { useActiveNetwork } from '../stores/storeHooks';
import { useAlert } from './useAlert';
import { useSave } from './useSave';
import { useWithAdminPermissionsCallback } from './useWithAdminPermissionsCallback';

interface Question {
  title: TranslatedText;
  message: TranslatedText;
  /** "Delete" unless told otherwise. */
  confirm?: TranslatedText;
  testID?: string;
}

/**
 * A press that deletes something, once it is allowed and confirmed. Nothing begins that the phone couldn't note: `note`
 * stores what is wanted, if there is more to it than what the network holds already.
 */
export function useAskToDelete(
  { title, message, confirm, testID }: Question,
  onConfirm: () => void,
  note?: () => Promise<void>,
): () => void {
  const { t } = useTranslation();
  const alert = useAlert();
  const { save } = useSave();
  const network = useActiveNetwork();
  const store = note ?? (network && (() => network.store()));
  const begin = () => (store ? void save(store, onConfirm) : onConfirm());
  return useWithAdminPermissionsCallback(() =>
    alert({
      title,
      message,
      buttons: [
        { text: t(tk.common.cancel), style: 'cancel' },
        { text: confirm ?? t(tk.common.delete), style: 'destructive', testID, onPress: begin },
      ],
    }),
  );
}
