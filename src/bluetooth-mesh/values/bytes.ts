import { integerBetween } from './integerBetween';

export type Bytes = ArrayLike<number>;

/** What tells the time is written when it leaves. Its length never changes. */
export type Payload = Bytes | (() => Bytes);

export const written = (payload: Payload): Bytes => (typeof payload === 'function' ? payload() : payload);

/** Two upper-case digits for each byte. */
export const toHex = (bytes: Bytes): string =>
  Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0'))
    .join('')
    .toUpperCase();

export function fromHex(text: string): number[] {
  if (text.length % 2 !== 0 || /[^0-9a-f]/i.test(text))
    throw new RangeError('Not a row of hexadecimal bytes');
  return Array.from({ length: text.length / 2 }, (_, i) => Number.parseInt(text.slice(2 * i, 2 * i + 2), 16));
}

export const fromUInt8 = (value: number): number[] => [integerBetween(0, 0xff, value, 'byte')];

/** UTF-8 behind one byte that counts its bytes. */
export function fromUInt8StringWithLength(text: string): number[] {
  const utf8 = new TextEncoder().encode(text);
  if (utf8.length > 0xff) throw new RangeError(`A text of ${utf8.length} bytes is too long: 255 fit`);
  return [utf8.length, ...utf8];
}

export const fromUInt8StringWithLengthArray = (texts: readonly string[]): number[] =>
  texts.flatMap(fromUInt8StringWithLength);
