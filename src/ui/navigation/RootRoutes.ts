/*
 * Merges the route tables of the flows into one type and derives from it what is needed to open a
 * page. There are only types here, so the imports are gone at run time and cause no import cycles
 * with the screens. As the tables are intersected, a name that two flows declare has to satisfy
 * the params of both.
 */
import type { CloudRoutes } from '@/screens/cloud/routes';
import type { DebugRoutes } from '@/screens/debug/routes';
import type { DeviceRoutes } from '@/screens/device/routes';
import type { DeviceConfigRoutes } from '@/screens/device-config/routes';
import type { DeviceModalRoutes } from '@/screens/device-modals/routes';
import type { EnoceanRoutes } from '@/screens/enocean/routes';
import type { GatewayRoutes } from '@/screens/gateway/routes';
import type { GroupRoutes } from '@/screens/groups/routes';
import type { HomeRoutes } from '@/screens/home/routes';
import type { MigrationRoutes } from '@/screens/migration/routes';
import type { NetworkRoutes } from '@/screens/networks/routes';
import type { OnboardingRoutes } from '@/screens/onboarding/routes';
import type { OtaRoutes } from '@/screens/ota/routes';
import type { ProvisioningRoutes } from '@/screens/provisioning/routes';
import type { FatalErrorRoutes } from '@/screens/root/routes';
import type { SceneRoutes } from '@/screens/scenes/routes';
import type { ScheduleRoutes } from '@/screens/schedules/routes';
import type { SettingsRoutes } from '@/screens/settings/routes';
import type { StoryRoutes } from '@/screens/stories/routes';
import type { SwitchConfigRoutes } from '@/screens/switch-config/routes';

/** Every page that the app's outermost stack holds, with what it takes. Each flow declares its own. */
export type RootRoutes = HomeRoutes &
  FatalErrorRoutes &
  OnboardingRoutes &
  NetworkRoutes &
  DeviceRoutes &
  DeviceModalRoutes &
  SwitchConfigRoutes &
  DeviceConfigRoutes &
  GroupRoutes &
  SceneRoutes &
  ScheduleRoutes &
  ProvisioningRoutes &
  OtaRoutes &
  MigrationRoutes &
  EnoceanRoutes &
  CloudRoutes &
  GatewayRoutes &
  DebugRoutes &
  StoryRoutes &
  SettingsRoutes;

/** A page to open: its name, and its params where it takes some. */
export type RouteDescriptor = {
  /**
   * Asks whether a route's params may be `undefined`. A route typed `undefined` or `FlowParams<…>`
   * can be opened by its name alone, while one typed `{ groupId: string }` doesn't compile without
   * `params`. Indexing with `keyof RootRoutes` then turns the table into a union, so that a name
   * accepts only its own params.
   */
  [Name in keyof RootRoutes]: undefined extends RootRoutes[Name]
    ? { name: Name; params?: RootRoutes[Name] }
    : { name: Name; params: RootRoutes[Name] };
}[keyof RootRoutes];
