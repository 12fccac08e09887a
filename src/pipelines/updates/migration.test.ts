import { when } from 'mobx';
import { expect, onTestFinished, test, vi } from 'vitest';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { currentFirmwareVersion } from '@/catalogue/firmware';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { Device } from '@/devices/model/Device';
import type { Group } from '@/network/groups/Group';
import type { Network } from '@/network/networks/Network';
import { answerQuestions } from '@/simulator/bench/answerQuestions';
import { openBench } from '@/simulator/bench/openBench';
import type { Comeback } from '@/simulator/home/SimulatedDevice';
import type { AutoOtaTask } from './AutoOtaTask';

const LAMP = 'com.orvanta.led.white';
const SPOT = 'com.orvanta.led.rgb.spot';
const SWITCH = 'com.orvanta.wallswitch';

type Bench = Awaited<ReturnType<typeof openBench>>;

/** What people do with the updates of a network. */
function ownerOf({ otaStore, simulator }: Pick<Bench, 'otaStore' | 'simulator'>, network: Network) {
  const { autoOtaManager } = otaStore;
  let message = 0;
  const tell = async (address: MeshAddress, { opcode, payload }: AccessMessage) => {
    const { bleMeshLibrary, applicationKey } = network;
    await bleMeshLibrary.asyncSendAccessMessageUnacknowledged(
      address.asNumber,
      opcode.value,
      payload,
      false,
      applicationKey.raw,
    );
  };
  const named = (name: string) => network.groupStore.groups.find((group) => group.name === name)!;
  return {
    enter: (room: string) => otaStore.loadRoomUpdate(named(room)),
    tasks: () => autoOtaManager.tasks,
    /** Presses the row of a device, wakes it if that is asked for, and waits for the end. */
    async press(name: string) {
      const find = () => autoOtaManager.tasks.find(({ ctx }) => ctx.node.primaryDevice?.name === name)!;
      otaStore.onPressUpdate(find());
      const device = simulator.devices.find(({ record }) => record.label === name)!;
      await when(
        () => {
          if (find().uiNeedsWakeupInstructions) device.wake();
          return !find().isAtWork;
        },
        { timeout: 300_000 },
      );
      return find().state.type;
    },
    async home() {
      otaStore.onLeaveUpdate();
      await when(() => network.link.isConnected, { timeout: 60_000 });
    },
    switch: (group: string, isOn: boolean) =>
      tell(named(group).multicastAddress, Messages.GenericOnOffSetUnacknowledged(isOn, ++message)),
    turnHue: (group: string, hue: number) =>
      tell(named(group).multicastAddress3, Messages.GenericLevelSetUnacknowledged(hue, ++message)),
    recall: (scene: string) => {
      const { sceneNumber } = network.sceneStore.scenes.find(({ name }) => name === scene)!;
      return tell(
        network.groupStore.allGroup!.multicastAddress,
        Messages.SceneRecallUnacknowledged(sceneNumber, ++message),
      );
    },
  };
}

async function openFormerHome() {
  const bench = await openBench();
  const { simulator, networkStore } = bench;
  const file = simulator.seedFormer({
    Kitchen: [
      { type: LAMP, names: ['Counter'] },
      { type: SWITCH, names: ['Switch'], switchesRoom: true },
    ],
    Hall: [{ type: SPOT, names: ['Spot'] }],
  });
  const network = (await networkStore.imports.importAndActivateNetwork(file))!;
  network.link.connect();
  const questions = answerQuestions(bench);
  await when(() => network.link.isConnected, { timeout: 60_000 });
  // The network has set the clocks by then, and is quiet.
  await vi.advanceTimersByTimeAsync(100);
  const [counter, wallSwitch, spot] = simulator.devices;
  const lights = async () => {
    await bench.outputs();
    return [counter!.isOn, spot!.isOn];
  };
  return {
    ...bench,
    network,
    questions,
    owner: ownerOf(bench, network),
    counter: counter!,
    wallSwitch: wallSwitch!,
    spot: spot!,
    lights,
  };
}

