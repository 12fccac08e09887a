import { interpolate } from '@/core/stdlib/number';

/** The colours of white light, at even distances from the warm to the cool end. */
const steps = [0, 1, 2, 3, 4, 5];
const hues = [35, 42, 42, 46, 48, 192];
const saturations = [99, 94, 94, 100, 100, 93];
const lightnesses = [64, 72, 72, 89, 99, 88];

/** The colour of white light at a position in its temperature range: 0 is the warm end, 1 the cool end. */
export function colorForCTL(position: number, alpha: number): string {
  const [hue, saturation, lightness] = [hues, saturations, lightnesses].map((channel) =>
    interpolate(position * 5, steps, channel),
  );
  return `hsla(${hue}, ${saturation}%, ${lightness}%, ${alpha})`;
}
