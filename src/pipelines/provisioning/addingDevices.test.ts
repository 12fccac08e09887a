/*
 * Adds devices to a simulated home from end to end and checks what becomes of them. A test opens a
 * home, puts a device into the simulator, may give it a fault, and lets the installer helpers
 * choose it and start. The helpers answer with the end as one string, such as 'complete/success'
 * or 'error/bindingError', after which a test may retry, or restart the app and resume. Results
 * are read from the stores and from the simulated outputs, so a stated success has to show in the
 * lamps as well. After a restart the stores of the returned app count, while the simulator of the
 * home stays in use.
 */
import { when } from 'mobx';
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import type { EnvOverrides } from '@/core/environment/computeEnv';
import { type LogRecord, logSettings } from '@/core/logger/Logger';
import { mmkvService } from '@/core/services/MMKVService';
import { isPhoneFull } from '@/core/services/NotStoredError';
import { DeviceBoxConfiguration } from '@/devices/box/DeviceBoxConfiguration';
import { answerQuestions } from '@/simulator/bench/answerQuestions';
import { installer } from '@/simulator/bench/installer';
import { limitRoom } from '@/simulator/bench/limitWrites';
import { openBench } from '@/simulator/bench/openBench';
import type { Fault } from '@/simulator/home/Faults';
import type { Comeback } from '@/simulator/home/SimulatedDevice';
import { lifelikeMesh } from '@/simulator/home/Simulator';

const LAMP = 'com.orvanta.led.white';
const { SceneRegisterAllStates } = KvoPropertyId;

type Bench = Awaited<ReturnType<typeof openBench>>;

/** A home with one lamp, and somebody who adds others. */
async function openHome(env?: EnvOverrides) {
  // The env key is left out altogether when nothing is given, so openBench does not get an env
  // that is undefined.
  const bench = await openBench({ devices: [LAMP], ...(env && { env }) });
  return { ...bench, ...installer(bench) };
}

/** Who is in the living room, and what it looks like when somebody makes it bright. */
async function livingRoom({
  network,
  deviceStore,
  tell,
  outputs,
}: Pick<Bench, 'network' | 'deviceStore' | 'tell' | 'outputs'>) {
  // The recall below needs a link. If none comes within a minute, the wait rejects and the test
  // fails here.
  await when(() => network.link.isConnected, { timeout: 60_000 });
  const [room] = network.groupStore.roomGroups;
  const [bright] = network.sceneStore.presetScenes;
  // The recall goes to the address of the room, not to each lamp. A lamp follows it if it listens
  // to that address and holds the scene, so one call tests both the subscription and the scene
  // register.
  await tell(room!.multicastAddress, Messages.SceneRecallUnacknowledged(bright!.sceneNumber, 1));
  // A device counts as a member when its room and its node are both done. An output without a
  // lightness stays in the list as a falsy entry, so it can't go unnoticed in a comparison.
  return {
    members: deviceStore.devices
      .filter(({ node, place: { uiRoomStatus } }) => uiRoomStatus === 'completed' && node.setupComplete)
      .map(({ name }) => name),
    lightness: (await outputs()).map((output) => output && 'lightness' in output && output.lightness),
  };
}

/**
 * The lamp of openHome and the added one, both at 65535, the highest value that 16 bits hold.
 */
const furnished = { members: ['LED spot 1', 'Reading lamp'], lightness: [65535, 65535] };

test('a new lamp is set up within ten seconds, though there are forty others', async () => {
  const bench = await openBench({ devices: Array.from({ length: 40 }, () => LAMP), mesh: lifelikeMesh });
  const { choose, start } = installer(bench);
  await choose(bench.simulator.add(LAMP), 'Reading lamp');
  // The clock starts after the choice, so the ten seconds cover the time from the start to the end
  // state, and not the time it takes to find the lamp.
  const begin = Date.now();
  expect(await start()).toBe('complete/success');
  expect(Date.now() - begin).toBeLessThan(10_000);
});

