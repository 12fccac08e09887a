/*
 * Sets up switches, remotes and sensors in a simulated home and checks what the lamps do when
 * somebody uses them. A test chooses a target for a module of the control, has the app tell the
 * device, then presses or moves the simulated hardware and reads the lamps. A choice alone changes
 * nothing on the device; it takes a configuration, for which a sleeping device has to be woken. As
 * the group holds the first two of three lamps, `[true, true, false]` means that just the group
 * was reached.
 */
import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { isLightingPadSensorType } from '@/catalogue/deviceTypes';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import { openBench } from '@/simulator/bench/openBench';
import { hasButtons } from '../parts/controls/ButtonControls';
import { isControlDevice } from '../parts/controls/DeviceControls';
import type { DeviceModule } from '../parts/controls/DeviceModule';
import { SWITCH_BEHAVIOUR_DEFAULT_ON } from '../parts/controls/switchBehaviours';

/** A control, and three lamps. The first and the second are to become members of a new group. */
async function openHome(type: DeviceType) {
  const lamps = ['de.rozize.zen', 'com.orvanta.led.rgb.spot', 'de.rozize.zen'] as const;
  const bench = await openBench({ devices: [type, ...lamps] });
  const { deviceStore, network, hardware } = bench;
  const [control, ...lights] = deviceStore.realDevices;
  if (!control || !isControlDevice(control)) throw new Error(`${type} controls nothing`);
  const group = network.groupStore.createGroup();
  network.groupStore.addGroup(group);
  // The lamps aren't told yet. Configuring a control for the group does that, unless a test calls
  // `group.members.tell()` before.
  for (const lamp of lights.slice(0, 2)) group.members.enlist(lamp);
  // The hardware comes in the order of `devices`, so the control is first and the lamps follow
  // from index 1.
  const button = hardware[0]!;
  return {
    ...bench,
    control,
    group,
    button,
    /** Somebody wakes the device some seconds after the app has asked for it. */
    async configure(target: ModuleTarget | null, module: DeviceModule = control.controls.modules[0]!) {
      module.choose(target);
      module.onPressStartConfiguration();
      // Not awaited, because the waking has to happen while the run is already waiting for the
      // device.
      setTimeout(() => button.wake(), 3000);
      // Ends with a failure as well as with a success; the state that is returned tells which.
      await when(() => !module.uiIsProcessing);
      return module.deviceModuleConfigurationState;
    },
    async lamps() {
      // Leaves out the control, which comes first, and whatever a test adds after the lamps.
      const [, ...outputs] = await bench.outputs();
      return outputs.slice(0, 3) as unknown as { isOn: boolean; lightness: number; temperature?: number }[];
    },
  };
}

/**
 * The cast lets a test pass only the gestures it is about; the compiler doesn't check that they
 * suit the device.
 */
const inGroup = (groupId: string, behaviour: object) =>
  ({ type: 'group', groupId, ...behaviour }) as ModuleTarget;

const lit = async (lamps: () => Promise<{ isOn: boolean }[]>) => (await lamps()).map(({ isOn }) => isOn);

