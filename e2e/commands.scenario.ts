import { expect, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { deviceScanner, header, home, settings, tabBar } = testIds;

const LAMP = 'de.rozize.zen';
const SWITCH = 'com.orvanta.wallswitch';

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a device that no network reaches is reset, and another one is made to wait for its update`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone, mode: 'project', reachesDevices: true });
    await app.furnish([LAMP, SWITCH]);
    const isMember = (type: string) =>
      page.evaluate((key) => Boolean(window.simulator!.device(key).record.node), type);
    await page.evaluate((type) => window.simulator!.device(type).wake(), SWITCH);

    await app.tap(header.settingsButton);
    await app.tap(settings.expert.button);
    await app.text('Reset devices via app').tap();
    await app.shows('SettingsResetScreen');
    await app.text('Get more information').tap();
    await app.shows('HelpDetailScreen');
    await app.tap(header.cancel);

    expect(await isMember(SWITCH)).toBe(true);
    await app.tap(deviceScanner.itemType(SWITCH));
    await expect(app.text('Sending the command')).toBeVisible();
    await expect.poll(() => isMember(SWITCH)).toBe(false);
    expect(await isMember(LAMP)).toBe(true);
    await app.tap(header.cancel);

    await app.text('Update mode via app').tap();
    await app.tap(deviceScanner.itemType(LAMP));
    await app.shows('OTASelectionScreen');
    await expect(app.find(deviceScanner.itemType(LAMP))).toBeVisible();
    expect(await isMember(LAMP)).toBe(true);

    await page.reload();
    await app.tap(tabBar.devices);
    await app.tap(home.add);
    await page.evaluate((type) => window.simulator!.device(type).wake(), SWITCH);
    await expect(app.find(deviceScanner.itemType(SWITCH))).toBeVisible();
  });
}
