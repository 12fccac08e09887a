import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { scenePage } from '@/ui/navigation/pagesAbout';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { SceneProcessView } from './SceneProcessView';

/** A scene on its way into its devices, or out of them. */
export const SceneLoadingScreen = scenePage(
  'SceneLoadingScreen',
  ({ scene }) => {
    const { t } = useTranslation();
    const { dispatch } = useRootNavigation();
    const { loading } = tk.scene.management;
    const work = scene.members.work;
    const close = () => dispatch(ResetAction('TabScenes'));
    const finish = () =>
      work === 'deleting'
        ? close()
        : dispatch(ResetAction('TabScenes', [{ name: 'SceneScreen', params: { sceneId: scene.id } }]));
    return (
      <SceneProcessView
        scene={scene}
        texts={loading}
        title={t(loading[work].title)}
        successInfo={t(loading[work].success_subtitle)}
        onPressSuccess={finish}
        onPressRetryLater={finish}
        onPressBack={close}
      />
    );
  },
  { isForDeleted: true },
);
