/*
 * Lays out the update page from plain props: the type gives the device name for the title, the bar
 * is passed through, and the remaining props go on to the list of steps. It holds no state of its
 * own.
 */
import type { ReactNode } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { illustrations } from '../pictures/illustrations';
import { ScreenProgressView } from '../process/ScreenProgressView';
import { DeviceConnectionProgress } from '../progress/DeviceConnectionProgress';
import { useTranslationService } from '../stores/storeHooks';

interface OTAProgressScreenViewProps {
  deviceType: string;
  /** The steps of the update. */
  tasks: readonly string[];
  /**
   * Counts from 0, as the caller's three steps do: 0 is the first of them.
   */
  activeTaskIndex: number;
  /**
   * A finished element and not a component, in spite of its capital letter, so the caller decides
   * which bar is shown.
   */
  ProgressBar: ReactNode;
}

/** The page of a device while it gets new firmware. */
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
