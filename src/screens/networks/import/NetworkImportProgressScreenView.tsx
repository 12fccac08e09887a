/*
 * Shows the progress of an import that needs no devices, with the title doubling as its single
 * task.
 */
import { ScreenProgressView } from '@/ui/process/ScreenProgressView';
import { DeviceConnectionProgress } from '@/ui/progress/DeviceConnectionProgress';

export const NetworkImportProgressScreenView = ({ title }: { title: string }) => (
  <ScreenProgressView
    needsDevices={false}
    title={title}
    ProgressComponent={<DeviceConnectionProgress tasks={[title]} />}
  />
);
