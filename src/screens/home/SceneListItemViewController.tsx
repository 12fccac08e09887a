import { observerFC } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { SceneButtonViewController } from '@/ui/controls/SceneButtonViewController';
import { useSceneName } from '@/ui/controls/useSceneName';
import type { ListItemProps } from '@/ui/lists/ListItem';
import { SceneListItem } from '@/ui/lists/SceneListItem';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { testIds } from '@/ui/testIds';

interface SceneListItemViewControllerProps extends Partial<ListItemProps> {
  scene: Scene;
}

/** The row of a scene, whose icon recalls it. */
export const SceneListItemViewController = observerFC<SceneListItemViewControllerProps>(
  'SceneListItemVC',
  ({ scene, ...rowProps }) => {
    const { navigate } = useRootNavigation();
    return (
      <SceneListItem
        testID={testIds.scene.listItem}
        primary={useSceneName(scene)}
        leftDetail={<SceneButtonViewController scene={scene} testID={testIds.scene.control} />}
        onPress={() => navigate('SceneScreen', { sceneId: scene.id })}
        {...rowProps}
      />
    );
  },
);
