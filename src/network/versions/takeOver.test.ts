/*
 * Checks what a phone goes on with when a second document of its network arrives, and what it is
 * told beforehand. Small documents are built by helpers, then passed to takeOver, usually once
 * with keepsRest false (the file replaces what is known) and once with true (both are combined),
 * while compareWithKnown must announce the matching losses and returns. Lamps, scenes, what
 * recalls a scene, groups, favourites, boxes with several devices and names are covered in turn.
 * Expected pairs are ordered replaced first, combined second, and the helpers derive keys and
 * names from addresses and ids, so a result shows which document it came from.
 */
import { expect, test } from 'vitest';
import { v4 } from '@/core/stdlib/uuid';
import { emptyDevice } from '@/devices/model/record/emptyDevice';
import { encodeAddress } from '@/mesh/formats/addressText';
import type { KvoDeviceJson, KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import type { DeviceEntryStatus, KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { KvoNetworkJson, NetworkDocument } from '@/mesh/formats/networkDocument';
import { KvoMeshScheduleIdSchema, ScheduleId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION, SceneNumber } from '@/mesh/formats/scheduleRegister';
import { emptyNode } from '@/mesh/nodes/emptyNode';
import { emptyNetwork } from '../networks/emptyNetwork';
import { emptyScene } from '../scenes/emptyScene';
import { isGivenUp } from '../scenes/isGivenUp';
import type { NetworkComparison } from './compareNetworks';
import { compareWithKnown, takeOver } from './takeOver';

const LAMP = 'com.orvanta.led.white';

/** Where a lamp is, and since when. */
type Place = [address: number, joinedAt?: number];

/**
 * Derived from the address, so that a key betrays the place it belongs to: the text for 5, padded
 * with zeros to 32 characters, can't be mistaken for the key of 9.
 */
const keyAt = (address: number) => encodeAddress(address).padStart(32, '0');

/**
 * The address goes in twice, as text on the node and as a number on its device, and both must
 * agree. The id doubles as the name, which is why comparisons report this lamp as 'lamp'. joinedAt
 * is spread in only if given, so that cases without times add no such property.
 */
const lamp = (id: string, [address, joinedAt]: Place): NetworkDocument['nodes'][number] => {
  const node = emptyNode(id, LAMP, '', null, null);
  return {
    ...node,
    unicastAddress: encodeAddress(address),
    deviceKey: keyAt(address),
    kvo_node: { ...node.kvo_node, ...(joinedAt !== undefined && { joinedAt }) },
    kvo_devices: [{ ...emptyDevice, id, type: LAMP, icon: '', name: id, meshAddress: address }],
  };
};

/**
 * The keys of the record become the ids of the nodes. Settings are laid over those of the empty
 * network, which is how notes such as leftDevices or deletedSceneNumbers get in.
 */
const homeWith = (lamps: Record<string, Place>, settings: Partial<KvoNetworkJson> = {}): NetworkDocument => ({
  ...emptyNetwork,
  nodes: Object.entries(lamps).map(([id, place]) => lamp(id, place)),
  kvo_network: { ...emptyNetwork.kvo_network, ...settings },
});

/**
 * Maps the id of a node's first device to its address as a number. A lamp that is gone has no
 * entry, so reading it gives undefined, just what the cases expect for it.
 */
const placesIn = ({ nodes }: NetworkDocument) =>
  Object.fromEntries(
    nodes.map(({ kvo_devices: [device], unicastAddress, deviceKey }) => {
      // Address and key must come from the same joining: taking 9 from one document with the key
      // of 5 from the other would leave a lamp that can't be reached, and fails here even if the
      // address is right.
      expect(deviceKey).toBe(unicastAddress.padStart(32, '0'));
      return [device!.id, Number.parseInt(unicastAddress, 16)];
    }),
  );

/**
 * Settings that note the lamp as having left this place. Without a time, the note names an address
 * alone.
 */
const left = (...[address, joinedAt]: Place): Partial<KvoNetworkJson> => ({
  leftDevices: [{ id: 'lamp', address, ...(joinedAt !== undefined && { joinedAt }) }],
});
/**
 * The same entry under forgottenDevices. inCommonTerms reads that list with keepsRest alone, so a
 * forgotten lamp at 5 comes back when the file replaces everything, but stays away when both are
 * combined.
 */
const forgotten = (...place: Place): Partial<KvoNetworkJson> => ({
  forgottenDevices: left(...place).leftDevices,
});

/** What another phone has given out. */
const ELSEWHERE = 0x2000;

/**
 * One situation of the lamp in both documents, with the outcome for either answer.
 */
interface Case {
  known: NetworkDocument;
  file: NetworkDocument;
  /** Keys that the phone had before. */
  former?: number[];
  /** Where the lamp is with either answer; nowhere if it is gone. */
  replaced: number | undefined;
  /**
   * Differs from `replaced` where one answer alone keeps the lamp: it was forgotten here, or added
   * here since the file noted its departure.
   */
  combined: number | undefined;
  /** Whether the question says that it has left or joined anew. */
  isNamed?: boolean;
}

// Times decide first: of 10 and 20, the lamp is where it joined at 20, whichever side has it.
// Without times, 9 wins over 5 on either side, yet 5 in the file wins over ELSEWHERE here unless
// the phone already had the key for 5. A note of departure can outweigh a time: a lamp known at
// ELSEWHERE since 99 moves to 5 because the file lists ELSEWHERE as left.
test.each<[string, Case]>([
  [
    'a newer file',
    {
      known: homeWith({ lamp: [5, 10] }),
      file: homeWith({ lamp: [9, 20] }),
      replaced: 9,
      combined: 9,
      isNamed: true,
    },
  ],
  [
    'an older file',
    { known: homeWith({ lamp: [9, 20] }), file: homeWith({ lamp: [5, 10] }), replaced: 9, combined: 9 },
  ],
  [
    'a newer file without times',
    {
      known: homeWith({ lamp: [5] }),
      file: homeWith({ lamp: [9] }),
      replaced: 9,
      combined: 9,
      isNamed: true,
    },
  ],
  [
    'an older file without times',
    { known: homeWith({ lamp: [9] }), file: homeWith({ lamp: [5] }), replaced: 9, combined: 9 },
  ],
  [
    'a newer file of a phone that gives out other addresses',
    {
      known: homeWith({ lamp: [ELSEWHERE] }),
      file: homeWith({ lamp: [5] }),
      replaced: 5,
      combined: 5,
      isNamed: true,
    },
  ],
  [
    'an older file with a key that the phone had before',
    {
      known: homeWith({ lamp: [ELSEWHERE] }),
      file: homeWith({ lamp: [5] }),
      former: [5],
      replaced: ELSEWHERE,
      combined: ELSEWHERE,
    },
  ],
  [
    'a file that notes where the lamp was',
    {
      known: homeWith({ lamp: [ELSEWHERE, 99] }),
      file: homeWith({ lamp: [5, 10] }, left(ELSEWHERE)),
      replaced: 5,
      combined: 5,
      isNamed: true,
    },
  ],
  [
    'a file of a phone that has deleted the lamp',
    {
      known: homeWith({ lamp: [5, 10] }),
      file: homeWith({}, left(5, 10)),
      replaced: undefined,
      combined: undefined,
      isNamed: true,
    },
  ],
  [
    'a file of a phone with which the lamp joined anew before it was deleted',
    {
      known: homeWith({ lamp: [ELSEWHERE, 10] }),
      file: homeWith({}, left(9, 20)),
      replaced: undefined,
      combined: undefined,
      isNamed: true,
    },
  ],
  [
    'the same of an earlier version',
    {
      known: homeWith({ lamp: [5] }),
      file: homeWith({}, left(9)),
      replaced: undefined,
      combined: undefined,
      isNamed: true,
    },
  ],
  [
    'a file from before the lamp joined anew and was deleted',
    {
      known: homeWith({}, left(9, 20)),
      file: homeWith({ lamp: [ELSEWHERE, 10] }),
      replaced: undefined,
      combined: undefined,
    },
  ],
  [
    'a file of a phone that has added the deleted lamp again',
    {
      known: homeWith({}, left(5, 10)),
      file: homeWith({ lamp: [ELSEWHERE, 20] }),
      replaced: ELSEWHERE,
      combined: ELSEWHERE,
    },
  ],
  [
    'a file with the lamp that was added again here since',
    {
      known: homeWith({ lamp: [9, 20] }, left(5, 10)),
      file: homeWith({ lamp: [5, 10] }),
      replaced: 9,
      combined: 9,
    },
  ],
  [
    'a file without the lamp, which was added again here since',
    {
      known: homeWith({ lamp: [ELSEWHERE, 20] }),
      file: homeWith({}, left(9, 10)),
      replaced: undefined,
      combined: ELSEWHERE,
    },
  ],
  [
    'a file with a lamp that this phone has forgotten',
    {
      known: homeWith({}, forgotten(5, 10)),
      file: homeWith({ lamp: [5, 10] }),
      replaced: 5,
      combined: undefined,
    },
  ],
  [
    'a file with the forgotten lamp, which was added again there',
    {
      known: homeWith({}, forgotten(5, 10)),
      file: homeWith({ lamp: [ELSEWHERE, 20] }),
      replaced: ELSEWHERE,
      combined: ELSEWHERE,
    },
  ],
  [
    'a file with the lamp that came back to where it was',
    {
      known: homeWith({ lamp: [5, 20] }, left(5, 10)),
      file: homeWith({ lamp: [5, 20] }, left(5)),
      replaced: 5,
      combined: 5,
    },
  ],
  [
    'a file from before the lamp left, came back to where it was and left again',
    {
      known: homeWith({}, left(5, 20)),
      file: homeWith({ lamp: [5, 10] }),
      replaced: undefined,
      combined: undefined,
    },
  ],
  [
    'a file with a lamp that both list where it has left',
    {
      known: homeWith({ lamp: [5] }),
      file: homeWith({ lamp: [5] }, left(5)),
      replaced: undefined,
      combined: undefined,
      isNamed: true,
    },
  ],
])(
  '%s leaves the lamp where it is',
  (_, { known, file, former = [], replaced, combined, isNamed = false }) => {
    // Recognises a key only for the addresses in `former`, and only if it is the one derived from
    // that address. Nothing is being set up, so that can't sway the outcome.
    const memory = {
      hasKnownKey: (address: number, key: string) => former.includes(address) && key === keyAt(address),
      isBeingSetUp: () => false,
    };
    // The order false, true must match [replaced, combined] below.
    const answers = [false, true].map((keepsRest) => placesIn(takeOver(known, file, keepsRest, memory)).lamp);
    expect(answers).toEqual([replaced, combined]);
    const { left: leaving, returning } = compareWithKnown(known, file, memory);
    // The comparison leaves the property out when there is nothing to name, hence undefined and
    // not an empty list. A lamp is named whether it is gone or has merely joined anew.
    expect(leaving).toEqual(isNamed ? ['lamp'] : undefined);
    // Returning means that replacing brings the lamp back while combining doesn't. With 5 and
    // undefined it is named; with undefined and ELSEWHERE it isn't, since nothing comes back.
    expect(returning).toEqual(replaced && !combined ? ['lamp'] : undefined);
  },
);

// The address stays 5 on both sides, so only the time and the key tell the two joinings apart. The
// later key must win from either document, but the lamp is named only if the later joining is the
// file's.
test.each([
  [10, 20, true],
  [20, 10, false],
])(
  'a lamp that joined at %d here and at %d there, where it was, has its latest key',
  (here, there, isNamed) => {
    // Here the key is derived from the time instead of the address, so 10 and 20 give different
    // keys at the same place. placesIn would reject such a node, so the test reads deviceKey
    // itself.
    const homeSince = (since: number): NetworkDocument => {
      const { nodes, ...home } = homeWith({ lamp: [5, since] });
      return { ...home, nodes: nodes.map((node) => ({ ...node, deviceKey: keyAt(since) })) };
    };
    const [known, file] = [homeSince(here), homeSince(there)];
    const keys = [false, true].map((keepsRest) => takeOver(known, file, keepsRest).nodes[0]!.deviceKey);
    expect(keys).toEqual([keyAt(20), keyAt(20)]);
    expect(compareWithKnown(known, file).left).toEqual(isNamed ? ['lamp'] : undefined);
  },
);

/**
 * The scene has number 7, which the notes of deletion refer to, and the id 'scene', which buttons
 * refer to. The status is that of the lamp's entry; isToBeDeleted marks a deletion that is still
 * under way.
 */
const sceneWith = (status: 'completed' | 'deleting', isToBeDeleted?: boolean): NetworkDocument => ({
  ...homeWith({ lamp: [5] }),
  kvo_scenes: [
    {
      ...emptyScene,
      id: 'scene',
      name: 'Cinema',
      sceneNumber: 7,
      deviceSettings: { lamp: { sceneValue: [1], lightControllerValue: 0, status } },
      isToBeDeleted,
    },
  ],
});
const withoutScene = (settings: Partial<KvoNetworkJson> = {}) => homeWith({ lamp: [5] }, settings);
const deleted = { deletedSceneNumbers: [7] };

// A scene deleted here comes back only if the file replaces everything, and then as 'pending',
// because the lamp may have forgotten it by now. One deleted there is gone with either answer.
test.each<[string, NetworkDocument, NetworkDocument, replaced: unknown, combined: unknown]>([
  ['deleted here', withoutScene(deleted), sceneWith('completed'), 'pending', undefined],
  ['being deleted here', sceneWith('deleting', true), sceneWith('completed'), 'pending', undefined],
  ['deleted there', sceneWith('completed'), withoutScene(deleted), undefined, undefined],
  ['being deleted there', sceneWith('completed'), sceneWith('deleting', true), undefined, undefined],
  [
    'deleted here, and is being deleted there',
    withoutScene(deleted),
    sceneWith('deleting', true),
    undefined,
    undefined,
  ],
])('a scene that was %s', (_, known, file, ...expected) => {
  const answers = [false, true].map((keepsRest) => {
    const { kvo_scenes, kvo_network } = takeOver(known, file, keepsRest);
    // A scene may still be listed while lamps have yet to forget it, so being listed doesn't count
    // as being alive.
    const alive = kvo_scenes.filter((scene) => !isGivenUp(scene, kvo_network.deletedSceneNumbers));
    // Number 7 is either in use or noted as deleted, not both: withNotes takes the numbers of the
    // remaining scenes out of the deleted ones. If the note stayed beside a scene that came back,
    // the next comparison could take it for deleted again.
    expect(kvo_network.deletedSceneNumbers).toEqual(alive.length > 0 ? [] : [7]);
    return alive[0]?.deviceSettings.lamp?.status;
  });
  expect(answers).toEqual(expected);
  const [replaced, combined] = expected;
  expect(compareWithKnown(known, file).returning).toEqual(replaced && !combined ? ['Cinema'] : undefined);
});

const TIME = { year: 100, month: 4095, day: 0, hour: 7, minute: 0, second: 0, dayOfWeek: 127 };
const transitionTime = { resolution: 0, steps: 0 } as const;
const sceneNumber = SceneNumber.make(7);

/** The button of the lamp recalls the scene, or nothing yet. A schedule recalls it as well. */
const withButton = (home: NetworkDocument, isInUse: boolean): NetworkDocument => {
  // The button refers to the scene by id and the schedule below by number, so they are cleared in
  // different ways: withoutLostTargets looks for the missing id, and withoutScenes marks schedules
  // with a deleted number.
  const button: KvoDeviceModuleJson = {
    id: 0,
    icon: '',
    target: isInUse ? { type: 'scene', sceneId: 'scene' } : null,
    current: null,
    sceneIdList: null,
    publishRetransmitCount: null,
    publishRetransmitIntervalSteps: null,
  };
  const register = { ...TIME, action: SCHEDULE_ACTION.SCENE_RECALL, transitionTime, sceneNumber };
  const start = { id: KvoMeshScheduleIdSchema.make(v4()), scheduleRegister: register };
  const schedule = { id: ScheduleId.make(v4()), name: 'Morning', target: { sceneNumber, start } };
  return {
    ...home,
    nodes: home.nodes.map((node) => ({
      ...node,
      kvo_devices: node.kvo_devices.map((device) => ({ ...device, modules: [button] })),
    })),
    kvo_schedules: isInUse ? [schedule] : [],
  };
};

/**
 * As the comparison words them: the schedule by its name, the button as device and scene. The
 * order counts, as lists are compared item by item.
 */
const users = ['Morning', 'lamp → Cinema'];

// If the scene was deleted there, its users are listed as missing and again as ending, since
// combining can't save them; the scene itself is not named. If it is being deleted here, its users
// are left out, as whoever deleted it already knows. If it was deleted here and the file still has
// it, scene and users are named together as returning.
test.each<[string, NetworkDocument, NetworkDocument, NetworkComparison, staysCombined: boolean]>([
  [
    'here is named, and stays',
    withButton(sceneWith('completed'), true),
    withButton(sceneWith('completed'), false),
    { missing: users, clashes: [] },
    true,
  ],
  [
    'here is named, and goes, if the scene was deleted there',
    withButton(sceneWith('completed'), true),
    withButton(withoutScene(deleted), false),
    { missing: users, ending: users, clashes: [] },
    false,
  ],
  [
    'here is named, and goes, if the scene is being deleted there',
    withButton(sceneWith('completed'), true),
    withButton(sceneWith('deleting', true), false),
    { missing: users, ending: users, clashes: [] },
    false,
  ],
  [
    'here is not named if the scene is being deleted here',
    withButton(sceneWith('deleting', true), true),
    withButton(withoutScene(), false),
    { missing: [], clashes: [] },
    false,
  ],
  [
    'there is named with the scene if that was deleted here',
    withButton(withoutScene(deleted), false),
    withButton(sceneWith('completed'), true),
    { missing: [], returning: ['Cinema', ...users], clashes: [] },
    false,
  ],
])('what recalls a scene %s', (_, known, file, comparison, staysCombined) => {
  expect(compareWithKnown(known, file)).toEqual(comparison);
  const { kvo_schedules, nodes } = takeOver(known, file, true);
  // A schedule whose scene is gone stays in the list with the state 'deleting', so the length of
  // the list would prove nothing.
  const isPlanned = kvo_schedules.some(({ state }) => state !== 'deleting');
  const [button] = nodes[0]!.kvo_devices[0]!.modules!;
  // Button and schedule share the fate of the scene, hence the same value twice.
  expect([isPlanned, button!.target !== null]).toEqual([staysCombined, staysCombined]);
});

test('a scene that came back stays when somebody combines it with a phone that heard of its deletion alone', () => {
  // Replacing leaves 7 out of deletedSceneNumbers and puts it into returnedSceneNumbers, as it is
  // both deleted on one side and alive in the result.
  const back = takeOver(withoutScene(deleted), sceneWith('completed'), false);
  const elsewhere = withoutScene(deleted);
  // inCommonTerms subtracts the returned numbers from those deleted there: [7] without [7] is
  // empty, so the scene stays on this side and is reported as what the file lacks.
  expect(compareWithKnown(back, elsewhere).missing).toEqual(['Cinema']);
  expect(takeOver(back, elsewhere, true).kvo_scenes).toMatchObject([{ id: 'scene' }]);
  // Replacing drops the scene after all. No scene has number 7 any more, so the file's note of its
  // deletion holds again.
  expect(takeOver(back, elsewhere, false).kvo_network.deletedSceneNumbers).toEqual([7]);
});

test('a scene that came back here, and that a successor has deleted again, is open once the two are combined', () => {
  const back = sceneWith('completed');
  const known = { ...back, kvo_network: { ...back.kvo_network, returnedSceneNumbers: [7] } };
  // The undefined lets memory fall back to its default; the last argument marks the file as a
  // successor's. The scene survives through returnedSceneNumbers, but its lamp must go from
  // 'completed' back to 'pending', as it may have forgotten the scene meanwhile.
  const { kvo_scenes } = takeOver(known, withoutScene(deleted), true, undefined, true);
  expect(kvo_scenes).toMatchObject([{ deviceSettings: { lamp: { status: 'pending' } } }]);
});

const group = (id: string, name: string): KvoGroupJson => ({
  id,
  name,
  type: 'room',
  icon: '',
  isFavorite: false,
  deviceEntries: [],
  multicastAddress: 0,
  multicastAddress2: 0,
  multicastAddress3: 0,
  multicastAddress4: 0,
});

// With undefined the file lacks the group altogether, with true it still lists it as being
// deleted. Both must end alike: withoutDeletedGroups drops the file's marked copy, so the group
// that is kept is the one from here, without the mark.
test.each([undefined, true])(
  'a group that was deleted there is named, and stays when both are combined, though a lamp still obeys it: %s',
  (isToBeDeleted) => {
    const reading: KvoGroupJson = { ...group('group', 'Reading'), type: 'group' };
    const known = { ...homeWith({}), kvo_groups: [reading] };
    const file = { ...homeWith({}), kvo_groups: isToBeDeleted ? [{ ...reading, isToBeDeleted }] : [] };
    expect(compareWithKnown(known, file).missing).toEqual(['Reading']);
    expect(takeOver(known, file, true).kvo_groups).toEqual([reading]);
  },
);

// Both true is left out, as no answer could lose anything then.
test.each([
  { here: false, there: false },
  { here: true, there: false },
  { here: false, there: true },
])('favourites of either phone stay when both are combined: here $here, there $there', ({ here, there }) => {
  const homeWhere = (isFavorite: boolean, place: Place): NetworkDocument => {
    const home = homeWith({ lamp: place });
    return {
      ...home,
      nodes: home.nodes.map((node) => ({
        ...node,
        kvo_devices: node.kvo_devices.map((device) => ({ ...device, isFavorite })),
      })),
      kvo_groups: [{ ...group('room', 'Kitchen'), isFavorite }],
      kvo_scenes: [{ ...emptyScene, id: 'scene', sceneNumber: 7, isFavorite }],
    };
  };
  // Gives the marks in the order device, group, scene.
  const favorites = (keepsRest: boolean, known: Place, other: Place) => {
    const joined = takeOver(homeWhere(here, known), homeWhere(there, other), keepsRest);
    const things = [joined.nodes[0]!.kvo_devices[0]!, ...joined.kvo_groups, ...joined.kvo_scenes];
    return things.map(({ isFavorite }) => isFavorite);
  };
  // When the file replaces everything, its marks alone count, so a favourite from here is lost
  // unless the file has it too. That is the loss which losesFavorites must announce.
  expect(favorites(false, [5], [5])).toEqual([there, there, there]);
  const { losesFavorites = false } = compareWithKnown(homeWhere(here, [5]), homeWhere(there, [5]));
  expect(losesFavorites).toBe(here && !there);
  const either = Array(3).fill(here || there);
  expect(favorites(true, [5], [5])).toEqual(either);
  // The lamp has joined anew on one of the phones, whose record of it counts.
  expect(favorites(true, [5, 10], [9, 20])).toEqual(either);
  // With the later joining here, withLatestKeys takes the whole device record from here. The
  // file's mark survives only because withFavorites collects them from both documents afterwards.
  expect(favorites(true, [9, 20], [5, 10])).toEqual(either);
});

/**
 * One node with several devices, all copies of the first one with its type and address. The box
 * itself must come first in `ids`, because the code treats the first device as the box and the
 * rest as its parts.
 */
const boxWith = (ids: readonly string[], place: Place, roomId: string | null = null): NetworkDocument => {
  const home = homeWith({ box: place });
  const devicesOf = ([device]: readonly KvoDeviceJson[]) => ids.map((id) => ({ ...device!, id, roomId }));
  return {
    ...home,
    nodes: home.nodes.map((node) => ({ ...node, kvo_devices: devicesOf(node.kvo_devices) })),
  };
};

const entriesOf = (ids: readonly string[], status: DeviceEntryStatus = 'completed') =>
  ids.map((deviceId) => ({ deviceId, moduleId: null, status }));

/**
 * One status per group, in the order of the groups; undefined where the lamp has no entry.
 */
const statusesOfLamp = ({ kvo_groups }: NetworkDocument) =>
  kvo_groups.map(({ deviceEntries }) => deviceEntries.find(({ deviceId }) => deviceId === 'lamp')?.status);

// The box joined later here (20 against 10), so its devices from here stay, but its room comes
// from the file. The file doesn't know the lamp, so roomOf falls back to the room of the box, the
// kitchen. withNewParts then carries the lamp's entry over, and the lamp has still to leave the
// hall and to join the kitchen.
test.each([false, true])(
  'a new lamp on a box that was moved here follows it back to the room of an older file, combined: %s',
  (keepsRest) => {
    const homeIn = (roomId: string, place: Place, ids: readonly string[]): NetworkDocument => ({
      ...boxWith(ids, place, roomId),
      kvo_groups: ['hall', 'kitchen'].map((id) => ({
        ...group(id, id),
        deviceEntries: id === roomId ? entriesOf(ids) : [],
      })),
    });
    const known = homeIn('hall', [9, 20], ['box', 'lamp']);
    const network = takeOver(known, homeIn('kitchen', [5, 10], ['box']), keepsRest);
    expect(statusesOfLamp(network)).toEqual(['deleting', 'pending']);
  },
);

// When the file replaces everything, its group is marked for deletion, so withNewParts adds no
// entry for the new lamp and the lamp is told to leave. When both are combined, the marked copy is
// dropped and the entry from here stays 'completed'.
test.each([
  ['leaves', false, 'deleting'],
  ['stays in', true, 'completed'],
])('a new lamp on a box %s a group that is being deleted there, combined: %s', (_, keepsRest, status) => {
  const reading: KvoGroupJson = { ...group('group', 'Reading'), type: 'group' };
  const [here, there] = [['box', 'lamp'], ['box']];
  const known = {
    ...boxWith(here, [9, 20]),
    kvo_groups: [{ ...reading, deviceEntries: entriesOf(here) }],
  };
  const file = {
    ...boxWith(there, [5, 10]),
    kvo_groups: [{ ...reading, deviceEntries: entriesOf(there, 'deleting'), isToBeDeleted: true }],
  };
  expect(statusesOfLamp(takeOver(known, file, keepsRest))).toEqual([status]);
});

// The ids here are plain words. withKnownIds rewrites only what matches UUIDRegex, so the two
// rooms called 'Reading' stay separate, although isSameGroup would pair them by type, address and
// name.
test('what comes together under one name is numbered, and the other phone keeps its names', () => {
  // The address also serves as the scene number, so that the scenes have 5 and 9 and share nothing
  // but their name.
  const homeOf = (owner: string, address: number): NetworkDocument => {
    const device = lamp(owner, [address]);
    return {
      ...homeWith({}),
      nodes: [{ ...device, kvo_devices: [{ ...device.kvo_devices[0]!, name: 'LED spot' }] }],
      kvo_groups: [group(`room of ${owner}`, 'Reading'), group(`hall of ${owner}`, '')],
      kvo_scenes: [{ ...emptyScene, id: `scene of ${owner}`, sceneNumber: address, name: 'Cinema' }],
    };
  };
  const { nodes, kvo_groups, kvo_scenes } = takeOver(homeOf('Ann', 5), homeOf('Ben', 9), true);
  const names = (things: readonly { name: string }[]) => things.map(({ name }) => name);
  expect(names(nodes.flatMap(({ kvo_devices }) => kvo_devices))).toEqual(['LED spot', 'LED spot 2']);
  // What was known here comes first and keeps its name; the newcomer gets the number. Rooms
  // without a name stay without one, however many there are.
  expect(names(kvo_groups)).toEqual(['Reading', '', 'Reading 2', '']);
  expect(names(kvo_scenes)).toEqual(['Cinema', 'Cinema 2']);
});
