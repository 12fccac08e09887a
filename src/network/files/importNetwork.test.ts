/*
 * Drives network imports from end to end on simulated phones, lamps and cloud. Most cases open a
 * bench, put a file or a set-up link in front of the import code, then check the status it reports
 * and what storage holds. A restart before the last checks makes them read what was written and
 * not objects still in memory. File and network helpers at the top are shared, so a test writes
 * the common file path before it reads it. Later groups cover duplicates, refused look-alikes, the
 * address a phone sends from, and downloads.
 */
import { describe, expect, test, vi } from 'vitest';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { fileService } from '@/core/services/FilesService';
import { mmkvService } from '@/core/services/MMKVService';
import { formerHome } from '@/mesh/fixtures/formerHome';
import home from '@/mesh/fixtures/home.json';
import { encodeLinvoJsonSync, LINVO_DB_VERSION, type NetworkDocument } from '@/mesh/formats/networkDocument';
import { recordsOfNetwork } from '@/mesh/formats/recordsOfNetwork';
import { installer } from '@/simulator/bench/installer';
import { limitRoom } from '@/simulator/bench/limitWrites';
import { openNetworkFile, shareNetwork } from '@/simulator/bench/networkFile';
import { openBench } from '@/simulator/bench/openBench';
import { simulatedCloud } from '@/simulator/cloud/SimulatedCloud';
import { Simulator } from '@/simulator/home/Simulator';
import { lowerProvisionerAddress } from '../auto-setup/lowerProvisionerAddress';
import type { Network } from '../networks/Network';

const { mmkv } = mmkvService;
const LAMP = 'com.orvanta.led.white';
const FILE = `${fileService.paths.DocumentDirectoryPath}/home.linvo`;

/** The network of somebody else. */
const otherNetwork = (settings: Partial<NetworkDocument['kvo_network']> = {}): NetworkDocument => {
  // A new simulator draws a network with an id of its own, so the phone takes it as unknown. The
  // given settings are spread last and win over the seeded ones.
  const network = new Simulator().seed([{ type: LAMP, names: ['Guest lamp'] }]);
  return { ...network, kvo_network: { ...network.kvo_network, ...settings } };
};

const writeFile = (network: NetworkDocument) => fileService.writeFile(FILE, encodeLinvoJsonSync(network));

/**
 * Counts the characters of the record values alone, without their keys. Only differences between
 * two such sizes are used.
 */
const sizeOf = (network: NetworkDocument): number => [...recordsOfNetwork(network).values()].join('').length;

/**
 * One record left behind is enough for true, so a false answer shows that a refused import wrote
 * none of the network's parts.
 */
const isStored = (network: NetworkDocument): boolean =>
  [...recordsOfNetwork(network).keys()].some((key) => mmkv.getString(key) !== undefined);

// `JSON.parse` rejects a leading byte order mark, so this passes only while `readFile` strips it
// before parsing.
test('a network file is imported, opened and still there after a restart', async () => {
  const { networkStore, restart } = await openBench({ devices: [LAMP] });
  const guest = otherNetwork();
  // Saved by a program that marks the order of its bytes.
  await fileService.writeFile(FILE, `\uFEFF${encodeLinvoJsonSync(guest)}`);
  await networkStore.imports.processImport(FILE);
  expect(networkStore.imports.importStatus).toEqual({ type: 'success' });
  expect(networkStore.networkActive?.id).toBe(guest.meshUUID);
  const after = await restart().catch((error) => error);
  expect(after.networkStore.list.networks).toHaveLength(2);
  expect(after.network.deviceStore.devices[0].name).toBe('Guest lamp');
});

test('a network keeps its name, though there is another one of that name', async () => {
  const { networkStore, network } = await openBench({ devices: [LAMP] });
  // Networks are told apart by `meshUUID` alone: the same name under another id adds a second
  // entry and neither replaces nor renames the first.
  await writeFile({ ...otherNetwork(), meshName: network.name });
  await networkStore.imports.processImport(FILE);
  const names = networkStore.list.networks.map(({ name }) => name);
  expect(names).toEqual([network.name, network.name]);
});

