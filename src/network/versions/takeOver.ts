import difference from 'lodash/difference';
import intersection from 'lodash/intersection';
import isEqual from 'lodash/isEqual';
import pickBy from 'lodash/pickBy';
import union from 'lodash/union';
import unionBy from 'lodash/unionBy';
import uniqWith from 'lodash/uniqWith';
import { heldTarget } from '@/devices/parts/controls/heldTarget';
import { idleTargetOf } from '@/devices/parts/controls/ModuleModel';
import { changeChoice } from '@/devices/parts/controls/sceneChoice';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { KvoSceneJson } from '@/mesh/formats/sceneRecord';
import { isGivenUp } from '../scenes/isGivenUp';
import { chosenTargetOf, sceneNumberOf } from '../schedules/scheduleTarget';
import { combineNetworks } from './combineNetworks';
import {
  compareNetworks,
  devicesIn,
  favoritesIn,
  isSameMember,
  lastingIdOf,
  type NetworkComparison,
  type NodeJson,
  onlyIn,
} from './compareNetworks';
import { departuresIn, type Evidence, hasLeft, isEndedBy, latestVersion } from './memberships';
import { withOpenWork } from './openWork';
import { withKnownIds, withLatestKeys } from './recogniseNetwork';

/** What the phone remembers of the network's devices beside their records. */
export type Memory = Pick<Evidence, 'hasKnownKey' | 'isBeingSetUp'>;

const NOTHING: Memory = { hasKnownKey: () => false, isBeingSetUp: () => false };

/** What would be lost or clash if the other document took the place of the known one. */
export function compareWithKnown(
  known: NetworkDocument,
  document: NetworkDocument,
  memory: Memory = NOTHING,
): NetworkComparison {
  const other = withKnownIds(known, document);
  const evidence = evidenceOf(known, other, memory);
  const [here, there] = inCommonTerms(known, other, true);
  const stays = new Set(devicesIn(here).map(({ id }) => id));
  const gone = devicesIn(known).filter(({ id }) => !stays.has(id));
  const renewed = here.nodes.filter((node) => {
    const same = there.nodes.find((one) => lastingIdOf(one) === lastingIdOf(node));
    return same && !isSameMember(node, same) && latestVersion(node, same, evidence) === 'there';
  });
  const left = [...gone, ...renewed.flatMap(({ kvo_devices }) => kvo_devices.slice(0, 1))];
  const [, replacement] = inCommonTerms(known, other, false);
  const returning = [
    ...compareNetworks(replacement, there).missing,
    ...endingWithScenes(replacement, there, here),
  ];
  const comparison = compareNetworks(here, there);
  // Whoever deletes a scene here knows what goes with it.
  const ending = endingWithScenes(withoutScenes(known, deletedIn(known)), here, there);
  return {
    ...comparison,
    missing: [...comparison.missing, ...ending],
    ...(ending.length > 0 && { ending }),
    ...(returning.length > 0 && { returning }),
    ...(left.length > 0 && { left: left.map(({ name }) => name) }),
  };
}

/** By name, what only the first network has for scenes that it lacks in common terms: it can do nothing without them. */
function endingWithScenes(
  { kvo_scenes, kvo_schedules }: NetworkDocument,
  inTerms: NetworkDocument,
  other: NetworkDocument,
): string[] {
  const withScenes = { ...inTerms, kvo_scenes, kvo_schedules };
  const { missing } = compareNetworks(withScenes, { ...other, kvo_scenes });
  return difference(missing, compareNetworks(inTerms, other).missing);
}

/** Whether the other document lacks only devices that have left: its author may have forgotten some, or lost them. */
export function hasAllDevices(known: NetworkDocument, document: NetworkDocument): boolean {
  const [here, there] = inCommonTerms(known, withKnownIds(known, document), true);
  const { nodes, parts } = onlyIn(here, there);
  return nodes.length + parts.length === 0;
}

/** What the phone goes on with that knows the network already. With `keepsRest`, it also keeps what only it knows. */
export function takeOver(
  known: NetworkDocument,
  document: NetworkDocument,
  keepsRest: boolean,
  memory: Memory = NOTHING,
  isSuccessor = false,
): NetworkDocument {
  const other = withKnownIds(known, document);
  const [here, there] = inCommonTerms(known, other, keepsRest);
  const joined = keepsRest ? combineNetworks(here, there) : there;
  const latest = withNewParts(withLatestKeys(known, joined, evidenceOf(known, other, memory)), joined, known);
  const network = keepsRest ? withFavorites(latest, [known, other]) : latest;
  return withOpenWork(withNotes(withoutLostTargets(network), known, other), [known, other], isSuccessor);
}

