/*
 * Shows the debug controls of the one model that useModelSelection finds, with a place for
 * snackbars around them.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import { SnackbarViewContainer } from '@/ui/feedback/SnackbarViewContainer';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { ModelDebugViewController } from './models/ModelDebugViewController';
import { useModelSelection } from './useModelSelection';

export const ModelDebugScreen = observerFC('ModelDebugScreen', () => {
  const { t } = useTranslation();
  const model = useModelSelection();
  // Without a model there is nothing to operate on, so the page renders nothing. Being an
  // observer, it renders again when observable state that was read here changes.
  if (!model) return null;
  return (
    <Screen
      title={t(tk.device_settings.debug_model.title)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
    >
      <ScreenScrollView>
        <SnackbarViewContainer>
          <ModelDebugViewController model={model} />
        </SnackbarViewContainer>
      </ScreenScrollView>
    </Screen>
  );
});
