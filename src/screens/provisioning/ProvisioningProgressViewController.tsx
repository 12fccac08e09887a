/*
 * Translates the configuration state of a provisioning task into a position in a list of three
 * steps, and redraws as the observed state moves on.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { AutoProvisioningAndBindingTask } from '@/pipelines/provisioning/AutoProvisioningAndBindingTask';
import { DeviceConnectionProgress } from '@/ui/progress/DeviceConnectionProgress';
import { provisioningStep } from './provisioningStage';

/** The steps of adding a device. */
export const ProvisioningProgressViewController = observerFC<{ task: AutoProvisioningAndBindingTask }>(
  'ProvisioningProgressViewController',
  ({ task }) => {
    const { t } = useTranslation();
    const { step_1, step_2, step_3 } = tk.provisioning.loading;
    // provisioningStep gives an index into these texts, so their order has to match its numbering.
    return (
      <DeviceConnectionProgress
        tasks={[t(step_1), t(step_2), t(step_3)]}
        activeTaskIndex={provisioningStep(task.configurationState)}
      />
    );
  },
);
