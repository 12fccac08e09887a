/*
 * Shows the steps of a configuration while it runs. The list has two steps, or three if the group
 * has to be processed as well.
 */
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { tk } from '@/i18n/tk';
import { ScreenProgressView } from '../process/ScreenProgressView';
import { DeviceConnectionProgress } from '../progress/DeviceConnectionProgress';

interface SwitchAndRemoteProgressScreenViewProps {
  deviceModule: Pick<DeviceModule, 'uiGroupNeedsProcessing' | 'uiGroupName'>;
}

/** A device learns what one of its buttons or sensors is to do. */
export const SwitchAndRemoteProgressScreenView = observerFC<SwitchAndRemoteProgressScreenViewProps>(
  'SwitchAndRemoteProgressScreenView',
  ({ deviceModule: { uiGroupNeedsProcessing, uiGroupName } }) => {
    const { t } = useTranslation();
    const { loading_task_1, loading_task_2, loading_task_3 } = tk.device.remote;
    const tasks = [t(loading_task_1), t(loading_task_2)];
    // Added at the end because the active index below is fixed at 1: the second step stays the
    // active one with or without this third. A step inserted earlier would shift it.
    if (uiGroupNeedsProcessing) tasks.push(t(loading_task_3, { groupName: uiGroupName ?? '' }));
    return (
      <ScreenProgressView
        title={t(tk.device.grouping.loading)}
        ProgressComponent={<DeviceConnectionProgress tasks={tasks} activeTaskIndex={1} />}
      />
    );
  },
);
