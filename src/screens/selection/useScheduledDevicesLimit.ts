import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { Device } from '@/devices/model/Device';
import { isScheduledDevice } from '@/devices/parts/DeviceSchedules';

/** Whether some of these devices can't take another schedule, and what to say about it. */
export function useScheduledDevicesLimit(devices: readonly Device[]) {
  const { t } = useTranslation();
  const count = devices.filter(
    (device) => isScheduledDevice(device) && device.schedules.isAtScheduleLimit,
  ).length;
  return count > 0
    ? { someFull: true, label: t(tk.schedule.problems.limit_count, { count, total: devices.length }) }
    : { someFull: false };
}
