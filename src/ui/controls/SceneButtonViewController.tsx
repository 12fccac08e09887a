import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import type { Scene } from '@/network/scenes/Scene';
import { useKeepsPresses } from '../lists/choosingRow';
import { useIsNetworkConnected } from '../stores/storeHooks';
import { SceneIconButton, type SceneIconButtonProps } from './SceneIconButton';
import { useSceneIcon } from './useSceneIcon';
import { useSceneName } from './useSceneName';

interface SceneButtonViewControllerProps extends Partial<SceneIconButtonProps> {
  scene: Scene;
  /** Shows the scene, unless the scene has a group of its own. */
  group?: Group;
}

/** In settings, whose rows are lower on iPhones. */
export const sceneButtonInCell = isIOS ? { size: 40 } : {};

/** The round button of a scene, in whatever list the scene is. */
export const SceneButtonViewController = observerFC<SceneButtonViewControllerProps>(
  'SceneButtonVC',
  ({ scene, group, ...buttonProps }) => {
    const { icon, color } = useSceneIcon(scene);
    const { t } = useTranslation();
    const name = useSceneName(scene);
    const isConnected = useIsNetworkConnected() ?? false;
    return (
      <SceneIconButton
        icon={icon}
        backgroundColor={color}
        enabled={isConnected}
        keepsPresses={useKeepsPresses()}
        onPress={() => scene.onPressRecall(group)}
        // Its row, which opens or chooses the scene, has the bare name.
        aria-label={t(tk.common.spoken.activate, { name })}
        {...buttonProps}
      />
    );
  },
);
