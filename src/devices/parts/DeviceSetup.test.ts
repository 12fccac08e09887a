import { expect, test, vi } from 'vitest';
import { openBench } from '@/simulator/bench/openBench';

test('a device that does not answer its reset keeps its place in the app; one that does is gone', async () => {
  const { deviceStore, hardware } = await openBench({ devices: ['com.orvanta.led.white', 'de.rozize.zen'] });
  const [, light] = deviceStore.realDevices;
  hardware[1]!.fail({ does: 'lose the message', message: 'NodeReset', times: 1 });
  await expect(light!.setup.deleteFromNetwork()).rejects.toMatchObject({ _tag: 'MeshMissingResponseError' });
  expect(deviceStore.realDevices).toContain(light);
  await light!.setup.deleteFromNetwork();
  expect(deviceStore.realDevices).not.toContain(light);
  await vi.advanceTimersByTimeAsync(100);
  expect(hardware[1]!.record.node).toBeUndefined();
});

test('who deletes many devices in a row can switch the others at once', async () => {
  const { deviceStore, network } = await openBench({ devices: new Array(8).fill('com.orvanta.led.white') });
  for (const device of deviceStore.realDevices.slice(0, 7)) await device.setup.deleteFromNetwork();
  await vi.advanceTimersByTimeAsync(5000);
  expect(network.link.isConnected).toBe(true);
});
