import { UUIDRegex } from '@/mesh/formats/configValues';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { KvoSceneJson } from '@/mesh/formats/sceneRecord';
import type { NodeJson } from './compareNetworks';

/**
 * Whether a document only claims to be the network that the phone has stored under its id. The stored text tells it even
 * if it is damaged, as long as it has its keys.
 */
export function isStranger(storedText: string, { netKeys, appKeys }: NetworkDocument): boolean {
  const stored = Array.from(storedText.matchAll(/"key":"([0-9a-f]{32})"/gi), ([, key = '']) => key);
  const keys = [netKeys[0]?.key, appKeys[0]?.key];
  return stored.slice(0, keys.length).some((key, index) => key.toUpperCase() !== keys[index]?.toUpperCase());
}

/** Whatever a document says or lacks: the keys of the network stay, and its devices are as real as they were. */
export function withKnownKeys(known: NetworkDocument, other: NetworkDocument): NetworkDocument {
  const nodes = new Map(known.nodes.map((node) => [node.UUID, node]));
  const { presharedKey, demoMode } = known.kvo_network;
  return {
    ...other,
    nodes: other.nodes.map((node) => {
      const { deviceKey, unicastAddress } = nodes.get(node.UUID) ?? {};
      // A device that has joined anew has another key, but never at the address that it had before.
      const isKept = deviceKey && (!node.deviceKey || unicastAddress === node.unicastAddress);
      return isKept ? { ...node, deviceKey } : node;
    }),
    kvo_network: { ...other.kvo_network, presharedKey, demoMode },
  };
}

/**
 * The other document of a network, with the ids under which this phone knows the same things. Each phone that opened
 * a home of the former app has drawn ids of its own for what had none there.
 */
export function withKnownIds(known: NetworkDocument, other: NetworkDocument): NetworkDocument {
  const ids = new Map([
    ...pairs(known.nodes, other.nodes, isSameNode, ({ UUID }) => UUID),
    ...pairs(devicesIn(known), devicesIn(other), isSamePart, ({ id }) => id),
    ...pairs(known.kvo_groups, other.kvo_groups, isSameGroup, ({ id }) => id),
    ...pairs(known.kvo_scenes, other.kvo_scenes, isSamePreset, ({ id }) => id),
  ]);
  if (ids.size === 0) return other;
  // Everything refers to everything else by these.
  const text = JSON.stringify(other).replace(new RegExp(UUIDRegex, 'gi'), (id) => ids.get(id) ?? id);
  return JSON.parse(text);
}

const devicesIn = ({ nodes }: NetworkDocument): KvoDeviceJson[] =>
  nodes.flatMap(({ kvo_devices }) => kvo_devices.slice(1));

/** From the id there to the id here, of what has different ones. */
function pairs<Item>(
  known: readonly Item[],
  others: readonly Item[],
  isSame: (known: Item, other: Item) => boolean,
  idOf: (item: Item) => string,
): [string, string][] {
  const knownIds = new Set(known.map(idOf));
  const otherIds = new Set(others.map(idOf));
  const left = known.filter((item) => !otherIds.has(idOf(item)));
  return others.flatMap((other): [string, string][] => {
    const match = knownIds.has(idOf(other)) ? undefined : left.find((item) => isSame(item, other));
    return match ? [[idOf(other), idOf(match)]] : [];
  });
}

/** The device that a node is has kept the id that the former app gave it. */
const isSameNode = (known: NodeJson, other: NodeJson): boolean =>
  known.kvo_devices[0] !== undefined && known.kvo_devices[0].id === other.kvo_devices[0]?.id;

const isSamePart = (known: KvoDeviceJson, other: KvoDeviceJson): boolean =>
  known.type === other.type && known.meshAddress !== null && known.meshAddress === other.meshAddress;

/** Every network has one group of all devices, and a home of the former app a room without a name. */
const isSameGroup = (known: KvoGroupJson, other: KvoGroupJson): boolean =>
  known.type === other.type &&
  (known.type === 'all' ||
    (known.multicastAddress === other.multicastAddress &&
      (known.name === other.name || !known.name || !other.name)));

const isSamePreset = (known: KvoSceneJson, other: KvoSceneJson): boolean =>
  known.kind === 'preset' && other.kind === 'preset' && known.lightPreset.name === other.lightPreset.name;
