/*
 * Plays out what happens when several phones of one account hold the same home and change it in
 * turn, against a simulated cloud and simulated devices. Most tests start from openShared, whose
 * take switches to a phone, logs it in and returns its open home together with its entry in the
 * cloud list. The helpers then change the home, tell devices something or upload, and the tests
 * compare the entry's cloudState and what a download brings, refuses or keeps. The order of takes
 * and uploads is the substance of each test, since it decides which phone knows of which copy.
 */
import { Effect } from 'effect';
import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { runPromiseSafe as run } from '@/core/runtime/linvoRuntime';
import { fileService } from '@/core/services/FilesService';
import { mmkvService } from '@/core/services/MMKVService';
import { v4 } from '@/core/stdlib/uuid';
import { isControlDevice } from '@/devices/parts/controls/DeviceControls';
import { dbNameForNetwork, dbNameForNode } from '@/mesh/formats/storageKeys';
import { installer } from '@/simulator/bench/installer';
import { makeSchedule } from '@/simulator/bench/makeSchedule';
import { openNetworkFile, shareNetwork } from '@/simulator/bench/networkFile';
import { logIn, openWithAccount } from '@/simulator/bench/openWithAccount';
import { simulatedCloud } from '@/simulator/cloud/SimulatedCloud';
import type { SimulatedDevice } from '@/simulator/home/SimulatedDevice';
import type { CloudStore } from './CloudStore';

const LAMP = 'com.orvanta.led.white';

/** What the page shows of the one network. */
async function lookUp(cloudStore: CloudStore) {
  // The list is fetched anew first, so that the state is judged by what the cloud has now. The
  // account has a single home in the tests that use this, so the first entry is that home.
  await run(cloudStore.fetchNetworks());
  return cloudStore.networkList[0]!;
}

/** A home that two phones have from one account. Only one of them is used at a time. */
async function openShared() {
  // The order matters to the helpers: tellDevices wakes the third piece of hardware as the switch,
  // and makeGroup takes the first two real devices, which are the lamps.
  const bench = await openWithAccount({ devices: [LAMP, LAMP, 'com.orvanta.wallswitch'] });
  const { cloudStore, network, email } = bench;
  // The home has to be in the cloud before another phone is taken, or that phone would find
  // nothing to download.
  await run(cloudStore.uploadNetwork(network));
  const take = async (name: string) => {
    const phone = await bench.takePhone(name);
    await logIn(phone.cloudStore, email);
    const entry = await lookUp(phone.cloudStore);
    // A phone that already has the home skips the download, so its copy stays as it was left and
    // the test can look at the difference itself. A phone new to the home gets it here and is then
    // in step.
    if (entry.cloudState === 'cloud-only') {
      await entry.download();
      await phone.networkStore.openNetworkById(network.id);
    }
    const open = phone.networkStore.networkActive!;
    // The helpers talk to the devices, so the home has to be connected first. If that takes more
    // than a minute, the promise of when rejects and the test fails here.
    await when(() => open.link.isConnected, { timeout: 60_000 });
    // The network of the phone is replaced by the one that is open now. The entry is the one
    // looked up before any download, and tests read its cloudState again after each step.
    return { ...phone, network: open, deviceStore: open.deviceStore, entry };
  };
  return { ...bench, take };
}

/**
 * Asks for no more than the networkStore, so the helpers accept a bench as well as what take
 * returns.
 */
type Phone = Pick<Awaited<ReturnType<typeof openWithAccount>>, 'networkStore'>;

const buttonOf = ({ networkStore }: Phone) =>
  networkStore.networkActive!.deviceStore.devices.find(isControlDevice)!.controls.modules[0]!;

/**
 * Both are looked up in the open home at each call, so after another take or a download this gives
 * the present objects and not those from before.
 */
const sceneOf = ({ networkStore }: Phone) => {
  const { deviceStore, sceneStore } = networkStore.networkActive!;
  return { lamp: deviceStore.realDevices[0]!, scene: sceneStore.presetScenes[0]! };
};

/** What the phone doesn't know for sure of the two. */
const openWorkOf = (phone: Phone) => [buttonOf(phone).hasChanges, sceneOf(phone).scene.members.openWork];

