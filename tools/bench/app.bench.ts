import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from '../browser/chromium.mts';
import { serveBuild } from '../browser/serveBuild.mts';
import type { Measurement } from './run.mts';

const RUNS = 5;

export async function run(): Promise<Measurement[]> {
  if (!existsSync('dist/index.html')) execFileSync('npm', ['run', 'export'], { stdio: 'inherit' });
  return [
    { name: 'Browser: opening the page to the first screen', value: await timeToFirstScreen(), unit: 'ms' },
    { name: 'Browser bundle', value: bundleSize('web', '.js'), unit: 'KB' },
    { name: 'Android bundle', value: bundleSize('android', '.hbc'), unit: 'KB' },
  ];
}

/** The middle of several openings, each with an empty cache. */
async function timeToFirstScreen(): Promise<number> {
  const server = await serveBuild();
  const browser = await chromium.launch({ executablePath: findChromium() });
  const times: number[] = [];
  for (let i = 0; i < RUNS; i++) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    const start = performance.now();
    await page.goto(server.address);
    await page.getByTestId('root').waitFor();
    times.push(performance.now() - start);
    await page.close();
  }
  await browser.close();
  await server.close();
  return times.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? Number.NaN;
}

function bundleSize(platform: string, ending: string): number {
  const folder = join('dist/_expo/static/js', platform);
  const files = readdirSync(folder).filter((name) => name.endsWith(ending));
  return files.reduce((sum, name) => sum + statSync(join(folder, name)).size, 0) / 1024;
}
