/*
 * Sets up devices in the simulated home through the app and checks that the hardware and the app
 * agree. One test takes four devices through a whole life on a single bench: adding, setting,
 * grouping, leaving the group and deletion, where each stage builds on the state left by the one
 * before. The other opens an empty bench for each newcomer, adds it as an installer would, and
 * compares the output of its hardware with what the app shows.
 */
import { expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { isLightType, isMovingType, isSensor } from '@/catalogue/deviceTypes';
import type { DeviceType } from '@/catalogue/vendorMap';
import { outputsOf } from '../devices/Appliance';
import { elementsOf } from './evenings/disagreements';
import { installer } from './installer';
import { inserts, jungSwitch, types } from './interruptions/allFlows';
import { openBench } from './openBench';

test('lights and a socket are set up from nothing, controlled, grouped, taken out and deleted', async () => {
  const { add, network, deviceStore, simulator, outputs, tell } = await openBench({ devices: [] });
  for (const type of [
    'com.orvanta.led.white',
    'de.rozize.zen',
    'com.generic.led.rgb',
    'com.orvanta.socket.actuator',
  ] as const) {
    await add(type);
  }
  // The names hold only as long as realDevices keeps the order in which the types were added.
  const [lamp, tunable, colour, socket] = deviceStore.realDevices;
  // Half of 0xffff is 32767.5, which the hardware is expected to hold rounded up, as 32768; hue
  // 0.5 comes out the same.
  await lamp!.output.light.release({ lightness: 0.5 });
  await tunable!.output.light.release({ lightness: 0.5, temperature: 1 });
  await colour!.output.light.release({ lightness: 0.5, hue: 0.5, saturation: 1 });
  await socket!.output.onPressUiToggleDevice();
  expect(await outputs()).toMatchObject([
    { isOn: true, lightness: 32768 },
    { isOn: true, lightness: 32768, temperature: 5000 },
    { isOn: true, lightness: 32768, hue: 32768, saturation: 0xffff },
    { isOn: true },
  ]);

  const group = network.groupStore.createGroup();
  const members = [lamp!, tunable!, colour!, socket!];
  const isLit = async (isOn: boolean, id: number) => {
    // The command goes to the address of the group, not to single devices, so the outputs show who
    // belongs to it.
    await tell(group.multicastAddress, Messages.GenericOnOffSetUnacknowledged(isOn, id));
    return (await outputs()).map((output) => output?.isOn);
  };
  for (const device of members) await device.membership.addToGroup(group);
  expect(await isLit(false, 1)).toEqual([false, false, false, false]);
  // The lamp was switched off with the others just before. If it stays dark while they light up,
  // it no longer listens to the group.
  await lamp!.membership.removeFromGroup(group, 0);
  expect(await isLit(true, 2)).toEqual([false, true, true, true]);

  for (const device of members) await device.setup.deleteFromNetwork();
  await outputs();
  expect(deviceStore.nodes).toEqual([]);
  // Deleted hardware stays in the simulated home, but must have given up its address.
  expect(simulator.devices.map(({ address }) => address)).toEqual(members.map(() => undefined));
});

test('whatever can be added is lit once somebody switches it on for the first time', async () => {
  // Sensors are left out unless they are lights, too. The Jung switch comes once more for each
  // insert.
  const newcomers: [type: DeviceType, settings?: { insert: number }][] = [
    ...types.filter((type) => isLightType(type) || !isSensor(type)).map((type): [DeviceType] => [type]),
    ...inserts.map((insert): [DeviceType, { insert: number }] => [jungSwitch, { insert }]),
  ];
  // Collects whatever stays dark instead of stopping at the first, so that one run names every
  // type concerned.
  const dark: unknown[] = [];
  for (const [type, settings] of newcomers) {
    const bench = await openBench({ devices: [] });
    const hardware = bench.simulator.add(type, settings);
    const person = installer(bench);
    await person.choose(hardware, 'Newcomer');
    await person.start();
    await vi.advanceTimersByTimeAsync(10_000);
    for (const { device, elements } of elementsOf(hardware, bench.deviceStore.devices)) {
      const [output] = outputsOf(elements.flatMap(({ behaviours }) => behaviours));
      if (!output || !device.isControllable || isMovingType(device.type)) continue;
      // The press toggles, so a device that is already on would be switched off by it.
      if (!device.output.isDeviceOn) await device.output.onPressUiToggleDevice();
      await bench.outputs();
      // An output without lightness counts as full, so that only isOn decides for it.
      const { isOn, lightness = 0xffff } = output.appearance;
      const isShown = device.isLightness ? device.output.uiLightness === 1 : device.output.isDeviceOn;
      if (!isOn || lightness !== 0xffff || !isShown)
        dark.push([device.type, output.appearance, device.value]);
    }
  }
  expect(dark).toEqual([]);
}, 60_000);
