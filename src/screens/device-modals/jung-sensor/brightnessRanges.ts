export type BrightnessRange = 'night' | 'dusk' | 'roomlight' | 'daylight';

/** Up to how much light each range goes, and what choosing it sets. In lux. */
const ranges: readonly { range: BrightnessRange; upTo: number; threshold: number }[] = [
  { range: 'night', upTo: 10, threshold: 10 },
  { range: 'dusk', upTo: 50, threshold: 50 },
  { range: 'roomlight', upTo: 400, threshold: 400 },
  { range: 'daylight', upTo: Number.POSITIVE_INFINITY, threshold: 500 },
];

export const brightnessRanges = ranges.map(({ range }) => range);

export const rangeOf = (threshold: number): BrightnessRange =>
  ranges.find(({ upTo }) => threshold <= upTo)?.range ?? 'daylight';

export const thresholdFor = (chosen: BrightnessRange): number =>
  ranges.find(({ range }) => range === chosen)?.threshold ?? 0;
