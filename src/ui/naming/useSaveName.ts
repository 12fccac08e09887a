import { useNavigation } from '@react-navigation/native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useAlert } from '../screen/useAlert';

/** Stores a new name and closes its page. If the phone has no room for it, that says so and stays. */
export function useSaveName(save: () => Promise<boolean> | undefined): () => Promise<void> {
  const { t } = useTranslation();
  const { goBack, isFocused } = useNavigation();
  const alert = useAlert();
  return async () => {
    const isStored = await save();
    if (!isFocused()) return;
    if (isStored) return goBack();
    alert({
      title: t(tk.device.wallswitch.unsaved.title),
      message: t(tk.network_manager.create.error.description),
      buttons: [{ text: t(tk.common.done) }],
    });
  };
}
