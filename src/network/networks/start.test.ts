import { describe, expect, test, vi } from 'vitest';
import { mmkvService } from '@/core/services/MMKVService';
import { dbNameForNetwork, dbNameForNode, NETWORK_LIST_KEY } from '@/mesh/formats/storageKeys';
import { killAfter } from '@/simulator/bench/limitWrites';
import { openBench } from '@/simulator/bench/openBench';

const { mmkv } = mmkvService;
const LAMP = 'com.orvanta.led.white';

const change = (key: string, fields: object) =>
  mmkv.set(key, JSON.stringify({ ...JSON.parse(mmkv.getString(key)!), ...fields }));

const unfinishedSchedule = (groupId: string) => ({
  id: '6F1B2C3D-0000-4000-8000-000000000001',
  name: 'Evening',
  state: 'creating',
  target: {
    groupId,
    action: 1,
    start: {
      id: '6F1B2C3D-0000-4000-8000-000000000002',
      scheduleRegister: {
        year: 100,
        month: 4095,
        day: 0,
        hour: 20,
        minute: 0,
        second: 0,
        dayOfWeek: 127,
        action: 1,
        transitionTime: { resolution: 0, steps: 0 },
        sceneNumber: 0,
      },
    },
    end: null,
  },
});

test('the network that was active is open and connected', async () => {
  const { network, document } = await openBench({ devices: [LAMP, 'de.rozize.zen'] });
  expect(network.id).toBe(document!.meshUUID);
  expect(network.deviceStore.devices.map(({ type }) => type)).toEqual([LAMP, 'de.rozize.zen']);
});

test('a start that is killed at any write loses no network, no PIN and no schedule', async () => {
  const { document, restart } = await openBench({ devices: [LAMP] });
  const id = document!.meshUUID;
  const schedule = unfinishedSchedule(document!.kvo_groups[0]!.id);
  change(dbNameForNetwork(id), { kvo_schedules: [schedule] });
  // As an earlier version kept it: the start has something to write.
  change(NETWORK_LIST_KEY, { adminPin: '2580' });
  for (let writes = 0; writes < 6; writes += 1) {
    const revive = killAfter(mmkv, writes);
    await restart();
    revive();
    const { networkStore, network } = await restart();
    expect(networkStore.list.networks.map((overview) => overview.id)).toEqual([id]);
    expect(networkStore.adminStore.isAdminUser).toBe(false);
    expect(network.deviceStore.devices).toHaveLength(1);
    expect(network.scheduleStore.scheduleList.map(({ name }) => name)).toEqual(['Evening']);
  }
  // The PIN itself is no longer stored then.
  await vi.waitUntil(() => !mmkv.getString(NETWORK_LIST_KEY)!.includes('"2580"'));
});

test('a network whose new name was not listed before the app ended is listed by it once it is saved', async () => {
  const { network, restart, end } = await openBench({ devices: [LAMP] });
  const revive = killAfter(mmkv, 1, end);
  network.draft.onChangeNetworkName('Manor');
  await network.draft.onPressSaveName();
  revive();
  const { networkStore, network: again } = await restart();
  await again.save();
  expect([again.name, networkStore.list.networks[0]!.name]).toEqual(['Manor', 'Manor']);
});

test.each([
  ['cut off', (text: string) => text.slice(0, -30), ['Home']],
  ['with a wrong field', (text: string) => text.replace('"version":2', '"version":"two"'), ['Home']],
  ['that names no network', () => '{"a', []],
])('a list %s leads to the networks that it names, and is put aside', async (_, damage, names) => {
  const { networkStore: before, restart } = await openBench({ devices: [LAMP] });
  before.list.setAdminPin('a verifier');
  await before.list.save();
  const damaged = damage(mmkv.getString(NETWORK_LIST_KEY)!);
  mmkv.set(NETWORK_LIST_KEY, damaged);
  const { networkStore } = await restart();
  expect(networkStore.list.networks.map(({ name }) => name)).toEqual(names);
  expect(networkStore.networkActive?.name).toBe(names[0]);
  expect(networkStore.isFirstStart).toBe(names.length === 0);
  expect(networkStore.list.adminPin).toBe(names.length === 0 ? null : 'a verifier');
  await networkStore.createActiveNetwork();
  expect(mmkv.getString(`${NETWORK_LIST_KEY}.unreadable`)).toBe(damaged);
});

