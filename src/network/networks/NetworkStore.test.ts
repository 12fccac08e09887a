/*
 * Runs the app against simulated devices and a phone store that the tests can read, alter, cut off
 * or fill up. Most cases change the networks through the network store or its list, then look at
 * which network is active, what the list names and what is left in storage. A restart shows what
 * was really stored, as opposed to what the running app still holds in memory. Other cases let two
 * actions overlap, or collect the log while secrets pass through the app.
 */
import { when } from 'mobx';
import { describe, expect, test, vi } from 'vitest';
import { deviceInformationService } from '@/core/environment/deviceInformationService';
import { type LogRecord, logSettings } from '@/core/logger/Logger';
import { fileService } from '@/core/services/FilesService';
import { mmkvService } from '@/core/services/MMKVService';
import { encodeLinvoJsonSync } from '@/mesh/formats/networkDocument';
import { installer } from '@/simulator/bench/installer';
import { killAfter, limitRoom } from '@/simulator/bench/limitWrites';
import { openBench } from '@/simulator/bench/openBench';
// Loaded when a demo network first sends, which fake timers wouldn't wait for.
import '@/simulator/devices/DemoHome';

type Bench = Awaited<ReturnType<typeof openBench>>;

const { mmkv } = mmkvService;
const LAMP = 'com.orvanta.led.white';

describe('an app that is killed at any write', () => {
  // The network created last is the active one, so the first can be deleted while another is open.
  const openTwo = async () => {
    const app = await openBench({ devices: [LAMP] });
    await app.networkStore.createActiveNetwork(true);
    const second = app.networkStore.networkActive!;
    return { ...app, first: app.network, second };
  };

  test('while it deletes a network lists no half of one', async () => {
    // Each round starts from a new bench and lets the cut come one write later, so that the gaps
    // between the writes of a deletion are tried one after the other.
    for (let writes = 0; writes < 6; writes += 1) {
      const { networkStore, first, second, restart } = await openTwo();
      const revive = killAfter(mmkv, writes);
      await networkStore.forgetNetworkAndActivateNext(first.id);
      // Writing has to work again before the restart, since the app may store something as it
      // starts.
      revive();
      const after = (await restart()).networkStore;
      expect(after.networkActive?.id).toBe(second.id);
      // Whether the first network is still listed depends on where the cut fell, and both are
      // fine. What is listed must load, though: an entry without its record would be half a
      // network.
      for (const { id } of after.list.networks) expect(await after.loadNetwork(id)).not.toBeNull();
    }
  });

  test('while it replaces one can still open it', async () => {
    for (let writes = 0; writes < 6; writes += 1) {
      const { networkStore, document, restart } = await openBench({ devices: [LAMP, LAMP] });
      const [node] = document!.nodes;
      const revive = killAfter(mmkv, writes);
      // The new document keeps only the first of the two lamps, so the old and the new state
      // differ.
      await networkStore.imports.replaceNetworkById(document!.meshUUID, { ...document!, nodes: [node!] });
      revive();
      const { network } = await restart();
      // Either state may have survived. An unreadable node would mean that the record names a lamp
      // whose own data is gone, or the other way round a mix of both states.
      expect(network.unreadableNodes).toEqual([]);
      // The first lamp is in both documents, so this holds whichever of them was kept.
      expect(network.deviceStore.devices[0]!.id).toBe(node!.UUID);
    }
  });
});

test('after the active network was deleted the next one is open, and after the last one none', async () => {
  const { networkStore, network } = await openBench({ devices: [LAMP] });
  await networkStore.createActiveNetwork();
  const other = networkStore.networkActive!;
  await networkStore.forgetNetworkAndActivateNext(other.id);
  expect(networkStore.networkActive?.id).toBe(network.id);
  await networkStore.forgetNetworkAndActivateNext(network.id);
  expect([networkStore.networkActive, networkStore.list.networks]).toEqual([null, []]);
  // Leaving the list isn't enough: the record itself must be gone from the store.
  expect(mmkv.getString(`network.${network.id}`)).toBeUndefined();
});

