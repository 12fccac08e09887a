/*
 * Turns the two flags of an update task into what the page shows: the active step and the kind of
 * bar. Preparing gives step 0 and updating step 1, while neither gives step 2. A measured bar
 * appears only while updating; otherwise the bar is indeterminate.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { IndeterminateProgressBar } from '@/design-system';
import { observerFC } from '@/design-system/utilities/observerFC';
import { OTAProgressScreenView } from './OTAProgressScreenView';
import { TaskProgressBarView } from './TaskProgressBarView';

interface OTAProgressScreenViewControllerProps {
  /**
   * The percent runs from 0 to 1. It isn't read here: the whole task is handed to the bar, which
   * takes the figure itself.
   */
  task: { percent: number; uiIsPrepareProcessing: boolean; uiIsUpdateProcessing: boolean };
  deviceType: string;
}

/** Follows the update of a node. Only the transfer knows how far it is. */
export const OTAProgressScreenViewController = observerFC<OTAProgressScreenViewControllerProps>(
  'OTAProgressScreenViewController',
  ({ task, deviceType }) => {
    const { t } = useTranslation();
    const { uiIsPrepareProcessing, uiIsUpdateProcessing } = task;
    // These are translation keys, and their order must match the step numbers chosen below.
    const { step1, step2, step3 } = tk.device_update.loading;
    return (
      <OTAProgressScreenView
        deviceType={deviceType}
        ProgressBar={
          uiIsUpdateProcessing ? <TaskProgressBarView task={task} /> : <IndeterminateProgressBar />
        }
        tasks={[t(step1), t(step2), t(step3)]}
        activeTaskIndex={uiIsPrepareProcessing ? 0 : uiIsUpdateProcessing ? 1 : 2}
      />
    );
  },
);
