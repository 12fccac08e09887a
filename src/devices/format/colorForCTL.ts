/** Hue, saturation and lightness at even distances from the warm to the cool end. */
const TINTS = [
  [35, 99, 64],
  [42, 94, 72],
  [42, 94, 72],
  [46, 100, 89],
  [48, 100, 99],
  [192, 93, 88],
] as const;

/** The colour of white light at a position in its temperature range: 0 is the warm end, 1 the cool end. */
export function colorForCTL(position: number, alpha: number): string {
  const place = Math.min(Math.max(position, 0), 1) * (TINTS.length - 1);
  const index = Math.min(Math.floor(place), TINTS.length - 2);
  const between = (channel: 0 | 1 | 2) => {
    const from = TINTS[index][channel];
    return from + (place - index) * (TINTS[index + 1][channel] - from);
  };
  return `hsla(${between(0)}, ${between(1)}%, ${between(2)}%, ${alpha})`;
}
