import { UUIDRegex } from '@/mesh/formats/configValues';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { KvoSceneJson } from '@/mesh/formats/sceneRecord';
import { isSameMember, lastingIdOf } from './compareNetworks';
import { type Evidence, latestVersion } from './memberships';

/**
 * Whether a document only claims to be the network that the phone has stored under its id. The stored text tells it even
 * if it is damaged, as long as it has its keys.
 */
export function isStranger(storedText: string, { netKeys, appKeys }: NetworkDocument): boolean {
  const stored = Array.from(storedText.matchAll(/"key":"([0-9a-f]{32})"/gi), ([, key = '']) => key);
  const keys = [netKeys[0]?.key, appKeys[0]?.key];
  return stored.slice(0, keys.length).some((key, index) => key.toUpperCase() !== keys[index]?.toUpperCase());
}

/** Whatever a document says or lacks: no key is lost, and the devices of the network are as real as they were. */
export function withLatestKeys(
  known: NetworkDocument,
  other: NetworkDocument,
  evidence: Evidence,
): NetworkDocument {
  const nodes = new Map(known.nodes.map((node) => [lastingIdOf(node), node]));
  const { presharedKey, demoMode } = known.kvo_network;
  return {
    ...other,
    nodes: other.nodes.map((node) => {
      const former = nodes.get(lastingIdOf(node));
      if (!former) return node;
      if (latestVersion(former, node, evidence) === 'there') {
        const { UUID, deviceKey } = former;
        return deviceKey && isSameMember(former, node) ? { ...node, UUID, deviceKey } : node;
      }
      const [box] = node.kvo_devices;
      const roomOf = ({ id }: KvoDeviceJson) =>
        (node.kvo_devices.find((device) => device.id === id) ?? box)?.roomId ?? null;
      const kvo_devices = former.kvo_devices.map((device) => ({ ...device, roomId: roomOf(device) }));
      return { ...former, kvo_devices };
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