/**
 * A box joins anew with each change of its ports, and the other phone can't know what it has got here since: that keeps
 * its groups and scenes, and is where the box is.
 */
function withNewParts(
  network: NetworkDocument,
  joined: NetworkDocument,
  known: NetworkDocument,
): NetworkDocument {
  const others = new Set(devicesIn(joined).map(({ id }) => id));
  const parts = devicesIn(network).filter(({ id }) => !others.has(id));
  if (parts.length === 0) return network;
  const ids = parts.map(({ id }) => id);
  const entriesFor = ({ id, type, isToBeDeleted }: KvoGroupJson) => {
    if (type !== 'room') {
      // Without an entry, a lamp that held the group is told to leave it.
      if (isToBeDeleted) return [];
      const former = known.kvo_groups.find((group) => group.id === id)?.deviceEntries ?? [];
      return former.filter(({ deviceId }) => ids.includes(deviceId));
    }
    const inRoom = parts.filter(({ roomId }) => roomId === id).map((part) => part.id);
    return known.kvo_groups
      .filter((group) => group.type === 'room')
      .flatMap(({ deviceEntries }) => deviceEntries)
      .filter(({ deviceId, status }) => inRoom.includes(deviceId) && status !== 'deleting');
  };
  return {
    ...network,
    kvo_groups: network.kvo_groups.map((group) => ({
      ...group,
      deviceEntries: unionBy(group.deviceEntries, entriesFor(group), 'deviceId'),
    })),
    kvo_scenes: network.kvo_scenes.map((scene) => {
      const former = known.kvo_scenes.find(({ id }) => id === scene.id)?.deviceSettings;
      const added = pickBy(former, (_, deviceId) => ids.includes(deviceId));
      return { ...scene, deviceSettings: { ...added, ...scene.deviceSettings } };
    }),
  };
}

/** What any of the phones has as a favourite is one. */
function withFavorites(network: NetworkDocument, phones: readonly NetworkDocument[]): NetworkDocument {
  const favorites = new Set(phones.flatMap(favoritesIn));
  const mark = <Item extends { id: string; isFavorite: boolean }>(item: Item): Item =>
    favorites.has(item.id) ? { ...item, isFavorite: true } : item;
  return {
    ...network,
    nodes: network.nodes.map((node) => ({ ...node, kvo_devices: node.kvo_devices.map(mark) })),
    kvo_groups: network.kvo_groups.map(mark),
    kvo_scenes: network.kvo_scenes.map(mark),
  };
}

const evidenceOf = (known: NetworkDocument, other: NetworkDocument, memory: Memory): Evidence => ({
  provisioners: [known, other].flatMap(({ provisioners }) => provisioners),
  departures: departuresIn(known, other),
  ...memory,
});

/** What either phone has noted of devices that left and scenes that were deleted. */
function withNotes(
  network: NetworkDocument,
  known: NetworkDocument,
  other: NetworkDocument,
): NetworkDocument {
  const deleted = union(...[known, other].map(deletionsIn));
  const { returnedSceneNumbers = [] } = known.kvo_network;
  const alive = numbersOf(network.kvo_scenes);
  return {
    ...network,
    kvo_network: {
      ...network.kvo_network,
      deletedSceneNumbers: difference(deleted, alive),
      returnedSceneNumbers: intersection(alive, [...deleted, ...returnedSceneNumbers]),
      leftDevices: uniqWith(departuresIn(known, other), isEqual),
    },
  };
}

/** A device that came back on one phone may act on what the other one has deleted. */
function withoutLostTargets(network: NetworkDocument): NetworkDocument {
  const ids = new Set([...network.kvo_groups, ...network.kvo_scenes].map(({ id }) => id));
  const isLost = (target: ModuleTarget | null) =>
    (target?.type === 'group' && !ids.has(target.groupId)) ||
    (target?.type === 'scene' && !ids.has(target.sceneId));
  const numbers = new Set(network.kvo_scenes.map(({ sceneNumber }) => sceneNumber));
  return {
    ...network,
    nodes: network.nodes.map((node) => ({
      ...node,
      kvo_devices: node.kvo_devices.map((device) => ({
        ...device,
        modules:
          device.modules?.map((module) => ({
            ...module,
            // Without its wish it goes on with what it does.
            target:
              [module.target, heldTarget(module)].find((target) => !isLost(target)) ??
              idleTargetOf(device.type),
            sceneChoice: changeChoice(module.sceneChoice, (number) =>
              number === null || number === 0 || numbers.has(number) ? number : null,
            ),
          })) ?? null,
      })),
    })),
  };
}

