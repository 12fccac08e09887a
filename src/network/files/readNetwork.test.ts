/*
 * Damaged copies of two fixture documents go through the import of a bench's network store, to
 * show how much of a home survives. The first test compares the number of distinct devices, rooms,
 * groups and scenes with that of the undamaged file. The second looks at the names listed in
 * leftOut, before and after the network on the phone is replaced. The last walks the paths of each
 * fixture, spoils one place at a time and collects those without which no network comes out.
 */
import { cloneDeep, get, mapValues, set, unset } from 'lodash';
import { expect, test } from 'vitest';
import { formerHome } from '@/mesh/fixtures/formerHome';
import home from '@/mesh/fixtures/home.json';
import { openBench } from '@/simulator/bench/openBench';

/** Nobody reads these, or they can be told from the rest. */
const oddities: [string, object, Record<string, unknown>, object?][] = [
  [
    'the library of the former app',
    formerHome,
    {
      'nordic.nodes[0].networkTransmit': { count: 9, interval: 25 },
      'nordic.nodes[0].relayRetransmit': { interval: 0 },
      'nordic.nodes[0].ttl': 200,
      'nordic.nodes[0].cid': 1e300,
      'nordic.nodes[0].pid': -1,
      'nordic.nodes[0].features': { relay: 1 },
      'nordic.nodes[0].elements[0].models[0].subscribe': ['FFFF', 'C010'],
      'nordic.nodes[0].elements[0].models[0].publish.ttl': 254,
    },
  ],
  [
    'an app that writes null for nothing',
    formerHome,
    { rooms: null, nordic: null, 'groups[0].sceneList': null, 'devices[9].unicastAddress': null },
    { rooms: 1, scenes: 4 },
  ],
  [
    'somebody who has edited it long ago',
    formerHome,
    {
      provisionerAddress: 1.5,
      'devices[0].name': 7,
      'devices[0].type': null,
      'devices[1].id': null,
      'devices[2].modules': 'none',
      'groups[0].multicastAddress': 'C010',
      'groups[1].multicastAddress': 1e9,
      'groups[0].sceneList[0].sceneNumber': 1e9,
    },
  ],
  ['lamps without an address of their own', formerHome, { 'devices[0].element': null }],
  [
    'another mesh tool',
    home,
    {
      timestamp: null,
      'netKeys[1]': { index: 1, key: 'none' },
      'scenes[0].addresses[0]': '0000',
      'nodes[0].networkTransmit': { count: 4, interval: 320 },
      'nodes[0].defaultTTL': 255,
      'nodes[0].heartbeatPub': {},
      'nodes[0].features': null,
    },
  ],
  [
    'a box that lacks the address of a port in a scene',
    home,
    {
      'nodes[3].kvo_devices[1].meshAddress': null,
      [`kvo_scenes[0].deviceSettings.${home.nodes[3]!.kvo_devices[1]!.id}`]: {
        sceneValue: [1],
        lightControllerValue: 0,
        status: 'completed',
      },
    },
  ],
  [
    'a box that hung upside down',
    home,
    { 'nodes[0].kvo_devices[0].enoceanTeachedInList': [{ bottomLeft: 9 }] },
  ],
  [
    'somebody who has edited it',
    home,
    {
      meshName: 'Villa '.repeat(20_000),
      'kvo_groups[1].name': 'Hall\n\u202Ellah',
      'kvo_groups[1].multicastAddress': 0,
      'kvo_groups[2].multicastAddress': 0,
      'kvo_scenes[0].color': 'grey, or so',
      'kvo_scenes[0].sceneNumber': 0,
      'kvo_scenes[1].lightPreset.hue': 'red',
      'nodes[1].UUID': 'mine',
      'nodes[4].elements': null,
      'nodes[0].kvo_devices[0].id': home.nodes[1]!.kvo_devices[0]!.id,
      'nodes[2].kvo_devices[0].id': null,
      'nodes[3].kvo_devices[0].id': '__proto__',
    },
  ],
];

