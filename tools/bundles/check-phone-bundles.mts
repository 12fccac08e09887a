import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * The simulator, except for the devices that demo networks show, pages that only a browser's address opens, and the
 * library that the app has its own `Freeze` for.
 */
const MISPLACED = /src\/(?:simulator\/(?!devices\/)|screens\/development\/)|node_modules\/react-freeze\//;

let misplaced = 0;
for (const platform of ['android', 'ios']) {
  const folder = join('dist/_expo/static/js', platform);
  const maps = readdirSync(folder).filter((name) => name.endsWith('.map'));
  if (maps.length === 0) throw new Error(`No source map in ${folder}: run "npm run export" first.`);
  const sources = maps.flatMap(
    (name): string[] => JSON.parse(readFileSync(join(folder, name), 'utf8')).sources,
  );
  if (!sources.some((source) => source.includes('src/app/')))
    throw new Error(`${platform}: the map names no app source.`);
  const found = sources.filter((source) => MISPLACED.test(source));
  console.log(`${platform}: ${sources.length} modules, ${found.length} misplaced`);
  for (const source of found) console.error(`  must not be in a phone build: ${source}`);
  misplaced += found.length;
}
process.exitCode = misplaced > 0 ? 1 : 0;
