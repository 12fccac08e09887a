import type { AppSettings } from '@/core/app-settings/appSettings';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import { asTranslatedText } from '@/core/translation/TranslatedText';
import type { IconKind } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import { testIds } from '@/ui/testIds';

export type SettingsAction =
  'gateway' | 'network' | 'expert' | 'test' | 'demo' | 'log' | 'appearance' | 'help' | 'about';

export interface SettingsEntry {
  action: SettingsAction;
  icon: IconKind;
  text: TextKey | { plain: TranslatedText };
  testID?: string;
}

interface SettingsState {
  hasNetwork: boolean;
  hasGateway: boolean;
  isLocked: boolean;
  isDebugMode: boolean;
  isDemoModusAvailable: boolean;
  appMode: AppSettings['appMode'];
}

const { item, section } = tk.settings;

/** What the settings offer, in blocks. A locked app keeps to itself what only administrators may change. */
export function settingsBlocks(state: SettingsState): SettingsEntry[][] {
  const { hasNetwork, isLocked } = state;
  const network: (SettingsEntry | false)[] = [
    state.hasGateway && {
      action: 'gateway',
      icon: 'devices/meshGateway',
      text: tk.data.device_name.gateway,
    },
    {
      action: 'network',
      icon: 'ui/details',
      text: item.network_settings,
      testID: testIds.settings.networkManager,
    },
    state.appMode === 'project' && {
      action: 'expert',
      icon: 'ui/configuration',
      text: item.expert,
      testID: testIds.settings.expert.button,
    },
  ];
  const debug: (SettingsEntry | false)[] = [
    { action: 'test', icon: 'ui/app', text: { plain: asTranslatedText('Test Screen') } },
    state.isDemoModusAvailable && {
      action: 'demo',
      icon: 'ui/cloud',
      text: item.demo,
      testID: testIds.settings.demoMode,
    },
    { action: 'log', icon: 'ui/folder', text: item.debug, testID: testIds.settings.version.button },
  ];
  const appearance: SettingsEntry[] = [
    {
      action: 'appearance',
      icon: 'modules/color',
      text: item.appearance,
      testID: testIds.settings.appearance,
    },
  ];
  const information: SettingsEntry[] = [
    { action: 'help', icon: 'ui/help', text: item.help, testID: testIds.settings.help.button },
    { action: 'about', icon: 'ui/information', text: section.about },
  ];
  const blocks = [
    hasNetwork && !isLocked && network,
    hasNetwork && !isLocked && state.isDebugMode && debug,
    !isLocked && appearance,
    information,
  ];
  return blocks.flatMap((block) => (block ? [block.filter((entry) => entry !== false)] : []));
}
