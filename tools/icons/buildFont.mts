import { readFileSync } from 'node:fs';
import svg2ttf from 'svg2ttf';
import { outlineDrawing } from './outlineDrawing.mts';

export const FONT_FILE = 'assets/fonts/MireloIcons.ttf';
const FAMILY_NAME = 'MireloIcons';

const FIRST_CODE_POINT = 0xf100;
/** Drawings are made on a grid of 24 by 24 steps. */
const UNITS_PER_STEP = 40;
const EM = 24 * UNITS_PER_STEP;
const BASELINE = 4 * UNITS_PER_STEP;

export interface Glyph {
  name: string;
  codePoint: number;
  /** Its file below assets/icons, without the extension. */
  drawing: string;
}

/** The listed glyphs, with code points in the order of the list. */
export const readGlyphs = (): Glyph[] =>
  readFileSync('assets/icons/glyphs.txt', 'utf8')
    .trim()
    .split('\n')
    .map((line, index) => {
      const [name, drawing] = line.split(' = ') as [string, string?];
      return {
        name,
        codePoint: FIRST_CODE_POINT + index,
        drawing: drawing ?? name.replace(/^(ios|system)-(\w+)-/, '$2/'),
      };
    });

export const readDrawing = (drawing: string) => readFileSync(`assets/icons/${drawing}.svg`, 'utf8');

/** The icon font as a TrueType file. Glyphs of one drawing share its outline. */
export function buildFont(glyphs: Glyph[]): Uint8Array {
  const outlines = new Map(
    [...new Set(glyphs.map(({ drawing }) => drawing))].map((drawing) => [
      drawing,
      outlineDrawing(readDrawing(drawing), { unitsPerStep: UNITS_PER_STEP, top: EM - BASELINE }),
    ]),
  );
  const glyphElements = glyphs.map(
    ({ codePoint, drawing }) =>
      `<glyph horiz-adv-x="${EM}" unicode="&#${codePoint};" d="${outlines.get(drawing)}"/>`,
  );
  const font = `<svg xmlns="http://www.w3.org/2000/svg"><font id="${FAMILY_NAME}" horiz-adv-x="${EM}">
<font-face font-family="${FAMILY_NAME}" units-per-em="${EM}" ascent="${EM - BASELINE}" descent="${-BASELINE}"/>
${glyphElements.join('\n')}
</font></svg>`;
  return svg2ttf(font, { ts: 0, version: '1.0' }).buffer;
}
