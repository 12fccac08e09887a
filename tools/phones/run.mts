import { globSync, readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { basename, resolve } from 'node:path';
import { Worker } from 'node:worker_threads';
import type { Platform } from './nativeModules.mts';
import type { Fault, PhoneSettings, Report } from './phone.mts';
import type { Way } from './walk.mts';

// Walks through the app as both phones get it, and fails if anything does.

const root = resolve(import.meta.dirname, '../..');

/** Whoever sees fewer pages no longer gets anywhere, and would find no fault. */
const LEAST: Readonly<Way> = { pressed: 30, opened: 150 };

/** In milliseconds. The walk takes a quarter of a minute, also on a busy computer seldom more than one. */
const PATIENCE = 170_000;

/** Lines of a stack that are worth reading. */
const MOST_LINES = 8;

/** The one of which the exported bytecode was made. */
function scriptOf(platform: Platform): string {
  const [bytecode] = globSync(`${root}/dist/_expo/static/js/${platform}/*.hbc`);
  const [script] = bytecode
    ? globSync(`${root}/node_modules/.cache/phones/${platform}/${basename(bytecode, '.hbc')}.js`)
    : [];
  if (!script) throw new Error(`No script for ${platform}: run "npm run export" first, on Linux or a Mac.`);
  return script;
}

/** What the app has stored in the furnished home. */
function storedHome(): [string, string][] {
  const { app } = JSON.parse(readFileSync(`${root}/src/simulator/home/firstHome.json`, 'utf8'));
  return Object.entries<object>(app).map(([key, record]) => [key, JSON.stringify(record)]);
}

/** With places in the sources, instead of those in the script. */
function readable({ after, message, stack }: Fault, map: SourceMap): string {
  const calls = stack.matchAll(/at (?:(.+) \()?[^()\n]*\/phones\/\w+\/[^/]+\.js:(\d+):(\d+)/g);
  const places = [...calls].flatMap(([, name = '', line, column]) => {
    const place = map.findEntry(Number(line) - 1, Number(column) - 1);
    if (!('originalSource' in place) || /metro-runtime/.test(place.originalSource)) return [];
    return [`    ${place.originalSource.replace(/^\//, '')}:${place.originalLine + 1} ${name}`];
  });
  return [`✗ after ${after}: ${message}`, ...places.slice(0, MOST_LINES)].join('\n');
}

/** Answers how many faults there are. */
async function walkOn(platform: Platform): Promise<number> {
  const script = scriptOf(platform);
  const workerData: PhoneSettings = { platform, script, stored: storedHome() };
  const phone = new Worker(new URL('phone.mts', import.meta.url), { workerData });
  const faults = new Map<string, Fault>();
  let after = 'the start';
  let way: Way | undefined;
  const add = (message: string, stack = '') => {
    // The same one comes again and again.
    const key = `${message} ${stack.split('\n').at(1)}`;
    if (!faults.has(key)) faults.set(key, { after, message, stack });
  };
  phone.on('message', (report: Report) => {
    if ('step' in report) after = report.step;
    else if ('way' in report) way = report.way;
    else add(report.message, report.stack);
  });
  phone.on('error', ({ message, stack }: Error) => add(message, stack));
  const patience = setTimeout(() => phone.terminate(), PATIENCE);
  await new Promise((resolve) => phone.on('exit', resolve));
  clearTimeout(patience);

  const { pressed, opened } = way ?? { pressed: 0, opened: 0 };
  if (!way) add('The walk never came to its end.');
  else if (pressed < LEAST.pressed || opened < LEAST.opened) add('The walk saw too few pages.');
  if (faults.size > 0) {
    const map = new SourceMap(JSON.parse(readFileSync(`${script}.map`, 'utf8')));
    for (const fault of faults.values()) console.error(readable(fault, map));
  }
  console.log(`${platform}: ${pressed} pages by pressing, ${opened} opened, ${faults.size} faults`);
  return faults.size;
}

if (process.platform === 'win32') {
  // Its export makes bytecode, but can't keep the scripts.
  console.log('The walk through the app as phones get it is left out: it takes Linux or a Mac.');
} else {
  const counts = await Promise.all((['android', 'ios'] as const).map(walkOn));
  process.exitCode = counts.some((count) => count > 0) ? 1 : 0;
}
