import { expect, test } from 'vitest';
import { defaultPresets, presetSceneValueFor } from './lightPresets';
import { targetTemperatureForValue, targetValueForValue } from './lightValues';

test.each([
  ['lightness', [[65535], [19661], [3277], [32768]]],
  [
    'lightCtl',
    [
      [65535, 5000],
      [19661, 2700],
      [3277, 3000],
      [32768, 2700],
    ],
  ],
  [
    'lightHsl',
    [
      [65535, 0, 0],
      [19661, 6371, 52428],
      [3277, 0, 0],
      [32768, 6371, 32768],
    ],
  ],
  ['switch', [undefined, undefined, undefined, undefined]],
])('the built-in presets on a device of the category %s', (category, values) => {
  const catalogue = { getCategory: () => category, getKelvinMin: () => 2700, getKelvinMax: () => 5000 };
  expect(defaultPresets.map((preset) => presetSceneValueFor('lamp', preset, catalogue))).toEqual(values);
});

test('a fraction beyond the range gives its end', () => {
  expect([-0.1, 0.5, 1.2].map(targetValueForValue)).toEqual([0, 32768, 65535]);
  expect(targetTemperatureForValue(0.7, 3000, 3000)).toBe(3000);
});
