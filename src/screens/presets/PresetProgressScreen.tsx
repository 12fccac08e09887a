import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { ErrorFatalScreenView } from '@/ui/results/ScreenErrorView';
import { SceneProcessView } from '../scenes/SceneProcessView';
import { usePresetSelection } from './usePresetSelection';

/** A changed preset on its way into the lamps. What is left is saved from the preset's page. */
export const PresetProgressScreen = observer(function PresetProgressScreen() {
  const { t } = useTranslation();
  const { goBack } = useRootSettingsNavigation();
  const preset = usePresetSelection();
  if (!preset) return <ErrorFatalScreenView />;
  const { progress } = tk.settings.presets;
  return (
    <SceneProcessView
      scene={preset}
      texts={progress}
      title={t(progress.updating.title)}
      successInfo={t(progress.success.subtitle)}
      onPressSuccess={goBack}
      onPressRetryLater={goBack}
    />
  );
});
