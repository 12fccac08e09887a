import unionBy from 'lodash/unionBy';
import { v4 } from '@/core/stdlib/uuid';
import { encodeAddress } from '@/mesh/formats/addressText';
import type { ProvisionerJson } from '@/mesh/formats/configProvisioner';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { randomBytes } from '@/platform/random';
import { FIRST_OWN_ADDRESS } from './ownAddress';

/** Both ends included. */
export interface NumberRange {
  low: number;
  high: number;
}

/** The phone that creates a network gives out these. */
const CREATOR = { groups: { low: 0xc000, high: 0xcfff }, scenes: { low: 0x0001, high: 0x0fff } };

/** Every other phone gives out a piece of these, and whoever has used up its own. */
const OTHERS = {
  addresses: { low: 0x1001, high: 0x7eff, size: 0x400 },
  groups: { low: 0xd000, high: 0xfeff, size: 0x200 },
  scenes: { low: 0x1000, high: 0xffff, size: 0x400 },
};

/** What is given out by number, beside the addresses of devices. */
export type NumberKind = 'groups' | 'scenes';

const parse = (text: string): number => Number.parseInt(text, 16);
const addressRange = ({ lowAddress, highAddress }: { lowAddress: string; highAddress: string }) => ({
  low: parse(lowAddress),
  high: parse(highAddress),
});
const sceneRange = ({ firstScene, lastScene }: { firstScene: string; lastScene: string }) => ({
  low: parse(firstScene),
  high: parse(lastScene),
});
const asAddresses = ({ low, high }: NumberRange) => ({
  lowAddress: encodeAddress(low),
  highAddress: encodeAddress(high),
});
const asScenes = ({ low, high }: NumberRange) => ({
  firstScene: encodeAddress(low),
  lastScene: encodeAddress(high),
});

export const isWithin =
  (number: number) =>
  ({ low, high }: NumberRange): boolean =>
    number >= low && number <= high;

export const unicastRangesOf = (provisioner: ProvisionerJson): NumberRange[] =>
  provisioner.allocatedUnicastRange.map(addressRange);

/** What a phone sends from is a range of its own, beside those that it gives out. */
export const ownAddressesOf = (provisioner: ProvisionerJson): number[] =>
  unicastRangesOf(provisioner).flatMap(({ low, high }) => (low === high ? [low] : []));

/**
 * The entry of the phone that sends from an address. The creator sends from outside of its ranges, and others may claim
 * more than they give out.
 */
export const provisionerAt = (
  provisioners: readonly ProvisionerJson[],
  address: number,
): ProvisionerJson | undefined =>
  provisioners.find((provisioner) => ownAddressesOf(provisioner).includes(address)) ??
  provisioners.find((provisioner) => unicastRangesOf(provisioner).some(isWithin(address))) ??
  (address === FIRST_OWN_ADDRESS.asNumber ? provisioners[0] : undefined);

const rangesOf = {
  groups: ({ allocatedGroupRange }: ProvisionerJson) => allocatedGroupRange.map(addressRange),
  scenes: ({ allocatedSceneRange }: ProvisionerJson) => allocatedSceneRange.map(sceneRange),
};

/** From which a phone takes the addresses of new groups, or the numbers of new scenes. */
export const givenOutBy = (provisioner: ProvisionerJson, kind: NumberKind): NumberRange =>
  rangesOf[kind](provisioner)[0] ?? CREATOR[kind];

/** The phone goes on with another piece. That comes first: earlier versions know of no other. */
export function withNewPiece(
  provisioner: ProvisionerJson,
  kind: NumberKind,
  provisioners: readonly ProvisionerJson[],
  used: readonly NumberRange[],
): ProvisionerJson {
  const claimed = [provisioner, ...provisioners].flatMap(rangesOf[kind]);
  const piece = drawRange(OTHERS[kind], claimed, used);
  const { allocatedGroupRange, allocatedSceneRange } = provisioner;
  return kind === 'groups'
    ? { ...provisioner, allocatedGroupRange: [asAddresses(piece), ...allocatedGroupRange] }
    : { ...provisioner, allocatedSceneRange: [asScenes(piece), ...allocatedSceneRange] };
}

/**
 * The phones that two versions of a network know, each as it was last: whoever has drawn another piece keeps the former
 * ones, too.
 */
