/*
 * Follows a RoomMove from its start to its end and picks the page by the task's state: an error
 * page with retry, a success page, or the progress list for everything else. It owns no state
 * itself; pressing retry calls the task again and the observer renders what comes of it. Leaving
 * goes through a guard that depends on the same state.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import type { RoomMove } from '@/devices/tasks/RoomMove';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useLeaveGuard } from '@/ui/navigation/useLeaveGuard';
import { ScreenProgressView } from '@/ui/process/ScreenProgressView';
import { DeviceConnectionProgress } from '@/ui/progress/DeviceConnectionProgress';
import { TaskListItem } from '@/ui/progress/TaskListItem';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { usePreventInterruptProcessDialog } from '@/ui/screen/usePreventInterruptProcessDialog';
import { phoneFullTexts } from '@/ui/screen/useSave';
import { testIds } from '@/ui/testIds';
import { UnreachableScreenErrorView } from '../selection/UnreachableScreenErrorView';

interface MovingProgressProps {
  task: RoomMove;
  /**
   * Rooms and single devices share this view, so both groups of texts need the same keys for
   * progress, success and error.
   */
  texts: typeof tk.room.move | typeof tk.device.move;
  /** Goes to where the move began. */
  onComplete: () => void;
  /** More work follows, so success is no page. */
  isContinued?: boolean;
}

/** How devices move from one room to another. */
export const MovingProgressView = observer(function MovingProgressView({
  task,
  texts,
  onComplete,
  isContinued = false,
}: MovingProgressProps) {
  const { t } = useTranslation();
  const { state, baseRoom, targetRoom, uiTaskIndex, uiDeviceTasks } = task;
  const { abort_alert } = tk.room.delete;
  // The last argument is true whenever no move is loading, so it follows the same state as the
  // guard below.
  const askToWait = usePreventInterruptProcessDialog(
    t(abort_alert.title),
    t(abort_alert.description),
    state.type !== 'loading',
  );
  useDisableBackGestureForScreen();
  // While loading, an attempt to leave asks the person to wait; after an error it ends in
  // onComplete. The error entry names leave before it is declared, which works because it is
  // called only after this render has assigned it. Calling it right here would throw.
  const guards = { loading: askToWait, error: () => leave(onComplete), idle: undefined, success: undefined };
  const leave = useLeaveGuard(guards[state.type]);
  const close = () => leave(onComplete);
  // The same call that first started the move from the target selection.
  const retry = () => void task.onPressConfirmMoving();
  // The devices not finished yet. The error page lists them by name, and the progress count is
  // derived from them.
  const open = uiDeviceTasks.filter(({ isFinished }) => !isFinished);

  if (state.type === 'error') {
    const { title } = texts.error;
    const { no_connection, info } = tk.group.creation.unreachable;
    // An updateError gets the texts of the move itself. Any other reason is shown as unreachable
    // devices, with one line for each device still open.
    return state.reason === 'updateError' ? (
      <ScreenErrorView
        backButton="back"
        onCloseScreen={close}
        ErrorPlaceholderComponent={
          <ErrorPlaceholder title={t(title)} subtitle={t(phoneFullTexts.description)} />
        }
        ScreenFooterComponent={
          <WarningButton testID={testIds.room.move.retry} onPress={retry}>
            {t(tk.common.retry)}
          </WarningButton>
        }
      />
    ) : (
      <UnreachableScreenErrorView
        errorTitle={t(no_connection)}
        errorSubtitle={[t(info), ...open.map(({ uiContext: { device } }) => `- ${device.nameLabel}`)].join(
          '\n',
        )}
        onCloseScreen={close}
        onPressRetry={retry}
      />
    );
  }
  // With isContinued a success falls through to the progress view below, so the page stays until
  // the caller goes on.
  if (state.type === 'success' && !isContinued) {
    const { title, subtitle } = texts.success;
    return (
      <ScreenSuccessView
        title={t(title)}
        subtitle={t(subtitle)}
        modal={isIOS}
        onPressSuccess={onComplete}
        onBack={onComplete}
      />
    );
  }
  const { title, step1, step2, step3 } = texts.progress;
  // With 5 devices of which 2 are still open, the count reads (3/5). A single device gets no
  // count.
  const all = uiDeviceTasks.length;
  return (
    <ScreenProgressView
      title={t(title)}
      ProgressComponent={
        <DeviceConnectionProgress
          tasks={[
            t(step1),
            t(step2, { name: baseRoom.uiNameLabel }),
            t(step3, { name: targetRoom?.uiNameLabel ?? '' }),
          ]}
          activeTaskIndex={uiTaskIndex}
          // Of many devices, only the first ones are in sight.
          count={all > 1 ? `(${all - open.length}/${all})` : undefined}
          details={uiDeviceTasks.map(({ uiContext: { device }, state: deviceState }) => (
            <TaskListItem key={device.id} task={device.nameLabel} state={deviceState} paddingLeft={32} />
          ))}
        />
      }
    />
  );
});
