/*
 * Takes simulated devices through adding, use, renaming, failure and removal. Each test opens a
 * bench of its own, so no state passes between them. Faults are injected on the simulated
 * hardware, by refusing, losing messages or cutting the power, and the results are checked both in
 * the app's store and on the hardware or in storage. Where a test restarts the bench, it shows
 * what has been stored rather than what was still in memory.
 */
import { expect, test, vi } from 'vitest';
import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import { mmkvService } from '@/core/services/MMKVService';
import { dbNameForNode } from '@/mesh/formats/storageKeys';
import { installer } from '@/simulator/bench/installer';
import { openBench } from '@/simulator/bench/openBench';

test('a new light comes back after a power cut as it was', async () => {
  const { add, deviceStore, simulator, outputs } = await openBench({ devices: [] });
  await add('de.rozize.zen');
  await deviceStore.realDevices[0]!.output.light.release({ lightness: 0.5, temperature: 1 });
  // Half of the 16-bit range: 0.5 × 65535 = 32767.5, rounded to 32768. The temperature 1 is the
  // warmest or coldest end of the scale, here 5000.
  const shown = [{ isOn: true, lightness: 32768, temperature: 5000 }];
  expect(await outputs()).toEqual(shown);
  // Off, then on again; the light must return to the earlier values without a new command.
  for (const isOn of [false, true]) simulator.devices[0]!.power(isOn);
  expect(await outputs()).toEqual(shown);
});

test('a lamp of another maker answers once it is set up', async () => {
  const { add, deviceStore, outputs } = await openBench({ devices: [] });
  await add('com.generic.led.white');
  const lamp = deviceStore.realDevices[0]!;
  await lamp.output.light.release({ lightness: 1 });
  // 0xffff is 65535, the full lightness.
  expect([lamp.isModelKeyBound, await outputs()]).toEqual([true, [{ isOn: true, lightness: 0xffff }]]);
});

test('a device that is not what it says stays in the app, from where it can be reset', async () => {
  const bench = await openBench({ devices: ['com.orvanta.led.white'] });
  // This light calls itself a motion sensor, and has no models of one.
  const light = bench.simulator.add('de.steinel.light');
  const person = installer(bench);
  await person.choose(light, 'Hall');
  expect(await person.start()).toBe('error/bindingError');
  // Only stored devices survive the restart, so finding it at index 1, behind the white light,
  // proves that the failed set-up kept it.
  const { deviceStore } = await bench.restart();
  const device = deviceStore.realDevices[1]!;
  expect(device.type).toBe('de.steinel.sensor.motion');
  await deviceStore.removal.resetAndDeleteDeviceAsync(device);
  // The clock is moved on by hand before the outcome is read: no status is left, and the hardware
  // no longer has a node.
  await vi.advanceTimersByTimeAsync(100);
  expect([deviceStore.removal.resetStatus, light.record.node]).toEqual([null, undefined]);
});

test('a refusal ends the set-up, which can be repaired', async () => {
  const { add, simulator, deviceStore } = await openBench({ devices: [] });
  const hardware = simulator.add('de.rozize.zen');
  // Refuses just once, so the repair below gets through without the fault being lifted.
  hardware.fail({ does: 'refuse', property: KvoProperty.ids.ModelUnBindAll, times: 1 });
  await expect(add(hardware)).rejects.toMatchObject({ _tag: 'MeshRefusedError' });
  // The set-up was rejected, yet the device is in the store, not bound. The repair needs it there.
  const lamp = deviceStore.realDevices[0]!;
  expect(lamp.isModelKeyBound).toBe(false);
  await lamp.setup.onPressRepairConfiguration();
  expect([lamp.isModelKeyBound, lamp.isConfiguring]).toEqual([true, false]);
});

