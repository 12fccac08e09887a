/*
 * Draws a scene as a row with its own scene button on the left and a radio button on the right. It
 * keeps no selection itself: isSelected comes from the parent, and a press only reports the scene.
 */
import { observerFC, RadioButton } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { SceneButtonViewController } from '@/ui/controls/SceneButtonViewController';
import { useSceneName } from '@/ui/controls/useSceneName';
import type { CardListItemProps } from '@/ui/lists/CardListItem';
import { SceneListItem } from '@/ui/lists/SceneListItem';
import { testIds } from '@/ui/testIds';

interface SelectableSceneListItemProps extends Partial<CardListItemProps<Scene>> {
  scene: Scene;
  isSelected: boolean;
  /**
   * Serves both the row and its radio button, and is also called for a scene that is already
   * selected.
   */
  onPress: (scene: Scene) => void;
}

/** One of several scenes of which one is chosen. Its button shows what it looks like. */
export const SelectableSceneListItem = observerFC<SelectableSceneListItemProps>(
  'SelectableSceneListItem',
  ({ scene, isSelected, onPress, ...rowProps }) => (
    <SceneListItem
      data={scene}
      chooses
      primary={useSceneName(scene)}
      leftDetail={<SceneButtonViewController scene={scene} />}
      rightDetail={<RadioButton selected={isSelected} onPress={() => onPress(scene)} />}
      testID={testIds.schedule.creation.scene}
      onPress={onPress}
      {...rowProps}
    />
  ),
);
