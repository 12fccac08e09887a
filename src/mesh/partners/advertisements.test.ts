import { expect, test } from 'vitest';
import {
  extractMacAddressFromJungNodeId,
  isJungMeshUUID,
  parseJungManufacturerData,
} from './jungAdvertisement';
import { parseSteinelManufacturerData } from './steinelAdvertisement';

const jung = (code: string) => `052703${code}2a000100112233445566`;
const steinel = (product: string) => `0563${product}050a0007020a00`;

test.each([
  ['0100', 'de.jung.wallswitch.1button.mains'],
  ['0300', 'com.generic.ble.device'],
  ['0D00', null],
])('reads Jung data with the device code %s', (code, deviceType) => {
  expect(parseJungManufacturerData(jung(code))).toEqual({
    deviceType,
    version: 3,
    macAddress: '665544332211',
    macBytes: '332211',
    actuatorFunctionId: 42,
    sensorCfgId: 1,
  });
});

test.each([
  ['351F', 'de.steinel.sensor.truepresence', 'TruePresence COM1'],
  ['271A', 'com.generic.ble.device', 'Spot Way SC '],
  ['0100', 'com.generic.ble.device', undefined],
])('reads Steinel data with the product type %s', (product, deviceType, deviceName) => {
  expect(parseSteinelManufacturerData(steinel(product))).toMatchObject({
    deviceType,
    deviceName,
    version: '5.10.0',
    bootloaderVersion: 7,
    hwVersion: 2,
    hashId: 10,
  });
});

test.each([
  ['nothing', null],
  ['data cut in the last byte', -1],
  ['data without the last byte', -2],
  ['the company alone', 4],
])('makes nothing of %s', (_, end) => {
  const cut = (data: string) => (end === null ? null : data.slice(0, end));
  expect(parseJungManufacturerData(cut(jung('0100')))).toBeNull();
  expect(parseSteinelManufacturerData(cut(steinel('351F')))).toBeNull();
});

test("each parser leaves the other maker's data alone", () => {
  expect(parseJungManufacturerData(steinel('351F').padEnd(40, '0'))).toBeNull();
  expect(parseSteinelManufacturerData(jung('0100'))).toBeNull();
});

test('finds the MAC address in a Jung mesh UUID', () => {
  const uuid = 'A1B2C3FF-FED4-E5F6-0000-000000000000';
  expect(isJungMeshUUID(uuid)).toBe(true);
  expect(extractMacAddressFromJungNodeId(uuid)).toBe('A1B2C3D4E5F6');
  expect(isJungMeshUUID(uuid.toLowerCase())).toBe(false);
});
