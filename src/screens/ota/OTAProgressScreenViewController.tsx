import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { IndeterminateProgressBar, observerFC } from '@/design-system';
import type { AutoOtaTask } from '@/pipelines/updates/AutoOtaTask';
import { OTAProgressScreenView } from './OTAProgressScreenView';
import { TaskProgressBarView } from './TaskProgressBarView';

/** How far the update of a node has come. */
export const OTAProgressScreenViewController = observerFC<{ task: AutoOtaTask; deviceName: string }>(
  'OTAProgressScreenVC',
  ({ task, deviceName }) => {
    const { t } = useTranslation();
    const { step1, step2, step3 } = tk.device_update.loading;
    const { uiIsPrepareProcessing, uiIsUpdateProcessing } = task;
    return (
      <OTAProgressScreenView
        deviceName={deviceName}
        tasks={[t(step1), t(step2), t(step3)]}
        activeTaskIndex={uiIsPrepareProcessing ? 0 : uiIsUpdateProcessing ? 1 : 2}
        ProgressBar={
          uiIsUpdateProcessing ? <TaskProgressBarView task={task} /> : <IndeterminateProgressBar />
        }
      />
    );
  },
);