test('a wall switch switches, dims and recalls with the phone gone', async () => {
  const { configure, control, group, network, button, lamps } = await openHome('com.orvanta.wallswitch');
  const [bright, dimmed] = network.sceneStore.scenes;
  const gestures = {
    tap: { type: 'on' },
    hold: { type: 'brightnessDown' },
    tapTap: { type: 'presetScene', sceneNumber: dimmed!.sceneNumber },
    tapHold: { type: 'off' },
  };
  expect(await configure(inGroup(group.id, gestures))).toEqual({ type: 'success' });
  // The second button gets a scene instead of gestures, to show that the modules are set up
  // independently of each other.
  expect(await configure({ type: 'scene', sceneId: bright!.id }, control.controls.modules[1])).toEqual({
    type: 'success',
  });
  // What the lamps do from here on can only come from the switch.
  network.link.disconnect();

  button.press('Button 1');
  expect(await lit(lamps)).toEqual([true, true, false]);
  const [before] = await lamps();
  button.hold('Button 1');
  await vi.advanceTimersByTimeAsync(1000);
  button.release('Button 1');
  const [after] = await lamps();
  expect(after!.lightness).toBeLessThan(before!.lightness);
  button.pressTwice('Button 1');
  const [recalled] = await lamps();
  // The first number of a stored scene value is the lightness, so the lamp has to show exactly
  // what the scene holds for it.
  expect(recalled!.lightness).toBe(Object.values(dimmed!.deviceSettings)[0]!.sceneValue[0]);
  button.pressAndHold('Button 1');
  expect(await lit(lamps)).toEqual([false, false, false]);
  button.press('Button 2');
  // All three, as the scene isn't limited to the group.
  expect(await lit(lamps)).toEqual([true, true, true]);
});

test('a channel of a remote turns the light of its group, and keeps what its wheel does first', async () => {
  const { configure, control, group, network, button, lamps, restart } = await openHome('com.orvanta.remote');
  const third = control.controls.modules[2]!;
  // `true` marks the group as a room, which the stored target has to repeat after the restart
  // below.
  third.chooseGroup(group.id, true);
  const target = { ...third.target, priority: 'color' } as ModuleTarget;
  expect(await configure(target, third)).toEqual({ type: 'success' });
  network.link.disconnect();

  button.press('Brightness 3');
  button.turn(-2, 'Brightness 3');
  // Each step of the wheel takes 10922 from the full 65535, so two steps back leave 43691. The
  // third lamp isn't in the group and stays off.
  expect(await lamps()).toMatchObject([
    { isOn: true, lightness: 65535 - 2 * 10922 },
    { isOn: true, lightness: 65535 - 2 * 10922 },
    { isOn: false },
  ]);
  button.press('Scene A 3');
  expect((await lamps())[0]).toMatchObject({ isOn: true, lightness: 65535 });

  // The restarted app has only what was stored, so this checks that the whole target was,
  // `priority` included.
  const { deviceStore } = await restart();
  expect(deviceStore.realDevices[0]!.controls!.modules[2]).toMatchObject({
    current: { type: 'group', groupId: group.id, isRoom: true, priority: 'color' },
  });
});

test('a scene for a button of a remote is sent whenever that wakes, and the wheel keeps its use', async () => {
  const { configure, control, group, network, button, lamps } = await openHome('com.orvanta.remote');
  const [module] = control.controls.modules;
  await configure(inGroup(group.id, { priority: 'color' }));
  const [, dimmed] = network.sceneStore.scenes;
  module!.chooseButtonScene(0, dimmed!.sceneNumber);
  // Started and cancelled at once, so the remote hasn't heard of the scene yet. The next
  // configuration has to deliver it although it names the same target as before.
  module!.onPressStartConfiguration();
  module!.onPressCancel();

  expect(await configure(module!.target)).toEqual({ type: 'success' });
  // The scene of the button is kept apart from the target, which therefore stays as it was.
  expect(module!.current).toEqual(inGroup(group.id, { priority: 'color' }));
  button.press('Scene A 1');
  const [lamp] = await lamps();
  expect(lamp!.lightness).toBe(Object.values(dimmed!.deviceSettings)[0]!.sceneValue[0]);

  // Nobody woke the remote to have it forget the channel.
  module!.choose(null);
  // Choosing a scene for a button takes back the unsent `null`: the channel has its confirmed
  // target again.
  module!.chooseButtonScene(1, dimmed!.sceneNumber);
  expect(module!.target).toEqual(module!.current);
});

