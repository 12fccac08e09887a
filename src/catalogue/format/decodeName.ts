import { GENERIC_TYPE } from '../genericType';
import { type DeviceType, vendorMap } from '../vendorMap';

/** The type of a device, the last digits of its MAC address or nothing, and its hardware revision. */
export type DecodedName = readonly [type: DeviceType, macBytes: string, hardwareVersion: string];

const DEFAULT_REVISION = '10';
const UNKNOWN: DecodedName = [GENERIC_TYPE, '', DEFAULT_REVISION];

const MAC_LENGTH = 6;
const REVISION_LENGTH = 2;

interface NameOwner {
  type: DeviceType;
  /** Where the name stands in the catalogue. */
  position: number;
}

const owners = new Map<string, NameOwner>();
for (const [type, { vendorNames }] of vendorMap) {
  for (const name of vendorNames) {
    if (!owners.has(name)) owners.set(name, { type, position: owners.size });
  }
}

const partners = [...vendorMap].flatMap(([type, { partnerName }]) =>
  partnerName ? [{ type, start: partnerName[0], macDigits: partnerName[1] }] : [],
);

/**
 * Reads a name as devices advertise it: the name of the type, alone or followed by MAC digits, or by revision
 * and MAC digits. Where a name can be read in several ways, the type that comes first in the catalogue wins.
 */
export function decodeTypeFromNativeName(name: string | null | undefined): DecodedName {
  if (!name) return UNKNOWN;
  const partner = partners.find(({ start }) => name.startsWith(start));
  if (partner) return [partner.type, name.slice(-partner.macDigits), DEFAULT_REVISION];

  const withoutMac = name.slice(0, -MAC_LENGTH);
  const withoutRevision = name.slice(0, -MAC_LENGTH - REVISION_LENGTH);
  const mac = name.slice(-MAC_LENGTH);
  const readings: [NameOwner | undefined, string, string][] = [
    [owners.get(name), '', DEFAULT_REVISION],
    [owners.get(withoutMac), mac, DEFAULT_REVISION],
    [owners.get(withoutRevision), mac, withoutMac.slice(-REVISION_LENGTH)],
  ];
  let first = Number.POSITIVE_INFINITY;
  let decoded = UNKNOWN;
  for (const [owner, macBytes, hardwareVersion] of readings) {
    if (!owner || owner.position >= first) continue;
    first = owner.position;
    decoded = [owner.type, macBytes, hardwareVersion];
  }
  return decoded;
}

/** Prefers the local name, which the scan response carries, and adds the name to show. */
export function decodeTypeFromNames(
  name: string | null | undefined,
  localName: string | null | undefined,
): readonly [...DecodedName, displayName: string] {
  const decoded = decodeTypeFromNativeName(localName);
  if (localName && decoded[0] !== UNKNOWN[0]) return [...decoded, localName];
  return [...decodeTypeFromNativeName(name), name ?? 'Device'];
}
