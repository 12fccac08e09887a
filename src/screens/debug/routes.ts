/*
 * Declares the debug pages, their route parameters and how each one is loaded. The outer pages
 * open as modals, and the root one holds a stack of its own that begins at the node page. Pages in
 * that stack are imported on demand, and both selection screens come from the same module.
 */
import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';

/**
 * Names a model by device, element and model id. The four model pages share this shape, so that a
 * selection page can hand its own parameters back to the model page unchanged.
 */
interface ModelParams {
  deviceId: string;
  elementAddress: number;
  modelId: number;
}

export type DebugFlowRoutes = {
  NodeDebugScreen: { deviceId: string };
  ModelDebugScreen: ModelParams;
  MeshAddressTypeSelectionScreen: ModelParams;
  GroupSelectionScreen: ModelParams;
  RoomSelectionScreen: ModelParams;
};

export type DebugRoutes = {
  DeviceDebugScreen: { deviceId: string };
  RootDebugScreen: FlowParams<DebugFlowRoutes>;
};

const debugFlowPages: Pages<DebugFlowRoutes> = {
  NodeDebugScreen: { load: () => import('./NodeDebugScreen') },
  ModelDebugScreen: { load: () => import('./ModelDebugScreen') },
  MeshAddressTypeSelectionScreen: { load: () => import('./MeshAddressTypeSelectionScreen') },
  GroupSelectionScreen: { load: () => import('./publishTargetScreens') },
  RoomSelectionScreen: { load: () => import('./publishTargetScreens') },
};

export const debugPages: Pages<DebugRoutes> = {
  DeviceDebugScreen: { load: () => import('./DeviceDebugScreen'), options: screenOptions.modal },
  RootDebugScreen: { component: pageStack(debugFlowPages, 'NodeDebugScreen'), options: screenOptions.modal },
};
