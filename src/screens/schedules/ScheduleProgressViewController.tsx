/*
 * Chooses the view for the current state of a schedule process and guards the ways out of it. The
 * flags are worked out first, then both the guard and the views test them in a fixed order, so an
 * earlier case hides the later ones. Leaving by a button passes through the same guard hook,
 * except on the plain success view, which has no guard and calls onPressDone directly.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { Schedule } from '@/network/schedules/Schedule';
import type { ScheduleProcess } from '@/network/schedules/ScheduleProcess';
import { useObstacle } from '@/ui/feedback/useObstacle';
import { type LeaveGuard, useLeaveGuard } from '@/ui/navigation/useLeaveGuard';
import { illustrations } from '@/ui/pictures/illustrations';
import { ErrorPlaceholder, SuccessPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { BottomButton } from '@/ui/screen/BottomButton';
import { usePreventInterruptProcessDialog } from '@/ui/screen/usePreventInterruptProcessDialog';
import { phoneFullTexts } from '@/ui/screen/useSave';
import { useScheduleStore } from '@/ui/stores/storeHooks';
import { UnreachableScreenErrorView } from '../selection/UnreachableScreenErrorView';
import { ScheduleProblemsViewController } from './ScheduleProblemsViewController';
import { ScheduleProgressScreenView } from './ScheduleProgressScreenView';
import { scheduleProblems } from './scheduleProblems';

interface ScheduleProgressProps {
  schedule: Schedule;
  process: ScheduleProcess;
  /**
   * Used once the process is done, whether all devices took part or not.
   */
  onPressDone: () => void;
  /**
   * Ends an unfinished process: after a problem, or after a cancellation that left devices
   * overwritten.
   */
  onPressRetryLater: () => void;
}

/** A change of a schedule, from the first device over those that don't answer to its end. */
export const ScheduleProgressViewController = observerFC<ScheduleProgressProps>(
  'ScheduleProgressVC',
  ({ schedule, process, onPressDone, onPressRetryLater }) => {
    const { t } = useTranslation();
    const { done, canceled, type, running } = process;
    const isUnable = useObstacle() !== undefined;
    // An obstacle, such as one that arises while devices are being told, counts only until the
    // process is done. A later one can't turn a finished change into a failure.
    const problem = process.problem || (!done && isUnable);
    const { clock } = useScheduleStore();
    const isFull = scheduleProblems(schedule).length > 0;
    // Both conditions are needed: a cancellation alone, with no overwritten devices, isn't treated
    // as this case.
    const isOverwritten = canceled && schedule.overwrittenDevices.length > 0;
    // Done, but not by all: one device with a problem or one unable device is enough.
    const isPartial = done && (isFull || schedule.unableDevices.length > 0);
    const { abort_alert } = tk.schedule.progress;
    const askToWait = usePreventInterruptProcessDialog(
      t(abort_alert.title),
      t(abort_alert.description),
      done || problem,
    );
    // Returns undefined where leaving is free. Otherwise the guard either sends the user out
    // through the matching callback, so that its clean-up and navigation still happen, or asks
    // them to wait.
    const guard = (): LeaveGuard | undefined => {
      if (done) return isPartial ? (leave) => leave(onPressDone) : undefined;
      if (isOverwritten) return (leave) => leave(onPressRetryLater);
      // Only creating and updating leave through retry later. A deletion with a problem passes
      // this line, and the next one returns undefined, so it can be left without a guard.
      if (problem && (type === 'creating' || type === 'updating')) return (leave) => leave(onPressRetryLater);
      // What remains is a process under way, without a problem or a cancellation: the user is
      // asked to wait.
      return problem || canceled ? undefined : () => askToWait();
    };
    const leave = useLeaveGuard(guard());

    const texts = tk.schedule[type];
    // Tested before the problem view, so overwritten devices are listed even if a problem is
    // present too.
    if (isOverwritten) {
      const { overwritten, overwritten_info } = tk.schedule.problems;
      return (
        <ScreenErrorView
          backButton="none"
          ErrorPlaceholderComponent={
            <>
              <ErrorPlaceholder
                illustration={illustrations.problem}
                title={t(overwritten)}
                subtitle={t(overwritten_info)}
              />
              <ScheduleProblemsViewController schedule={schedule} />
            </>
          }
          ScreenFooterComponent={
            <BottomButton justifyContent="center" onPress={() => leave(onPressRetryLater)}>
              {t(tk.common.finish)}
            </BottomButton>
          }
        />
      );
    }
    if (isPartial) {
      const { problems } = tk.schedule;
      // Unable devices alone don't spoil the success. With no problems, two devices that follow
      // and one unable, the success text appears above the list; with none that follow, the error
      // title does.
      const isFollowed = !isFull && schedule.devices.length > 0;
      return (
        <ScreenErrorView
          backButton="none"
          ErrorPlaceholderComponent={
            <>
              {isFollowed ? (
                <SuccessPlaceholder title={t(texts.success_title)} subtitle={t(texts.success_description)} />
              ) : (
                <ErrorPlaceholder
                  illustration={illustrations.problem}
                  title={t(isFull ? problems.limit : problems.unable)}
                  subtitle={isFull ? t(problems[type]) : undefined}
                />
              )}
              <ScheduleProblemsViewController schedule={schedule} />
            </>
          }
          ScreenFooterComponent={
            <BottomButton justifyContent="center" onPress={() => leave(onPressDone)}>
              {t(tk.common.finish)}
            </BottomButton>
          }
        />
      );
    }
    // Partial results have returned above, so this is a success without exceptions.
    if (done) {
      return (
        <ScreenSuccessView
          title={t(texts.success_title)}
          subtitle={t(texts.success_description)}
          onPressSuccess={onPressDone}
          onBack={onPressDone}
        />
      );
    }
    if (problem) {
      const { unreachable, wrong_date } = tk.schedule;
      const { no_connection, info, searching } = unreachable;
      const otherTexts = clock.isDateWrong ? wrong_date : { title: no_connection, description: info };
      // The most specific cause wins: a full phone comes before a wrong date, and a wrong date
      // before a missing connection.
      const { title, description } = process.isPhoneFull ? phoneFullTexts : otherTexts;
      return (
        <UnreachableScreenErrorView
          errorTitle={t(title)}
          errorSubtitle={t(description)}
          isProcessing={running}
          searchingTitle={t(searching)}
          onPressRetryLater={() => leave(onPressRetryLater)}
          modal={isIOS}
        />
      );
    }
    // Neither done nor held up by a problem, so the tasks themselves are shown.
    return <ScheduleProgressScreenView process={process} />;
  },
);
