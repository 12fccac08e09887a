/*
 * Teaches EnOcean switches to a simulated box and checks what a lamp then does. openHome sets up
 * the home and returns the bench with helpers that share its rocker and its box. The usual path is
 * add, then commission or teachIn, then showOrientation, connect and pressBoth, each needing the
 * one before. Failures are put on the hardware, while the app is driven through its stores. The
 * last table looks only at the list of ports that a rewrite would send.
 */
import { when } from 'mobx';
import { expect, onTestFinished, test } from 'vitest';
import { fromHex, toHex } from '@/bluetooth-mesh/values/bytes';
import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { type EnoceanSwitchType, enoceanSwitchTypes } from '@/catalogue/portTypes';
import type { DeviceType } from '@/catalogue/vendorMap';
import { type LogRecord, logSettings } from '@/core/logger/Logger';
import { type EnoceanSwitch, isEnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import { autoConfigStateDebugDescription } from '@/pipelines/configuration/AutoConfigAndBindingTask';
import { openBench } from '@/simulator/bench/openBench';

const { single, double } = enoceanSwitchTypes;
const light = { type: 'com.orvanta.led.white', ports: [0] };
const receiver = (type: EnoceanSwitchType) => ({ type, ports: [] });
/**
 * The buttons by the names that the rocker knows; of a double one the tests press the left side.
 */
const LOWER_LEFT = { [single]: 'Bottom', [double]: 'Bottom left' };
const UPPER_LEFT = { [single]: 'Top', [double]: 'Top left' };
const { EnOceanCommissioningAction } = KvoProperty.ids;

/** A lamp, a box with a light on it, and a new switch in somebody's hand. */
async function openHome({ type = double as EnoceanSwitchType, hears = true } = {}) {
  // The receiver has the double type even for a single rocker. Without it, enableEnoceanProxy has
  // to rewrite the box.
  const ports = hears ? [light, receiver(double)] : [light];
  const bench = await openBench({
    devices: [
      'de.rozize.zen',
      { type: 'com.orvanta.24v.quendra.v2', boxConfiguration: buildConfigArrayFromConfig(ports) },
    ],
  });
  const {
    enoceanConfigurationStore: store,
    network,
    deviceStore,
    simulator,
    provisionStore,
    outputs,
  } = bench;
  const rocker = simulator.add(type);
  // Index 1 is the box here and in realDevices, after the order given to openBench.
  const hardware = simulator.devices[1]!;
  const room = network.groupStore.roomGroups[0]!;
  // Type, room and box are all chosen up front, because addEnoceanSwitchToProxy throws if one of
  // them is missing.
  store.onSelectType(type, 'Hall', room.id);
  store.setProxy(deviceStore.realDevices[1]!);
  // Reads the store at each call, so that switches added or deleted later are seen.
  const switches = () => deviceStore.devices.filter(isEnoceanSwitch);
  return {
    ...bench,
    store,
    rocker,
    hardware,
    switches,
    // Takes the last switch in the list for the new one.
    add() {
      store.addEnoceanSwitchToProxy();
      return switches().at(-1)!;
    },
    /** Ten seconds, then one. */
    teachIn() {
      rocker.hold(0);
      // The simulator skips these ten seconds, so teachIn needs no await.
      simulator.advance(10_000);
      rocker.release(0);
      rocker.press(0);
    },
    /** Follows the page that asks for the lower left button. */
    async showOrientation({ own }: EnoceanSwitch, { button = LOWER_LEFT[type], anew = false } = {}) {
      const heard = new Promise<void>((done) => own.waitForButtonOrientation(done, anew));
      // A press before the app waits for it could go unheard, and then the promise above would not
      // resolve.
      await when(() => own.isWaitingForOrientation);
      rocker.press(button);
      await heard;
    },
    /** The buttons get the room, in one go. */
    async connect({ controls }: EnoceanSwitch) {
      controls.quickSetup(room.id);
      controls.onPressStartAllModuleConfiguration();
      await when(() => controls.deviceModuleConfigurationState.type === 'success');
    },
    /** What the lamp does after each press. */
    async pressBoth() {
      // The lamp is read after each press, since the second would hide what the first did. Upper
      // then lower gives [true, false] for a switch that hangs as learnt, and [false, true] for
      // one taken for upside down.
      const lit = [];
      for (const button of [UPPER_LEFT[type], LOWER_LEFT[type]]) {
        rocker.press(button);
        lit.push((await outputs())[0]?.isOn);
      }
      return lit;
    },
    /** Both lights get a group and a scene. Answers what the one on the box does when these are used later. */
    async shareLights() {
      const lights = deviceStore.devices.filter(({ isLightness }) => isLightness);
      const group = network.groupStore.createGroup();
      group.draft.selection.choose(lights);
      await group.draft.onPressCreateGroup();
      // Set before the scene is made, so that the scene holds one half: 0.5 of 65535 is 32767.5,
      // rounded to 32768. These are the numbers in asShared.
      await group.output.light.release({ lightness: 0.5 });
      const scene = network.sceneStore.createScene();
      scene.draft.selection.choose(lights);
      await scene.draft.onPressConfirm();
      return async () => {
        const seen = [];
        // Full brightness comes first, so that a recall without effect would show as a second
        // 65535.
        await group.output.light.release({ lightness: 1 });
        seen.push((await outputs())[1]);
        await scene.onPressRecall();
        seen.push((await outputs())[1]);
        return seen;
      };
    },
    /** The byte with which the box waits for a switch. */
    isWaiting: () =>
      hardware.elements.some((element) => element.property(EnOceanCommissioningAction)?.read?.([])[0] === 1),
    async endOfRewrite() {
      const task = provisionStore.autoConfigAndBindingTask!;
      const text = () => autoConfigStateDebugDescription(task.state);
      // An error ends the wait as well, so a test can expect its text instead of running into the
      // five minutes. After a retry the state must have left the error already, or the old one is
      // answered.
      await when(() => task.state.type === 'error' || text() === 'complete/success', { timeout: 300_000 });
      return text();
    },
  };
}

type Home = Awaited<ReturnType<typeof openHome>>;

const asShared = [{ lightness: 65535 }, { lightness: 32768 }];

const pass = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

test.each([single, double])(
  '%s switches a lamp once a box has its code and heard how it hangs, and no log has its key',
  async (type) => {
    const { add, rocker, showOrientation, connect, pressBoth } = await openHome({ type });
    const log: LogRecord[] = [];
    logSettings.sinks = [(record) => log.push(record)];
    // Runs after a failed expectation too, so the list doesn't go on collecting the logs of later
    // tests.
    onTestFinished(() => {
      logSettings.sinks = [];
    });
    const device = add();
    expect([device.name, device.own.isTeachedIn]).toEqual(['Hall', false]);
    // The refusal must leave the device usable: the same one takes the right code next.
    await expect(device.own.commission('30S01+Zkey+30P+2P+S')).rejects.toMatchObject({
      _tag: 'NoSwitchCodeError',
    });
    await device.own.commission(rocker.code!);
    await showOrientation(device);
    await connect(device);
    expect(await pressBoth()).toEqual([true, false]);
    const key = fromHex(device.enoceanTeachedInList[0]!.secret);
    const text = JSON.stringify(log).toUpperCase();
    // Proves that something was logged; with an empty log the search for the key would succeed for
    // nothing.
    expect(text).toContain('COMMISSIONED DEVICE');
    // The key is looked for as hex and as decimal bytes, because JSON writes an array of 18 and
    // 171 as 18,171.
    for (const form of [toHex(key), key.join()]) expect(text).not.toContain(form);
  },
);

test('a switch that works upside down after a wrong press is put right by another one', async () => {
  const { add, rocker, showOrientation, connect, pressBoth } = await openHome();
  const device = add();
  await device.own.commission(rocker.code!);
  // The app asks for the lower button and gets the upper one, so it swaps the two until it asks
  // anew.
  await showOrientation(device, { button: UPPER_LEFT[double] });
  await connect(device);
  expect(await pressBoth()).toEqual([false, true]);
  await showOrientation(device, { anew: true });
  expect(await pressBoth()).toEqual([true, false]);
});

test('a box that is told again what it knew keeps what it is just learning', async () => {
  const { add, rocker, showOrientation, connect, pressBoth } = await openHome();
  const device = add();
  const { own, settings } = device;
  settings.leaveOpen('enoceanTeachedInList');
  const learning = own.commission(rocker.code!);
  // The list is to be told in the middle of the learning, not before it has begun.
  await when(() => device.isProcessing);
  await Promise.all([learning, settings.tellOpen()]);
  await showOrientation(device, { button: UPPER_LEFT[double] });
  await connect(device);

  // The same again, this time while the box waits for a press that shows the orientation.
  settings.leaveOpen('enoceanTeachedInList');
  const heard = new Promise<void>((done) => own.waitForButtonOrientation(done, true));
  await when(() => own.isWaitingForOrientation);
  await settings.tellOpen();
  await pass(2000);
  rocker.press(LOWER_LEFT[double]);
  await heard;
  expect(await pressBoth()).toEqual([true, false]);
});

// Each case disturbs a switch that already works and returns once its orientation is known again,
// without a press of any button. The shared body below then checks that both buttons do what they
// did.
test.each<[string, (home: Home, device: EnoceanSwitch) => Promise<unknown>]>([
  [
    'a question for its orientation that somebody leaves',
    async (_, { own }) => {
      own.waitForButtonOrientation(() => {}, true);
      await when(() => own.isWaitingForOrientation);
      own.stopWaitingForButtonOrientation();
      await when(() => own.isOrientationKnown);
    },
  ],
  [
    'a question for its orientation with which the app ended',
    async ({ restart }, { own }) => {
      own.waitForButtonOrientation(() => {}, true);
      await when(() => own.isWaitingForOrientation);
      // The objects from before belong to the app that ended, so the switch is looked up in the
      // new stores.
      const later = (await restart()).deviceStore.devices.find(isEnoceanSwitch)!;
      await when(() => later.own.isOrientationKnown, { timeout: 60_000 });
    },
  ],
  [
    'a new teach-in during which the box fell silent',
    async ({ rocker, hardware, network }, { own }) => {
      const mend = hardware.fail({ does: 'lose the message', property: KvoProperty.ids.EnOceanCommission });
      await expect(own.commission(rocker.code!)).rejects.toBeDefined();
      // The failed attempt has cost the orientation. It has to come back through the new
      // connection below.
      expect(own.isOrientationKnown).toBe(false);
      mend();
      network.link.disconnect();
      network.link.connect();
      await when(() => own.isOrientationKnown, { timeout: 60_000 });
    },
  ],
])('after %s, a switch works as before', async (_, interrupt) => {
  const home = await openHome();
  const device = home.add();
  await device.own.commission(home.rocker.code!);
  await home.showOrientation(device);
  await home.connect(device);
  await interrupt(home, device);
  expect(await home.pressBoth()).toEqual([true, false]);
});

test('whoever turns to the buttons while the box learns a code goes on with that', async () => {
  const { add, rocker, showOrientation, connect, pressBoth } = await openHome();
  const device = add();
  const learning = device.own.commission(rocker.code!);
  // Not awaited before: both ways of teaching overlap, and the first still has to resolve.
  device.own.autoCommission();
  await learning;
  device.own.stopAutocommission();
  await showOrientation(device);
  await connect(device);
  expect(await pressBoth()).toEqual([true, false]);
});

test('nobody waits long for a box that is out of reach', async () => {
  const { add, rocker, hardware } = await openHome();
  const { own } = add();
  hardware.fail({ does: 'lose the message' });
  // Taken after the set-up, so that the five seconds cover the attempt alone.
  const start = Date.now();
  await expect(own.commission(rocker.code!)).rejects.toMatchObject({ _tag: 'MeshMissingResponseError' });
  expect(Date.now() - start).toBeLessThan(5000);
});

test('a box goes on waiting for a switch after another phone has ended that', async () => {
  const { add, isWaiting } = await openHome();
  const { own, mesh, deviceMeshAddress } = add();
  own.autoCommission();
  await when(() => own.isAutocommissioning === true);
  // As each phone does when it connects.
  await mesh.kvoPropertySet(EnOceanCommissioningAction, [0], deviceMeshAddress.asNumber);
  // Read at once, before the app has had time to react. Nothing is called until the next check, so
  // the app itself must have started the wait again.
  expect(isWaiting()).toBe(false);
  await pass(5000);
  expect(isWaiting()).toBe(true);
  own.stopAutocommission();
});

test('a switch is taught in at its own buttons; the box waits only as long as the page is open', async () => {
  const { add, rocker, teachIn, showOrientation, connect, pressBoth, isWaiting, restart, hardware } =
    await openHome();
  const { own } = add();
  // Somebody leaves the page before the box has heard of it.
  hardware.fail({ does: 'lose the message', message: 'KvoPropertySet', times: 1 });
  own.autoCommission();
  await pass(1000);
  own.stopAutocommission();
  // Long enough for a repeated start message to arrive late, which must not leave the box waiting.
  await pass(20_000);
  expect(isWaiting()).toBe(false);

  own.autoCommission();
  await when(() => own.isAutocommissioning === true);
  expect(isWaiting()).toBe(true);
  // The first attempt to end it is still being repeated when the page opens again.
  hardware.fail({ does: 'lose the message', message: 'KvoPropertySet', times: 1 });
  own.stopAutocommission();
  own.autoCommission();
  // Here it is the other way round: a late repetition of the stop must not undo the start that
  // followed it.
  await pass(20_000);
  expect(isWaiting()).toBe(true);
  own.stopAutocommission();
  await pass(5000);
  expect(isWaiting()).toBe(false);

  own.autoCommission();
  await when(() => own.isAutocommissioning === true);
  // The simulated box outlives the app, so isWaiting goes on reading the same hardware. The new
  // app has to end the wait on its own.
  const later = await restart();
  const device = later.deviceStore.devices.find(isEnoceanSwitch)!;
  // Strictly false, so that a state not yet known doesn't end the wait.
  await when(() => device.own.isAutocommissioning === false, { timeout: 30_000 });
  expect(isWaiting()).toBe(false);
  device.own.autoCommission();
  await when(() => device.own.isAutocommissioning === true);
  teachIn();
  // The next round of the same, in case that the first one was in vain.
  rocker.hold(0);
  await when(() => device.own.isTeachedIn);
  // The box has stopped waiting without a call to stopAutocommission, even with the button held
  // down.
  expect(isWaiting()).toBe(false);
  rocker.release(0);
  await showOrientation(device);
  await connect(device);
  expect(await pressBoth()).toEqual([true, false]);
});

test('a deleted switch does nothing more, and the next one takes its place', async () => {
  const { add, rocker, showOrientation, connect, pressBoth, deviceStore, switches, hardware, teachIn } =
    await openHome();
  const first = add();
  await first.own.commission(rocker.code!);
  await showOrientation(first);
  await connect(first);
  // The box never hears that it is to forget the switch.
  hardware.fail({ does: 'lose the message', property: EnOceanCommissioningAction, times: 3 });
  await deviceStore.removal.resetAndDeleteDeviceAsync(first);
  expect([switches().length, deviceStore.removal.resetFailed]).toEqual([0, false]);
  // Neither press reaches the lamp, although the message to the box was lost.
  expect(await pressBoth()).toEqual([false, false]);

  const second = add();
  second.own.autoCommission();
  await pass(10_000);
  // Nobody has pressed anything yet, so what the box knew of the first switch must not count for
  // the second.
  expect(second.own.isTeachedIn).toBe(false);
  teachIn();
  await when(() => second.own.isTeachedIn);
});

test('a box without a receiver becomes one with it, after a retry too, and gets exactly one switch', async () => {
  const home = await openHome({ hears: false });
  const { store, hardware, switches, provisionStore, endOfRewrite, network, shareLights } = home;
  // Group and scene exist before the rewrite, so useLights can tell whether the light on the box
  // still follows them.
  const useLights = await shareLights();
  const mend = hardware.fail({ does: 'lose the message', message: 'QuendraConfigurationSet' });
  expect(store.enableEnoceanProxy()).toEqual({ needsToBeReconfigured: true });
  expect(await endOfRewrite()).toBe('error/configurationError');
  mend();
  // The store stays subscribed through an error and lets go at the first success. That is why the
  // retry adds the switch, and adds it once.
  provisionStore.autoConfigAndBindingTask!.retry();
  expect(await endOfRewrite()).toBe('complete/success');
  const [device, ...others] = switches();
  expect([device!.name, others.length]).toEqual(['Hall', 0]);
  const { node } = device!;
  // The switch has the last eight elements: on a node at address 10 with 12 elements it begins at
  // 10 + 12 - 8 = 14.
  expect(device!.deviceMeshAddress.asNumber).toBe(node.meshAddress.asNumber + node.elements.length - 8);
  await when(() => network.link.isConnected);
  expect(await useLights()).toMatchObject(asShared);
  expect(store.enableEnoceanProxy()).toEqual({ needsToBeReconfigured: false });
});

test('a box that never took its receiver is as before once somebody gives up', async () => {
  const home = await openHome({ hears: false });
  const { store, hardware, switches, provisionStore, endOfRewrite, nodes, network, shareLights } = home;
  const useLights = await shareLights();
  const before = nodes[1]!.backups.present.kvo_devices;
  const mend = hardware.fail({ does: 'lose the message', message: 'QuendraConfigurationSet' });
  store.enableEnoceanProxy();
  expect(await endOfRewrite()).toBe('error/configurationError');
  provisionStore.autoConfigAndBindingTask!.cancel();
  // Drops the subscription that would add a switch if a rewrite succeeded later.
  store.cancelReconfiguration();
  provisionStore.onLeaveProvisioning();
  mend();
  await when(() => network.link.isConnected);
  expect([nodes[1]!.setupComplete, switches()]).toEqual([true, []]);
  expect(nodes[1]!.backups.present.kvo_devices).toEqual(before);
  expect(await useLights()).toMatchObject(asShared);
  // Asking begins another rewrite, as the receiver is still missing, so this stays the last step.
  expect(store.enableEnoceanProxy()).toEqual({ needsToBeReconfigured: true });
});

test('a switch goes on working after its box got other ports', async () => {
  const home = await openHome({ type: single });
  const { add, rocker, showOrientation, connect, pressBoth, store, switches, provisionStore, network } = home;
  const device = add();
  await device.own.commission(rocker.code!);
  await showOrientation(device);
  await connect(device);
  const plan = store.proxyDevice!.box.portPlan!;
  plan.loadDeviceConfiguration();
  expect(store.proxyDevice!.box.partsToRemove).toEqual([]);
  plan.onPressDevice(plan.selectableActuatorDataList[0]!);
  // Goes past enableEnoceanProxy, so no subscription adds a switch here: the one found at the end
  // has to come through the rewrite itself.
  provisionStore.loadAutoConfigAndBindingTask(store.proxyDevice!, {
    boxConfiguration: plan.asBoxConfiguration(),
  });
  provisionStore.startConfiguration();
  expect(await home.endOfRewrite()).toBe('complete/success');
  await when(() => network.link.isConnected);
  expect(switches().map(({ type, name }) => [type, name])).toEqual([[single, 'Hall']]);
  expect(await pressBoth()).toEqual([true, false]);
});

const input = { type: 'com.orvanta.dimmer', ports: [0] };
const fixed = { type: 'com.orvanta.led.rgb.spot', ports: [0, 1, 2], configurable: false };

// The last column holds the port types after the rewrite, or undefined if none is needed. A box
// hears a switch if it has the double type or exactly the chosen one: a single receiver doesn't do
// for a double switch and is replaced, so [single, light] becomes [light, double]. The fixed ports
// in the last two rows are left out, while the input beside them stays.
test.each<[DeviceType, EnoceanSwitchType, BoxConfigurationEntryJson[], string[] | undefined]>([
  ['com.orvanta.24v.quendra.v2', double, [light, input], [light.type, input.type, double]],
  ['com.orvanta.24v.quendra.v2', double, [receiver(single), light], [light.type, double]],
  ['com.orvanta.24v.quendra.v2', single, [light, receiver(single)], undefined],
  ['com.orvanta.24v.quendra.v2', single, [light, receiver(double)], undefined],
  ['com.orvanta.24v.quendra.v2', double, [light, receiver(double)], undefined],
  ['com.orvanta.zentrio.eco.rgb.1c', single, [fixed], [double]],
  ['com.orvanta.zentrio.eco.rgb.1cs', single, [fixed, input], [input.type, double]],
])('%s is to hear %s beside %j', async (type, chosen, ports, expected) => {
  const {
    enoceanConfigurationStore: store,
    deviceStore,
    provisionStore,
  } = await openBench({ devices: [type] });
  const [box] = deviceStore.realDevices;
  box!.setBoxConfiguration(ports);
  store.onSelectType(chosen);
  store.setProxy(box!);
  expect(store.enableEnoceanProxy().needsToBeReconfigured).toBe(expected !== undefined);
  const task = provisionStore.autoConfigAndBindingTask;
  // Without a task this gives undefined, which is what the rows without a rewrite expect.
  expect(task?.ctx.boxConfiguration?.config.map((entry) => entry.type)).toEqual(expected);
  task?.cancel();
});
