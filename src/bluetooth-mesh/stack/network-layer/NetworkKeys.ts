import { AesKey } from '../../crypto/AesKey';
import { cached } from '../../crypto/cached';
import { aesCmac, k1, k2, s1 } from '../../crypto/toolbox';
import { toHex } from '../../values/bytes';
import { NetworkId } from '../../values/NetworkId';

/** Everything that the stack derives from one network key. */
export class NetworkKeys {
  /** One object for each key: many simulated nodes share a network. */
  static readonly from = cached((key) => new NetworkKeys(key));

  /** 7 bits by which a message shows that it may belong to the network. */
  readonly nid: number;
  readonly encryption: AesKey;
  readonly privacy: AesKey;
  readonly id: NetworkId;
  readonly #beaconKey: Uint8Array;

  private constructor(key: Uint8Array) {
    const { nid, encryptionKey, privacyKey } = k2(key);
    this.nid = nid;
    this.encryption = new AesKey(encryptionKey);
    this.privacy = new AesKey(privacyKey);
    this.id = NetworkId.ofKey(toHex(key));
    this.#beaconKey = k1(key, s1('nkbk'), 'id128\x01');
  }

  beaconCheck(beacon: Uint8Array): Uint8Array {
    return aesCmac(this.#beaconKey, beacon).subarray(0, 8);
  }
}
