/*
 * Holds the built-in light presets as fractions from 0 to 1 and turns a preset into the numbers
 * that a device type takes. The type's category decides how many numbers come out and in which
 * order, with the level first. The fractions become mesh levels or kelvin through the helpers of
 * lightValues.
 */
import { getCategory, getKelvinMax, getKelvinMin, isMovingType } from '@/catalogue/deviceTypes';
import type { LightPreset } from '../formats/sceneRecord';
import { targetTemperatureForValue, targetValueForValue } from './lightValues';

export const defaultPresets: LightPreset[] = [
  {
    name: 'bright',
    icon: 'ui/sun',
    colorToken: 'md.custom.color.cold',
    lightness: 1,
    temperature: 1,
    uv: 0,
    hue: 0,
    saturation: 0,
  },
  {
    name: 'dimmed',
    icon: 'ui/sunset',
    colorToken: 'md.custom.color.warm',
    lightness: 0.3,
    temperature: 0,
    uv: 0,
    hue: 35 / 360,
    saturation: 0.8,
  },
  {
    name: 'night',
    icon: 'ui/moon',
    colorToken: 'md.custom.color.gray',
    lightness: 0.05,
    // 3000 K in the usual range of 2700 K to 5000 K.
    temperature: 3 / 23,
    uv: 0,
    hue: 0,
    saturation: 0,
  },
  {
    name: 'cozy',
    icon: 'scenes/routine',
    colorToken: 'md.custom.color.orange',
    lightness: 0.5,
    temperature: 0,
    uv: 0,
    hue: 35 / 360,
    saturation: 0.5,
  },
];

/** The value that a device of this type takes in a preset, or nothing for what is no light. */
export function presetSceneValueFor(type: string, preset: LightPreset): number[] | undefined {
  // Asked before the category, so a moving type gets no value whatever its category is.
  if (isMovingType(type)) return undefined;
  const level = targetValueForValue(preset.lightness);
  switch (getCategory(type)) {
    case 'lightness':
      return [level];
    case 'lightCtl': {
      const [warmest, coldest] = [getKelvinMin(type), getKelvinMax(type)];
      // With a range of 2700 K to 5000 K, 3 / 23 gives 2700 + 300 = 3000.
      return [level, targetTemperatureForValue(preset.temperature, warmest, coldest)];
    }
    case 'lightHsl':
      return [level, targetValueForValue(preset.hue), targetValueForValue(preset.saturation)];
    default:
      return undefined;
  }
}
