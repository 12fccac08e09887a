import { observer } from 'mobx-react-lite';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { useScheduleRootRoute } from '@/ui/navigation/useRootRoute';
import { ErrorFatalScreenView } from '@/ui/results/ScreenErrorView';
import { useScheduleStore } from '@/ui/stores/storeHooks';
import { ScheduleProgressViewController } from './ScheduleProgressViewController';

/** Follows how the devices are told of a schedule, one after the other. */
export const ScheduleProgressScreen = observer(function ScheduleProgressScreen() {
  const { dispatch, popToTop } = useRootScheduleNavigation();
  const { scheduleId } = useScheduleRootRoute<'ScheduleProgressScreen'>().params;
  const process = useScheduleStore().findScheduleById(scheduleId)?.process;
  useDisableBackGestureForScreen();
  if (!process) return <ErrorFatalScreenView onCloseScreen={() => popToTop()} />;
  const showSchedule = () =>
    dispatch(ResetAction('TabSchedules', [{ name: 'ScheduleScreen', params: { scheduleId } }]));
  return (
    <ScheduleProgressViewController
      process={process}
      onPressDone={process.type === 'deleting' ? () => dispatch(ResetAction('TabSchedules')) : showSchedule}
      onPressRetryLater={() => {
        process.cancel();
        showSchedule();
      }}
    />
  );
});