/**
 * Without the scenes and devices that have been deleted on one of the phones: these don't come back. What this phone
 * alone has forgotten or deleted stays away as well, unless the other version takes the place of all that it knows.
 */
function inCommonTerms(
  known: NetworkDocument,
  other: NetworkDocument,
  keepsRest: boolean,
): [NetworkDocument, NetworkDocument] {
  const [deletedHere, deletedThere] = [deletedIn(known), deletedIn(other)];
  const provisioners = [...known.provisioners, ...other.provisioners];
  const departures = departuresIn(known, other);
  const { forgottenDevices = [], returnedSceneNumbers = [] } = known.kvo_network;
  const forgotten = keepsRest ? [...departures, ...forgottenDevices] : departures;
  const theirs = keepsRest ? withoutDeletedGroups(other, known) : other;
  return [
    withoutScenes(withoutDevices(known, other, { departures, provisioners }), [
      ...deletedHere,
      ...difference(deletedThere, returnedSceneNumbers),
    ]),
    withoutScenes(withoutDevices(theirs, known, { departures: forgotten, provisioners }), [
      ...deletedThere,
      ...(keepsRest ? deletedHere : []),
    ]),
  ];
}

/** What this phone still has stays, whether or not all devices there have left it yet. */
function withoutDeletedGroups(network: NetworkDocument, { kvo_groups }: NetworkDocument): NetworkDocument {
  const wanted = new Set(kvo_groups.filter(({ isToBeDeleted }) => !isToBeDeleted).map(({ id }) => id));
  const isGone = ({ id, isToBeDeleted }: KvoGroupJson) => isToBeDeleted && wanted.has(id);
  return { ...network, kvo_groups: network.kvo_groups.filter((group) => !isGone(group)) };
}

/** One that has joined again since is listed on one phone where it was, and on the other where it is. */
function withoutDevices(
  network: NetworkDocument,
  rival: NetworkDocument,
  evidence: Pick<Evidence, 'departures' | 'provisioners'>,
): NetworkDocument {
  const { departures } = evidence;
  if (departures.length === 0) return network;
  const isBack = new Set(rival.nodes.filter((node) => !hasLeft(node, evidence)).map(lastingIdOf));
  const isGone = ({ id, meshAddress: address }: KvoDeviceJson, { kvo_node: { joinedAt } }: NodeJson) =>
    address !== null &&
    departures.some((departure) => departure.id === id && isEndedBy(departure, { address, joinedAt }));
  return {
    ...network,
    nodes: network.nodes
      .filter((node) => isBack.has(lastingIdOf(node)) || !hasLeft(node, evidence))
      .map((node) => ({
        ...node,
        kvo_devices: node.kvo_devices.filter((device, index) => index === 0 || !isGone(device, node)),
      })),
  };
}

/** Earlier versions brought some back. */
function deletedIn(network: NetworkDocument): number[] {
  const { deletedSceneNumbers } = network.kvo_network;
  const isGone = (scene: KvoSceneJson) => scene.isToBeDeleted || isGivenUp(scene, deletedSceneNumbers);
  return difference(deletionsIn(network), numbersOf(network.kvo_scenes.filter((scene) => !isGone(scene))));
}

/** All that ever began: some lamps may have yet to forget the scene. */
const deletionsIn = ({
  kvo_network: { deletedSceneNumbers = [] },
  kvo_scenes,
}: NetworkDocument): number[] => [
  ...deletedSceneNumbers,
  ...numbersOf(kvo_scenes.filter(({ isToBeDeleted }) => isToBeDeleted)),
];

const numbersOf = (scenes: readonly KvoSceneJson[]): number[] => scenes.map(({ sceneNumber }) => sceneNumber);

function withoutScenes(network: NetworkDocument, deleted: readonly number[]): NetworkDocument {
  const numbers = new Set(deleted);
  const isDeleted = ({ kind, sceneNumber }: KvoSceneJson) => kind === 'scene' && numbers.has(sceneNumber);
  return {
    ...network,
    kvo_scenes: network.kvo_scenes.filter((scene) => !isDeleted(scene)),
    kvo_schedules: network.kvo_schedules.map((schedule) =>
      numbers.has(sceneNumberOf(chosenTargetOf(schedule.target)) ?? 0)
        ? { ...schedule, state: 'deleting' as const }
        : schedule,
    ),
  };
}
