import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { stdlib } from '@/core/stdlib/stdlib';
import { isScheduledDevice } from '@/devices/parts/DeviceSchedules';
import { scheduledTimeOf } from '@/mesh/schedules/scheduledTimeOf';
import type { GroupStore } from '@/network/groups/GroupStore';
import type { Schedule } from '@/network/schedules/Schedule';
import { isGroupScheduleTargetType } from '@/network/schedules/scheduleTarget';

const SENDINGS = 3;
const PAUSE = 300;

/**
 * Tells all devices of the schedule's group of its start in one message that nobody answers. Its index has to be the
 * same on each of them, or it would overwrite their other schedules.
 */
export async function applyViaGroup(schedule: Schedule, groupStore: GroupStore): Promise<void> {
  const { target, start } = schedule;
  if (!isGroupScheduleTargetType(target)) return;
  const group = groupStore.findGroupById(target.groupId);
  const devices = group?.members.devices.filter(isScheduledDevice) ?? [];
  const index = devices[0]?.schedules.scheduleInfo(start)?.index;
  if (!group || index === undefined) return;
  if (devices.some((device) => device.schedules.scheduleInfo(start)?.index !== index)) return;

  const time = scheduledTimeOf(start.scheduleRegister);
  const message = Messages.SchedulerActionSetUnacknowledged(index, time);
  for (let sending = 1; sending <= SENDINGS; sending++) {
    if (sending > 1) await stdlib.promise.timeout(PAUSE);
    await group.ctx.network.link.tell(message, group.multicastAddress.asNumber);
  }
  await schedule.noteStartTold(devices);
  schedule.clearProcess();
}
