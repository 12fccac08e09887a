/*
 * Builds the app and a bare page, then measures first visits to both in a browser and the size of
 * the app's bundles. The bare page shows how much of the time is not the app's own, so their
 * quotient depends less on the machine. The builds have to be finished before the visits and the
 * sizes, which read from their folders.
 */
import { execFileSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { firstVisits } from './firstVisits.mts';
import type { Measurement } from './run.mts';

/**
 * An odd number, so that the middle visit is a measured one: the fifth of nine after sorting.
 */
const RUNS = 9;
const BARE_PAGE = 'dist/bare';

export async function run(): Promise<Measurement[]> {
  const expo = resolve('node_modules/expo/bin/cli');
  // Blocks until the export is done and throws if it fails; only its error output is shown.
  const build = (folder: string, ...settings: string[]) =>
    execFileSync(process.execPath, [expo, 'export', '--source-maps', 'external', ...settings], {
      cwd: folder,
      stdio: ['ignore', 'ignore', 'inherit'],
    });
  build('.', '--platform', 'web', '--platform', 'android', '--output-dir', 'dist');
  // The path starts at the bare page's own folder, so three steps up lead to dist/bare of the
  // project.
  build('tools/bench/bare', '--platform', 'web', '--output-dir', join('../../..', BARE_PAGE));

  const [app, bare] = await firstVisits(['dist', BARE_PAGE], RUNS);
  return [
    { name: 'Browser: first visit to the first screen', value: app!.firstScreen, unit: 'ms' },
    { name: 'Browser: the same for a bare page', value: bare!.firstScreen, unit: 'ms' },
    {
      name: 'Browser: the app takes, of a bare page',
      value: app!.firstScreen / bare!.firstScreen,
      unit: 'times as long',
    },
    { name: 'Browser: first visit until all of that screen is there', value: app!.wholeScreen, unit: 'ms' },
    { name: 'Browser bundle', value: bundleSize('web', '.js'), unit: 'KB' },
    { name: 'Android bundle', value: bundleSize('android', '.hbc'), unit: 'KB' },
  ];
}

function bundleSize(platform: string, ending: string): number {
  // Counts the files directly in this folder, uncompressed. Source maps end in .map and so stay
  // out of the sum.
  const folder = join('dist/_expo/static/js', platform);
  const files = readdirSync(folder).filter((name) => name.endsWith(ending));
  return files.reduce((sum, name) => sum + statSync(join(folder, name)).size, 0) / 1024;
}