test('an archived network opens only if there is no other', async () => {
  const { networkStore, network } = await openBench({ devices: [LAMP] });
  for (let count = 0; count < 2; count += 1) await networkStore.createActiveNetwork();
  // The list keeps the order of creation, so the archived network comes first. Simply taking the
  // first entry would open it too early.
  const [archived, next, last] = networkStore.list.networks.map(({ id }) => id);
  networkStore.list.archiveNetworkById(network.id, true);
  await networkStore.forgetNetworkAndActivateNext(last!);
  expect(networkStore.networkActive?.id).toBe(next);
  // Now the archived one is all that remains, and it opens rather than none.
  await networkStore.forgetNetworkAndActivateNext(next!);
  expect(networkStore.networkActive?.id).toBe(archived);
});

test('a network that opens leaves the archive, so that it can be closed and opened again', async () => {
  const { networkStore, network } = await openBench({ devices: [LAMP] });
  await networkStore.createActiveNetwork();
  const barn = networkStore.networkActive!;
  await networkStore.list.archiveNetworkById(network.id, true);
  await networkStore.forgetNetworkAndActivateNext(barn.id);
  // The array must match in length, too, so this also shows that the barn is gone.
  expect(networkStore.list.networks).toMatchObject([{ id: network.id, isArchived: false }]);
});

test('a network whose record never reached the phone can be forgotten', async () => {
  const { networkStore, network } = await openBench({ devices: [LAMP] });
  // Adds an entry to the list alone, with no record behind it. Forgetting must therefore not
  // depend on loading the network.
  networkStore.list.upsertNetwork({ id: 'nowhere', name: 'Barn' });
  await networkStore.forgetNetworkAndActivateNext('nowhere');
  expect(networkStore.list.networks.map(({ id }) => id)).toEqual([network.id]);
});

test.each([
  ['is forgotten', ({ networkStore, network }: Bench) => networkStore.forgetNetworkById(network.id)],
  ['goes with all others', ({ networkStore }: Bench) => networkStore.resetAll()],
])('a network that %s leaves no key of a device whose joining was cut off', async (_, forget) => {
  const bench = await openBench({ devices: [LAMP] });
  const { simulator, network } = bench;
  const device = simulator.add(LAMP);
  // The link drops at the last message of joining, so the phone can't tell whether the device has
  // joined. It keeps the device as perhaps joined, and that entry must go with the network.
  device.fail({ does: 'drop the link', message: 'ProvisioningComplete' });
  const person = installer(bench);
  await person.choose(device, 'Spot');
  await person.start();
  // Taken while the network is still there, to be asked again after it was forgotten.
  const { bleMeshLibrary } = network;
  expect(bleMeshLibrary.perhapsJoinedDevices).toHaveLength(1);
  await forget(bench);
  expect(bleMeshLibrary.perhapsJoinedDevices).toEqual([]);
});

test('a start that brings the network up to date opens it the next time, too', async () => {
  const { network, restart } = await openBench({ devices: [LAMP] });
  // As earlier versions stored it: the phone had no place of its own among those that know the network.
  const key = `network.${network.id}`;
  const record = JSON.parse(mmkv.getString(key)!);
  mmkv.set(key, JSON.stringify({ ...record, provisioners: [] }));
  await restart();
  // The first restart repairs the record, as a phone without a place among the provisioners can't
  // give out numbers. The second one opens what that repair has stored.
  expect((await restart()).networkStore.networkActive?.id).toBe(network.id);
});

test('a network that changes here is newer than its copy in the cloud', async () => {
  const { networkStore, network, restart } = await openBench({ devices: [LAMP] });
  const overview = networkStore.list.getNetworkOverviewById(network.id)!;
  await network.save();
  // A save marks an existing copy as outdated, but must not invent one where the cloud has none.
  expect(overview.cloudInfo).toBeNull();
  const updateDate = new Date('2026-03-01T00:00:00Z');
  overview.setCloudInfo({ id: 'copy', updateDate, updatedLocally: false });
  expect(overview.changedLocallySinceLastUpload).toBe(false);
  network.draft.onChangeNetworkName('Renamed ');
  await network.draft.onPressSaveName();
  // Looked up by the id of the copy, not of the network, and after a restart, so both the name
  // without its trailing space and the mark must have been stored.
  const after = (await restart()).networkStore.list.getCloudNetworkById('copy')!;
  expect(after).toMatchObject({ name: 'Renamed', changedLocallySinceLastUpload: true });
});

