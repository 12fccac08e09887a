import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The simulator, except for the devices that demo networks show, and pages that only a browser's address opens. */
const FOR_BROWSERS = /src\/(?:simulator\/(?!devices\/)|screens\/development\/)/;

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
  const forBrowsers = sources.filter((source) => FOR_BROWSERS.test(source));
  console.log(`${platform}: ${sources.length} modules, ${forBrowsers.length} for browsers alone`);
  for (const source of forBrowsers) console.error(`  must not be in a phone build: ${source}`);
  misplaced += forBrowsers.length;
}
process.exitCode = misplaced > 0 ? 1 : 0;