test('a power-up setting counts when the device has confirmed it', async () => {
  const { add, simulator, deviceStore } = await openBench({ devices: [] });
  const hardware = simulator.add('de.rozize.zen');
  // Has no limit on the number of times, so the message is lost until mend() is called.
  const mend = hardware.fail({ does: 'lose the message', message: 'GenericOnPowerUpSet' });
  await add(hardware);
  const lamp = deviceStore.realDevices[0]!;
  // The lost message doesn't fail the set-up as a whole, but the setting stays at 'turnOff'
  // because nothing confirmed another.
  expect([lamp.isModelKeyBound, lamp.powerManagementDefault]).toEqual([true, 'turnOff']);
  // Still lost: the call rejects, the busy flag is cleared, and the old value stays.
  await expect(lamp.power.configureOnPowerUp('lastState')).rejects.toThrow();
  expect([lamp.isConfiguringPower, lamp.powerManagementDefault]).toEqual([false, 'turnOff']);
  mend();
  await lamp.power.configureOnPowerUp('lastState');
  expect(lamp.powerManagementDefault).toBe('lastState');
});

test('the lights and sensors of a pad are called after it, also once it has another name', async () => {
  const bench = await openBench({ devices: [] });
  const person = installer(bench);
  await person.choose(bench.simulator.add('de.rozize.lighting.pad'), 'Desk');
  expect(await person.start()).toBe('complete/success');
  const pad = bench.deviceStore.realDevices[0]!;
  const names = () => pad.getVirtualDevices().map(({ name }) => name);
  expect(names()).toEqual(['Desk Downlight', 'Desk Uplight', 'Desk Downlight sensor', 'Desk Uplight sensor']);
  // Index 1 is the uplight. With a name of its own it no longer follows the pad, while its sensor,
  // which was not renamed, still does.
  pad.getVirtualDevices()[1]!.setName('Ceiling');
  pad.setName('Couch');
  expect(names()).toEqual(['Couch Downlight', 'Ceiling', 'Couch Downlight sensor', 'Couch Uplight sensor']);
});

test('each part of a box answers on its own port', async () => {
  const { add, simulator, deviceStore } = await openBench({ devices: [] });
  // A colour light on the ports 0 to 2, a white one on port 3, a tunable white one on the ports 4 and 5.
  const boxConfiguration = [3, 20, 0, 1, 2, 0, 3, 18, 4, 5];
  const hardware = simulator.add('com.orvanta.24v.quendra.v2', { boxConfiguration });
  await add(hardware);
  // One row for each part, one column for each output of the hardware.
  const lit: boolean[][] = [];
  for (const part of deviceStore.realDevices[0]!.getVirtualDevices()) {
    // Each part is switched off again before the next one goes on; otherwise earlier outputs would
    // stay lit and the rows would not show a single true.
    await part.output.setGenericOn();
    await vi.advanceTimersByTimeAsync(50);
    lit.push(hardware.outputs.map(({ isOn }) => isOn === true));
    await part.output.setGenericOff();
  }
  expect(lit).toEqual([
    [true, false, false],
    [false, true, false],
    [false, false, true],
  ]);
});

test('a device out of reach stays until it is forgotten', async () => {
  const bench = await openBench({ devices: ['com.orvanta.led.white', 'de.rozize.zen'] });
  const { deviceStore, network, hardware, restart } = bench;
  const lamp = deviceStore.realDevices[1]!;
  // Reads the storage directly, so that a record left behind shows even when the store has dropped
  // the device.
  const isStored = () => mmkvService.mmkv.getString(dbNameForNode(network.id, lamp.node.id)) !== undefined;
  hardware[1]!.power(false);
  // Not awaited yet, because the next check is about the time while the deletion runs.
  const deletion = deviceStore.removal.resetAndDeleteDeviceAsync(lamp);
  // The page that follows it takes no status for success.
  expect(deviceStore.removal.isResettingDevice).toBe(true);
  await deletion;
  // A failed reset keeps both the device and its record, so that the owner can choose what to do.
  expect([deviceStore.removal.resetStatus, isStored()]).toEqual([{ status: 'error', device: lamp }, true]);

  deviceStore.removal.forgetInstead();
  // forgetInstead isn't awaited here, so the test waits for the record to vanish from the storage.
  await vi.waitUntil(() => !isStored());
  expect([deviceStore.removal.resetStatus, deviceStore.findById(lamp.id)]).toEqual([null, undefined]);
  // One of the two nodes is left, and the forgotten one doesn't come back from storage.
  expect((await restart()).nodes).toHaveLength(1);
});