test.each(['com.orvanta.furniture.sensor.battery', 'io.mirelo.tandrel.motionsensor'] as const)(
  'motion before %s lights up the group that was chosen last',
  async (type) => {
    const { configure, control, group, network, button, lamps } = await openHome(type);
    const [, dimmed] = network.sceneStore.scenes;
    expect(await configure({ type: 'scene', sceneId: dimmed!.id })).toEqual({ type: 'success' });
    button.move();
    expect(await lit(lamps)).toEqual([true, true, true]);
    // Long enough for the sensor to switch off what it lit, so the next motion starts with dark
    // lamps.
    await vi.advanceTimersByTimeAsync(60_000);
    expect(await lit(lamps)).toEqual([false, false, false]);

    control.controls.modules[0]!.chooseGroup(group.id);
    expect(await configure(control.controls.modules[0]!.target)).toEqual({ type: 'success' });
    network.link.disconnect();
    button.move();
    // If the sensor still recalled the scene, the third lamp would be lit too.
    expect(await lit(lamps)).toEqual([true, true, false]);
  },
);

// Each row has the indexes of the lamps in the scene, and which lamps are still lit a minute after
// the motion. All are lit beforehand. With `[0]` only the first goes out; with `[1, 2]` none does,
// as the sensor would have to reach others as well.
test.each([
  ['one lamp', [0], [false, true, true]],
  ['the lamps of a group', [0, 1], [false, false, true]],
  // No single message reaches just these.
  ['some lamps', [1, 2], [true, true, true]],
])('a sensor that recalls a scene of %s switches nothing else off afterwards', async (_, members, left) => {
  const { configure, control, deviceStore, group, network, button, lamps } = await openHome(
    'io.mirelo.tandrel.motionsensor',
  );
  // The lamps have to know their group before the scene is made, so that a scene of just its
  // members can be reached through it.
  await group.members.tell();
  const lights = deviceStore.realDevices.slice(1);
  // Every lamp is lit first, or one that was wrongly switched off couldn't be told from one that
  // was never on.
  for (const light of lights) await light.output.light.release({ lightness: 0.5 });
  const scene = network.sceneStore.createScene();
  scene.draft.selection.choose(members.map((index) => lights[index]!));
  await scene.draft.onPressConfirm();
  const { modules } = control.controls;
  // The group comes first, so that an off left over from it would show: in the first row it would
  // darken the second lamp, too.
  expect(await configure({ type: 'group', groupId: group.id }, modules[0])).toEqual({ type: 'success' });
  expect(await configure({ type: 'scene', sceneId: scene.id })).toEqual({ type: 'success' });
  button.move();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await lit(lamps)).toEqual(left);
});

test('a button that recalls a scene of a former home reaches no lamp that knows its number from another group', async () => {
  const { configure, deviceStore, group, network, button, lamps } = await openHome('com.orvanta.dimmer');
  await group.members.tell();
  const lights = deviceStore.realDevices.slice(1);
  for (const light of lights) await light.output.light.release({ lightness: 0.5 });
  // Two scenes with the same number 1: one for the first two lamps, the other for the third. A
  // recall sent to all lamps would therefore change the third as well.
  const [scene, other] = [lights.slice(0, 2), lights.slice(2)].map((members) => {
    const made = network.sceneStore.createScene();
    made.update({ sceneNumber: 1 });
    made.draft.selection.choose(members);
    return made;
  });
  for (const made of [scene!, other!]) await made.draft.onPressConfirm();
  scene!.update({ groupId: group.id });
  await configure({ type: 'scene', sceneId: scene!.id });
  // Full light makes the recall visible: half of 65535, rounded, is 32768, while a lamp that isn't
  // reached stays at 0xffff.
  await network.groupStore.allGroup!.output.light.release({ lightness: 1 });
  await lamps();
  button.press();
  expect((await lamps()).map(({ lightness }) => lightness)).toEqual([32768, 32768, 0xffff]);
});

