/*
 * Checks that a PDU of 65 bytes is cut into writes of at most 20 bytes and put together again, and
 * that parts which don't fit leave nothing behind in the reader. `PARTS` and `PUBLIC_KEY` are two
 * forms of the same data.
 */
import { hexToBytes as bytes, bytesToHex as hex } from '@noble/hashes/utils.js';
import { expect, test } from 'vitest';
import { ProxyPduReader, ProxyPduType, splitProxyPdu } from './ProxyPdu';

const PARTS = [
  '43032c31a47b5779809ef44cb5eaaf5c3e43d5f8',
  '83faad4a8794cb987e9b03745c78dd9195121838',
  '8398dfbecd52e2408e43871fd021109117bd3ed4',
  'c3eaf8437743715d4f',
];
const PUBLIC_KEY = {
  type: ProxyPduType.Provisioning,
  bytes: bytes(
    '032c31a47b5779809ef44cb5eaaf5c3e43d5f8faad4a8794cb987e9b03745c78dd919512183898dfbecd52e2408e43871fd021109117bd3ed4eaf8437743715d4f',
  ),
};

const read = (parts: string[]) => {
  const reader = new ProxyPduReader();
  return parts.map((part) => reader.read(bytes(part))).filter((pdu) => pdu !== undefined);
};

test('8.8 PB-GATT SAR sample data', () => {
  expect(splitProxyPdu(PUBLIC_KEY, 20).map(hex)).toEqual(PARTS);
  expect(read(PARTS)).toEqual([PUBLIC_KEY]);
});

const [first, middle, , last] = PARTS as [string, string, string, string];

// In the last case the first part and six middle ones make 7 * 19 = 133 bytes, above the limit of
// 128; the parts after that have no beginning any more.
test.each([
  ['a part without a beginning', [middle, last]],
  ['an end of another type', [first, 'c000']],
  ['an unknown type', ['3f01']],
  ['an empty write', ['']],
  ['a PDU without end', [first, ...Array(1000).fill(middle), last]],
])('drops %s and reads on', (_name, parts) => {
  expect(read([...parts, '0001'])).toEqual([{ type: ProxyPduType.NetworkPdu, bytes: Uint8Array.of(1) }]);
});
