import { SceneDeviceSelectionView } from './SceneDeviceSelectionView';

/** Changes which devices belong to a scene. */
export const SceneDeviceSelectionEditScreen = () => (
  <SceneDeviceSelectionView next="SceneSettingsEditScreen" />
);
