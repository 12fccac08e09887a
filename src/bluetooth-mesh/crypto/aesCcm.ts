import { AesKey, type KeyInput } from './AesKey';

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
  const aes = AesKey.from(key);
  const sealed = new Uint8Array(plain.length + micLength);
  sealed.set(plain);
  const mic = authenticate(aes, nonce, plain, micLength, associated);
  applyKeyStream(aes, nonce, sealed.subarray(0, plain.length), mic);
  sealed.set(mic.subarray(0, micLength), plain.length);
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
  const length = sealed.length - micLength;
  if (length < 0) return undefined;
  const aes = AesKey.from(key);
  const plain = sealed.slice(0, length);
  const received = new Uint8Array(16);
  received.set(sealed.subarray(length));
  applyKeyStream(aes, nonce, plain, received);
  const expected = authenticate(aes, nonce, plain, micLength, associated);
  let difference = 0;
  for (let i = 0; i < micLength; i++) difference |= received[i]! ^ expected[i]!;
  return difference === 0 ? plain : undefined;
}

/** The CBC-MAC of RFC 3610 with a length field of two bytes. */
function authenticate(
  aes: AesKey,
  nonce: Uint8Array,
  plain: Uint8Array,
  micLength: MicLength,
  associated: Uint8Array,
): Uint8Array {
  if (nonce.length !== NONCE_LENGTH) throw new RangeError('The nonce has 13 bytes');
  if (plain.length > 0xffff || associated.length >= 0xff00) throw new RangeError('Text too long');
  const mac = new Uint8Array(16);
  mac[0] = (associated.length > 0 ? 0x40 : 0) | (((micLength - 2) / 2) << 3) | 1;
  mac.set(nonce, 1);
  mac[14] = plain.length >> 8;
  mac[15] = plain.length & 0xff;
  aes.encryptBlock(mac);
  if (associated.length > 0) {
    mac[0]! ^= associated.length >> 8;
    mac[1]! ^= associated.length & 0xff;
    absorb(aes, mac, associated, 2);
  }
  absorb(aes, mac, plain, 0);
  return mac;
}

function absorb(aes: AesKey, mac: Uint8Array, bytes: Uint8Array, start: number): void {
  let position = start;
  for (let i = 0; i < bytes.length; i++) {
    mac[position++]! ^= bytes[i]!;
    if (position === 16) {
      aes.encryptBlock(mac);
      position = 0;
    }
  }
  if (position > 0) aes.encryptBlock(mac);
}

/** Counter mode: block 0 belongs to the check value, the text starts at block 1. Works in place. */
function applyKeyStream(aes: AesKey, nonce: Uint8Array, text: Uint8Array, mic: Uint8Array): void {
  const stream = new Uint8Array(16);
  const nextBlock = (counter: number) => {
    stream[0] = 1;
    stream.set(nonce, 1);
    stream[14] = counter >> 8;
    stream[15] = counter & 0xff;
    aes.encryptBlock(stream);
  };
  nextBlock(0);
  for (let i = 0; i < 16; i++) mic[i]! ^= stream[i]!;
  for (let offset = 0, counter = 1; offset < text.length; offset += 16, counter++) {
    nextBlock(counter);
    const end = Math.min(16, text.length - offset);
    for (let i = 0; i < end; i++) text[offset + i]! ^= stream[i]!;
  }
}
