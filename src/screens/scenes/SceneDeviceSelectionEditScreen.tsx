/*
 * Starts an edit of the scene's draft and shows the shared device selection, which leads on to
 * SceneSettingsEditScreen.
 */
import { useEffect } from 'react';
import { scenePage } from '@/ui/navigation/pagesAbout';
import { SceneDeviceSelectionView } from './SceneDeviceSelectionView';

/** Changes which devices belong to a scene. */
export const SceneDeviceSelectionEditScreen = scenePage('SceneDeviceSelectionEditScreen', ({ scene }) => {
  // The arrow returns what beginEdit gives, and React takes that as the cleanup.
  useEffect(() => scene.draft.beginEdit(), [scene]);
  return <SceneDeviceSelectionView scene={scene} next="SceneSettingsEditScreen" />;
});
