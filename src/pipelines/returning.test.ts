/*
 * Lets devices that the app knows lose their network, through updates, resets, an app that ends or
 * a phone that is full, and checks that they come back as the same devices. placesOf takes a
 * picture of the stores beforehand, which is compared with a later one, often after a restart, so
 * that it shows what was really stored. Updates run through otaStore while answerQuestions replies
 * for the owner, and tryAgain or an installer finishes what was left undone. Other tests add
 * impostors, which share an address or some digits with a lamp and must get no keys.
 */
import { reaction, when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { FIRMWARE_UPDATE_SERVICE, PROVISIONING_SERVICE } from '@/bluetooth-mesh/bearer/gattServices';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { mmkvService } from '@/core/services/MMKVService';
import { DeviceBoxConfiguration } from '@/devices/box/DeviceBoxConfiguration';
import { answerQuestions } from '@/simulator/bench/answerQuestions';
import { installer } from '@/simulator/bench/installer';
import { killAfter, limitRoom } from '@/simulator/bench/limitWrites';
import { openNetworkFile, shareNetwork } from '@/simulator/bench/networkFile';
import { openBench } from '@/simulator/bench/openBench';
import type { Comeback, SimulatedDevice } from '@/simulator/home/SimulatedDevice';
import { simulator } from '@/simulator/simulator';

const LAMP = 'com.orvanta.led.white';
const BOX = 'com.orvanta.24v.quendra.v2';

type Bench = Awaited<ReturnType<typeof openBench>>;
type App = Pick<Bench, 'deviceStore' | 'network' | 'provisionStore'>;

/** What somebody does who finds a device unfinished. */
async function tryAgain(app: Awaited<ReturnType<Bench['restart']>>) {
  // The first unfinished node decides. With none there is nothing to do, and otherwise the resumed
  // set-up gives the answer, unless it ends with the offer of an update. Then that is run as well,
  // and the answer is the type of its last state.
  const node = app.nodes.find(({ setupComplete }) => !setupComplete);
  if (!node) return 'nothing to do';
  const end = await installer(app).resume();
  if (end !== 'updateAvailable') return end;
  app.otaStore.updateNode(node);
  // Waits for the work to stop, whether it went well or not, so a failed update is reported as
  // such and doesn't run into the timeout.
  await when(() => !app.otaStore.autoOtaTask?.isAtWork, { timeout: 300_000 });
  return app.otaStore.autoOtaTask!.state.type;
}

/** Whatever an owner would miss of their devices. */
const placesOf = ({ deviceStore, network }: Pick<App, 'deviceStore' | 'network'>) =>
  deviceStore.devices.map((device) => ({
    id: device.id,
    name: device.name,
    room: device.place.deviceRoom?.name,
    isFavorite: device.isFavorite,
    icon: device.icon.name,
    power: device.powerManagementDefault,
    groups: network.groupStore.groups.filter(({ members }) => members.has(device)).map(({ name }) => name),
    isSetUp: device.node.setupComplete,
  }));

/** Plugs a lamp in besides what the box has, and waits for the end. */
async function addPort({ deviceStore, provisionStore }: App, ports: readonly number[]) {
  const box = deviceStore.realDevices.find(({ type }) => type === BOX)!;
  // Describes everything that shall sit on the box, not just what is new: [0, 1] keeps the lamp on
  // port 0 and adds one on port 1.
  const boxConfiguration = DeviceBoxConfiguration.fromJSON(
    ports.map((port) => ({ type: LAMP, ports: [port] })),
  );
  provisionStore.loadAutoConfigAndBindingTask(box, { boxConfiguration });
  provisionStore.startConfiguration();
  const task = provisionStore.autoConfigAndBindingTask!;
  // The task has ended when it shows an error or a state that carries a node. The caller gets just
  // the type, such as 'complete'.
  await when(() => task.state.type === 'error' || 'node' in task.state, { timeout: 300_000 });
  return task.state.type;
}

test('a room of the former app comes back after one question, and its box is known from then on', async () => {
  const bench = await openBench();
  const { simulator, networkStore, otaStore } = bench;
  const file = simulator.seedFormer({
    Kitchen: [
      { type: LAMP, names: ['Counter'] },
      {
        type: BOX,
        names: ['Box', 'Shelf'],
        boxConfiguration: buildConfigArrayFromConfig([{ type: LAMP, ports: [0] }]),
      },
    ],
  });
  const network = (await networkStore.imports.importAndActivateNetwork(file))!;
  network.link.connect();
  await when(() => network.link.isConnected, { timeout: 60_000 });
  const questions = answerQuestions(bench);
  // Taken from the stores of the imported network, since the devices of the room came with its
  // file.
  const before = placesOf(network.deviceStore ? { deviceStore: network.deviceStore, network } : bench);
  // Set before the update starts, so that the lamp and the box both return without their place in
  // the network.
  for (const device of simulator.devices) device.comeback = 'as a new device';
  otaStore.loadRoomUpdate(network.groupStore.roomGroups.find(({ name }) => name === 'Kitchen')!);
  await otaStore.onPressUpdateAll();
  // One question for the whole room, although two devices come back.
  expect([otaStore.autoOtaManager.isAllComplete, questions()]).toEqual([true, 1]);
  expect(placesOf({ deviceStore: network.deviceStore, network })).toEqual(before);

  const later = await bench.restart();
  const laterQuestions = answerQuestions(later);
  // Port 0 is in use already and port 1 is new. The box was recognised during the update, so
  // nobody is asked again.
  expect(await addPort(later, [0, 1])).toBe('complete');
  expect(laterQuestions()).toBe(0);
  // Counter, Box and Shelf are the first three and must not have changed. The lamp on port 1 comes
  // after them.
  expect(placesOf(later).slice(0, 3)).toEqual(before);
});

test.each<Comeback>(['as a new device', 'as a stranger'])(
  'a lamp that comes back %s is listed once, wherever the app ends',
  async (comeback) => {
    const ends = new Set<string>();
    // Each round lets the app store one thing more before it ends: nothing at first, then one
    // write, then two. This cuts the update off at one write after another. The loop stops at the
    // first round in which the update finishes by itself, and 60 is just the upper limit.
    for (let writes = 0; writes < 60; writes += 1) {
      const bench = await openBench({
        devices: [{ type: LAMP, firmware: '5.1.0', names: ['Counter'] }, LAMP],
      });
      const { deviceStore, hardware, network, otaStore, simulator } = bench;
      // A group of its own gives the lamp one more thing that could be lost on the way.
      const group = network.groupStore.createGroup();
      group.draft.onChangeName('Table');
      group.draft.selection.choose([deviceStore.realDevices[0]!]);
      await group.draft.onPressCreateGroup();
      const before = placesOf(bench);
      const [lamp] = hardware;
      lamp!.comeback = comeback;
      answerQuestions(bench);
      otaStore.updateNode(bench.nodes[0]!);
      // Writes are counted from the second half of the update onwards, so the rounds are not spent
      // on its beginning.
      await when(() => otaStore.autoOtaTask!.percent > 0.5, { timeout: 300_000 });
      let hasEnded = false;
      const lift = killAfter(mmkvService.mmkv, writes, () => {
        hasEnded = true;
        bench.end();
      });
      // The round ends with the app or with the update, whichever comes first.
      await when(() => hasEnded || !otaStore.autoOtaTask!.isAtWork, { timeout: 300_000 });
      lift();

      // Without power the lamp can't answer, so what the restarted app shows comes from its own
      // store.
      lamp!.power(false);
      // isSetUp is left out, because the set-up may rightly be unfinished at this point. Nothing
      // else may be missing.
      expect(placesOf(await bench.restart()).map(({ isSetUp, ...place }) => place)).toEqual(
        before.map(({ isSetUp, ...place }) => place),
      );
      lamp!.power(true);
      const later = await bench.restart();
      answerQuestions(later);
      ends.add(await tryAgain(later));
      // Now isSetUp counts, too: after one more try the lamp is complete and is the same entry as
      // before.
      expect(placesOf(later)).toEqual(before);
      // The address in the store and the one the lamp holds must agree, or the app would list a
      // lamp that it can't reach.
      expect([later.network.unreadableNodes, simulator.devices[0]!.address]).toEqual([
        [],
        later.nodes[0]!.meshAddress.asNumber,
      ]);
      if (!hasEnded) break;
    }
    // Shows that the rounds got as far as an app that needed no further try after its restart.
    expect([...ends]).toContain('nothing to do');
  },
);

test('a neighbour with the digits of a lamp gets no keys, and the lamp comes back through the scanner', async () => {
  const bench = await openBench({ devices: [{ type: LAMP, firmware: '5.1.0', names: ['Counter'] }, LAMP] });
  const { hardware, otaStore, provisionStore, simulator } = bench;
  const [lamp] = hardware;
  const before = placesOf(bench);
  const { macAddress } = lamp!.record.memory.settings;
  // Keeps the last six digits of the lamp and replaces the others, so the two look alike wherever
  // just those digits are compared.
  const neighbour = simulator.add(LAMP, { macAddress: `BADBAD${macAddress.slice(-6)}` });
  lamp!.comeback = 'as a stranger';
  const questions = answerQuestions(bench);
  otaStore.updateNode(bench.nodes[0]!);
  await when(() => !otaStore.autoOtaTask!.isAtWork, { timeout: 300_000 });
  // With two candidates the update ends without choosing one, although the owner has answered.
  expect([otaStore.autoOtaTask!.state, questions()]).toEqual([
    { type: 'error', reason: 'notFoundAfterOta' },
    1,
  ]);

  const person = installer(bench);
  await person.choose(lamp!, 'LED spot 3');
  provisionStore.proposePlace('LED spot 3');
  // 'LED spot 3' was proposed, but the lamp is recognised when it is chosen in the scanner, so the
  // page shows its old name.
  expect([provisionStore.uiDeviceName, provisionStore.uiHasUniqueName]).toEqual(['Counter', true]);
  expect(await person.start()).toBe('complete/success');
  // The neighbour has no address, so it has not joined.
  expect([placesOf(bench), neighbour.address]).toEqual([before, undefined]);

  // Nor does it pass for the lamp when that is to leave, and doesn't hear of it.
  lamp!.reach = 'by nobody';
  // The lamp is out of reach and can't confirm its reset. It therefore stays listed, and
  // resetFailed tells that the removal did not work.
  await bench.deviceStore.removal.resetAndDeleteDeviceAsync(bench.nodes[0]!.primaryDevice!);
  expect([placesOf(bench), bench.deviceStore.removal.resetFailed]).toEqual([before, true]);
});

test('a lamp that was reset by hand joins at the first try, though the phone loses the link while it calls it', async () => {
  const bench = await openBench({ devices: [LAMP, LAMP] });
  const [lamp, other] = bench.hardware;
  lamp!.peripheral.reset();
  const person = installer(bench);
  await person.choose(lamp!, 'Counter');
  // Not awaited: it goes off 900 ms later, in the middle of the start below.
  setTimeout(() => other!.disconnect(), 900);
  expect(await person.start()).toBe('complete/success');
});

test('a lamp of the former app that was reset by hand is known, though the phone still takes itself for connected to it', async () => {
  const bench = await openBench();
  const { simulator, networkStore, provisionStore } = bench;
  const { deviceStore, link } = (await networkStore.imports.importAndActivateNetwork(
    simulator.seedFormer({ Kitchen: [LAMP, LAMP] }),
  ))!;
  link.connect();
  await when(() => link.isConnected, { timeout: 60_000 });
  // Set before the reset, so that the phone has not yet noticed the loss of the link when the lamp
  // is chosen.
  simulator.radio.lossTime = 5000;
  // The lamp that carries the link of the phone, as the loss concerns no other.
  const lamp = simulator.devices.find(({ antenna }) => antenna.hasLink)!;
  // Looked up before the reset, which takes the address away from the lamp.
  const known = deviceStore.nodes.find(({ meshAddress }) => meshAddress.asNumber === lamp.address);
  lamp.peripheral.reset();
  await installer(bench).choose(lamp, 'Counter');
  // The very same node and not an equal one, so the lamp keeps its entry instead of getting a
  // second.
  expect(provisionStore.autoProvisioningAndBindingTask!.node).toBe(known);
});

/**
 * A radio with the name and the Bluetooth address of the device, which may take its firmware at first. Answers whether
 * anybody has called it.
 */
function impersonate(
  { id, name }: SimulatedDevice,
  serviceData: Record<string, Uint8Array>,
  takesFirmware = false,
) {
  const accept = vi.fn();
  const looks = { name, localName: name, rssi: -40, serviceData };
  // One that takes firmware shows the update service at first, and changes to the provisioning
  // service once an upload to it has been made.
  let service = takesFirmware ? FIRMWARE_UPDATE_SERVICE : PROVISIONING_SERVICE.uuid;
  simulator.radio.add({
    id,
    name,
    accept,
    // A function, so that each reading shows the service that is current at that moment.
    advertisement: () => ({ ...looks, serviceUuids: [service] }),
  });
  simulator.phone.firmware.receiver = async (upload, onProgress) => {
    // The upload to the impostor is merely noted. Those to other devices go on to the simulator,
    // so their updates still work.
    if (upload.deviceAddress === id) service = PROVISIONING_SERVICE.uuid;
    else await simulator.installFirmware(upload, onProgress);
  };
  // Answers when it is called, so that it can be asked after the update has run.
  return () => accept.mock.calls.length > 0;
}

/**
 * Data under the provisioning service makes the radio look like a device that is ready to join.
 */
const offer = { [PROVISIONING_SERVICE.uuid]: new Uint8Array(18).fill(7) };

// Each row takes the shelf out of the way, puts somebody else in its place, and returns the
// question whether that one was called or has joined.
test.each<[string, (shelf: SimulatedDevice) => () => boolean]>([
  [
    'who offers itself in the place of one without power',
    (shelf) => {
      shelf.power(false);
      return impersonate(shelf, offer);
    },
  ],
  [
    'who takes its firmware first in the place of one without power',
    (shelf) => {
      shelf.power(false);
      return impersonate(shelf, offer, true);
    },
  ],
  [
    'next door who shows the digits of one that is not back yet',
    (shelf) => {
      shelf.comeback = 'silent';
      const { macAddress } = shelf.record.memory.settings;
      const neighbour = simulator.add(LAMP, { macAddress: `BADBAD${macAddress.slice(-6)}` });
      return () => neighbour.address !== undefined;
    },
  ],
])('what was said of a lamp of a room gives nobody the keys %s', async (_, replace) => {
  const { networkStore, otaStore } = await openBench();
  const file = simulator.seedFormer({
    Kitchen: ['Counter', 'Shelf'].map((name) => ({ type: LAMP, names: [name] })),
  });
  const { deviceStore, groupStore } = (await networkStore.imports.importAndActivateNetwork(file))!;
  const [counter, shelf] = simulator.devices;
  // The counter does come back, so a correct 'yes' for one lamp stands beside the case of the
  // shelf.
  counter!.comeback = 'as a new device';
  const hasKeys = replace(shelf!);
  const asked: string[] = [];
  reaction(
    () => deviceStore.returning.question?.name,
    (name) => {
      // The owner says yes to the counter and no to the shelf, each a second after the question
      // appears.
      if (name) setTimeout(() => otaStore.onPressAnswer(name === 'Counter'), 1000);
      if (name) asked.push(name);
    },
  );
  otaStore.loadRoomUpdate(groupStore.roomGroups.find(({ name }) => name === 'Kitchen')!);
  await otaStore.onPressUpdateAll();
  // The counter is finished, while the shelf still waits for its update. The yes for one lamp has
  // not been carried over to the other.
  expect(deviceStore.nodes.map(({ hasUpdateToCome }) => hasUpdateToCome)).toEqual([false, true]);
  expect([asked, hasKeys()]).toEqual([['Counter', 'Shelf'], false]);
});

test('a radio without a UUID does not pass for the device whose Bluetooth address it has', async () => {
  const bench = await openBench({ devices: [LAMP] });
  const lamp = simulator.add(LAMP);
  const person = installer(bench);
  await person.choose(lamp, 'Counter');
  await person.start();
  bench.deviceStore.nodes[1]!.backups.create();
  // It has the id and name of the lamp but no service data, so nothing except the Bluetooth
  // address speaks for it.
  const isCalled = impersonate(lamp, {});
  // The attempt fails instead of taking the radio for the lamp, and the next check shows that the
  // radio wasn't even called.
  expect(await person.resume()).toBe('error/bindingError');
  expect(isCalled()).toBe(false);
});

test("a lamp in the home of a neighbour, with the digits of one that has lost its network, isn't taken for it", async () => {
  const bench = await openBench({ devices: [{ type: LAMP, firmware: '5.1.0', names: ['Counter'] }, LAMP] });
  const { hardware, nodes, otaStore, simulator } = bench;
  const [lamp] = hardware;
  const before = placesOf(bench);
  lamp!.comeback = 'as a stranger';
  answerQuestions(bench);
  otaStore.updateNode(nodes[0]!);
  // The neighbour appears in the middle of the update, when the lamp has yet to come back.
  await when(() => otaStore.autoOtaTask!.percent > 0.5, { timeout: 300_000 });
  const { macAddress } = lamp!.record.memory.settings;
  simulator.seed([{ type: LAMP, macAddress: `BADBAD${macAddress.slice(-6)}` }]);
  await when(() => !otaStore.autoOtaTask!.isAtWork, { timeout: 300_000 });
  // The address that the node has in the app is held by the lamp itself, so the right device was
  // taken back.
  expect([placesOf(bench), lamp!.address]).toEqual([before, nodes[0]!.meshAddress.asNumber]);
});

// In the first row the lamp is forgotten before it has joined again, so it is gone and stays
// without keys. In the second it is already joining. It would hold keys that nobody else has, so
// it stays listed.
test.each([
  ['its update gets no keys', 'updating', ['LED spot 1']],
  ['it joins stays listed, with the only key to it', 'restoring', ['LED spot 1', 'Counter']],
] as const)('a lamp that is forgotten while %s', async (_, phase, names) => {
  const bench = await openBench({ devices: [{ type: LAMP, firmware: '5.1.0', names: ['Counter'] }, LAMP] });
  const { deviceStore, hardware, nodes, otaStore } = bench;
  hardware[0]!.comeback = 'as a new device';
  otaStore.updateNode(nodes[0]!);
  const task = otaStore.autoOtaTask!;
  await when(() => task.state.type === phase, { timeout: 300_000 });
  // Forgotten at the very moment the phase begins, while the task is still running.
  await deviceStore.removal.forgetDevice(deviceStore.realDevices[0]!);
  await when(() => !task.isAtWork, { timeout: 300_000 });
  const { network, ...later } = await bench.restart();
  expect([later.deviceStore.devices.map(({ name }) => name), network.unreadableNodes]).toEqual([names, []]);
  // The lamp has an address exactly in the row where it is still listed.
  expect(hardware[0]!.address !== undefined).toBe(names.length > 1);
});

test('what sits on a box stays as it is with another port, and after a reset by hand', async () => {
  const boxConfiguration = buildConfigArrayFromConfig([{ type: LAMP, ports: [0] }]);
  const bench = await openBench({ devices: [{ type: BOX, boxConfiguration, names: ['Box', 'Shelf'] }] });
  const { deviceStore, hardware, network } = bench;
  // Favourite, icon and power setting belong to the light on the port and not to the box, so they
  // would be lost if that light were created anew.
  const shelf = deviceStore.realDevices[0]!.getVirtualDevices()[0]!;
  shelf.setFavorite(true);
  shelf.update({ icon: 'devices/socket' });
  await shelf.power.configureOnPowerUp('defaultValues');
  const before = placesOf(bench);
  // Makes sure that the settings are in the picture before it serves as the measure. The empty
  // object lets the box be as it is.
  expect(before).toMatchObject([{}, { name: 'Shelf', isFavorite: true, power: 'defaultValues' }]);
  // Too little room for the new configuration, so the first try fails. The second must not suffer
  // from what that one left behind.
  const lift = limitRoom(mmkvService.mmkv, 100);
  expect(await addPort(bench, [0, 1])).toBe('error');
  lift();
  expect(await addPort(bench, [0, 1])).toBe('complete');
  // Box and Shelf are as before. The lamp on port 1 follows as the third entry and belongs to the
  // next picture.
  expect(placesOf(bench).slice(0, 2)).toEqual(before);

  const withBoth = placesOf(bench);
  network.link.disconnect();
  hardware[0]!.peripheral.reset();
  const person = installer(bench);
  await person.choose(hardware[0]!, 'Box');
  // The power goes after the choice, so the start is bound to fail. The check leaves open at which
  // stage.
  hardware[0]!.power(false);
  expect(await person.start()).toMatch(/^error/);
  hardware[0]!.power(true);
  const later = await bench.restart();
  expect(await tryAgain(later)).toBe('complete/success');
  // The box and both of its lamps return with everything that was set, including the light that
  // was added last.
  expect(placesOf(later)).toEqual(withBoth);
});

// The number is the room that is left for storing, which decides how much is kept of a lamp that
// has joined. The last column is what the final restart lists, with [true] for a home from which
// the lamp is gone.
test.each([
  ['its key', 'finished', 'stays', 1000, [true, true]],
  ['its key and its backup', 'finished', 'stays', 2000, [true, true]],
  ['its key', 'forgotten', 'is gone', 1000, [true]],
])(
  'a lamp that joined while the phone could only store %s is found later, and once %s it %s',
  async (_, end, _verb, room, isSetUp) => {
    const bench = await openBench({ devices: [LAMP] });
    const person = installer(bench);
    const lamp = bench.simulator.add(LAMP);
    await person.choose(lamp, 'Counter');
    const lift = limitRoom(mmkvService.mmkv, room);
    expect(await person.start()).toBe('error/provisioningError');
    // The page of the lamp offers that, if it is listed.
    if (bench.nodes.length < bench.deviceStore.nodes.length) await person.resume();
    lift();
    // The lamp did join, although the app reported an error, so it now holds keys that have to be
    // found again.
    expect(lamp.address).toBeDefined();
    const later = await bench.restart();
    // Listed, but not finished. A lamp that was missing here could be neither set up nor removed.
    expect(placesOf(later)).toMatchObject([{ isSetUp: true }, { isSetUp: false }]);
    if (end === 'finished') expect(await tryAgain(later)).toBe('complete/success');
    else await later.deviceStore.removal.forgetDevice(later.deviceStore.realDevices[1]!);
    // After another restart, so that the finishing or the forgetting is shown to have been stored.
    expect(placesOf(await bench.restart()).map((place) => place.isSetUp)).toEqual(isSetUp);
  },
);

test('a lamp whose set-up the end of the app cut off is listed once, also if its update gives it another UUID', async () => {
  const bench = await openBench({ devices: [LAMP] });
  const lamp = bench.simulator.add(LAMP);
  lamp.record.memory.settings.firmware = '5.1.0';
  lamp.fail({ does: 'lose the answer', message: 'ProvisioningComplete', times: 1 });
  await installer(bench).choose(lamp, 'Counter');
  bench.provisionStore.onPressStartSecureProvisioning();
  // Goes on as soon as the lamp has its address, so the app ends after the joining and before it
  // has heard of it.
  await vi.waitUntil(() => lamp.address !== undefined);

  const later = await bench.restart();
  const { deviceStore, network, otaStore } = later;
  answerQuestions(later);
  // The lamp returns from the update looking like another device, so the app can't find it by its
  // former UUID.
  lamp.comeback = 'as a stranger';
  otaStore.updateNode(deviceStore.nodes[1]!);
  await when(() => !otaStore.autoOtaTask!.isAtWork, { timeout: 300_000 });
  otaStore.onLeaveUpdate();
  await when(() => network.link.isConnected, { timeout: 60_000 });
  // Gives the app five more seconds with a link, in which a second entry for the lamp could still
  // turn up.
  await vi.advanceTimersByTimeAsync(5000);
  expect(placesOf(later)).toMatchObject([{ isSetUp: true }, { name: 'Counter', isSetUp: true }]);
  // No joining is left open. A leftover here would stand for the same lamp once more.
  expect(network.bleMeshLibrary.perhapsJoinedDevices).toEqual([]);
});

test('a key that only one phone has kept gives way to the newer one of another phone', async () => {
  const bench = await openBench({ devices: [LAMP] });
  // Shared before the lamp is added, so the second phone knows nothing of it.
  const before = await shareNetwork(bench);
  const lamp = bench.simulator.add(LAMP);
  const person = installer(bench);
  await person.choose(lamp, 'Counter');
  // The joining works, but the phone has room for little, so the key stays on this phone alone.
  const lift = limitRoom(mmkvService.mmkv, 1000);
  await person.start();
  lift();

  const other = await bench.takePhone('second');
  await openNetworkFile(other, before, false);
  // The reset makes the first key worthless and lets the lamp join again, this time through the
  // second phone.
  lamp.peripheral.reset();
  const neighbour = installer(other);
  await neighbour.choose(lamp, 'Counter');
  expect(await neighbour.start()).toBe('complete/success');
  // Shared after the second joining, so it carries the newer key.
  const file = await shareNetwork(other);

  await openNetworkFile(await bench.takePhone(''), file, false);
  const { nodes } = await bench.restart();
  // Compared with the key that the lamp itself holds, which is the one from its last joining. With
  // the older key the app could no longer configure it.
  expect(nodes[1]!.deviceKey).toBe(lamp.record.node!.deviceKey);
});

test('working devices of the home are known by fewer digits, too, and by their address if others show the same', async () => {
  // The two bulbs both end in AB and differ in the digit before that, so a comparison of the last
  // two digits can't tell them apart.
  const { deviceStore, hardware, network, scanStore } = await openBench({
    devices: [
      'de.ledvance.socket',
      { type: 'com.sengled.bulb', macAddress: 'C0FFEE0000AB' },
      { type: 'com.sengled.bulb', macAddress: 'C0FFEE0001AB' },
    ],
  });
  network.link.disconnect();
  scanStore.startScan();
  const { scanUIController } = scanStore;
  // Waits until each device has a row, because the search below takes for granted that it finds
  // one.
  await when(() => scanUIController.peripherals.length === hardware.length, { timeout: 60_000 });
  const known = hardware.map(({ id }) =>
    deviceStore.returning.nodeOf(scanUIController.peripherals.find((row) => row.id === id)!),
  );
  // Both lists follow the order in which the devices were given, so each row must lead to its own
  // node. Mixing up the two bulbs would show.
  expect(known).toEqual([...deviceStore.nodes]);
});