test.each<Comeback>(['as a member', 'as a new device'])(
  'devices of the former app that come back %s follow their rooms, groups, scenes and switches',
  async (comeback) => {
    const { network, owner, simulator, wallSwitch, counter, spot, lights } = await openFormerHome();
    expect(network.isMigrationRequired).toBe(true);
    wallSwitch.press();
    expect(await lights()).toEqual([true, true]);

    for (const device of simulator.devices) device.comeback = comeback;
    owner.enter('Kitchen');
    expect([await owner.press('Counter'), await owner.press('Switch')]).toEqual(['complete', 'complete']);
    await owner.home();
    // The hall still waits for its turn.
    await owner.switch('Evening', true);
    expect(await lights()).toEqual([true, true]);
    wallSwitch.hold();
    wallSwitch.release();
    expect(await lights()).toEqual([false, false]);

    owner.enter('Hall');
    expect(await owner.press('Spot')).toBe('complete');
    expect([network.isMigrationRequired, network.isUpdateAvailable]).toEqual([false, false]);
    await owner.home();
    wallSwitch.press();
    expect(await lights()).toEqual([true, true]);
    await owner.switch('Kitchen', false);
    expect(await lights()).toEqual([false, true]);
    await owner.recall('Evening - Dinner');
    await lights();
    const dinner = Math.round(0.3 * 65535);
    expect([counter.outputs[0], spot.outputs[0]]).toMatchObject([
      { lightness: dinner },
      { lightness: dinner },
    ]);
  },
);

test('where the app has no firmware for the devices of the former app, they get their new set-up all the same', async () => {
  const { network, owner, otaStore, simulator, lights } = await openFormerHome();
  const { firmware } = simulator.phone;
  firmware.hasPackages = false;
  onTestFinished(() => {
    firmware.hasPackages = true;
  });
  // Somebody has updated the switch by hand once. Nobody has to wake it now.
  network.deviceStore.nodes[1]!.primaryDevice!.update({ lastMigration: '4.8.0' });
  await owner.switch('Kitchen', true);
  expect([network.isMigrationRequired, await lights()]).toEqual([true, [false, false]]);
  for (const room of ['Kitchen', 'Hall']) {
    owner.enter(room);
    await otaStore.onPressUpdateAll();
    expect(otaStore.autoOtaManager.isAllComplete).toBe(true);
  }
  expect([network.isMigrationRequired, network.isUpdateAvailable]).toEqual([false, false]);
  expect(simulator.devices.map(({ record }) => record.memory.settings.firmware)).toEqual([
    '4.9.0',
    '4.9.0',
    '4.9.0',
  ]);
  await owner.home();
  await owner.switch('Kitchen', true);
  expect(await lights()).toEqual([true, false]);
});

test('lamps of the former app are told of their rooms with their new set-up, and not before', async () => {
  const { simulator, network, counter } = await openFormerHome();
  counter.power(false);
  counter.power(true);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(network.isMigrationRequired).toBe(true);
  expect(simulator.log.messages.filter(({ name }) => name === 'ModelSubscriptionAdd')).toEqual([]);
});

test('a switch of the former app that got its firmware by hand still waits for its set-up', async () => {
  const { network, otaStore, wallSwitch } = await openFormerHome();
  const { otaScanner } = otaStore;
  const device = network.deviceStore.realDevices.find(({ controls }) => controls)!;
  wallSwitch.wake();
  await device.upkeep.enterBootloader();
  otaStore.onPressStartSearch();
  await when(() => otaScanner.dataList.length > 0);
  otaStore.onPressSelectOtaPeripheral(otaScanner.dataList[0]!);
  await when(() => otaStore.otaTask?.state.type === 'complete');
  wallSwitch.press();
  await when(() => device.firmwareVersion !== null, { timeout: 60_000 });
  expect([device.needsUpdate, device.node.hasUpdateToCome]).toEqual([false, true]);
});

test('a lamp that changes its room leaves the switches of both rooms as they are', async () => {
  const { network, owner, wallSwitch, lights } = await openFormerHome();
  for (const [room, device] of [
    ['Kitchen', 'Counter'],
    ['Kitchen', 'Switch'],
    ['Hall', 'Spot'],
  ] as const) {
    owner.enter(room);
    expect(await owner.press(device)).toBe('complete');
  }
  await owner.home();
  const control = network.deviceStore.realDevices.find(({ controls }) => controls)!;
  const [kitchen, hall] = ['Kitchen', 'Hall'].map(
    (name) => network.groupStore.roomGroups.find((room) => room.name === name)!,
  );
  const move = async (device: Device, from: Group, to: Group) => {
    from.draft.beginMove([device]);
    from.draft.move!.setTargetRoom(to);
    wallSwitch.wake();
    await from.draft.move!.onPressConfirmMoving();
    expect(from.draft.move!.state).toEqual({ type: 'success' });
  };
  const targets = control.controls!.modules.map(({ target }) => target);
  const [counter] = network.deviceStore.realDevices;
  await move(counter!, kitchen!, hall!);
  await move(counter!, hall!, kitchen!);
  await move(counter!, kitchen!, hall!);
  expect(control.controls!.modules.map(({ target }) => target)).toEqual(targets);
  wallSwitch.press();
  expect(await lights()).toEqual([true, true]);

  await move(control, kitchen!, hall!);
  // An earlier version left the switch in the list of its former room.
  kitchen!.members.dismiss(control);
  await kitchen!.onPressDeleteRoom();
  expect(network.groupStore.roomGroups).not.toContain(kitchen);
});

