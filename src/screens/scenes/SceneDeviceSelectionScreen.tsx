import { SceneDeviceSelectionView } from './SceneDeviceSelectionView';

/** The first step to a new scene: its devices. */
export const SceneDeviceSelectionScreen = () => <SceneDeviceSelectionView next="SceneSettingsScreen" />;
