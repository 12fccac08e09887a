import { expect, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';
import { Finger, middleOf } from './Finger';

const LAMP = 'de.rozize.zen';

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
  await finger.moveTo(place(0.003));
  await finger.up();
  // What reads "0%" is off.
  await expect.poll(() => lightness(app)).toBe(0);

  await finger.down(await middleOf(thumb));
  await finger.moveTo(place(0.5));
  // The page goes while the finger is there.
  await app.back();
  await expect.poll(() => lightness(app)).toBeCloseTo(0.5, 2);
});

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a page that is opened just after a change is still soon`, async ({ page }) => {
    const app = await AppDriver.open(page, { phone, reachesDevices: true });
    await app.connect();
    await app.openDevice(LAMP);
    const session = await page.context().newCDPSession(page);
    await session.send('Performance.enable');
    const workSoFar = async () => {
      const { metrics } = await session.send('Performance.getMetrics');
      return metrics.find(({ name }) => name === 'TaskDuration')!.value;
    };
    const workOfOneSecond = async () => {
      const before = await workSoFar();
      await page.waitForTimeout(1000);
      return (await workSoFar()) - before;
    };
    await page.getByRole('button', { name: 'Turn on or off' }).filter({ visible: true }).tap();
    await app.text('Color temperature').tap();
    await expect(app.find(testIds.device.controls.temperature)).toBeVisible();
    await expect.poll(workOfOneSecond).toBeLessThan(0.3);
  });
}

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
  const favorite = page.getByRole('radio', { name: /^\d{4} K$/ });
  await expect(favorite).toBeChecked();
  await disc.tap({ position: { x: 160, y: 240 } });
  await expect(favorite).not.toBeChecked();
  await favorite.tap();
  await expect(favorite).toBeChecked();
});

test('the disc of a colour temperature stays where a finger left it, until somebody else changes the lamp', async ({
  page,
}) => {
  const app = await AppDriver.open(page);
  await openLamp(app);
  await app.text('Color temperature').tap();
  const disc = app.find(testIds.device.controls.temperature);
  const thumb = disc.locator('> div').last();
  await expect(disc).toBeVisible();
  // Each message takes its time, and comes back when the finger is elsewhere.
  await page.evaluate(() => {
    window.simulator!.radio.confirmations = new Array(20).fill(200);
  });
  const { x, y } = await middleOf(disc);
  const finger = await Finger.over(page);
  await finger.down({ x, y: y - 80 });
  for (const down of [-40, 0, 40]) await finger.moveTo({ x: x + 60, y: y + down }, 2);
  const distance = async () => {
    const place = await middleOf(thumb);
    return Math.hypot(place.x - x - 60, place.y - y - 40);
  };
  const farthest = async () => {
    let most = 0;
    for (let look = 0; look < 30; look++) most = Math.max(most, await distance());
    return most;
  };
  expect(await farthest()).toBeLessThan(2);
  await finger.up();
  await expect
    .poll(() => page.evaluate((type) => window.simulator!.device(type).outputs[0]!.temperature, LAMP))
    .toBe(4179);
  expect(await farthest()).toBeLessThan(2);

  // Somebody else has changed it while the phone was put away.
  await page.evaluate((type) => {
    const { appState } = window.simulator!.phone;
    appState.set('background');
    window.simulator!.device(type).parts[0]!.outputs[0]!.recall([0xffff, 3000]);
    appState.set('active');
  }, LAMP);
  await expect(app.text('3000 K')).toBeVisible();
});
