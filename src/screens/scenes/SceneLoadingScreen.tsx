import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ErrorFatalScreenView } from '@/ui/results/ScreenErrorView';
import { useSceneSelection } from '@/ui/stores/storeHooks';
import { SceneProcessView } from './SceneProcessView';

/** The selected scene on its way into its devices, or out of them. */
export const SceneLoadingScreen = observer(function SceneLoadingScreen() {
  const { t } = useTranslation();
  const { dispatch } = useRootNavigation();
  const scene = useSceneSelection();
  if (!scene) return <ErrorFatalScreenView />;
  const { loading } = tk.scene.management;
  const work = scene.uiProcessType;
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
});
