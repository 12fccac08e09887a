/*
 * Finds the longest pause between two frames while the device list scrolls, once with a long list
 * and once with a single device for comparison. Each run furnishes a simulated home in a new page,
 * reloads, opens the device tab and scrolls inside the page. The middle of the runs is reported,
 * so one stray pause doesn't decide the result.
 */
import { type Browser, chromium } from '@playwright/test';
import { findChromium } from '../browser/chromium.mts';
import { serveBuild } from '../browser/serveBuild.mts';
import { ensureBuild } from './ensureBuild.mts';
import type { Measurement } from './run.mts';

const TIME = 3000;
/** For each frame: a quick finger. */
const STEP = 40;
const RUNS = 5;

export async function run(): Promise<Measurement[]> {
  ensureBuild();
  const server = await serveBuild();
  const browser = await chromium.launch({ executablePath: findChromium() });
  const measurements: Measurement[] = [];
  // A single device leaves hardly anything to scroll, so its figure tells what the page costs by
  // itself.
  for (const [name, count] of [
    ['300 devices', 300],
    ['one device, at rest', 1],
  ] as const) {
    const frames: number[] = [];
    for (let i = 0; i < RUNS; i++) frames.push(await longestFrame(browser, server.address, count));
    // With five runs this is the third smallest.
    const value = frames.sort((a, b) => a - b)[Math.floor(RUNS / 2)]!;
    measurements.push({
      name: `Longest frame while a list scrolls: ${name}`,
      value,
      unit: 'ms',
    });
  }
  await browser.close();
  await server.close();
  return measurements;
}

async function longestFrame(browser: Browser, address: string, count: number): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
  await page.goto(address);
  // The simulator is there only once the app's script has run, and the next step needs it.
  await page.waitForFunction(() => window.simulator);
  await page.evaluate((devices) => {
    const { simulator } = window;
    // The old home and the stored data go first, so that the list holds just the devices asked
    // for. The three types take turns; a count of 1 gives only the first.
    simulator!.clear();
    localStorage.clear();
    const types = ['de.rozize.zen', 'com.orvanta.led.white', 'com.orvanta.wallswitch'] as const;
    simulator!.furnish(Array.from({ length: devices }, (_, index) => types[index % 3]!));
  }, count);
  // The app starts again with the new home, so the furnishing itself is not part of what is
  // measured.
  await page.reload();
  await page.getByTestId('tabBar.devices').first().tap();
  const list = page.getByTestId('home.devices');
  await list.getByText('Living room').waitFor();
  // What the app loads in idle moments has nothing to do with the list.
  await page.waitForLoadState('networkidle');
  const longest = await list.evaluate(
    (element, [time, step]) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        // The longest starts at 0, so a first frame stamped slightly before the start can't make
        // it negative.
        let [last, longest] = [start, 0];
        const draw = (now: number) => {
          longest = Math.max(longest, now - last);
          last = now;
          if (now - start > time) return resolve(longest);
          // Moves by frame and not by time: at 60 frames a second, 3 seconds make 180 steps or
          // 7200 pixels. At the end of the list the browser holds the position.
          element.scrollTop += step;
          requestAnimationFrame(draw);
        };
        requestAnimationFrame(draw);
      }),
    [TIME, STEP] as const,
  );
  await page.close();
  return longest;
}
