/*
 * Joins the page tables of the screen folders into the one from which RootScreen builds its stack.
 * Keys are page names, so a name has to be unique across all the tables. Pages inside a nested
 * flow are not spread here by their own table: RoomNamingScreen, for one, is reached through
 * RootSettingsScreen.
 */
import { cloudPages } from '@/screens/cloud/routes';
import { debugPages } from '@/screens/debug/routes';
import { devicePages } from '@/screens/device/routes';
import { deviceConfigPages } from '@/screens/device-config/routes';
import { deviceModalPages } from '@/screens/device-modals/routes';
import { enoceanPages } from '@/screens/enocean/routes';
import { gatewayPages } from '@/screens/gateway/routes';
import { groupPages } from '@/screens/groups/routes';
import { homePages } from '@/screens/home/routes';
import { migrationPages } from '@/screens/migration/routes';
import { networkPages } from '@/screens/networks/routes';
import { onboardingPages } from '@/screens/onboarding/routes';
import { otaPages } from '@/screens/ota/routes';
import { provisioningPages } from '@/screens/provisioning/routes';
import { scenePages } from '@/screens/scenes/routes';
import { schedulePages } from '@/screens/schedules/routes';
import { settingsPages } from '@/screens/settings/routes';
import { storyPages } from '@/screens/stories/routes';
import { switchConfigPages } from '@/screens/switch-config/routes';
import type { Pages } from '@/ui/navigation/Pages';
import type { RootRoutes } from '@/ui/navigation/RootRoutes';
import { fatalErrorPages } from './routes';

/**
 * Later spreads win without a word: if settingsPages held a FatalErrorScreen too, it would replace
 * the one from fatalErrorPages. A table that is imported but not spread adds no page to the stack.
 */
export const rootPages: Pages<RootRoutes> = {
  ...homePages,
  ...fatalErrorPages,
  ...onboardingPages,
  ...networkPages,
  ...devicePages,
  ...deviceModalPages,
  ...switchConfigPages,
  ...deviceConfigPages,
  ...groupPages,
  ...scenePages,
  ...schedulePages,
  ...provisioningPages,
  ...otaPages,
  ...migrationPages,
  ...enoceanPages,
  ...cloudPages,
  ...gatewayPages,
  ...debugPages,
  ...storyPages,
  ...settingsPages,
};