test.each(['com.orvanta.dimmer', 'de.jung.wallswitch.1button.mains'] as const)(
  '%s dims nobody any more once it recalls a scene',
  async (type) => {
    const { configure, group, network, button, lamps } = await openHome(type);
    // Gives the button its dimming first; otherwise there would be nothing that the scene has to
    // replace.
    await configure(inGroup(group.id, SWITCH_BEHAVIOUR_DEFAULT_ON));
    await configure({ type: 'scene', sceneId: network.sceneStore.scenes[1]!.id });
    button.press();
    const recalled = await lamps();
    expect(recalled).toMatchObject([{ isOn: true }, { isOn: true }, { isOn: true }]);
    button.hold();
    await vi.advanceTimersByTimeAsync(1000);
    button.release();
    // Compares the whole state from before the hold, so that a change of lightness shows as well
    // as one of on and off.
    expect(await lamps()).toEqual(recalled);
  },
);

test('a cleared module controls nothing any more', async () => {
  const { configure, control, group, button, lamps } = await openHome('com.orvanta.furniture.sensor.mains');
  const [, dimmed] = control.network.sceneStore.scenes;
  // The scene is recalled for the group only, so the third lamp stays dark although the scene
  // isn't limited to the group.
  const recalling = { motion: { type: 'presetScene', sceneNumber: dimmed!.sceneNumber } };
  await configure(inGroup(group.id, recalling));
  button.move();
  expect(await lit(lamps)).toEqual([true, true, false]);
  // The lamps have to go out first, or a sensor that was cleared in vain would go unnoticed.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await configure(null)).toEqual({ type: 'success' });
  button.move();
  expect(await lit(lamps)).toEqual([false, false, false]);
});

test('what a device refuses stays a change, also when the former choice comes back', async () => {
  const { configure, control, group, button, lamps, network } = await openHome('com.orvanta.wallswitch');
  const [module] = control.controls.modules;
  const room = network.groupStore.defaultRoom!;
  const gestures = { ...SWITCH_BEHAVIOUR_DEFAULT_ON };
  await configure(inGroup(group.id, gestures));
  // `fail` returns the function that ends the refusal. Until then the switch turns down each
  // property the app wants to set.
  const mend = button.fail({ does: 'refuse', message: 'KvoPropertySet' });
  expect(await configure(inGroup(room.id, gestures))).toMatchObject({ type: 'error' });
  // A refused target doesn't become `current`, which still names the last one that was confirmed.
  expect(module).toMatchObject({ hasChanges: true, current: { groupId: group.id } });
  mend();
  module!.choose(inGroup(group.id, gestures));
  // The choice equals `current` again and is a change all the same: after the refusal the app
  // can't take for granted what the switch holds.
  expect(module!.hasChanges).toBe(true);
  expect(await configure(inGroup(group.id, gestures))).toEqual({ type: 'success' });
  button.press();
  expect(await lit(lamps)).toEqual([true, true, false]);
});

test.each(['the room', 'nothing'])(
  'a button that was to control %s when the app ended has to be told of its former group, too',
  async (choice) => {
    const { configure, control, group, button, network, restart, lamps } =
      await openHome('com.orvanta.wallswitch');
    const [module] = control.controls.modules;
    const former = inGroup(group.id, SWITCH_BEHAVIOUR_DEFAULT_ON);
    await configure(former);
    if (choice === 'nothing') module!.choose(null);
    else module!.chooseGroup(network.groupStore.defaultRoom!.id, true);
    button.wake();
    module!.onPressStartConfiguration();
    // The app has to end while the switch is being told, which is the time during which
    // `unconfirmed` is set. Before that there would be nothing in doubt.
    await when(() => module!.unconfirmed !== null);
    await vi.advanceTimersByTimeAsync(20);
    const { deviceStore } = await restart();
    const { controls } = deviceStore.realDevices[0]!;
    const [later] = controls!.modules;
    later!.choose(former);
    // The former target was confirmed once, but the interrupted run may have replaced it on the
    // switch. So it has to be sent again, and the restarted app has to know that.
    expect(later!.hasChanges).toBe(true);
    button.wake();
    controls!.onPressStartAllModuleConfiguration();
    await when(() => controls!.deviceModuleConfigurationState.type === 'success');
    button.press();
    expect(await lit(lamps)).toEqual([true, true, false]);
  },
);

