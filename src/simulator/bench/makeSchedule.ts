import { Time } from '@internationalized/date';
import { when } from 'mobx';
import { GroupId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import type { Network } from '@/network/networks/Network';
import type { Schedule } from '@/network/schedules/Schedule';
import type { ScheduleEditData } from '@/network/schedules/scheduleRegisters';

/** As a time picker answers it: "22:30". */
export const at = (text: string): NetworkTime => {
  const [hour, minute] = text.split(':').map(Number);
  return NetworkTime(new Time(hour, minute));
};

/** What a plan for everything has to know of a network. */
interface Home {
  groupStore: { allGroup: { id: string } | null };
}

/** Turns on all lights at ten in the evening, once. */
export const planFor = ({ groupStore }: Home, changes: Partial<ScheduleEditData> = {}): ScheduleEditData => ({
  name: 'Night',
  target: { groupId: GroupId.make(groupStore.allGroup!.id), action: { type: SCHEDULE_ACTION.TURN_ON } },
  start: at('22:00'),
  transitionTime: { resolution: 0, steps: 0 },
  repeat: [],
  active: true,
  ...changes,
});

/** Settles when the devices that can follow it do so. */
export async function makeSchedule(network: Network, changes?: Partial<ScheduleEditData>): Promise<Schedule> {
  const { scheduleStore } = network;
  const schedule = scheduleStore.findScheduleById(scheduleStore.addSchedule(planFor(network, changes)))!;
  await when(() => schedule.state === 'active');
  return schedule;
}

/** Earlier versions have devices turn on at second 0. */
export async function tellAsBefore({ scheduleStore }: Network, schedule: Schedule): Promise<void> {
  const { record, start } = schedule;
  const scheduleRegister = { ...start.scheduleRegister, second: 0 };
  schedule.update({ target: { ...record.target, start: { ...start, scheduleRegister } } });
  scheduleStore.registers.replan();
  scheduleStore.offerOpenWork();
  await schedule.process!.retry();
}
