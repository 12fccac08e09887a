import differenceBy from 'lodash/differenceBy';
import { decodeAddress } from '@/mesh/formats/addressText';
import type { KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';

export type NodeJson = NetworkDocument['nodes'][number];

/** Its UUID, its address and its key change whenever a device leaves the network and comes back. */
export const lastingIdOf = ({ UUID, kvo_devices: [device] }: NodeJson): string => device?.id ?? UUID;

export interface NetworkComparison {
  /** What would be lost if the other network took the place of the known one, by name. */
  missing: string[];
  /** One of here and one of there that have an address or number in common, and so act together. */
  clashes: [string, string][];
}

/** Two phones may both have added to a network since they last had it in common. */
export function compareNetworks(known: NetworkDocument, other: NetworkDocument): NetworkComparison {
  const here = onlyIn(known, other);
  const there = onlyIn(other, known);
  const named = ({ name }: { name: string }) => name;
  return {
    missing: [
      ...here.nodes.map(nameOf),
      ...[...here.groups, ...here.scenes, ...here.schedules].map(({ name }) => name),
    ],
    clashes: [
      ...clashesOf(here.nodes, there.nodes, addressesOf, nameOf),
      ...clashesOf(here.groups, there.groups, groupAddressesOf, named),
      ...clashesOf(here.scenes, there.scenes, ({ sceneNumber }) => [sceneNumber], named),
    ],
  };
}

/** Every network has its group of all devices and its presets. */
export const onlyIn = (network: NetworkDocument, other: NetworkDocument) => ({
  nodes: differenceBy(network.nodes, other.nodes, lastingIdOf),
  groups: differenceBy(network.kvo_groups, other.kvo_groups, 'id').filter(({ type }) => type !== 'all'),
  scenes: differenceBy(network.kvo_scenes, other.kvo_scenes, 'id').filter(({ kind }) => kind === 'scene'),
  schedules: differenceBy(network.kvo_schedules, other.kvo_schedules, 'id'),
});

export const groupAddressesOf = (group: KvoGroupJson): number[] => [
  group.multicastAddress,
  group.multicastAddress2,
  group.multicastAddress3,
  group.multicastAddress4,
];

const clashesOf = <Type>(
  some: readonly Type[],
  others: readonly Type[],
  numbersOf: (item: Type) => number[],
  name: (item: Type) => string,
): [string, string][] =>
  some.flatMap((item) => {
    const numbers = new Set(numbersOf(item));
    return others
      .filter((other) => numbersOf(other).some((number) => numbers.has(number)))
      .map((other): [string, string] => [name(item), name(other)]);
  });

const nameOf = ({ kvo_devices: [device], name = '' }: NodeJson): string => device?.name ?? name;

const addressesOf = ({ unicastAddress, elements }: NodeJson): number[] =>
  Array.from({ length: Math.max(1, elements.length) }, (_, index) => decodeAddress(unicastAddress) + index);
