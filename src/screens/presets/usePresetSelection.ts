import { isPresetScene, type PresetScene } from '@/network/presets/PresetScene';
import { useSceneSelection } from '@/ui/stores/storeHooks';

/** The selected scene, if it is a preset. */
export function usePresetSelection(): PresetScene | null {
  const scene = useSceneSelection();
  return scene && isPresetScene(scene) ? scene : null;
}
