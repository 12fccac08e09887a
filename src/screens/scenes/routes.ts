import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';

export type SceneFlowRoutes = {
  SceneDeviceSelectionScreen: { sceneId: string };
  SceneNamingScreen: { sceneId: string };
  SceneIconScreen: { sceneId: string };
  SceneRenamingScreen: { sceneId: string };
  SceneSettingsScreen: { sceneId: string };
  SceneSettingsEditScreen: { sceneId: string };
  SceneDeviceSelectionEditScreen: { sceneId: string };
  SceneLoadingScreen: { sceneId: string };
};

export type SceneRoutes = {
  SceneScreen: { sceneId: string };
  RootSceneScreen: FlowParams<SceneFlowRoutes>;
};

const sceneFlowPages: Pages<SceneFlowRoutes> = {
  SceneDeviceSelectionScreen: { load: () => import('./SceneDeviceSelectionScreen') },
  SceneNamingScreen: { load: () => import('./SceneNamingScreen') },
  SceneIconScreen: { load: () => import('./SceneIconScreen') },
  SceneRenamingScreen: { load: () => import('./SceneRenamingScreen') },
  SceneSettingsScreen: { load: () => import('./SceneSettingsScreen') },
  SceneSettingsEditScreen: { load: () => import('./SceneSettingsEditScreen') },
  SceneDeviceSelectionEditScreen: { load: () => import('./SceneDeviceSelectionEditScreen') },
  SceneLoadingScreen: { load: () => import('./SceneLoadingScreen'), options: { gestureEnabled: false } },
};

export const scenePages: Pages<SceneRoutes> = {
  SceneScreen: { load: () => import('./SceneScreen') },
  RootSceneScreen: {
    component: pageStack(sceneFlowPages, 'SceneDeviceSelectionScreen'),
    options: screenOptions.modal,
  },
};
