import { aesCcmDecrypt, aesCcmEncrypt } from '../../crypto/toolbox';
import { bigEndian, concat, readBigEndian } from '../bytes';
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

const HEADER_LENGTH = 7;
const SHORTEST_PDU = 14;
const LONGEST_PDU = 29;

export function encodeNetworkPdu(message: NetworkMessage, kind: NetworkPduKind = 'network'): Uint8Array {
  const { keys, ivIndex, isControl, ttl, sequence, source, destination, payload } = message;
  const header = concat([(isControl ? 0x80 : 0) | ttl], bigEndian(sequence, 3), bigEndian(source, 2));
  const sealed = aesCcmEncrypt(
    keys.encryption,
    networkNonce(header, ivIndex, kind),
    concat(bigEndian(destination, 2), payload),
    isControl ? 8 : 4,
  );
  obfuscate(keys, ivIndex, header, sealed);
  return concat([((ivIndex & 1) << 7) | keys.nid], header, sealed);
}

/** `ivIndexFor` tells which full IV index the one bit of it in the PDU stands for. */
export function decodeNetworkPdu(
  pdu: Uint8Array,
  keys: NetworkKeys,
  ivIndexFor: (lowestBit: number) => number,
  kind: NetworkPduKind = 'network',
): NetworkMessage | undefined {
  if (pdu.length < SHORTEST_PDU || pdu.length > LONGEST_PDU || (pdu[0]! & 0x7f) !== keys.nid)
    return undefined;
  const ivIndex = ivIndexFor(pdu[0]! >> 7);
  if (ivIndex < 0) return undefined;
  const header = pdu.slice(1, HEADER_LENGTH);
  const sealed = pdu.subarray(HEADER_LENGTH);
  obfuscate(keys, ivIndex, header, sealed);
  const isControl = header[0]! >= 0x80;
  const plain = aesCcmDecrypt(
    keys.encryption,
    networkNonce(header, ivIndex, kind),
    sealed,
    isControl ? 8 : 4,
  );
  if (!plain || plain.length < 3) return undefined;
  return {
    keys,
    ivIndex,
    isControl,
    ttl: header[0]! & 0x7f,
    sequence: readBigEndian(header, 1, 3),
    source: readBigEndian(header, 4, 2),
    destination: readBigEndian(plain, 0, 2),
    payload: plain.subarray(2),
  };
}

function networkNonce(header: Uint8Array, ivIndex: number, kind: NetworkPduKind): Uint8Array {
  const nonce = concat([0], header, [0, 0], bigEndian(ivIndex, 4));
  if (kind === 'proxy configuration') {
    nonce[0] = 3;
    nonce[1] = 0;
  }
  return nonce;
}

/** Hides the header, or shows it again: the same step serves both ways, in place. */
function obfuscate(keys: NetworkKeys, ivIndex: number, header: Uint8Array, sealed: Uint8Array): void {
  const block = concat(new Uint8Array(5), bigEndian(ivIndex, 4), sealed.subarray(0, 7));
  keys.privacy.encryptBlock(block);
  for (let i = 0; i < header.length; i++) header[i]! ^= block[i]!;
}
