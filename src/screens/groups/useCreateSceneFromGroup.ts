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
    const areAllFree = scene.draft.chooseFree(group.members.devices);
    // The page with all devices says why one can't join.
    const screen = areAllFree ? 'SceneSettingsScreen' : 'SceneDeviceSelectionScreen';
    navigate('RootSceneScreen', { screen, params: { sceneId: scene.id } });
  };
}
