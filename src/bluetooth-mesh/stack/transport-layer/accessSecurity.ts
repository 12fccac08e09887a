import { aesCcmDecrypt, aesCcmEncrypt, type MicLength } from '../../crypto/toolbox';
import { bigEndian, concat } from '../bytes';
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

function accessNonce(key: TransportKey, context: AccessContext): Uint8Array {
  const { ivIndex, sequence, source, destination, micLength } = context;
  return concat(
    [key.aid === undefined ? 2 : 1, micLength === 8 ? 0x80 : 0],
    bigEndian(sequence, 3),
    bigEndian(source, 2),
    bigEndian(destination, 2),
    bigEndian(ivIndex, 4),
  );
}
