import { ProgressBar } from '@/design-system';
import { observerFC } from '@/design-system/utilities/observerFC';

/** How much of the firmware the device has; `percent` goes from 0 to 1. */
export const TaskProgressBarView = observerFC<{ task: { percent: number } | null }>(
  'TaskProgressBarView',
  ({ task }) => <ProgressBar value={task?.percent ?? 0} />,
);
