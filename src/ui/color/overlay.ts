import { orvantaThemeLight } from '@/design-system';
import { interpolateColor } from './colorTexts';

/** How much of the tint shows at each level, in per cent, from level 1 on. */
const tintPercentages = [
  5, 7, 8, 9, 10, 11, 11.5, 12, 12.5, 13, 13.5, 14, 14.25, 14.5, 14.75, 15, 15.12, 15.24, 15.36, 15.48, 15.6,
  15.72, 15.84, 16,
];

/** The colour of a surface at an elevation: the higher it lies, the more of the tint it takes on. */
export function overlay(
  elevation: number,
  surface = orvantaThemeLight.tokens['md.sys.color.surface'],
  tint = orvantaThemeLight.tokens['md.sys.color.surface-tint-color'],
): string {
  const level = Math.min(elevation, tintPercentages.length);
  return interpolateColor(surface, tint, (tintPercentages[level - 1] ?? tintPercentages[0]!) / 100);
}
