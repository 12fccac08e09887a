import { AesKey } from '../../crypto/AesKey';
import { cached } from '../../crypto/cached';
import { k4 } from '../../crypto/toolbox';

/** An application key, shared by many nodes, or the device key that one node shares with its provisioner. */
export interface TransportKey {
  readonly aes: AesKey;
  /** The 6 bits that announce an application key; a device key has none. */
  readonly aid?: number;
}

export const applicationKey: (key: Uint8Array) => TransportKey = cached((key) => ({
  aes: new AesKey(key),
  aid: k4(key),
}));

export const deviceKey: (key: Uint8Array) => TransportKey = cached((key) => ({ aes: new AesKey(key) }));