/** The first button of the switch gets something to do, and a lamp another light in a scene. */
async function tellDevices(phone: Phone, [, , wallSwitch]: readonly SimulatedDevice[], isForAll = false) {
  // With isForAll the button gets the group for all instead of the default room, and the lamp
  // another value in the scene. A second call with the other flag therefore really changes what
  // the devices hold.
  const { defaultRoom, allGroup } = phone.networkStore.networkActive!.groupStore;
  wallSwitch!.wake();
  const button = buttonOf(phone);
  button.chooseGroup((isForAll ? allGroup : defaultRoom)!.id, !isForAll);
  button.onPressStartConfiguration();
  // The press above merely starts the configuration. Without this wait, the test could upload
  // before the switch has taken its new target.
  await when(() => button.uiIsSuccess, { timeout: 60_000 });
  const { lamp, scene } = sceneOf(phone);
  scene.members.enlist(lamp, [isForAll ? 0xffff : 0x8000]);
  // The lamp is told as well, so after this call neither the button nor the scene should have open
  // work on this phone.
  await scene.members.tell('updating');
}

async function makeGroup({ networkStore }: Phone, name: string) {
  const { groupStore, deviceStore } = networkStore.networkActive!;
  // The group exists once the draft is created. The lamps have to be chosen before that, as the
  // draft's selection becomes its members.
  const { draft } = groupStore.createGroup('group', { name });
  draft.selection.choose(deviceStore.realDevices.slice(0, 2));
  await draft.create();
}

/**
 * What take resolves to, derived from openShared so that it follows any change there.
 */
type Sharer = Awaited<ReturnType<Awaited<ReturnType<typeof openShared>>['take']>>;

async function uploadOver({ network, entry }: Sharer) {
  // Gives the phone something of its own to upload. Tests that need a further change later use 6,
  // because 5 again would be no change.
  await network.change({ defaultRelayCount: 5 });
  // The first time only tells that there is something newer.
  for (let times = 0; times < 2; times += 1) await entry.update();
  expect(entry.cloudState).toBe('synced');
}

/** Ann has told the devices something new, of which Cem knows, and Ben has uploaded over it what he knew from before. */
async function openOverwritten() {
  const bench = await openShared();
  const { take, hardware } = bench;
  // The first phone tells the devices about the default room and uploads that. Ben's take then
  // downloads it, so this is the state he knows.
  const first = await take('');
  await tellDevices(first, hardware);
  await first.entry.update();
  await take('Ben');
  const ann = await take('');
  // Now the devices are told something else, and Cem's take downloads it. Ben has seen none of
  // this when he uploads, so the cloud ends up with the former state while the switch and the lamp
  // hold the newer one.
  await tellDevices(ann, hardware, true);
  await ann.entry.update();
  await take('Cem');
  await uploadOver(await take('Ben'));
  return bench;
}

const groupsOf = ({ networkStore }: Phone) =>
  networkStore.networkActive!.groupStore.listData.map(({ name }) => name);

test('what one phone has changed comes to the other without a question, and both are in step', async () => {
  const { take, restart } = await openShared();
  const ben = await take('Ben');
  await makeGroup(ben, 'Reading');
  // Making the group is enough for the phone to see itself ahead of the cloud; nothing has been
  // sent yet.
  expect(ben.entry.cloudState).toBe('updated-locally');
  await ben.entry.update();

  const ann = await take('');
  expect(ann.entry.cloudState).toBe('updated-remotely');
  // Nothing has changed on this phone since its last copy, so a download without an argument goes
  // through and nobody is asked.
  await ann.entry.download();
  // The lamps are told of the group anew, and somebody shares the home with a third phone.
  const { groupStore } = ann.networkStore.networkActive!;
  // The downloaded group still has to reach the lamps from this phone. The test waits for that, to
  // show below that telling them doesn't count as a change of the home.
  await when(() => !groupStore.listData[0]!.members.areOpen, { timeout: 60_000 });
  await ann.networkStore.networkActive!.onPressShare();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(ann.entry.cloudState).toBe('synced');
  // After a restart the state comes from what the phone has stored, so this checks that the stored
  // record also counts as in step.
  const later = await restart();
  expect((await lookUp(later.cloudStore)).cloudState).toBe('synced');

  const again = await take('Ben');
  expect(again.entry.cloudState).toBe('synced');
  await again.network.groupStore.listData[0]!.onPressDeleteGroup();
  await again.entry.update();
  const last = await take('');
  await last.entry.download();
  // A deletion has to travel like an addition: the phone that still had the group must drop it and
  // not offer it back as its own.
  expect([groupsOf(last), last.entry.cloudState]).toEqual([[], 'synced']);
});

