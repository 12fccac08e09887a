/*
 * Checks the font and the glyph map on disk against each other and against the drawings. A small
 * reader of TrueType tables tells how many bytes of outline a code point has, so an empty glyph is
 * found without painting it.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { glyphMap } from '@/design-system';
import { buildFont, FONT_FILE, readGlyphs } from './buildFont.mts';
import { buildGlyphMap, GLYPH_MAP_FILE } from './buildGlyphMap.mts';

/** The size in bytes of the outline that a TrueType font has for a code point. */
function outlineSizes(font: DataView): (codePoint: number) => number {
  const table = (tag: string) => {
    // The directory starts at byte 12 with 16 bytes a table. A missing tag ends in a RangeError,
    // once the reading passes the end of the file.
    for (let entry = 12; ; entry += 16) {
      const name = String.fromCharCode(...[0, 1, 2, 3].map((i) => font.getUint8(entry + i)));
      if (name === tag) return font.getUint32(entry + 8);
    }
  };
  const [head, loca, cmap] = [table('head'), table('loca'), table('cmap')];
  // Short offsets are stored halved, long ones as they are; the field at byte 50 of `head` says
  // which.
  const offset = (glyph: number) =>
    font.getInt16(head + 50) ? font.getUint32(loca + 4 * glyph) : 2 * font.getUint16(loca + 2 * glyph);

  const subtables = Array.from(
    { length: font.getUint16(cmap + 2) },
    (_, i) => cmap + font.getUint32(cmap + 8 + 8 * i),
  );
  const segments = subtables.find((subtable) => font.getUint16(subtable) === 4)!;
  const size = font.getUint16(segments + 6);
  return (codePoint) => {
    // Segments are sorted by their last code point, and the final one ends at 0xffff, which stops
    // the loop.
    let end = segments + 14;
    while (font.getUint16(end) < codePoint) end += 2;
    const [start, delta, range] = [end + 2 + size, end + 2 + 2 * size, end + 2 + 3 * size];
    if (font.getUint16(start) > codePoint) return 0;
    // A range offset counts from its own place in the file, hence `range + indirection`.
    const indirection = font.getUint16(range);
    const glyph = indirection
      ? font.getUint16(range + indirection + 2 * (codePoint - font.getUint16(start)))
      : (codePoint + font.getUint16(delta)) & 0xffff;
    return offset(glyph + 1) - offset(glyph);
  };
}

test('the font draws something for each of the 1,332 glyph names', () => {
  const sizeOf = outlineSizes(new DataView(new Uint8Array(readFileSync(FONT_FILE)).buffer));
  const names = Object.entries(glyphMap);
  expect(names).toHaveLength(1332);
  expect(names.filter(([, codePoint]) => sizeOf(codePoint) === 0)).toEqual([]);
  // The names fill 0xf100 (61696) to 63027, so this is the first code point after them.
  expect(sizeOf(0xf100 + 1332)).toBe(0);
});

test.for([
  ['ios-devices-Cubic', 61696],
  ['ios-ui-NoSynchronize', 61878],
  ['system-rooms-defaultroom', 62457],
  ['system-ui-arrowRight', 62581],
  ['system-ui-circled1-filled', 62639],
  ['system-ui-www-filled', 63027],
] as const)('%s keeps its code point', ([name, codePoint]) => {
  expect(glyphMap[name]).toBe(codePoint);
});

test('font and map are those of the drawings: otherwise run `npm run build:icons`', () => {
  const glyphs = readGlyphs();
  expect(buildGlyphMap(glyphs)).toBe(readFileSync(GLYPH_MAP_FILE, 'utf8'));
  expect(Buffer.from(buildFont(glyphs)).equals(readFileSync(FONT_FILE))).toBe(true);
});
