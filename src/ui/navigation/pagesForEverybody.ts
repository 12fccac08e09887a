import type { GroupFlowRoutes } from '@/screens/groups/routes';
import type { SceneFlowRoutes } from '@/screens/scenes/routes';
import type { ScheduleFlowRoutes } from '@/screens/schedules/routes';
import type { SettingsFlowRoutes } from '@/screens/settings/routes';
import type { RootRoutes } from './RootRoutes';

/** What a locked app shows: the home, whatever controls it, help, and the way to unlock it. */
const pages: readonly (
  | keyof RootRoutes
  | keyof SettingsFlowRoutes
  | keyof GroupFlowRoutes
  | keyof SceneFlowRoutes
  | keyof ScheduleFlowRoutes
)[] = [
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
  // Each page of these flows has a lock of its own. Anybody may finish what somebody with the PIN has begun.
  'RootGroupScreen',
  'GroupLoadingEditScreen',
  'RootSceneScreen',
  'SceneLoadingScreen',
  'RootScheduleScreen',
  'ScheduleProgressScreen',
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
