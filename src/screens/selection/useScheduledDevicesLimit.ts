import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isScheduledDevice } from '@/devices/model/ScheduledDevice';

/** Whether some of these devices can't take another schedule, and what to say about it. */
export function useScheduledDevicesLimit(devices: readonly object[]) {
  const { t } = useTranslation();
  const count = devices.filter((device) => isScheduledDevice(device) && device.isAtScheduleLimit).length;
  return count > 0
    ? { someFull: true, label: t(tk.schedule.problems.limit_count, { count, total: devices.length }) }
    : { someFull: false };
}
