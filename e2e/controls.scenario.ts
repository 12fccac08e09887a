/*
 * Tries single controls in isolation: a story puts one control on the page, a finger or a plain
 * tap works it, and the story writes what the control reports into a text that the tests compare.
 * That text grows with the gestures, so a pattern for it also fixes the order of the reports and
 * shows whether one came twice. Places on a control are measured on the page, and ring positions
 * are computed from its centre.
 */
import { expect, type Page, test } from '@playwright/test';
import { Finger, middleOf } from './Finger';

async function open(page: Page, story: string, phone = 'android') {
  await page.goto(`/?phone=${phone}&story=${story}`);
  // The story has to be on the page before anything is measured, since the callers go on to ask
  // for the middles of its parts.
  await expect(page.getByTestId(`story-${story}`)).toBeVisible();
  return Finger.over(page);
}

const reports = (page: Page) => page.getByTestId('reports');

/** A place on a ring of 324 points, for a value from 0 to 1. */
const onRing = (center: { x: number; y: number }, value: number) => {
  // Value 0 lies at 225 degrees, lower left, 0.5 at the top and 1 at -45 degrees, lower right,
  // which leaves the opening at the bottom. For 0.8 the angle is 0.05 π, or 9 degrees: about 132
  // to the right of the centre and 21 above it. The sine is subtracted because y grows downwards
  // on a screen.
  const angle = Math.PI * (1.25 - 1.5 * value);
  return { x: center.x + 134 * Math.cos(angle), y: center.y - 134 * Math.sin(angle) };
};

test('the thumb of the ring stays under the finger while a slow lamp lags behind', async ({ page }) => {
  const finger = await open(page, 'control.slowLamp');
  const thumb = page.getByTestId('radialSlider');
  const center = await middleOf(page.getByRole('button', { name: 'Turn on or off' }));
  // Measures the thumb again and again until the time is up and returns the largest distance seen.
  // A look at the final place alone would miss a thumb that jumps back for a moment.
  const farthest = async (target: { x: number; y: number }, milliseconds: number) => {
    let distance = 0;
    for (const end = Date.now() + milliseconds; Date.now() < end; ) {
      const { x, y } = await middleOf(thumb);
      distance = Math.max(distance, Math.hypot(x - target.x, y - target.y));
    }
    return distance;
  };
  await finger.down(await middleOf(thumb));
  for (const value of [0.3, 0.4, 0.5, 0.6, 0.7, 0.8]) await finger.moveTo(onRing(center, value), 1);
  const target = onRing(center, 0.8);
  // The steps on the way come back from the lamp now.
  expect(await farthest(target, 1000)).toBeLessThan(2);
  await finger.up();
  expect(await farthest(target, 700)).toBeLessThan(2);
  await expect(page.getByTestId('sent')).toHaveText(/ 0\.8$/);
  await expect(page.getByTestId('lightness')).toHaveText('0.8');

  await page.getByRole('button', { name: 'Turn on or off' }).tap();
  // Switched off, the thumb travels to the start of the ring. Each poll takes a fresh window of 50
  // ms, so the distances on the way there don't count.
  await expect.poll(() => farthest(onRing(center, 0), 50)).toBeLessThan(2);
});

test('a drag on the ring ends once, also when the system takes the touch', async ({ page }) => {
  const finger = await open(page, 'control.radialSlider');
  const thumb = page.getByTestId('radialSlider');
  const center = await middleOf(page.getByTestId('power'));
  await finger.down(await middleOf(thumb));
  await finger.moveTo(onRing(center, 0.5));
  await finger.cancel();
  // Anchored at both ends, the pattern allows one or more steps and a single end. The cancelled
  // touch still ends the drag, at the value it had reached.
  await expect(reports(page)).toHaveText(/^step [\d.]+, (step [\d.]+, )*end 0\.5$/);

  await finger.down(await middleOf(thumb));
  await finger.moveTo(onRing(center, 0.9));
  // Into the opening, past the end of the ring.
  await finger.moveTo({ x: center.x + 20, y: center.y + 140 });
  await finger.up();
  // The finger is in the opening, 20 to the right of the centre line and so nearer to the upper
  // end. The value stops at 1 and doesn't leap across to 0.
  await expect(reports(page)).toHaveText(/end 1$/);
  await expect(page.getByTestId('value')).toHaveText('1');
});

test('a typed brightness is reported once, and before the drag that ends it', async ({ page }) => {
  const finger = await open(page, 'control.radialSlider');
  const field = page.getByRole('textbox', { name: 'Brightness' });
  const type = async (text: string) => {
    await page.getByRole('button', { name: 'Brightness' }).tap();
    await field.fill(text);
  };
  await type('42');
  await field.press('Enter');
  await expect(reports(page)).toHaveText('end 0.42');
  // 150 percent is limited to 1.
  await type('150');
  await field.press('Enter');
  await expect(reports(page)).toHaveText('end 0.42, end 1');
  // An empty text closes the field without a report; the last pattern of this test has no room for
  // another end between 1 and 0.3.
  await type('');
  await expect(async () => {
    await field.press('Enter', { timeout: 500 });
    await expect(field).toBeHidden({ timeout: 100 });
  }).toPass();

  // No Enter follows here: the touch on the ring ends the typing. Its value, 0.3, has to be
  // reported before the 0.8 of the drag, or the older input would win.
  await type('30');
  const center = await middleOf(page.getByTestId('power'));
  await finger.down(onRing(center, 1));
  await finger.moveTo(onRing(center, 0.8));
  await page.waitForTimeout(400);
  await finger.up();
  await expect(reports(page)).toHaveText(
    /end 0\.42, end 1, (step [\d.]+, )*end 0\.3, (step [\d.]+, )*end 0\.8$/,
  );
});

