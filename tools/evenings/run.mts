import { spawn } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { resolve } from 'node:path';

// npm run evenings -- 1000        lives through so many evenings, and tells of those that end badly
// npm run evenings -- 1000 5001   begins with another one than the first
// npm run evenings -- 17:         shows the diary of one of them
// npm run evenings -- 17:3,8,12   and of nothing but these steps

const [wanted = '200', first = '1'] = process.argv.slice(2);
const [, seed, steps] = wanted.match(/^(\d+):([-\d,]*)$/) ?? [];

/** Of one process: each app that has ended leaves something in its memory. */
const MOST_EVENINGS = 100;

const root = resolve(import.meta.dirname, '../..');
const vitest = resolve(root, 'node_modules/vitest/vitest.mjs');
const config = resolve(import.meta.dirname, 'vitest.config.mts');

/** The reports come on the error output, past what the test runner says. */
function live(share: { seeds: number[]; steps?: number[] }): Promise<boolean> {
  const child = spawn(
    process.execPath,
    [vitest, 'run', '--config', config, '--root', root, '--silent', '--reporter', 'tap'],
    {
      env: { ...process.env, EVENINGS: JSON.stringify(share) },
      stdio: ['ignore', 'ignore', 'inherit'],
    },
  );
  return new Promise((done) => child.on('exit', (code) => done(code === 0)));
}

if (seed) {
  await live({ seeds: [Number(seed)], steps: steps ? steps.split(',').map(Number) : [] });
} else {
  const seeds = Array.from({ length: Number(wanted) }, (_, index) => Number(first) + index);
  const workers = availableParallelism();
  const size = Math.min(MOST_EVENINGS, Math.ceil(seeds.length / workers));
  const work = async () => {
    while (seeds.length > 0) if (!(await live({ seeds: seeds.splice(0, size) }))) process.exitCode = 1;
  };
  await Promise.all(Array.from({ length: workers }, work));
}
