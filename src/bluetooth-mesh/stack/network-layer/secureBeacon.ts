/*
 * Writes and reads the beacon by which a network tells its IV index: type, flags, network id of 8
 * bytes, index of 4 and check of 8, 22 bytes in all. Both directions compute the check over bytes
 * 1 to 13, without the type.
 */
import { bigEndian, concat, equalBytes, readBigEndian } from '../bytes';
import type { NetworkKeys } from './NetworkKeys';

export interface SecureBeacon {
  ivIndex: number;
  isIvUpdating: boolean;
}

const TYPE = 0x01;
const IV_UPDATE = 0x02;
const LENGTH = 22;

export function encodeSecureBeacon(keys: NetworkKeys, { ivIndex, isIvUpdating }: SecureBeacon): Uint8Array {
  const body = concat([isIvUpdating ? IV_UPDATE : 0], keys.id.raw, bigEndian(ivIndex, 4));
  return concat([TYPE], body, keys.beaconCheck(body));
}

/** Answers `undefined` for every beacon that doesn't prove to be of this network. */
export function decodeSecureBeacon(keys: NetworkKeys, beacon: Uint8Array): SecureBeacon | undefined {
  // The length comes first, as the fixed offsets below rely on it.
  if (beacon.length !== LENGTH || beacon[0] !== TYPE) return undefined;
  if (!equalBytes(beacon.subarray(2, 10), keys.id.raw)) return undefined;
  if (!equalBytes(keys.beaconCheck(beacon.subarray(1, 14)), beacon.subarray(14))) return undefined;
  return { ivIndex: readBigEndian(beacon, 10, 4), isIvUpdating: (beacon[1]! & IV_UPDATE) !== 0 };
}
