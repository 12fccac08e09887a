import { writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import Color from 'color';
import { polar2Color } from '../../src/design-system/color-wheel/wheelColors.ts';
import { polarPoint } from '../../src/design-system/geometry/circle.ts';
import { findChromium } from '../browser/chromium.mts';

/** Draws the colour wheel with the function that also says which colour a touch on it has. */
const SIZE = 720;
const radius = SIZE / 2;
const center = { x: radius, y: radius };

const pixels = new Uint8Array(SIZE * SIZE * 4);
for (let index = 0; index < SIZE * SIZE; index++) {
  const point = { x: (index % SIZE) + 0.5, y: Math.floor(index / SIZE) + 0.5 };
  const { theta, distance } = polarPoint(point, center);
  const { h, s } = polar2Color(theta, distance, radius);
  pixels.set(
    [
      ...Color.hsv(h * 360, s * 100, 100)
        .rgb()
        .round()
        .array(),
      255,
    ],
    4 * index,
  );
}

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();
const picture = await page.evaluate(
  ([encoded, size]) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
    const data = Uint8ClampedArray.from(atob(encoded), (character) => character.charCodeAt(0));
    canvas.getContext('2d')!.putImageData(new ImageData(data, size, size), 0, 0);
    return canvas.toDataURL('image/webp', 0.92);
  },
  [Buffer.from(pixels).toString('base64'), SIZE] as const,
);
await browser.close();
writeFileSync('assets/pictures/colorWheel.webp', Buffer.from(picture.split(',')[1]!, 'base64'));
