/*
 * Plays whole stories on simulated phones and devices: a network is shared as a file, something
 * changes, and then that file or another phone's is opened. The last argument of openNetworkFile
 * decides between combining (true) and replacing (false), and several tests run both ways. When
 * the file is shared matters, because whatever happens afterwards is what it lacks. Restarts show
 * what has really been stored, as opposed to what is still in memory. Two tests at the end deal
 * with storage that runs out and with how long shared files are kept.
 */
import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { fileService } from '@/core/services/FilesService';
import { mmkvService } from '@/core/services/MMKVService';
import { DeviceBoxConfiguration } from '@/devices/box/DeviceBoxConfiguration';
import { dbNameForNode } from '@/mesh/formats/storageKeys';
import { installer } from '@/simulator/bench/installer';
import { limitRoom } from '@/simulator/bench/limitWrites';
import { openNetworkFile, shareNetwork } from '@/simulator/bench/networkFile';
import { openBench } from '@/simulator/bench/openBench';
import { Simulator } from '@/simulator/home/Simulator';

const LAMP = 'com.orvanta.led.white';
const BOX = 'com.orvanta.24v.quendra.v2';
const { mmkv } = mmkvService;

const light = (port: number) => ({ type: LAMP, ports: [port] });

test('a device whose record is damaged keeps that when its network is combined with a file that lacks it', async () => {
  const bench = await openBench({ devices: [LAMP] });
  // Shared before the second lamp is added, so the file knows nothing of Shelf.
  const file = await shareNetwork(bench);
  const { choose, start } = installer(bench);
  await choose(bench.simulator.add(LAMP), 'Shelf');
  expect(await start()).toBe('complete/success');
  const { network } = bench;
  const key = dbNameForNode(network.id, network.deviceStore.nodes[1]!.UUID);
  // Still valid JSON, but with a number where a boolean belongs. That makes the record unreadable
  // as a device, while its name can still be told.
  const text = mmkv.getString(key)!.replace('"isFavorite":false', '"isFavorite":0');
  mmkv.set(key, text);

  // The damage was done behind the app's back, so it takes a restart for the record to be read
  // again.
  const after = await bench.restart();
  expect((await openNetworkFile(after, file, true))!.missing).toEqual(['Shelf']);
  const { network: combined } = await bench.restart();
  expect(combined.unreadableNodes).toMatchObject([{ name: 'Shelf' }]);
  // The text has to be the very same: the record is neither mended nor rewritten, nor deleted
  // along with what the file lacks.
  expect(mmkv.getString(key)).toBe(text);
});

test.each([
  ['replaced by', false],
  ['combined with', true],
])('a box that is to get other ports still is when its network is %s an older file', async (_, keepsRest) => {
  const boxConfiguration = buildConfigArrayFromConfig([light(0)]);
  const bench = await openBench({ devices: [{ type: BOX, boxConfiguration }] });
  const { hardware, provisionStore, deviceStore, network } = bench;
  const file = await shareNetwork(bench);
  // No number of times is given, so the fault lasts until mend is called. The box then can't
  // finish by itself before the file has been opened.
  const mend = hardware[0]!.fail({ does: 'lose the message', message: 'ProvisioningStart' });
  provisionStore.loadAutoConfigAndBindingTask(deviceStore.realDevices[0]!, {
    boxConfiguration: DeviceBoxConfiguration.fromJSON([light(0), light(1)]),
  });
  provisionStore.startConfiguration();
  // Rejects after five minutes, so a set-up that never fails ends the test instead of hanging it.
  await when(() => provisionStore.autoConfigAndBindingTask!.state.type === 'error', { timeout: 300_000 });
  provisionStore.onLeaveProvisioning();
  expect(network.deviceStore.unfinishedDevices).toHaveLength(1);

  await openNetworkFile(bench, file, keepsRest);
  mend();
  const later = await bench.restart();
  // The file describes the box with one port and no open set-up. That the box is still unfinished
  // after a restart shows that the phone's own knowledge has won.
  expect(later.deviceStore.unfinishedDevices).toHaveLength(1);
  expect(await installer(later).resume()).toBe('complete/success');
  // The box itself has no ports and comes first, followed by one lamp for each port: 0 from the
  // start, 1 from the resumed set-up.
  expect(later.nodes[0]!.devices.map(({ ports }) => ports)).toEqual([null, [0], [1]]);
});

