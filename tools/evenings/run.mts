import { spawn } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { resolve } from 'node:path';

// npm run evenings -- 1000        lives through so many evenings, and tells of those that end badly
// npm run evenings -- 1000 5001   begins with another one than the first
// npm run evenings -- 17:         shows the diary of one of them
// npm run evenings -- 17:3,8,12   and of nothing but these steps

const [wanted = '200', first = '1'] = process.argv.slice(2);
const [, seed, steps] = wanted.match(/^(\d+):([-\d,]*)$/) ?? [];

const root = resolve(import.meta.dirname, '../..');
const vitest = resolve(root, 'node_modules/vitest/vitest.mjs');
const config = resolve(import.meta.dirname, 'vitest.config.mts');

/** The reports come on the error output, past what the test runner says. */
function live(share: { seeds: number[]; steps?: number[] }): Promise<boolean> {
  const child = spawn(process.execPath, [vitest, 'run', '--config', config, '--root', root, '--silent'], {
    env: { ...process.env, EVENINGS: JSON.stringify(share) },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  return new Promise((done) => child.on('exit', (code) => done(code === 0)));
}

if (seed) {
  await live({ seeds: [Number(seed)], steps: steps ? steps.split(',').map(Number) : [] });
} else {
  const seeds = Array.from({ length: Number(wanted) }, (_, index) => Number(first) + index);
  const workers = Math.min(availableParallelism(), seeds.length);
  const shares = Array.from({ length: workers }, (_, worker) =>
    seeds.filter((_, index) => index % workers === worker),
  );
  const ends = await Promise.all(shares.map((share) => live({ seeds: share })));
  if (ends.includes(false)) process.exitCode = 1;
}
