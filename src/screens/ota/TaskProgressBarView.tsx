import { observerFC, ProgressBar } from '@/design-system';

/** How much of the firmware the device has; `percent` goes from 0 to 1. */
export const TaskProgressBarView = observerFC<{ task: { percent: number } | null }>(
  'TaskProgressBarView',
  ({ task }) => <ProgressBar value={task?.percent ?? 0} />,
);
