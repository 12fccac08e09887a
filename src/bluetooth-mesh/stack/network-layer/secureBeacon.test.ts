/*
 * Holds beacons against fixed bytes in both directions, and follows an IV index through an update
 * and through its first confirmation. The steps of the update share one object, so each expected
 * value depends on those before it.
 */
import { hexToBytes as bytes, bytesToHex as hex } from '@noble/hashes/utils.js';
import { expect, test } from 'vitest';
import { IvIndex } from './IvIndex';
import { NetworkKeys } from './NetworkKeys';
import { decodeSecureBeacon, encodeSecureBeacon } from './secureBeacon';

const keys = NetworkKeys.from(bytes('7dd7364cd842ad18c17c2b820c84c3d6'));

test.each([
  ['8.4.3 Secure Network beacon', 0x12345678, false, '01003ecaff672f673370123456788ea261582f364f6f'],
  ['8.4.4 IV update in progress', 0x12345679, true, '01023ecaff672f67337012345679c2af80ad072a135c'],
  ['8.4.5 IV update complete', 0x12345679, false, '01003ecaff672f67337012345679c62f09e4c957f59d'],
])('%s', (_name, ivIndex, isIvUpdating, beacon) => {
  expect(hex(encodeSecureBeacon(keys, { ivIndex, isIvUpdating }))).toBe(beacon);
  expect(decodeSecureBeacon(keys, bytes(beacon))).toEqual({ ivIndex, isIvUpdating });
  const forged = bytes(beacon);
  // Byte 13 is the last of the IV index, which the check at the end covers.
  forged[13]! ^= 1;
  expect(decodeSecureBeacon(keys, forged)).toBeUndefined();
  expect(decodeSecureBeacon(keys, bytes(beacon).subarray(0, 21))).toBeUndefined();
});

test('the IV index follows an update, sends under the former one meanwhile and never goes back', () => {
  const index = new IvIndex({ ivIndex: 5, isIvUpdating: false, isConfirmed: true });
  // Older news is passed over: 5 after 6, and an update to 6 once 6 is complete. From 6, a jump of
  // 43 is refused and one of 42 taken, which leads to 48.
  const steps: [number, boolean, sending: number][] = [
    [6, true, 5],
    [5, false, 5],
    [6, false, 6],
    [6, true, 6],
    [6 + 43, false, 6],
    [6 + 42, false, 48],
  ];
  for (const [ivIndex, isIvUpdating, sending] of steps) {
    index.follow({ ivIndex, isIvUpdating });
    expect(index.forSending).toBe(sending);
  }
  // The argument picks the index with that lowest bit: 48 is even, 47 the odd one before it.
  expect([index.forReceived(0), index.forReceived(1)]).toEqual([48, 47]);
});

test('an index that the network has not confirmed yet is corrected by any distance', () => {
  const index = new IvIndex({ ivIndex: 0, isIvUpdating: false, isConfirmed: false });
  index.follow({ ivIndex: 1000, isIvUpdating: false });
  // The first beacon counts as the confirmation, so 5000 is now too far from 1000.
  index.follow({ ivIndex: 5000, isIvUpdating: false });
  expect(index.forSending).toBe(1000);
});
