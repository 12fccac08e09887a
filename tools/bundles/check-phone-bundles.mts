import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** What a phone build may hold of the simulator: the devices that demo networks show. */
const ALLOWED = /src\/simulator\/devices\//;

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
  const simulated = sources.filter((source) => source.includes('src/simulator/') && !ALLOWED.test(source));
  console.log(`${platform}: ${sources.length} modules, ${simulated.length} of the simulator`);
  for (const source of simulated) console.error(`  must not be in a phone build: ${source}`);
  misplaced += simulated.length;
}
process.exitCode = misplaced > 0 ? 1 : 0;