test('a new lamp gets its place in the home over two links: one to join, one for everything else', async () => {
  const home = await openHome();
  const links: string[] = [];
  await home.choose(home.simulator.add(LAMP), 'Reading lamp');
  // Subscribed after the choice and before the start, so links from opening the home are not
  // counted.
  home.connectionStore.connectionManager.rxState.subscribe(({ type }) => links.push(type));
  expect(await home.start()).toBe('complete/success');
  expect(await livingRoom(home)).toEqual(furnished);
  // livingRoom has already waited for a link and used it, so a third one opened for that would be
  // counted, too.
  expect(links.filter((type) => type === 'connected')).toHaveLength(2);
  // What was entered for this lamp must be gone, or the next device would begin with its name and
  // room.
  expect(home.provisionStore).toMatchObject({ uiDeviceName: '', uiRoomId: null });
});

test('three lamps in a minute join one after the other, although the phone soon makes the app wait', async () => {
  const home = await openHome();
  // All three go through the same home and stores, so whatever one lamp leaves behind meets the
  // next.
  for (const name of ['Desk', 'Shelf', 'Door']) {
    await home.choose(home.simulator.add(LAMP), name);
    expect(await home.start()).toBe('complete/success');
  }
});

// Each row names the message at which the link drops and the end that follows. Up to
// ProvisioningComplete that is a provisioning error, during the first configuration a binding
// error, and later a fatal one. The property narrows the last row to the writing of the scene
// registers.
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
  // With times: 1 the fault is used up by the first attempt, so the retry meets a lamp that works.
  lamp.fail({ does: 'drop the link', message, property, times: 1 });
  await home.choose(lamp, 'Reading lamp');
  expect(await home.start()).toBe(end);
  expect(await home.retry()).toBe('complete/success');
  expect(await livingRoom(home)).toEqual(furnished);
});

test.each<Fault['message']>(['ProvisioningComplete', 'ModelSubscriptionAdd'])(
  'a set-up that was cut off at %s goes on after a restart, whatever was entered since',
  async (message) => {
    const home = await openHome();
    const lamp = home.simulator.add(LAMP);
    lamp.fail({ does: 'drop the link', message, times: 1 });
    await home.choose(lamp, 'Reading lamp');
    // The end is not compared here, as the two messages lead to different errors.
    await home.start();
    const later = await home.restart();
    // The lamp of the home comes first and is done. The cut-off one must be listed as unfinished,
    // or there would be nothing to resume.
    expect(later.nodes.map(({ setupComplete }) => setupComplete)).toEqual([true, false]);
    const person = installer(later);
    // This choice replaces what is entered on the page. The resumed set-up must still use the name
    // and room of the first lamp, so the place has to come from what was kept with the node.
    await person.choose(home.simulator.add('com.orvanta.led.rgb'), 'Party light');
    expect(await person.resume()).toBe('complete/success');
    // The stores of the restarted app lie over those of the first, which has ended. 'Party light'
    // was chosen but never started, so it must not be among the members.
    expect(await livingRoom({ ...home, ...later })).toMatchObject({ members: furnished.members });
  },
);

test.each([
  ['with its keys', false],
  ['without them', true],
])('a lamp during whose joining the phone ended the app is found again %s', async (_, isReset) => {
  const home = await openHome();
  const lamp = home.simulator.add(LAMP);
  const mend = lamp.fail({ does: 'lose the answer', message: 'ProvisioningComplete' });
  await home.choose(lamp, 'Reading lamp');
  // Pressed directly, since start() would wait for an end, and the app is to end in the middle of
  // the joining.
  home.provisionStore.onPressStartSecureProvisioning();
  await vi.advanceTimersByTimeAsync(5000);
  // The lamp has taken its address, though the app never got the answer that says so.
  expect(lamp.address).toBeDefined();
  const later = await home.restart();
  mend();
  // The reset takes the keys from the lamp, so resuming has to join it again. In the other row it
  // still has them and must be recognised as joined.
  if (isReset) lamp.peripheral.reset();
  expect(later.nodes.map(({ setupComplete }) => setupComplete)).toEqual([true, false]);
  expect(await installer(later).resume()).toBe('complete/success');
  expect(await livingRoom({ ...home, ...later })).toEqual(furnished);
});

test.each(['de.jung.sensor.motion.1m', 'de.steinel.sensor.motion'] as const)(
  'a %s is still one if the phone ended the app during its joining',
  async (type) => {
    const home = await openHome();
    const device = home.simulator.add(type);
    device.fail({ does: 'lose the answer', message: 'ProvisioningComplete' });
    await home.choose(device, 'Hall');
    // Room is taken away after the choice and given back before the restart, so the whole attempt
    // runs on a phone that is full.
    const lift = limitRoom(mmkvService.mmkv, 0);
    await home.start();
    lift();
    // The exact type has to survive, not just the fact that some sensor was being added.
    expect((await home.restart()).nodes.map((node) => node.type)).toEqual([LAMP, type]);
  },
);

