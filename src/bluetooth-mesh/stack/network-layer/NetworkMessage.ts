import { AesBlock } from '../../crypto/AesKey';
import { openInPlace, sealInPlace } from '../../crypto/toolbox';
import { readBigEndian, writeBigEndian } from '../bytes';
import type { NetworkKeys } from './NetworkKeys';

/**
 * One network PDU in the clear. Simulated nodes hand these objects to each other, so that a message
 * costs encryption only where it really crosses a link.
 */
export interface NetworkMessage {
  readonly keys: NetworkKeys;
  readonly ivIndex: number;
  readonly isControl: boolean;
  readonly ttl: number;
  readonly sequence: number;
  readonly source: number;
  readonly destination: number;
  /** The PDU of the lower transport layer. */
  readonly payload: Uint8Array;
}

/** Proxy configuration messages have a nonce of their own. */
export type NetworkPduKind = 'network' | 'proxy configuration';

/** The first byte tells the network, the next six are hidden, the rest is encrypted. */
const HEADER_LENGTH = 7;
const SHORTEST_PDU = 14;
const LONGEST_PDU = 29;

export function encodeNetworkPdu(message: NetworkMessage, kind: NetworkPduKind = 'network'): Uint8Array {
  const { keys, ivIndex, isControl, ttl, sequence, source, destination, payload } = message;
  const micLength = isControl ? 8 : 4;
  const pdu = new Uint8Array(HEADER_LENGTH + 2 + payload.length + micLength);
  pdu[0] = ((ivIndex & 1) << 7) | keys.nid;
  pdu[1] = (isControl ? 0x80 : 0) | ttl;
  writeBigEndian(pdu, 2, sequence, 3);
  writeBigEndian(pdu, 5, source, 2);
  writeBigEndian(pdu, 7, destination, 2);
  pdu.set(payload, 9);
  sealInPlace(keys.encryption, networkNonce(pdu, ivIndex, kind), pdu, HEADER_LENGTH, micLength);
  obfuscate(keys, ivIndex, pdu);
  return pdu;
}

/** `ivIndexFor` tells which full IV index the one bit of it in the PDU stands for. */
export function decodeNetworkPdu(
  received: Uint8Array,
  keys: NetworkKeys,
  ivIndexFor: (lowestBit: number) => number,
  kind: NetworkPduKind = 'network',
): NetworkMessage | undefined {
  const { length } = received;
  if (length < SHORTEST_PDU || length > LONGEST_PDU || (received[0]! & 0x7f) !== keys.nid) return undefined;
  const ivIndex = ivIndexFor(received[0]! >> 7);
  if (ivIndex < 0) return undefined;
  const pdu = received.slice();
  obfuscate(keys, ivIndex, pdu);
  const isControl = pdu[1]! >= 0x80;
  const micLength = isControl ? 8 : 4;
  const end = length - micLength;
  if (end < HEADER_LENGTH + 3) return undefined;
  if (!openInPlace(keys.encryption, networkNonce(pdu, ivIndex, kind), pdu, HEADER_LENGTH, micLength)) {
    return undefined;
  }
  return {
    keys,
    ivIndex,
    isControl,
    ttl: pdu[1]! & 0x7f,
    sequence: readBigEndian(pdu, 2, 3),
    source: readBigEndian(pdu, 5, 2),
    destination: readBigEndian(pdu, 7, 2),
    payload: pdu.subarray(9, end),
  };
}

const nonce = new Uint8Array(13);

/** Holds until the next one is made. */
function networkNonce(pdu: Uint8Array, ivIndex: number, kind: NetworkPduKind): Uint8Array {
  const isNetwork = kind === 'network';
  nonce[0] = isNetwork ? 0 : 3;
  nonce[1] = isNetwork ? pdu[1]! : 0;
  for (let i = 2; i < HEADER_LENGTH; i++) nonce[i] = pdu[i]!;
  writeBigEndian(nonce, 9, ivIndex, 4);
  return nonce;
}

const mask = new AesBlock();

/** Hides the header, or shows it again: the same step serves both ways, in place. */
function obfuscate(keys: NetworkKeys, ivIndex: number, pdu: Uint8Array): void {
  const { bytes } = mask;
  bytes.fill(0, 0, 5);
  writeBigEndian(bytes, 5, ivIndex, 4);
  for (let i = 0; i < 7; i++) bytes[9 + i] = pdu[HEADER_LENGTH + i]!;
  keys.privacy.encrypt(mask);
  for (let i = 1; i < HEADER_LENGTH; i++) pdu[i]! ^= bytes[i - 1]!;
}
