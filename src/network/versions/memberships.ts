import type { ProvisionerJson } from '@/mesh/formats/configProvisioner';
import type { KvoNetworkJson, NetworkDocument } from '@/mesh/formats/networkDocument';
import { isWithin, unicastRangesOf } from '../networks/provisioners';
import { isSameMember, lastingIdOf, type NodeJson } from './compareNetworks';

/** A device that is gone, and where it was. */
export type Departure = NonNullable<KvoNetworkJson['leftDevices']>[number];

/** Each time that a device joins it gets another key, and mostly an address that it never had. */
type Membership = Pick<Departure, 'address' | 'joinedAt'>;

/** What is known of the devices of a network beside two versions of it. */
export interface Evidence {
  provisioners: readonly ProvisionerJson[];
  departures: readonly Departure[];
  /** Whether this phone has reached the device there under that key before. */
  hasKnownKey: (address: number, deviceKey: string) => boolean;
  /** Whether this phone has begun to set the device up after the other version was written, and isn't done yet. */
  isBeingSetUp: (here: NodeJson) => boolean;
}

type Version = 'here' | 'there';

/**
 * What tells which of two versions of a device is the latest, this phone's or the other one. The first line that can
 * tell decides; if none can, the other version is taken for the newer one.
 */
const SIGNS: readonly ((here: NodeJson, there: NodeJson, evidence: Evidence) => Version | undefined)[] = [
  // It has the same key still: the other phone is right, unless it hasn't heard of what is under way here.
  (here, there, { isBeingSetUp }) =>
    isSameMember(here, there) ? (isBeingSetUp(here) ? 'here' : 'there') : undefined,
  // Without its key, nobody can reach it.
  (here, there) => whichever(Boolean(here.deviceKey), Boolean(there.deviceKey)),
  (here, there, evidence) => whichever(!hasLeft(here, evidence), !hasLeft(there, evidence)),
  (here, there) => whichever(joinedAt(here) > joinedAt(there), joinedAt(there) > joinedAt(here)),
  (here, there, { provisioners }) =>
    whichever(
      isLowerOfOnePhone(membershipOf(there), membershipOf(here), provisioners),
      isLowerOfOnePhone(membershipOf(here), membershipOf(there), provisioners),
    ),
  // It has another one by now.
  (_, there, { hasKnownKey }) =>
    there.deviceKey && hasKnownKey(membershipOf(there).address, there.deviceKey) ? 'here' : undefined,
];

export function latestVersion(here: NodeJson, there: NodeJson, evidence: Evidence): Version {
  for (const tell of SIGNS) {
    const latest = tell(here, there, evidence);
    if (latest) return latest;
  }
  return 'there';
}

/** A departure ends that membership and all before it. */
export function hasLeft(
  node: NodeJson,
  { departures, provisioners }: Pick<Evidence, 'departures' | 'provisioners'>,
): boolean {
  const membership = membershipOf(node);
  const { joinedAt: joined } = membership;
  return departures
    .filter(({ id }) => id === lastingIdOf(node))
    .some((departure) => {
      if (departure.address === membership.address) return isEndedBy(departure, membership);
      return joined === undefined || departure.joinedAt === undefined
        ? isLowerOfOnePhone(membership, departure, provisioners)
        : joined < departure.joinedAt;
    });
}

/** A device may have come back to where it was. */
export const isEndedBy = (departure: Departure, { address, joinedAt: joined }: Membership): boolean =>
  departure.address === address &&
  (joined === undefined || departure.joinedAt === undefined || joined <= departure.joinedAt);

/** Earlier versions hand on what others have noted, but not when that began. */
export function departuresIn(...networks: readonly Pick<NetworkDocument, 'kvo_network'>[]): Departure[] {
  const all = networks.flatMap(({ kvo_network }) => kvo_network.leftDevices ?? []);
  const dated = all.filter(({ joinedAt: joined }) => joined !== undefined);
  const isDated = ({ id, address }: Departure) =>
    dated.some((other) => other.id === id && other.address === address);
  return [...dated, ...all.filter((departure) => !isDated(departure))];
}

const whichever = (here: boolean, there: boolean): Version | undefined => {
  if (here === there) return undefined;
  return here ? 'here' : 'there';
};

const membershipOf = ({ unicastAddress, kvo_node }: NodeJson): Membership => ({
  address: Number.parseInt(unicastAddress, 16),
  joinedAt: kvo_node.joinedAt,
});

/** Earlier versions didn't note it, but were later than the former app. */
export const joinedAt = ({ kvo_node }: { kvo_node: Pick<NodeJson['kvo_node'], 'joinedAt'> }): number =>
  kvo_node.joinedAt ?? 1;

/** A phone gives out its addresses one after the other. */
function isLowerOfOnePhone(
  { address }: Membership,
  other: Membership,
  provisioners: readonly ProvisionerJson[],
): boolean {
  const pieces = provisioners.flatMap(unicastRangesOf);
  const owners = pieces.filter(isWithin(address));
  const isShared = owners.length > 0 && owners.length === pieces.filter(isWithin(other.address)).length;
  return isShared && owners.every(isWithin(other.address)) && address < other.address;
}
