import type { Glyph } from './buildFont.mts';

export const GLYPH_MAP_FILE = 'src/design-system/icons/glyphMap.ts';

/** The source text of the map from glyph names to the font's code points. */
export const buildGlyphMap = (glyphs: Glyph[]) => `// Made by \`npm run build:icons\` from assets/icons.
export const glyphMap = {
${glyphs.map(({ name, codePoint }) => `  '${name}': 0x${codePoint.toString(16)},`).join('\n')}
} as const;
`;
