/*
 * Checks the encoding of network PDUs against published samples, and that damaged ones are
 * refused. Each sample runs both ways: the fields must encode to the exact bytes, and the bytes
 * must decode to the same fields. The second test takes one valid PDU and cuts or alters it at
 * every position, which exercises the length limits, the network identifier and the check value in
 * turn.
 */
import { hexToBytes as bytes, bytesToHex as hex } from '@noble/hashes/utils.js';
import { expect, test } from 'vitest';
import { NetworkKeys } from './NetworkKeys';
import { decodeNetworkPdu, encodeNetworkPdu, type NetworkPduKind } from './NetworkMessage';

/**
 * Its identifier is 0x68, so PDUs begin with 68 under an even IV index and with e8 under an odd
 * one, where the top bit is set.
 */
const NETWORK_KEY = '7dd7364cd842ad18c17c2b820c84c3d6';
const PROXY_SAMPLE_KEY = 'd1aafb2a1a3c281cbdb0e960edfad852';

/** Messages of sections 8.3 and 8.9: control flag, TTL, sequence, source, destination, transport PDU, network PDU. */
const SAMPLES: [string, number, boolean, number, number, number, number, string, string][] = [
  [
    '8.3.1 Message #1',
    0x12345678,
    true,
    0,
    0x000001,
    0x1201,
    0xfffd,
    '034b50057e400000010000',
    '68eca487516765b5e5bfdacbaf6cb7fb6bff871f035444ce83a670df',
  ],
  [
    '8.3.2 Message #2',
    0x12345678,
    true,
    0,
    0x014820,
    0x2345,
    0x1201,
    '04320308ba072f',
    '68d4c826296d7979d7dbc0c9b4d43eebec129d20a620d01e',
  ],
  [
    '8.3.3 Message #3',
    0x12345678,
    true,
    0,
    0x2b3832,
    0x2fe3,
    0x1201,
    '04fa0205a6000a',
    '68da062bc96df253273086b8c5ee00bdd9cfcc62a2ddf572',
  ],
  [
    '8.3.6 Message #6, segment 0',
    0x12345678,
    false,
    4,
    0x3129ab,
    0x0003,
    0x1201,
    '8026ac01ee9dddfd2169326d23f3afdf',
    '68cab5c5348a230afba8c63d4e686364979deaf4fd40961145939cda0e',
  ],
  [
    '8.3.6 Message #6, segment 1',
    0x12345678,
    false,
    4,
    0x3129ac,
    0x0003,
    0x1201,
    '8026ac21cfdc18c52fdef772e0e17308',
    '681615b5dd4a846cae0c032bf0746f44f1b8cc8ce5edc57e55beed49c0',
  ],
  [
    '8.3.7 Message #7',
    0x12345678,
    true,
    11,
    0x014835,
    0x2345,
    0x0003,
    '00a6ac00000002',
    '68e476b5579c980d0d730f94d7f3509df987bb417eb7c05f',
  ],
  [
    '8.3.8 Message #8',
    0x12345678,
    false,
    4,
    0x3129ad,
    0x0003,
    0x1201,
    '8026ac01ee9dddfd2169326d23f3afdf',
    '684daa6267c2cf0e2f91add6f06e66006844cec97f973105ae2534f958',
  ],
  [
    '8.3.9 Message #9',
    0x12345678,
    true,
    11,
    0x014836,
    0x2345,
    0x0003,
    '00a6ac00000003',
    '68aec467ed4901d85d806bbed248614f938067b0d983bb7b',
  ],
  [
    '8.3.16 Message #16',
    0x12345678,
    false,
    11,
    0x000006,
    0x1201,
    0x0003,
    '0089511bf1d1a81c11dcef',
    '68e80e5da5af0e6b9be7f5a642f2f98680e61c3a8b47f228',
  ],
  [
    '8.3.17 Message #17',
    0x12345678,
    false,
    10,
    0x000006,
    0x1201,
    0x0003,
    '0089511bf1d1a81c11dcef',
    '68b2bd2c1e1b6f2a80d381b91f824dd4f0a3cd54cea23b7a',
  ],
  [
    '8.3.18 Message #18',
    0x12345678,
    false,
    3,
    0x000007,
    0x1201,
    0xffff,
    '665a8bde6d9106ea078a',
    '6848cba437860e5673728a627fb938535508e21a6baf57',
  ],
  [
    '8.3.20 Message #20',
    0x12345677,
    false,
    3,
    0x070809,
    0x1234,
    0xffff,
    '669c9803e110fea929e9542d',
    'e85cca51e2e8998c3dc87344a16c787f6b08cc897c941a5368',
  ],
  [
    '8.3.24 Message #24, segment 1',
    0x12345677,
    false,
    3,
    0x07080e,
    0x1234,
    0x9736,
    'e6a034211c01cea6',
    'e8a7d0f0a2ea42dc2f4dd6fb4db33a6c088d023b47',
  ],
  [
    '8.9.1 Set Filter Type',
    0x12345678,
    true,
    0,
    0x000001,
    0x0001,
    0x0000,
    '0000',
    '10386bd60efbbb8b8c28512e792d3711f4b526',
  ],
];

test.each(SAMPLES)('%s', (name, ivIndex, isControl, ttl, sequence, source, destination, payload, pdu) => {
  // The section number at the start of the name picks both the key and the kind of nonce, so a new
  // proxy sample has to keep that prefix.
  const isProxy = name.startsWith('8.9');
  const kind: NetworkPduKind = isProxy ? 'proxy configuration' : 'network';
  const keys = NetworkKeys.from(bytes(isProxy ? PROXY_SAMPLE_KEY : NETWORK_KEY));
  const message = { keys, ivIndex, isControl, ttl, sequence, source, destination, payload: bytes(payload) };
  // The length follows from the fields: Message #1 is a control message with 11 bytes of payload,
  // so 7 + 2 + 11 + 8 = 28 bytes. Other messages have a check value of 4 bytes instead of 8.
  expect(hex(encodeNetworkPdu(message, kind))).toBe(pdu);
  // The sample's full IV index is supplied whatever the bit in the PDU says, so choosing between
  // two indexes isn't tested here.
  expect(decodeNetworkPdu(bytes(pdu), keys, () => ivIndex, kind)).toEqual(message);
});

test('gives nothing for PDUs that are cut off, changed or of another network', () => {
  const keys = NetworkKeys.from(bytes(NETWORK_KEY));
  const decode = (pdu: Uint8Array) => decodeNetworkPdu(pdu, keys, () => 0x12345678);
  const pdu = bytes('6848cba437860e5673728a627fb938535508e21a6baf57');
  // Shows that the PDU is good as it stands; otherwise the refusals below would prove nothing.
  expect(decode(pdu)).toBeDefined();
  // Of the 23 bytes, up to 13 are refused as too short; from 14 to 22 the check value no longer
  // matches.
  for (let length = 0; length < pdu.length; length++) expect(decode(pdu.subarray(0, length))).toBeUndefined();
  for (let i = 0; i < pdu.length; i++) {
    // In the first byte the flipped bit changes the network identifier, 0x68 to 0x78. Anywhere
    // else it alters the nonce, the encrypted part or the check value, so decryption fails.
    expect(decode(pdu.map((byte, index) => (index === i ? byte ^ 0x10 : byte)))).toBeUndefined();
  }
  // The first byte fits the network, so it is the upper limit of 29 bytes that refuses this one.
  expect(decode(new Uint8Array(300).fill(0x68))).toBeUndefined();
});
