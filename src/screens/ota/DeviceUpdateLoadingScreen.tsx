import { useEffect } from 'react';
import { observerFC } from '@/design-system';
import { BatteryAwaitAttentionScreenView } from '@/ui/attention/BatteryAwaitAttentionScreenView';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useReturnOf } from '@/ui/process/useReturnQuestion';
import { AnswerScreenView } from '@/ui/results/AnswerScreenView';
import { ErrorFatalScreenView } from '@/ui/results/ScreenErrorView';
import { useOtaStore } from '@/ui/stores/storeHooks';
import { OTAErrorScreenView } from './OTAErrorScreenView';
import { OTAProgressScreenViewController } from './OTAProgressScreenViewController';
import { UpdateSuccessScreenView } from './UpdateSuccessScreenView';
import { useStayDuringUpdate } from './useStayDuringUpdate';

/** Follows the update of a device, and keeps people from leaving it half done. */
export const DeviceUpdateLoadingScreen = observerFC('DeviceUpdateLoadingScreen', () => {
  const { goBack } = useRootNavigation();
  const otaStore = useOtaStore();
  const { autoOtaTask: task } = otaStore;
  const isAtWork = task?.isAtWork ?? false;

  const isWaiting = useReturnOf(task?.ctx.node, task);
  useStayDuringUpdate(isAtWork);
  useEffect(() => () => otaStore.onLeaveUpdate(), [otaStore]);

  if (!task) return <ErrorFatalScreenView />;
  const { type, primaryDevice } = task.ctx.node;
  const deviceName = primaryDevice?.nameLabel ?? '';
  if (task.uiNeedsWakeupInstructions) {
    return <BatteryAwaitAttentionScreenView deviceType={type} deviceName={deviceName} />;
  }
  if (task.uiIsFinishMigrationCompleted) return <UpdateSuccessScreenView onClose={goBack} />;
  if (isWaiting) return <AnswerScreenView onCloseScreen={goBack} />;
  if (task.state.type === 'error') return <OTAErrorScreenView task={task} onClose={goBack} />;
  return <OTAProgressScreenViewController task={task} deviceName={deviceName} />;
});
