/*
 * Checks both ways of recognising a network from advertised service data, using one fixed key.
 */
import { expect, test } from 'vitest';
import { fromHex, toHex } from './bytes';
import { MeshAddress } from './MeshAddress';
import { NetworkId } from './NetworkId';

const id = NetworkId.ofKey('7dd7364cd842ad18c17c2b820c84c3d6');

test('a proxy is recognised by its network id', () => {
  expect(toHex(id.raw)).toBe('3ECAFF672F673370');
  expect(id.matchesServiceData(fromHex('003ecaff672f673370'))).toBe(true);
  expect(id.matchesServiceData(fromHex('003ecaff672f673371'))).toBe(false);
  // A matching prefix is not enough: one extra byte must fail.
  expect(id.matchesServiceData(fromHex('003ecaff672f67337000'))).toBe(false);
});

test('a node is recognised by the hash of its address', () => {
  // Type byte 1, then 8 bytes of hash, then the 8 random bytes that went into it.
  const advertised = fromHex('0100861765aefcc57b34ae608fbbc1f2c6');
  const matches = (address: string, data = advertised) =>
    id.matchesNodeIdServiceData(data, MeshAddress.fromString(address).asUInt16BE);
  expect(matches('1201')).toBe(true);
  expect(matches('1202')).toBe(false);
  expect(matches('1201', advertised.slice(0, 16))).toBe(false);
  // Hash and random number still fit here; the type byte alone causes the refusal.
  expect(matches('1201', [0, ...advertised.slice(1)])).toBe(false);
});