test('a switch is set up when the lamps of its new group have joined', async () => {
  const { configure, control, group, button, hardware, lamps } = await openHome('com.orvanta.wallswitch');
  // This is the first lamp, not the switch. Joining the group is part of the configuration, so a
  // lamp that refuses makes the whole run fail.
  const mend = hardware[1]!.fail({ does: 'refuse', message: 'ModelSubscriptionAdd' });
  const target = inGroup(group.id, SWITCH_BEHAVIOUR_DEFAULT_ON);
  expect(await configure(target)).toMatchObject({ cause: { _tag: 'InlineGroupCreationException' } });
  // The choice isn't lost with the failure, so the same target can be tried again once the lamp
  // answers.
  expect(control.controls.uiHasChanges).toBe(true);
  mend();
  expect(await configure(target)).toEqual({ type: 'success' });
  button.press();
  expect(await lit(lamps)).toEqual([true, true, false]);
});

test('a device that nobody wakes is asked for half a minute, three times', async () => {
  const { control, group, button } = await openHome('com.orvanta.wallswitch');
  const [module] = control.controls.modules;
  module!.chooseGroup(group.id);
  button.reach = 'by nobody';
  module!.onPressStartConfiguration();
  const start = Date.now();
  await when(() => !module!.uiIsProcessing);
  expect(module!.deviceModuleConfigurationState).toMatchObject({
    type: 'error',
    cause: { _tag: 'BatteryAttentionError' },
  });
  // Three times 30 seconds make 90, and the run may not give up before.
  expect(Date.now() - start).toBeGreaterThan(90_000);
  // What was chosen is still there for another try, but nothing counts as confirmed.
  expect(module).toMatchObject({ current: null, target: { groupId: group.id } });
});

test('another switch takes over what a backup says, also after a button without use', async () => {
  const { add, configure, control, group, lamps, simulator } = await openHome('com.orvanta.wallswitch');
  // The third button is used and the first two are left empty, so the restore has to get past
  // buttons without a target.
  await configure(inGroup(group.id, SWITCH_BEHAVIOUR_DEFAULT_ON), control.controls.modules[2]);
  // No groups, scenes or schedules come with it: the target names a group that this home still
  // has.
  const backup = { ...control.asKvoJson, backup: { groups: [], scenes: [], schedules: [] } };
  const { primaryDevice } = await add('com.orvanta.wallswitch');
  await primaryDevice!.upkeep.restoreWithBackup(backup);
  expect(primaryDevice!.controls).toMatchObject({ uiHasChanges: false, useQuickSetup: false });
  // The added switch is the last of the simulated devices. The original one isn't pressed, so only
  // the restored set-up can light the lamps.
  simulator.devices.at(-1)!.press('Button 3');
  expect(await lit(lamps)).toMatchObject([true, true, false]);
});

test('quick set-up gives each button of a switch its use, in the order of the switch', async () => {
  const { control, group, network } = await openHome('com.orvanta.wallswitch.us');
  if (!hasButtons(control)) throw new Error('has no quick set-up');
  // Finds the number by the name of the preset, so that the test doesn't depend on how the scenes
  // are numbered.
  const recall = (name: string) => ({
    type: 'presetScene',
    sceneNumber: network.sceneStore.presetScenes.find((scene) => scene.light.lightPreset.name === name)!
      .sceneNumber,
  });
  expect(control.controls.useQuickSetup).toBe(true);
  control.controls.quickSetup(group.id);
  // One entry for each button from the first to the last; a target may hold more than is listed
  // here.
  expect(control.controls.modules.map(({ target }) => target)).toMatchObject([
    { tap: { type: 'on' }, hold: { type: 'brightnessUp' } },
    { tap: recall('bright'), hold: { type: 'temperatureUp' } },
    { tap: recall('dimmed'), hold: { type: 'temperatureDown' } },
    { tap: { type: 'off' }, hold: { type: 'brightnessDown' } },
  ]);
});