test.each([
  ['replaced by', false],
  ['combined with', true],
])(
  'a new lamp on a box keeps its room, groups and scenes when its network is %s an older file',
  async (_, keepsRest) => {
    const boxConfiguration = buildConfigArrayFromConfig([light(0)]);
    const bench = await openBench({ devices: [{ type: BOX, boxConfiguration }] });
    const { provisionStore, deviceStore, network } = bench;
    const reading = network.groupStore.createGroup('group', { name: 'Reading' });
    reading.draft.selection.choose(deviceStore.groupSelectableDevices);
    await reading.draft.onPressCreateGroup();
    // At this point Reading has only the lamp on port 0. The file therefore has the group, but
    // neither the second lamp nor its membership.
    const file = await shareNetwork(bench);
    provisionStore.loadAutoConfigAndBindingTask(deviceStore.realDevices[0]!, {
      boxConfiguration: DeviceBoxConfiguration.fromJSON([light(0), light(1)]),
    });
    provisionStore.startConfiguration();
    const task = provisionStore.autoConfigAndBindingTask!;
    await when(() => task.state.type === 'complete', { timeout: 300_000 });
    provisionStore.onLeaveProvisioning();
    // The selection is loaded again before choosing, as the box has gained a device since the
    // group was made.
    reading.draft.loadSelection();
    reading.draft.selection.choose(deviceStore.groupSelectableDevices);
    await reading.draft.onPressSaveSelection();

    await openNetworkFile(bench, file, keepsRest);
    // Taken from the store again, since the network that was open before the file may have been
    // replaced by a new object.
    const { deviceStore: after, groupStore, sceneStore } = bench.networkStore.networkActive!;
    // Expected to be the last device; the check of its ports makes sure that it is the new one.
    const lamp = after.devices.at(-1)!;
    expect(lamp.ports).toEqual([1]);
    const held = [
      ...groupStore.groups.map(({ members }) => members.statusOf(lamp)),
      ...sceneStore.scenes.map(({ deviceSettings }) => deviceSettings[lamp.id]?.status),
    ];
    // Comparing whole lists shows every status at once if one is off. A group or scene that has
    // lost the lamp doesn't give "completed" and fails here.
    expect(held).toEqual(held.map(() => 'completed'));
  },
);

test('a lamp that this phone has forgotten stays away from it, and other phones are not told', async () => {
  const bench = await openBench({ devices: [{ type: LAMP, names: ['Shelf'] }, LAMP] });
  const file = await shareNetwork(bench);
  await bench.deviceStore.removal.forgetDevice(bench.deviceStore.realDevices[0]!);
  const ofAnn = await shareNetwork(bench);
  const count = ({ networkStore }: Pick<typeof bench, 'networkStore'>) =>
    networkStore.networkActive!.deviceStore.devices.length;
  // Combining has to come first: it leaves the phone with one lamp, whereas replacing brings Shelf
  // back and makes it two.
  for (const [keepsRest, devices] of [
    [true, 1],
    [false, 2],
  ] as const) {
    await openNetworkFile(bench, file, keepsRest);
    expect(count(bench)).toBe(devices);
  }
  const ben = await bench.takePhone('Ben');
  await openNetworkFile(ben, file, true);
  // The exact match also rules out a "left" list: the second file merely lacks Shelf and doesn't
  // claim that it has gone. So the second phone is told what it would lose, and keeps both lamps.
  expect(await openNetworkFile(ben, ofAnn, true)).toEqual({ missing: ['Shelf'], clashes: [] });
  expect(count(ben)).toBe(2);
});

