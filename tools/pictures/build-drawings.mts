import { writeFileSync } from 'node:fs';
import { readDrawings } from './readDrawings.mts';

/** Makes the drawings that the app loads from assets/pictures: run it after a change there. */
writeFileSync(
  'src/ui/pictures/drawings.ts',
  `// Made by \`npm run build:pictures\` from assets/pictures.
export const drawings = ${JSON.stringify(readDrawings())};
`,
);
