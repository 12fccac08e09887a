/*
 * Answers a provisioner step by step until the sealed network data can be opened, then returns it
 * with the device key. The order is fixed: capabilities, public keys, confirmations, random
 * numbers, data. Later steps build on what was said before, and `dialogue.expect` throws at a PDU
 * out of turn. An outer function wraps the whole exchange to report errors to the other side.
 */
import { equalBytes } from '../bytes';
import { freshEntropy, type ProvisioningEntropy } from './Provisioner';
import { encodeCapabilities, P256_ALGORITHM } from './ProvisioningCapabilities';
import { decodeProvisioningData, type ProvisioningData } from './ProvisioningData';
import {
  type ProvisioningDialogue,
  ProvisioningError,
  ProvisioningFailure,
  ProvisioningPduType as Type,
} from './ProvisioningDialogue';
import { ProvisioningSecrets } from './ProvisioningSecrets';

interface ProvisioningDeviceOptions {
  elementCount: number;
  /** Lets the device draw attention for some seconds. */
  identify(seconds: number): void;
  entropy?: ProvisioningEntropy;
}

export interface Provisioned extends ProvisioningData {
  deviceKey: Uint8Array;
}

/** The side of the device that becomes a node. Rejects, and tells the other side, when anything is wrong. */
export async function beProvisioned(
  dialogue: ProvisioningDialogue,
  options: ProvisioningDeviceOptions,
): Promise<Provisioned> {
  try {
    return await answer(dialogue, options);
  } catch (error) {
    // Errors of other kinds, such as one thrown by `identify`, go out as UnexpectedError.
    const code = error instanceof ProvisioningFailure ? error.code : ProvisioningError.UnexpectedError;
    await dialogue.send(Type.Failed, [code]);
    throw error;
  }
}

async function answer(
  dialogue: ProvisioningDialogue,
  { elementCount, identify, entropy = freshEntropy }: ProvisioningDeviceOptions,
): Promise<Provisioned> {
  const invite = await dialogue.expect(Type.Invite);
  identify(invite[0]!);
  const capabilities = encodeCapabilities({
    numberElements: elementCount,
    algorithms: [P256_ALGORITHM],
    publicKeyType: 0,
    staticOOBType: 0,
    outputOOBSize: 0,
    outputOOBAction: [],
    inputOOBSize: 0,
    inputOOBAction: [],
  });
  await dialogue.send(Type.Capabilities, capabilities);

  const start = await dialogue.expect(Type.Start);
  // `Provisioner` sends five zero bytes here; any other choice would ask for something that the
  // capabilities above don't offer.
  if (start.some((byte) => byte !== 0)) {
    throw new ProvisioningFailure(
      'Only provisioning without authentication',
      ProvisioningError.InvalidFormat,
    );
  }
  const provisionerKey = await dialogue.expect(Type.PublicKey);
  const keyPair = entropy.keyPair();
  const { publicKey } = keyPair;
  await dialogue.send(Type.PublicKey, publicKey);
  // `Provisioner` builds the same record with the same roles. One differing byte gives another
  // salt, and then the confirmations don't match.
  const transcript = { invite, capabilities, start, provisionerKey, deviceKey: publicKey };
  const secrets = new ProvisioningSecrets(await keyPair.sharedSecret(provisionerKey), transcript);

  const confirmation = await dialogue.expect(Type.Confirmation);
  const random = entropy.random();
  await dialogue.send(Type.Confirmation, secrets.confirmation(random));
  const provisionerRandom = await dialogue.expect(Type.Random);
  // The provisioner has bound itself to its random number by the confirmation. Only when the
  // number fits does the device disclose its own.
  if (!equalBytes(secrets.confirmation(provisionerRandom), confirmation)) {
    throw new ProvisioningFailure('The confirmation is wrong', ProvisioningError.ConfirmationFailed);
  }
  await dialogue.send(Type.Random, random);

  // The provisioner's number goes first on both sides: swapped on one, it would give that side
  // other keys.
  const keys = secrets.session(provisionerRandom, random);
  const data = keys.open(await dialogue.expect(Type.Data));
  if (!data) throw new ProvisioningFailure('The data is forged', ProvisioningError.DecryptionFailed);
  // `Provisioner.provision` returns the device key only after this PDU.
  await dialogue.send(Type.Complete);
  return { ...decodeProvisioningData(data), deviceKey: keys.deviceKey };
}
