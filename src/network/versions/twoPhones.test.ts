/*
 * Plays out a home that several phones manage, and checks what a phone holds and what the
 * simulated hardware does after one phone opens the network file of another. Most tests share a
 * file, change the network on one side or both, and then call `openNetworkFile`, whose last
 * argument decides whether the file is combined with the network (`true`) or replaces it
 * (`false`). The phones of a bench work on the same simulated devices, so a phone can meet a lamp
 * that another one has changed. Where a phone is taken again or the app restarted, the later steps
 * use the stores of that new handle.
 */
import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { enoceanSwitchTypes } from '@/catalogue/portTypes';
import { fileService } from '@/core/services/FilesService';
import { decodeLinvoJsonSync } from '@/mesh/formats/networkDocument';
import { EveryYear, SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { encodeOnPowerUp } from '@/mesh/lights/onPowerUp';
import { installer } from '@/simulator/bench/installer';
import { at, makeSchedule } from '@/simulator/bench/makeSchedule';
import { openNetworkFile, shareNetwork } from '@/simulator/bench/networkFile';
import { openBench } from '@/simulator/bench/openBench';
import type { SimulatedDevice } from '@/simulator/home/SimulatedDevice';
import { compareWithKnown } from './takeOver';

const LAMP = 'com.orvanta.led.white';

type Bench = Awaited<ReturnType<typeof openBench>>;
type Phone = Awaited<ReturnType<Bench['takePhone']>>;

/** Adds a lamp, and makes a group and a scene of all lamps, as the pages do it. */
async function extend(phone: Phone, { simulator }: Bench, name: string) {
  // The bench itself serves as the first phone, hence calls such as `extend(bench, bench, 'Ann')`.
  // Hardware comes from the bench in either case, because the phones share one home.
  const { network, deviceStore } = phone;
  const { choose, start } = installer(phone);
  await choose(simulator.add(LAMP), `Lamp of ${name}`);
  expect(await start()).toBe('complete/success');
  // The group, the light values and the scene below have to reach the lamps, so the connection is
  // awaited first.
  network.link.connect();
  await when(() => network.link.isConnected);
  // Read only after the set-up, so the new lamp is included. The list holds what this phone knows,
  // not all lamps of the home: Ben does not see a lamp that Ann has added since he got his file.
  const lamps = deviceStore.realDevices;
  const { groupStore, sceneStore } = network;
  const group = groupStore.createGroup();
  group.draft.onChangeName(`Group of ${name}`);
  group.draft.selection.choose(lamps);
  await group.draft.onPressCreateGroup();
  // Comes before the scene is made, so that the lamps are at half brightness when it is confirmed.
  // Later tests recognise a recalled scene by this value.
  for (const lamp of lamps) await lamp.output.light.release({ lightness: 0.5 });
  const scene = sceneStore.createScene();
  scene.draft.onChangeSceneName(`Scene of ${name}`);
  scene.draft.selection.choose(lamps);
  await scene.draft.onPressConfirm();
  // Awaited last, so a caller that shares the network next does so after the additions have been
  // written.
  await network.saveWithNodes();
}

/**
 * A device takes one address per element, counted up from its own: address 5 with two elements
 * gives 5 and 6. A device without an address counts from 0.
 */
const addressesOf = ({ address = 0, elementCount }: SimulatedDevice) =>
  Array.from({ length: elementCount }, (_, index) => address + index);

test('what two phones add to a home never meets, and both control all of it', async () => {
  const bench = await openBench({ devices: [LAMP] });
  const { simulator, takePhone, outputs } = bench;
  // Shared before Ann adds anything. Ben starts from this common state with one lamp, and neither
  // phone knows what the other then gives out.
  const file = await shareNetwork(bench);
  await extend(bench, bench, 'Ann');
  const ofAnn = await shareNetwork(bench);

  await openNetworkFile(await takePhone('Ben'), file, true);
  const ben = await takePhone('Ben');
  await extend(ben, bench, 'Ben');
  // Shared before Ben opens the file of Ann, so it holds the first lamp and his own additions
  // only. Each phone therefore has to combine the two halves by itself.
  const ofBen = await shareNetwork(ben);
  expect(await openNetworkFile(ben, ofAnn, true)).toEqual({
    missing: ['Lamp of Ben', 'Group of Ben', 'Scene of Ben'],
    clashes: [],
  });
  await openNetworkFile(await takePhone(''), ofBen, true);

  const { devices: hardware } = simulator;
  const taken = hardware.flatMap(addressesOf);
  // A set drops duplicates, so it is smaller than the list as soon as two devices overlap: 5, 6
  // and 6, 7 would give three entries instead of four.
  expect(new Set(taken).size).toBe(taken.length);
  for (const name of ['', 'Ben']) {
    const { deviceStore, network } = await takePhone(name);
    const { groupStore, sceneStore } = network;
    expect(deviceStore.realDevices).toHaveLength(3);
    // A group can have several addresses, and all of them count. They are compared as text, so
    // equality depends on the value and not on object identity.
    const groups = groupStore.groups.flatMap(({ addresses }) => addresses.map(String));
    expect(new Set(groups).size).toBe(groups.length);
    const scenes = sceneStore.scenes.map(({ sceneNumber }) => sceneNumber);
    expect(new Set(scenes).size).toBe(scenes.length);

    // One entry per piece of hardware, in the order in which the simulator holds it; the
    // expectations below are built in the same order.
    const lit = async () => (await outputs()).map((output) => output?.isOn);
    for (const lamp of deviceStore.realDevices) {
      // Everything is switched off first, so that a lamp left on by the previous round cannot pass
      // for the one that is addressed now.
      await groupStore.allGroup!.output.light.release({ lightness: 0 });
      await lamp.output.light.release({ lightness: 0.7 });
      // The phone may list the lamps in another order than the simulator, so the two are matched
      // by mesh address.
      const index = hardware.findIndex(({ address }) => address === lamp.deviceMeshAddress.asNumber);
      expect(await lit()).toEqual(hardware.map((_, other) => other === index));
    }
    // Positions in the hardware list: 0 is the lamp both phones knew, 1 was added by Ann, 2 by
    // Ben. Each group has the lamps that its maker knew at that time, so combining must not
    // enlarge it.
    const theirs = { Ann: [0, 1], Ben: [0, 2] };
    for (const [owner, members] of Object.entries(theirs)) {
      await groupStore.allGroup!.output.light.release({ lightness: 0 });
      await groupStore.groups
        .find((group) => group.name === `Group of ${owner}`)!
        .output.light.release({ lightness: 1 });
      // For Ben the expected list is true, false, true: the lamp of Ann stays dark.
      expect(await lit()).toEqual(hardware.map((_, index) => members.includes(index)));
      await sceneStore.basicScenes.find((scene) => scene.name === `Scene of ${owner}`)!.onPressRecall();
      const dimmed = (await outputs()).map((output) => output && 'lightness' in output && output.lightness);
      // The group has just set these lamps to full, so the value can only come from the scene.
      // Half of 65535 is 32767.5, which is rounded to 32768.
      expect(members.map((index) => dimmed[index])).toEqual([32768, 32768]);
    }
  }
});

test('what two phones have given the same address is named before it comes together, while it can still be deleted', async () => {
  const bench = await openBench({ devices: [LAMP] });
  const { simulator, takePhone } = bench;
  // Decoded here instead of opened through the bench helper, because the settings of the network
  // are changed before the import.
  const file = decodeLinvoJsonSync(await fileService.readFile(await shareNetwork(bench)));
  await extend(bench, bench, 'Ann');

  // As earlier versions did it, the phone gives out what the creator gives out, too.
  const settings = { ...file.kvo_network, provisionerMeshAddress: '0FFF' };
  const { networkStore } = await takePhone('Ben');
  await networkStore.imports.importAndActivateNetwork({ ...file, kvo_network: settings }, true);
  const ben = await takePhone('Ben');
  // The lamp of Ann has no power while Ben sets his up, so it cannot answer at an address that is
  // being given out a second time. It gets its power back once both exist.
  simulator.devices[1]!.power(false);
  await extend(ben, bench, 'Ben');
  simulator.devices[1]!.power(true);
  const ofBen = await shareNetwork(ben);

  const ann = await takePhone('');
  // Processes the file without going through the bench helper, to read the comparison from the
  // refused import. Any status other than an error for duplicates gives false, which fails the
  // expectations below. The file can be processed again after something was deleted.
  const clashes = async () => {
    await ann.networkStore.imports.processImport(ofBen);
    const status = ann.networkStore.imports.importStatus;
    return status.type === 'error' && status.reason === 'duplicate' && status.comparison.clashes;
  };
  // The lamps are split from the rest because their clash alone disappears when Ann deletes her
  // lamp; the group and scene pairs have to remain.
  const [lamps, ...others] = [
    ['Lamp of Ann', 'Lamp of Ben'],
    ['Group of Ann', 'Group of Ben'],
    ['Scene of Ann', 'Scene of Ben'],
  ];
  expect(await clashes()).toEqual([lamps, ...others]);
  // Index 1 is the lamp that Ann added; index 0 is the one both phones have.
  await ann.deviceStore.realDevices[1]!.setup.deleteFromNetwork();
  expect(await clashes()).toEqual(others);
});

test('a scene that one phone has deleted is gone on the other, too, and its lamps have room again', async () => {
  const bench = await openBench({ devices: [LAMP] });
  const { takePhone } = bench;
  await extend(bench, bench, 'Ann');
  const file = await shareNetwork(bench);
  const ben = await takePhone('Ben');
  // Ben takes over everything, including the scene, so that his phone can delete it.
  await openNetworkFile(ben, file, false);
  const { sceneStore } = (await takePhone('Ben')).network;
  await sceneStore.basicScenes[0]!.onPressDelete();
  const ofBen = await shareNetwork(await takePhone('Ben'));

  const ann = await takePhone('');
  // Ann still has the scene and the file lacks it, yet it is not reported as missing. A deletion
  // is told apart from something the other phone never knew, which the first test expects to be
  // listed.
  expect(await openNetworkFile(ann, ofBen, true)).toEqual({ missing: [], clashes: [] });
  expect(ann.networkStore.networkActive!.sceneStore.basicScenes).toEqual([]);
});

test('a scene that was deleted since comes back with a file that replaces the network, and its lamps learn it again', async () => {
  const bench = await openBench({ devices: [LAMP] });
  await extend(bench, bench, 'Ann');
  const { sceneStore } = bench.network;
  // Shared while the scene exists and opened after it was deleted, so the file is older than the
  // deletion. Because it replaces the network, the file wins here.
  const file = await shareNetwork(bench);
  await sceneStore.basicScenes[0]!.onPressDelete();
  await openNetworkFile(bench, file, false);

  // What the restart returns overrides the fields of the bench, so `network` belongs to the app
  // that has just started.
  const { network, outputs } = { ...bench, ...(await bench.restart()) };
  await when(() => network.link.isConnected);
  const [scene] = network.sceneStore.basicScenes;
  // The app has the scene again, but the lamps were told to forget it. It therefore counts as
  // still being created until the retry has taught them.
  expect(scene!.members.openWork).toBe('creating');
  await scene!.onPressRetry();
  // Switched off first, so the value expected below has to come from the recall.
  await network.groupStore.allGroup!.output.light.release({ lightness: 0 });
  await scene!.onPressRecall();
  expect(await outputs()).toMatchObject([{ lightness: 32768 }, { lightness: 32768 }]);
});

test('a file that is opened away from home reaches the lamps when its owner is back, though the app has ended', async () => {
  const bench = await openBench({ devices: [LAMP] });
  const { network, deviceStore, hardware, outputs } = bench;
  const [lamp] = deviceStore.realDevices;
  const group = network.groupStore.createGroup();
  group.draft.selection.choose([lamp!]);
  await group.draft.onPressCreateGroup();
  const file = await shareNetwork(bench);
  // The file still names the lamp as a member, while the lamp itself is now told to leave. Opening
  // the file thus creates work that only a message to the lamp can settle.
  group.members.dismiss(lamp!);
  await group.members.tell();
  hardware[0]!.reach = 'by nobody';

  await openNetworkFile(bench, file, false);
  // The app ends while nobody can reach the lamp, so what is left to do has to survive in storage.
  // The next restart happens with the lamp in reach.
  await bench.restart();
  hardware[0]!.reach = 'by everybody';
  const { groupStore, link } = (await bench.restart()).network;
  await when(() => link.isConnected);
  const again = groupStore.findGroupById(group.id)!;
  // Waits until the lamp has been told of its membership. Without that it would not follow the
  // group, and the value checked at the end would not arrive.
  await when(() => !again.members.areOpen, { timeout: 60_000 });
  await again.output.light.release({ lightness: 0.5 });
  expect(await outputs()).toMatchObject([{ lightness: 32768 }]);
});

test.each(['Ann', 'Ben'])(
  'what has come together on the phone of %s is what the devices do',
  async (name) => {
    const ports = [
      { type: LAMP, ports: [0] },
      { type: enoceanSwitchTypes.double, ports: [] },
    ];
    const box = {
      type: 'com.orvanta.24v.quendra.v2',
      boxConfiguration: buildConfigArrayFromConfig(ports),
    } as const;
    const bench = await openBench({ devices: [LAMP, 'com.orvanta.wallswitch', box] });
    const { takePhone } = bench;
    const first = await shareNetwork(bench);
    await openNetworkFile(await takePhone('Ben'), first, true);
    const lightOf = ({ deviceStore }: Pick<Phone, 'deviceStore'>) =>
      deviceStore.devices.find(({ isPowerManagementSupported }) => isPowerManagementSupported)!;

    const ben = await takePhone('Ben');
    const [lamp, wallSwitch] = ben.deviceStore.realDevices;
    const room = ben.network.groupStore.roomGroups[0]!;
    // Ben deletes the lamp for real. Ann still has it, so her first opening of his file has to
    // report it under `left`.
    await ben.deviceStore.removal.resetAndDeleteDeviceAsync(lamp!);
    const [button] = wallSwitch!.controls!.modules;
    button!.chooseGroup(room.id);
    button!.onPressStartConfiguration();
    await when(() => !button!.uiIsProcessing);
    ben.enoceanConfigurationStore.onSelectType(enoceanSwitchTypes.double, 'Hall', room.id);
    // The list is read again after the deletion: lamp, wall switch, box has become wall switch,
    // box, so index 1 is now the box.
    ben.enoceanConfigurationStore.setProxy(ben.deviceStore.realDevices[1]!);
    ben.enoceanConfigurationStore.addEnoceanSwitchToProxy();
    await lightOf(ben).power.configureOnPowerUp('lastState');
    const ofBen = await shareNetwork(ben);
    const ann = await takePhone('');
    // Both phones change the same setting of the same light, Ben first and Ann later, without
    // knowing of each other. Whichever phone combines the files must end up with what the device
    // really does.
    await lightOf(ann).power.configureOnPowerUp('turnOff');
    const ofAnn = await shareNetwork(ann);

    const phone = await takePhone(name === 'Ben' ? 'Ben' : '');
    const file = name === 'Ben' ? ofAnn : ofBen;
    // Only Ben stands to lose something: the file of Ann knows neither his switch nor the target
    // of the button. His own file has both, so Ann misses nothing.
    const missing = name === 'Ben' ? ['Hall', `${wallSwitch!.name} → ${room.name}`] : [];
    const seen = [];
    // The same file is opened twice. The second time must change nothing, and the deleted lamp is
    // no longer there to be reported.
    for (let time = 0; time < 2; time += 1) {
      const left = name === 'Ann' && time === 0 ? [lamp!.name] : undefined;
      // `toEqual` treats a property that is undefined like an absent one, so the same expectation
      // covers results without `left`.
      expect(await openNetworkFile(phone, file, true)).toEqual({ missing, clashes: [], left });
      const network = phone.networkStore.networkActive!;
      const light = lightOf(network);
      await when(() => network.link.isConnected && !light.settings.isOpen('powerManagementDefault'));
      // Asks the device itself instead of trusting the store, and compares the answer with the
      // encoded setting that the app shows.
      const { state } = await light.mesh.getOnPowerUp();
      expect(state).toBe(encodeOnPowerUp(light.powerManagementDefault));
      seen.push(
        network.deviceStore.devices.map((device) => [device.name, device.controls?.modules[0]?.target]),
      );
    }
    expect(seen[0]!.map(([device]) => device)).toEqual(ben.deviceStore.devices.map((device) => device.name));
    // With the lamp gone the wall switch comes first, and its first button has to control the room
    // on both phones.
    expect(seen[0]![0]![1]).toMatchObject({ groupId: room.id });
    expect(seen[1]).toEqual(seen[0]);
  },
);

test('a lamp whose set-up was finished after the other phone heard of it is offered no update there', async () => {
  const bench = await openBench({ devices: [LAMP] });
  const { simulator, takePhone } = bench;
  const lamp = simulator.add(LAMP);
  // The set-up gets as far as the subscriptions and then fails, so the first file describes a lamp
  // that is only partly set up. The returned function ends the fault.
  const mend = lamp.fail({ does: 'lose the message', message: 'ModelSubscriptionAdd' });
  const { choose, start, retry } = installer(bench);
  await choose(lamp, 'Late');
  expect(await start()).toMatch(/^error/);
  const unfinished = await shareNetwork(bench);
  mend();
  expect(await retry()).toBe('complete/success');
  const finished = await shareNetwork(bench);

  await openNetworkFile(await takePhone('Ben'), unfinished, true);
  // The second file has to complete what Ben knows of the lamp; if the unfinished state stayed,
  // his phone would offer an update.
  await openNetworkFile(await takePhone('Ben'), finished, true);
  expect((await takePhone('Ben')).network.isUpdateAvailable).toBe(false);
});

test('a scene on a button of a remote that only one phone knows is named, and stays when both are combined', async () => {
  const bench = await openBench({ devices: [LAMP, 'com.orvanta.remote.v2'] });
  // Shared before the scene and the choice on the remote exist, so opening it later on the same
  // phone puts both at risk.
  const file = await shareNetwork(bench);
  await extend(bench, bench, 'Ann');
  const [scene] = bench.network.sceneStore.basicScenes;
  const remoteOf = ({ deviceStore }: Pick<Phone, 'deviceStore'>) =>
    deviceStore.realDevices.find(({ controls }) => controls)!;
  remoteOf(bench).controls!.modules[2]!.chooseButtonScene(0, scene!.sceneNumber);
  await bench.network.saveWithNodes();
  // The lamp, group and scene of Ann are not in the file either, so the list has further entries
  // and only this one is looked for.
  expect((await openNetworkFile(bench, file, true))!.missing).toContain(
    `${remoteOf(bench).name} → ${scene!.name}`,
  );
  const [, , channel] = remoteOf(bench.networkStore.networkActive!).controls!.modules;
  // The choice survives as a choice: the scene number is in the first of four places, while
  // `sceneIdList` is still null because the remote was never told.
  expect(channel).toMatchObject({ sceneIdList: null, sceneChoice: [scene!.sceneNumber, null, null, null] });
});

test.each([
  ['a preset is named', true],
  ['a scene that was deleted since is no loss', false],
])('a button that recalls %s', async (_, isThere) => {
  const bench = await openBench({ devices: [LAMP, 'com.orvanta.remote.v2'] });
  const file = await shareNetwork(bench);
  const { network, deviceStore } = bench;
  const remote = deviceStore.realDevices.find(({ controls }) => controls)!;
  const [preset] = network.sceneStore.listPresetData;
  // A preset exists in the network, whereas 4711 belongs to no scene here and plays the part of
  // one that has been deleted.
  const sceneNumber = isThere ? preset!.sceneNumber : 4711;
  remote.controls!.module!.update({ sceneIdList: [sceneNumber, 0, 0, 0] });
  await network.saveWithNodes();
  const { missing } = (await openNetworkFile(bench, file, true))!;
  // For a preset the remote is listed by its name alone, without the arrow and scene name of the
  // previous test.
  expect(missing).toEqual(isThere ? [remote.name] : []);
});

test('a schedule that nobody can read in a file leaves no lamp that follows it', async () => {
  const bench = await openBench({ devices: [LAMP] });
  await makeSchedule(bench.network);
  // A function, because the memory of the lamp is read once before and once after the file is
  // opened.
  const planned = () => Object.values(bench.hardware[0]!.record.memory.states['schedules 1']!);
  expect(planned()).toMatchObject([{ hour: 22, action: SCHEDULE_ACTION.TURN_ON }]);
  const file = await shareNetwork(bench);
  const text = await fileService.readFile(file);
  // Damages one field in the text of the file: the hour becomes a word, so this schedule cannot be
  // decoded while the rest of the network can.
  await fileService.writeFile(file, text.replace('"hour":22', '"hour":"ten"'));

  const ben = await bench.takePhone('Ben');
  await openNetworkFile(ben, file, true);
  const { networkActive, imports } = ben.networkStore;
  const { link, scheduleStore: read, deviceStore } = networkActive!;
  expect(read.scheduleList).toEqual([]);
  // The import succeeds without the schedule, and names it so that the user can learn what was
  // left out.
  expect(imports.leftOut).toMatchObject([
    { kind: 'schedule', name: bench.network.scheduleStore.scheduleList[0]!.name },
  ]);
  await when(() => link.isConnected && deviceStore.devices[0]!.schedules!.scheduleRegistersCount === 0);
  // The lamp had the schedule from the first phone. Its entry is not removed but overwritten with
  // an action that does nothing, so one entry is still found.
  expect(planned()).toMatchObject([{ action: SCHEDULE_ACTION.NONE }]);
});

test.each([
  ['combines', true, ['group', undefined]],
  ['replaces', false, [undefined, undefined]],
])(
  'a switch that came back on a phone that %s the network acts on nothing that is gone',
  async (_, keepsRest, left) => {
    const bench = await openBench({ devices: ['com.orvanta.wallswitch'] });
    const { hardware, takePhone, network, deviceStore } = bench;
    const button = hardware[0]!;
    await extend(bench, bench, 'Ann');
    const [group] = network.groupStore.groups.filter(({ name }) => name === 'Group of Ann');
    const { controls } = deviceStore.realDevices.find((device) => device.controls)!;
    const [first, second] = controls!.modules;
    // The first button gets a group and the second a scene, so the two kinds of target can be told
    // apart at the end.
    first!.chooseGroup(group!.id);
    second!.choose({ type: 'scene', sceneId: network.sceneStore.basicScenes[0]!.id });
    button.wake();
    controls!.onPressStartAllModuleConfiguration();
    await when(() => controls!.deviceModuleConfigurationState.type === 'success');
    const file = await shareNetwork(bench);

    await openNetworkFile(await takePhone('Ben'), file, false);
    const ben = await takePhone('Ben');
    await ben.network.groupStore.findGroupById(group!.id)!.onPressDeleteGroup();
    await ben.network.sceneStore.basicScenes[0]!.onPressDelete();
    const ofBen = await shareNetwork(ben);

    const ann = await takePhone('');
    // The switch is reset and set up anew while this phone still knows the group and the scene
    // that Ben has deleted.
    button.peripheral.reset();
    const { choose, start } = installer(ann);
    await choose(button, 'Door');
    expect(await start()).toBe('complete/success');
    await openNetworkFile(ann, ofBen, keepsRest);
    const { modules } = ann.networkStore.networkActive!.deviceStore.devices.find(
      ({ name }) => name === 'Door',
    )!.controls!;
    // Combining leaves the first button with a group and the second without a target; replacing
    // leaves neither with one.
    expect(modules.slice(0, 2).map(({ target }) => target?.type)).toEqual(left);
    // The second button has lost its target in the app only, so it has to show that there is still
    // something to send to the switch.
    expect(modules[1]!.hasChanges).toBe(true);
  },
);

test('a lamp forgets the schedule of a phone that is replaced, though that of the other one is over', async () => {
  const bench = await openBench({ devices: [LAMP] });
  const { hardware, takePhone } = bench;
  const file = await shareNetwork(bench);
  const plan = async ({ network }: Phone, name: string, repeat: ['monday'] | []) => {
    // Two minutes ahead, so that the schedule without repetition is still to come when it is made,
    // and over after the five minutes that pass below.
    const next = new Date(Date.now() + 2 * 60_000);
    await makeSchedule(network, { name, start: at(`${next.getHours()}:${next.getMinutes()}`), repeat });
  };
  await openNetworkFile(await takePhone('Ben'), file, false);
  const ben = await takePhone('Ben');
  await plan(ben, 'Once', []);
  const ofBen = await shareNetwork(ben);

  const ann = await takePhone('');
  await plan(ann, 'Weekly', ['monday']);
  await vi.advanceTimersByTimeAsync(5 * 60_000);
  await openNetworkFile(ann, ofBen, false);
  // Gives the phone time to reach the lamp after the file has replaced its network.
  await vi.advanceTimersByTimeAsync(60_000);
  const planned = Object.values(hardware[0]!.record.memory.states['schedules 1'] ?? {});
  // Every year, on some days of the week.
  const isWeekly = ({ year, action }: (typeof planned)[number]) =>
    year === EveryYear && action !== SCHEDULE_ACTION.NONE;
  // The file brings only a schedule that is over, so nothing new needs writing to the lamp. The
  // weekly one must be erased all the same.
  expect(planned.filter(isWeekly)).toEqual([]);
});

test('nobody is asked about what is being deleted', async () => {
  const { network, hardware, deviceStore } = await openBench({ devices: [LAMP] });
  // Taken before the group and the schedule exist, so the comparison reports both as missing from
  // it.
  const copy = network.asKvoJson;
  const { draft } = network.groupStore.createGroup('group', { name: 'Reading' });
  draft.selection.choose(deviceStore.realDevices);
  await draft.create();
  const schedule = await makeSchedule(network);
  const missing = () => compareWithKnown(network.asKvoJson, copy).missing;
  expect(missing()).toEqual(['Reading', 'Night']);
  // Without power the lamp keeps both alive.
  hardware[0]!.power(false);
  schedule.startScheduleDeletion();
  // Not awaited: without power the lamp cannot confirm, and the expectation below is about this
  // unfinished state.
  void network.groupStore.listData[0]!.onPressDeleteGroup();
  expect(missing()).toEqual([]);
});