// When the format gets a new version, a file of the one before joins these.
test.each([
  [
    'the former app',
    formerHome,
    {
      devices: 11,
      rooms: ['Kitchen', ''],
      groups: ['Kitchen Group', 'Hall'],
      scenes: ['Kitchen - Dinner', 'bright', 'dimmed', 'night', 'cozy'],
      schedules: [],
      colours: [],
    },
  ],
  [
    'version 2',
    home,
    {
      devices: 21,
      rooms: ['Living room', 'Kitchen'],
      groups: ['Reading corner'],
      scenes: ['Film night', 'bright'],
      schedules: ['Weekday evenings', 'Party'],
      colours: ['#FF8800'],
    },
  ],
])('a file of %s opens with all that it holds', async (_, file, expected) => {
  const { networkStore, restart } = await openBench();
  // Plain `JSON.stringify` keeps the fixture in its own format, where `writeFile` above would
  // encode it as a current document. `readDocument` then decides by the presence of `kvo_network`
  // whether it has to be migrated first.
  await fileService.writeFile(FILE, JSON.stringify(file));
  await networkStore.imports.processImport(FILE);
  expect(networkStore.imports.importStatus).toEqual({ type: 'success' });
  const { network } = await restart();
  const { deviceStore, groupStore, sceneStore, scheduleStore, presetStore } = network;
  const namesOf = (things: readonly { name: string }[]) => things.map(({ name }) => name);
  // Names are compared in order, so a list that comes back complete but rearranged fails too. The
  // network was read anew after the restart.
  expect({
    devices: deviceStore.devices.length,
    rooms: namesOf(groupStore.roomGroups),
    groups: namesOf(groupStore.listData),
    scenes: namesOf(sceneStore.scenes),
    schedules: namesOf(scheduleStore.scheduleList),
    colours: presetStore.colorPresetsHexList,
  }).toEqual(expected);
});

