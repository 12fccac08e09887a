import type { Group } from '@/network/groups/Group';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useSceneStore } from '@/ui/stores/storeHooks';

/** Starts a new scene with the devices of the group. */
export function useCreateSceneFromGroup(group: Group): () => void {
  const { navigate } = useRootNavigation();
  const sceneStore = useSceneStore();
  return () => {
    if (!sceneStore) return;
    const scene = sceneStore.createScene();
    scene.draft.selection.choose(group.members.devices);
    navigate('RootSceneScreen', { screen: 'SceneSettingsScreen', params: { sceneId: scene.id } });
  };
}
