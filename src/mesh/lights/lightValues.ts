import { getKelvinMax, getKelvinMin } from '@/catalogue/deviceTypes';

interface White {
  lightness?: number;
  temperature?: number;
}

/** What somebody has changed of a light, as fractions from 0 to 1. */
export type LightChange = White &
  ({ hue: number; saturation: number } | { hue?: undefined; saturation?: undefined });
/** The same in the units of the mesh: levels up to 65535, and kelvin. */
export type LightLevels = LightChange;

const PARTS = ['lightness', 'temperature', 'hue'] as const;

/**
 * Whether a light that is told the later change alone ends up as after both. One that is dimmed until it is off comes back
 * as it was before.
 */
export const outdoes = (later: LightChange, earlier: LightChange): boolean =>
  (later.lightness !== 0 || !earlier.lightness) &&
  PARTS.every((part) => earlier[part] === undefined || later[part] !== undefined);

/** The value at a fraction of the range, as sliders and presets hold it. Halves round up. */
const fractionBetween = (low: number, high: number, fraction: number): number =>
  Math.round(Math.min(high, Math.max(low, low + fraction * (high - low))));

/** The mesh level of a fraction. */
export const targetValueForValue = (fraction: number): number => fractionBetween(0, 0xffff, fraction);

/** The colour temperature of a fraction: 0 is the warmest that the light offers, 1 the coldest. */
export const targetTemperatureForValue = (fraction: number, kelvinMin: number, kelvinMax: number): number =>
  fractionBetween(kelvinMin, kelvinMax, fraction);

/** The white that a light of the type makes when it is told this one. */
export const possibleTemperature = (type: string, kelvin: number): number =>
  Math.min(getKelvinMax(type), Math.max(getKelvinMin(type), kelvin));

/** A white is a fraction of what the lights make. */
export function levelsOf(
  { lightness, temperature, hue, saturation }: LightChange,
  kelvinMin: number,
  kelvinMax: number,
): LightLevels {
  const white = {
    lightness: lightness === undefined ? undefined : targetValueForValue(lightness),
    temperature:
      temperature === undefined ? undefined : targetTemperatureForValue(temperature, kelvinMin, kelvinMax),
  };
  return hue === undefined
    ? white
    : { ...white, hue: targetValueForValue(hue), saturation: targetValueForValue(saturation) };
}
