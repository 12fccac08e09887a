import { when } from 'mobx';
import { describe, expect, test } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { DeviceBoxConfiguration } from '@/devices/box/DeviceBoxConfiguration';
import { installer } from '@/simulator/bench/installer';
import { openBench } from '@/simulator/bench/openBench';
import type { Fault } from '@/simulator/home/Faults';

const LAMP = 'com.orvanta.led.white';
const { SceneRegisterAllStates } = KvoPropertyId;

type Bench = Awaited<ReturnType<typeof openBench>>;

/** A home with one lamp, and somebody who adds others. */
async function openHome() {
  const bench = await openBench({ devices: [LAMP] });
  return { ...bench, ...installer(bench) };
}

/** Who is in the living room, and what it looks like when somebody makes it bright. */
async function livingRoom({
  network,
  deviceStore,
  tell,
  outputs,
}: Pick<Bench, 'network' | 'deviceStore' | 'tell' | 'outputs'>) {
  await when(() => network.isNetworkConnected, { timeout: 60_000 });
  const [room] = network.groupStore.roomGroups;
  const [bright] = network.sceneStore.presetScenes;
  await tell(room!.multicastAddress, Messages.SceneRecallUnacknowledged(bright!.sceneNumber, 1));
  return {
    members: deviceStore.devices
      .filter(({ uiRoomStatus, node }) => uiRoomStatus === 'completed' && node.setupComplete)
      .map(({ name }) => name),
    lightness: (await outputs()).map((output) => output && 'lightness' in output && output.lightness),
  };
}

const furnished = { members: ['LED spot 1', 'Reading lamp'], lightness: [65535, 65535] };

test('a new lamp gets its place in the home over two links: one to join, one for everything else', async () => {
  const home = await openHome();
  const links: string[] = [];
  await home.choose(home.simulator.add(LAMP), 'Reading lamp');
  home.connectionStore.connectionManager.rxState.subscribe(({ type }) => links.push(type));
  expect(await home.start()).toBe('complete/success');
  expect(await livingRoom(home)).toEqual(furnished);
  expect(links.filter((type) => type === 'connected')).toHaveLength(2);
  expect(home.provisionStore).toMatchObject({ uiDeviceName: '', uiRoomId: null });
  expect(home.provisionStore.nodeToProvision).toBe(home.deviceStore.nodes[1]);
});

test.each<[message: Fault['message'], end: string, property?: KvoPropertyId]>([
  ['ProvisioningInvite', 'error/provisioningError'],
  ['ProvisioningStart', 'error/provisioningError'],
  // The device has joined, and nobody has heard of it.
  ['ProvisioningComplete', 'error/provisioningError'],
  ['CompositionDataGet', 'error/bindingError'],
  ['TimeRoleSet', 'error/bindingError'],
  ['ModelSubscriptionAdd', 'error/fatalError'],
  ['KvoPropertySet', 'error/fatalError', SceneRegisterAllStates],
])('a lamp whose link drops at %s gets there with the next attempt', async (message, end, property) => {
  const home = await openHome();
  const lamp = home.simulator.add(LAMP);
  lamp.fail({ does: 'drop the link', message, property, times: 1 });
  await home.choose(lamp, 'Reading lamp');
  expect(await home.start()).toBe(end);
  expect(await home.retry()).toBe('complete/success');
  expect(await livingRoom(home)).toEqual(furnished);
});

test('a set-up that was cut off goes on after a restart, whatever was entered for other devices since', async () => {
  const home = await openHome();
  const lamp = home.simulator.add(LAMP);
  lamp.fail({ does: 'drop the link', message: 'ModelSubscriptionAdd', times: 1 });
  await home.choose(lamp, 'Reading lamp');
  await home.start();
  const later = await home.restart();
  expect(later.nodes.map(({ setupComplete }) => setupComplete)).toEqual([true, false]);
  const person = installer(later);
  await person.choose(home.simulator.add('com.orvanta.led.rgb'), 'Party light');
  expect(await person.resume()).toBe('complete/success');
  expect(await livingRoom({ ...home, ...later })).toMatchObject({ members: furnished.members });
});

test('a lamp that refuses its scenes takes part in none of them until it has them', async () => {
  const home = await openHome();
  const lamp = home.simulator.add(LAMP);
  const mend = lamp.fail({ does: 'refuse', property: SceneRegisterAllStates });
  await home.choose(lamp, 'Reading lamp');
  const members = () => home.network.sceneStore.presetScenes.map(({ deviceCount }) => deviceCount);
  expect([await home.start(), members()]).toEqual(['error/sceneSetupError', [1, 1, 1, 1]]);
  mend();
  expect([await home.retry(), members()]).toEqual(['complete/success', [2, 2, 2, 2]]);
  expect(await livingRoom(home)).toEqual(furnished);
});

test('a lamp that somebody has reset comes back to its groups and is listed once', async () => {
  const home = await openHome();
  const [lamp] = home.simulator.devices;
  const group = home.network.groupStore.createGroup();
  home.network.groupStore.addGroup(group);
  const [device] = home.deviceStore.devices;
  group.upsertDeviceEntry({ deviceId: device!.id, moduleId: null, status: 'completed' });
  lamp!.peripheral.reset();
  await home.choose(lamp!, 'Reading lamp');
  expect(await home.start()).toBe('complete/success');
  expect(await livingRoom(home)).toEqual({ members: ['Reading lamp'], lightness: [65535] });
  await home.tell(group.multicastAddress, Messages.GenericOnOffSetUnacknowledged(false, 1));
  expect(await home.outputs()).toMatchObject([{ isOn: false }]);
});

test('the lights on the four ports of a box become devices, once each', async () => {
  const home = await openHome();
  const type = 'com.orvanta.led.multiwhite.2wire.monochrome.spot';
  const lights = [0, 1, 2, 3].map((port) => ({ type, ports: [port] }));
  const box = home.simulator.add('com.orvanta.24v.quendra.2wire', {
    boxConfiguration: DeviceBoxConfiguration.fromJSON(lights).asBytes(),
  });
  box.fail({ does: 'drop the link', property: SceneRegisterAllStates, times: 1 });
  await home.choose(box, 'Cupboard');
  expect(await home.start()).toBe('error/fatalError');
  expect(await home.retry()).toBe('complete/success');
  const { members, lightness } = await livingRoom(home);
  expect([members, lightness]).toEqual([]);
  expect(home.network.groupStore.allGroup?.deviceEntries).toHaveLength(5);
});

describe('a wall switch that sleeps', () => {
  test('has to be woken when it is not found within 5 seconds, and goes on then', async () => {
    const home = await openHome();
    const wallSwitch = home.simulator.add('de.fela.wallswitch.1button.battery');
    wallSwitch.joiningTime = 8000;
    await home.choose(wallSwitch, 'Switch');
    const ended = home.start();
    const waits: boolean[] = [];
    home.provisionStore.autoProvisioningAndBindingTask!.rxState.subscribe((state) => {
      if (state.type === 'binding' && state.taskState.type === 'connecting')
        waits.push(state.taskState.wakeupMaybeRequired);
    });
    expect(await ended).toBe('complete/success');
    expect(waits).toEqual([]);
  });
});