test('archived networks have a section of their own', async () => {
  const { networkStore, network } = await openBench({ devices: [LAMP] });
  const titles = () => networkStore.list.sectionData.map(({ title }) => title);
  const [local] = titles();
  networkStore.list.archiveNetworkById(network.id, true);
  // The only network has moved from one section to the other, and a section without networks isn't
  // listed.
  expect(titles()).toHaveLength(1);
  expect(titles()).not.toContain(local);
});

// The changes are the taps, counted from 1, at which the mode flips. In the first row it flips at
// tap 11, 3 taps later, 10 after that and 3 after that. A PIN locks the mode unless the app is a
// prerelease, where each of the first taps flips it.
test.each([
  { isPrerelease: false, isLocked: false, changes: [11, 14, 24, 27] },
  { isPrerelease: false, isLocked: true, changes: [] },
  { isPrerelease: true, isLocked: true, changes: [1, 2, 3, 4, 5] },
])('taps on the version change the debug mode: %j', async ({ isPrerelease, isLocked, changes }) => {
  vi.spyOn(deviceInformationService, 'isPrereleaseApp').mockReturnValue(isPrerelease);
  const { networkStore } = await openBench();
  // The mocked answer holds only while the app opens and is gone before the first tap.
  vi.restoreAllMocks();
  networkStore.list.setAdminPin(isLocked ? 'a hash' : null);
  const changed: number[] = [];
  for (let tap = 1; tap <= 30; tap += 1) {
    const before = networkStore.debug.isDebugMode;
    networkStore.debug.onPressVersionToEnableDebug();
    if (networkStore.debug.isDebugMode !== before) changed.push(tap);
  }
  // Cut to five, since a mode that flips with each tap would fill the list up to 30.
  expect(changed.slice(0, 5)).toEqual(changes);
});

test('simulated devices answer in a demo network, without a connection', async () => {
  const { networkStore, simulator } = await openBench();
  const { kvo_network, ...network } = simulator.seed([LAMP]);
  // Only the flag makes it a demo network; the rest of the seeded document stays as it is.
  const demo = { ...network, kvo_network: { ...kvo_network, demoMode: true } };
  await networkStore.imports.importAndActivateNetwork(demo);
  const [lamp] = networkStore.networkActive!.deviceStore.devices;
  const status = vi.spyOn(lamp!.node, 'handleMeshMessage');
  await lamp!.output.queryStatus();
  // The query sends one message, and exactly one status must come back, though the test never
  // connects a link.
  expect(status).toHaveBeenCalledTimes(1);
});

test('a network that is replaced while somebody opens it is open, and one that is forgotten while it is shared is gone', async () => {
  const { networkStore, network, document, simulator } = await openBench({ devices: [LAMP] });
  const { imports } = networkStore;
  // Both start in the same turn, so opening may still get hold of the object that the replacement
  // closes. Whichever ends last, the active network must be one that can still write.
  await Promise.all([
    networkStore.openNetworkById(network.id),
    imports.replaceNetworkById(network.id, document!),
  ]);
  expect(networkStore.networkActive!.isClosed).toBe(false);
  const other = (await imports.importNetwork(simulator.seed([LAMP])))!;
  // Sharing may fail when its network goes away, and that is fine here. It must not write the
  // record back after the deletion, which the check of the store shows.
  const shared = networkStore.shareNetworkById(other.id).catch(() => {});
  await Promise.all([shared, networkStore.forgetNetworkById(other.id)]);
  expect(mmkv.getString(`network.${other.id}`)).toBeUndefined();
});