test('the sensor of a lighting pad returns to its own lamp', async () => {
  const { deviceStore, network, hardware, outputs } = await openBench({
    devices: ['de.rozize.lighting.pad', 'de.rozize.zen'],
  });
  // The sensor is looked for among all devices because it is a part of the pad and not a device of
  // its own node.
  const sensor = deviceStore.devices.find(({ type }) => isLightingPadSensorType(type))!;
  if (!isControlDevice(sensor)) throw new Error('controls nothing');
  const module = sensor.controls.modules[0]!;
  const choose = async (target: ModuleTarget | null) => {
    module.choose(target);
    module.onPressStartConfiguration();
    await when(() => !module.uiIsProcessing);
    expect(module.uiIsSuccess).toBe(true);
    hardware[0]!.move();
    const [pad, lamp] = await outputs();
    // The lamps were read before this minute, which only lets them go out, so that the next choice
    // starts in the dark.
    await vi.advanceTimersByTimeAsync(60_000);
    return [pad!.isOn, lamp!.isOn];
  };
  const room = network.groupStore.defaultRoom!;
  expect(await choose(inGroup(room.id, SWITCH_BEHAVIOUR_DEFAULT_ON))).toEqual([true, true]);
  // With no target left, motion still lights the pad but no longer the other lamp. The module
  // records that as `self` instead of `null`.
  expect(await choose(null)).toEqual([true, false]);
  expect(module.current).toEqual({ type: 'self' });
});

test('a run that is cancelled while the device sleeps writes nothing, and the next one does', async () => {
  const { configure, control, group, button } = await openHome('com.orvanta.wallswitch');
  const [module] = control.controls.modules;
  button.reach = 'by nobody';
  module!.chooseGroup(group.id);
  module!.onPressStartConfiguration();
  await vi.advanceTimersByTimeAsync(5000);
  module!.onPressCancel();
  // The switch can be reached again and is awake, so a run that had survived the cancelling would
  // now have half a minute to write.
  button.reach = 'by everybody';
  button.wake();
  await vi.advanceTimersByTimeAsync(30_000);
  expect(module).toMatchObject({ current: null, deviceModuleConfigurationState: { type: 'idle' } });
  // Cancelling kept the choice, so the same target can be sent without choosing it again.
  expect(await configure(module!.target)).toEqual({ type: 'success' });
});

// Two moments at which a choice can overtake a running save: before the switch has been reached,
// and while it is being told.
test.each([
  ['sleeps', () => vi.advanceTimersByTimeAsync(1000)],
  ['is being told', (module: DeviceModule) => when(() => module.unconfirmed !== null)],
])('what is chosen while the switch %s is told with the next save', async (_, moment) => {
  const { control, group, network, button, lamps } = await openHome('com.orvanta.wallswitch');
  const { controls } = control;
  const [first, , , fourth] = controls.modules;
  const save = () => controls.onPressStartAllModuleConfiguration();
  fourth!.chooseGroup(group.id);
  setTimeout(() => button.wake(), 3000);
  save();
  await moment(fourth!);
  // Replaces what the running save is about to tell the fourth button, and adds a first button
  // that this save knows nothing of.
  fourth!.chooseGroup(network.groupStore.defaultRoom!.id, true);
  first!.chooseGroup(group.id);
  // Called while the first save is still running. Both changes have to arrive although the switch
  // is woken just once.
  save();
  await when(() => controls.deviceModuleConfigurationState.type !== 'loading');
  expect(controls).toMatchObject({
    deviceModuleConfigurationState: { type: 'success' },
    uiHasChanges: false,
  });
  button.press('Button 1');
  expect(await lit(lamps)).toEqual([true, true, false]);
  button.press('Button 4');
  // All three lamps, because the fourth button now controls the room; the group it was first given
  // would leave the last one dark.
  expect(await lit(lamps)).toEqual([true, true, true]);
});

