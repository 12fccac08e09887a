import { writeFileSync } from 'node:fs';
import { buildFont, readGlyphs } from './buildFont.mts';

/** Makes the icon font and the map of its glyphs from assets/icons. */
const glyphs = readGlyphs();
writeFileSync('assets/fonts/MireloIcons.ttf', buildFont(glyphs, 'MireloIcons'));
writeFileSync(
  'src/design-system/icons/glyphMap.ts',
  `// Made by \`npm run build:icons\` from assets/icons.
export const glyphMap = {
${glyphs.map(({ name, codePoint }) => `  '${name}': 0x${codePoint.toString(16)},`).join('\n')}
} as const;
`,
);
