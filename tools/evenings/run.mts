import { spawn } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { resolve } from 'node:path';

// npm run evenings -- 1000        lives through so many evenings, and tells of those that end badly
// npm run evenings -- 1000 5001   begins with another one than the first
// npm run evenings -- 17:         shows the diary of one of them
// npm run evenings -- 17:3,8,12   and of nothing but these steps
// npm run evenings -- real 1000   the same with a phone that takes as long as real ones to connect, and to learn that a
//                                 lamp has gone; also real 1000 5001, real 17:, real 17:3,8,12
// npm run evenings -- old 1000    the same in a mesh that passes on no more messages than real ones, and whose devices
//                                 serve phones badly; with newer a bit better, with sound well, and with lifelike as is
//                                 to be expected of each type; also real old 1000, old 17:, old losses
// npm run evenings -- losses      loses each message of whatever can be done with each type of device, fills the
//                                 phone and ends the app there, and tells of what is never made up for
// npm run evenings -- losses jung only of what has this in its name
// npm run evenings -- real losses has such a phone lose the lamp that it is connected to, instead of messages

/** How devices serve phones. */
const meshes = new Map([
  ['old', 'old'],
  ['newer', 'newer'],
  ['sound', 'sound'],
  ['lifelike', 'by type'],
]);

const input = process.argv.slice(2);
const conditions: { isSlow?: boolean; proxies?: string } = {};
for (let word = input[0]!; word === 'real' || meshes.has(word); word = input[0]!) {
  input.shift();
  if (word === 'real') conditions.isSlow = true;
  else conditions.proxies = meshes.get(word);
}
const [wanted = '200', first = '1'] = input;
const [, seed, steps] = wanted.match(/^(\d+):([-\d,]*)$/) ?? [];

/** Of one process: each app that has ended leaves something in its memory. */
const MOST_EVENINGS = 100;

/** So many processes share all losses. */
const PARTS = 48;

const workers = availableParallelism();
/** How many evenings have ended well. */
let well = 0;
const root = resolve(import.meta.dirname, '../..');
const vitest = resolve(root, 'node_modules/vitest/vitest.mjs');
const config = resolve(import.meta.dirname, 'vitest.config.mts');

/** The reports come on the error output, past what the test runner says, and a byte for each good evening behind it. */
function live(share: object): Promise<boolean> {
  const child = spawn(
    process.execPath,
    [vitest, 'run', '--config', config, '--root', root, '--silent', '--reporter', 'tap'],
    {
      env: { ...process.env, EVENINGS: JSON.stringify(share) },
      stdio: ['ignore', 'ignore', 'inherit', 'pipe'],
    },
  );
  child.stdio[3]!.on('data', (bytes: Buffer) => {
    well += bytes.length;
  });
  return new Promise((done) => child.on('close', (code) => done(code === 0)));
}

if (seed) {
  await live({ ...conditions, seeds: [Number(seed)], steps: steps ? steps.split(',').map(Number) : [] });
} else if (wanted === 'losses') {
  const name = input[1] ?? '';
  const of = name ? workers : PARTS;
  await shareOut(Array.from({ length: of }, (_, part) => ({ ...conditions, losses: { name, part, of } })));
} else {
  const seeds = Array.from({ length: Number(wanted) }, (_, index) => Number(first) + index);
  const size = Math.min(MOST_EVENINGS, Math.ceil(seeds.length / workers));
  const shares = Array.from({ length: Math.ceil(seeds.length / size) }, () => ({
    ...conditions,
    seeds: seeds.splice(0, size),
  }));
  await shareOut(shares);
  console.log(`${well} of ${wanted} evenings ended well`);
}

async function shareOut(shares: object[]): Promise<void> {
  const work = async () => {
    for (let share = shares.shift(); share; share = shares.shift())
      if (!(await live(share))) process.exitCode = 1;
  };
  await Promise.all(Array.from({ length: workers }, work));
}
