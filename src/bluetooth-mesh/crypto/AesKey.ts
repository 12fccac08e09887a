import { unsafe } from '@noble/ciphers/aes.js';

/** 16 bytes, also seen as the (little-endian) words that the cipher works with. Make it once and use it again. */
export class AesBlock {
  readonly bytes = new Uint8Array(16);
  readonly words = new Uint32Array(this.bytes.buffer);
}

/** An AES-128 key whose schedule is computed once, for keys that serve many messages. */
export class AesKey {
  readonly #schedule: Uint32Array;

  constructor(key: Uint8Array) {
    if (key.length !== 16) throw new RangeError('An AES-128 key has 16 bytes');
    this.#schedule = unsafe.expandKeyLE(key);
  }

  /** Works in place. */
  encrypt({ words }: AesBlock): void {
    const { s0, s1, s2, s3 } = unsafe.encrypt(this.#schedule, words[0]!, words[1]!, words[2]!, words[3]!);
    words[0] = s0;
    words[1] = s1;
    words[2] = s2;
    words[3] = s3;
  }

  static from(key: KeyInput): AesKey {
    return key instanceof AesKey ? key : new AesKey(key);
  }
}

export type KeyInput = Uint8Array | AesKey;
