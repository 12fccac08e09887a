/*
 * Tries whole apps in a simulated home: two phones that share one network, and one phone whose app
 * ends in the middle of adding a device. Both tests wait with plain timeouts, which pass quickly
 * because the bench has faked the timers.
 */
import { firstValueFrom } from 'rxjs';
import { expect, test } from 'vitest';
import { appBridge } from '@/bluetooth-mesh/appBridge';
import { mmkvService } from '@/core/services/MMKVService';
import { installer } from './installer';
import { killAfter } from './limitWrites';
import { openBench } from './openBench';

test('two people use the app at the same time, each on a phone of their own, and see what the other does', async () => {
  const ann = await openBench({ devices: ['com.orvanta.led.white', 'com.orvanta.led.white'] });
  const ben = await ann.invite('Ben');
  const phones = [ann, ben];
  expect(new Set(phones.map(({ network }) => network.numbers.provisionerMeshAddress.asNumber)).size).toBe(2);
  for (const { network } of phones) network.networkTaskScheduler.resume();
  const change = ({ deviceStore }: typeof ben, lamp: number, lightness: number) =>
    deviceStore.realDevices[lamp]!.output.light.release({ lightness });
  await Promise.all([change(ann, 0, 0.5), change(ben, 1, 1)]);
  const outputs = await ann.outputs();
  // Half of 0xffff is 32767.5, rounded up to 32768.
  expect(outputs).toMatchObject([{ lightness: 32768 }, { lightness: 0xffff }]);
  await new Promise((resolve) => setTimeout(resolve, 3000));
  for (const { deviceStore } of phones) {
    const shown = deviceStore.realDevices.map(({ output: { lightness } }) => ({ lightness }));
    expect(outputs).toMatchObject(shown);
  }
});

test('an app that ends while it adds a device, at whichever write, looks for nothing afterwards', async () => {
  const searching: number[] = [];
  // Each round allows one write more, from none to eleven, in a newly opened home.
  for (let writes = 0; writes < 12; writes++) {
    const { simulator, end, ...app } = await openBench({ devices: [] });
    const lamp = simulator.add('com.orvanta.led.white');
    const person = installer(app);
    await person.choose(lamp, 'Lamp');
    // Set after the lamp is chosen, so only writes from here on count.
    const allowWrites = killAfter(mmkvService.mmkv, writes, end);
    void person.start();
    await new Promise((resolve) => setTimeout(resolve, 10_000));
    // The next round's bench writes to the same store and needs all its writes.
    allowWrites();
    if (await firstValueFrom(appBridge.rxIsScanning)) searching.push(writes);
  }
  // Collecting the counts lets a failure show at which writes the search went on.
  expect(searching).toEqual([]);
});
