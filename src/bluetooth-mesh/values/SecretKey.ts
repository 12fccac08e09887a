import { fromHex } from './bytes';
import { integerBetween } from './integerBetween';

/** 128 secret bits. They lie in a private field, so that no log and no JSON text picks them up. */
export abstract class SecretKey {
  readonly #raw: Uint8Array;
  /** The number by which nodes refer to the key. */
  readonly index: number;

  constructor(index: number, hex: string) {
    if (hex.length !== 32) throw new RangeError('A key has 32 hexadecimal digits');
    this.index = integerBetween(0, 0xfff, index, 'key index');
    this.#raw = Uint8Array.from(fromHex(hex));
  }

  get raw(): Uint8Array {
    return this.#raw;
  }
}