test('what one phone has told a switch and the lamps of a scene, the other one asks for no more', async () => {
  const { take, hardware } = await openShared();
  await take('Ben');
  const ann = await take('');
  await tellDevices(ann, hardware);
  await ann.entry.update();
  const ben = await take('Ben');
  await ben.entry.download();
  const button = buttonOf(ben);
  // What the switch holds equals what it should hold, so Ben's phone has no reason to configure it
  // again although it never spoke to the switch itself.
  expect(button).toMatchObject({ held: button.target, hasChanges: false });
  expect(sceneOf(ben).scene.members.openWork).toBeUndefined();
  expect(ben.entry.cloudState).toBe('synced');
});

test('where one phone has uploaded over what the other has told its devices, both know that it is open', async () => {
  const { take } = await openOverwritten();
  const again = await take('');
  await again.entry.download();
  // Ann's phone takes over Ben's older settings but remembers that the devices were told something
  // else, so both the button and the scene are open again.
  expect(openWorkOf(again)).toEqual([true, 'updating']);
  // Knowing that the work is open is more than the cloud copy says. The phone therefore has
  // something to upload, and Ben learns of it through that upload.
  expect(again.entry.cloudState).toBe('updated-locally');
  await again.entry.update();
  const last = await take('Ben');
  await last.entry.download();
  expect(openWorkOf(last)).toEqual([true, 'updating']);
  expect(last.entry.cloudState).toBe('synced');
});

test.each(['home', 'switch'])(
  'a phone that could not read its record of the %s vouches for nothing that it knew before',
  async (damaged) => {
    // In the overwritten home, Cem still knows what Ann told the devices last, whereas the cloud
    // has Ben's older state.
    const { take, network } = await openOverwritten();
    const again = await take('');
    const { UUID } = buttonOf(again).device.node;
    const key = damaged === 'home' ? dbNameForNetwork(network.id) : dbNameForNode(network.id, UUID);
    // A lone brace is no complete JSON, so the record exists but can't be parsed. That is another
    // case than a record that is missing.
    mmkvService.mmkv.set(key, '{');
    await again.entry.download();
    // Makes sure that there is something to upload, whatever the download left behind.
    await again.networkStore.networkActive!.change({ defaultRelayCount: 6 });
    await again.entry.update();
    const cem = await take('Cem');
    await cem.entry.download();
    // The phone with the damaged record may not claim that the switch holds the older setting. If
    // it did, Cem would see nothing to do, although the switch was told otherwise.
    expect(buttonOf(cem).hasChanges).toBe(true);
  },
);

test('a lamp that another phone has only forgotten goes once its owner has said so', async () => {
  const { take } = await openShared();
  const ben = await take('Ben');
  const [lamp] = ben.deviceStore.realDevices;
  await ben.deviceStore.removal.forgetDevice(lamp!);
  await ben.entry.update();
  const ann = await take('');
  // The comparison names what would be lost: the lamp is in Ann's copy and missing in the cloud's,
  // and nothing contradicts.
  const comparison = { missing: [lamp!.name], clashes: [] };
  await expect(ann.entry.download()).rejects.toMatchObject({ _tag: 'CloudDuplicateError', comparison });
  // A refused download changes nothing: the two lamps and the switch are still there, and the
  // newer copy is still waiting.
  expect([ann.deviceStore.realDevices.length, ann.entry.cloudState]).toEqual([3, 'updated-remotely']);
});

