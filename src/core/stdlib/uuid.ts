import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { randomBytes } from '@/platform/random';

const asUUID = (bytes: Uint8Array, version: number): string => {
  bytes[6] = (bytes[6]! & 0x0f) | (version << 4);
  bytes[8] = (bytes[8]! & 0x3f) | 0x80;
  const digits = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5').toUpperCase();
};

/** A new random UUID in upper case: the ids of networks are compared letter for letter. */
export const v4 = (): string => asUUID(randomBytes(16), 4);

/** Always the same for a text. */
export const uuidFor = (text: string): string => asUUID(sha256(utf8ToBytes(text)).slice(0, 16), 8);
