/*
 * Follows the deletion of a room through the room's own state and shows progress, success or a
 * blocked page. Blocked means that the state is still at preparing while the record is no longer
 * marked for deletion. From there a retry tells the members once more and, if none are left
 * following, starts the deletion again. Leaving is held back only while the deletion is under way.
 */
import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ONE_ROUND } from '@/devices/tasks/regroup';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useLeaveGuard } from '@/ui/navigation/useLeaveGuard';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { ScreenProgressView } from '@/ui/process/ScreenProgressView';
import { DeviceConnectionProgress } from '@/ui/progress/DeviceConnectionProgress';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { usePreventInterruptProcessDialog } from '@/ui/screen/usePreventInterruptProcessDialog';
import { useSave } from '@/ui/screen/useSave';
import { UnreachableScreenErrorView } from '../selection/UnreachableScreenErrorView';

/** How a room is deleted. It can't be while devices that have moved out still obey it. */
export const RoomDeletionScreen = groupPage(
  'RoomDeletionScreen',
  ({ group: room }) => {
    const { t } = useTranslation();
    const { navigate, popToTop } = useRootSettingsNavigation();
    // Covers only the round of telling; the deletion that may follow shows through the room's
    // state.
    const [isRetrying, setRetrying] = useState(false);
    const { save } = useSave();
    const state = room.uiDeletionState;
    const isDone = state === 'done';
    // By then the devices may have left by themselves, but the deletion was taken back.
    const isBlocked = state === 'prepare' && !room.record.isToBeDeleted;
    const { title, abort_alert, progress, success } = tk.room.delete;

    useDisableBackGestureForScreen();
    // Done and blocked both count as nothing to interrupt, here and in the guard below.
    const askToWait = usePreventInterruptProcessDialog(
      t(abort_alert.title),
      t(abort_alert.description),
      isDone || isBlocked,
    );
    const leave = useLeaveGuard(isDone || isBlocked ? undefined : askToWait);

    if (isDone) {
      // Goes back to the top of the stack first, so the finished deletion isn't left beneath the
      // room manager.
      const finish = () => {
        popToTop();
        navigate('RoomManagerScreen');
      };
      return (
        <ScreenSuccessView
          title={t(tk.group.deletion.success_title)}
          subtitle={t(success.description)}
          onPressSuccess={finish}
          onBack={finish}
        />
      );
    }
    if (isBlocked) {
      // Tells the members for one round and waits for it before looking at areFollowing. If that
      // is still true, nothing is deleted and the blocked page stays, ready for another try. While
      // the round runs, onPressRetry is undefined, so no second one can begin.
      const retry = async () => {
        setRetrying(true);
        await room.members.tell(ONE_ROUND);
        setRetrying(false);
        if (!room.members.areFollowing) await save(() => room.onPressDeleteRoom());
      };
      return (
        <UnreachableScreenErrorView
          errorTitle={t(tk.room.move.problems.deleting)}
          errorSubtitle={t(tk.group.creation.unreachable.info)}
          isProcessing={isRetrying}
          onCloseScreen={() => leave(() => navigate('RoomScreen', { groupId: room.id }))}
          onPressRetry={isRetrying ? undefined : retry}
        />
      );
    }
    // Preparing is the first step, index 0; any other state that gets here shows the second, index
    // 1.
    return (
      <ScreenProgressView
        title={t(title, { roomName: room.uiNameLabel })}
        ProgressComponent={
          <DeviceConnectionProgress
            tasks={[t(progress.prepare), t(progress.remove.group)]}
            activeTaskIndex={state === 'prepare' ? 0 : 1}
          />
        }
      />
    );
  },
  { isForDeleted: true },
);
