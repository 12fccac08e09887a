import { writeFileSync } from 'node:fs';
import { buildFont, FONT_FILE, readGlyphs } from './buildFont.mts';
import { buildGlyphMap, GLYPH_MAP_FILE } from './buildGlyphMap.mts';
import { findFaultyGlyphs } from './findFaultyGlyphs.mts';

/**
 * Makes the icon font and the map of its glyphs from assets/icons: run it after a change there.
 * A glyph's drawing is the file named like it, unless glyphs.txt gives another.
 */
const glyphs = readGlyphs();
const font = buildFont(glyphs);
const faulty = await findFaultyGlyphs(glyphs, font);
if (faulty.length) throw new Error(`Glyphs differ from their drawings: ${faulty.join(', ')}`);
writeFileSync(FONT_FILE, font);
writeFileSync(GLYPH_MAP_FILE, buildGlyphMap(glyphs));
