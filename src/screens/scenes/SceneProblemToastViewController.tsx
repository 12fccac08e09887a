import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';

/** Offers to finish what some devices of the scene have missed. */
export const SceneProblemToastViewController = observerFC<{ scene: Scene }>(
  'SceneProblemToastVC',
  ({ scene }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    const work = scene.members.openWork;
    if (!useIsNetworkConnected()) return <NetworkToastViewController />;
    if (!work) return null;
    const retry = () => {
      navigate('RootSceneScreen', { screen: 'SceneLoadingScreen', params: { sceneId: scene.id } });
      void scene.onPressRetry();
    };
    return (
      <SnackBarWrapped
        label={t(tk.scene.management.loading[work].unfinished)}
        action={{ label: t(tk.common.retry), onPress: retry }}
      />
    );
  },
);