test.each([
  { ofKnown: 'replaced', hasToldSince: false },
  { ofKnown: 'combined', hasToldSince: false },
  { ofKnown: 'replaced', hasToldSince: true },
  { ofKnown: 'combined', hasToldSince: true },
] as const)(
  'a phone that is asked about a forgotten lamp believes the other one in the rest, unless it has told the devices more: $ofKnown, $hasToldSince',
  async ({ ofKnown, hasToldSince }) => {
    const { take, hardware } = await openShared();
    await take('Ben');
    const ann = await take('');
    await tellDevices(ann, hardware);
    // The second lamp is forgotten, as the scene of tellDevices uses the first one and has to stay
    // comparable.
    await ann.deviceStore.removal.forgetDevice(ann.deviceStore.realDevices[1]!);
    await ann.entry.update();
    const ben = await take('Ben');
    // This comes after Ann's upload, so her copy can't know of it. Ben's phone then has to treat
    // the button and the scene as open.
    if (hasToldSince) await tellDevices(ben, hardware, true);
    await expect(ben.entry.download()).rejects.toMatchObject({ _tag: 'CloudDuplicateError' });
    await ben.entry.download(ofKnown);
    const open = hasToldSince ? [true, 'updating'] : [false, undefined];
    expect(openWorkOf(ben)).toEqual(open);
    // Taking both leaves Ben with the lamp that the cloud lacks, so he has something to upload.
    // With 'replaced' and nothing told since, he ends up with exactly the cloud's copy: no open
    // work, 'synced', and the test ends at the return.
    const isChanged = hasToldSince || ofKnown === 'combined';
    expect(ben.entry.cloudState).toBe(isChanged ? 'updated-locally' : 'synced');
    if (!isChanged) return;
    await ben.entry.update();
    const again = await take('');
    await again.entry.download();
    expect(openWorkOf(again)).toEqual(open);
  },
);

test('a schedule that cannot be read in a newer copy goes only once its owner has said so', async () => {
  const { take } = await openShared();
  const first = await take('');
  const { name } = await makeSchedule(first.network);
  await first.entry.update();
  const { network, entry, cloudStore } = await take('Ben');
  const uri = await network.prepareNetworkForUpload('newer');
  const text = await fileService.readFile(uri);
  // The hour turns from a number into a word, so this one schedule can't be read while the rest of
  // the file stays intact.
  await fileService.writeFile(uri, text.replace('"hour":22', '"hour":"ten"'));
  const { networks } = cloudStore.ctx.meshCloudService;
  // Uploads the altered file through the service itself, because entry.update would prepare a
  // fresh file without the damage.
  await run(networks.updateNetwork(entry.cloudNetworkId, { name: network.name, uri }));
  const ann = await take('');
  const comparison = { missing: [name], clashes: [] };
  await expect(ann.entry.download()).rejects.toMatchObject({ _tag: 'CloudDuplicateError', comparison });
});

test('favourites that another phone has never had go only once their owner has said so', async () => {
  const { take } = await openShared();
  await take('Ben');
  const ann = await take('');
  await ann.deviceStore.realDevices[0]!.setFavorite(true);
  await ann.entry.update();
  // Ben has not downloaded since the favourite was set, so his upload puts a copy without it over
  // Ann's.
  await uploadOver(await take('Ben'));
  const { entry, networkStore } = await take('');
  await expect(entry.download()).rejects.toMatchObject({ _tag: 'CloudDuplicateError' });
  // With 'combined' the favourite of this phone survives, although the cloud's copy is the newer
  // one.
  await entry.download('combined');
  expect(networkStore.networkActive!.deviceStore.realDevices[0]!.isFavorite).toBe(true);
});

test('what the other phone had from this one is asked about once the home here was replaced by a file', async () => {
  const { take } = await openShared();
  // The file is shared before the group is made, so opening it later takes the home back to a
  // state without the group.
  const file = await shareNetwork(await take(''));
  const ben = await take('Ben');
  await makeGroup(ben, 'Reading');
  await ben.entry.update();
  const ann = await take('');
  await ann.entry.download();
  await openNetworkFile(ann, file, false);
  expect(ann.entry.cloudState).toBe('updated-locally');
  await ann.entry.update();
  const comparison = { missing: ['Reading'], clashes: [] };
  // Ben made the group himself and uploaded it. Its absence in the newer copy would still delete
  // it here, so he is asked.
  const again = await take('Ben');
  await expect(again.entry.download()).rejects.toMatchObject({ _tag: 'CloudDuplicateError', comparison });
});

