import type { ComponentProps } from 'react';
import Animated, { FadeOutUp } from 'react-native-reanimated';
import { observerFC } from '@/design-system';
import type { ProcessItemState } from '@/devices/tasks/TaskUiState';
import { TaskListItem } from '../progress/TaskListItem';

interface ProcessTaskListItemProps extends Omit<ComponentProps<typeof TaskListItem>, 'state'> {
  // Functions, so that a change draws this row alone.
  state: () => ProcessItemState;
  /** How often the step failed before. */
  retryCount: () => number;
  /** A finished step goes when it failed less often than that. */
  collapseDoneRetryCount: () => number;
}

/** A step of a process. When others have trouble, those that are done make room for them. */
export const ProcessTaskListItem = observerFC<ProcessTaskListItemProps>(
  'ProcessTaskListItem',
  ({ state, retryCount, collapseDoneRetryCount, ...rowProps }) => {
    const current = state();
    if (current === 'done' && retryCount() < collapseDoneRetryCount()) return null;
    return (
      <Animated.View exiting={FadeOutUp}>
        <TaskListItem state={current} {...rowProps} />
      </Animated.View>
    );
  },
);
