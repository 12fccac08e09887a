import { readFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { findChromium } from '../browser/chromium.mts';

/** Draws the launcher icon, its Android foreground, the page icon and the launch screen from the one mark. */
const mark = readFileSync('assets/app/mark.svg', 'utf8');
const GROUND = 'linear-gradient(160deg, #3a3f4b, #15171c)';

const browser = await chromium.launch({ executablePath: findChromium() });
for (const { file, size, scale, ground, line = '#fff', light = '#ffcf33' } of [
  { file: 'icon.png', size: 1024, scale: 1, ground: GROUND },
  { file: 'icon-foreground.png', size: 1024, scale: 0.66, ground: 'transparent' },
  { file: 'launch.png', size: 1024, scale: 1, ground: 'transparent', line: '#8b909c', light: '#e0af0b' },
  { file: 'favicon.png', size: 64, scale: 1.1, ground: GROUND },
]) {
  const page = await browser.newPage({ viewport: { width: size, height: size } });
  await page.setContent(`<style>
    html, body { margin: 0; height: 100%; background: ${ground} }
    body { display: grid; place-items: center }
    svg { width: ${scale * 100}%; }
  </style>${mark.replaceAll('#fff', line).replaceAll('#ffcf33', light)}`);
  await page.screenshot({ path: `assets/app/${file}`, omitBackground: true });
}
await browser.close();