describe('a damaged record of one node', () => {
  const openDamaged = async (damage: (text: string) => string) => {
    const { document, restart } = await openBench({
      devices: [
        { type: LAMP, names: ['Shelf'] },
        { type: LAMP, names: ['Desk'] },
      ],
    });
    const key = dbNameForNode(document!.meshUUID, document!.nodes[0]!.UUID);
    const text = damage(mmkv.getString(key)!);
    mmkv.set(key, text);
    return { ...(await restart()), restart, key, text };
  };

  test.each([
    ['cut off', (text: string) => text.slice(0, 900), undefined],
    ['with a wrong field', (text: string) => text.replace('"isFavorite":false', '"isFavorite":0'), 'Shelf'],
  ])('%s costs that node only, and stays stored', async (_, damage, name) => {
    const { network, restart, key, text } = await openDamaged(damage);
    expect(network.deviceStore.devices.map((device) => device.name)).toEqual(['Desk']);
    expect(network.unreadableNodes).toMatchObject([{ name }]);
    expect(await network.save()).toBe(true);
    const again = await restart();
    expect(again.network.unreadableNodes).toHaveLength(1);
    // Once it can be read again, it belongs where it did.
    expect(again.network.groupStore.allGroup!.members.ids).toHaveLength(2);
    expect(mmkv.getString(key)).toBe(text);
  });

  test('is deleted with its network', async () => {
    const { networkStore, network, key } = await openDamaged(() => '{');
    await networkStore.forgetNetworkAndActivateNext(network.id);
    expect(networkStore.list.networks).toEqual([]);
    expect(mmkv.getString(key)).toBeUndefined();
  });
});

test.each([
  { onboardingAutoSkip: false, isFirstStart: true, rooms: undefined },
  { onboardingAutoSkip: true, isFirstStart: false, rooms: ['Kitchen'] },
])('the first start, onboarding skipped: $onboardingAutoSkip', async (expected) => {
  const { onboardingAutoSkip, isFirstStart, rooms } = expected;
  const { networkStore, restart } = await openBench({ env: { featureFlags: { onboardingAutoSkip } } });
  expect(networkStore.isFirstStart).toBe(isFirstStart);
  expect(networkStore.isLoadingAppComplete).toBe(true);
  expect(networkStore.networkActive?.groupStore.roomGroups.map(({ name }) => name)).toEqual(rooms);
  await networkStore.dismissOnboarding();
  expect((await restart()).networkStore.isFirstStart).toBe(false);
});

test.each([
  [{ onboardingAutoSkip: true, loadTestNetwork: true }, ['Motion Sensor 1']],
  [{ onboardingAutoSkip: true, loadTestNetwork: false }, []],
  [{ onboardingAutoSkip: false, loadTestNetwork: true }, undefined],
])('the first start with %j finds the devices %j', async (featureFlags, devices) => {
  const { networkStore, restart } = await openBench({ env: { featureFlags } });
  const found = () => networkStore.networkActive?.deviceStore.devices.map(({ name }) => name);
  expect(found()).toEqual(devices);
  if (!devices) return;
  const { name, id, applicationKey } = networkStore.networkActive!;
  const again = (await restart()).networkStore;
  expect(again.list.networks.map((network) => network.id)).toEqual([id]);
  expect(again.networkActive).toMatchObject({ name });
  expect(again.networkActive!.applicationKey.raw).toEqual(applicationKey.raw);
});
