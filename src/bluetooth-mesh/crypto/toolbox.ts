import { cmac } from '@noble/ciphers/aes.js';
import { AesBlock, AesKey, type KeyInput } from './AesKey';

export { aesCcmDecrypt, aesCcmEncrypt, type MicLength, openInPlace, sealInPlace } from './aesCcm';

const ascii = (text: string) => Uint8Array.from(text, (char) => char.charCodeAt(0));

export const aesCmac = (key: Uint8Array, message: Uint8Array): Uint8Array => cmac(message, key);

/** The mesh security function e: one block of 16 bytes. */
export function aesEcb(key: KeyInput, block: ArrayLike<number>): Uint8Array {
  const encrypted = new AesBlock();
  encrypted.bytes.set(block);
  AesKey.from(key).encrypt(encrypted);
  return encrypted.bytes;
}

export const s1 = (message: Uint8Array | string): Uint8Array =>
  aesCmac(new Uint8Array(16), typeof message === 'string' ? ascii(message) : message);

export const k1 = (key: Uint8Array, salt: Uint8Array, info: Uint8Array | string): Uint8Array =>
  aesCmac(aesCmac(salt, key), typeof info === 'string' ? ascii(info) : info);

export interface NetworkSecurityMaterial {
  /** 7 bits that tell which network key a message may belong to. */
  nid: number;
  encryptionKey: Uint8Array;
  privacyKey: Uint8Array;
}

const FLOODING = Uint8Array.of(0);

/** `info` is a single zero byte for ordinary messages; friends put their own credentials there. */
export function k2(key: Uint8Array, info: Uint8Array = FLOODING): NetworkSecurityMaterial {
  const t = aesCmac(s1('smk2'), key);
  const block = (before: Uint8Array, index: number) => aesCmac(t, Uint8Array.of(...before, ...info, index));
  const t1 = block(new Uint8Array(0), 1);
  const encryptionKey = block(t1, 2);
  return { nid: t1[15]! & 0x7f, encryptionKey, privacyKey: block(encryptionKey, 3) };
}

/** 8 bytes: the network id. */
export const k3 = (key: Uint8Array): Uint8Array =>
  aesCmac(aesCmac(s1('smk3'), key), ascii('id64\x01')).subarray(8);

/** 6 bits: the identifier of an application key. */
export const k4 = (key: Uint8Array): number =>
  aesCmac(aesCmac(s1('smk4'), key), ascii('id6\x01'))[15]! & 0x3f;
