/*
 * Checks that light control properties are decoded by the size and number type of their key.
 */
import { expect, test } from 'vitest';
import { LightLCPropertyKey as Key } from '@/bluetooth-mesh/values/properties';
import { decodeLightControlProperty } from './lightControlProperties';

// The low byte comes first, so 0x10, 0x27 is 0x2710, or 10000. Brightness takes two bytes;
// counting the third would give 75536.
test.each([
  ['a time', Key.LightControlTimeFadeOn, [0x10, 0x27, 0x00], 10_000],
  ['a coefficient', Key.LightControlRegulatorKpu, [0, 0, 0, 0x3f], 0.5],
  ['a brightness with a byte too many', Key.LightControlAmbientLuxLevelOn, [0x10, 0x27, 0x01], 10_000],
  ['a time that lacks a byte', Key.LightControlTimeFadeOn, [0x10, 0x27], undefined],
  ['nothing', Key.LightControlRegulatorAccuracy, [], undefined],
])('a light tells %s', (_, key, bytes, value) => {
  expect(decodeLightControlProperty(key, bytes)).toBe(value);
});
