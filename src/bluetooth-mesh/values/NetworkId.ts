import { AesKey } from '../crypto/AesKey';
import { aesEcb, k1, k3, s1 } from '../crypto/toolbox';
import { type Bytes, toHex } from './bytes';
import { NetworkKey } from './NetworkKey';

const NETWORK_IDENTITY = 0x00;
const NODE_IDENTITY = 0x01;

/** What a network's nodes advertise of it: its id, or a hash that only holders of the network key recognise. */
export class NetworkId {
  readonly #identityKey: AesKey;

  private constructor(
    /** 8 bytes. */
    readonly raw: Uint8Array,
    identityKey: Uint8Array,
  ) {
    this.#identityKey = new AesKey(identityKey);
  }

  /** `key`: 32 hexadecimal digits. */
  static ofKey(key: string): NetworkId {
    const { raw } = NetworkKey.fromString(0, key);
    return new NetworkId(k3(raw), k1(raw, s1('nkik'), 'id128\x01'));
  }

  /** Whether a proxy's service data names this network. */
  matchesServiceData(data: Bytes): boolean {
    return matches(data, NETWORK_IDENTITY, this.raw);
  }

  /** Whether a proxy's service data is the identity of the node at the given address (high byte first). */
  matchesNodeIdServiceData(data: Bytes, address: Bytes): boolean {
    if (data.length !== 17 || data[0] !== NODE_IDENTITY) return false;
    return matches(data, NODE_IDENTITY, this.nodeIdentity(Array.from(data).slice(9), address));
  }

  /** The hash and the random number of which a node's identity consists. */
  nodeIdentity(random: Bytes, address: Bytes): Uint8Array {
    const block = [0, 0, 0, 0, 0, 0, ...Array.from(random), ...Array.from(address)];
    return Uint8Array.of(...aesEcb(this.#identityKey, block).subarray(8), ...Array.from(random));
  }

  toString(): string {
    return toHex(this.raw);
  }
}

const matches = (data: Bytes, type: number, rest: Uint8Array): boolean =>
  data.length === rest.length + 1 && data[0] === type && rest.every((byte, i) => byte === data[i + 1]);
