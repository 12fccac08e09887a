import { p256 } from '@noble/curves/nist.js';
import { randomBytes } from '@/platform/random';
import { concat } from '../bytes';
import { ProvisioningError, ProvisioningFailure } from './ProvisioningDialogue';

const { BASE, ZERO } = p256.Point;
const UNCOMPRESSED = 4;
const BITS = 256;
/** A phone needs some milliseconds for so many, and draws its screen in between. */
const BITS_AT_ONCE = 8;
const PAUSE = 8;

/** A passing pair of keys on the curve P-256. Public keys are X and Y, 64 bytes. */
export class KeyPair {
  readonly #secretKey: Uint8Array;
  /** The multiples of the base point by the bits so far, and by one more: a Montgomery ladder. */
  #multiple = ZERO;
  #next = BASE;
  private bitsDone = 0;

  constructor(secretKey: Uint8Array = p256.utils.randomSecretKey(randomBytes(48))) {
    this.#secretKey = secretKey;
  }

  /** Works out the public key in idle moments. All at once, it would hold up a phone's screen. */
  prepare(): void {
    if (this.bitsDone === BITS) return;
    setTimeout(() => {
      this.work(BITS_AT_ONCE);
      this.prepare();
    }, PAUSE);
  }

  /** At once, with whatever is left to do for it. */
  get publicKey(): Uint8Array {
    this.work(BITS);
    return this.#multiple.toBytes(false).subarray(1);
  }

  sharedSecret(publicKey: Uint8Array): Uint8Array {
    try {
      return p256.getSharedSecret(this.#secretKey, concat([UNCOMPRESSED], publicKey)).subarray(1);
    } catch {
      throw new ProvisioningFailure('The public key is none', ProvisioningError.InvalidFormat);
    }
  }

  /** Takes the same steps for every key. */
  private work(bits: number): void {
    for (const end = Math.min(this.bitsDone + bits, BITS); this.bitsDone < end; this.bitsDone++) {
      const sum = this.#multiple.add(this.#next);
      const isSet = (this.#secretKey[this.bitsDone >> 3]! >> (7 - (this.bitsDone & 7))) & 1;
      const doubled = (isSet ? this.#next : this.#multiple).double();
      this.#multiple = isSet ? sum : doubled;
      this.#next = isSet ? doubled : sum;
    }
  }
}
