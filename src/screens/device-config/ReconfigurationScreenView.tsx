import { useDisableTimerForScreen } from '@/core/services/IdleService';
import { isPhoneFull } from '@/core/services/NotStoredError';
import { useWork } from '@/core/services/work';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import { ObstacleToast } from '@/ui/feedback/ObstacleToast';
import { useObstacle } from '@/ui/feedback/useObstacle';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useLeaveGuard } from '@/ui/navigation/useLeaveGuard';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ScreenProgressView } from '@/ui/process/ScreenProgressView';
import { useReturnOf } from '@/ui/process/useReturnQuestion';
import { AnswerScreenView } from '@/ui/results/AnswerScreenView';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ErrorFatalScreenView, ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { usePreventInterruptProcessDialog } from '@/ui/screen/usePreventInterruptProcessDialog';
import { phoneFullTexts } from '@/ui/screen/useSave';
import { useProvisionStore } from '@/ui/stores/storeHooks';
import { DeviceConfigProgressView } from './DeviceConfigProgressView';

const { indirect } = tk.device_settings.upgrade;

const failure = {
  title: tk.provisioning.configuration_error.title,
  instructions: tk.device.remote.error_description,
};
const problemTexts: { readonly [problem: string]: Record<'title' | 'instructions', TextKey> | undefined } = {
  indirect: { title: indirect.title, instructions: indirect.hint },
  connectionError: tk.provisioning.connection_error,
};

interface ReconfigurationScreenViewProps {
  /** What the page of the success says, if that isn't the end. */
  success?: { title: string; subtitle: string; button: string };
  /** Where that leads. */
  showResult: (node: MeshDbNode) => void;
  /** Told when somebody closes the page of a failure. */
  onGiveUp?: () => void;
}

/** Follows a device that gets another configuration and joins the network again. */
export const ReconfigurationScreenView = observerFC<ReconfigurationScreenViewProps>(
  'ReconfigurationScreenView',
  ({ success, showResult, onGiveUp }) => {
    const { t } = useTranslation();
    const { dispatch } = useRootNavigation();
    const provisionStore = useProvisionStore();
    const { autoConfigAndBindingTask: task } = provisionStore;
    const state = task?.autoConfiurationState;
    const isDone = state?.type === 'complete' && state.reason === 'success';
    const isRunning = task !== null && !isDone && state?.type !== 'error';
    const isWaiting = useReturnOf(task?.ctx.device.node, task);
    const obstacle = useObstacle();
    useDisableTimerForScreen();
    useWork(isRunning);
    useDisableBackGestureForScreen();

    const { title, description } = tk.provisioning.loading.abort_alert;
    const askToWait = usePreventInterruptProcessDialog(t(title), t(description), !isRunning);
    const showDevices = () => {
      task?.cancel();
      onGiveUp?.();
      dispatch(ResetAction('TabDevices'));
      provisionStore.onLeaveProvisioning();
    };
    const leave = useLeaveGuard(
      // The page of the success has a guard of its own.
      isDone ? undefined : (leaveBy) => (isRunning ? askToWait() : leaveBy(showDevices)),
    );
    const close = () => leave(showDevices);

    if (!task || (state?.type === 'error' && state.reason === 'fatalError' && !task.canFinish)) {
      return <ErrorFatalScreenView modal={isIOS} onCloseScreen={close} />;
    }
    if (isWaiting) return <AnswerScreenView onCloseScreen={close} />;
    if (state?.type === 'error') {
      const problem =
        state.reason === 'configurationError' && state.taskState.type === 'error'
          ? state.taskState.reason
          : undefined;
      const isLost = state.reason === 'fatalError';
      const deviceTexts =
        (problem && problemTexts[problem]) ?? (isLost ? tk.provisioning.connection_error : failure);
      const texts = isPhoneFull(state) ? phoneFullTexts : deviceTexts;
      return (
        <ScreenErrorView
          onCloseScreen={close}
          ErrorPlaceholderComponent={
            <ErrorPlaceholder
              title={obstacle?.title ?? t(texts.title)}
              subtitle={obstacle?.info ?? t(texts.instructions)}
            />
          }
          ScreenFooterComponent={
            <WarningButton onPress={() => task.retry()}>
              {t(tk.provisioning.error_retry_button)}
            </WarningButton>
          }
          ScreenOverlayContent={<ObstacleToast />}
        />
      );
    }
    if (isDone) {
      const goOn = () => showResult(state.node);
      const texts = tk.device_config.success;
      return (
        <ScreenSuccessView
          title={t(texts.title)}
          subtitle={t(texts.description)}
          {...success}
          onPressSuccess={goOn}
          onBack={goOn}
        />
      );
    }
    return (
      <ScreenProgressView
        title={t(tk.device_config.loading.title)}
        ProgressComponent={<DeviceConfigProgressView state={state} />}
      />
    );
  },
);
