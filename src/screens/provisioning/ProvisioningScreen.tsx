/*
 * Turns the state of the provisioning task into a stage, and the stage into the page to show:
 * progress, instructions for a sleeping device, an update, an error or the success. Leaving goes
 * through one guard, which asks people to wait while work is going on and otherwise cancels the
 * task and returns to the device list. A retry stays on this page, where a new state brings
 * another stage.
 */
import { observer } from 'mobx-react-lite';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import { useDisableTimerForScreen } from '@/core/services/IdleService';
import { useWork } from '@/core/services/work';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { autoProvisioningStateDebugDescription } from '@/pipelines/provisioning/AutoProvisioningAndBindingTask';
import { BatteryAwaitAttentionScreenView } from '@/ui/attention/BatteryAwaitAttentionScreenView';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useLeaveGuard } from '@/ui/navigation/useLeaveGuard';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ScreenProgressView } from '@/ui/process/ScreenProgressView';
import { useReturnOf } from '@/ui/process/useReturnQuestion';
import { AnswerScreenView } from '@/ui/results/AnswerScreenView';
import { ErrorFatalScreenView } from '@/ui/results/ScreenErrorView';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { useLogger } from '@/ui/screen/useLogger';
import { usePreventInterruptProcessDialog } from '@/ui/screen/usePreventInterruptProcessDialog';
import { useProvisionStore, useTranslationService } from '@/ui/stores/storeHooks';
import { ProvisioningErrorScreenView } from './ProvisioningErrorScreenView';
import { ProvisioningProgressViewController } from './ProvisioningProgressViewController';
import { ProvisioningUpdateAvailableScreenView } from './ProvisioningUpdateAvailableScreenView';
import { provisioningStage } from './provisioningStage';
import { useUpdateOnTheWay } from './useUpdateOnTheWay';

/** Follows how the device is added, to the end or to a way out. */
export const ProvisioningScreen = observer(function ProvisioningScreen() {
  const { t } = useTranslation();
  const { dispatch } = useRootNavigation();
  const provisionStore = useProvisionStore();
  const translationService = useTranslationService();
  const task = provisionStore.autoProvisioningAndBindingTask;
  const state = task?.configurationState;
  const { type, vendorInfo } = task?.ctx.node ?? {};
  // A missing task or type still yields a name for the title, taken from the generic type.
  const deviceType = type ?? GENERIC_TYPE;
  const deviceName = translationService.getDeviceNameForType(deviceType);
  const stage = provisioningStage(state, vendorInfo?.needsAttention);
  const update = useUpdateOnTheWay();
  const isWaiting = useReturnOf(task?.node, task);
  useDisableTimerForScreen();
  useDisableBackGestureForScreen();
  useLogger('Provisioning', 'verbose').verbose('with state', {
    configState: state && autoProvisioningStateDebugDescription(state),
  });

  // The stage alone doesn't tell: with an update at work it may be outdated, and the page is busy
  // all the same.
  const isBusy = stage === 'working' || stage === 'asleep' || update.isAtWork;
  useWork(isBusy);
  const { title, description } = tk.provisioning.loading.abort_alert;
  const askToWait = usePreventInterruptProcessDialog(t(title), t(description), !isBusy);
  // Shared by the close buttons and the guard. Without a task there is nothing to cancel, yet the
  // way to the device list stays open.
  const showDevices = () => {
    task?.cancel();
    dispatch(ResetAction('TabDevices'));
    provisionStore.onLeaveProvisioning();
  };
  // While busy, the question is put and leaveBy isn't called from here. Otherwise leaveBy gets the
  // whole way out, so that going back cancels the task just as closing does.
  const leave = useLeaveGuard(
    // The page of the success has a guard of its own.
    stage === 'done' ? undefined : (leaveBy) => (isBusy ? askToWait() : leaveBy(showDevices)),
  );
  const close = () => leave(showDevices);

  // Checked before the stages, so it hides whatever they would show, success included.
  if (isWaiting) return <AnswerScreenView onCloseScreen={close} />;
  switch (stage) {
    case 'done': {
      // The id is taken from a complete state. Without one, ResetAction gets no second page, and
      // TabDevices opens alone.
      const deviceId = state?.type === 'complete' ? state.node.primaryDevice?.id : undefined;
      const openDevice = () =>
        dispatch(
          ResetAction('TabDevices', deviceId ? [{ name: 'DeviceScreen', params: { deviceId } }] : undefined),
        );
      const success = tk.device_config.success;
      return (
        <ScreenSuccessView
          title={t(success.title)}
          subtitle={t(success.description)}
          onPressSuccess={openDevice}
          onBack={openDevice}
        />
      );
    }
    // Gets no way to close, in keeping with asleep counting as busy above.
    case 'asleep':
      return <BatteryAwaitAttentionScreenView deviceType={deviceType} deviceName={deviceName} />;
    case 'outdated':
      return (
        <ProvisioningUpdateAvailableScreenView
          deviceType={deviceType}
          onPressUpdate={update.start}
          onCloseScreen={close}
        />
      );
    case 'lost': {
      // It is a member that lacks its place in the home: that can be made up for.
      const node = task && !task.node.setupComplete ? task.node : undefined;
      // With a complete node or no task there is nothing to make up for, so closing is what
      // remains.
      if (!node) return <ErrorFatalScreenView modal={isIOS} onCloseScreen={close} />;
      return (
        <ProvisioningErrorScreenView
          onCloseScreen={close}
          onPressRetry={() => provisionStore.retryAutoBindAndConfiguration(node)}
        />
      );
    }
    // Here the task itself tries again, in contrast to lost, where the store is given the node.
    case 'failed':
      return <ProvisioningErrorScreenView onCloseScreen={close} onPressRetry={() => task?.retry()} />;
    // Takes working and whatever stage has no case above. Without a task, the steps are left out.
    default:
      return (
        <ScreenProgressView
          title={t(tk.provisioning.title, { deviceName })}
          ProgressComponent={task ? <ProvisioningProgressViewController task={task} /> : null}
        />
      );
  }
});
