import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { mqttSteps } from '@/devices/families/gateway/GatewayMqtt';
import { ObstacleToast } from '@/ui/feedback/ObstacleToast';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { illustrations } from '@/ui/pictures/illustrations';
import { ScreenProgressView } from '@/ui/process/ScreenProgressView';
import { DeviceConnectionProgress } from '@/ui/progress/DeviceConnectionProgress';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { gatewayPage } from '../gatewayPage';

const { configuration_error: failure, error_retry_button } = tk.provisioning;
const texts = tk.gateway.mqtt;

const stepNames = {
  topic: texts.root_topic,
  clientId: texts.client_id,
  credentials: texts.auth,
  uri: texts.url,
};

/** The gateway is told the settings of its broker. */
export const GatewayMqttLoadingScreen = gatewayPage('GatewayMqttLoadingScreen', ({ gateway }) => {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const { saveSettingsTask: task, step } = gateway.own.mqtt;
  if (task.hasError) {
    return (
      <ScreenErrorView
        // It may be the phone's own fault.
        ScreenOverlayContent={<ObstacleToast />}
        ErrorPlaceholderComponent={
          <ErrorPlaceholder title={t(failure.title)} subtitle={t(tk.device.remote.error_description)} />
        }
        ScreenFooterComponent={
          <WarningButton onPress={() => void task.runPromise()}>{t(error_retry_button)}</WarningButton>
        }
      />
    );
  }
  if (task.isComplete) {
    const showGateway = () => navigate('DeviceScreen', { deviceId: gateway.id });
    return (
      <ScreenSuccessView
        title={t(texts.saved.title)}
        subtitle={t(texts.saved.description)}
        illustration={illustrations.gateway.told}
        onPressSuccess={showGateway}
        onBack={showGateway}
      />
    );
  }
  return (
    <ScreenProgressView
      title={gateway.nameLabel}
      ProgressComponent={
        <DeviceConnectionProgress
          tasks={mqttSteps.map((name) => t(stepNames[name]))}
          activeTaskIndex={mqttSteps.indexOf(step)}
          illustration={illustrations.gateway.telling}
        />
      }
    />
  );
});
