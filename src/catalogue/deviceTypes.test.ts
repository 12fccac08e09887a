import mapValues from 'lodash/mapValues';
import pick from 'lodash/pick';
import { expect, onTestFinished, test } from 'vitest';
import * as deviceTypes from './deviceTypes';
import {
  getOtaNotSupported,
  getOtaReconfigurationNeeded,
  getVendor,
  isActuator,
  isJungDeviceType,
  isLightCtlType,
  isLightLightnessType,
  isLightType,
  isMotorType,
  isMovingType,
  isPreconfiguredDevice,
  isPreconfiguredPartiallyDevice,
  isR1Type,
  isSensor,
  isSensorType,
  isSocketType,
  isSwitchLikeType,
  isTVLiftType,
  type TypePredicate,
} from './deviceTypes';
import type { VendorEntry } from './VendorEntry';
import { vendorMap } from './vendorMap';

/** What to do when a new type is missing in the list of a test. */
const NEW_TYPE = 'a new type joins this list if its pages are to treat it like the others there';

const typesWhere = (holds: TypePredicate) => [...vendorMap.keys()].filter(holds);

test('whoever adds a type by copying an entry gets what the copied one is', () => {
  const kinds = pick(deviceTypes, [
    'isFreeBoxType',
    'isBoxType',
    'isConfigurable',
    'isSensor',
    'isActuator',
    'isPreconfiguredDevice',
    'isLightType',
    'getIsControllable',
    'canJoinScenes',
  ]);
  const answers = (type: string) => mapValues(kinds, (answer) => answer(type));
  const entries = vendorMap as Map<string, VendorEntry>;
  onTestFinished(() => void entries.delete('com.example.copy'));
  for (const [type, entry] of [...entries]) {
    entries.set('com.example.copy', entry);
    expect({ type, ...answers('com.example.copy') }).toEqual({ type, ...answers(type) });
  }
});

test('types that are taken for something else at first sight', () => {
  expect(isR1Type('de.rozize.esp.r1m')).toBe(false);
  expect(typesWhere(isSocketType), NEW_TYPE).toEqual(['com.orvanta.dali.relay', 'com.orvanta.socket']);
  expect(typesWhere(isTVLiftType), NEW_TYPE).toEqual(['io.mirelo.ombrix.updown', 'com.orvanta.tvlift']);
  expect(typesWhere(isMotorType), NEW_TYPE).toEqual(['com.orvanta.motor', 'com.orvanta.lift.wardrobe']);
  expect(isLightCtlType('com.orvanta.dali.mw')).toBe(true);
  expect(
    ['io.mirelo.ombrix.switch', 'de.jung.wallswitch.1button.mains', 'com.generic.button'].some(
      isSwitchLikeType,
    ),
  ).toBe(false);
  expect(
    ['com.orvanta.furniture.sensor.mains', 'de.rozize.lighting.pad.sensor', 'de.steinel.sensor.motion'].some(
      isSensorType,
    ),
  ).toBe(false);
});

test('every tunable white is one for pages too, except these', () => {
  const isTunable = (type: string) => vendorMap.get(type)?.category === 'lightCtl';
  const exceptions = typesWhere((type) => isTunable(type ?? '') && !isLightCtlType(type)).sort();
  expect(exceptions, `${NEW_TYPE}; else its kind is "tunableLight"`).toEqual([
    'com.generic.led.multiwhite',
    'de.jung.inset.curtain',
    'de.jung.inset.tw',
    'de.rozize.leggera',
    'de.rozize.lighting.pad.direct',
    'de.rozize.lighting.pad.indirect',
  ]);
});

test('rooms switch nothing but lights and these', () => {
  const others = typesWhere((type) => isActuator(type) && !isLightType(type) && !isMovingType(type));
  expect(others, 'a new type joins this list if it moves nothing; else its kind is in "movingKinds"').toEqual(
    [
      'com.orvanta.power.permanent',
      'com.orvanta.wallcontroller.actuator',
      'com.orvanta.socket.actuator',
      'de.ledvance.socket',
      'de.jung.socket',
      'de.jung.inset.relay',
      'com.generic.level',
    ],
  );
});

test("no device of another maker gets Orvanta's firmware, except these", () => {
  const isSilent = (type?: string | null) => !vendorMap.get(type)?.firmware && !getOtaNotSupported(type);
  const exceptions = typesWhere((type) => getVendor(type) !== 'Orvanta' && isSilent(type));
  expect(exceptions, 'a new type names its "firmware", or is "otaNotSupported"').toEqual([
    'com.orvanta.enocean.switch.single',
    'com.orvanta.enocean.switch.double',
    'com.sengled.bulb',
    'de.rozize.leggera.switch',
    'de.rozize.leggera.slider',
    'de.steinel.sensor.motion',
    'de.steinel.light',
    'com.nordic.devkit',
    'com.nordic.devkit.level',
    'com.nordic.devkit.button',
  ]);
});

test('every light that is dimmed only is one for pages too', () => {
  expect(typesWhere(isLightLightnessType)).toEqual(
    typesWhere((type) => vendorMap.get(type)?.category === 'lightness'),
  );
});

test('a type that no entry has is of no kind, but may be one of Jung', () => {
  expect(isLightLightnessType('com.orvanta.led.White')).toBe(false);
  expect(['de.jung.tomorrow', 'de.jung'].map(isJungDeviceType)).toEqual([true, false]);
});

test('a preconfigured box reads the rest of its configuration only from a node that has one', () => {
  const complete = typesWhere((type) => isPreconfiguredDevice(type) && !isPreconfiguredPartiallyDevice(type));
  expect(complete, 'a new type joins this list if nothing can be added to its ports').toEqual([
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
  expect([...types, 'com.orvanta.switch'].filter(isSensor)).toEqual(['com.orvanta.switch']);
});

test.each([
  ['4.8.9', true],
  ['4.9.0', true],
  ['4.9.1', false],
  ['2994', false],
  [null, false],
])('a remote with firmware %s has to be configured again after an update: %s', (version, needed) => {
  expect(getOtaReconfigurationNeeded('com.orvanta.remote', version)).toBe(needed);
});
