import { aesCcmDecrypt, aesCcmEncrypt, aesCmac, k1, s1 } from '../../crypto/toolbox';
import { concat } from '../bytes';

/** Everything that both sides have said before they confirm it: parameters of the first PDUs, public keys. */
export interface Transcript {
  invite: Uint8Array;
  capabilities: Uint8Array;
  start: Uint8Array;
  provisionerKey: Uint8Array;
  deviceKey: Uint8Array;
}

/** Stands for the secret that people would compare; without one it is zero. */
const NO_AUTHENTICATION = new Uint8Array(16);

/** What both sides derive from their shared secret. */
export class ProvisioningSecrets {
  readonly #secret: Uint8Array;
  readonly #salt: Uint8Array;
  readonly #confirmationKey: Uint8Array;

  constructor(secret: Uint8Array, transcript: Transcript) {
    const { invite, capabilities, start, provisionerKey, deviceKey } = transcript;
    this.#secret = secret;
    this.#salt = s1(concat(invite, capabilities, start, provisionerKey, deviceKey));
    this.#confirmationKey = k1(secret, this.#salt, 'prck');
  }

  confirmation(random: Uint8Array): Uint8Array {
    return aesCmac(this.#confirmationKey, concat(random, NO_AUTHENTICATION));
  }

  session(provisionerRandom: Uint8Array, deviceRandom: Uint8Array): ProvisioningKeys {
    const salt = s1(concat(this.#salt, provisionerRandom, deviceRandom));
    return new ProvisioningKeys(
      k1(this.#secret, salt, 'prsk'),
      k1(this.#secret, salt, 'prsn').subarray(3),
      k1(this.#secret, salt, 'prdk'),
    );
  }
}

export class ProvisioningKeys {
  readonly #sessionKey: Uint8Array;
  readonly #nonce: Uint8Array;
  /** What provisioner and node share from then on. */
  readonly deviceKey: Uint8Array;

  constructor(sessionKey: Uint8Array, nonce: Uint8Array, deviceKey: Uint8Array) {
    this.#sessionKey = sessionKey;
    this.#nonce = nonce;
    this.deviceKey = deviceKey;
  }

  seal = (data: Uint8Array): Uint8Array => aesCcmEncrypt(this.#sessionKey, this.#nonce, data, 8);

  open = (sealed: Uint8Array): Uint8Array | undefined =>
    aesCcmDecrypt(this.#sessionKey, this.#nonce, sealed, 8);
}
