/*
 * Checks that short and long service UUIDs are recognised whatever their case, and that others are
 * refused.
 */
import { expect, test } from 'vitest';
import { ServiceUUID, serviceDescription, serviceUUIDMatches, serviceUUIDToShort } from './ServiceUUID';

test.each([
  ['00001828-0000-1000-8000-00805f9b34fb', '1828', ServiceUUID.proxy],
  ['fe59', 'fe59', ServiceUUID.dfu],
  ['0000fe59-0000-1000-8000-00805f9b34fb', 'FE59', ServiceUUID.dfu],
])('recognises %s', (reported, short, service) => {
  expect(serviceUUIDToShort(reported)).toBe(short);
  expect(serviceUUIDMatches(reported, service)).toBe(true);
});

test.each([undefined, '', '6e400001-b5a3-f393-e0a9-e50e24dcca9e'])('%j is no mesh service', (reported) => {
  expect(serviceUUIDToShort(reported)).toBeUndefined();
  expect(serviceUUIDMatches(reported, ServiceUUID.proxy)).toBe(false);
});

test('names a service by its short id only', () => {
  // The lookup is exact: `fe59` differs in case from `FE59`, hence `unknown`.
  expect(['1828', 'fe59', null].map(serviceDescription)).toEqual(['proxy', 'unknown', 'unknown']);
});
