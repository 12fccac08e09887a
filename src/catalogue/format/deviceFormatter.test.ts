import { expect, test } from 'vitest';
import { vendorMap } from '../vendorMap';
import { deviceFormatter } from './deviceFormatter';

const typesWhere = (holds: (type: string) => boolean) => [...vendorMap.keys()].filter(holds);

test('a preconfigured box reads the rest of its configuration only from a node that has one', () => {
  const { isPreconfiguredDevice, isPreconfiguredPartiallyDevice } = deviceFormatter;
  expect(typesWhere((type) => isPreconfiguredDevice(type) && !isPreconfiguredPartiallyDevice(type))).toEqual([
    'io.mirelo.ombrix.notification',
    'de.steinel.sc.rseries',
    'de.steinel.sc.rqseries',
    'de.steinel.sc.800series',
    'de.steinel.sc.cubeseries',
  ]);
  expect(typesWhere((type) => isPreconfiguredPartiallyDevice(type, false))).toEqual([]);
});

test('boxes, outputs and types that nobody knows are no sensors', () => {
  const types = ['com.orvanta.12v.quendra', 'com.orvanta.led.rgb', 'com.orvanta.gateway', 'com.example.lamp'];
  expect([...types, 'com.orvanta.switch'].filter((type) => deviceFormatter.getIsSensor({ type }))).toEqual([
    'com.orvanta.switch',
  ]);
});

test.each([
  ['com.orvanta.led.white', [32768], 'hsla(53, 100%, 50%, 0.50)'],
  ['com.orvanta.led.multiwhite.spot', [65535, 3850], 'hsla(44, 97%, 80.5%, 1)'],
  ['com.orvanta.led.multiwhite.spot', [65535], 'hsla(35, 99%, 64%, 1)'],
  ['de.rozize.lighting.pad.direct', [65535, 4000], 'hsla(192, 93%, 88%, 1)'],
  ['com.orvanta.led.rgb', [65535, 32768, 65535], 'hsla(180, 100%, 50%, 1.00)'],
  ['com.orvanta.led.rgb', [65535, 32768], 'hsla(0, 0%, 50%, 1.00)'],
  ['com.orvanta.led.rgb', [], 'hsla(0, 0%, 96%, 0)'],
  ['com.orvanta.motor', [1], 'hsla(0, 0%, 96%, 0)'],
])('%s with value %j is drawn in %s', (type, value, color) => {
  expect(deviceFormatter.getDeviceColor({ type, value })).toBe(color);
});

test('modules keep the numbers by which the device counts them', () => {
  const modules = deviceFormatter.modulesForDevice('de.fela.wallswitch.2button.mains');
  expect(modules.map(({ id, icon }) => [id, icon])).toEqual([
    [2, 'devices/felaSwitch2Buttons1'],
    [3, 'devices/felaSwitch2Buttons2'],
  ]);
});

test.each([
  ['4.8.9', true],
  ['4.9.0', true],
  ['4.9.1', false],
  ['2994', false],
  [null, false],
])('a remote with firmware %s has to be configured again after an update: %s', (version, needed) => {
  expect(deviceFormatter.getOtaReconfigurationNeeded('com.orvanta.remote', version)).toBe(needed);
});
