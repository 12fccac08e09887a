import { expect, test } from 'vitest';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import { SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { scheduledTimeOf } from '@/mesh/schedules/scheduledTimeOf';
import { at, makeSchedule } from '@/simulator/bench/makeSchedule';
import { openBench } from '@/simulator/bench/openBench';
import { applyViaGroup } from './applyViaGroup';

test('a start goes to the whole group, unless it would overwrite the schedule of a member', async () => {
  const { network, deviceStore, simulator } = await openBench({
    devices: ['com.orvanta.led.white', 'com.orvanta.led.white'],
  });
  const { groupStore } = network;
  const add = (name: string) => makeSchedule(network, { name, start: at('7:00'), repeat: ['monday'] });
  const sent = () =>
    simulator.log.messages.filter(({ name }) => name === 'SchedulerActionSetUnacknowledged').length;

  const first = await add('First');
  await applyViaGroup(first, groupStore);
  expect(sent()).toBe(3);
  expect(first.process).toBeUndefined();

  const [lamp] = deviceStore.realDevices as ScheduledDevice[];
  lamp!.schedules.removeSchedule(first.start);
  const time = scheduledTimeOf(first.start.scheduleRegister);
  await lamp!.mesh.setSchedulerAction(0, { ...time, action: SCHEDULE_ACTION.NONE });
  const second = await add('Second');
  await applyViaGroup(second, groupStore);
  expect(sent()).toBe(3);
});
