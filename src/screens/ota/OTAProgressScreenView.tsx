import type { ReactNode } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { illustrations } from '@/ui/pictures/illustrations';
import { ScreenProgressView } from '@/ui/process/ScreenProgressView';
import { DeviceConnectionProgress } from '@/ui/progress/DeviceConnectionProgress';
import { useTranslationService } from '@/ui/stores/storeHooks';

interface OTAProgressScreenViewProps {
  tasks: readonly string[];
  activeTaskIndex: number;
  deviceType: string;
  ProgressBar: ReactNode;
}

/** An update while it has to be waited for. */
export function OTAProgressScreenView({ deviceType, ProgressBar, ...steps }: OTAProgressScreenViewProps) {
  const { t } = useTranslation();
  const deviceName = useTranslationService().getDeviceNameForType(deviceType);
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
