import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { Scene } from '@/network/scenes/Scene';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useAskToDelete } from '@/ui/screen/useAskToDelete';
import { useDependents } from '@/ui/screen/useDependents';

/** Asks first, then shows how the scene leaves its devices. */
export function useOnPressDeleteScene(scene: Scene): () => void {
  const { navigate } = useRootNavigation();
  const { t } = useTranslation();
  const { title, description } = tk.group_management.scene.delete;
  const message = useDependents(t(description), scene);
  const begin = () => {
    void scene.onPressDelete();
    navigate('RootSceneScreen', { screen: 'SceneLoadingScreen', params: { sceneId: scene.id } });
  };
  return useAskToDelete({ title: t(title), message }, begin, () => scene.markForDeletion());
}