// In the third case Ben has changed nothing, yet a newer copy in the cloud gives 'updated-both'.
// In the fourth both phones have set the same favourite, so the contents agree and the state is
// 'synced'.
test.each([
  { state: 'synced' },
  { state: 'updated-locally', isChangedHere: true },
  { state: 'updated-both', isChangedThere: true },
  { state: 'synced', isChangedHere: true, isChangedThere: true },
])(
  'who got the home as a file learns at the login how it stands to the copy in the cloud: $state, $isChangedHere, $isChangedThere',
  async ({ state, isChangedHere, isChangedThere }) => {
    const { take, takePhone, email } = await openShared();
    const change = ({ networkStore }: Phone) =>
      networkStore.networkActive!.deviceStore.realDevices[0]!.setFavorite(true);
    const ann = await take('');
    const file = await shareNetwork(ann);
    if (isChangedThere) {
      await change(ann);
      await ann.entry.update();
    }
    const ben = await takePhone('Ben');
    await openNetworkFile(ben, file, false);
    await when(() => ben.networkStore.networkActive!.link.isConnected, { timeout: 60_000 });
    // Gives the phone a minute with the connected home, so that whatever it does by itself is done
    // before the comparison at the login.
    await vi.advanceTimersByTimeAsync(60_000);
    if (isChangedHere) await change(ben);
    await logIn(ben.cloudStore, email);
    expect(ben.cloudStore.networkList.map(({ cloudState }) => cloudState)).toEqual([state]);
  },
);

test('what somebody gives up for a copy in the cloud, the others are asked about', async () => {
  const { take } = await openShared();
  await take('Ben');
  const first = await take('');
  await makeGroup(first, 'Reading');
  await first.entry.update();
  await take('Cem');
  // Ben never saw the group, so his upload removes it from the cloud while Ann and Cem still have
  // it.
  await uploadOver(await take('Ben'));
  const ann = await take('');
  // Ann gives the group up knowingly. Her next upload must not pass this on as if Cem had agreed,
  // too.
  await ann.entry.download('replaced');
  await ann.networkStore.networkActive!.change({ defaultRelayCount: 6 });
  await ann.entry.update();
  const cem = await take('Cem');
  const comparison = { missing: ['Reading'], clashes: [] };
  await expect(cem.entry.download()).rejects.toMatchObject({ _tag: 'CloudDuplicateError', comparison });
});

/** Ways in which a file can lack something of the copies that went into it. */
const flaws: Record<string, (bench: Awaited<ReturnType<typeof openShared>>) => Promise<string>> = {
  'a group in it cannot be read': async ({ take }) => {
    const file = await shareNetwork(await take(''));
    const text = await fileService.readFile(file);
    // The group loses its known type and its name, so the reader can't make a group of it.
    await fileService.writeFile(file, text.replace('"type":"group","name":"Reading"', '"type":"?"'));
    return file;
  },
  'the phone that shared it had lost a lamp': async ({ take, network }) => {
    const { nodes } = (await take('')).deviceStore;
    // The record of the node goes straight from the storage, past the stores. The phone finds the
    // lamp missing when it is taken again.
    mmkvService.mmkv.delete(dbNameForNode(network.id, nodes[0]!.UUID));
    return shareNetwork(await take(''));
  },
  'that phone had saved its home without the lamp since': async ({ take, network }) => {
    const { nodes } = (await take('')).deviceStore;
    mmkvService.mmkv.delete(dbNameForNode(network.id, nodes[0]!.UUID));
    // After this save the home's own record is written by a phone without the lamp, so the loss
    // has to be noticed in spite of a fresh save.
    await (await take('')).network.save();
    return shareNetwork(await take(''));
  },
};

