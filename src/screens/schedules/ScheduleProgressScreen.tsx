/*
 * Connects the process of a schedule with the navigation around it. The view controller decides
 * what to show, and this page decides where its buttons lead. The back gesture is disabled, so
 * leaving goes through those ways out.
 */
import { schedulePage } from '@/ui/navigation/pagesAbout';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { ErrorFatalScreenView } from '@/ui/results/ScreenErrorView';
import { ScheduleProgressViewController } from './ScheduleProgressViewController';

/** Follows how the devices are told of a schedule, one after the other. */
export const ScheduleProgressScreen = schedulePage(
  'ScheduleProgressScreen',
  ({ schedule }) => {
    const { id: scheduleId, process } = schedule;
    const { dispatch, popToTop } = useRootScheduleNavigation();
    useDisableBackGestureForScreen();
    // Reached when no change was started before the page opened; closing then returns to the top
    // of the flow.
    if (!process) return <ErrorFatalScreenView onCloseScreen={() => popToTop()} />;
    // Resets the navigation instead of going back, so the finished flow isn't left underneath. A
    // deletion resets to the tab alone, as its schedule has no page to show.
    const showSchedule = () =>
      dispatch(ResetAction('TabSchedules', [{ name: 'ScheduleScreen', params: { scheduleId } }]));
    return (
      <ScheduleProgressViewController
        schedule={schedule}
        process={process}
        onPressDone={process.type === 'deleting' ? () => dispatch(ResetAction('TabSchedules')) : showSchedule}
        onPressRetryLater={() => {
          // Cancels first, so the process has been told to stop before the schedule is shown.
          process.cancel();
          showSchedule();
        }}
      />
    );
  },
  { isForDeleted: true },
);
