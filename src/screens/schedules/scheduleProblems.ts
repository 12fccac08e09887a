import type { Device } from '@/devices/model/Device';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import type { Schedule } from '@/network/schedules/Schedule';

interface ScheduleProblem {
  device: Device;
  text: TextKey;
}

/** The devices that don't hold what they should, once nobody works on them any more. */
export function scheduleProblems({ process, fullDevices, overwrittenDevices }: Schedule): ScheduleProblem[] {
  const { problems } = tk.schedule;
  const open = process?.canceled ? process.outstandingDevices : [];
  return [
    ...open.map((device) => ({
      device,
      text: overwrittenDevices.includes(device) ? problems.overwritten : problems[process!.type],
    })),
    ...fullDevices.map((device) => ({ device, text: problems.limit })),
  ];
}
