import { useNavigation } from '@react-navigation/native';
import { useDisableTimerForScreen } from '@/core/services/IdleService';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ProgressBar } from '@/design-system';
import { CertificateFileError } from '@/devices/families/gateway/CertificateUploadTask';
import { ObstacleToast } from '@/ui/feedback/ObstacleToast';
import { useRootRoute } from '@/ui/navigation/useRootRoute';
import { illustrations } from '@/ui/pictures/illustrations';
import { ScreenProgressView } from '@/ui/process/ScreenProgressView';
import { DeviceConnectionProgress } from '@/ui/progress/DeviceConnectionProgress';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { CancelHeaderButton } from '@/ui/screen/headerTextButtons';
import { gatewayPage } from '../gatewayPage';

const { progress, success, error: failure } = tk.gateway.mqtt.upload;

/** The gateway receives a certificate, which can take minutes. */
export const GatewayMqttUploadLoadingScreen = gatewayPage('GatewayMqttUploadLoadingScreen', ({ gateway }) => {
  useDisableTimerForScreen();
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const { slot } = useRootRoute<'GatewayMqttUploadLoadingScreen'>().params;
  const task = gateway.own.mqtt.uploadFor(slot);
  if (!task) return null;
  if (task.state._tag === 'error') {
    // Another try would take the same file.
    const isUnfit = task.state.error instanceof CertificateFileError;
    return (
      <ScreenErrorView
        // It may be the phone's own fault.
        ScreenOverlayContent={<ObstacleToast />}
        ErrorPlaceholderComponent={
          <ErrorPlaceholder
            title={t(failure.title)}
            subtitle={t(isUnfit ? failure.unfit : failure.description)}
          />
        }
        ScreenFooterComponent={
          isUnfit ? undefined : (
            <WarningButton onPress={() => void task.runPromise()}>{t(failure.retry_button)}</WarningButton>
          )
        }
      />
    );
  }
  if (task.isComplete) {
    return (
      <ScreenSuccessView
        title={t(success.title)}
        subtitle={t(success.description)}
        illustration={illustrations.gateway.told}
        onPressSuccess={goBack}
        onBack={goBack}
      />
    );
  }
  const cancel = () => {
    task.cancel();
    goBack();
  };
  return (
    <ScreenProgressView
      title={gateway.nameLabel}
      HeaderRight={<CancelHeaderButton onPress={cancel} />}
      ProgressBar={<ProgressBar value={task.progress} />}
      ProgressComponent={
        <DeviceConnectionProgress tasks={[t(progress)]} illustration={illustrations.gateway.telling} />
      }
    />
  );
});
