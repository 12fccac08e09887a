import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import type { NetworkId } from '@/bluetooth-mesh/values/NetworkId';
import { getNeedsAttention } from '@/catalogue/deviceTypes';
import type { Peripheral } from './Peripheral';
import type { ScanAdvertisement } from './ScanAdvertisement';

/** What a device shows that waits to join a network. */
type Offer = Pick<Peripheral, 'id' | 'meshUUID' | 'macBytes'>;

export interface NodeTarget {
  type: 'node';
  /** The end of its MAC address, or an empty text. */
  macBytes: string;
  networkId: NetworkId;
  nodeAddress: number;
  /**
   * Hears of a device that offers itself to networks, and answers whether it is this one, as far as a scan of so many
   * milliseconds can tell. None is without it: whoever joins gets keys, and anybody can show the digits of another
   * device.
   */
  hearOffer?(offer: Offer, duration: number): boolean;
  /** The same where the device needs no keys. Without it, its digits do. */
  hearMember?(advertisement: ScanAdvertisement, duration: number): boolean;
}

type Target =
  | { type: 'all' }
  /** Hands on only the accepted advertisements, until its time is over. */
  | { type: 'filter'; filter(advertisement: ScanAdvertisement): boolean }
  | {
      type: 'find';
      find(advertisement: ScanAdvertisement, peripheral: Peripheral, duration: number): boolean;
    }
  /** With the UUID, nobody else is found who shows the same id. */
  | { type: 'id'; id: string; meshUUID?: string | null }
  | { type: 'name'; name: string }
  | NodeTarget
  /** Any node through which the phone can reach the network. */
  | {
      type: 'network';
      networkId: NetworkId;
      nodeAddresses: readonly number[];
      /** For how many milliseconds others are preferred. */
      waitFor?(peripheral: Peripheral): number;
    };

/** What a scan looks for; with `serviceUUID` (a short id) only while it offers that service. */
export type ScanTarget = Target & { serviceUUID?: string };

/** Devices that sleep to save their battery are taken as proxies only when no other was found for so long. */
const TIME_FOR_BETTER_PROXIES = 8000;

/** Whether a scan that has listened for `duration` milliseconds has found its target with this advertisement. */
export function isTarget(
  target: ScanTarget,
  advertisement: ScanAdvertisement,
  peripheral: Peripheral,
  duration: number,
): boolean {
  if (target.serviceUUID && advertisement.serviceUUID !== target.serviceUUID) return false;
  switch (target.type) {
    case 'all':
    case 'filter':
      return false;
    case 'find':
      return target.find(advertisement, peripheral, duration);
    case 'id':
      return (
        advertisement.id === target.id && (!target.meshUUID || advertisement.meshUUID === target.meshUUID)
      );
    case 'name':
      return advertisement.name === target.name;
    case 'node':
      return checkNodeTarget(target, advertisement, peripheral, duration);
    case 'network': {
      const { type } = advertisement;
      if (type === null) return false;
      const timeForOthers = getNeedsAttention(type)
        ? TIME_FOR_BETTER_PROXIES
        : (target.waitFor?.(peripheral) ?? 0);
      return duration >= timeForOthers && isMemberOf(target, advertisement);
    }
  }
}

/** The end of a MAC address. Devices without one have an empty text, and nothing in common. */
export const haveSameDigits = (
  { macBytes }: { readonly macBytes: string | null },
  other: { readonly macBytes: string | null },
): boolean => Boolean(macBytes) && macBytes === other.macBytes;

/** A node whose name was seen before is known even when it only shows its identity now. */
export const checkNodeTarget = (
  target: NodeTarget,
  advertisement: ScanAdvertisement,
  peripheral: Peripheral,
  duration: number,
): boolean => {
  if (advertisement.isProvisioningAdvertisement) {
    // Without a UUID of its own it would pass for whoever showed the same id before.
    const { id, meshUUID } = advertisement;
    const { macBytes } = peripheral;
    return meshUUID !== null && (target.hearOffer?.({ id, meshUUID, macBytes }, duration) ?? false);
  }
  const isFound = haveSameDigits(peripheral, target) || isIdentityOf(target, advertisement);
  return isFound && (target.hearMember?.(advertisement, duration) ?? true);
};

export const isIdentityOf = (
  { networkId, nodeAddress }: Pick<NodeTarget, 'networkId' | 'nodeAddress'>,
  advertisement: ScanAdvertisement,
): boolean => advertisement.isAdvertisingWithNodeId(networkId, MeshAddress.fromNumber(nodeAddress));

/** Whether the device says that it is a member of another network, or another member of this one. */
export const isOtherMember = (
  { networkId, nodeAddress }: Pick<NodeTarget, 'networkId' | 'nodeAddress'>,
  advertisement: ScanAdvertisement,
): boolean => {
  const { isProxyAdvertisement, isNetworkIdAdvertisement, isNodeIdAdvertisement } = advertisement;
  const tells = isProxyAdvertisement && (isNetworkIdAdvertisement || isNodeIdAdvertisement);
  return tells && !isMemberOf({ type: 'network', networkId, nodeAddresses: [nodeAddress] }, advertisement);
};

export const isMemberOf = (
  { networkId, nodeAddresses }: Target & { type: 'network' },
  advertisement: ScanAdvertisement,
): boolean =>
  advertisement.isAdvertisingWithNetworkId(networkId) ||
  nodeAddresses.some((nodeAddress) => isIdentityOf({ networkId, nodeAddress }, advertisement));

export function scanTargetDebugDescription(target: ScanTarget): string {
  switch (target.type) {
    case 'id':
      return `id/${target.id}`;
    case 'node':
      return `node/${target.macBytes}`;
    case 'name':
      return `name/${target.name}`;
    default:
      return target.type;
  }
}
