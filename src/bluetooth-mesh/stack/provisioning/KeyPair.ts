import { p256 } from '@noble/curves/nist.js';
import { randomBytes } from '@/platform/random';
import { concat } from '../bytes';
import { ProvisioningError, ProvisioningFailure } from './ProvisioningDialogue';

const UNCOMPRESSED = 4;

/** A passing pair of keys on the curve P-256. Public keys are X and Y, 64 bytes. */
export class KeyPair {
  readonly publicKey: Uint8Array;
  readonly #secretKey: Uint8Array;

  constructor(secretKey: Uint8Array = p256.utils.randomSecretKey(randomBytes(48))) {
    this.#secretKey = secretKey;
    this.publicKey = p256.getPublicKey(secretKey, false).subarray(1);
  }

  sharedSecret(publicKey: Uint8Array): Uint8Array {
    try {
      return p256.getSharedSecret(this.#secretKey, concat([UNCOMPRESSED], publicKey)).subarray(1);
    } catch {
      throw new ProvisioningFailure('The public key is none', ProvisioningError.InvalidFormat);
    }
  }
}