// The undamaged file sets the expected counts, and rest replaces those that the damage may change.
// With rooms and sceneList set to null, for instance, 1 room and 4 scenes are expected, while
// devices and groups must still match the intact file.
test.each(oddities)('a home opens with what it has from %s', async (_, file, changes, rest) => {
  const count = async (document: unknown) => {
    const { networkStore, restart } = await openBench();
    await networkStore.imports.importAndActivateNetwork(document);
    expect(networkStore.imports.importStatus).toEqual({ type: 'idle' });
    // From here on the checks look at the network that restart returns, not at the one the import
    // has activated.
    const { network } = await restart();
    expect(await network.saveWithNodes()).toBe(true);
    const { devices, realDevices } = network.deviceStore;
    const lamp = realDevices[0]!;
    expect(lamp.deviceMeshAddress.asNumber).toBe(lamp.node.meshAddress.asNumber);
    expect(realDevices.filter(({ place }) => !place.deviceRoom)).toEqual([]);
    for (const { color } of network.sceneStore.scenes) expect(color).toMatch(/^#/);
    const { groupStore, sceneStore } = network;
    // Both limits of a name show here: the meshName of 120,000 characters has to come out with at
    // most 100, and the line break and the turning character in the name of a group have to be
    // gone.
    for (const { name } of [network, ...devices, ...groupStore.groups])
      expect(name).toMatch(/^[^\n\u202E]{0,100}$/);
    const lists = {
      devices,
      rooms: groupStore.roomGroups,
      groups: groupStore.listData,
      scenes: sceneStore.scenes,
    };
    // Counting distinct ids rather than items means that two devices left with the same id lower
    // the result and fail the comparison.
    return mapValues(lists, (list) => new Set(list.map(({ id }) => id)).size);
  };
  // The rows share their fixtures and set changes its argument, so the damage goes into a copy.
  const changed = cloneDeep(file);
  for (const [path, value] of Object.entries(changes)) set(changed, path, value);
  expect(await count(changed)).toEqual({ ...(await count(file)), ...rest });
});

test('what nobody can read is named, unless the phone has it from before', async () => {
  const { networkStore } = await openBench();
  const { imports } = networkStore;
  // This import has to come first: it shows that an intact file leaves nothing out, and it puts
  // the network on the phone, so that the next import ends as a duplicate.
  await imports.importAndActivateNetwork(home);
  expect(imports.leftOut).toEqual([]);
  const broken = cloneDeep(home);
  const [lamp, , , box] = home.nodes;
  set(broken, 'nodes[0].unicastAddress', 'here');
  set(broken, 'nodes[3].kvo_devices[1].id', null);
  set(broken, 'kvo_groups[0].id', null);
  set(broken, 'kvo_groups[1].id', 7);
  set(broken, 'kvo_scenes[0].id', null);
  set(broken, 'kvo_scenes[0].name', null);
  await imports.importNetwork(broken);
  // Five things are spoilt, so five names are expected. Two are empty: the scene has lost its name
  // above, and a group of type 'all' is noted without one.
  const lost = [lamp!.kvo_devices[0]!.name, box!.kvo_devices[1]!.name, home.kvo_groups[1]!.name, '', ''];
  expect(imports.leftOut.map(({ name }) => name).sort()).toEqual(lost.sort());
  const status = imports.importStatus;
  // Throwing here also narrows the type, without which status.network couldn't be read below.
  if (status.type !== 'error' || status.reason !== 'duplicate') throw new Error('The phone has this network');
  await imports.replaceNetworkById(home.meshUUID, status.network, true);
  expect(imports.leftOut).not.toContainEqual(expect.objectContaining({ name: lamp!.kvo_devices[0]!.name }));
});

/**
 * Yields a parent before what it holds, and goes into arrays by index: { a: [5] } gives ['a'] and
 * then ['a', '0'].
 */
function* pathsIn(value: unknown, path: string[] = []): Generator<string[]> {
  if (typeof value !== 'object' || value === null) return;
  for (const [key, item] of Object.entries(value)) {
    yield [...path, key];
    yield* pathsIn(item, [...path, key]);
  }
}

test.each([
  ['the former app', formerHome, ['id', 'networkKey', 'applicationKey']],
  [
    'this app',
    home,
    ['meshUUID', 'netKeys', 'netKeys.*', 'netKeys.*.key', 'appKeys', 'appKeys.*', 'appKeys.*.key', 'nodes'],
  ],
])('a file of %s may lack everything but who the network is', async (_, file, essentials) => {
  const { networkStore } = await openBench();
  const refused = new Set<string>();
  const tried = new Set<string>();
  for (const path of pathsIn(file)) {
    // Indices and ids of 36 characters become '*', so netKeys.0.key and netKeys.1.key are one
    // place, netKeys.*.key, and are tried once.
    const place = path.join('.').replace(/\b(?:\d+|[0-9a-f-]{36})\b/gi, '*');
    // A null is passed over before its place is marked as tried, so a later item that has a value
    // there still gets its turn.
    if (tried.has(place) || get(file, path) === null) continue;
    tried.add(place);
    const document = cloneDeep(file);
    // The damage rotates with the number of places tried: null for the first, 0.5 for the second,
    // removal for the third, null again for the fourth.
    if (tried.size % 3 === 0) unset(document, path);
    else set(document, path, tried.size % 3 === 1 ? null : 0.5);
    // The rounds share one store and import the same network, which would be a duplicate if an
    // earlier one were still listed.
    networkStore.list.setNetworks([]);
    const network = await networkStore.imports.importNetwork(document);
    network?.dispose();
    // Without this section it is a file of the former app.
    if (!network && place !== 'kvo_network') refused.add(place);
  }
  // The comparison is exact both ways: it fails if another field becomes essential, and also if
  // one of these no longer is.
  expect([...refused].sort()).toEqual([...essentials].sort());
});
