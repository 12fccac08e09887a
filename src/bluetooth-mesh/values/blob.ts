import { integerBetween } from './integerBetween';

/** The id under which an object is transferred: 8 bytes, low byte first. */
export const BLOBIdentifier = {
  of(id: number): number[] {
    integerBetween(0, Number.MAX_SAFE_INTEGER, id, 'BLOB id');
    return Array.from({ length: 8 }, (_, i) => Math.floor(id / 256 ** i) % 256);
  },
};

/** The size of a block as a power of two. */
export const BLOBBlockSizeLog = {
  of: (log: number): number => integerBetween(6, 32, log, 'block size'),
};

/** The longest message that the sender can take, in bytes. */
export const BLOBClientMTUSize = {
  of: (bytes: number): number => integerBetween(20, 0xffff, bytes, 'MTU size'),
};

/** How a node names the chunks of a block that it still lacks. */
export enum BLOBChunkFormat {
  AllMissing = 0,
  NoneMissing = 1,
  SomeMissing = 2,
  EncodedMissing = 3,
}
