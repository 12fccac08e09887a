/*
 * Searches the source text for quoted icon kinds and lists, with their file, those that have
 * neither a current nor a former glyph.
 */
import { globSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { formerGlyphNames } from './formerGlyphNames';
import { glyphMap } from './glyphMap';

const names = { ...glyphMap, ...formerGlyphNames };

test('every icon that the source names has a glyph', () => {
  // The closing quote must equal the opening one. A match such as "ui/home" is looked up as
  // "system-ui-home"; kinds put together at run time are not found.
  const kind = /(['"`])((?:devices|modules|overlay|rooms|scenes|services|ui)\/\w+(?:-filled)?)\1/g;
  const unknown = globSync('src/**/*.{ts,tsx}', {
    exclude: ['**/*.test.*', 'src/design-system/icons/**'],
  }).flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(kind)]
      .map(([, , name]) => name!)
      .filter((name) => !(`system-${name.replace('/', '-')}` in names))
      .map((name) => `${file}: ${name}`),
  );
  expect(unknown).toEqual([]);
});
