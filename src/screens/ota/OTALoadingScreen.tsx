import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootOTANavigation } from '@/ui/navigation/useRootNavigation';
import { illustrations } from '@/ui/pictures/illustrations';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { useOtaStore, useTranslationService } from '@/ui/stores/storeHooks';
import { OTAProgressScreenView } from './OTAProgressScreenView';
import { TaskProgressBarView } from './TaskProgressBarView';
import { UpdateSuccessScreenView } from './UpdateSuccessScreenView';
import { useStayDuringUpdate } from './useStayDuringUpdate';

/** Follows the upload to a device that was chosen from the list. */
export const OTALoadingScreen = observer(function OTALoadingScreen() {
  const { t } = useTranslation();
  const navigation = useRootOTANavigation();
  const translationService = useTranslationService();
  const task = useOtaStore().otaTask;
  const end = task?.state.type;
  const isAtWork = end !== undefined && end !== 'complete' && end !== 'error';
  useStayDuringUpdate(isAtWork);
  if (!task) return null;

  if (end === 'complete') {
    const close = () => (navigation.getParent() ?? navigation).goBack();
    return <UpdateSuccessScreenView onClose={close} />;
  }
  if (end === 'error') {
    const { failure, failure_hint } = tk.device_update;
    return (
      <ScreenErrorView
        ErrorPlaceholderComponent={
          <ErrorPlaceholder
            illustration={illustrations.failure}
            title={t(failure)}
            subtitle={t(failure_hint)}
          />
        }
        ScreenFooterComponent={
          <WarningButton onPress={() => task.retry()}>{t(tk.provisioning.error_retry_button)}</WarningButton>
        }
      />
    );
  }
  return (
    <OTAProgressScreenView
      deviceName={translationService.getDeviceNameForType(task.otaTarget.type)}
      ProgressBar={<TaskProgressBarView task={task} />}
      tasks={[t(tk.device_update.loading.step2)]}
      activeTaskIndex={0}
    />
  );
});
