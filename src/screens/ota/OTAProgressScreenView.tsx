import type { ReactNode } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { illustrations } from '@/ui/pictures/illustrations';
import { ScreenProgressView } from '@/ui/process/ScreenProgressView';
import { DeviceConnectionProgress } from '@/ui/progress/DeviceConnectionProgress';

interface OTAProgressScreenViewProps {
  tasks: readonly string[];
  activeTaskIndex: number;
  deviceName: string;
  ProgressBar: ReactNode;
}

/** An update while it has to be waited for. */
export function OTAProgressScreenView({ deviceName, ProgressBar, ...steps }: OTAProgressScreenViewProps) {
  const { t } = useTranslation();
  return (
    <ScreenProgressView
      title={t(tk.device_update.title, { deviceName })}
      ProgressBar={ProgressBar}
      ProgressComponent={
        <DeviceConnectionProgress illustration={illustrations.update.available} {...steps} />
      }
    />
  );
}
