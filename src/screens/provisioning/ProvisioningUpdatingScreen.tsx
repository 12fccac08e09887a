/*
 * Shows the OTA store's task while a device is updated in the middle of being added: how to wake
 * it, an answer screen, progress or an error. The checks run in this order, and the first that
 * holds wins. Closing an error either resets to the device list or goes back one page, depending
 * on its reason.
 */
import { observer } from 'mobx-react-lite';
import { useDisableTimerForScreen } from '@/core/services/IdleService';
import { useWork } from '@/core/services/work';
import { BatteryAwaitAttentionScreenView } from '@/ui/attention/BatteryAwaitAttentionScreenView';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useReturnOf } from '@/ui/process/useReturnQuestion';
import { AnswerScreenView } from '@/ui/results/AnswerScreenView';
import { useOtaStore, useTranslationService } from '@/ui/stores/storeHooks';
import { OTAErrorScreenView } from '../ota/OTAErrorScreenView';
import { OTAProgressScreenViewController } from '../ota/OTAProgressScreenViewController';

/**
 * Follows the update of a device that is being added. The page below waits for its end, and has the last word when
 * somebody leaves the flow from here.
 */
export const ProvisioningUpdatingScreen = observer(function ProvisioningUpdatingScreen() {
  const { dispatch, goBack } = useRootNavigation();
  const translationService = useTranslationService();
  const task = useOtaStore().autoOtaTask;
  const isWaiting = useReturnOf(task?.ctx.node, task);
  useDisableTimerForScreen();
  // Without a task nothing is at work, so false is passed and the hook is still called.
  useWork(task?.isAtWork ?? false);
  useDisableBackGestureForScreen();
  // Must stay below the hooks, which need the same order on each render.
  if (!task) return null;

  const { state, uiNeedsWakeupInstructions } = task;
  const { type } = task.ctx.node;
  const deviceName = translationService.getDeviceNameForType(type);
  // Comes before isWaiting, unlike in ProvisioningScreen, where waiting hides the instructions for
  // a sleeping device.
  if (uiNeedsWakeupInstructions) {
    return <BatteryAwaitAttentionScreenView deviceType={type} deviceName={deviceName} />;
  }
  if (isWaiting) return <AnswerScreenView onCloseScreen={goBack} />;
  if (state.type !== 'error') return <OTAProgressScreenViewController task={task} deviceName={deviceName} />;
  // After a fatalError, closing drops the whole flow. After another reason it returns to the page
  // below.
  const isOver = state.reason === 'fatalError';
  return (
    <OTAErrorScreenView
      isSetup
      task={task}
      onClose={() => (isOver ? dispatch(ResetAction('TabDevices')) : goBack())}
    />
  );
});