test('what still ends in a network that was closed takes the link from no other one', async () => {
  const { networkStore, network, simulator, connectionStore } = await openBench({ devices: [LAMP] });
  const next = (await networkStore.imports.importAndActivateNetwork(simulator.seed([LAMP])))!;
  next.link.connect();
  await when(() => next.link.isConnected, { timeout: 60_000 });
  // The earlier network was closed when the next one opened. Its late attempt to connect must
  // neither take over the link nor keep the active network from getting it back after the drop.
  network.link.connect();
  simulator.disconnectPhones();
  await vi.advanceTimersByTimeAsync(10_000);
  const { state } = connectionStore.connectionManager;
  // The second simulated device is the lamp of the network that is open now.
  expect(state).toMatchObject({ type: 'connected', peripheral: { id: simulator.devices[1]!.id } });
});

test('no log names a key or the PIN', async () => {
  const records: LogRecord[] = [];
  // Set before the bench opens, so that the messages of the start are collected as well.
  logSettings.sinks = [(record) => records.push(record)];
  const { networkStore, network, document } = await openBench({ devices: [LAMP] });
  const path = `${fileService.paths.DocumentDirectoryPath}/secrets.linvo`;
  // Another id makes the file a different network from the one that is already on the phone.
  const text = encodeLinvoJsonSync({
    ...document!,
    meshUUID: document!.meshUUID.replace(/^.{8}/, '00000000'),
  });
  // The file comes whole, then without its last 20 characters, which is no valid JSON, then with a
  // number among the keys, which is JSON of the wrong shape. Errors about the last two could quote
  // the text around the fault, and with it a key.
  for (const content of [text, text.slice(0, -20), text.replace('"netKeys":[', '"netKeys":[1,')]) {
    await fileService.writeFile(path, content);
    await networkStore.imports.processImport(path);
  }
  await network.onPressShare();
  networkStore.adminStore.reset();
  // The same four digits twice, to choose the PIN and to confirm it. Each half ends with a 2,
  // after which the screen gets time to go on.
  for (const digit of '86428642') {
    networkStore.adminStore.handlePinEntry(digit);
    if (digit === '2') await vi.advanceTimersByTimeAsync(300);
  }
  await vi.waitUntil(() => networkStore.list.adminPin !== null);
  logSettings.sinks = [];
  // In capitals, as are the secrets below, so that a key is found however its hex digits are
  // written.
  const log = JSON.stringify(records).toUpperCase();
  // Shows that failed imports did reach the log. If nothing had been collected, the checks below
  // would pass without proving anything.
  expect(log).toContain('ERROR IMPORTING NETWORK');
  const secrets = [
    network.networkKey,
    network.record.presharedKey,
    document!.appKeys[0]!.key,
    document!.nodes[0]!.deviceKey!,
    networkStore.list.adminPin!,
  ];
  for (const secret of secrets) expect(log).not.toContain(secret.toUpperCase());
  // Ids may have these digits by chance.
  expect(log).not.toMatch(/(?<![\dA-F-])8642(?![\dA-F-])/);
});

test('a network that finds no room on the phone is not created; with room, the same choices make one', async () => {
  const { networkStore, network: former, restart } = await openBench({ devices: [LAMP] });
  await networkStore.onPressCreateNetwork();
  const network = networkStore.newNetwork!;
  network.draft.onChangeNetworkName(' Villa ');
  for (const room of network.draft.uiRooms.slice(0, 2)) room.onPressToggle();
  // Leaves too little room for the new network's record until the returned function is called.
  const makeRoom = limitRoom(mmkv, 100);
  expect(await network.draft.onPressSave()).toBe(false);
  makeRoom();
  // The failed attempt keeps the draft with its choices, and the former network stays open.
  expect([networkStore.newNetwork, networkStore.networkActive]).toEqual([network, former]);
  expect(networkStore.list.networks.map(({ name }) => name)).toEqual([former.name]);

  // A second press while the first one is under way makes no second set of rooms.
  expect(await Promise.all([network.draft.onPressSave(), network.draft.onPressSave()])).toEqual([true, true]);
  const after = await restart();
  expect(after.network.name).toBe('Villa');
  // Two rooms were chosen. Four would mean that both presses had made their own set.
  expect(after.network.groupStore.roomGroups).toHaveLength(2);
});
