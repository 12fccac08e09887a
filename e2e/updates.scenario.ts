import { expect, type Page, test } from '@playwright/test';
import { currentFirmwareVersion } from '@/catalogue/firmware';
import type { Comeback } from '@/simulator/home/SimulatedDevice';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const LAMP = 'com.orvanta.led.white';
const SPOT = 'com.orvanta.led.rgb.spot';
const { menu } = testIds.device.actions;

/** A lamp with old firmware, on the page that offers it a new one. */
async function openOffer(page: Page, phone: 'android' | 'ios', comeback: Comeback) {
  await page.clock.install();
  const app = await AppDriver.open(page, { phone, mode: 'project' });
  await app.furnish([{ type: LAMP, firmware: '5.1.0', names: ['Reading lamp'] }, 'de.rozize.zen']);
  await app.connect();
  await page.evaluate(
    ([type, way]) => {
      window.simulator!.device(type).comeback = way;
    },
    [LAMP, comeback] as const,
  );
  await app.openDevice(LAMP);
  await app.tap(menu.toggle);
  await app.tap(menu.settings);
  const update = () => app.text(/^Update$/).tap();
  await update();
  await expect(app.text('Firmware version 5.1.0')).toBeVisible();
  await update();
  await app.shows('DeviceUpdateLoadingScreen');
  return app;
}

for (const phone of ['android', 'ios'] as const) {
  for (const comeback of ['as a member', 'as a new device'] as const) {
    test(`${phone}: a lamp gets new firmware, comes back ${comeback}, and is what it was`, async ({
      page,
    }) => {
      const app = await openOffer(page, phone, comeback);
      await app.passTimeUntil(app.text('Update completed!'));
      await app.tap(testIds.button.finish);
      await expect(app.text(`Firmware version ${currentFirmwareVersion}`)).toBeVisible();
      for (const route of ['DeviceSettingsScreen', 'DeviceScreen']) {
        await app.tap(testIds.header.cancel);
        await app.shows(route);
      }
      await expect(app.text('Reading lamp').first()).toBeVisible();
      await expect(app.text('Living room').first()).toBeVisible();
    });
  }
}

test('nobody leaves a lamp half updated, and the app stops asking when it is done', async ({ page }) => {
  const app = await openOffer(page, 'android', 'as a member');
  await app.back();
  await expect(app.text('Continue')).toBeVisible();
  await app.passTimeUntil(app.text('Update completed!'));
  await expect(app.text('Continue')).toBeHidden();
  await app.back();
  await app.shows('DeviceInformationScreen');
});

test('a lamp that does not come back is left, or found later', async ({ page }) => {
  const app = await openOffer(page, 'android', 'silent');
  await app.passTimeUntil(app.text('Device unreachable'));
  await app.power(LAMP, true);
  await app.tap(testIds.button.retry);
  await app.passTimeUntil(app.text('Update completed!'));
});

test('who only operates a home hears that a lamp has old firmware, and is not offered the new one', async ({
  page,
}) => {
  const app = await AppDriver.open(page, { mode: 'user' });
  await app.furnish([{ type: LAMP, firmware: '5.1.0', names: ['Reading lamp'] }]);
  await app.connect();
  await app.text('Living room').tap();
  await app.text('Reading lamp').tap();
  await app.tap(menu.toggle);
  await app.tap(menu.settings);
  await app.text('Firmware version').tap();
  await expect(app.text('An update is available for your device')).toBeVisible();
  await expect(app.text(/^Update$/)).toBeHidden();
});

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: the page of a lamp tells about its update, which starts when it is told to`, async ({
    page,
  }) => {
    await page.clock.install();
    const app = await AppDriver.open(page, { phone, mode: 'project' });
    await app.furnish([{ type: SPOT, firmware: '5.1.0', names: ['Spot'] }]);
    await app.connect();
    await app.openDevice(SPOT);
    await app.tap(testIds.device.updateButton);
    await app.shows('OTAScreen');
    await expect(app.text(`Version ${currentFirmwareVersion} replaces 5.1.0`)).toBeVisible();
    await expect(app.text('about two minutes')).toBeVisible();
    await page.clock.runFor(10_000);
    expect(await page.evaluate((type) => window.simulator!.device(type).bootloader, SPOT)).toBeUndefined();

    await app.tap(testIds.ota.startUpdate);
    await app.passTimeUntil(app.text('Update completed!'));
    await app.tap(testIds.button.finish);
    await app.shows('DeviceScreen');
    await expect(app.find(testIds.device.updateButton)).toBeHidden();
  });
}
