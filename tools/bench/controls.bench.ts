import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { type Browser, chromium } from '@playwright/test';
import { findChromium } from '../browser/chromium.mts';
import { serveBuild } from '../browser/serveBuild.mts';
import type { Measurement } from './run.mts';

/** How many times slower than this machine the phone is. */
const SLOWDOWN = 4;
const TIME = 3000;

const controls = [
  ['brightness ring', 'control.radialSlider', 'radialSlider'],
  ['colour wheel', 'control.colorPicker', 'wheel'],
  ['temperature disc', 'control.temperatureSlider', 'disc'],
] as const;

export async function run(): Promise<Measurement[]> {
  if (!existsSync('dist/index.html')) execFileSync('npm', ['run', 'export'], { stdio: 'ignore' });
  const server = await serveBuild();
  const browser = await chromium.launch({ executablePath: findChromium() });
  const measurements: Measurement[] = [];
  for (const [name, story, testId] of controls) {
    const value = await framesWhileDragging(browser, `${server.address}/?story=${story}`, testId);
    measurements.push({
      name: `Drag on the ${name}, processor ${SLOWDOWN}x slower`,
      value,
      unit: 'frames/s',
    });
  }
  await browser.close();
  await server.close();
  return measurements;
}

/** A finger goes up and down on the control, and the page counts the pictures that it gets to draw. */
async function framesWhileDragging(browser: Browser, address: string, testId: string): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
  await page.goto(address);
  const { x, y, width, height } = (await page.getByTestId(testId).boundingBox())!;
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const touch = (type: 'touchStart' | 'touchMove', offset: number) =>
    phone.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: x + width / 2 + offset, y: y + height / 2 + offset / 2 }],
    });
  await touch('touchStart', 0);
  await touch('touchMove', 10);
  const frames = page.evaluate(
    (time) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        let count = 0;
        const draw = (now: number) => {
          if (now - start > time) return resolve((1000 * count) / (now - start));
          count += 1;
          requestAnimationFrame(draw);
        };
        requestAnimationFrame(draw);
      }),
    TIME,
  );
  let isDragging = true;
  frames.then(() => {
    isDragging = false;
  });
  for (let step = 0; isDragging; step++) await touch('touchMove', 60 * Math.sin(step / 10));
  await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await page.close();
  return frames;
}
