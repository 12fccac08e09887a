import { aesCcmDecrypt, aesCcmEncrypt, type MicLength } from '../../crypto/toolbox';
import { writeBigEndian } from '../bytes';
import type { TransportKey } from './TransportKey';

/** What the check value of an access message covers beside its text. */
export interface AccessContext {
  ivIndex: number;
  /** Of the first segment, when there are several. */
  sequence: number;
  source: number;
  destination: number;
  micLength: MicLength;
  /** The label UUID behind a virtual destination. */
  label?: Uint8Array;
}

export const sealAccess = (key: TransportKey, context: AccessContext, pdu: Uint8Array): Uint8Array =>
  aesCcmEncrypt(key.aes, accessNonce(key, context), pdu, context.micLength, context.label);

export const openAccess = (
  key: TransportKey,
  context: AccessContext,
  sealed: Uint8Array,
): Uint8Array | undefined =>
  aesCcmDecrypt(key.aes, accessNonce(key, context), sealed, context.micLength, context.label);

const nonce = new Uint8Array(13);

/** Holds until the next one is made. */
function accessNonce(key: TransportKey, context: AccessContext): Uint8Array {
  const { ivIndex, sequence, source, destination, micLength } = context;
  nonce[0] = key.aid === undefined ? 2 : 1;
  nonce[1] = micLength === 8 ? 0x80 : 0;
  writeBigEndian(nonce, 2, sequence, 3);
  writeBigEndian(nonce, 5, source, 2);
  writeBigEndian(nonce, 7, destination, 2);
  writeBigEndian(nonce, 9, ivIndex, 4);
  return nonce;
}
