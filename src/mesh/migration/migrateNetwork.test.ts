import { Effect, Result } from 'effect';
import { expect, test } from 'vitest';
import { formerHome } from '../fixtures/formerHome';
import { decodeLinvoSync, encodeLinvoJsonSync, LINVO_DB_VERSION } from '../formats/networkDocument';
import { checkVersionSupport } from './checkVersionSupport';
import { migrateNetwork } from './migrateNetwork';
import { deduplicateNames } from './uniqueNames';

const migrate = (document: unknown) => decodeLinvoSync(migrateNetwork(document, 'Group'));

const network = migrate(formerHome);
const devices = network.nodes.flatMap((node) => node.kvo_devices);
const named = (name: string) => devices.find((device) => device.name === name)!;
const targetsOf = (name: string) => named(name).modules!.map(({ target }) => target);

test('the network keeps its identity, its keys and the address of the phone', () => {
  expect(network).toMatchObject({
    meshUUID: 'E0000000-0000-4000-8000-00000000000A',
    meshName: 'Cottage',
    partial: false,
    netKeys: [{ index: 0, key: formerHome.networkKey }],
    appKeys: [{ index: 0, key: formerHome.applicationKey }],
    provisioners: [{ UUID: 'f0000000-0000-4000-8000-000000000001' }],
    kvo_network: {
      provisionerMeshAddress: '7FF0',
      platformVersion: '33',
      appVersion: null,
      defaultRelayCount: 4,
      powerManagementDefault: 'lastState',
    },
  });
  expect(() => encodeLinvoJsonSync(network)).not.toThrow();
});

test('each device that was set up is a node with its parts', () => {
  expect(network.nodes.map((node) => node.kvo_devices.map(({ name }) => name))).toEqual([
    ['Lamp'],
    ['Lamp 2'],
    ['Switch'],
    ['US switch'],
    ['Sensor'],
    ['Remote'],
    ['Pad', 'S0 Pad', 'S1 Pad'],
    ['Box', 'Port'],
  ]);
  expect(named('Lamp')).toMatchObject({ value: [900], isFavorite: true, meshAddress: 2 });
  expect(named('Port')).toMatchObject({ boxConfiguration: null, ports: [0] });
});

/** As the mesh standard writes indexes of keys. */
const inNumbers = JSON.stringify(formerHome).replace(/"(0[0-9A-F]{3}|C010)"/g, (_, digits) =>
  String(Number.parseInt(digits, 16)),
);

test.each([
  ['digits', network],
  ['numbers', migrate(JSON.parse(inNumbers))],
])('what only the library of the former app knew of a node is taken over from %s', (_, { nodes }) => {
  const node = nodes[1]!;
  expect(node.UUID).toMatch(/^[0-9A-F-]{36}$/);
  expect(node).toMatchObject({
    deviceKey: 'AA'.repeat(16),
    cid: '0059',
    networkTransmit: { count: 3, interval: 10 },
    elements: [
      {
        index: 0,
        models: [
          {
            modelId: '1000',
            bind: [16],
            subscribe: ['C010'],
            publish: { address: 'C010', index: 16, ttl: 5 },
          },
        ],
      },
    ],
  });
  // Three numbers are no value of a light with two.
  expect(node.kvo_devices[0]!.value).toEqual([0, 3000]);
});

test('buttons, channels and sensors keep what they do', () => {
  const groupId = 'B0000000-0000-4000-8000-000000000001';
  const group = { type: 'group', groupId };
  const [onSwitch] = targetsOf('Switch');
  expect(onSwitch).toEqual({
    ...group,
    tap: { type: 'on' },
    hold: { type: 'brightnessUpDown' },
    tapTap: { type: 'none' },
    tapHold: { type: 'none' },
  });
  expect(targetsOf('US switch')[0]).toMatchObject({
    hold: { type: 'brightnessUp' },
    tapHold: { type: 'temperatureUp' },
  });
  expect(targetsOf('Sensor')).toEqual([{ ...group, motion: { type: 'on' } }]);
  expect(targetsOf('Remote')[5]).toEqual({ type: 'scene', sceneId: 'C0000000-0000-4000-8000-000000000001' });
  expect(named('Remote').modules![0]!.sceneIdList).toEqual([1, 2, 3, 4]);
  expect(targetsOf('S1 Pad')).toEqual([{ type: 'self' }]);
  // A wall switch counts its second and third pair the other way round by now.
  expect(named('Switch').modules!.map(({ id, icon }) => [id, icon])).toEqual([
    [0, 'devices/button0'],
    [1, 'devices/button2'],
    [2, 'devices/button1'],
    [3, 'devices/button3'],
  ]);
});

