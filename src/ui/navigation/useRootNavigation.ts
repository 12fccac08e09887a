/*
 * Gives pages a typed `navigate`, `push` and `goBack`, with one hook for the outermost stack and
 * others for the flows. The hooks are one and the same function, `useTypedNavigation`, and differ
 * in their types alone, so that function's handling of open flows holds for them all. The type has
 * to match the flow in which the page is registered; nothing at run time compares the two.
 */
import type { CloudFlowRoutes } from '@/screens/cloud/routes';
import type { DebugFlowRoutes } from '@/screens/debug/routes';
import type { EnoceanFlowRoutes } from '@/screens/enocean/routes';
import type { GatewayFlowRoutes } from '@/screens/gateway/routes';
import type { GroupFlowRoutes } from '@/screens/groups/routes';
import type { MigrationFlowRoutes } from '@/screens/migration/routes';
import type { OtaFlowRoutes } from '@/screens/ota/routes';
import type { ProvisioningFlowRoutes } from '@/screens/provisioning/routes';
import type { SceneFlowRoutes } from '@/screens/scenes/routes';
import type { ScheduleFlowRoutes } from '@/screens/schedules/routes';
import type { SettingsFlowRoutes } from '@/screens/settings/routes';
import type { SwitchAndRemoteFlowRoutes } from '@/screens/switch-config/routes';
import type { RootRoutes } from './RootRoutes';
import { useTypedNavigation } from './useTypedNavigation';

// Pages of a flow reach those of the outermost stack as well.
export const useRootNavigation = useTypedNavigation<RootRoutes>;
/**
 * Joining the two lists lets a page name its neighbours directly and the outermost pages as well.
 * A name in both lists would need params that fit both types.
 */
export const useRootSettingsNavigation = useTypedNavigation<SettingsFlowRoutes & RootRoutes>;
export const useRootScheduleNavigation = useTypedNavigation<ScheduleFlowRoutes & RootRoutes>;
export const useRootSceneNavigation = useTypedNavigation<SceneFlowRoutes & RootRoutes>;
export const useRootProvisioningNavigation = useTypedNavigation<ProvisioningFlowRoutes & RootRoutes>;
export const useRootOTANavigation = useTypedNavigation<OtaFlowRoutes & RootRoutes>;
export const useRootDebugNavigation = useTypedNavigation<DebugFlowRoutes & RootRoutes>;
export const useGroupFlowNavigation = useTypedNavigation<GroupFlowRoutes & RootRoutes>;
export const useSwitchAndRemoteNavigation = useTypedNavigation<SwitchAndRemoteFlowRoutes & RootRoutes>;
export const useCloudNavigation = useTypedNavigation<CloudFlowRoutes & RootRoutes>;
export const useEnoceanNavigation = useTypedNavigation<EnoceanFlowRoutes & RootRoutes>;
export const useMigrationNavigation = useTypedNavigation<MigrationFlowRoutes & RootRoutes>;
export const useGatewayNavigation = useTypedNavigation<GatewayFlowRoutes & RootRoutes>;
