/*
 * Walks through the expert settings of a simulated home, with an Android and an iOS phone in turn:
 * a wall switch is reset through the app, then a lamp is sent to its update screen. Taps and
 * visible texts go through the driver, while membership in the network is read from the simulated
 * devices themselves. The steps build on one another, so their order matters.
 */
import { expect, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { deviceScanner, dialog, header, home, settings, tabBar } = testIds;

const LAMP = 'de.rozize.zen';
const SWITCH = 'com.orvanta.wallswitch';

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a device that no network reaches is reset, and another one is made to wait for its update`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone, mode: 'project', reachesDevices: true });
    await app.furnish([LAMP, 'com.orvanta.tirsa.mw', { type: SWITCH, names: ['Hall switch'] }]);
    // A lamp to which the app is connected isn't in the list.
    await app.power(LAMP, false);
    await app.connect();
    await app.power(LAMP, true);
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
    await expect(app.find(deviceScanner.itemType(SWITCH))).toContainText('Hall switch');
    await app.tap(deviceScanner.itemType(SWITCH));
    await expect(app.text('Reset Hall switch?')).toBeVisible();
    // The first option leaves the switch as it is, so the same row can be tapped and asked about
    // again; the last one sends the reset.
    await app.find(dialog.option).first().tap();
    await app.tap(deviceScanner.itemType(SWITCH));
    await app.find(dialog.option).last().tap();
    await expect(app.text('Sending the command to Hall switch')).toBeVisible();
    // The message can be on the screen before the switch has left, hence the poll. The lamp has to
    // keep its node, which shows that the reset hit one device.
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
    // The switch has no node any more, so once awake it has to turn up among the devices that can
    // be added.
    await page.evaluate((type) => window.simulator!.device(type).wake(), SWITCH);
    await expect(app.find(deviceScanner.itemType(SWITCH))).toBeVisible();
  });
}
