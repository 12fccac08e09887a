import { unsafe } from '@noble/ciphers/aes.js';

/** An AES-128 key whose schedule is computed once, for keys that serve many messages. */
export class AesKey {
  readonly #schedule: Uint32Array;

  constructor(key: Uint8Array) {
    if (key.length !== 16) throw new RangeError('An AES-128 key has 16 bytes');
    this.#schedule = unsafe.expandKeyLE(key);
  }

  /** Encrypts 16 bytes in place. They must start at a multiple of 4 in their buffer. */
  encryptBlock(block: Uint8Array): void {
    unsafe.encryptBlock(this.#schedule, block);
  }

  static from(key: KeyInput): AesKey {
    return key instanceof AesKey ? key : new AesKey(key);
  }
}

export type KeyInput = Uint8Array | AesKey;
