/*
 * Tries a table of deeds on a home, once with a store that refuses to write and once with a
 * working one. With the full store each deed has to reject and leave the home as it was, both in
 * memory and after a restart. With the working one all deeds run in turn on a single home, and
 * their joint result has to outlast a restart. Both tests compare snapshots from stateOf, so a
 * change that it doesn't read goes unnoticed.
 */
import { expect, test } from 'vitest';
import { mmkvService } from '@/core/services/MMKVService';
import { iconOf } from '@/network/groups/Group';
import { openBench } from '@/simulator/bench/openBench';

type Bench = Awaited<ReturnType<typeof openBench>>;

/** With a room, a group and a scene that no device belongs to. */
async function openHome(): Promise<Bench> {
  const bench = await openBench({ devices: ['com.orvanta.led.white', 'com.orvanta.led.white'] });
  const { groupStore, sceneStore } = bench.network;
  groupStore.createSelectedRooms([{ name: 'Attic', icon: 'rooms/hall' }]);
  await groupStore.createGroup('group', { name: 'Nobody' }).draft.create();
  await sceneStore.createScene().draft.create();
  return bench;
}

/** All that a person sees of the home and can change without a device. */
const stateOf = ({ network, networkStore, deviceStore }: Bench | Awaited<ReturnType<Bench['restart']>>) => ({
  name: network.name,
  networks: networkStore.list.networks.map(({ name, isArchived }) => [name, isArchived]),
  address: network.numbers.provisionerMeshAddress.asString,
  power: network.settings.powerManagementDefault,
  devices: deviceStore.devices.map(({ name, isFavorite }) => [name, isFavorite]),
  groups: network.groupStore.groups.map(({ name, iconType, isFavorite, members }) => [
    name,
    iconType,
    isFavorite,
    members.count,
  ]),
  scenes: network.sceneStore.listData.map(({ name, icon, isFavorite }) => [name, icon, isFavorite]),
  colors: network.presetStore.colorPresetsHexList,
  forgotten: network.record.forgottenDevices?.length ?? 0,
});

const firstRoom = ({ network }: Bench) => network.groupStore.defaultRoom!;
const firstScene = ({ network }: Bench) => network.sceneStore.listData[0]!;

/**
 * Each deed has to return the promise of its last step, or the test could not see it reject. The
 * order matters too: the second test runs them from top to bottom on the same home, so a deed
 * finds what those before it have left.
 */
const deeds: Record<string, (bench: Bench) => Promise<void>> = {
  'renames a room': (bench) => {
    // The draft takes the new name and icon; the promise that matters is the one from saving.
    const { draft } = firstRoom(bench);
    draft.onChangeName('Hall');
    draft.onChangeIcon(iconOf('rooms/hall'));
    return draft.onPressSave();
  },
  'stars a room': (bench) => firstRoom(bench).setFavorite(true),
  'renames a preset': (bench) => {
    const { draft } = firstScene(bench);
    draft.onChangeSceneName('Reading');
    draft.onChangeIcon('ui/book');
    return draft.onPressSave();
  },
  'stars a scene': (bench) => firstScene(bench).setFavorite(true),
  'makes a group': ({ network, deviceStore }) => {
    const { draft } = network.groupStore.createGroup();
    draft.selection.choose(deviceStore.realDevices);
    return draft.create();
  },
  'makes a scene': ({ network, deviceStore }) => {
    const { draft } = network.sceneStore.createScene();
    draft.selection.choose(deviceStore.realDevices);
    return draft.create();
  },
  'renames a device': ({ deviceStore }) => {
    const { draft } = deviceStore.devices[0]!;
    draft.onChangeDeviceName('Shelf');
    return draft.onPressSave();
  },
  'stars a device': ({ deviceStore }) => deviceStore.devices[0]!.setFavorite(true),
  'keeps a colour': ({ network }) => network.presetStore.addColorPreset('#FF0000'),
  'renames the network': ({ network }) => {
    network.draft.onChangeNetworkName('Cabin');
    return network.draft.onPressSaveName();
  },
  'archives the network': ({ network, networkStore }) =>
    networkStore.list.archiveNetworkById(network.id, true),
  'changes the address of the phone': ({ network }) => network.numbers.changeProvisionerAddress(),
  'deletes an empty room': ({ network }) => network.groupStore.roomGroups[1]!.onPressDeleteRoom(),
  'deletes an empty group': ({ network }) => network.groupStore.listData[0]!.onPressDeleteGroup(),
  'deletes an empty scene': ({ network }) => network.sceneStore.basicScenes[0]!.onPressDelete(),
  'forgets a lamp': ({ deviceStore }) => deviceStore.removal.forgetDevice(deviceStore.realDevices[1]!),
  'shares the network': ({ network }) => network.onPressShare(),
  'chooses what lamps do after a power cut': ({ network }) =>
    network.settings.setPowerManagementDefault('turnOff'),
};

test.each(Object.keys(deeds))('who %s hears of a full phone, and finds all as it was', async (deed) => {
  const bench = await openHome();
  const { mmkv } = mmkvService;
  // Kept so that the real function can be put back afterwards.
  const { set } = mmkv;
  // Taken while the store still works, as the measure for both comparisons at the end.
  const before = stateOf(bench);
  bench.simulator.log.clear();
  // Only writing is replaced, so that what is stored already can still be read.
  mmkv.set = () => {
    throw new Error('The store is full');
  };
  // The message differs from the one thrown above: a deed that merely lets the store's own error
  // through fails here. The real function returns whether or not the expectation holds, because
  // the restart below and the tests that follow use the same store.
  await expect(deeds[deed]!(bench))
    .rejects.toThrow('Not stored')
    .finally(() => Object.assign(mmkv, { set }));
  // The first comparison finds changes that were not taken back in memory, the second finds those
  // that reached the store halfway.
  expect(stateOf(bench)).toEqual(before);
  expect(stateOf(await bench.restart())).toEqual(before);
});

test('with room again, the same press does it', async () => {
  const bench = await openHome();
  for (const deed of Object.values(deeds)) await deed(bench);
  const after = stateOf(bench);
  // Of two lamps one has been forgotten, so a single entry is left. Renaming and starring both
  // took the first device, which is why it shows both.
  expect(after).toMatchObject({ name: 'Cabin', power: 'turnOff', devices: [['Shelf', true]] });
  expect(stateOf(await bench.restart())).toEqual(after);
});