test('a lamp that did not tell its version while it was added tells it at a later connection', async () => {
  const home = await openHome();
  const lamp = home.simulator.add('de.rozize.zen');
  // Without times the fault lasts until mend() is called, so the version is not told during the
  // whole set-up, which must succeed all the same.
  const mend = lamp.fail({ does: 'lose the message', message: 'GenericUserPropertyGet' });
  await home.choose(lamp, 'Reading lamp');
  expect(await home.start()).toBe('complete/success');
  mend();
  const { nodes } = await home.restart();
  // The waits are the checks: each rejects if its value has not arrived after a minute. The
  // version must be the one in the memory of the lamp.
  await when(() => nodes[1]!.firmwareVersion === lamp.record.memory.settings.firmware, { timeout: 60_000 });
  // Compared with false and not just for being falsy, because an unknown answer would be
  // undefined.
  await when(() => nodes[1]!.primaryDevice!.record.hasOwnPowerSetting === false, { timeout: 60_000 });
});

test('a lamp that has not joined after all joins with the next attempt, and is listed once', async () => {
  const home = await openHome();
  const lamp = home.simulator.add(LAMP);
  lamp.fail({ does: 'drop the link', message: 'ProvisioningComplete', times: 1 });
  await home.choose(lamp, 'Reading lamp');
  await home.start();
  // After the drop the app can't tell whether the lamp has joined. The reset settles it: the lamp
  // has no address, and the retry must join it instead of waiting for a node that isn't there.
  lamp.peripheral.reset();
  expect(await home.retry()).toBe('complete/success');
  // The whole list is compared, so a second finished entry for the same lamp would show.
  expect(await livingRoom(home)).toEqual(furnished);
});

test('a press too many does not begin again with a lamp that is being added', async () => {
  const home = await openHome();
  await home.choose(home.simulator.add(LAMP), 'Reading lamp');
  const steps: string[] = [];
  // Subscribed before the first press, so that the steps of every attempt are noted.
  home.provisionStore.autoProvisioningAndBindingTask!.rxState.subscribe((state) => {
    if (state.type === 'provisioning') steps.push(state.taskState.type);
  });
  // The first press. start() follows while this attempt is still under way.
  home.provisionStore.onPressStartSecureProvisioning();
  expect(await home.start()).toBe('complete/success');
  // An attempt that began again would pass through 'connecting' a second time.
  expect(steps.filter((step) => step === 'connecting')).toHaveLength(1);
});

test.each<Comeback>(['as a new device', 'as a stranger'])(
  'a lamp that is updated on the way and comes back %s gets the place that was chosen, and keeps a name that it got since',
  async (comeback) => {
    const home = await openHome();
    const lamp = home.simulator.add(LAMP);
    // Set before the choice, so that the first start ends with the offer of an update.
    lamp.record.memory.settings.firmware = '5.1.0';
    lamp.comeback = comeback;
    await home.choose(lamp, 'Newcomer');
    expect(await home.start()).toBe('updateAvailable');
    // The name changes between the first start and the return. 'Newcomer' is what was entered, but
    // the later name must win.
    home.deviceStore.realDevices[1]!.setName('Reading lamp');
    const { otaStore, provisionStore, scanStore } = home;
    answerQuestions(home);
    // With autoProvisionAndBind off, the update ends with the advertisement of the lamp, and the
    // test adds it again itself, as below.
    otaStore.updateNode(provisionStore.autoProvisioningAndBindingTask!.node, { autoProvisionAndBind: false });
    await when(() => otaStore.autoOtaTask?.state.type === 'completeOta', { timeout: 300_000 });
    const { state } = otaStore.autoOtaTask!;
    if (!('advertisement' in state)) throw new Error('it is no new device');
    provisionStore.addAgain(scanStore.createPeripheral(state.advertisement));
    // end() and not start(), because addAgain has set the attempt going already.
    expect(await home.end()).toBe('complete/success');
    expect(await livingRoom(home)).toEqual(furnished);
    expect((await home.restart()).nodes.map(({ setupComplete }) => setupComplete)).toEqual([true, true]);
  },
);

