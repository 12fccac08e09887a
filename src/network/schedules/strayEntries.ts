import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import type { KvoMeshScheduleData, MeshScheduleId } from '@/mesh/formats/schedule';
import { parseScheduleRegister, SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';

const NOTHING = parseScheduleRegister({
  year: 0,
  month: 0,
  day: 0,
  hour: 0,
  minute: 0,
  second: 0,
  dayOfWeek: 0,
  action: SCHEDULE_ACTION.NONE,
  transitionTime: { resolution: 0, steps: 0 },
  sceneNumber: 0,
});

/**
 * What a device holds for no schedule: the end of one that has none any more, or a whole schedule that was deleted
 * without the device, or that a file had in a form that nobody can read. It would go on switching.
 */
export function strayEntriesOn(
  device: ScheduledDevice,
  known: ReadonlySet<MeshScheduleId>,
): KvoMeshScheduleData[] {
  return device.schedules.scheduleRegisters
    .filter(({ meshScheduleId }) => !known.has(meshScheduleId))
    .map(({ meshScheduleId: id }) => ({ id, scheduleRegister: NOTHING }));
}
