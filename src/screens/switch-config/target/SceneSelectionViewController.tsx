/*
 * Lists the scenes as radio rows for the selected module, or a placeholder with a way back when
 * there are none. The screen part fetches the store and the module, and the row part compares ids
 * and forwards the press to the module, so the choice lives in the module alone.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import type { Scene } from '@/network/scenes/Scene';
import { Placeholder } from '@/ui/results/Placeholder';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { useDeviceModuleSelection, useSceneStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { SelectableSceneListItem } from '../../selection/SelectableSceneListItem';

interface SceneSelectionListItemProps {
  scene: Scene;
  /**
   * onPressSelectScene is passed on as a bare function, so it must work without being called as a
   * method.
   */
  deviceModule: Pick<DeviceModule, 'uiSceneId' | 'onPressSelectScene'>;
}

/**
 * Reads uiSceneId inside the row and not in the list, so each row works out for itself whether it
 * is the chosen one.
 */
export const SceneSelectionListItemViewController = observerFC<SceneSelectionListItemProps>(
  'SceneSelectionListItemVC',
  ({ scene, deviceModule: { uiSceneId, onPressSelectScene } }) => (
    <SelectableSceneListItem scene={scene} isSelected={scene.id === uiSceneId} onPress={onPressSelectScene} />
  ),
);

/** The scenes that people made, of which a module recalls one. */
export const SceneSelectionViewController = observerFC<{ onPressBack: () => void }>(
  'SceneSelectionVC',
  ({ onPressBack }) => {
    const { t } = useTranslation();
    const sceneStore = useSceneStore();
    const deviceModule = useDeviceModuleSelection();
    // Hooks have to run in the same order on each render, so this early return comes after the
    // last of them.
    if (!deviceModule) return null;
    const { title, description } = tk.group_selection.scene_selection.no_scene;
    return (
      <ScreenFlatCustomList
        role="radiogroup"
        testID={testIds.scene.container}
        data={sceneStore?.listSceneData ?? []}
        renderItem={({ item }) => (
          <SceneSelectionListItemViewController scene={item} deviceModule={deviceModule} />
        )}
        ListEmptyComponent={
          <Placeholder title={t(title)} description={t(description)} onPress={onPressBack} />
        }
      />
    );
  },
);
