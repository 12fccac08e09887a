import { tk } from '@/core/translation';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import { AdvertisedCommand } from '@/link/commands/calculatePayload';
import { useAlert } from '@/ui/screen/useAlert';
import { helpEntry } from '../help/help';
import { CommandScreenView } from './CommandScreenView';

/** Resets devices whose network is lost. */
export function SettingsResetScreen() {
  const { t } = useTranslation();
  const alert = useAlert();
  const { title, help, question } = tk.device_reset;
  const ask = (deviceName: TranslatedText, reset: () => void) =>
    alert({
      title: t(question.title, { deviceName }),
      message: t(question.text),
      buttons: [
        { text: t(tk.common.cancel), style: 'cancel' },
        { text: t(tk.common.reset), style: 'destructive', onPress: reset },
      ],
    });
  return (
    <CommandScreenView
      title={t(title)}
      command={AdvertisedCommand.reset}
      texts={help}
      help={helpEntry(t, tk.help.setup.device_reset, 'ui/reset')}
      ask={ask}
    />
  );
}
