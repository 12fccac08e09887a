/*
 * Measures how smoothly three controls follow a finger on a slowed processor. Each control is
 * opened as a story of the served build, dragged, and reported in frames per second. The build
 * must exist before the server starts, and browser and server are shared by all three.
 */
import { chromium } from '@playwright/test';
import { findChromium } from '../browser/chromium.mts';
import { serveBuild } from '../browser/serveBuild.mts';
import { ensureBuild } from './ensureBuild.mts';
import { framesWhileDragging } from './framesWhileDragging.mts';
import type { Measurement } from './run.mts';

/** How many times slower than this machine the phone is. */
const SLOWDOWN = 4;

/**
 * The name for the report, the story in the address, and the test id of the element to drag.
 */
const controls = [
  ['brightness ring', 'control.radialSlider', 'radialSlider'],
  ['colour wheel', 'control.colorPicker', 'wheel'],
  ['temperature disc', 'control.temperatureSlider', 'disc'],
] as const;

export async function run(): Promise<Measurement[]> {
  ensureBuild();
  const server = await serveBuild();
  const browser = await chromium.launch({ executablePath: findChromium() });
  const measurements: Measurement[] = [];
  for (const [name, story, testId] of controls) {
    // Each control gets a fresh page of a phone's size, so nothing drawn for the one before it
    // costs frames.
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
    await page.goto(`${server.address}/?story=${story}`);
    const value = await framesWhileDragging(page.getByTestId(testId), SLOWDOWN);
    await page.close();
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
