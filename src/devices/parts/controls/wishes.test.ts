import { when } from 'mobx';
import { expect, test } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { Device } from '@/devices/model/Device';
import { openNetworkFile, shareNetwork } from '@/simulator/bench/networkFile';
import { openBench } from '@/simulator/bench/openBench';
import type { SimulatedDevice } from '@/simulator/home/SimulatedDevice';
import { isControlDevice } from './DeviceControls';
import type { DeviceModule } from './DeviceModule';

const LAMP = 'de.rozize.zen';

async function save(module: DeviceModule, control: SimulatedDevice) {
  module.onPressStartConfiguration();
  setTimeout(() => control.wake(), 3000);
  await when(() => !module.uiIsProcessing);
  return module.deviceModuleConfigurationState.type;
}

const firstModuleOf = (device: Device) => {
  if (!isControlDevice(device)) throw new Error(`${device.type} controls nothing`);
  return device.controls.modules[0]!;
};

/** A control of a group with one of two lamps. */
async function openHome(type: DeviceType) {
  const bench = await openBench({ devices: [type, LAMP, LAMP] });
  const { deviceStore, network, hardware } = bench;
  const [device, lamp] = deviceStore.realDevices;
  const group = network.groupStore.createGroup();
  network.groupStore.addGroup(group);
  group.members.enlist(lamp!);
  const module = firstModuleOf(device!);
  module.chooseGroup(group.id);
  expect(await save(module, hardware[0]!)).toBe('success');
  const lit = async () => (await bench.outputs()).slice(1, 3).map((output) => output!.isOn);
  return { ...bench, control: hardware[0]!, device: device!, module, group, lit };
}

const act = (control: SimulatedDevice) =>
  control.controls.some(({ notice }) => notice) ? control.move() : control.press();

test.each<[DeviceType, string]>([
  ['com.orvanta.wallswitch', 'the room'],
  ['com.orvanta.wallswitch', 'nothing'],
  ['com.orvanta.remote', 'nothing'],
  ['com.orvanta.furniture.sensor.battery', 'the room'],
  ['com.orvanta.dimmer', 'a scene'],
])('%s that comes back does what it did, and not what it was never told: %s', async (type, wish) => {
  const { control, device, module, network, group, lit } = await openHome(type);
  if (wish === 'nothing') module.choose(null);
  else if (wish === 'a scene') module.choose({ type: 'scene', sceneId: network.sceneStore.scenes[0]!.id });
  else module.chooseGroup(network.groupStore.defaultRoom!.id, true);
  const { target } = module;
  setTimeout(() => control.wake(), 3000);
  await device.upkeep.restoreWithBackup({
    ...device.asKvoJson,
    backup: { groups: [], scenes: [], schedules: [] },
  });
  act(control);
  expect(await lit()).toEqual([true, false]);
  expect(module).toMatchObject({ hasChanges: true, held: { groupId: group.id }, target });
});

test('a remote that comes back recalls what it did, and its new scene is still to be saved', async () => {
  const { control, device, module, network } = await openHome('com.orvanta.remote');
  const former = module.sceneIdList;
  const number = network.sceneStore.presetScenes[3]!.sceneNumber;
  module.chooseButtonScene(0, number);
  setTimeout(() => control.wake(), 3000);
  await device.upkeep.restoreWithBackup({
    ...device.asKvoJson,
    backup: { groups: [], scenes: [], schedules: [] },
  });
  expect(await device.mesh.getSceneIds(module.element)).toEqual(former!.slice(0, 3));
  expect(module).toMatchObject({ hasChanges: true, sceneIdList: former });
  expect(await save(module, control)).toBe('success');
  expect(module).toMatchObject({ hasChanges: false, sceneIdList: [number, ...former!.slice(1)] });
});

test('a scene that is given back to the button that recalls it leaves nothing to save', async () => {
  const { module, network } = await openHome('com.orvanta.remote');
  const [former] = module.sceneIdList!;
  module.chooseButtonScene(0, network.sceneStore.presetScenes[3]!.sceneNumber);
  module.chooseButtonScene(0, former);
  expect(module.hasChanges).toBe(false);
});

test('what one phone chooses for a button leaves the other buttons as another phone has set them', async () => {
  const bench = await openHome('com.orvanta.remote');
  const { control, network, takePhone } = bench;
  const file = await shareNetwork(bench);
  const [, , third, fourth] = network.sceneStore.presetScenes.map(({ sceneNumber }) => sceneNumber);
  const former = bench.module.sceneIdList!;
  bench.module.chooseButtonScene(0, third!);
  expect(await save(bench.module, control)).toBe('success');

  await openNetworkFile(await takePhone('Ben'), file, false);
  const ben = await takePhone('Ben');
  await when(() => ben.network.link.isConnected);
  const module = firstModuleOf(ben.deviceStore.realDevices[0]!);
  module.chooseButtonScene(1, fourth!);
  expect(await save(module, control)).toBe('success');
  expect(module.sceneIdList).toEqual([third, fourth, former[2], former[3]]);
  expect(await ben.deviceStore.realDevices[0]!.mesh.getSceneIds(module.element)).toEqual([
    third,
    fourth,
    former[2],
  ]);
});

test('a sensor that never heard what it is for counts as one without use', async () => {
  const { deviceStore, network } = await openBench({ devices: ['com.orvanta.furniture.sensor.battery'] });
  const [sensor] = deviceStore.realDevices;
  firstModuleOf(sensor!).chooseGroup(network.groupStore.defaultRoom!.id, true);
  expect(deviceStore.unconfiguredSensorDevices).toEqual([sensor]);
});
