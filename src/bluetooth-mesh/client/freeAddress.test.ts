/*
 * Checks which address a new device gets: the start of the lowest free run that holds its
 * elements, remembered addresses as a last resort, and none if no run is long enough.
 */
import { expect, test } from 'vitest';
import { freeAddress } from './freeAddress';

const node = (address: number, elementCount: number) => ({
  uuid: '',
  address,
  elementCount,
  deviceKey: new Uint8Array(16),
});

test.each([
  ['the first device', [], 2, [], 0x0001],
  ['a gap that is wide enough', [node(1, 2), node(4, 1), node(7, 2)], 2, [], 0x0005],
  ['no address of a former device', [node(1, 1)], 2, [2, 3, 4], 0x0005],
  ['a former one when nothing else is left', [node(1, 4)], 4, [5, 6, 7], 0x0005],
  ['none in a full network', [node(1, 6)], 3, [], undefined],
])('gives %s', (_name, nodes, elementCount, remembered, expected) => {
  const network = { address: 0x7fff, nodes, unicastRanges: [{ low: 1, high: 8 }] };
  expect(freeAddress(network, elementCount, new Set(remembered))).toBe(expected);
});

test('never gives the own address of the phone', () => {
  // Without ranges the whole one counts. It begins with 1, which the phone has itself.
  expect(freeAddress({ address: 1, nodes: [], unicastRanges: [] }, 1, new Set())).toBe(2);
});
