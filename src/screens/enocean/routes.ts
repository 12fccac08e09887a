import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';

export type EnoceanFlowRoutes = {
  EnoceanSwitchSelectionScreen: undefined;
  EnoceanNamingScreen: undefined;
  EnoceanRoomSelectionScreen: undefined;
  EnoceanParentScreen: undefined;
  EnoceanLoadingScreen: undefined;
  EnoceanScanQRScreen: { deviceId: string };
  EnoceanTeachInScreen: { deviceId: string };
  EnoceanOrientationScreen: { deviceId: string };
};

export type EnoceanRoutes = {
  RootEnoceanConfigScreen: FlowParams<EnoceanFlowRoutes>;
};

const enoceanFlowPages: Pages<EnoceanFlowRoutes> = {
  EnoceanSwitchSelectionScreen: {},
  EnoceanNamingScreen: {},
  EnoceanRoomSelectionScreen: {},
  EnoceanParentScreen: {},
  EnoceanLoadingScreen: { options: { gestureEnabled: false } },
  EnoceanScanQRScreen: {},
  EnoceanTeachInScreen: {},
  EnoceanOrientationScreen: {},
};

export const enoceanPages: Pages<EnoceanRoutes> = {
  RootEnoceanConfigScreen: {
    component: pageStack(enoceanFlowPages, 'EnoceanSwitchSelectionScreen'),
    options: screenOptions.modal,
  },
};
