/*
 * Tests how backups are written, read back, cleaned and matched with devices, on a key-value store
 * that is emptied before each test. A backup takes two writes, its entry and then the index, and
 * it counts only when the index names it. Many tests therefore ask twice: the store at hand, which
 * answers from memory, and a newly opened one, which knows only what was stored.
 */
import { Option } from 'effect';
import { beforeEach, expect, test, vi } from 'vitest';
import { runSyncSafe } from '@/core/runtime/linvoRuntime';
import { openKeyValueStore } from '@/platform/keyValueStore';
import home from '../fixtures/home.json';
import { decodeLinvoSync } from '../formats/networkDocument';
import type { KvoNodeWithBackupJson } from '../formats/nodeBackup';
import { BACKUP_DB_NAME, BackupStore } from './BackupStore';
import { findMatchingDeviceInBackup } from './findMatchingDeviceInBackup';

const mmkv = openKeyValueStore('backups');
const [record] = decodeLinvoSync(home).nodes;
const memberships = { groups: ['kitchen'], scenes: [{ id: 'film', value: [12000] }], schedules: [] };
const lamp: KvoNodeWithBackupJson = {
  ...record!,
  kvo_devices: record!.kvo_devices.map((device) => ({ ...device, backup: memberships })),
};

/** The store of an app that has just started. */
function openStore() {
  // Each call reads the index from the same storage, which stands for a restart. Before init the
  // store knows no backups, whatever the storage holds.
  const store = new BackupStore({ mmkvService: { mmkv } });
  runSyncSafe(store.init());
  return store;
}

beforeEach(() => mmkv.clearAll());

test('a backup outlives the app until it is deleted', () => {
  const written = openStore().addBackup('A', lamp, 'HOME', 'Lamp', 'ROOM');
  expect(mmkv.getString('mirelo_node_backup:HOME:A')).toBeDefined();
  const store = openStore();
  expect(store.getBackup('A', 'HOME')).toEqual(Option.some(written));
  expect(store.getBackup('A', 'OTHER')).toEqual(Option.none());
  store.deleteBackup('A', 'HOME');
  expect(openStore().hasBackup('A', 'HOME')).toBe(false);
  expect(mmkv.getString('mirelo_node_backup:HOME:A')).toBeUndefined();
});

test('only the backups of nodes that are gone are cleaned, and only in their network', async () => {
  const store = openStore();
  for (const [network, node] of [
    ['HOME', 'A'],
    ['HOME', 'B'],
    ['HOME2', 'C'],
  ] as const)
    store.addBackup(node, lamp, network);
  // Deleting writes the shortened index before it removes the entry. With that write refused, B
  // keeps both its entry and its place in the index, and cleanBackups still resolves.
  const refusal = vi.spyOn(mmkv, 'set').mockImplementation(() => {
    throw new Error('full');
  });
  // A network is opened by a full phone, too.
  await store.cleanBackups('HOME', ['A']);
  refusal.mockRestore();
  expect(store.hasBackup('B', 'HOME')).toBe(true);
  await store.cleanBackups('HOME', ['A']);
  const ids = JSON.parse(mmkv.getString(BACKUP_DB_NAME)!).map(
    ({ backupId }: { backupId: string }) => backupId,
  );
  // HOME2 begins with HOME, but ids are compared with the colon included: 'HOME2:C' doesn't start
  // with 'HOME:', so C stays.
  expect(ids).toEqual(['HOME:A', 'HOME2:C']);
});

test.each([
  ['without a name', { ...lamp, kvo_devices: [] }, 'name must be set'],
  ['that does not fit its format', { ...lamp, unicastAddress: '0000' }, 'unicastAddress'],
])('a backup %s is no backup: the caller learns it', (_, node, reason) => {
  const store = openStore();
  expect(() => store.addBackup('A', node, 'HOME')).toThrow(reason);
  expect([store.hasBackup('A', 'HOME'), openStore().hasBackup('A', 'HOME')]).toEqual([false, false]);
});

// Write 1 is the entry and write 2 the index. If the first fails, the index is never touched; if
// the second fails, an entry remains that no index names, so it doesn't count as a backup.
test.each([1, 2])('a store that fails at write %i leaves no backup that cannot be read', (failing) => {
  const store = openStore();
  // Taken before the spy replaces it, so that the writes that don't fail still reach the storage.
  const { set } = mmkv;
  let writes = 0;
  const spy = vi.spyOn(mmkv, 'set').mockImplementation((key, value) => {
    writes += 1;
    if (writes === failing) throw new Error('full');
    set(key, value);
  });
  expect(() => store.addBackup('A', lamp, 'HOME')).toThrow('full');
  spy.mockRestore();
  expect([store.hasBackup('A', 'HOME'), openStore().hasBackup('A', 'HOME')]).toEqual([false, false]);
});

test('a backup of an earlier version is the node alone', () => {
  const store = openStore();
  store.addBackup('A', lamp, 'HOME', 'Lamp', 'ROOM');
  // Replaces only the entry; the index still names it. The text doesn't decode as a backup, so it
  // is read as a bare node, and name and room come from its first device instead of 'Lamp' and
  // 'ROOM'.
  mmkv.set('mirelo_node_backup:HOME:A', JSON.stringify(lamp));
  const { name, roomId } = lamp.kvo_devices[0]!;
  expect(store.getBackup('A', 'HOME')).toEqual(Option.some({ node: lamp, name, roomId }));
});

// Kinship doesn't carry over: a dimmer may follow a motion sensor and a switch a dimmer, yet a
// switch may not follow a motion sensor. Ports must agree in order too, and null counts as no
// ports, which differs from [1].
test.each([
  ['com.orvanta.switch', [1], 'com.orvanta.switch', [1], true],
  ['com.orvanta.switch', null, 'com.orvanta.dimmer', null, true],
  ['com.orvanta.dimmer', null, 'com.orvanta.motion', null, true],
  ['com.orvanta.switch', null, 'com.orvanta.motion', null, false],
  ['com.orvanta.remote.v2', null, 'com.orvanta.remote', null, true],
  ['com.orvanta.switch', [1, 2], 'com.orvanta.switch', [2, 1], false],
  ['com.orvanta.switch', [1], 'com.orvanta.switch', null, false],
])('%s on %j takes over from %s on %j: %s', (type, ports, formerType, formerPorts, isMatch) => {
  const former = { ...lamp.kvo_devices[0]!, type: formerType, ports: formerPorts };
  // No id is passed, so type and ports decide the match.
  const found = findMatchingDeviceInBackup({ type, ports }, { ...lamp, kvo_devices: [former] });
  expect(found).toBe(isMatch ? former : null);
});
