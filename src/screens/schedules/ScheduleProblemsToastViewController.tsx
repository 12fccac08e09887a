/*
 * Shows a message with a retry button while devices still have to be told of a change. A lost
 * network connection takes precedence, since a retry needs the network.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { ScheduleProcess } from '@/network/schedules/ScheduleProcess';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';

interface ScheduleProblemsToastProps {
  scheduleProcess: ScheduleProcess;
  onRetry?: () => void;
}

/** Offers to tell the devices that have missed a change of the schedule. */
export const ScheduleProblemsToastViewController = observerFC<ScheduleProblemsToastProps>(
  'ScheduleProblemsToastVC',
  ({ scheduleProcess, onRetry }) => {
    const { t } = useTranslation();
    if (!useIsNetworkConnected()) return <NetworkToastViewController />;
    // No outstanding devices means nothing to retry, so no message.
    if (scheduleProcess.outstandingDevices.length === 0) return null;
    const retry = () => {
      // The retry isn't waited for: onRetry runs right after the start, early enough to open a
      // page that follows the progress.
      void scheduleProcess.retry();
      onRetry?.();
    };
    return (
      <SnackBarWrapped
        label={t(tk.schedule.problems[scheduleProcess.type])}
        action={{ label: t(tk.schedule.problems.retry), onPress: retry }}
      />
    );
  },
);
