import { GENERIC_TYPE } from '@/catalogue/genericType';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AdvertisedCommand } from '@/link/commands/calculatePayload';
import { hasFirmwareFor } from '@/mesh/nodes/firmwareNeeds';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { helpEntry } from '../help/help';
import { CommandScreenView } from './CommandScreenView';

/** Lets devices wait for new firmware, and opens the page that has it. */
export function SettingsOtaScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const { title, help } = tk.advanced_settings.ota;
  return (
    <CommandScreenView
      title={t(title)}
      command={AdvertisedCommand.updateMode}
      texts={help}
      // Some tell their type only once they wait for firmware.
      isFor={(type) => type === GENERIC_TYPE || hasFirmwareFor(type)}
      help={helpEntry(t, tk.help.setup.device_ota, 'ui/installUpdate')}
      onSent={() => navigate('RootOTAScreen')}
    />
  );
}
