import differenceBy from 'lodash/differenceBy';
import uniq from 'lodash/uniq';
import { decodeAddress } from '@/mesh/formats/addressText';
import type { KvoDeviceJson, KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import type { KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { KvoSceneJson } from '@/mesh/formats/sceneRecord';

export type NodeJson = NetworkDocument['nodes'][number];

/** Its UUID, its address and its key change whenever a device leaves the network and comes back. */
export const lastingIdOf = ({ UUID, kvo_devices: [device] }: NodeJson): string => device?.id ?? UUID;

/** The same device, with the key that it had. Some records don't say since when. */
export function isSameMember(node: NodeJson, other: NodeJson): boolean {
  const [since, otherSince] = [node, other].map(({ kvo_node }) => kvo_node.joinedAt);
  const hasJoinedAnew = since !== undefined && otherSince !== undefined && since !== otherSince;
  return (
    lastingIdOf(node) === lastingIdOf(other) &&
    node.unicastAddress === other.unicastAddress &&
    (node.deviceKey === other.deviceKey || !hasJoinedAnew)
  );
}

export interface NetworkComparison {
  /** What would be lost if the other network took the place of the known one, by name. */
  missing: string[];
  /** What of that goes in any case, with scenes that were deleted on the other phone. */
  ending?: string[];
  /** What was deleted on this phone, and would come back with the other network. */
  returning?: string[];
  /** One of here and one of there that have an address or number in common, and so act together. */
  clashes: [string, string][];
  /** Devices that have left or joined anew, says the other network. If that isn't true, this phone loses them. */
  left?: string[];
  /** Something that both have is a favourite on this phone alone. */
  losesFavorites?: true;
}

/** Two phones may both have added to a network since they last had it in common. */
export function compareNetworks(known: NetworkDocument, other: NetworkDocument): NetworkComparison {
  const here = onlyIn(known, other);
  const there = onlyIn(other, known);
  const named = ({ name }: { name: string }) => name;
  const favorites = new Set(favoritesIn(known));
  const isLost = ({ id, isFavorite }: { id: string; isFavorite: boolean }) =>
    !isFavorite && favorites.has(id);
  return {
    ...(thingsIn(other).some(isLost) && { losesFavorites: true }),
    missing: [
      ...here.nodes.map(nameOf),
      ...[
        ...here.parts,
        // Nobody loses what is being deleted.
        ...here.groups.filter(({ isToBeDeleted }) => !isToBeDeleted),
        ...here.scenes,
        ...here.schedules.filter(({ state }) => state !== 'deleting'),
      ].map(named),
      ...onlyConnectedIn(known, other),
    ],
    clashes: [
      ...clashesOf(here.nodes, there.nodes, addressesOf, nameOf),
      ...clashesOf(here.groups, there.groups, groupAddressesOf, named),
      ...clashesOf(here.scenes, there.scenes, ({ sceneNumber }) => [sceneNumber], named),
    ],
  };
}

/** All that can be a favourite. */
const thingsIn = (network: NetworkDocument) => [
  ...devicesIn(network),
  ...network.kvo_groups,
  ...network.kvo_scenes,
];

export const favoritesIn = (network: NetworkDocument): string[] =>
  thingsIn(network)
    .filter(({ isFavorite }) => isFavorite)
    .map(({ id }) => id);

/** Every network has its group of all devices and its presets. */
export const onlyIn = (network: NetworkDocument, other: NetworkDocument) => ({
  nodes: differenceBy(network.nodes, other.nodes, lastingIdOf),
  parts: network.nodes.flatMap((node) => {
    // One that has joined again since may have other ports.
    const same = other.nodes.find((one) => isSameMember(one, node));
    return same ? differenceBy(node.kvo_devices, same.kvo_devices, 'id') : [];
  }),
  groups: differenceBy(network.kvo_groups, other.kvo_groups, 'id').filter(({ type }) => type !== 'all'),
  scenes: differenceBy(network.kvo_scenes, other.kvo_scenes, 'id').filter(({ kind }) => kind === 'scene'),
  schedules: differenceBy(network.kvo_schedules, other.kvo_schedules, 'id'),
});

/** Buttons that only the first phone has given something to do, on devices that both know: "Door switch → Kitchen". */
function onlyConnectedIn(network: NetworkDocument, other: NetworkDocument): string[] {
  const others = new Map(devicesIn(other).map(({ id, modules }) => [id, modules]));
  const connections = devicesIn(network).flatMap(({ id: deviceId, name, modules }) =>
    (modules ?? []).flatMap(({ id, target, sceneIdList, sceneChoice = [] }) => {
      const same = others.get(deviceId)?.find((module) => module.id === id);
      if (!same) return [];
      const numbers = [
        ...(same.sceneIdList ? [] : (sceneIdList ?? [])),
        ...sceneChoice.filter((number, button) => !hasButtonScene(same, button, number)),
      ];
      const targets = [
        ...(target && !same.target ? namesOfTarget(target, network) : []),
        ...namesOfScenes(network, ({ sceneNumber }) => numbers.includes(sceneNumber)),
      ];
      return targets.map((targetName) => (targetName ? `${name} → ${targetName}` : name));
    }),
  );
  return uniq(connections);
}

/** It recalls that, or is to recall something else. */
const hasButtonScene = (
  { sceneIdList, sceneChoice }: KvoDeviceModuleJson,
  button: number,
  number: number | null,
): boolean => sceneIdList?.[button] === number || (sceneChoice?.[button] ?? null) !== null;

/** None if it is a scene that has been deleted since. The app has words of its own for all devices, and for presets. */
function namesOfTarget(target: ModuleTarget, network: NetworkDocument): (string | undefined)[] {
  if (target.type === 'scene') return namesOfScenes(network, ({ id }) => id === target.sceneId);
  if (target.type !== 'group') return [undefined];
  return [network.kvo_groups.find(({ id, type }) => id === target.groupId && type !== 'all')?.name];
}

const namesOfScenes = ({ kvo_scenes }: NetworkDocument, isIt: (scene: KvoSceneJson) => boolean) =>
  kvo_scenes.filter(isIt).map(({ kind, name }) => (kind === 'scene' ? name : undefined));

export const devicesIn = ({ nodes }: Pick<NetworkDocument, 'nodes'>): KvoDeviceJson[] =>
  nodes.flatMap(({ kvo_devices }) => kvo_devices);

export const groupAddressesOf = (group: KvoGroupJson): number[] => [
  group.multicastAddress,
  group.multicastAddress2,
  group.multicastAddress3,
  group.multicastAddress4,
];

/** One for each here: whoever deletes that has settled all of its clashes. */
function clashesOf<Type>(
  some: readonly Type[],
  others: readonly Type[],
  numbersOf: (item: Type) => number[],
  name: (item: Type) => string,
): [string, string][] {
  const owners = new Map(others.flatMap((other) => numbersOf(other).map((number) => [number, other])));
  return some.flatMap((item): [string, string][] => {
    const rival = numbersOf(item).find((number) => owners.has(number));
    return rival === undefined ? [] : [[name(item), name(owners.get(rival)!)]];
  });
}

const nameOf = ({ kvo_devices: [device], name = '' }: NodeJson): string => device?.name ?? name;

const addressesOf = ({ unicastAddress, elements }: NodeJson): number[] =>
  Array.from({ length: Math.max(1, elements.length) }, (_, index) => decodeAddress(unicastAddress) + index);
