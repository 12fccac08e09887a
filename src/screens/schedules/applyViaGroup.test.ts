import { Time } from '@internationalized/date';
import { when } from 'mobx';
import { expect, test } from 'vitest';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import { GroupId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import { openBench } from '@/simulator/bench/openBench';
import { applyViaGroup } from './applyViaGroup';

test('a start goes to the whole group, unless it would overwrite the schedule of a member', async () => {
  const { network, deviceStore, simulator } = await openBench({
    devices: ['com.orvanta.led.white', 'com.orvanta.led.white'],
  });
  const { scheduleStore, groupStore } = network;
  const add = async (name: string) => {
    const schedule = scheduleStore.findScheduleById(
      scheduleStore.addSchedule({
        name,
        target: {
          groupId: GroupId.make(groupStore.allGroup!.id),
          action: { type: SCHEDULE_ACTION.TURN_ON },
        },
        start: NetworkTime(new Time(7)),
        transitionTime: { resolution: 0, steps: 0 },
        repeat: ['monday'],
        active: true,
      }),
    )!;
    await when(() => schedule.state === 'active');
    return schedule;
  };
  const sent = () =>
    simulator.log.messages.filter(({ name }) => name === 'SchedulerActionSetUnacknowledged').length;

  const first = await add('First');
  await applyViaGroup(first, groupStore);
  expect(sent()).toBe(3);
  expect(first.process).toBeUndefined();

  const [lamp] = deviceStore.realDevices as ScheduledDevice[];
  lamp!.schedules.removeSchedule(first.start);
  await lamp!.mesh.setSchedulerAction(0, 0, 0, 0, 0, 0, 0, 0, SCHEDULE_ACTION.NONE, 0, 0, 0);
  const second = await add('Second');
  await applyViaGroup(second, groupStore);
  expect(sent()).toBe(3);
});
