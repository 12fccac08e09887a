import { tk } from '@/core/translation';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import type { Device } from '@/devices/model/Device';
import { testIds } from '../testIds';
import { useAskToDelete } from './useAskToDelete';
import { useLostSwitches } from './useLostSwitches';

/** A press that gives up a device out of reach. It stays a member that no app knows, which people have to hear first. */
export function useAskToForget(
  type: TranslatedText,
  device: Device | undefined,
  onConfirm: () => void,
): () => void {
  const { t } = useTranslation();
  const { title, text, confirm } = tk.device_settings.forget_popup;
  return useAskToDelete(
    {
      title: t(title, { type }),
      message: useLostSwitches(t(text), device),
      confirm: t(confirm),
      testID: testIds.device.actions.forget.confirm,
    },
    onConfirm,
  );
}
