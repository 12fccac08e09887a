/** The lowest byte first, as in nearly all that mesh devices keep and say. */
export const toBytes = (value: number, width = 2): number[] =>
  Array.from({ length: width }, (_, index) => Math.floor(value / 256 ** index) % 256);

/** Bytes that aren't there count as 0. */
export const toNumber = (bytes: readonly number[], offset = 0, width = 2): number =>
  bytes.slice(offset, offset + width).reduce((value, byte, index) => value + byte * 256 ** index, 0);
