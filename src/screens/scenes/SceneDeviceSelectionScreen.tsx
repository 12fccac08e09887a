import { scenePage } from '@/ui/navigation/pagesAbout';
import { SceneDeviceSelectionView } from './SceneDeviceSelectionView';

/** The first step to a new scene: its devices. */
export const SceneDeviceSelectionScreen = scenePage('SceneDeviceSelectionScreen', ({ scene }) => (
  <SceneDeviceSelectionView scene={scene} next="SceneSettingsScreen" />
));
