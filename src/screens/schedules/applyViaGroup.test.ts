import { expect, test } from 'vitest';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import { SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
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
  await lamp!.mesh.setSchedulerAction(0, 0, 0, 0, 0, 0, 0, 0, SCHEDULE_ACTION.NONE, 0, 0, 0);
  const second = await add('Second');
  await applyViaGroup(second, groupStore);
  expect(sent()).toBe(3);
});