test('a press on the power button that wobbles changes no brightness', async ({ page }) => {
  const finger = await open(page, 'control.radialSlider');
  await finger.drag(page.getByTestId('power'), 6, 6);
  // A string has to match the whole text, so a step or an end from the small movement would fail
  // here.
  await expect(reports(page)).toHaveText('press 0');
});

test('a colour is picked, kept as a favourite, and followed from outside', async ({ page }) => {
  const finger = await open(page, 'control.colorPicker');
  const wheel = page.getByTestId('wheel');
  const { x, y } = await middleOf(wheel);
  // Ten points beside the middle still count as no saturation. White has no meaningful hue, so the
  // pattern accepts whatever stands after h=.
  await wheel.tap({ position: { x: 160 + 10, y: 160 } });
  await expect(reports(page)).toHaveText(/end h=\S+ s=0$/);
  await expect(page.getByText('#ffffff')).toBeVisible();

  await finger.down({ x, y });
  // Far to the right of the middle, the saturation is held at 1 and the hue is 0, which makes pure
  // red.
  await finger.moveTo({ x: x + 300, y });
  await finger.cancel();
  await expect(reports(page)).toHaveText(/end h=0 s=1$/);
  await expect(page.getByText('#ff0000')).toBeVisible();

  await page.getByRole('button', { name: 'Add color' }).first().tap();
  const favorite = page.getByRole('radio', { name: '#ff0000' });
  await expect(favorite).toBeChecked();

  await page.getByRole('button', { name: 'Color', exact: true }).tap();
  // The short form 0a0 means 00aa00. The picker reports hue and saturation only, so the colour
  // shows at full brightness as #00ff00.
  await page.getByRole('textbox').fill('0a0');
  await page.getByRole('textbox').press('Enter');
  await expect(favorite).not.toBeChecked();
  await expect(page.getByText('#00ff00')).toBeVisible();
  await favorite.tap();
  await expect(page.getByText('#ff0000')).toBeVisible();
});

test('a colour temperature is the height on the disc', async ({ page }) => {
  const finger = await open(page, 'control.temperatureSlider');
  const disc = page.getByTestId('disc');
  // The drag ends at 0.75. On a linear scale from 2700 K to 5000 K that is 2700 + 0.75 × 2300 =
  // 4425 K.
  await finger.drag(disc, 60, 70);
  await expect(page.getByText('4425 K')).toBeVisible();
  await disc.tap({ position: { x: 165, y: 150 } });
  await expect(reports(page)).toHaveText(/end 0\.75, end 0\.5$/);

  await page.getByRole('button', { name: 'Color temperature' }).tap();
  await page.getByRole('textbox').fill('9000');
  await page.getByRole('textbox').press('Enter');
  await expect(page.getByText('5000 K')).toBeVisible();
  await expect(reports(page)).toHaveText(/end 0\.5, end 1$/);
});

test('a colour run that is stopped and started at once goes on turning', async ({ page }) => {
  await open(page, 'control.colorRunButton');
  const angle = () =>
    page.getByRole('button', { pressed: true }).evaluate((button) => {
      const ring = button.querySelector('svg')!.parentElement!;
      return getComputedStyle(ring).transform;
    });
  await page.getByRole('button', { name: 'Start color run' }).tap();
  await page.getByRole('button', { name: 'Stop color run' }).tap();
  await page.getByRole('button', { name: 'Start color run' }).tap();
  await expect(reports(page)).toHaveText(/^start default, stop\s*, start default$/);
  // The quick start, stop and start get time to settle first. Two different angles after that
  // prove that the ring is still turning, not just finishing a movement.
  await page.waitForTimeout(700);
  const before = await angle();
  await expect.poll(angle).not.toBe(before);
  await page.getByText('Fast').tap();
  await expect(reports(page)).toHaveText(/start fast$/);
});

test('a scene is recalled once while its ring turns', async ({ page }) => {
  await open(page, 'scene.sceneActivationButton');
  const button = page.getByTestId('recall');
  await button.tap();
  // This tap falls into the turn that the first one began and must not recall again; the one after
  // the wait counts.
  await button.tap();
  await expect(reports(page)).toHaveText(/^recall\s*$/);
  await page.waitForTimeout(1500);
  await button.tap();
  await expect(reports(page)).toHaveText(/^recall\s*, recall\s*$/);
});

test('a favourite is deleted with a tap once the favourites are tidied up', async ({ page }) => {
  await open(page, 'control.colorPicker');
  await page.getByRole('button', { name: 'Add color' }).first().tap();
  await page.getByRole('button', { name: 'Manage colors' }).tap();
  await expect(page.getByTestId('wheel')).toBeDisabled();
  await page.getByRole('button', { name: 'Delete #5fff45' }).tap();
  await expect(page.getByRole('button', { name: 'Add color' })).toHaveCount(2);
});

test('a lock shows how it stands, and each press is felt', async ({ page }) => {
  await open(page, 'control.lockButton');
  await expect(page.getByText('Unlocked')).toBeVisible();
  await page.getByRole('button', { name: 'Status' }).tap();
  // The anchors matter, since "Unlocked" contains the same word and would match without them.
  await expect(page.getByText(/^locked$/i)).toBeVisible();
  expect(await page.evaluate(() => window.simulator!.phone.haptics)).toEqual(['impactLight']);
});
