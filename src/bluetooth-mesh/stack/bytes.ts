/**
 * Joins, compares and converts byte arrays for the stack's big-endian formats; reading and writing
 * work in place at an offset, without checking bounds.
 */
export function concat(...parts: ArrayLike<number>[]): Uint8Array {
  const joined = new Uint8Array(parts.reduce((sum, part) => sum + part.length, 0));
  let offset = 0;
  for (const part of parts) {
    joined.set(part, offset);
    offset += part.length;
  }
  return joined;
}

export const equalBytes = (a: Uint8Array, b: Uint8Array): boolean =>
  a.length === b.length && a.every((byte, index) => byte === b[index]);

/** The lowest `length` bytes of a number, at most four, high byte first. */
export function bigEndian(value: number, length: number): Uint8Array {
  const bytes = new Uint8Array(length);
  writeBigEndian(bytes, 0, value, length);
  return bytes;
}

export function writeBigEndian(bytes: Uint8Array, offset: number, value: number, length: number): void {
  // Storing into the array keeps only the lowest 8 bits of the rest: 0x3129ab becomes ab, 29, 31
  // from the end backwards.
  for (let i = length - 1, rest = value; i >= 0; i--, rest >>>= 8) bytes[offset + i] = rest;
}

export const readBigEndian = (bytes: Uint8Array, offset: number, length: number): number => {
  let value = 0;
  // Multiplying instead of shifting keeps four-byte values from 0x80000000 up positive.
  for (let i = offset; i < offset + length; i++) value = value * 256 + bytes[i]!;
  return value;
};
