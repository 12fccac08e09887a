/** A colour written as "#" and six hexadecimal digits. Gestures and animations convert colours too. */

export function rgbToHexString(red: number, green: number, blue: number): string {
  'worklet';
  return `#${(0x1000000 + red * 0x10000 + green * 0x100 + blue).toString(16).slice(1)}`;
}

/** Hue, as a part of a full turn, saturation and value run from 0 to 1. */
export function hsvToHex(h: number, s: number, v: number): string {
  'worklet';
  const channel = (offset: number) => {
    const sector = (offset + h * 6) % 6;
    return Math.round((v - v * s * Math.max(0, Math.min(sector, 4 - sector, 1))) * 255);
  };
  return rgbToHexString(channel(5), channel(3), channel(1));
}

/** The hue in degrees, saturation and value in per cent. */
export function hexToHsv(color: string): { h: number; s: number; v: number } {
  'worklet';
  const rgb = Number.parseInt(color.slice(1), 16);
  const red = (rgb >> 16) / 255;
  const green = ((rgb >> 8) % 256) / 255;
  const blue = (rgb % 256) / 255;
  const max = Math.max(red, green, blue);
  const range = max - Math.min(red, green, blue);
  let sextant = 0;
  if (range > 0) {
    if (max === red) sextant = (green - blue) / range;
    else if (max === green) sextant = (blue - red) / range + 2;
    else sextant = (red - green) / range + 4;
  }
  return { h: (sextant * 60 + 360) % 360, s: max === 0 ? 0 : (range / max) * 100, v: max * 100 };
}

/** The first colour at weight 0, the second at weight 1. */
export function interpolateColor(from: string, to: string, weight: number): string {
  'worklet';
  const first = Number.parseInt(from.slice(1), 16);
  const second = Number.parseInt(to.slice(1), 16);
  const channel = (shift: number) => {
    const start = (first >> shift) % 256;
    return Math.round((((second >> shift) % 256) - start) * weight + start);
  };
  return rgbToHexString(channel(16), channel(8), channel(0));
}