test('two channels of a remote are told with one waking', async () => {
  const { control, group, button } = await openHome('com.orvanta.remote');
  const channels = control.controls.modules.slice(0, 2);
  // Both runs are started before the remote wakes, so that they have to share the one waking
  // below.
  for (const channel of channels) {
    channel.chooseGroup(group.id);
    channel.onPressStartConfiguration();
  }
  setTimeout(() => button.wake(), 3000);
  await when(() => !channels.some(({ uiIsProcessing }) => uiIsProcessing));
  expect(channels.map(({ deviceModuleConfigurationState: { type } }) => type)).toEqual([
    'success',
    'success',
  ]);
  // Its battery is to last for years.
  await vi.advanceTimersByTimeAsync(12_000);
  // Once both channels are told, the app may not keep the remote awake any longer.
  expect(button.isAwake).toBe(false);
});

test('a scene that a remote never heard of stays a change, also after a restart', async () => {
  const { configure, control, group, network, restart } = await openHome('com.orvanta.remote');
  await configure(inGroup(group.id, {}));
  // Chosen but not sent: no configuration follows, so the difference has to survive in what is
  // stored.
  control.controls.modules[0]!.chooseButtonScene(0, network.sceneStore.scenes[1]!.sceneNumber);
  const { deviceStore } = await restart();
  expect(deviceStore.realDevices[0]!.controls!.uiHasChanges).toBe(true);
});

test('a switch that has yet to be told to do nothing is not taken for a new one after a restart', async () => {
  const { configure, control, group, restart } = await openHome('com.orvanta.wallswitch');
  await configure(inGroup(group.id, SWITCH_BEHAVIOUR_DEFAULT_ON));
  // The switch isn't told of this, so it still does what was confirmed before.
  control.controls.modules[0]!.choose(null);
  const { deviceStore } = await restart();
  const { controls } = deviceStore.realDevices[0]!;
  // Without a target the module looks unused, yet there is something left to tell, and that rules
  // out quick set-up.
  expect(controls).toMatchObject({ uiHasChanges: true, showQuickSetup: false });
});

test('a group that is deleted leaves the other buttons as they are', async () => {
  const { configure, control, group, network } = await openHome('com.orvanta.wallswitch');
  if (!hasButtons(control)) throw new Error('has no buttons');
  const { controls } = control;
  const [first, second] = controls.modules;
  await configure(inGroup(network.groupStore.defaultRoom!.id, SWITCH_BEHAVIOUR_DEFAULT_ON), first);
  await configure(inGroup(group.id, SWITCH_BEHAVIOUR_DEFAULT_ON), second);
  await network.groupStore.removeGroup(group);
  // Only the button that controlled the group loses its target. The first keeps the room, which is
  // why quick set-up isn't used.
  expect(second!.target).toBeNull();
  expect(controls.useQuickSetup).toBe(false);
  // Now neither button has a target, but the switch has yet to hear of it, so it still isn't taken
  // for a new one.
  first!.choose(null);
  expect(controls.showQuickSetup).toBe(false);
});

test('a switch without a first button shows one that it has', async () => {
  const { control } = await openHome('de.fela.wallswitch.2button.mains');
  if (!hasButtons(control)) throw new Error('has no buttons');
  // The ids of the modules needn't start at 1: the first one that this switch has is 2, and a
  // fixed 1 would select nothing.
  expect(control.controls.uiSelectedModuleId).toBe(2);
});
