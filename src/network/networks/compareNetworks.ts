import differenceBy from 'lodash/differenceBy';
import { decodeAddress } from '@/mesh/formats/addressText';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';

export type NodeJson = NetworkDocument['nodes'][number];

/** Its UUID, its address and its key change whenever a device leaves the network and comes back. */
export const lastingIdOf = ({ UUID, kvo_devices: [device] }: NodeJson): string => device?.id ?? UUID;

/** The same device, with the key that it had. */
const isSameMember = (node: NodeJson, other: NodeJson): boolean =>
  lastingIdOf(node) === lastingIdOf(other) && node.unicastAddress === other.unicastAddress;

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
      ...[...here.parts, ...onlySetUpIn(known, other), ...here.groups, ...here.scenes, ...here.schedules].map(
        ({ name }) => name,
      ),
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
  parts: network.nodes.flatMap((node) => {
    // One that has joined again since may have other ports.
    const same = other.nodes.find((one) => isSameMember(one, node));
    return same ? differenceBy(node.kvo_devices, same.kvo_devices, 'id') : [];
  }),
  groups: differenceBy(network.kvo_groups, other.kvo_groups, 'id').filter(({ type }) => type !== 'all'),
  scenes: differenceBy(network.kvo_scenes, other.kvo_scenes, 'id').filter(({ kind }) => kind === 'scene'),
  schedules: differenceBy(network.kvo_schedules, other.kvo_schedules, 'id'),
});

/** Devices that both know, but only the first one what their buttons are for. */
function onlySetUpIn(network: NetworkDocument, other: NetworkDocument): KvoDeviceJson[] {
  const others = new Map(
    other.nodes.flatMap(({ kvo_devices }) => kvo_devices).map((device) => [device.id, device]),
  );
  return network.nodes
    .flatMap(({ kvo_devices }) => kvo_devices)
    .filter(({ id, modules }) =>
      others
        .get(id)
        ?.modules?.some(
          (module) => !module.target && modules?.some((same) => same.id === module.id && same.target),
        ),
    );
}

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
