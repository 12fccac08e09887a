import { SecretKey } from './SecretKey';

/** A key that all nodes of a network share. */
export class NetworkKey extends SecretKey {
  static fromString(index: number, hex: string): NetworkKey {
    return new NetworkKey(index, hex);
  }
}
