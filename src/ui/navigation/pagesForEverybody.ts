import type { SettingsFlowRoutes } from '@/screens/settings/routes';
import type { RootRoutes } from './RootRoutes';

/** What a locked app shows: the home, whatever controls it, help, and the way to unlock it. */
const pages: readonly (keyof RootRoutes | keyof SettingsFlowRoutes)[] = [
  'Root',
  'FatalErrorScreen',
  'OnboardingScreen',
  'NetworkManagerScreen',
  'NetworkForgetSuccessScreen',
  // It asks for the PIN by itself.
  'LaunchImportLoadingScreen',
  'DeviceScreen',
  'DeviceScreenModal',
  'UnconfiguredDeviceScreen',
  'DeviceControlTunableScreen',
  'DeviceControlHSLScreen',
  'DeviceControlColorRunScreen',
  'BatteryLevelCheckScreen',
  'GroupScreen',
  'GroupControlTunableScreen',
  'GroupControlColorScreen',
  'GroupControlColorRunScreen',
  'SceneScreen',
  'ScheduleScreen',
  'RootSettingsScreen',
  'SettingsScreen',
  'SettingsAdminScreen',
  'SettingsAdminInfoScreen',
  'HelpScreen',
  'HelpDetailScreen',
  'AboutScreen',
  'AboutPrivacyScreen',
  'AboutLegalScreen',
  'ChangelogScreen',
];

const names = new Set<string>(pages);

export const isForEverybody = (page: string): boolean => names.has(page);
