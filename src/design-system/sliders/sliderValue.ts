import { clamp } from '../utilities/clamp';

export interface SliderRange {
  minimumValue: number;
  maximumValue: number;
  /** 0 for any value. */
  step: number;
}

/** How far along the track a value stands, 0 to 1. */
export function fractionOf(value: number, { minimumValue, maximumValue }: SliderRange): number {
  'worklet';
  const length = maximumValue - minimumValue;
  return length > 0 ? clamp((value - minimumValue) / length, 0, 1) : 0;
}

/** The value at a place of the track. Steps count from the minimum; the maximum can be reached in any case. */
export function valueAt(fraction: number, { minimumValue, maximumValue, step }: SliderRange): number {
  'worklet';
  const length = maximumValue - minimumValue;
  const distance = clamp(fraction, 0, 1) * length;
  if (step <= 0 || fraction >= 1) return minimumValue + distance;
  const stepped = minimumValue + Math.round(distance / step) * step;
  // Takes away what binary fractions add, as in 3 * 0.1.
  return Math.min(Number(stepped.toPrecision(12)), maximumValue);
}
