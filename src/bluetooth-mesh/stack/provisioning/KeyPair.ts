import { p256 } from '@noble/curves/nist.js';
import { randomBytes } from '@/platform/random';
import { concat } from '../bytes';
import { ProvisioningError, ProvisioningFailure } from './ProvisioningDialogue';

const { BASE, ZERO } = p256.Point;
const UNCOMPRESSED = 4;
const COORDINATE = 32;
const BITS = 256;
/** A phone needs some milliseconds for so many, and draws its screen in between. */
const BITS_AT_ONCE = 8;
const PAUSE = 8;

/** A point of the curve, times a secret number: a Montgomery ladder, which takes the same steps for every number. */
class SecretMultiple {
  readonly #number: Uint8Array;
  /** The multiples of the point by the bits so far, and by one more. */
  #multiple = ZERO;
  #next: typeof BASE;
  private bitsDone = 0;

  constructor(number: Uint8Array, point: typeof BASE) {
    this.#number = number;
    this.#next = point;
  }

  /** Works it out in idle moments: all at once, it would hold up a phone's screen. */
  prepare(onEnd = () => {}): void {
    const goOn = () => {
      this.work(BITS_AT_ONCE);
      this.prepare(onEnd);
    };
    if (this.bitsDone === BITS) onEnd();
    else setTimeout(goOn, PAUSE);
  }

  /** X and Y, at once, with whatever is left to do for them. */
  get bytes(): Uint8Array {
    this.work(BITS);
    return this.#multiple.toBytes(false).subarray(1);
  }

  private work(bits: number): void {
    for (const end = Math.min(this.bitsDone + bits, BITS); this.bitsDone < end; this.bitsDone++) {
      const sum = this.#multiple.add(this.#next);
      const isSet = (this.#number[this.bitsDone >> 3]! >> (7 - (this.bitsDone & 7))) & 1;
      const doubled = (isSet ? this.#next : this.#multiple).double();
      this.#multiple = isSet ? sum : doubled;
      this.#next = isSet ? doubled : sum;
    }
  }
}

/** A passing pair of keys on the curve P-256. Public keys are X and Y, 64 bytes. */
export class KeyPair {
  readonly #secretKey: Uint8Array;
  private readonly ownPoint: SecretMultiple;

  constructor(secretKey: Uint8Array = p256.utils.randomSecretKey(randomBytes(48))) {
    this.#secretKey = secretKey;
    this.ownPoint = new SecretMultiple(secretKey, BASE);
  }

  /** Works out the public key before it is asked for. */
  prepare(): void {
    this.ownPoint.prepare();
  }

  get publicKey(): Uint8Array {
    return this.ownPoint.bytes;
  }

  async sharedSecret(publicKey: Uint8Array): Promise<Uint8Array> {
    const shared = new SecretMultiple(this.#secretKey, pointOf(publicKey));
    await new Promise<void>((resolve) => shared.prepare(resolve));
    return shared.bytes.subarray(0, COORDINATE);
  }
}

/** Anything but a point of the curve could give the secret key away. */
function pointOf(publicKey: Uint8Array): typeof BASE {
  try {
    const point = p256.Point.fromBytes(concat([UNCOMPRESSED], publicKey));
    point.assertValidity();
    return point;
  } catch {
    throw new ProvisioningFailure('The public key is none', ProvisioningError.InvalidFormat);
  }
}
