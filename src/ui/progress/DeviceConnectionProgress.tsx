/*
 * Shows a picture with a list of steps below it, where one index says how far the work is.
 * `DeviceConnectionProgress` adds the picture and leaves out the list when there are no tasks;
 * `DeviceConnectionTaskList` can be used alone. `stateAt` derives the state of each row from the
 * index, so callers keep no states of their own.
 */
import { type ComponentProps, Fragment, type ReactNode } from 'react';
import { VStack, withinParent } from '@/design-system';
import type { ImageProps } from '../pictures/Image';
import { ImagePlaceholderContainer } from '../pictures/ImagePlaceholder';
import { illustrations } from '../pictures/illustrations';
import { YieldingIllustration } from '../pictures/YieldingIllustration';
import { TaskListItem } from './TaskListItem';

interface DeviceConnectionTaskListProps {
  tasks: readonly string[];
  /**
   * Counts from 0. The length of `tasks` marks all as done, and -1 leaves all pending; in both
   * cases `count` and `details` are not shown.
   */
  activeTaskIndex: number;
  /** How much of the active one is done. */
  count?: string;
  /** What there is to say of the active one. */
  details?: ReactNode;
}

interface DeviceConnectionProgressProps
  extends Partial<DeviceConnectionTaskListProps>,
    ComponentProps<typeof ImagePlaceholderContainer> {
  illustration?: ImageProps['source'];
}

/** What goes on, step by step, under a picture of it. */
export const DeviceConnectionProgress = ({
  tasks = [],
  activeTaskIndex = 0,
  count,
  details,
  illustration = illustrations.process,
  ...containerProps
}: DeviceConnectionProgressProps) => (
  <ImagePlaceholderContainer {...containerProps}>
    <YieldingIllustration source={illustration} />
    {tasks.length > 0 ? (
      <DeviceConnectionTaskList
        tasks={tasks}
        activeTaskIndex={activeTaskIndex}
        count={count}
        details={details}
      />
    ) : null}
  </ImagePlaceholderContainer>
);

/**
 * With index 1 of three steps the rows are done, active and pending. A failed step can't be
 * expressed here.
 */
const stateAt = (index: number, activeIndex: number) =>
  index < activeIndex ? 'done' : index === activeIndex ? 'active' : 'pending';

/**
 * Keys are positions, so a row belongs to its place in the list and not to its text.
 */
export const DeviceConnectionTaskList = ({
  tasks,
  activeTaskIndex,
  count,
  details,
}: DeviceConnectionTaskListProps) => (
  <VStack spacing={8} paddingHorizontal={16} style={withinParent}>
    {tasks.map((task, index) => (
      <Fragment key={String(index)}>
        <TaskListItem
          task={task}
          state={stateAt(index, activeTaskIndex)}
          count={index === activeTaskIndex ? count : undefined}
        />
        {index === activeTaskIndex ? details : null}
      </Fragment>
    ))}
  </VStack>
);
