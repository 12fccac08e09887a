import { useEffect } from 'react';
import { useDisableTimerForScreen } from '@/core/services/IdleService';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { BatteryAwaitAttentionScreenView } from '@/ui/attention/BatteryAwaitAttentionScreenView';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useLeaveGuard } from '@/ui/navigation/useLeaveGuard';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { illustrations } from '@/ui/pictures/illustrations';
import { ErrorFatalScreenView } from '@/ui/results/ScreenErrorView';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { usePreventInterruptProcessDialog } from '@/ui/screen/usePreventInterruptProcessDialog';
import { useOtaStore } from '@/ui/stores/storeHooks';
import { OTAErrorScreenView } from './OTAErrorScreenView';
import { OTAProgressScreenViewController } from './OTAProgressScreenViewController';

/** Follows the update of a device, and keeps people from leaving it half done. */
export const DeviceUpdateLoadingScreen = observerFC('DeviceUpdateLoadingScreen', () => {
  const { t } = useTranslation();
  const { goBack } = useRootNavigation();
  const otaStore = useOtaStore();
  const { autoOtaTask: task } = otaStore;
  const isAtWork = task?.isAtWork ?? false;

  const { title, description } = tk.provisioning.loading.abort_alert;
  const askForPatience = usePreventInterruptProcessDialog(t(title), t(description), !isAtWork);
  useLeaveGuard(isAtWork ? askForPatience : undefined);
  useDisableBackGestureForScreen();
  useDisableTimerForScreen();
  useEffect(() => () => otaStore.onLeaveUpdate(), [otaStore]);

  if (!task) return <ErrorFatalScreenView />;
  const { type, primaryDevice } = task.ctx.node;
  const deviceName = primaryDevice?.nameLabel ?? '';
  if (task.uiNeedsWakeupInstructions) {
    return <BatteryAwaitAttentionScreenView deviceType={type} deviceName={deviceName} />;
  }
  if (task.uiIsFinishMigrationCompleted) {
    const { success } = tk.device_update;
    return (
      <ScreenSuccessView
        illustration={illustrations.update.upToDate}
        title={t(success.title)}
        subtitle={t(success.description)}
        onPressSuccess={goBack}
        onBack={goBack}
      />
    );
  }
  if (task.state.type === 'error') return <OTAErrorScreenView task={task} onClose={goBack} />;
  return <OTAProgressScreenViewController task={task} deviceName={deviceName} />;
});
