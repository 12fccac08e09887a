import { fromHex } from './bytes';

/** 128 secret bits. They lie in a private field, so that no log and no JSON text picks them up. */
export abstract class SecretKey {
  readonly #raw: Uint8Array;

  constructor(
    /** The number by which nodes refer to the key, 0 to 4095. */
    readonly index: number,
    hex: string,
  ) {
    if (!Number.isInteger(index) || index < 0 || index > 0xfff)
      throw new RangeError(`${index} is no key index`);
    if (hex.length !== 32) throw new RangeError('A key has 32 hexadecimal digits');
    this.#raw = Uint8Array.from(fromHex(hex));
  }

  get raw(): Uint8Array {
    return this.#raw;
  }
}
