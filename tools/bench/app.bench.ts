import { execFileSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { findChromium } from '../browser/chromium.mts';
import { serveBuild } from '../browser/serveBuild.mts';
import type { Measurement } from './run.mts';

declare global {
  interface Window {
    modulesRun?: number;
  }
}

const RUNS = 9;
const WARM_UPS = 2;
const BARE_PAGE = 'dist/bare';

export async function run(): Promise<Measurement[]> {
  const build = (folder: string, ...settings: string[]) =>
    execFileSync('npx', ['expo', 'export', '--source-maps', 'external', ...settings], {
      cwd: folder,
      stdio: ['ignore', 'ignore', 'inherit'],
    });
  build('.', '--platform', 'web', '--platform', 'android', '--output-dir', 'dist');
  build('tools/bench/bare', '--platform', 'web', '--output-dir', join('../../..', BARE_PAGE));

  const [app, bare] = await startTimes(['dist', BARE_PAGE]);
  const [appModules, bareModules] = await modulesRun(['dist', BARE_PAGE]);
  return [
    { name: 'Browser: first visit to the first screen', value: app!, unit: 'ms' },
    { name: 'Browser: the same for a bare page', value: bare!, unit: 'ms' },
    { name: 'Browser: the app takes, of a bare page', value: app! / bare!, unit: 'times as long' },
    { name: 'Browser: modules that run before the first screen', value: appModules!, unit: '' },
    { name: 'Browser: the same for a bare page', value: bareModules!, unit: '' },
    { name: 'Browser bundle', value: bundleSize('web', '.js'), unit: 'KB' },
    { name: 'Android bundle', value: bundleSize('android', '.hbc'), unit: 'KB' },
  ];
}

/** The middle of several first visits to each build. They take turns, so that other work hits all alike. */
async function startTimes(folders: readonly string[]): Promise<number[]> {
  const servers = await Promise.all(folders.map(serveBuild));
  const browser = await chromium.launch({ executablePath: findChromium() });
  const times = folders.map((): number[] => []);
  for (let i = -WARM_UPS; i < RUNS; i++) {
    for (const [index, { address }] of servers.entries()) {
      const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
      const time = await timeToFirstScreen(page, address);
      await page.close();
      if (i >= 0) times[index]!.push(time);
    }
  }
  await browser.close();
  await Promise.all(servers.map((server) => server.close()));
  return times.map((all) => all.sort((a, b) => a - b)[Math.floor(RUNS / 2)]!);
}

/** This doesn't depend on what else the machine does. */
async function modulesRun(folders: readonly string[]): Promise<number[]> {
  const servers = await Promise.all(folders.map(serveBuild));
  const browser = await chromium.launch({ executablePath: findChromium() });
  const counts: number[] = [];
  for (const { address } of servers) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.addInitScript(countModules);
    await timeToFirstScreen(page, address);
    const count = () => (performance.getEntriesByName('first screen')[0] as PerformanceMark).detail;
    counts.push(await page.evaluate(count));
  }
  await browser.close();
  await Promise.all(servers.map((server) => server.close()));
  return counts;
}

/** The bundle hands each of its modules to `__d`, as a function that runs the module. */
function countModules(): void {
  type Run = (...parts: unknown[]) => unknown;
  type Define = (run: Run, ...rest: unknown[]) => void;
  let define: Define;
  const counting: Define = (run, ...rest) =>
    define(
      (...parts) => {
        window.modulesRun = (window.modulesRun ?? 0) + 1;
        return run(...parts);
      },
      ...rest,
    );
  Object.defineProperty(window, '__d', { get: () => counting, set: (original) => (define = original) });
}

/** Until there is a text that the script has drawn, by the page's own clock. */
async function timeToFirstScreen(page: Page, address: string): Promise<number> {
  await page.addInitScript(() => {
    new MutationObserver((_, observer) => {
      const root = document.getElementById('root');
      if (document.getElementById('start') || !root?.textContent?.trim()) return;
      observer.disconnect();
      performance.mark('first screen', { detail: window.modulesRun });
    }).observe(document, { childList: true, characterData: true, subtree: true });
  });
  await page.goto(address);
  const mark = await page.waitForFunction(() => performance.getEntriesByName('first screen')[0]?.startTime);
  return (await mark.jsonValue())!;
}

function bundleSize(platform: string, ending: string): number {
  const folder = join('dist/_expo/static/js', platform);
  const files = readdirSync(folder).filter((name) => name.endsWith(ending));
  return files.reduce((sum, name) => sum + statSync(join(folder, name)).size, 0) / 1024;
}
