import { clamp, type PolarPoint, TURN } from '@/design-system';

/** On the disc only the height counts: 0 at the top, 1 at the bottom. */
export function temperatureAt({ theta, distance }: PolarPoint, radius: number): number {
  'worklet';
  return (1 - (distance / radius) * Math.sin(theta)) / 2;
}

/** The place of a temperature on the line from the top to the bottom. */
export function placeOfTemperature(value: number, radius: number): PolarPoint {
  'worklet';
  const height = 1 - 2 * value;
  return { theta: (height < 0 ? -TURN : TURN) / 4, distance: Math.abs(height) * radius };
}

const STEP = 0.05;

/** The place of a temperature that is some steps colder. */
export const steppedTemperature = (place: PolarPoint, steps: number, radius: number): PolarPoint =>
  placeOfTemperature(clamp(temperatureAt(place, radius) + steps * STEP, 0, 1), radius);

export const kelvinOf = (value: number, min: number, max: number): number => {
  'worklet';
  return Math.round(value * (max - min)) + min;
};

export const fractionOfKelvin = (kelvin: number, min: number, max: number): number =>
  (kelvin - min) / (max - min);
