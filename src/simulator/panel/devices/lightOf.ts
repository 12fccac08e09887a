import { colorForCTL } from '@/catalogue/format/colorForCTL';
import type { VendorEntry } from '@/catalogue/VendorEntry';
import type { Appearance } from '../../devices/outputs/Output';

const FULL = 65_535;
/** Pure white would be lost on a white page. */
const WHITE = '#fff0b8';
const WARM_WHITE = 'hsl(42, 100%, 72%)';

export interface ShownLight {
  color: string;
  /** From 0 to 1. */
  level: number;
}

/** The light that an output gives; nothing when it is no lamp. */
export function lightOf(look: Appearance, { kelvinMin, kelvinMax }: VendorEntry): ShownLight | undefined {
  const { lightness, temperature, hue, saturation } = look as Readonly<Record<string, number | undefined>>;
  if (lightness === undefined) return undefined;
  const level = lightness / FULL;
  if (temperature !== undefined)
    return { level, color: colorForCTL((temperature - kelvinMin) / (kelvinMax - kelvinMin || 1), 1) };
  if (hue === undefined || saturation === undefined) return { level, color: WARM_WHITE };
  const [degrees, percent] = [(360 * hue) / FULL, (100 * saturation) / FULL].map(Math.round);
  return { level, color: `color-mix(in srgb, hsl(${degrees} 100% 50%) ${percent}%, ${WHITE})` };
}
