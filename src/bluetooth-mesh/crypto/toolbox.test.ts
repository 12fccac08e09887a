/*
 * Holds the key derivations and the CCM cipher to known answers, since another device can only
 * read a message if both sides reach exactly the same bytes. The derivations run one way; the
 * cipher is also reversed and must refuse whatever was altered.
 */
import { hexToBytes as bytes, bytesToHex as hex } from '@noble/hashes/utils.js';
import { expect, test } from 'vitest';
import { aesCcmDecrypt, aesCcmEncrypt, k1, k2, k3, k4, s1 } from './toolbox';

const key = bytes('f7a2a44f8e8a8029064f173ddc1e2b00');

test('8.1.1 s1 SALT generation function', () => {
  expect(hex(s1('test'))).toBe('b73cefbd641ef2ea598c2b6efb62f79c');
});

test('8.1.2 k1 function', () => {
  const derived = k1(
    bytes('3216d1509884b533248541792b877f98'),
    bytes('2ba14ffa0df84a2831938d57d276cab4'),
    bytes('5a09d60797eeb4478aada59db3352a0d'),
  );
  expect(hex(derived)).toBe('f6ed15a8934afbe7d83e8dcb57fcf5d7');
});

test.each([
  [
    '8.1.3 k2 function (flooding)',
    '00',
    0x7f,
    '9f589181a0f50de73c8070c7a6d27f46',
    '4c715bd4a64b938f99b453351653124f',
  ],
  [
    '8.1.4 k2 function (friendship)',
    '010203040506070809',
    0x73,
    '11efec0642774992510fb5929646df49',
    'd4d7cc0dfa772d836a8df9df5510d7a7',
  ],
])('%s', (_name, info, nid, encryptionKey, privacyKey) => {
  // With the nine bytes of the second row, the first block is made from 10 bytes and the later two
  // from 16 + 9 + 1 = 26.
  const material = k2(key, bytes(info));
  expect(material.nid).toBe(nid);
  expect(hex(material.encryptionKey)).toBe(encryptionKey);
  expect(hex(material.privacyKey)).toBe(privacyKey);
});

test('8.1.5 k3 function', () => {
  expect(hex(k3(key))).toBe('ff046958233db014');
});

test('8.1.6 k4 function', () => {
  expect(k4(bytes('3216d1509884b533248541792b877f98'))).toBe(0x38);
});

test('RFC 3610 packet vector 1: CCM with associated data and an 8-byte check value', () => {
  const ccmKey = bytes('c0c1c2c3c4c5c6c7c8c9cacbcccdcecf');
  const nonce = bytes('00000003020100a0a1a2a3a4a5');
  const associated = bytes('0001020304050607');
  const plain = bytes('08090a0b0c0d0e0f101112131415161718191a1b1c1d1e');
  const sealed = aesCcmEncrypt(ccmKey, nonce, plain, 8, associated);
  expect(hex(sealed)).toBe('588c979a61c663d2f066d0c2c0f989806d5f6b61dac38417e8d12cfdf926e0');
  expect(aesCcmDecrypt(ccmKey, nonce, sealed, 8, associated)).toEqual(plain);
  // The 23 bytes of text fill one block and 7 bytes of the next; 8 check bytes follow. So this
  // alters the first and last byte of the text, then the last of the check value.
  for (const position of [0, 22, 30]) {
    const forged = Uint8Array.from(sealed);
    forged[position]! ^= 1;
    expect(aesCcmDecrypt(ccmKey, nonce, forged, 8, associated)).toBeUndefined();
  }
  // Without the associated text, the flags of the first block differ too.
  expect(aesCcmDecrypt(ccmKey, nonce, sealed, 8)).toBeUndefined();
});
