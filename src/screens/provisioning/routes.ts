/*
 * Registers the provisioning flow as one modal root page that holds its own stack of screens,
 * starting with the device scanner. Each inner screen is imported only when its loader is called.
 */
import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';

/**
 * None of these screens takes params.
 */
export type ProvisioningFlowRoutes = {
  DeviceScannerScreen: undefined;
  ProvisioningNamingScreen: undefined;
  ProvisioningRoomSelectionScreen: undefined;
  ProvisioningScreen: undefined;
  ProvisioningUpdatingScreen: undefined;
};

export type ProvisioningRoutes = {
  RootProvisioningScreen: FlowParams<ProvisioningFlowRoutes>;
};

/**
 * The back gesture is turned off for ProvisioningScreen alone. The type asks for an entry per
 * route, so a new route needs one here too.
 */
const provisioningFlowPages: Pages<ProvisioningFlowRoutes> = {
  DeviceScannerScreen: { load: () => import('./DeviceScannerScreen') },
  ProvisioningNamingScreen: { load: () => import('./ProvisioningNamingScreen') },
  ProvisioningRoomSelectionScreen: { load: () => import('./ProvisioningRoomSelectionScreen') },
  ProvisioningScreen: { load: () => import('./ProvisioningScreen'), options: { gestureEnabled: false } },
  ProvisioningUpdatingScreen: { load: () => import('./ProvisioningUpdatingScreen') },
};

export const provisioningPages: Pages<ProvisioningRoutes> = {
  RootProvisioningScreen: {
    component: pageStack(provisioningFlowPages, 'DeviceScannerScreen'),
    options: screenOptions.modal,
  },
};
