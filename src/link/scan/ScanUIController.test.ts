/*
 * Feeds advertisements to a real `ScanUIController` with real peripherals and checks what the list
 * keeps, merges, forgets and offers. `scanList` supplies only the environment and a stub for
 * translations, and its `hear` plays the part of a scan. The fake clock gives every sighting an
 * exact time, on which the order of forgetting depends.
 */
import { reaction } from 'mobx';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { defaultEnv } from '@/core/environment/Env';
import { dynamicText } from '@/core/translation/TranslatedText';
import { DeviceSignalStrenth } from '@/link/scan/DeviceSignalStrenth';
import { Peripheral } from './Peripheral';
import { ScanAdvertisement } from './ScanAdvertisement';
import { ScanUIController } from './ScanUIController';

const GENERIC = 'com.generic.ble.device';
const UUID = '0A'.repeat(18);

const translationService = {
  getDeviceNameForType: (type?: string | null) => dynamicText(`name of ${type}`),
};

function scanList(build = {}) {
  const createPeripheral = (advertisement: ScanAdvertisement) =>
    new Peripheral({ translationService }, advertisement);
  // The given build overrides single fields, so whatever a row leaves out comes from `defaultEnv`.
  const list = new ScanUIController({ env: { ...defaultEnv, ...build }, scanStore: { createPeripheral } });
  const hear = (id: string, record: Partial<ConstructorParameters<typeof ScanAdvertisement>[0]> = {}) =>
    list.handleScanAdvertisement(new ScanAdvertisement({ id, ...record }));
  return { list, hear };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a device keeps its type and name when it advertises less than before', () => {
  const { list, hear } = scanList();
  const peripheral = hear('P', { rssi: -70 });
  expect(peripheral).toMatchObject({ type: GENERIC, name: 'Device', macBytes: '' });
  hear('P', { name: 'UMAV12ABCDEF', serviceUUID: '1828' });
  // Carries nothing but a signal strength: only `rssi` may change, and what the second
  // advertisement taught must stay.
  hear('P', { rssi: -40 });
  expect(list.peripherals).toEqual([peripheral]);
  expect(peripheral).toMatchObject({
    type: 'com.orvanta.remote',
    displayName: 'name of com.orvanta.remote',
    name: 'UMAV12ABCDEF',
    macBytes: 'ABCDEF',
    hardwareVersion: '12',
    serviceUUID: '1828',
    rssi: -40,
  });
});

test('a Jung device that advertises under two ids is one device', () => {
  const named = ['P', { manufacturerData: '05270301002A000100112233445566' }] as const;
  // The first groups hold 66 55 44, FF FE, 33 22 11. Without FF FE and read backwards they give
  // 112233445566, which is how the data of the other one ends.
  const unnamed = ['665544FF-FE33-2211-0000-000000000000', {}] as const;
  // Both orders are needed, since either the listed peripheral or the new advertisement can be the
  // one with the data.
  for (const advertisements of [
    [named, unnamed],
    [unnamed, named],
  ]) {
    const { list, hear } = scanList();
    for (const [id, record] of advertisements) hear(id, record);
    expect(list.peripherals).toHaveLength(1);
  }
});

test('the list forgets the 100 devices that it heard least recently', () => {
  const { list, hear } = scanList();
  for (let i = 0; i < 1000; i++) {
    hear(`P${i}`);
    // Gives each device its own time, so that the order of age is certain.
    vi.advanceTimersByTime(1);
  }
  // Hearing P0 again makes it one of the newest, so P1 to P100 are the oldest when `new` brings
  // the list to 1001. Dropping 100 leaves 901, led by P101.
  hear('P0');
  hear('new');
  expect(list.peripherals).toHaveLength(901);
  expect(list.peripherals[0]!.id).toBe('P101');
  expect(list.peripherals.slice(-2).map(({ id }) => id)).toEqual(['P0', 'new']);
});

test('only devices that can join a network are offered, and again after they left one', () => {
  const { list, hear } = scanList();
  const lamp = { name: 'UMAV12ABCDEF', serviceData: UUID };
  hear('proxy', { ...lamp, serviceUUID: '1828' });
  // Without service data there is no mesh UUID to join with, so it isn't offered although the
  // service fits.
  hear('anonymous', { ...lamp, serviceUUID: '1827', serviceData: null });
  hear('lamp', { ...lamp, serviceUUID: '1827' });
  expect(list.dataList).toMatchObject([{ id: 'lamp' }]);
  const counts: number[] = [];
  // A reaction skips the initial value and fires only when the length changes.
  reaction(
    () => list.dataList.length,
    (count) => counts.push(count),
  );
  list.didProvisionDevice('lamp');
  hear('lamp', { ...lamp, serviceUUID: '1828' });
  hear('lamp', { ...lamp, serviceUUID: '1827' });
  // Provisioning gives 0, the proxy service leaves it at 0 without a call, and advertising for
  // provisioning again gives 1.
  expect(counts).toEqual([0, 1]);
});

const release = { isDev: false, isPrerelease: false };
// The same name can be offered or not depending on the build: the variant hides the first device
// in a release but not in development, and a prerelease shows one that a release leaves out.
test.each([
  ['UMAV12ABCDEF', release, true],
  ['UMAV12ABCDEF', { ...release, variant: 'ombrix' }, false],
  ['UMAV12ABCDEF', { variant: 'ombrix', isDev: true }, true],
  ['Sengled12', release, false],
  ['Sengled12', { isPrerelease: true }, true],
  ['unknown', release, false],
])('%s is offered in the build %j: %s', (name, build, isOffered) => {
  const { list, hear } = scanList(build);
  hear('P', { name, serviceData: UUID, serviceUUID: '1827' });
  expect(list.hasProvisionerPeripherals).toBe(isOffered);
});

// The limits belong to the stronger level: -90 is already medium and -60 already strong.
test.each([
  [-91, DeviceSignalStrenth.weak],
  [-90, DeviceSignalStrenth.medium],
  [-61, DeviceSignalStrenth.medium],
  [-60, DeviceSignalStrenth.strong],
])('a signal of %i dBm has the level %i', (rssi, level) => {
  expect(scanList().hear('P', { rssi }).displaySignalStrenth).toBe(level);
});
