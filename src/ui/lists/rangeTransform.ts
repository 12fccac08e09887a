import type { SliderTransform } from '@/design-system';

/** Lets a slider stop at the entries of an ascending list alone. A value between two of them stands at the nearer. */
export function rangeTransform(range: readonly number[]): SliderTransform {
  const last = range.length - 1;
  return {
    keyStep: 1,
    valueToSliderValue: (value) => {
      const place = range.findIndex(
        (entry, index) => index < last && (entry + range[index + 1]!) / 2 >= value,
      );
      return place < 0 ? last : place;
    },
    // Steps of a tenth don't add up to whole numbers, as 59 * 0.1 shows.
    sliderValueToValue: (position) => range[Math.floor(Number(position.toPrecision(12)))]!,
  };
}