export function joinProvisioners(
  known: readonly ProvisionerJson[],
  others: readonly ProvisionerJson[],
  ownUUID: string | undefined,
): ProvisionerJson[] {
  const pieces = (provisioner: ProvisionerJson) =>
    rangesOf.groups(provisioner).length + rangesOf.scenes(provisioner).length;
  const latest = others.map((other) => {
    const here = known.find(({ UUID }) => UUID === other.UUID);
    return here && (here.UUID === ownUUID || pieces(here) > pieces(other)) ? here : other;
  });
  return unionBy(latest, known, 'UUID');
}

/** The phone's own address is a range of its own, beside those of the devices. */
export function movePhone(provisioner: ProvisionerJson, address: number): ProvisionerJson {
  const ofDevices = provisioner.allocatedUnicastRange.filter(
    (range) => range.lowAddress !== range.highAddress,
  );
  const own = asAddresses({ low: address, high: address });
  return { ...provisioner, allocatedUnicastRange: [own, ...ofDevices] };
}

/**
 * Gives the phone a place among those that know the network: what it sends from, and what it gives out to devices,
 * groups and scenes. Without an address it gets one that nobody has.
 */
export function settlePhone(document: NetworkDocument, address?: number): NetworkDocument {
  const { provisioners, kvo_network } = document;
  if (address !== undefined && provisionerAt(provisioners, address)) {
    return { ...document, kvo_network: { ...kvo_network, provisionerMeshAddress: encodeAddress(address) } };
  }
  const { first, provisioner } = drawProvisioner(document);
  const own = address ?? first;
  return {
    ...document,
    provisioners: [...provisioners, movePhone(provisioner, own)],
    kvo_network: { ...kvo_network, provisionerMeshAddress: encodeAddress(own) },
  };
}

/** Earlier versions went on from the address in a file, which others may have opened as well. */
export function withPlaceForPhone(document: NetworkDocument): NetworkDocument {
  const address = parse(document.kvo_network.provisionerMeshAddress);
  return provisionerAt(document.provisioners, address) ? document : settlePhone(document);
}

function drawProvisioner({ provisioners, nodes, kvo_groups, kvo_scenes }: NetworkDocument) {
  const ofNodes = nodes.map(({ unicastAddress, elements }) => {
    const low = parse(unicastAddress);
    return { low, high: low + Math.max(1, elements.length) - 1 };
  });
  const ofGroups = kvo_groups.map(({ multicastAddress, multicastAddress4 }) => ({
    low: multicastAddress,
    high: multicastAddress4,
  }));
  const ofScenes = kvo_scenes.map(({ sceneNumber }) => ({ low: sceneNumber, high: sceneNumber }));
  const ofPhones = provisioners.flatMap(ownAddressesOf).map((own) => ({ low: own, high: own }));
  const { low: first, high } = drawRange(OTHERS.addresses, provisioners.flatMap(unicastRangesOf), [
    ...ofPhones,
    ...ofNodes,
  ]);
  const provisioner: ProvisionerJson = {
    UUID: v4(),
    provisionerName: 'Phone',
    allocatedUnicastRange: [asAddresses({ low: first + 1, high })],
    allocatedGroupRange: [],
    allocatedSceneRange: [],
  };
  const withGroups = withNewPiece(provisioner, 'groups', provisioners, ofGroups);
  return { first, provisioner: withNewPiece(withGroups, 'scenes', provisioners, ofScenes) };
}

const ATTEMPTS = 1000;

/**
 * A piece of the space, from anywhere: others may have got the same file and draw as well. Where they have claimed all
 * of it, it may lie across what they give out, for they have hardly begun with theirs.
 */
function drawRange(
  { low, high, size }: NumberRange & { size: number },
  claimed: readonly NumberRange[],
  used: readonly NumberRange[],
): NumberRange {
  const places = high - low - size + 2;
  let range: NumberRange;
  let attempts = 0;
  const isFree = ({ low: first, high: last }: NumberRange) => first > range.high || last < range.low;
  do {
    const [first = 0, second = 0] = randomBytes(2);
    const start = low + Math.floor((((first << 8) | second) * places) / 0x10000);
    range = { low: start, high: start + size - 1 };
    attempts += 1;
  } while (
    attempts < 2 * ATTEMPTS &&
    !(used.every(isFree) && (attempts > ATTEMPTS || claimed.every(isFree)))
  );
  return range;
}
