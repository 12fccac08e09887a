/*
 * Sends stored records through decoding and encoding and compares the JSON that comes out with
 * what went in. Current records must come back unchanged, earlier ones with their defaults filled
 * in, and wrong ones must fail at the right key. The fixture of a home supplies the network and
 * the node for these cases.
 */
import { Effect } from 'effect';
import { expect, test } from 'vitest';
import { decodeAppStoreJson, encodeAppStoreJson } from '@/core/app-settings/appSettings';
import home from '../fixtures/home.json';
import { decodeInternalDbJsonSync, encodeInternalDbJsonSync } from './libraryDb';
import { decodeNetworkStoreDatabaseJson, encodeNetworkStoreDatabaseJson } from './networkList';
import { decodeNetworkDatabaseJson, encodeNetworkDatabaseJson } from './networkRecord';
import {
  decodeBackup,
  decodeBackupStore,
  decodeKvoNodeWithBackup,
  encodeBackup,
  encodeBackupStore,
  encodeKvoNodeWithBackup,
} from './nodeBackup';
import { decodeNodeDatabaseJson, encodeNodeDatabaseJson } from './nodeRecord';

/** Reads a record and writes it again. */
const through =
  <Value>(
    decode: (text: string) => Effect.Effect<Value, unknown>,
    encode: (value: Value) => Effect.Effect<string, unknown>,
  ) =>
  (record: unknown): unknown =>
    JSON.parse(Effect.runSync(Effect.flatMap(decode(JSON.stringify(record)), encode)));

const settings = through(decodeAppStoreJson, encodeAppStoreJson);
const networkList = through(decodeNetworkStoreDatabaseJson, encodeNetworkStoreDatabaseJson);
const backupIndex = through(decodeBackupStore, encodeBackupStore);

const [lamp] = home.nodes;
/**
 * The fixture's devices have no backup of their own in the type, so each gets one here, with its
 * room as its only group.
 */
const backedUp = {
  ...lamp,
  kvo_devices: lamp?.kvo_devices.map((device) => ({
    ...device,
    backup: { groups: [device.roomId], scenes: [{ id: 'film', value: [12000] }], schedules: [] },
  })),
};

// Equality works in both directions: a field that the schema doesn't know would be dropped, and a
// default would be added, and either fails the test. The network gets plain ids as its nodes
// because its record only names them.
test.each([
  ['network', through(decodeNetworkDatabaseJson, encodeNetworkDatabaseJson), { ...home, nodes: ['A', 'B'] }],
  ['node', through(decodeNodeDatabaseJson, encodeNodeDatabaseJson), lamp],
  ['node backup', through(decodeBackup, encodeBackup), { node: backedUp, name: 'Lamp', roomId: 'B' }],
  ['older node backup', through(decodeKvoNodeWithBackup, encodeKvoNodeWithBackup), backedUp],
  ['backup index', backupIndex, [{ updatedAt: '2026-03-01T12:00:00.000Z', backupId: 'A:B' }]],
])('a stored %s is written as it was read', (_, rewrite, record) => {
  expect(rewrite(record)).toEqual(record);
});

const listOf = (network: object) => ({
  version: 2,
  active: null,
  networks: [{ id: home.meshUUID, ...network, name: 'Home', isArchived: false }],
  adminPin: null,
  onboardingAppVersion: '1.0.0',
});

// The third entry is what an earlier version wrote, the fourth what must be written now. A date
// without a time comes back as midnight UTC, and a missing `updatedLocally` as false.
test.each([
  [
    'app settings',
    settings,
    { appVersion: '1.0.0', appMode: 'user' },
    { appVersion: '1.0.0', appMode: 'user', appTheme: null, deviceDetailExtended: null },
  ],
  ['network list', networkList, listOf({}), listOf({ cloudInfo: null })],
  [
    'network list with a copy in the cloud',
    networkList,
    listOf({ cloudInfo: { id: 'cloud', updateDate: '2026-03-01' } }),
    listOf({ cloudInfo: { id: 'cloud', updateDate: '2026-03-01T00:00:00.000Z', updatedLocally: false } }),
  ],
])('%s of an earlier version gets what it lacks', (_, rewrite, earlier, written) => {
  expect(rewrite(earlier)).toEqual(written);
});

// The message has to name the key, so a record that is refused for some other reason doesn't pass
// for a success.
test.each([
  ['appMode', settings, { appVersion: '1.0.0', appMode: 'guest' }],
  ['updateDate', networkList, listOf({ cloudInfo: { id: 'cloud', updateDate: 'yesterday' } })],
  ['updatedAt', backupIndex, [{ updatedAt: '2026-13-01', backupId: 'A:B' }]],
])('refuses a wrong %s', (key, rewrite, record) => {
  expect(() => rewrite(record)).toThrow(`["${key}"]`);
});

test('a text that is no JSON is a parse error that does not repeat the text', () => {
  // The text breaks off inside a device key, which an error that quotes its input would reveal.
  // `Effect.flip` makes the failure the result, so `runSync` throws if the decoding succeeds.
  const decoding = Effect.flip(decodeNodeDatabaseJson('{"deviceKey":"9D6DD0E96EB25DC1'));
  expect(Effect.runSync(decoding).message).not.toContain('9D6D');
});

test('the mesh library gets the database without the sections of the app', () => {
  const library = decodeInternalDbJsonSync(JSON.stringify({ ...home, unicastAddress: '7FFF' }));
  const [node] = library.nodes;
  // Searching the whole text also finds sections nested in nodes, such as `kvo_devices`, not just
  // those at the top.
  expect(encodeInternalDbJsonSync(library)).not.toContain('kvo_');
  expect(node?.deviceKey).toBe(lamp?.deviceKey);
});
