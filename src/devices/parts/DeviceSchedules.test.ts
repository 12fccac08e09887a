import { expect, test } from 'vitest';
import type { MeshScheduleId } from '@/mesh/formats/schedule';
import { openBench } from '@/simulator/bench/openBench';
import { isScheduledDevice, type ScheduledDevice } from './DeviceSchedules';

const schedule = (number: number) => ({
  id: `00000000-0000-4000-8000-${String(number).padStart(12, '0')}` as MeshScheduleId,
});

async function openLamp() {
  const { deviceStore } = await openBench({ devices: ['com.orvanta.led.white'] });
  const [lamp] = deviceStore.realDevices;
  expect(isScheduledDevice(lamp!)).toBe(true);
  return { lamp: lamp as ScheduledDevice, deviceStore };
}

test('a register is taken until the device has confirmed that it is cleared', async () => {
  const { lamp } = await openLamp();
  for (const number of [0, 1, 2, 3]) lamp.schedules.upsertSchedule(schedule(number));
  for (const index of lamp.schedules.scheduleRegisters.keys())
    await lamp.schedules.scheduleRegisterUpdated(index);
  lamp.schedules.markForScheduleDeletion(schedule(1));
  expect(lamp.schedules.scheduleInfo(schedule(1))).toEqual({ index: 1, state: 'clearing' });
  lamp.schedules.upsertSchedule(schedule(4));
  expect(lamp.schedules.scheduleInfo(schedule(4))).toEqual({ index: 4, state: 'setting' });
  await lamp.schedules.scheduleRegisterUpdated(1 as never);
  lamp.schedules.upsertSchedule(schedule(5));
  lamp.schedules.upsertSchedule(schedule(0));
  expect([schedule(5), schedule(0)].map((entry) => lamp.schedules.scheduleInfo(entry))).toEqual([
    { index: 1, state: 'setting' },
    { index: 0, state: 'setting' },
  ]);
});

test('a schedule too many is noted, and all of it outlives a restart', async () => {
  const { lamp, deviceStore } = await openLamp();
  await lamp.schedules.bindSchedulerModels();
  for (let number = 0; number < 17; number++) lamp.schedules.upsertSchedule(schedule(number));
  expect([lamp.schedules.isAtScheduleLimit, lamp.schedules.conflictingSchedules]).toEqual([
    true,
    [schedule(16).id],
  ]);
  const stored = deviceStore.instanciateDevice(lamp.node, lamp.asKvoJson) as ScheduledDevice;
  expect(stored.asKvoJson).toEqual(lamp.asKvoJson);
  expect([stored.schedules.scheduleRegistersCount, stored.schedules.scheduleModelsBound]).toEqual([16, true]);
});
