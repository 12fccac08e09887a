import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { presetPage } from '@/ui/navigation/pagesAbout';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { SceneProcessView } from '../scenes/SceneProcessView';

/** A changed preset on its way into the lamps. What is left is saved from the preset's page. */
export const PresetProgressScreen = presetPage('PresetProgressScreen', ({ preset }) => {
  const { t } = useTranslation();
  const { goBack } = useRootSettingsNavigation();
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
