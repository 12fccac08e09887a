/*
 * Checks the four built-in presets on several device types, then the limits of the fraction
 * helpers. Expected rows stand in the order of defaultPresets, so moving a preset breaks them.
 */
import { expect, test } from 'vitest';
import { defaultPresets, presetSceneValueFor } from './lightPresets';
import { targetTemperatureForValue, targetValueForValue } from './lightValues';

test.each([
  ['com.orvanta.led.white', [[65535], [19661], [3277], [32768]]],
  [
    'com.orvanta.led.multiwhite.spot',
    [
      [65535, 5000],
      [19661, 2700],
      [3277, 3000],
      [32768, 2700],
    ],
  ],
  [
    'com.orvanta.led.rgb',
    [
      [65535, 0, 0],
      [19661, 6371, 52428],
      [3277, 0, 0],
      [32768, 6371, 32768],
    ],
  ],
  ['com.orvanta.switch', [undefined, undefined, undefined, undefined]],
])('the built-in presets on %s', (type, values) => {
  // A hue of 35 / 360 gives 6371.46, hence 6371.
  expect(defaultPresets.map((preset) => presetSceneValueFor(type, preset))).toEqual(values);
});

test('a fraction beyond the range gives its end', () => {
  // 0.5 gives 32767.5, and the half rounds up.
  expect([-0.1, 0.5, 1.2].map(targetValueForValue)).toEqual([0, 32768, 65535]);
  expect(targetTemperatureForValue(0.7, 3000, 3000)).toBe(3000);
});
