import type { Font } from './measureWidth';

export type { Font } from './measureWidth';

/** Unit tests have no font: each character is half as wide as the font is high. */
export const measureWidth = (text: string, { fontSize = 14 }: Font = {}): number =>
  text.length * (fontSize / 2);