test('the sensors of a lighting pad are parts of it', () => {
  expect(named('Pad')).toMatchObject({
    lightingPadSensor: true,
    boxConfiguration: [{ ports: [4] }, { ports: [5] }],
  });
  expect(named('S0 Pad')).toMatchObject({ type: 'de.rozize.lighting.pad.sensor', meshAddress: 64 });
  expect(named('S1 Pad')).toMatchObject({ meshAddress: 65 });
});

test('groups and rooms have names and addresses of their own', () => {
  const groups = network.kvo_groups.map((group) => ({
    name: group.name,
    type: group.type,
    first: group.multicastAddress.toString(16),
    last: group.multicastAddress4.toString(16),
    members: group.deviceEntries.length,
  }));
  expect(groups).toMatchObject([
    { name: 'KVO_Internal_All', type: 'all', first: 'c020', last: 'c023' },
    { name: 'Kitchen Group', type: 'group', first: 'c010', last: 'c01b', members: 1 },
    { name: 'Hall', type: 'group', first: 'c01c', last: 'c01f', members: 0 },
    { name: 'Kitchen', type: 'room', first: 'c012', last: 'c015', members: 1 },
    { name: '', type: 'room', first: 'c016', last: 'c019', members: devices.length - 1 },
  ]);
  expect(network.kvo_groups[1]).toMatchObject({
    icon: 'rooms/defaultroom',
    deviceEntries: [{ deviceId: named('Lamp').id, moduleId: null, status: 'completed' }],
  });
  expect(network.kvo_groups[3]!.icon).toBe('rooms/kitchen');
});

test('scenes with devices stay, and the presets are numbered after them', () => {
  expect(network.kvo_scenes.map(({ name, sceneNumber }) => [name, sceneNumber])).toEqual([
    ['Kitchen - Dinner', 7],
    ['bright', 8],
    ['dimmed', 9],
    ['night', 10],
    ['cozy', 11],
  ]);
  const status = { lightControllerValue: 0, status: 'completed' };
  expect(network.kvo_scenes[0]!.deviceSettings).toEqual({
    [named('Lamp').id]: { sceneValue: [500], ...status },
  });
  expect(network.kvo_scenes[1]!.deviceSettings[named('Lamp 2').id]!.sceneValue).toEqual([65535, 5000]);
});

test('a record that makes no network is refused', () => {
  expect(() => migrate({ ...formerHome, networkKey: 'short' })).toThrow();
  expect(() => migrate({})).toThrow();
});

test('equal names are numbered past those that exist', () => {
  const names = ['Lamp', 'Lamp ', 'Lamp 2', 'Lamp', 'lamp'].map((name) => ({ name }));
  expect(deduplicateNames(names).map(({ name }) => name)).toEqual([
    'Lamp',
    'Lamp 3',
    'Lamp 2',
    'Lamp 4',
    'lamp',
  ]);
});

test.each([
  [{}, true],
  [{ kvo_network: {} }, true],
  [{ kvo_network: { version: LINVO_DB_VERSION } }, true],
  [{ kvo_network: { version: LINVO_DB_VERSION + 1 } }, false],
])('%j can be read: %s', (document, isSupported) => {
  const support = Effect.runSync(Effect.result(checkVersionSupport(document)));
  expect(Result.isSuccess(support)).toBe(isSupported);
});
