import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AdvertisedCommand } from '@/link/commands/calculatePayload';
import { helpEntry } from '../help/help';
import { CommandScreenView } from './CommandScreenView';

/** Resets devices whose network is lost. */
export function SettingsResetScreen() {
  const { t } = useTranslation();
  const { title, help } = tk.device_reset;
  return (
    <CommandScreenView
      title={t(title)}
      command={AdvertisedCommand.reset}
      texts={help}
      help={helpEntry(t, tk.help.setup.device_reset, 'ui/reset')}
    />
  );
}
