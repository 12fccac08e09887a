/*
 * Checks on a simulated lamp that talks handed to inTurn run one after the other. Each talk notes
 * its begin and end around a real request, so an overlap would show in the order of the notes.
 */
import { expect, test } from 'vitest';
import { openBench } from '@/simulator/bench/openBench';
import { isScheduledDevice, type ScheduledDevice } from './DeviceSchedules';

test('who talks with a device about its registers waits for whoever came first, also if that fails', async () => {
  const { deviceStore } = await openBench({ devices: ['com.orvanta.led.white'] });
  const [lamp] = deviceStore.realDevices;
  expect(isScheduledDevice(lamp!)).toBe(true);
  const { schedules } = lamp as ScheduledDevice;
  const told: string[] = [];
  const talk = (name: string) => async () => {
    told.push(`${name} begins`);
    await lamp!.mesh.getScheduler();
    told.push(`${name} ends`);
    if (name === 'the first') throw new Error(name);
  };
  // Its own caller gets the error, while the chain that the second waits for swallows it.
  const first = schedules.inTurn(talk('the first'));
  await Promise.all([expect(first).rejects.toThrow('the first'), schedules.inTurn(talk('the second'))]);
  expect(told).toEqual(['the first begins', 'the first ends', 'the second begins', 'the second ends']);
});