test('a light whose ports can change comes over with its scenes', async () => {
  const bench = await openBench();
  const file = bench.simulator.seedFormer({
    Kitchen: [{ type: 'com.orvanta.q.dev.monochrome', names: ['Counter'] }],
  });
  const network = (await bench.networkStore.imports.importAndActivateNetwork(file))!;
  network.link.connect();
  await when(() => network.link.isConnected, { timeout: 60_000 });
  const owner = ownerOf(bench, network);
  owner.enter('Kitchen');
  expect(await owner.press('Counter')).toBe('complete');
  const [dinner] = network.sceneStore.basicScenes;
  expect(Object.values(dinner!.deviceSettings)).toMatchObject([{ sceneValue: [Math.round(0.3 * 65535)] }]);
});

test('a colour light on a box gets to know the colour of its room', async () => {
  const bench = await openBench();
  const boxConfiguration = buildConfigArrayFromConfig([{ type: SPOT, ports: [0, 1, 2] }]);
  const file = bench.simulator.seedFormer({
    Kitchen: [{ type: 'com.orvanta.24v.quendra.v2', names: ['Box'], boxConfiguration }],
  });
  const network = (await bench.networkStore.imports.importAndActivateNetwork(file))!;
  network.link.connect();
  await when(() => network.link.isConnected, { timeout: 60_000 });
  const owner = ownerOf(bench, network);
  owner.enter('Kitchen');
  expect(await owner.press('Box')).toBe('complete');
  await owner.home();
  await owner.turnHue('Kitchen', 1000);
  await bench.outputs();
  expect(bench.simulator.devices[0]!.outputs).toMatchObject([{ hue: 1000 + 0x8000 }]);
});

test.each<DeviceType>(['com.orvanta.remote', 'com.orvanta.furniture.switch'])(
  '%s that stays a member gets what the new firmware needs to control its group',
  async (type) => {
    const bench = await openBench();
    const file = bench.simulator.seedFormer({ Kitchen: [LAMP, { type, names: ['Wheel'] }] });
    const group = file.groups![0]!.id;
    for (const module of file.devices[1]!.modules!) Object.assign(module, { groupId: group, target: group });
    const network = (await bench.networkStore.imports.importAndActivateNetwork(file))!;
    network.link.connect();
    await when(() => network.link.isConnected, { timeout: 60_000 });
    const [lamp, wheel] = bench.simulator.devices;
    const owner = ownerOf(bench, network);
    owner.enter('Kitchen');
    expect(await owner.press('Wheel')).toBe('complete');
    wheel!.turn(3);
    await bench.outputs();
    expect(lamp!.isOn).toBe(true);
  },
);

test('a lamp that was bought lately has new firmware, and gets its room all the same', async () => {
  const { network, owner, spot, lights } = await openFormerHome();
  spot.record.memory.settings.firmware = currentFirmwareVersion;
  network.deviceStore.nodes[2]!.setFirmwareVersion(currentFirmwareVersion);
  owner.enter('Hall');
  expect(await owner.press('Spot')).toBe('complete');
  await owner.home();
  await owner.switch('Hall', true);
  expect(await lights()).toEqual([false, true]);
});

