/*
 * Checks how raw scan records become advertisements: which service is picked, how service data are
 * read, and which source wins for type and MAC digits. Most cases build the advertisement
 * directly, and those on service choice go through fromNative.
 */
import { describe, expect, test } from 'vitest';
import { ScanAdvertisement, uuidFromServiceData } from './ScanAdvertisement';

/**
 * Sets a short id into the Bluetooth base UUID: 1828 becomes 00001828-0000-1000-8000-00805F9B34FB.
 */
const full = (short: string) => `0000${short}-0000-1000-8000-00805F9B34FB`;

const data = {
  id: 'P',
  name: null,
  localName: null,
  rssi: -50,
  serviceUUIDs: [] as string[],
  serviceData: {},
  manufacturerData: null,
};

describe('the first mesh service of a record counts', () => {
  // In the first row 180F is passed over and 1828 wins because it comes before 1827. In the second
  // the service is found, but the record holds no data under its UUID.
  test.each([
    [[full('180F'), full('1828'), full('1827')], '1828', '00AA'],
    [[full('1827')], '1827', null],
    [[full('180F')], null, null],
    [[], null, null],
  ])('%j', (serviceUUIDs, serviceUUID, serviceData) => {
    const record = { ...data, serviceUUIDs, serviceData: { [full('1828')]: '00AA', [full('180F')]: '64' } };
    expect(ScanAdvertisement.fromNative({ data: record })).toMatchObject({ serviceUUID, serviceData });
  });

  test('a record without a device says nothing', () => {
    expect(ScanAdvertisement.fromNative({})).toBeUndefined();
  });
});

// The first row has 18 bytes, of which the last two are cut off. Fifteen bytes make 30 digits, two
// short of a UUID.
test.each([
  [`${'0a'.repeat(16)}0000`, '0A0A0A0A-0A0A-0A0A-0A0A-0A0A0A0A0A0A'],
  ['0a'.repeat(15), null],
  [null, null],
])('the service data %s begin with the UUID %s', (serviceData, uuid) => {
  expect(uuidFromServiceData(serviceData)).toBe(uuid);
});

// Nine bytes starting with 0 show a network, and a tenth byte spoils that. For a node the first
// byte alone decides.
test.each([
  [`00${'11'.repeat(8)}`, true, false],
  [`00${'11'.repeat(9)}`, false, false],
  [`01${'11'.repeat(16)}`, false, true],
])('service data %s show the network: %s, the node: %s', (serviceData, isNetwork, isNode) => {
  const advertisement = new ScanAdvertisement({ id: 'P', serviceData });
  expect(advertisement.isNetworkIdAdvertisement).toBe(isNetwork);
  expect(advertisement.isNodeIdAdvertisement).toBe(isNode);
});

// Only the listed fields are compared. Later sources override earlier ones: Jung data replace the
// name's type even with null, digits from the mesh UUID replace those of the Jung data, and
// Steinel data replace what the name told.
test.each([
  ['nothing', {}, { name: 'Device', type: 'com.generic.ble.device', macBytes: '', rssi: 0 }],
  [
    'a name',
    { name: 'other', localName: 'UMAV12ABCDEF' },
    { name: 'UMAV12ABCDEF', type: 'com.orvanta.remote', macBytes: 'ABCDEF', hardwareVersion: '12' },
  ],
  [
    'Jung data of an unknown kind',
    { manufacturerData: '0527030D002A000100112233445566' },
    { type: null, macBytes: '332211', jung: { macAddress: '665544332211' } },
  ],
  [
    'Jung data and a mesh UUID of this maker',
    {
      manufacturerData: '05270301002A000100112233445566',
      serviceData: 'A1B2C3FFFED4E5F600000000000000000000',
    },
    { type: 'de.jung.wallswitch.1button.mains', macBytes: 'D4E5F6' },
  ],
  [
    'Steinel data',
    { name: 'UMAV12ABCDEF', manufacturerData: '0563351F050A0007020A00' },
    { type: 'de.steinel.sensor.truepresence', macBytes: '10', steinel: { version: '5.10.0' } },
  ],
])('type and MAC bytes come from %s', (_name, record, expected) => {
  expect(new ScanAdvertisement({ id: 'P', ...record })).toMatchObject(expected);
});
