import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { SceneButtonViewController } from '@/ui/controls/SceneButtonViewController';
import { useSceneName } from '@/ui/controls/useSceneName';
import type { CardListItemProps } from '@/ui/lists/CardListItem';
import { SceneListItem } from '@/ui/lists/SceneListItem';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { testIds } from '@/ui/testIds';

interface SceneListItemViewControllerProps extends Partial<CardListItemProps> {
  scene: Scene;
}

/** The row of a scene, whose icon recalls it. Devices that have yet to be told of the scene don't follow. */
export const SceneListItemViewController = observerFC<SceneListItemViewControllerProps>(
  'SceneListItemVC',
  ({ scene, ...rowProps }) => {
    const { navigate } = useRootNavigation();
    const { t } = useTranslation();
    const work = scene.members.openWork;
    return (
      <SceneListItem
        testID={testIds.scene.listItem}
        primary={useSceneName(scene)}
        secondary={work && t(tk.scene.management.loading[work].unfinished)}
        leftDetail={<SceneButtonViewController scene={scene} testID={testIds.scene.control} />}
        onPress={() => navigate('SceneScreen', { sceneId: scene.id })}
        {...rowProps}
      />
    );
  },
);
