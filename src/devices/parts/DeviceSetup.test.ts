/*
 * Deletes simulated devices and looks at what is left: in the app, in the hardware and on the
 * link. A device may leave the app only when its reset is known to have worked, and its neighbours
 * must keep their scenes and their connection.
 */
import { expect, test, vi } from 'vitest';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { openBench } from '@/simulator/bench/openBench';

test('a device that does not answer its reset keeps its place in the app; one that does is gone', async () => {
  const { deviceStore, hardware } = await openBench({ devices: ['com.orvanta.led.white', 'de.rozize.zen'] });
  const [, light] = deviceStore.realDevices;
  const mend = hardware[1]!.fail({ does: 'lose the message', message: 'NodeReset' });
  await expect(light!.setup.deleteFromNetwork()).rejects.toMatchObject({ _tag: 'MeshMissingResponseError' });
  expect(deviceStore.realDevices).toContain(light);
  mend();
  await light!.setup.deleteFromNetwork();
  expect(deviceStore.realDevices).not.toContain(light);
  // The hardware may drop its membership a little after it has answered.
  await vi.advanceTimersByTimeAsync(100);
  expect(hardware[1]!.record.node).toBeUndefined();
});

test('the lamp beside a deleted box keeps its scenes, though the last port of the box had its address', async () => {
  const boxConfiguration = buildConfigArrayFromConfig([
    { type: 'com.orvanta.led.rgb.spot', ports: [0, 1, 2] },
    { type: 'com.orvanta.power.permanent', ports: [3] },
  ]);
  const { deviceStore, network } = await openBench({
    devices: [{ type: 'com.orvanta.24v.quendra.v2', boxConfiguration }, 'com.orvanta.led.white'],
  });
  const [box] = deviceStore.realDevices;
  const light = deviceStore.devices.at(-1)!;
  const port = deviceStore.devices.find(({ type }) => type === 'com.orvanta.power.permanent');
  // The premise of the test: without the shared address, the lamp could not be hit by what is
  // meant for the box.
  expect(port!.deviceMeshAddress).toEqual(light.deviceMeshAddress);
  const register = () => light.mesh.asyncSceneRegisterGet(light.deviceMeshAddress.asNumber);
  const scene = network.sceneStore.createScene();
  scene.draft.selection.choose([light]);
  await scene.draft.onPressConfirm();
  const held = await register();
  expect(held.sceneList).toContain(scene.sceneNumber);
  // A box that answers is told to forget its scenes before its reset. Sent to the shared address,
  // that would empty the register of the lamp.
  await box!.setup.deleteFromNetwork();
  expect((await register()).sceneList).toEqual(held.sceneList);
});

test('who deletes many devices in a row can switch the others at once', async () => {
  const { deviceStore, network } = await openBench({ devices: new Array(8).fill('com.orvanta.led.white') });
  // A reset answered within TIME_TO_ANSWER starts no search, so seven in a row don't use up the
  // scans that the link needs to reach the eighth lamp.
  for (const device of deviceStore.realDevices.slice(0, 7)) await device.setup.deleteFromNetwork();
  await vi.advanceTimersByTimeAsync(5000);
  expect(network.link.isConnected).toBe(true);
});