// The more room is left, the further the attempt gets: with 0 it ends at the joining, with 3000 at
// the binding and with 4000 at the groups.
test.each([
  [0, 'error/provisioningError'],
  [3000, 'error/bindingError'],
  [4000, 'error/groupSetupError'],
])('a lamp that the full phone can not note down is neither blamed nor given up: %i', async (room, end) => {
  const home = await openHome();
  await home.choose(home.simulator.add(LAMP), 'Reading lamp');
  const lift = limitRoom(mmkvService.mmkv, room);
  expect(await home.start()).toBe(end);
  // The same end strings appear when a device fails. isPhoneFull is what tells the two causes
  // apart.
  expect(isPhoneFull(home.provisionStore.autoProvisioningAndBindingTask!.state)).toBe(true);
  lift();
  expect(await home.retry()).toBe('complete/success');
  expect(await livingRoom(home)).toEqual(furnished);
});

test('no key of the network or the device reaches the log', async () => {
  const home = await openHome();
  const records: LogRecord[] = [];
  logSettings.sinks.push((record) => records.push(record));
  // Takes off the last sink, which is this one as long as nothing else has been added after it. It
  // runs even if the test fails, so later tests don't write into these records.
  onTestFinished(() => void logSettings.sinks.pop());
  await home.choose(home.simulator.add(LAMP), 'Reading lamp');
  await home.start();
  // Log and keys are both put in lower case, so a key is found however its hex digits are written.
  const log = JSON.stringify(records).toLowerCase();
  const { networkKey, applicationKey } = home.network;
  const keys = [networkKey, toHex(applicationKey.raw), home.deviceStore.nodes[1]!.deviceKey!];
  expect(keys.filter((key) => log.includes(key.toLowerCase()))).toEqual([]);
  // Shows that the joining was logged at all. With an empty log the check above would pass without
  // saying anything.
  expect(log).toContain('provisioningsuccess');
});

test('a lamp that refuses its scenes takes part in none of them until it has them', async () => {
  const home = await openHome();
  const lamp = home.simulator.add(LAMP);
  const mend = lamp.fail({ does: 'refuse', property: SceneRegisterAllStates });
  await home.choose(lamp, 'Reading lamp');
  const members = () => home.network.sceneStore.presetScenes.map(({ members }) => members.count);
  // The entries are evaluated from left to right, so the counts are read after the attempt has
  // ended. The 1 in each of the four presets is the lamp that was there before.
  expect([await home.start(), members()]).toEqual(['error/sceneSetupError', [1, 1, 1, 1]]);
  mend();
  expect([await home.retry(), members()]).toEqual(['complete/success', [2, 2, 2, 2]]);
  expect(await livingRoom(home)).toEqual(furnished);
});

test('a lamp keeps a scene that it got before its set-up was finished', async () => {
  const home = await openHome();
  const lamp = home.simulator.add(LAMP);
  const mend = lamp.fail({ does: 'refuse', property: SceneRegisterAllStates });
  await home.choose(lamp, 'Reading lamp');
  await home.start();
  const evening = home.network.sceneStore.createScene();
  // Chooses all devices, including the one whose set-up has just failed.
  evening.draft.selection.choose(home.deviceStore.devices);
  await evening.draft.onEndSetLightness(0.5);
  await evening.draft.onPressConfirm();
  mend();
  expect(await home.retry()).toBe('complete/success');
  // Moves both lamps away from the stored value first. Otherwise they could still stand at one
  // half from the editing, and the recall would prove nothing.
  await evening.draft.onEndSetLightness(1);
  await evening.onPressRecall();
  // Half of 65535 is 32767.5, which is rounded up to 32768. The second lamp shows it only if the
  // retry wrote the new scene to it along with the presets.
  expect(await home.outputs()).toMatchObject([{ lightness: 32768 }, { lightness: 32768 }]);
});