test.each(Object.keys(flaws))(
  'who got the home as a file is asked before the copy in the cloud is replaced if %s',
  async (flaw) => {
    const bench = await openShared();
    const ann = await bench.take('');
    await makeGroup(ann, 'Reading');
    await ann.entry.update();
    const file = await flaws[flaw]!(bench);
    const ben = await bench.takePhone('Ben');
    await openNetworkFile(ben, file, false);
    await logIn(ben.cloudStore, bench.email);
    // In each case the file lacks something that the cloud has. The state must be one at which
    // people are asked, not one that lets the upload go ahead.
    expect(ben.cloudStore.networkList.map(({ cloudState }) => cloudState)).toEqual(['updated-both']);
  },
);

test('what the phone cannot read of a copy stays in the cloud until somebody gives it up', async () => {
  const { take, takePhone, email } = await openShared();
  const ann = await take('');
  await makeGroup(ann, 'Reading');
  // A later version may know other kinds.
  vi.spyOn(fileService, 'writeFile').mockImplementationOnce((path, text) =>
    fileService.writeFile(path, text.replace('"type":"group","name":"Reading"', '"type":"?"')),
  );
  // The replacement above holds for one write, which is the one of this upload. Its inner call
  // already reaches the real writeFile.
  await ann.entry.update();
  const { cloudStore, networkStore } = await takePhone('Ben');
  await logIn(cloudStore, email);
  const entry = await lookUp(cloudStore);
  await entry.download();
  await networkStore.openNetworkById(ann.network.id);
  await networkStore.networkActive!.change({ defaultRelayCount: 5 });
  // Ben's phone changed one number, but it also left out the group that it couldn't read. An
  // upload would remove that from the cloud, hence 'updated-both'.
  expect((await lookUp(cloudStore)).cloudState).toBe('updated-both');
  await entry.update();
  expect((await lookUp(cloudStore)).cloudState).toBe('synced');
});

test('a phone that has lost a lamp gets it back from the cloud, and takes it from nobody unasked', async () => {
  const { take, network } = await openShared();
  const { nodes } = (await take('')).deviceStore;
  mmkvService.mmkv.delete(dbNameForNode(network.id, nodes[0]!.UUID));
  const { entry, networkStore } = await take('');
  expect(entry.cloudState).toBe('updated-both');
  await entry.download('replaced');
  // The lamp is back after the download, so the count equals that from before the loss.
  expect(networkStore.networkActive!.deviceStore.nodes).toHaveLength(nodes.length);
  expect((await take('')).entry.cloudState).toBe('synced');
});

/** What may keep the phone from noticing the loss before it uploads. */
const distractions: Record<string, (bench: Awaited<ReturnType<typeof openShared>>) => Promise<unknown>> = {
  'another home is open': ({ networkStore }) => networkStore.createActiveNetwork(true),
  'the last upload was never answered': ({ cloudStore }) => {
    // The cloud takes the upload but the phone sees an error, so it can't know which copy the
    // cloud has. Just one call is affected, and the next upload is answered.
    simulatedCloud.fail({ call: 'PUT /networks', does: 'lose the answer', times: 1 });
    return expect(cloudStore.networkList[0]!.update()).rejects.toMatchObject({ _tag: 'CloudNetworkError' });
  },
};

test.each(Object.keys(distractions))(
  'a lamp that the phone has lost is taken from nobody unasked, also if %s',
  async (distraction) => {
    const bench = await openShared();
    const { network, email } = bench;
    // Leaves something to upload, so that the phone has a reason to send its home after the
    // restart.
    await network.change({ defaultRelayCount: 5 });
    await distractions[distraction]!(bench);
    const { nodes } = network.deviceStore;
    mmkvService.mmkv.delete(dbNameForNode(network.id, nodes[0]!.UUID));
    // The restart makes the phone load the home from the storage, where the lamp's record is gone
    // by now.
    const { cloudStore, networkStore } = await bench.restart();
    await logIn(cloudStore, email);
    const entry = await lookUp(cloudStore);
    // If both have changed, people are asked.
    if (entry.cloudState !== 'updated-both') await entry.update();
    await entry.download('replaced');
    // The full count shows that the cloud still had the lamp, whichever way was taken above. The
    // home is loaded by its id because another one may be open.
    expect((await networkStore.loadNetwork(network.id))!.deviceStore.nodes).toHaveLength(nodes.length);
  },
);

