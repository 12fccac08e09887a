/*
 * Shows a running process as an illustration above a list of tasks, one per device. Each row takes
 * its state from the process, and as an observer the view follows those states without any
 * handling of its own.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, VStack, withinParent } from '@/design-system';
import type { ScheduleProcess } from '@/network/schedules/ScheduleProcess';
import { ImagePlaceholderContainer } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { YieldingIllustration } from '@/ui/pictures/YieldingIllustration';
import { ScreenProgressView } from '@/ui/process/ScreenProgressView';
import { TaskListItem } from '@/ui/progress/TaskListItem';

/** The devices that a schedule is written to, and how far that is. */
export const ScheduleProgressScreenView = observerFC<{ process: ScheduleProcess }>(
  'ScheduleProgressScreenView',
  ({ process }) => {
    const { t } = useTranslation();
    // The type of the process is also the key of its texts: a process of type deleting takes its
    // title and task text from the deleting entry. A new type therefore needs an entry with both.
    const { title, task: taskText } = tk.schedule[process.type];
    return (
      <ScreenProgressView
        title={t(title)}
        ProgressComponent={
          <ImagePlaceholderContainer>
            <YieldingIllustration source={illustrations.process} />
            <VStack spacing={8} style={withinParent}>
              {process.tasks.map(({ deviceName, state }, index) => (
                <TaskListItem key={String(index)} state={state} task={t(taskText, { device: deviceName })} />
              ))}
            </VStack>
          </ImagePlaceholderContainer>
        }
      />
    );
  },
);
