/*
 * Shows why adding a device has failed and offers another try. The configuration state in the
 * provision store picks the texts and the picture. What a retry or a close does is up to the
 * caller: ProvisioningScreen uses this page both for a failed task and for a device whose setup
 * isn't complete.
 */
import { isPhoneFull } from '@/core/services/NotStoredError';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { ToastSystemRequirementsViewController } from '@/ui/feedback/ToastSystemRequirementsViewController';
import { illustrations } from '@/ui/pictures/illustrations';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { phoneFullTexts } from '@/ui/screen/useSave';
import { useProvisionStore } from '@/ui/stores/storeHooks';

interface ProvisioningErrorScreenViewProps {
  onCloseScreen: () => void;
  onPressRetry: () => void;
  modal?: boolean;
}

/** Says whether the device has refused to join, or can't be reached, or the phone has no room for it. */
export const ProvisioningErrorScreenView = observerFC<ProvisioningErrorScreenViewProps>(
  'ProvisioningErrorScreenView',
  ({ onPressRetry, ...screenProps }) => {
    const { t } = useTranslation();
    // An error of provisioning counts as a refusal unless its inner reason is a lost connection.
    // For example, provisioningError with connectionError inside gives the connection_error texts
    // and the robot, and so does having no state at all.
    const state = useProvisionStore().autoProvisioningAndBindingTask?.configurationState;
    // A lost link says nothing of the device.
    const isOutside =
      state?.type === 'error' &&
      state.reason === 'provisioningError' &&
      state.taskState.reason !== 'connectionError';
    const { provisioning_error, connection_error, error_retry_button } = tk.provisioning;
    const deviceTexts = isOutside ? provisioning_error : connection_error;
    // A full phone outranks both for the words, but the picture still follows isOutside.
    const texts = isPhoneFull(state) ? phoneFullTexts : deviceTexts;
    return (
      <ScreenErrorView
        {...screenProps}
        // It may be the phone's own fault.
        ScreenOverlayContent={<ToastSystemRequirementsViewController />}
        ErrorPlaceholderComponent={
          <ErrorPlaceholder
            illustration={isOutside ? illustrations.failure : illustrations.error.robot}
            title={t(texts.title)}
            subtitle={t(texts.instructions)}
          />
        }
        ScreenFooterComponent={<WarningButton onPress={onPressRetry}>{t(error_retry_button)}</WarningButton>}
      />
    );
  },
);
