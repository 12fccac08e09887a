import { tk } from '@/core/translation';
import type { Scene } from '@/network/scenes/Scene';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useAskToDelete } from '@/ui/screen/useAskToDelete';

/** Asks first, then shows how the scene leaves its devices. */
export function useOnPressDeleteScene(scene: Scene): () => void {
  const { navigate } = useRootNavigation();
  return useAskToDelete(tk.group_management.scene.delete, () => {
    void scene.onPressDelete();
    navigate('RootSceneScreen', { screen: 'SceneLoadingScreen' });
  });
}