test.each([
  ['of another maker', 'com.generic.led.multiwhite'],
  ['with a switch of its own', 'de.rozize.leggera'],
] as const)('a tunable-white lamp %s holds the light presets, too', async (_, type) => {
  const home = await openHome();
  const lamp = home.simulator.add(type);
  const [before] = lamp.outputs;
  await home.choose(lamp, 'Reading lamp');
  expect(await home.start()).toBe('complete/success');
  // Being added must not change the light. This is compared before livingRoom, whose recall does
  // change it.
  expect(lamp.outputs[0]).toEqual(before);
  expect(await livingRoom(home)).toEqual(furnished);
  expect(home.network.sceneStore.presetScenes.map(({ members }) => members.count)).toEqual([2, 2, 2, 2]);
});

test('a lamp that somebody has reset comes back to its groups and is listed once', async () => {
  const home = await openHome();
  const [lamp] = home.simulator.devices;
  const group = home.network.groupStore.createGroup();
  home.network.groupStore.addGroup(group);
  const [device] = home.deviceStore.devices;
  // Puts the lamp into a group of its own besides the room, so there is a second membership to
  // bring back.
  group.update({ deviceEntries: [{ deviceId: device!.id, moduleId: null, status: 'completed' }] });
  lamp!.peripheral.reset();
  await home.choose(lamp!, 'Reading lamp');
  expect(await home.start()).toBe('complete/success');
  // One member under the new name: the lamp has taken its old entry and not a second one.
  expect(await livingRoom(home)).toEqual({ members: ['Reading lamp'], lightness: [65535] });
  // The reset wiped the subscriptions of the lamp, so it hears this address only if they were set
  // up again. The recall has just made it bright, so being off can come from this message alone.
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
  // Falls at the scene registers, late in the set-up, so the retry runs over work that was partly
  // done and must not create the lights again.
  box.fail({ does: 'drop the link', property: SceneRegisterAllStates, times: 1 });
  await home.choose(box, 'Cupboard');
  expect(await home.start()).toBe('error/fatalError');
  expect(await home.retry()).toBe('complete/success');
  const spots = [1, 2, 3, 4, 5].map((number) => `LED spot ${number}`);
  // Number 1 is the lamp of the home, and 2 to 5 are the ports. The box itself is not listed in
  // the room.
  expect((await livingRoom(home)).members).toEqual(spots);
  expect(box.outputs.map(({ isOn }) => isOn)).toEqual([true, true, true, true]);
  expect(home.network.groupStore.allGroup?.members.count).toBe(5);
});

// The last two columns are the end and whether the device is then in a room. The third row shows
// that a success doesn't imply a room.
test.each([
  ['is offered new firmware first', LAMP, true, 'updateAvailable', false],
  ['is set up as it is where updates can wait', LAMP, false, 'complete/success', true],
  [
    'is left to its owner, who plans its ports',
    'com.orvanta.24v.quendra.v2',
    false,
    'complete/success',
    false,
  ],
] as const)('a device with old firmware %s', async (_, type, otaDuringProvisioning, end, isInRoom) => {
  const home = await openHome({ featureFlags: { otaDuringProvisioning } });
  await home.choose(home.simulator.add(type, { firmware: '4.9.0' }), 'Newcomer');
  expect(await home.start()).toBe(end);
  const [, node] = home.deviceStore.nodes;
  // A missing device gives undefined, which counts as not being in a room.
  expect(node?.primaryDevice?.place.uiRoomStatus === 'completed').toBe(isInRoom);
});

test('a lamp with old firmware is ready without an update where the app has none for it', async () => {
  const home = await openHome();
  const { firmware } = home.simulator.phone;
  firmware.hasPackages = false;
  // Put back even if the test fails, so the setting does not outlive it.
  onTestFinished(() => {
    firmware.hasPackages = true;
  });
  await home.choose(home.simulator.add('de.rozize.zen', { firmware: '4.9.0' }), 'Newcomer');
  expect(await home.start()).toBe('complete/success');
  const { primaryDevice, hasUpdateToCome } = home.deviceStore.nodes[1]!;
  expect([primaryDevice?.place.uiRoomStatus, primaryDevice?.needsUpdate, hasUpdateToCome]).toEqual([
    'completed',
    false,
    false,
  ]);
  expect(home.network.isMigrationRequired).toBe(false);
});

test('where that is to be shown, a new lamp does not join', async () => {
  const home = await openHome({ featureFlags: { e2eDemoFailProvisioning: true } });
  await home.choose(home.simulator.add(LAMP), 'Reading lamp');
  expect(await home.start()).toBe('error/provisioningError');
  // Nothing but the lamp of the home is listed, so the failed joining leaves no entry.
  expect(home.deviceStore.nodes).toHaveLength(1);
});

