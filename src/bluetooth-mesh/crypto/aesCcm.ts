import { AesBlock, AesKey, type KeyInput } from './AesKey';

export type MicLength = 4 | 8;

const EMPTY = new Uint8Array(0);
const NONCE_LENGTH = 13;

/** Appends a check value of `micLength` bytes to the encrypted text. */
export function aesCcmEncrypt(
  key: KeyInput,
  nonce: Uint8Array,
  plain: Uint8Array,
  micLength: MicLength,
  associated: Uint8Array = EMPTY,
): Uint8Array {
  const sealed = new Uint8Array(plain.length + micLength);
  sealed.set(plain);
  sealInPlace(AesKey.from(key), nonce, sealed, 0, micLength, associated);
  return sealed;
}

/** Answers `undefined` when the check value doesn't fit: the text is forged, damaged or of another key. */
export function aesCcmDecrypt(
  key: KeyInput,
  nonce: Uint8Array,
  sealed: Uint8Array,
  micLength: MicLength,
  associated: Uint8Array = EMPTY,
): Uint8Array | undefined {
  if (sealed.length < micLength) return undefined;
  const plain = sealed.slice();
  const isGenuine = openInPlace(AesKey.from(key), nonce, plain, 0, micLength, associated);
  return isGenuine ? plain.subarray(0, plain.length - micLength) : undefined;
}

/** Encrypts what stands from `start` on in place. The last `micLength` bytes are room for the check value. */
export function sealInPlace(
  key: AesKey,
  nonce: Uint8Array,
  message: Uint8Array,
  start: number,
  micLength: MicLength,
  associated: Uint8Array = EMPTY,
): void {
  const end = message.length - micLength;
  pass(key, nonce, message, start, end, micLength, associated, false);
  for (let i = 0; i < micLength; i++) message[end + i] = check.bytes[i]!;
}

/** The reverse. Answers whether the check value fits; if it doesn't, what stands there is of no use. */
export function openInPlace(
  key: AesKey,
  nonce: Uint8Array,
  message: Uint8Array,
  start: number,
  micLength: MicLength,
  associated: Uint8Array = EMPTY,
): boolean {
  const end = message.length - micLength;
  pass(key, nonce, message, start, end, micLength, associated, true);
  let difference = 0;
  for (let i = 0; i < micLength; i++) difference |= message[end + i]! ^ check.bytes[i]!;
  return difference === 0;
}

/** Every message uses these: none waits for anything on its way through the cipher. */
const counter = new AesBlock();
const stream = new AesBlock();
const check = new AesBlock();

/**
 * RFC 3610 with a length field of two bytes, the check value (CBC-MAC) and the text (counter mode) in one go.
 * Leaves the encrypted check value in `check`.
 */
function pass(
  key: AesKey,
  nonce: Uint8Array,
  message: Uint8Array,
  start: number,
  end: number,
  micLength: MicLength,
  associated: Uint8Array,
  isSealed: boolean,
): void {
  if (nonce.length !== NONCE_LENGTH) throw new RangeError('The nonce has 13 bytes');
  if (end - start > 0xffff || associated.length >= 0xff00) throw new RangeError('Text too long');
  for (let i = 0; i < NONCE_LENGTH; i++) counter.bytes[1 + i] = nonce[i]!;
  beginBlock(check, (associated.length > 0 ? 0x40 : 0) | (((micLength - 2) / 2) << 3) | 1, end - start);
  key.encrypt(check);
  if (associated.length > 0) absorb(key, associated);

  for (let offset = start, index = 1; offset < end; offset += 16, index++) {
    beginBlock(stream, 1, index);
    key.encrypt(stream);
    const length = Math.min(16, end - offset);
    for (let i = 0; i < length; i++) {
      const before = message[offset + i]!;
      const after = before ^ stream.bytes[i]!;
      message[offset + i] = after;
      check.bytes[i]! ^= isSealed ? after : before;
    }
    key.encrypt(check);
  }

  beginBlock(stream, 1, 0);
  key.encrypt(stream);
  for (let i = 0; i < 4; i++) check.words[i]! ^= stream.words[i]!;
}

/** Each block of a message consists of flags, nonce and a number. */
function beginBlock({ bytes, words }: AesBlock, flags: number, number: number): void {
  for (let i = 0; i < 4; i++) words[i] = counter.words[i]!;
  bytes[0] = flags;
  bytes[14] = number >> 8;
  bytes[15] = number;
}

/** The length of the associated text stands before it. */
function absorb(key: AesKey, associated: Uint8Array): void {
  check.bytes[0]! ^= associated.length >> 8;
  check.bytes[1]! ^= associated.length & 0xff;
  let position = 2;
  for (const byte of associated) {
    if (position === 16) {
      key.encrypt(check);
      position = 0;
    }
    check.bytes[position++]! ^= byte;
  }
  key.encrypt(check);
}
