import type { Group } from '@/network/groups/Group';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useSceneStore } from '@/ui/stores/storeHooks';

/** Starts a new scene with the devices of the group. */
export function useCreateSceneFromGroup(group: Group): () => void {
  const { navigate } = useRootNavigation();
  const sceneStore = useSceneStore();
  return () => {
    if (!sceneStore) return;
    sceneStore.createAndEditScene();
    const sceneId = sceneStore.sceneSelected?.id;
    if (!sceneId) return;
    const members = new Set(group.deviceIdList);
    for (const device of sceneStore.selectableDevices) {
      if (members.has(device.id)) device.draft.onToggleSceneSelection(sceneId);
    }
    navigate('RootSceneScreen', { screen: 'SceneSettingsScreen', params: { sceneId } });
  };
}