test.each([
  ['to join', 1, 30, 'error/provisioningError'],
  ['to be bound', 2, 45, 'error/bindingError'],
])('a link %s that never gets ready is given up', async (_, link, seconds, end) => {
  const home = await openHome();
  await home.choose(home.simulator.add(LAMP), 'Reading lamp');
  const { radio } = home.simulator;
  // Bound before the spy is set. Inside the mock, radio.connect would be the mock itself and would
  // call itself without end.
  const connect = radio.connect.bind(radio);
  let links = 0;
  const hanging = vi.spyOn(radio, 'connect');
  // Counts every call and lets just the one with the wanted number hang. The retry makes later
  // calls, which go through to the radio.
  hanging.mockImplementation((...device) => (++links === link ? new Promise(() => {}) : connect(...device)));
  onTestFinished(() => hanging.mockRestore());
  const begin = Date.now();
  // The seconds are worked out after start() has ended, since it comes first in the array. For the
  // second link they include the joining.
  expect([await home.start(), Math.floor((Date.now() - begin) / 1000)]).toEqual([end, seconds]);
  expect(await home.retry()).toBe('complete/success');
});

describe('a wall switch with a battery', () => {
  /** What the page of the progress shows at each moment, in seconds. */
  async function openPage(joiningTime: number) {
    const home = await openHome();
    const wallSwitch = home.simulator.add('de.fela.wallswitch.1button.battery');
    wallSwitch.joiningTime = joiningTime;
    await home.choose(wallSwitch, 'Switch');
    const begin = Date.now();
    const calls: [seconds: number, wake: boolean][] = [];
    // Not awaited, so that the subscription below can follow the binding while it runs. The test
    // awaits it later.
    const ended = home.start();
    home.provisionStore.autoProvisioningAndBindingTask!.rxState.subscribe((state) => {
      if (state.type !== 'binding' || state.taskState.type !== 'connecting') return;
      const { wakeupMaybeRequired } = state.taskState;
      // Notes a value only if it differs from the last one. The values false, false, true after 0,
      // 1 and 5 seconds become [0, false] and [5, true].
      if (calls.at(-1)?.[1] !== wakeupMaybeRequired)
        calls.push([Math.floor((Date.now() - begin) / 1000), wakeupMaybeRequired]);
    });
    return { ...home, wallSwitch, calls, ended, seconds: () => Math.floor((Date.now() - begin) / 1000) };
  }

  // A switch found at once is connected before the 5 seconds are over, so there is one entry.
  // After 8 seconds of joining the request to wake it has appeared.
  test.each([
    ['that is found at once', 0, [[0, false]]],
    [
      'that is found late',
      8000,
      [
        [0, false],
        [5, true],
      ],
    ],
  ])('%s asks to be woken after 5 seconds', async (_, joiningTime, calls) => {
    const page = await openPage(joiningTime);
    expect(await page.ended).toBe('complete/success');
    expect(page.calls).toEqual(calls);
  });

  test('that sleeps is given up after 30 seconds, and goes on when it is awake', async () => {
    // A joining time of 100 seconds lies well beyond the 30 after which the app gives up.
    const page = await openPage(100_000);
    expect([await page.ended, page.seconds()]).toEqual(['error/bindingError', 30]);
    // Takes the clock of the simulator past the joining time, so that waking the switch is all
    // that is still needed.
    page.simulator.clock.advance(200_000);
    page.wallSwitch.wake();
    expect(await page.retry()).toBe('complete/success');
  });
});

test('a new socket is ready to use once that was said, though the app ends at that moment', async () => {
  const home = await openHome();
  await home.choose(home.simulator.add('com.orvanta.socket.actuator'), 'Kettle');
  expect(await home.start()).toBe('complete/success');
  // Restarted with no wait in between, so anything the app had meant to store later would be
  // missing.
  const { deviceStore } = await home.restart();
  const kettle = deviceStore.devices.find(({ name }) => name === 'Kettle')!;
  expect(kettle.node.hasUpdateToCome).toBe(false);
  expect(kettle.place.isDeviceRoomPending).toBe(false);
});
