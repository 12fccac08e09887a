import { randomBytes } from '@/platform/random';
import { equalBytes } from '../bytes';
import { KeyPair } from './KeyPair';
import {
  decodeCapabilities,
  P256_ALGORITHM,
  type ProvisioningCapabilities,
} from './ProvisioningCapabilities';
import { encodeProvisioningData, type ProvisioningData } from './ProvisioningData';
import {
  type ProvisioningDialogue,
  ProvisioningError,
  ProvisioningFailure,
  ProvisioningPduType as Type,
} from './ProvisioningDialogue';
import { ProvisioningSecrets } from './ProvisioningSecrets';

/** The random part of a provisioning, which is fixed only where published samples are compared. */
export interface ProvisioningEntropy {
  keyPair(): KeyPair;
  random(): Uint8Array;
}

export const freshEntropy: ProvisioningEntropy = {
  keyPair: () => new KeyPair(),
  random: () => randomBytes(16),
};

const START_WITHOUT_AUTHENTICATION = new Uint8Array(5);

/** Makes a device a node of a network, over the one link to it. */
export class Provisioner {
  private invite: Uint8Array | undefined;
  private capabilities: Uint8Array | undefined;
  private readonly keyPair: KeyPair;

  constructor(
    private readonly dialogue: ProvisioningDialogue,
    private readonly entropy: ProvisioningEntropy = freshEntropy,
  ) {
    this.keyPair = entropy.keyPair();
  }

  /** Lets the device show itself for some seconds and tell what it can do. A device takes one invitation a link. */
  async identify(attentionSeconds: number): Promise<ProvisioningCapabilities> {
    if (!this.capabilities) {
      this.invite = Uint8Array.of(attentionSeconds);
      await this.dialogue.send(Type.Invite, this.invite);
      this.keyPair.prepare();
      this.capabilities = await this.dialogue.expect(Type.Capabilities);
    }
    return decodeCapabilities(this.capabilities);
  }

  /**
   * Answers the device key. `joins` learns it before the device can have joined: a link that ends from then on
   * leaves open whether it has.
   */
  async provision(
    data: ProvisioningData,
    joins: (deviceKey: Uint8Array) => void = () => {},
  ): Promise<Uint8Array> {
    const { dialogue, entropy, keyPair, invite, capabilities } = this;
    if (!invite || !capabilities) throw new ProvisioningFailure('The device has not been identified');
    if (!decodeCapabilities(capabilities).algorithms.includes(P256_ALGORITHM)) {
      throw new ProvisioningFailure('The device offers no algorithm that is known here');
    }
    const start = START_WITHOUT_AUTHENTICATION;
    await dialogue.send(Type.Start, start);
    const { publicKey } = keyPair;
    await dialogue.send(Type.PublicKey, publicKey);
    const deviceKey = await dialogue.expect(Type.PublicKey);
    if (equalBytes(deviceKey, publicKey)) throw reflected();
    const secrets = new ProvisioningSecrets(await keyPair.sharedSecret(deviceKey), {
      invite,
      capabilities,
      start,
      provisionerKey: publicKey,
      deviceKey,
    });

    const random = entropy.random();
    const ownConfirmation = secrets.confirmation(random);
    await dialogue.send(Type.Confirmation, ownConfirmation);
    const confirmation = await dialogue.expect(Type.Confirmation);
    if (equalBytes(confirmation, ownConfirmation)) throw reflected();
    await dialogue.send(Type.Random, random);
    const deviceRandom = await dialogue.expect(Type.Random);
    if (!equalBytes(secrets.confirmation(deviceRandom), confirmation)) {
      throw new ProvisioningFailure('The confirmation is wrong', ProvisioningError.ConfirmationFailed);
    }

    const keys = secrets.session(random, deviceRandom);
    joins(keys.deviceKey);
    await dialogue.send(Type.Data, keys.seal(encodeProvisioningData(data)));
    await dialogue.expect(Type.Complete);
    return keys.deviceKey;
  }
}

/** Without this check an attacker could answer with our own values and never need to know a key. */
const reflected = () =>
  new ProvisioningFailure('The device repeats what it hears', ProvisioningError.InvalidFormat);
