/*
 * Runs the demo stores end to end: a device from a story's list connects, switches on and tells
 * its lightness, while saving writes nothing to the app's own key-value store and disposal leaves
 * no timer behind.
 */
import { when } from 'mobx';
import { expect, onTestFinished, test, vi } from 'vitest';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { storesMock } from './storesMock';

// Loaded with the first message, while fake timers let the time for an answer run out.
import '@/simulator/devices/DemoHome';

test('the devices of a story answer, and the app hears and keeps nothing of it', async () => {
  // Fake time moves on to the next timer by itself, so the waits below don't take real time.
  vi.useFakeTimers().setTimerTickMode('nextTimerAsync');
  onTestFinished(() => void vi.useRealTimers());
  // Spied on before the stores are made, so writes during their set-up count too.
  const write = vi.spyOn(openKeyValueStore('kvo-mesh-db'), 'set');
  const { networkStore } = await storesMock([{ type: 'com.orvanta.led.white', name: 'Reading lamp' }]);
  const network = networkStore.networkActive!;
  await when(() => network.link.isConnected, { timeout: 10_000 });
  const [lamp] = network.deviceStore.devices;
  expect(lamp).toMatchObject({ name: 'Reading lamp', kind: 'light', place: { locationLabel: 'Kitchen' } });
  await lamp!.output.toggleOnOffGeneric();
  expect(lamp!.output.isDeviceOn).toBe(true);
  expect(await lamp!.mesh.getLightness()).toMatchObject({ present: 65535 });
  expect(await network.save()).toBe(true);
  expect(write).not.toHaveBeenCalled();
  network.dispose();
  // Lets timers that are still due within a minute run out before the rest are counted.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(vi.getTimerCount()).toBe(0);
});
