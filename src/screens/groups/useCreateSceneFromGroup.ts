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
    const { devices } = group.members;
    const free = devices.filter(({ place }) => !place.isAtSceneLimit);
    scene.draft.selection.choose(free);
    // The page with all devices says why one can't join.
    const screen = free.length < devices.length ? 'SceneDeviceSelectionScreen' : 'SceneSettingsScreen';
    navigate('RootSceneScreen', { screen, params: { sceneId: scene.id } });
  };
}
