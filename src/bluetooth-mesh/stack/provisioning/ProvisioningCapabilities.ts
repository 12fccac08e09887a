/*
 * Turns a device's capabilities into the 11 bytes of their PDU and back. Lists of algorithms and
 * actions travel as 16-bit fields, big-endian, with one bit for each entry.
 */
import { bigEndian, concat, readBigEndian } from '../bytes';

/** What an unprovisioned device tells of itself. Algorithms and actions are the values of their bits: 1, 2, 4. */
export interface ProvisioningCapabilities {
  numberElements: number;
  algorithms: number[];
  publicKeyType: number;
  staticOOBType: number;
  outputOOBSize: number;
  outputOOBAction: number[];
  inputOOBSize: number;
  inputOOBAction: number[];
}

/** Key agreement on P-256 with AES-CMAC: the one that every device offers. */
export const P256_ALGORITHM = 1;

export const encodeCapabilities = (capabilities: ProvisioningCapabilities): Uint8Array =>
  concat(
    [capabilities.numberElements],
    bigEndian(bitField(capabilities.algorithms), 2),
    [capabilities.publicKeyType, capabilities.staticOOBType, capabilities.outputOOBSize],
    bigEndian(bitField(capabilities.outputOOBAction), 2),
    [capabilities.inputOOBSize],
    bigEndian(bitField(capabilities.inputOOBAction), 2),
  );

/**
 * Reads fixed offsets and checks no length: the caller passes 11 bytes, as
 * `ProvisioningDialogue.expect` ensures for this PDU.
 */
export const decodeCapabilities = (bytes: Uint8Array): ProvisioningCapabilities => ({
  numberElements: bytes[0]!,
  algorithms: bitsOf(readBigEndian(bytes, 1, 2)),
  publicKeyType: bytes[3]!,
  staticOOBType: bytes[4]!,
  outputOOBSize: bytes[5]!,
  outputOOBAction: bitsOf(readBigEndian(bytes, 6, 2)),
  inputOOBSize: bytes[8]!,
  inputOOBAction: bitsOf(readBigEndian(bytes, 9, 2)),
});

const bitField = (bits: number[]): number => bits.reduce((field, bit) => field | bit, 0);

/**
 * The bits come out in ascending order and once each, whatever the list was before: [4, 1, 1] is
 * packed into 5 and read as [1, 4]. Bits that are not set give 0 and are filtered out.
 */
const bitsOf = (field: number): number[] =>
  Array.from({ length: 16 }, (_, position) => field & (1 << position)).filter((bit) => bit !== 0);
