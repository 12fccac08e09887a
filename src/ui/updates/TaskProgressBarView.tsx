import { ProgressBar } from '@/design-system';
import { observerFC } from '@/design-system/utilities/observerFC';

interface TaskProgressBarViewProps {
  /** Its progress goes from 0 to 1. */
  task?: { percent?: number } | null;
}

/** How far a transfer is. */
export const TaskProgressBarView = observerFC<TaskProgressBarViewProps>('TaskProgressBarView', ({ task }) => (
  <ProgressBar value={task?.percent ?? 0} />
));