// The rows stop at different points: the first in `JSON.parse`, the next two when the document is
// read or migrated, the last at the version check. That one raises the number directly after the
// opening of `kvo_network`, so it depends on `version` being encoded first there; otherwise the
// text would stay as it was and import normally.
test.each([
  ['no JSON', () => 'keys: none', { reason: 'unknown' }],
  ['no network', () => '{"kvo_network": {"version": 2}}', { reason: 'unknown' }],
  ['of neither app', () => '{}', { reason: 'unknown' }],
  [
    'of a newer app',
    (text: string) => text.replace(/(?<="kvo_network":{"version":)\d+/, String(LINVO_DB_VERSION + 1)),
    { reason: 'version', maxSupportedVersion: LINVO_DB_VERSION, foundVersion: LINVO_DB_VERSION + 1 },
  ],
])('a file that is %s changes nothing', async (_, damage, error) => {
  const { networkStore, network } = await openBench({ devices: [LAMP] });
  const guest = otherNetwork();
  await fileService.writeFile(FILE, damage(encodeLinvoJsonSync(guest)));
  await networkStore.imports.processImport(FILE);
  expect(networkStore.imports.importStatus).toMatchObject({ type: 'error', ...error });
  expect(networkStore.list.networks).toHaveLength(1);
  // `toBe` asks for the same object: a failed import must not even close and reopen the active
  // network.
  expect(networkStore.networkActive).toBe(network);
  expect(isStored(guest)).toBe(false);
});

describe('a network that the phone has already', () => {
  // Offers the phone a file with the id of its own network but other content: the first lamp
  // renamed, the second gone, a guest's lamp added. The import stops at the duplicate error, and
  // its status carries the document that a replacement needs.
  const importAgain = async () => {
    const app = await openBench({ devices: [{ type: LAMP, names: ['Old'] }, LAMP] });
    const { networkStore, document } = app;
    const { nodes, ...network } = document!;
    const [node] = nodes;
    const [device] = node!.kvo_devices;
    const renamed = { ...node!, kvo_devices: [{ ...device!, name: 'New lamp' }] };
    await writeFile({ ...network, nodes: [renamed, ...otherNetwork().nodes] });
    await networkStore.imports.processImport(FILE);
    const status = networkStore.imports.importStatus;
    if (status.type !== 'error' || status.reason !== 'duplicate') throw new Error(status.type);
    // The characters that the new version needs beyond the old network with just its first node,
    // which is mainly the added guest lamp. The test about missing room takes its limits from
    // this.
    const growth = sizeOf(status.network) - sizeOf({ ...document!, nodes: [node!] });
    return {
      ...app,
      growth,
      // Called without `keepsRest`, so what only the phone has is given up, and without `copy`, so
      // the new network is opened in any case.
      replace: () => networkStore.imports.replaceNetworkById(network.meshUUID, status.network),
    };
  };
  const namesIn = ({ network }: { network: { deviceStore: { devices: { name: string }[] } } }) =>
    network.deviceStore.devices.map(({ name }) => name);

  test('stays as it is until the user says so', async () => {
    const app = await importAgain();
    expect(namesIn(app)).toContain('Old');
    expect(namesIn(await app.restart())).toContain('Old');
  });

  test('is replaced, and nothing of it comes back', async () => {
    const { replace, network, networkStore, document, restart } = await importAgain();
    await replace();
    expect(networkStore.imports.importStatus).toEqual({ type: 'success' });
    // Work on the old object that was under way.
    await network.saveWithNodes();
    // The old object was disposed when its network was replaced. If its late save still reached
    // storage, the old name or the second lamp would turn up after this restart.
    const after = await restart();
    expect(namesIn(after)).toEqual(['New lamp', 'Guest lamp']);
    expect(after.networkStore.list.networks).toHaveLength(1);
    // The second lamp isn't in the file, so its record has no successor to overwrite it. It goes
    // only because `deleteRest` removes keys that the new records don't contain.
    expect(mmkv.getString(`node.${network.id}.${document!.nodes[1]!.UUID}`)).toBeUndefined();
  });

  test('is still there, and active, whichever part of the new one finds no room', async () => {
    const { replace, growth, network, networkStore, document, restart } = await importAgain();
    const stored = () => [...recordsOfNetwork(document!).keys()].map((key) => mmkv.getString(key));
    const before = stored();
    // With no room the first growing write fails; with half the growth some of it may fit before
    // the rest fails. Either way the old records have to read exactly as before.
    for (const room of [0, growth / 2]) {
      const lift = limitRoom(mmkv, room);
      await replace();
      lift();
      expect(networkStore.imports.importStatus).toMatchObject({ type: 'error', reason: 'unknown' });
      // Storing comes before the old network is disposed, so an error while writing leaves the
      // very same object active. Disposing first would leave the user with none.
      expect(networkStore.networkActive).toBe(network);
      expect(stored()).toEqual(before);
    }
    expect(namesIn(await restart())).toContain('Old');
  });
});

describe('a home of the former app', () => {
  // The second row imitates drawn ids: an id whose third group starts with 8 gets its second group
  // three times over and a 4 in place of the 8. `01234567-89AB-8CDE-…` becomes
  // `89AB89AB-89AB-4CDE-…`; other ids stay as they are.
  test.each([
    ['once more', (id: string) => id],
    // Earlier versions drew ids for what had none.
    ['after an earlier version', (id: string) => id.replace(/^(.{8})-(.{4})-8/, '$2$2-$2-4')],
  ])('that is read %s knows itself, and combines to what it was', async (_, idOf) => {
    const first = await openBench();
    const imported = (await first.networkStore.imports.importNetwork(formerHome))!;
    // Replacing in the whole text changes an id wherever it occurs. The same id gives the same
    // result each time, so references between devices, groups and scenes still match.
    const before = JSON.stringify(imported.asKvoJson).replace(/[0-9A-F-]{36}/g, idOf);
    const { networkStore, restart } = await openBench();
    await networkStore.imports.importAndActivateNetwork(JSON.parse(before));
    await networkStore.imports.importNetwork(formerHome);
    const status = networkStore.imports.importStatus;
    if (status.type !== 'error' || status.reason !== 'duplicate') throw new Error(status.type);
    // With changed ids, a comparison by id alone would report things as missing. Empty lists show
    // that they were recognised as the same.
    expect(status.comparison).toEqual({ missing: [], clashes: [] });
    await networkStore.imports.replaceNetworkById(status.network.meshUUID, status.network, true);
    const { deviceStore, groupStore } = (await restart()).network;
    // Combining keeps what only the phone has, so anything not recognised would now be there twice
    // and raise these counts.
    expect(deviceStore.devices).toHaveLength(imported.deviceStore.devices.length);
    expect(groupStore.groups).toHaveLength(imported.groupStore.groups.length);
  });
});

describe('a file that only claims to be the network', () => {
  const foreign = 'F'.repeat(32);

  // The last row uses only keys that the network really has, each in the other's place. It is
  // refused only if a key is compared with the one of its own kind.
  test.each([
    [
      'network key',
      ({ netKeys: [key], ...rest }: NetworkDocument) => ({ ...rest, netKeys: [{ ...key!, key: foreign }] }),
    ],
    [
      'application key',
      ({ appKeys: [key], ...rest }: NetworkDocument) => ({ ...rest, appKeys: [{ ...key!, key: foreign }] }),
    ],
    [
      'keys, changed over',
      ({ netKeys: [first], appKeys: [second], ...rest }: NetworkDocument) => ({
        ...rest,
        netKeys: [{ ...first!, key: second!.key }],
        appKeys: [{ ...second!, key: first!.key }],
      }),
    ],
  ])('with another %s is refused, also where the stored record is damaged', async (_, forge) => {
    const { networkStore, network, document } = await openBench({ devices: [LAMP] });
    const { imports } = networkStore;
    const forged = forge(document!) as NetworkDocument;
    const record = mmkv.getString(`network.${network.id}`)!;
    // The second text puts a stray 1 into the list of groups. The refusal must work from the raw
    // record then, since `refuseStranger` hands over the stored text and not a network that was
    // read.
    for (const text of [record, record.replace('"kvo_groups":[', '"kvo_groups":[1,')]) {
      mmkv.set(`network.${network.id}`, text);
      await imports.importAndActivateNetwork(forged);
      expect(imports.importStatus).toEqual({ type: 'error', reason: 'stranger', name: network.name });
      // `replaceNetworkById` can be called without an import before it, so it has to refuse by
      // itself, whether combining or not.
      for (const keepsRest of [true, false]) await imports.replaceNetworkById(network.id, forged, keepsRest);
      expect(mmkv.getString(`network.${network.id}`)).toBe(text);
      expect(networkStore.networkActive).toBe(network);
    }
  });

  test.each([true, false])(
    'takes neither the keys of devices nor makes them a demonstration: combined %s',
    async (keepsRest) => {
      const { networkStore, document, restart } = await openBench({ devices: [LAMP, LAMP] });
      const [first, second] = document!.nodes;
      // One node comes without its device key and the other with a wrong one. Both must end up
      // with the key that the phone already knew.
      const { deviceKey, ...keyless } = first!;
      await networkStore.imports.replaceNetworkById(
        document!.meshUUID,
        {
          ...document!,
          nodes: [keyless, { ...second!, deviceKey: foreign }],
          kvo_network: { ...document!.kvo_network, demoMode: true },
        },
        keepsRest,
      );
      const { network, nodes } = await restart();
      expect(nodes!.map((node) => node.deviceKey)).toEqual([deviceKey, second!.deviceKey]);
      expect(network.demoMode).toBe(false);
      // Bluetooth mesh encrypts configuration messages such as this one with the device key, so
      // the kept key is put to use here and not only compared.
      await runPromiseSafe(nodes![0]!.mesh.setProxy(true));
    },
  );
});

test.each([true, false])(
  'a phone that has missed the return of a lamp leaves it in reach of others: combined %s',
  async (keepsRest) => {
    const { takePhone, hardware, restart } = await openBench({ devices: [LAMP] });
    const file = await shareNetwork(await takePhone(''));
    await openNetworkFile(await takePhone('Ben'), file, true);
    const ann = await takePhone('');
    await ann.deviceStore.removal.resetAndDeleteDeviceAsync(ann.deviceStore.realDevices[0]!);
    const { choose, start } = installer(ann);
    await choose(hardware[0]!, 'Back again');
    expect(await start()).toBe('complete/success');
    // The second phone hasn't heard of the reset, so its file still describes the lamp as it was
    // before being set up again. Taking that over would leave the first phone with outdated data
    // for a lamp that has been provisioned anew.
    const ofBen = await shareNetwork(await takePhone('Ben'));
    await openNetworkFile(await takePhone(''), ofBen, keepsRest);
    const [lamp, ...others] = (await restart()).deviceStore.realDevices;
    expect(others).toEqual([]);
    await lamp!.output.setGenericOn();
    expect(hardware[0]!.isOn).toBe(true);
  },
);

test('a phone that claims all addresses leaves room for others', async () => {
  const { networkStore } = await openBench({ devices: [LAMP] });
  const guest = otherNetwork();
  const [creator] = guest.provisioners;
  // This is the whole range of unicast addresses, which leaves nothing free if the claim is taken
  // literally.
  const everything = [{ lowAddress: '0001', highAddress: '7FFF' }];
  const greedy = { ...creator!, allocatedUnicastRange: everything };
  const network = (await networkStore.imports.importAndActivateNetwork({
    ...guest,
    provisioners: [greedy],
  }))!;
  const { numbers } = network;
  const addresses = [numbers.provisionerMeshAddress, numbers.getNextProvisionerAddressForSharing()];
  await numbers.changeProvisionerAddress();
  addresses.push(numbers.provisionerMeshAddress);
  // Addresses are objects, which a `Set` compares by identity; as strings, equal ones fall
  // together. Three must remain: the phone's own, the one for the next share, and the one after
  // the change.
  expect(new Set(addresses.map(String)).size).toBe(3);
  // What it gives to devices is its own.
  expect(numbers.ownProvisioner.UUID).not.toBe(greedy.UUID);
});

describe('the address that the phone sends from', () => {
  const ownOf = (network: Network | null) => network!.numbers.provisionerMeshAddress.asNumber;

  test('is another one on each phone that opens the same file', async () => {
    const guest = otherNetwork({ provisionerMeshAddress: '7FFD' });
    const addresses: number[] = [];
    for (let phone = 0; phone < 3; phone += 1) {
      const { networkStore } = await openBench();
      // Without the second argument `settle` ignores the 7FFD in the file, and a new phone has no
      // earlier address to go on with, so each gets another one.
      addresses.push(ownOf(await networkStore.imports.importNetwork(guest)));
    }
    expect(new Set(addresses).size).toBe(3);
    for (const address of addresses) {
      // Neither the devices nor the phones that the creator counts are there.
      expect(address).toBeGreaterThan(0x1000);
      expect(address).toBeLessThan(0x7f00);
    }
  });

  test('is that of a document which the phone alone gets', async () => {
    const { networkStore } = await openBench();
    const guest = otherNetwork({ provisionerMeshAddress: '7FFD' });
    // The flag makes `settle` parse the document's address as hexadecimal, 7FFD being 0x7ffd. An
    // address that the mesh library already knows for the network key would still go first.
    expect(ownOf(await networkStore.imports.importNetwork(guest, true))).toBe(0x7ffd);
  });

  test('stays that of the creator who imports the file for another phone', async () => {
    const { networkStore, network, simulator } = await openBench({ devices: [LAMP] });
    await network.onPressShare();
    await networkStore.imports.processImport(simulator.phone.shareSheet.shared.at(-1)!.url);
    const status = networkStore.imports.importStatus;
    if (status.type !== 'error' || status.reason !== 'duplicate') throw new Error(status.type);
    await networkStore.imports.replaceNetworkById(network.id, status.network);
    const { record } = networkStore.networkActive!;
    // The share count is carried over only because the address stays the same; with another
    // address `settle` starts again at 0. The 1 is the share made above.
    expect(record).toMatchObject({ provisionerMeshAddress: '7FFF', shareCount: 1 });
  });

  test('is kept by the phone that has used it, and the lamps still hear it', async () => {
    const { networkStore, network, hardware, document } = await openBench({ devices: [LAMP] });
    await network.deviceStore.devices[0]!.output.setGenericOn();
    const file = { ...document!, kvo_network: { ...document!.kvo_network, shareCount: 0 } };
    // Forgetting removes the network from the list, so the next import is no duplicate and there
    // is no former record to take the address from. It can only come from what the mesh library
    // remembers for the network key.
    await networkStore.forgetNetworkAndActivateNext(network.id);
    const again = await networkStore.imports.importAndActivateNetwork(file);
    expect(again!.numbers.provisionerMeshAddress.asString).toBe('7FFF');
    again!.link.connect();
    // A new object counts from 1 again, and the lamp takes the same number for a repetition.
    await vi.advanceTimersByTimeAsync(6000);
    await expect.poll(() => again!.link.isConnected).toBe(true);
    await again!.deviceStore.devices[0]!.output.setGenericOff();
    await expect.poll(() => hardware[0]!.isOn).toBe(false);
  });
});

describe('a set-up code', () => {
  const { autoSetup } = simulatedCloud;
  const prepare = () => autoSetup.prepare(JSON.stringify(formerHome));

  // The rows vary one thing each: the scheme, a host that merely begins with the right name, the
  // port, a backslash that URL parsers treat differently, and a user name before the @ that looks
  // like the host. The last shows that the path is left to the service.
  test.each([
    ['http://setup.linvo.example/setup/1', false],
    ['https://setup.linvo.example.evil.example/setup/1', false],
    ['https://setup.linvo.example:8443/setup/1', false],
    ['https://setup.linvo.example\\@evil.example/setup/1', false],
    ['https://setup.linvo.example@evil.example/setup/1', false],
    ['setup', false],
    ['https://setup.linvo.example/anything', true],
  ])('%s: taken %s', async (text, isTaken) => {
    const { networkStore } = await openBench();
    expect(networkStore.imports.validateQrCode(text)).toBe(isTaken);
  });

  test('brings the prepared network, and each phone an address of its own', async () => {
    const link = prepare();
    // Both rounds use the same link. The service counts its downloads, and each further one lowers
    // the address by one, so the second phone gets 0x7fee. The blanks and the line break around
    // the link imitate scanned text.
    for (const address of [0x7fef, 0x7fee]) {
      const { networkStore } = await openBench();
      await networkStore.imports.processQrCode(` ${link}\n`);
      expect(networkStore.imports.downloadStatus).toEqual({ type: 'success' });
      const network = networkStore.networkActive!;
      expect(network.name).toBe('Cottage');
      expect(network.numbers.provisionerMeshAddress.asNumber).toBe(address);
      expect(network.deviceStore.devices.length).toBeGreaterThan(8);
    }
  });

  test.each([{ does: 'lose the answer' }, { does: 'hang' }] as const)(
    'is tried again after a failure: $does',
    async (fault) => {
      const { networkStore } = await openBench();
      const errorUrl = prepare();
      const mend = simulatedCloud.fail(fault);
      await networkStore.imports.processQrCode(errorUrl);
      // The fault has to end before the retry. `retryDownload` takes no link: it uses the
      // `errorUrl` kept in the failed status, which is why that is checked first.
      mend();
      expect(networkStore.imports.downloadStatus).toMatchObject({ type: 'error', errorUrl });
      await networkStore.imports.retryDownload();
      expect(networkStore.networkActive?.name).toBe('Cottage');
    },
  );

  test('that is damaged is no fault of the internet', async () => {
    const { networkStore } = await openBench();
    const reasonFor = async (link: string) => {
      await networkStore.imports.processQrCode(link);
      return networkStore.imports.downloadStatus;
    };
    // Only the end of the link is cut off, so the host still passes the check and the service
    // itself turns the code down. The hanging request below gets no answer, which must not be
    // blamed on the code.
    expect(await reasonFor(prepare().slice(0, -3))).toMatchObject({ type: 'error', reason: 'wrongCode' });
    const mend = simulatedCloud.fail({ does: 'hang' });
    expect(await reasonFor(prepare()).finally(mend)).toMatchObject({ type: 'error', reason: 'unknown' });
  });

  test('of another host gets no request, and so not the token', async () => {
    const { networkStore } = await openBench();
    const requests = vi.spyOn(simulatedCloud, 'handle');
    await networkStore.imports.processQrCode(prepare().replace('setup.linvo', 'setup.other'));
    expect(networkStore.imports.downloadStatus.type).toBe('error');
    // The spy lets calls through and only records them. None may arrive, because `downloadNetwork`
    // checks the link before it fetches anything.
    expect(requests).not.toHaveBeenCalled();
  });

  // Addresses repeat after 200 downloads: counts 0 and 200 both give 0x7fef. Count 198 is 198
  // lower, at 0x7f29, and 199 jumps up to 0x7ff0.
  test.each([
    [0, 0x7fef],
    [198, 0x7f29],
    [199, 0x7ff0],
    [200, 0x7fef],
  ])('download %i sends from %i', (count, address) => {
    // The address stands in the document twice, as a number and as upper-case hexadecimal text,
    // and both have to change together.
    expect(lowerProvisionerAddress(formerHome, count)).toMatchObject({
      provisionerAddress: address,
      nordic: { unicastAddress: address.toString(16).toUpperCase() },
    });
  });
});