test('two phones that have opened the same file of the former app are in step, whatever that left out', async () => {
  const bench = await openWithAccount();
  const { simulator, networkStore, cloudStore } = bench;
  const file = simulator.seedFormer({
    Kitchen: [
      { type: 'com.orvanta.24v.quendra.v2', boxConfiguration: [3, 20, 0, 1, 2] },
      'com.orvanta.wallswitch',
    ],
  });
  // The second home is the same file without modules and element for its devices, to cover what a
  // former app may have left out.
  const devices = file.devices.map(({ modules, element, ...device }) => device);
  const homes = [file, { ...file, id: v4(), networkKey: '0'.repeat(32), devices }];
  for (const home of homes) await networkStore.imports.importAndActivateNetwork(home);
  const { networks } = networkStore.list;
  for (const { id } of networks) await run(cloudStore.uploadStoredNetwork(id));
  const ben = await bench.takePhone('Ben');
  for (const home of homes) await ben.networkStore.imports.importAndActivateNetwork(home);
  await logIn(ben.cloudStore, bench.email);
  // Neither home was downloaded here. Both phones made theirs from the same file, and the results
  // have to be alike enough to be recognised as the same copy.
  expect(ben.cloudStore.networkList.map(({ cloudState }) => cloudState)).toEqual(['synced', 'synced']);
});

// The numbers are the homes not yet recognised after the login and after three more looks. Without
// large ones, three are recognised at each look: 10 - 3 = 7, then 4, 1 and 0. With three large
// ones the first look recognises none, and three homes are left at the end.
test.each([
  { large: 0, left: [7, 4, 1, 0] },
  { large: 3, left: [10, 7, 6, 3] },
])(
  'over a slow line, each look at the list of ten homes recognises some more copies, whatever is too large: $large',
  async ({ large, left }) => {
    const bench = await openWithAccount();
    const file = bench.simulator.seedFormer({ Kitchen: [LAMP] });
    const homes = Array.from({ length: 10 }, (_, index) => ({
      ...file,
      id: v4(),
      networkKey: String(index).repeat(32),
    }));
    for (const home of homes) await bench.networkStore.imports.importAndActivateNetwork(home);
    for (const { id } of bench.networkStore.list.networks)
      await run(bench.cloudStore.uploadStoredNetwork(id));
    // The slow ones are the first in the list of the phone that uploaded them; the ids are the
    // cloud's, as getNetwork is called with those.
    const slow = bench.cloudStore.networkList.slice(0, large).map(({ cloudNetworkId }) => cloudNetworkId);

    const { cloudStore, networkStore } = await bench.takePhone('Ben');
    for (const home of homes) await networkStore.imports.importAndActivateNetwork(home);
    const { networks } = cloudStore.ctx.meshCloudService;
    // Kept before the spy takes its place, since the replacement ends by calling the real method.
    const getNetwork = networks.getNetwork.bind(networks);
    let transfers = 0;
    // The count goes up for each transfer and down again when it ends, also when it is
    // interrupted, so a transfer that was given up no longer slows the others.
    vi.spyOn(networks, 'getNetwork').mockImplementation((id) =>
      Effect.acquireUseRelease(
        Effect.sync(() => void transfers++),
        // All that is on its way shares the line.
        () =>
          Effect.gen(function* () {
            // Each turn waits 100 ms and takes off this transfer's share of 100. Alone, a small
            // home needs 20 turns or 2 seconds; beside another one it loses 50 a turn and needs 4
            // seconds. A large one needs 20 seconds alone.
            for (let rest = slow.includes(id) ? 20_000 : 2000; rest > 0; rest -= 100 / transfers)
              yield* Effect.sleep(100);
            return yield* getNetwork(id);
          }),
        () => Effect.sync(() => void transfers--),
      ),
    );
    const countUnknown = () =>
      cloudStore.networkList.filter(({ cloudState }) => cloudState !== 'synced').length;
    // The login looks at the list by itself, so the first count is taken before any fetch of the
    // test's own.
    await logIn(cloudStore, bench.email);
    const counts = [countUnknown()];
    for (let look = 0; look < 3; look++) {
      await run(cloudStore.fetchNetworks());
      counts.push(countUnknown());
    }
    expect(counts).toEqual(left);

    // Who uploads one of them doesn't wait for what the others have.
    const asked = vi.mocked(networks.getNetwork).mockClear();
    // The calls so far were cleared above, so what is checked next is this one update.
    await cloudStore.networkList.find(({ cloudState }) => cloudState === 'synced')!.update();
    expect(asked).not.toHaveBeenCalled();
  },
);

