import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';

export type OtaFlowRoutes = {
  OTASelectionScreen: undefined;
  OTALoadingScreen: undefined;
};

export type OtaRoutes = {
  OTAScreen: undefined;
  RootOTAScreen: FlowParams<OtaFlowRoutes>;
};

const otaFlowPages: Pages<OtaFlowRoutes> = {
  OTASelectionScreen: { load: () => import('./OTASelectionScreen') },
  OTALoadingScreen: { load: () => import('./OTALoadingScreen'), options: { gestureEnabled: false } },
};

export const otaPages: Pages<OtaRoutes> = {
  OTAScreen: { load: () => import('./OTAScreen'), options: screenOptions.modal },
  RootOTAScreen: { component: pageStack(otaFlowPages, 'OTASelectionScreen'), options: screenOptions.modal },
};
