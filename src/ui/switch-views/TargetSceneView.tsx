/*
 * Shows a scene as a card row with its name, its member count label and a button for the scene
 * itself. A press on the row goes to the parent's handler, which is separate from the scene button
 * on its left.
 */
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { tk } from '@/i18n/tk';
import type { Scene } from '@/network/scenes/Scene';
import { SceneButtonViewController } from '../controls/SceneButtonViewController';
import { useSceneName } from '../controls/useSceneName';
import { CardSection } from '../lists/CardSection';
import { SceneListItem } from '../lists/SceneListItem';
import { useIsNetworkConnected } from '../stores/storeHooks';
import { testIds } from '../testIds';
import { SwapIcon } from './SwapIcon';

interface TargetSceneViewProps {
  scene: Scene;
  onPress: () => void;
}

/** The scene that a button, a sensor or a schedule recalls, and the way to another choice. */
export const TargetSceneView = observerFC<TargetSceneViewProps>('TargetSceneView', ({ scene, onPress }) => {
  const { t } = useTranslation();
  // A missing value counts as not connected. This disables the row, but the flag isn't passed to
  // the scene button.
  const isConnected = useIsNetworkConnected() ?? false;
  // `useSceneName` is a hook although it is called inside the markup, so no early return may be
  // put before this point.
  return (
    <CardSection title={t(tk.common.controls)}>
      <SceneListItem
        primary={useSceneName(scene)}
        secondary={scene.members.countLabel}
        inactive
        disabled={!isConnected}
        onPress={onPress}
        leftDetail={<SceneButtonViewController scene={scene} testID={testIds.scene.control} />}
        rightDetail={<SwapIcon />}
        testID={testIds.device.target.select}
      />
    </CardSection>
  );
});
