import { readFileSync } from 'node:fs';
import svg2ttf from 'svg2ttf';
import { outlineDrawing } from './outlineDrawing.mts';

const FIRST_CODE_POINT = 0xf100;
/** Drawings are made on a grid of 24 by 24; a font counts upwards from its baseline. */
const UNITS_PER_STEP = 40;
const EM = 24 * UNITS_PER_STEP;
const BASELINE = 4 * UNITS_PER_STEP;

export interface Glyph {
  name: string;
  codePoint: number;
  /** The file of its drawing below assets/icons, without extension. */
  drawing: string;
}

/**
 * The list of all glyphs: a name, and a drawing where that is not the one named like the glyph.
 * Code points follow the order of the list.
 */
export const readGlyphs = (): Glyph[] =>
  readFileSync('assets/icons/glyphs.txt', 'utf8')
    .trim()
    .split('\n')
    .map((line, index) => {
      const [name, drawing] = line.split(' = ') as [string, string | undefined];
      return {
        name,
        codePoint: FIRST_CODE_POINT + index,
        drawing: drawing ?? name.replace(/^(ios|system)-(\w+)-/, '$2/'),
      };
    });

/** The icon font as the bytes of a TrueType file. Glyphs of one drawing share its outline. */
export function buildFont(glyphs: Glyph[], familyName: string): Uint8Array {
  const outlines = new Map<string, string>();
  const outlineOf = (drawing: string) => {
    const known = outlines.get(drawing);
    if (known !== undefined) return known;
    const outline = outlineDrawing(readFileSync(`assets/icons/${drawing}.svg`, 'utf8'), ([x, y]) => [
      Math.round(x * UNITS_PER_STEP),
      Math.round(EM - BASELINE - y * UNITS_PER_STEP),
    ]);
    outlines.set(drawing, outline);
    return outline;
  };
  const font = `<svg xmlns="http://www.w3.org/2000/svg"><font id="${familyName}" horiz-adv-x="${EM}">
<font-face font-family="${familyName}" units-per-em="${EM}" ascent="${EM - BASELINE}" descent="${-BASELINE}"/>
${glyphs.map(({ name, codePoint, drawing }) => `<glyph glyph-name="${name}" unicode="&#${codePoint};" d="${outlineOf(drawing)}"/>`).join('\n')}
</font></svg>`;
  return svg2ttf(font, { ts: 0, version: '1.0' }).buffer;
}
