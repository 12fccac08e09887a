import { expect, type Page, test } from '@playwright/test';

/** Drags from one place to another, both in parts of the control's width and height. */
async function drag(page: Page, name: string, from: [number, number], to: [number, number]) {
  const { x, y, width, height } = (await page.getByRole('slider', { name }).boundingBox())!;
  await page.mouse.move(x + from[0] * width, y + from[1] * height);
  await page.mouse.down();
  await page.mouse.move(x + to[0] * width, y + to[1] * height, { steps: 5 });
  await page.mouse.up();
}

test('the colour strip tells the colour under the finger, also when it slides off', async ({ page }) => {
  await page.goto('/?story=color-strip');
  await drag(page, 'Colour', [0.2, 0.2], [0.5, 0.5]);
  await expect(page.getByTestId('strip-color')).toHaveText('Hue 180°, saturation 50 %');
  await drag(page, 'Colour', [0.5, 0.5], [1.2, 1.2]);
  await expect(page.getByTestId('strip-color')).toHaveText('Hue 360°, saturation 0 %');
  await page.getByRole('slider').press('ArrowUp');
  await expect(page.getByTestId('strip-color')).toHaveText('Hue 360°, saturation 5 %');
});

test('the colour wheel has its hues around the centre and its full colours at the edge', async ({ page }) => {
  await page.goto('/?story=color-wheel');
  const { x, y, width } = (await page.getByRole('slider').boundingBox())!;
  await page.mouse.move(x + width / 2, y + width / 2);
  await page.mouse.down();
  // It tells only of some of the moves, and not of the end.
  let above = 0;
  await expect(async () => {
    await page.mouse.move(x + width / 2, y - ++above);
    await expect(page.getByTestId('wheel-color')).toHaveText('Hue 90°, saturation 100 %', { timeout: 50 });
  }).toPass();
});

test('the thumb of a slider follows the finger to the ends of the track', async ({ page }) => {
  await page.goto('/?story=slider');
  await drag(page, 'Level', [0.5, 0.5], [30, 0.5]);
  await expect(page.getByTestId('level')).toHaveText('100 %');
  await drag(page, 'Level', [0.5, 0.5], [-30, 0.5]);
  await expect(page.getByTestId('level')).toHaveText('0 %');

  await page.goto('/?story=slider.slider');
  await drag(page, 'Brightness', [0.5, 0.5], [2, 0.5]);
  await expect(page.getByTestId('brightness')).toHaveText('Brightness 100 %');
});
