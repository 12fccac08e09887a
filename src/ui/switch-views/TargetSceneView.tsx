import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { MaterialListContainer } from '@/design-system';
import { observerFC } from '@/design-system/utilities/observerFC';
import type { Scene } from '@/network/scenes/Scene';
import { SceneButtonViewController } from '../controls/SceneButtonViewController';
import { useSceneName } from '../controls/useSceneName';
import { ListItemIcon } from '../lists/ListItemIcon';
import { SceneListItem } from '../lists/SceneListItem';
import { useIsNetworkConnected } from '../stores/storeHooks';
import { testIds } from '../testIds';

/** The scene that a button, a sensor or a schedule recalls, and the way to another choice. */
export const TargetSceneView = observerFC<{ scene: Scene; onPress: () => void }>(
  'TargetSceneView',
  ({ scene, onPress }) => {
    const { t } = useTranslation();
    const isConnected = useIsNetworkConnected() ?? false;
    return (
      <MaterialListContainer title={t(tk.common.controls)}>
        <SceneListItem
          primary={useSceneName(scene)}
          secondary={scene.deviceCountLabel}
          leftDetail={<SceneButtonViewController scene={scene} testID={testIds.scene.control} />}
          rightDetail={<ListItemIcon kind="ui/swapVertical" inactive />}
          inactive
          disabled={!isConnected}
          onPress={onPress}
        />
      </MaterialListContainer>
    );
  },
);
