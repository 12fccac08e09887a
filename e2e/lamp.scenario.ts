import { expect, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';
import { Finger, middleOf, tapTwice } from './Finger';

const LAMP = 'de.rozize.zen';
const OTHER_LAMP = 'de.rozize.esp.r1m';

async function openLamp(app: AppDriver) {
  await app.find('permissions.button.allow').tap();
  await app.tap('tabBar.devices');
  await app.find(testIds.device.deviceItem(LAMP)).first().tap();
  await app.shows('DeviceScreen');
  await expect(app.find(testIds.controls.brightnessSlider)).toBeEnabled();
}

const lightness = (app: AppDriver) =>
  app.page.evaluate((type) => Number(window.simulator!.device(type).outputs[0]!.lightness) / 0xffff, LAMP);

test('a lamp follows the brightness ring, and ends where the finger let go', async ({ page }) => {
  const app = await AppDriver.open(page);
  await openLamp(app);
  const thumb = app.find(testIds.controls.brightnessSlider);
  const center = await middleOf(
    app.page.getByRole('button', { name: 'Turn on or off' }).filter({ visible: true }),
  );
  const place = (value: number) => {
    const angle = Math.PI * (1.25 - 1.5 * value);
    return { x: center.x + 134 * Math.cos(angle), y: center.y - 134 * Math.sin(angle) };
  };
  // Each message takes its time, and comes back when the finger is elsewhere.
  await page.evaluate(() => {
    window.simulator!.radio.confirmations = new Array(20).fill(200);
  });
  const finger = await Finger.over(page);
  await finger.down(await middleOf(thumb));
  for (const value of [0.2, 0.4, 0.6, 0.8]) await finger.moveTo(place(value), 2);
  await expect.poll(() => lightness(app)).toBeGreaterThan(0);
  const target = place(0.8);
  const isUnderFinger = async () => {
    const { x, y } = await middleOf(thumb);
    return Math.hypot(x - target.x, y - target.y) < 2;
  };
  for (let i = 0; i < 20; i++) expect(await isUnderFinger()).toBe(true);
  await finger.up();
  await expect.poll(() => lightness(app)).toBeCloseTo(0.8, 2);
  expect(await isUnderFinger()).toBe(true);
  await expect(app.text('80%')).toBeVisible();

  await finger.down(await middleOf(thumb));
  await finger.moveTo(place(0.5));
  // The page goes while the finger is there.
  await app.back();
  await expect.poll(() => lightness(app)).toBeCloseTo(0.5, 2);
});

test('a brightness that is typed counts, also for who leaves with the keyboard open', async ({ page }) => {
  const app = await AppDriver.open(page);
  await openLamp(app);
  await page.getByRole('button', { name: 'Brightness' }).tap();
  const field = page.getByRole('textbox', { name: 'Brightness' });
  await field.fill('35');
  await app.keepFocus();
  await app.tap(testIds.header.cancel);
  await app.shows('Root');
  await expect.poll(() => lightness(app)).toBeCloseTo(0.35, 2);
});

test('a favourite colour temperature stays marked once the lamp has it', async ({ page }) => {
  const app = await AppDriver.open(page);
  await openLamp(app);
  await app.text('Color temperature').tap();
  const disc = app.find(testIds.device.controls.temperature);
  await disc.tap({ position: { x: 160, y: 90 } });
  await page.getByRole('button', { name: 'Add color' }).first().tap();
  const favorite = page.getByRole('radio').filter({ visible: true });
  await expect(favorite).toBeChecked();
  await disc.tap({ position: { x: 160, y: 240 } });
  await expect(favorite).not.toBeChecked();
  await favorite.tap();
  await expect(favorite).toBeChecked();
});

test('a double tap opens a lamp, and leaves its light alone', async ({ page }) => {
  const app = await AppDriver.open(page);
  await openLamp(app);
  await app.back();
  // Its row lies where the page of a lamp has the switch.
  await tapTwice(app.find(testIds.device.deviceItem(OTHER_LAMP)));
  await app.shows('DeviceScreen');
  await page.getByRole('button', { name: 'Turn on or off' }).tap({ trial: true });
  await expect(app.text(/^0\s?%$/)).toBeVisible();
  expect(await app.isOn(OTHER_LAMP)).toBe(false);
});