test('whoever gets a home with a lamp whose set-up was cut off can finish it', async () => {
  const bench = await openBench({ devices: [LAMP] });
  const lamp = bench.simulator.add(LAMP);
  // Fails a single time, so the same lamp can be set up later without being mended.
  lamp.fail({ does: 'drop the link', message: 'ModelSubscriptionAdd', times: 1 });
  const { choose, start } = installer(bench);
  await choose(lamp, 'Late');
  expect(await start()).toMatch(/^error/);
  // Shared after the failure, so that the unfinished state has to travel in the file. The second
  // phone had no part in the set-up.
  const file = await shareNetwork(bench);
  const ben = await bench.takePhone('Ben');
  await openNetworkFile(ben, file, false);
  const { unfinishedDevices } = ben.networkStore.networkActive!.deviceStore;
  expect(unfinishedDevices.map(({ name }) => name)).toEqual(['Late']);
  expect(await installer(ben).resume()).toBe('complete/success');
});

test('a lamp whose set-up was cut off in the open home gets into no other one that is shared', async () => {
  const bench = await openBench({ devices: [LAMP] });
  const { simulator, networkStore, network, deviceStore } = bench;
  const other = new Simulator().seed([LAMP]);
  (await networkStore.imports.importNetwork(other))!.dispose();
  const lamp = simulator.add(LAMP);
  // The link drops at the very last message, which leaves open whether the lamp has joined. It is
  // then listed among the devices that perhaps have.
  lamp.fail({ does: 'drop the link', message: 'ProvisioningComplete' });
  const { choose, start } = installer(bench);
  await choose(lamp, 'Late');
  expect(await start()).toMatch(/^error/);
  expect(network.bleMeshLibrary.perhapsJoinedDevices).toHaveLength(1);

  await networkStore.shareNetworkById(other.meshUUID);
  const shared = JSON.parse(simulator.phone.shareSheet.shared.at(-1)!.text);
  // The other home was seeded with one lamp, so a second node here would be the late one from the
  // open home.
  expect(shared.nodes).toHaveLength(1);
  expect(deviceStore.unfinishedDevices).toHaveLength(1);
});

test('a file that the phone has no room for leaves no device to be set up', async () => {
  const bench = await openBench({ devices: [LAMP, LAMP] });
  const { networkStore, document, restart } = bench;
  const guests = new Simulator().seed(Array(20).fill(LAMP)).nodes;
  // The two devices of the home are marked unfinished and twenty more are added, which makes 22
  // nodes, too many for the room that is left.
  const nodes = [...document!.nodes.map((node) => ({ ...node, configComplete: false })), ...guests];
  // Enough for what the devices were, and not for the home.
  const lift = limitRoom(mmkv, 40_000);
  await networkStore.imports.replaceNetworkById(document!.meshUUID, { ...document!, nodes });
  // Lifted before the restart, so that only the import meets the limit.
  lift();
  expect(networkStore.imports.importStatus).toMatchObject({ type: 'error' });
  // The home was complete before, so the failed import must not leave its two devices marked as
  // unfinished.
  expect((await restart()).deviceStore.unfinishedDevices).toEqual([]);
});

test('each shared file is there for as long as other apps need to read it', async () => {
  const { network } = await openBench({ devices: [LAMP] });
  // Time moves only when the test advances it, so the ages of the files are exact.
  vi.setTimerTickMode('manual');
  const count = async () =>
    (await fileService.readDir(`${fileService.paths.DocumentDirectoryPath}/Download`)).length;
  await network.onPressShare();
  await vi.advanceTimersByTimeAsync(9 * 60_000);
  await network.onPressShare();
  await vi.advanceTimersByTimeAsync(2 * 60_000);
  // Eleven minutes in, the first file is gone and the second, two minutes old, is still there.
  // Nine minutes later that one is eleven minutes old and gone as well.
  expect(await count()).toBe(1);
  await vi.advanceTimersByTimeAsync(9 * 60_000);
  expect(await count()).toBe(0);
});
