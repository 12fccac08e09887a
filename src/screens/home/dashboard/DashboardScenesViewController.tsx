import type { ViewProps } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { SceneListItemViewController } from '../SceneListItemViewController';
import { TileGrid } from './TileGrid';

interface DashboardScenesViewControllerProps extends ViewProps {
  favoriteScenes: readonly Scene[];
}

export const DashboardScenesViewController = observerFC<DashboardScenesViewControllerProps>(
  'DashboardScenesVC',
  ({ favoriteScenes, ...viewProps }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    /** A scene is opened here to be seen: it comes on, too. */
    const open = (scene: Scene) => {
      navigate('SceneScreen', { sceneId: scene.id });
      scene.onPressRecall();
    };
    return (
      <TileGrid
        title={t(tk.favorites.filter.scenes)}
        items={favoriteScenes}
        maxRows={3}
        renderTile={(scene, paddingRight) => (
          <SceneListItemViewController
            scene={scene}
            withoutPadding
            style={{ paddingRight }}
            onPress={() => open(scene)}
          />
        )}
        {...viewProps}
      />
    );
  },
);
