/*
 * Runs controls against simulated hardware and checks that what somebody wishes for a module stays
 * apart from what its device does. Most tests open a home with a control that is already
 * configured, change the wish or the surroundings, then compare the module's record with the lamps
 * that really light up. A wish reaches the device only through `save`, so tests that leave it out
 * look at a change that is still open. The lamps are read by position: the control is device 0,
 * the lamps follow in the order in which the bench was given them.
 */
import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import { mmkvService } from '@/core/services/MMKVService';
import { isPhoneFull } from '@/core/services/NotStoredError';
import type { Device } from '@/devices/model/Device';
import { limitRoom } from '@/simulator/bench/limitWrites';
import { openNetworkFile, shareNetwork } from '@/simulator/bench/networkFile';
import { openBench } from '@/simulator/bench/openBench';
import type { SimulatedDevice } from '@/simulator/home/SimulatedDevice';
import { isControlDevice } from './DeviceControls';
import type { DeviceModule } from './DeviceModule';

const LAMP = 'de.rozize.zen';

/**
 * Gives back the type of the state in which the run ended, so a failed run shows up as 'error' and
 * doesn't throw. The start returns at once, therefore the wake-up can be scheduled after it, but
 * it has to be scheduled before the wait: a battery control may answer only once it is awake.
 * Joining the group's devices counts as processing, too.
 */
async function save(module: DeviceModule, control: SimulatedDevice) {
  module.onPressStartConfiguration();
  setTimeout(() => control.wake(), 3000);
  await when(() => !module.uiIsProcessing);
  return module.deviceModuleConfigurationState.type;
}

/**
 * Throws for a device without controls, so that a wrong device type in a test fails here and not
 * at a later expectation.
 */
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
  // Only the first lamp joins. Thus [true, false] from `lit` means that the group was switched,
  // while a lit second lamp would show that something wider was addressed.
  group.members.enlist(lamp!);
  const module = firstModuleOf(device!);
  module.chooseGroup(group.id);
  expect(await save(module, hardware[0]!)).toBe('success');
  const lit = async () => (await bench.outputs()).slice(1, 3).map((output) => output!.isOn);
  return { ...bench, control: hardware[0]!, device: device!, module, group, lit };
}

/**
 * A control with an input that notices movement is triggered by moving, any other by pressing.
 */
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
  // Taken before the restoration, to show afterwards that it left the wish alone.
  const { target } = module;
  // Scheduled first, because the restoration is awaited and a sleeping control would not be woken
  // during it otherwise.
  setTimeout(() => control.wake(), 3000);
  await device.upkeep.restoreWithBackup({
    ...device.asKvoJson,
    backup: { groups: [], scenes: [], schedules: [] },
  });
  act(control);
  expect(await lit()).toEqual([true, false]);
  // The wish differs from `current`, so there are changes to save, while `held` still names the
  // former group.
  expect(module).toMatchObject({ hasChanges: true, held: { groupId: group.id }, target });
});

test('a remote that comes back recalls what it did, and its new scene is still to be saved', async () => {
  const { control, device, module, network } = await openHome('com.orvanta.remote');
  const former = module.sceneIdList;
  const number = network.sceneStore.presetScenes[3]!.sceneNumber;
  // The choice becomes [number, null, null, null]; null leaves a button as it is, which is why
  // only the first entry differs after the save below.
  module.chooseButtonScene(0, number);
  setTimeout(() => control.wake(), 3000);
  await device.upkeep.restoreWithBackup({
    ...device.asKvoJson,
    backup: { groups: [], scenes: [], schedules: [] },
  });
  // The device reports three numbers here while the record keeps four, so the fourth is left out
  // of the comparison.
  expect(await device.mesh.getSceneIds(module.element)).toEqual(former!.slice(0, 3));
  expect(module).toMatchObject({ hasChanges: true, sceneIdList: former });
  expect(await save(module, control)).toBe('success');
  expect(module).toMatchObject({ hasChanges: false, sceneIdList: [number, ...former!.slice(1)] });
});

test('a remote that may lack what it was told has no new scenes to save after a restart', async () => {
  const { device, module, restart } = await openHome('com.orvanta.remote');
  // `unconfirmed` now equals both `target` and `current`. That alone makes the target open, hence
  // `hasChanges`, but nothing is wished beyond what is held, hence no `hasWish`.
  module.update({ unconfirmed: module.target! });
  // `update` changes only the record in memory, and the restart reads what was stored.
  await device.saveToStorage();
  const { deviceStore } = await restart();
  expect(firstModuleOf(deviceStore.realDevices[0]!)).toMatchObject({ hasChanges: true, hasWish: false });
});

test('a phone without room blames no switch', async () => {
  const { control, module, network } = await openHome('com.orvanta.wallswitch');
  module.chooseGroup(network.groupStore.defaultRoom!.id, true);
  const mend = limitRoom(mmkvService.mmkv, 0);
  // The run stores the target as unconfirmed before it tells the switch, so it fails on the
  // phone's own storage. `finally` gives the room back whatever the outcome, as the storage is
  // shared with the other tests.
  expect(await save(module, control).finally(mend)).toBe('error');
  expect(isPhoneFull(module.deviceModuleConfigurationState)).toBe(true);
});

test('a scene that is given back to the button that recalls it leaves nothing to save', async () => {
  const { module, network } = await openHome('com.orvanta.remote');
  const [former] = module.sceneIdList!;
  module.chooseButtonScene(0, network.sceneStore.presetScenes[3]!.sceneNumber);
  // The target isn't open and the list already has this scene at position 0, so the entry turns
  // back into null. With four nulls `changeChoice` returns undefined, and no wish is left.
  module.chooseButtonScene(0, former);
  expect(module.hasChanges).toBe(false);
});

