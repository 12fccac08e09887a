import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import type { ScheduleProcess } from '@/network/schedules/ScheduleProcess';

interface ScheduleProblem {
  device: ScheduledDevice;
  text: TextKey;
}

/** The devices that don't hold what they should, once nobody works on them any more. */
export function scheduleProblems(process: ScheduleProcess): ScheduleProblem[] {
  const { canceled, outstandingDevices, skippedDevices, type } = process;
  // A device that never got the schedule rests as well as the others.
  const full = type === 'deactivating' ? [] : skippedDevices;
  return [
    ...(canceled ? outstandingDevices : []).map((device) => ({ device, text: tk.schedule.problems[type] })),
    ...full.map((device) => ({ device, text: tk.schedule.problems.limit })),
  ];
}
