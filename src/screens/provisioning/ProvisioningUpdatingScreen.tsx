import { observer } from 'mobx-react-lite';
import { useDisableTimerForScreen } from '@/core/services/IdleService';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { BatteryAwaitAttentionScreenView } from '@/ui/attention/BatteryAwaitAttentionScreenView';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { illustrations } from '@/ui/pictures/illustrations';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ErrorFatalScreenView, ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { useOtaStore, useTranslationService } from '@/ui/stores/storeHooks';
import { OTAProgressScreenViewController } from '@/ui/updates/OTAProgressScreenViewController';

/** Follows the update of a device that is being added. The page below waits for its end. */
export const ProvisioningUpdatingScreen = observer(function ProvisioningUpdatingScreen() {
  const { t } = useTranslation();
  const { dispatch } = useRootNavigation();
  const translationService = useTranslationService();
  const task = useOtaStore().autoOtaTask;
  useDisableTimerForScreen();
  useDisableBackGestureForScreen();
  if (!task) return null;

  const { state, uiNeedsWakeupInstructions, uiLowBatteryError } = task;
  const deviceType = task.ctx.node.type ?? 'com.generic.ble.device';
  if (uiNeedsWakeupInstructions) {
    const deviceName = translationService.getDeviceNameForType(deviceType);
    return <BatteryAwaitAttentionScreenView deviceType={deviceType} deviceName={deviceName} />;
  }
  if (state.type !== 'error') return <OTAProgressScreenViewController task={task} deviceType={deviceType} />;
  if (state.reason === 'fatalError') {
    return <ErrorFatalScreenView onCloseScreen={() => dispatch(ResetAction('TabDevices'))} />;
  }
  const { low_battery } = tk.device_settings.upgrade;
  const { configuration_error, error_retry_button } = tk.provisioning;
  return (
    <ScreenErrorView
      ErrorPlaceholderComponent={
        uiLowBatteryError ? (
          <ErrorPlaceholder
            illustration={illustrations.battery.empty}
            title={t(low_battery.title)}
            subtitle={t(low_battery.hint)}
          />
        ) : (
          <ErrorPlaceholder
            illustration={illustrations.failure}
            title={t(configuration_error.title)}
            subtitle={t(configuration_error.instructions)}
          />
        )
      }
      ScreenFooterComponent={
        <WarningButton onPress={() => task.retry()}>{t(error_retry_button)}</WarningButton>
      }
    />
  );
});