test('a room of three: one is current, one fails once, one sleeps and needs waking', async () => {
  const { network, owner, simulator, otaStore, wallSwitch, counter } = await openFormerHome();
  const [, sleeper] = network.deviceStore.nodes;
  const { autoOtaManager } = otaStore;
  const kitchen = network.groupStore.groups.find(({ name }) => name === 'Kitchen')!;
  // The spot was updated, and has moved here.
  owner.enter('Hall');
  expect(await owner.press('Spot')).toBe('complete');
  await owner.home();
  network.deviceStore.nodes[2]!.setRoomId(kitchen.id);
  owner.enter('Kitchen');
  expect([kitchen.contents.migratedCount, autoOtaManager.tasks.length]).toEqual([1, 3]);

  const mend = counter.fail({ does: 'drop the link', message: 'GenericUserPropertyGet' });
  expect(await owner.press('Counter')).toBe('error');
  expect([autoOtaManager.errorTask?.problem, autoOtaManager.isAllComplete]).toEqual(['notFound', false]);
  mend();

  otaStore.onPressUpdate(autoOtaManager.tasks[1]!);
  expect(autoOtaManager.activeTask?.ctx.node).toBe(sleeper);
  expect(autoOtaManager.activeTask?.uiNeedsWakeupInstructions).toBe(true);
  // The other one has to wait for its turn.
  otaStore.onPressUpdate(autoOtaManager.tasks[0]!);
  expect(autoOtaManager.tasks[0]!.state.type).toBe('error');
  wallSwitch.wake();
  await when(() => !autoOtaManager.isUpdateActive, { timeout: 300_000 });

  expect(await owner.press('Counter')).toBe('complete');
  expect([autoOtaManager.isAllComplete, kitchen.contents.isMigrationRequired]).toEqual([true, false]);
  expect(simulator.device('com.orvanta.led.white').record.memory.settings.firmware).toBe(
    currentFirmwareVersion,
  );
});

test('one press updates a whole room; a device that fails has another turn at the end', async () => {
  const { owner, otaStore, counter, wallSwitch } = await openFormerHome();
  const { autoOtaManager } = otaStore;
  owner.enter('Kitchen');
  counter.fail({ does: 'lose the answer', message: 'ModelAppBind', times: 3 });
  const end = otaStore.onPressUpdateAll();
  await when(() => autoOtaManager.activeTask?.uiNeedsWakeupInstructions === true, { timeout: 60_000 });
  expect(autoOtaManager.errorTask?.ctx.node.primaryDevice?.name).toBe('Counter');
  wallSwitch.wake();
  await end;
  expect([autoOtaManager.isAllComplete, autoOtaManager.isInSeries]).toEqual([true, false]);

  owner.enter('Hall');
  const stopped = otaStore.onPressUpdateAll();
  autoOtaManager.setInSeries(false);
  await stopped;
  expect(autoOtaManager.isAllComplete).toBe(true);
});

test.each<[moment: string, Comeback, hasReached: (task: AutoOtaTask) => boolean]>([
  ['in the middle of an upload', 'as a member', ({ percent }) => percent > 0.3],
  ['while a lamp starts anew', 'as a member', ({ state }) => state.type === 'verifying'],
  ['before a lamp has joined again', 'as a new device', ({ state }) => state.type === 'restoring'],
  [
    'before a lamp has its groups back',
    'as a new device',
    ({ state }) => state.type === 'restoring' && state.taskState.type === 'groupSetup',
  ],
  ['between two devices', 'as a member', ({ state }) => state.type === 'complete'],
])('an app that ends %s lists what is left, and brings it over', async (_, comeback, hasReached) => {
  const { owner, otaStore, simulator, counter, lights, restart } = await openFormerHome();
  counter.comeback = comeback;
  owner.enter('Kitchen');
  otaStore.onPressUpdate(otaStore.autoOtaManager.tasks[0]!);
  await when(() => hasReached(otaStore.autoOtaTask!), { timeout: 60_000 });
  if (counter.bootloader) counter.bootloader.failure = { percent: 0, message: 'DFU DEVICE DISCONNECTED' };
  const isDone = otaStore.autoOtaTask!.state.type === 'complete';

  const after = await restart();
  answerQuestions(after);
  if (counter.bootloader) counter.bootloader.failure = undefined;
  const later = ownerOf({ ...after, simulator }, after.network);
  const [kitchen] = after.network.groupStore.roomGroupsWithNodes;
  expect([kitchen!.contents.migratedCount, kitchen!.contents.nodes.length]).toEqual([isDone ? 1 : 0, 2]);
  later.enter('Kitchen');
  if (!isDone) expect(await later.press('Counter')).toBe('complete');
  expect(await later.press('Switch')).toBe('complete');
  expect(after.otaStore.autoOtaManager.isAllComplete).toBe(true);
  await later.home();
  await later.switch('Evening', false);
  await later.switch('Kitchen', true);
  expect(await lights()).toEqual([true, false]);
});

test('a node that could not be found in update mode keeps nobody from using the home', async () => {
  const { network, owner } = await openFormerHome();
  for (const node of network.deviceStore.nodes) node.setMacBytes('');
  owner.enter('Hall');
  expect([network.isMigrationRequired, network.isUpdateAvailable, owner.tasks()]).toEqual([false, false, []]);
});
