import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { AutoConfigState } from '@/pipelines/configuration/AutoConfigAndBindingTask';
import { DeviceConnectionProgress } from '@/ui/progress/DeviceConnectionProgress';
import { mapAutoConfigState } from './mapAutoConfigState';

/** How far a device has got that becomes another one. */
export function DeviceConfigProgressView({ state }: { state?: AutoConfigState }) {
  const { t } = useTranslation();
  const { step_1, step_2, step_3, step_4 } = tk.device_config.loading;
  return (
    <DeviceConnectionProgress
      tasks={[t(step_1), t(step_2), t(step_3), t(step_4)]}
      activeTaskIndex={mapAutoConfigState(state)}
    />
  );
}