test('what one phone chooses for a button leaves the other buttons as another phone has set them', async () => {
  const bench = await openHome('com.orvanta.remote');
  const { control, network, takePhone } = bench;
  // Shared before the first button changes, so the file doesn't carry that change to the second
  // phone.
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
  // The first entry was set by the other phone and the second by this one; the last two were null
  // in both choices.
  expect(module.sceneIdList).toEqual([third, fourth, former[2], former[3]]);
  expect(await ben.deviceStore.realDevices[0]!.mesh.getSceneIds(module.element)).toEqual([
    third,
    fourth,
    former[2],
  ]);
});

test.each(['com.orvanta.furniture.sensor.battery', 'com.orvanta.furniture.sensor.mains'] as const)(
  'a sensor that never heard what it is for counts as one without use: %s',
  async (type) => {
    const { deviceStore, network } = await openBench({ devices: [type] });
    const [sensor] = deviceStore.realDevices;
    // Chosen but never saved: `target` is set while `current` stays empty, and the sensor is still
    // listed as unconfigured.
    firstModuleOf(sensor!).chooseGroup(network.groupStore.defaultRoom!.id, true);
    expect(deviceStore.unconfiguredSensorDevices).toEqual([sensor]);
  },
);

/** A sensor that recalls a scene of two lamps, which form a group, in a home with a third one. */
async function openHomeWithScene(type: DeviceType) {
  const bench = await openBench({ devices: [type, LAMP, LAMP, LAMP] });
  const { deviceStore, network, hardware } = bench;
  const [sensor, ...lamps] = deviceStore.realDevices;
  const { groupStore, sceneStore } = network;
  const group = groupStore.createGroup();
  group.draft.selection.choose(lamps.slice(0, 2));
  await group.draft.onPressCreateGroup();
  // All lamps are lit before the scene is created from the first two, so that it has lit lamps to
  // recall.
  for (const lamp of lamps) await lamp.output.light.release({ lightness: 0.5 });
  const scene = sceneStore.createScene();
  scene.draft.selection.choose(lamps.slice(0, 2));
  await scene.draft.onPressConfirm();
  const module = firstModuleOf(sensor!);
  module.choose({ type: 'scene', sceneId: scene.id });
  expect(await save(module, hardware[0]!)).toBe('success');
  return {
    ...bench,
    module,
    control: hardware[0]!,
    group,
    lamps,
    /** Which lamps are still lit some time after somebody came. */
    async left() {
      // Lit again each time, so a lamp that is off at the end was switched off after the movement.
      // The third lamp isn't in the scene and shows whether the sensor reached too far.
      for (const lamp of lamps) await lamp.output.light.release({ lightness: 0.5 });
      hardware[0]!.move();
      await vi.advanceTimersByTimeAsync(60_000);
      return (await bench.outputs()).slice(1, 4).map((output) => output!.isOn);
    },
  };
}

type HomeWithScene = Awaited<ReturnType<typeof openHomeWithScene>>;

// The last column is what `left` gives after the change; its first value also tells whether the
// sensor leaves the scene on.
test.each<[string, (home: HomeWithScene) => Promise<unknown>, boolean[]]>([
  [
    'another lamp joined their group',
    async ({ group, lamps }) => {
      group.draft.loadSelection();
      group.draft.selection.choose(lamps);
      await group.draft.onPressSaveSelection();
    },
    // No single message reaches just these.
    [true, true, true],
  ],
  [
    'their group gave way to another one',
    async ({ group, lamps, network }) => {
      const other = network.groupStore.createGroup();
      other.draft.selection.choose(lamps.slice(0, 2));
      await other.draft.onPressCreateGroup();
      await group.onPressDeleteGroup();
    },
    [false, false, true],
  ],
])('a sensor switches off the lamps of its scene, also after %s', async (_, change, left) => {
  const wired = await openHomeWithScene('io.mirelo.tandrel.motionsensor');
  expect(await wired.left()).toEqual([false, false, true]);
  await change(wired);
  // Nobody starts a run here: the wired sensor is told of the change within this time, or
  // `hasChanges` would stay true.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(wired.module).toMatchObject({ hasChanges: false, leavesSceneOn: left[0] });
  expect(await wired.left()).toEqual(left);
});

test('a sensor that sleeps while the lamps of its scene change is still to be told', async () => {
  const { module, control, group, lamps, left } = await openHomeWithScene(
    'com.orvanta.furniture.sensor.battery',
  );
  group.draft.loadSelection();
  group.draft.selection.choose(lamps);
  await group.draft.onPressSaveSelection();
  await vi.advanceTimersByTimeAsync(10_000);
  // Target and confirmed target are still equal; the module is open because its controls count it
  // as outdated.
  expect(module.hasChanges).toBe(true);
  expect(await save(module, control)).toBe('success');
  expect(module.hasChanges).toBe(false);
  expect(await left()).toEqual([true, true, true]);
});

test('an input that only dims no longer switches the lamps of the scene that it recalled', async () => {
  const { module, control, network, group, lit, deviceStore } = await openHome('com.orvanta.ir.dimmer');
  const scene = network.sceneStore.createScene();
  scene.draft.selection.choose(deviceStore.realDevices.slice(1, 2));
  await scene.draft.onPressConfirm();
  module.choose({ type: 'scene', sceneId: scene.id });
  expect(await save(module, control)).toBe('success');
  // From a scene straight to a group, the run goes through `write` and not `clear`, so the scene's
  // trigger must be gone without a separate removal.
  module.chooseGroup(group.id);
  expect(await save(module, control)).toBe('success');
  const before = await lit();
  control.press();
  expect(await lit()).toEqual(before);
});
