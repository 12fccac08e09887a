/*
 * Declares the pages of the EnOcean flow with the params that each takes, and wraps them as one
 * stack in a single modal page. The stack begins with the choice of the switch type, and each page
 * is fetched by its own import when its load is called.
 */
import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';

/**
 * The pages without params come before there is a switch to point at. The last three are about an
 * existing one and can't open without its deviceId.
 */
export type EnoceanFlowRoutes = {
  EnoceanSwitchSelectionScreen: undefined;
  EnoceanNamingScreen: undefined;
  EnoceanRoomSelectionScreen: undefined;
  EnoceanParentScreen: undefined;
  EnoceanLoadingScreen: undefined;
  EnoceanScanQRScreen: { deviceId: string };
  EnoceanTeachInScreen: { deviceId: string };
  /** Anew: for a switch that works upside down. */
  EnoceanOrientationScreen: { deviceId: string; anew?: true };
};

export type EnoceanRoutes = {
  RootEnoceanConfigScreen: FlowParams<EnoceanFlowRoutes>;
};

const enoceanFlowPages: Pages<EnoceanFlowRoutes> = {
  EnoceanSwitchSelectionScreen: { load: () => import('./EnoceanSwitchSelectionScreen') },
  EnoceanNamingScreen: { load: () => import('./EnoceanNamingScreen') },
  EnoceanRoomSelectionScreen: { load: () => import('./EnoceanRoomSelectionScreen') },
  EnoceanParentScreen: { load: () => import('./EnoceanParentScreen') },
  EnoceanLoadingScreen: {
    // With the gesture switched off, a swipe back can't leave this page in the middle of a
    // reconfiguration.
    load: () => import('./EnoceanLoadingScreen'),
    options: { gestureEnabled: false },
  },
  EnoceanScanQRScreen: { load: () => import('./EnoceanScanQRScreen') },
  EnoceanTeachInScreen: { load: () => import('./EnoceanTeachInScreen') },
  EnoceanOrientationScreen: { load: () => import('./EnoceanOrientationScreen') },
};

export const enoceanPages: Pages<EnoceanRoutes> = {
  RootEnoceanConfigScreen: {
    component: pageStack(enoceanFlowPages, 'EnoceanSwitchSelectionScreen'),
    options: screenOptions.modal,
  },
};