test('a copy whose answer was lost counts, too, when another phone has gone on with it', async () => {
  const { take } = await openShared();
  await take('Ben');
  const ann = await take('');
  await makeGroup(ann, 'Reading');
  // The copy with the group arrives in the cloud, but Ann's phone is not told so and sees a
  // failure.
  simulatedCloud.fail({ call: 'PUT /networks', does: 'lose the answer', times: 1 });
  await expect(ann.entry.update()).rejects.toMatchObject({ _tag: 'CloudNetworkError' });
  const ben = await take('Ben');
  await ben.entry.download();
  await ben.networkStore.networkActive!.groupStore.listData[0]!.onPressDeleteGroup();
  await ben.entry.update();
  const again = await take('');
  // The phone recognises that Ben's copy continues its own unanswered upload. Otherwise its group
  // would look like a change of its own, and the state would be 'updated-both'.
  expect(again.entry.cloudState).toBe('updated-remotely');
  await again.entry.download();
  expect([groupsOf(again), again.entry.cloudState]).toEqual([[], 'synced']);
});

test.each([undefined, 'replaced', 'combined'] as const)(
  'a home that somebody may be changing by now stays as it is when its copy comes: %s',
  async (ofKnown) => {
    const { take } = await openShared();
    const ben = await take('Ben');
    await makeGroup(ben, 'Reading');
    await ben.entry.update();
    const ann = await take('');
    const failure = { _tag: 'CloudDuplicateError' };
    // The second argument answers that the home may not be replaced now. The download then
    // rejects, even with 'replaced' or 'combined', where the question has already been answered.
    await expect(ann.entry.download(ofKnown, () => false)).rejects.toMatchObject(failure);
    expect([groupsOf(ann), ann.entry.cloudState]).toEqual([[], 'updated-remotely']);
  },
);

test('a phone that has the latest key of a lamp offers it to the others', async () => {
  const { take, hardware } = await openShared();
  const ben = await take('Ben');
  // The reset lamp has to be installed again, and the keys are read after that. Ben's phone is now
  // the one with the latest key.
  hardware[0]!.peripheral.reset();
  const person = installer(ben);
  await person.choose(hardware[0]!, 'Back again');
  expect(await person.start()).toBe('complete/success');
  const keys = ben.deviceStore.nodes.map(({ deviceKey }) => deviceKey);

  const ann = await take('');
  // A new name puts a newer copy into the cloud, which still has the lamp's former key.
  ann.network.draft.onChangeNetworkName('Manor');
  await ann.network.draft.onPressSaveName();
  await ann.entry.update();

  const { entry, networkStore } = await take('Ben');
  expect(entry.cloudState).toBe('updated-both');
  await entry.download('replaced');
  const { deviceStore, name } = networkStore.networkActive!;
  // Even with 'replaced' the keys of this phone stay: the name comes from the cloud, the keys from
  // here. With the former key the lamp would be out of reach.
  expect([name, deviceStore.nodes.map(({ deviceKey }) => deviceKey)]).toEqual(['Manor', keys]);
  // The kept key is something that the cloud lacks, so the phone offers it with its next upload.
  expect(entry.cloudState).toBe('updated-locally');
  await entry.update();
  const { entry: last } = await take('');
  await last.download('replaced');
  expect(last.cloudState).toBe('synced');
});
