import { expect, type Page, test } from '@playwright/test';
import { formerHome } from '@/mesh/fixtures/formerHome';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { button, dialog, header, network, permissions, settings } = testIds;

const LAMP = 'de.rozize.zen';

const phones = ['android', 'ios'] as const;

/** The scanner takes one code a second. */
async function showCode(page: Page, text: string): Promise<void> {
  await page.clock.fastForward(1000);
  await page.evaluate((code) => window.simulator!.phone.camera.show(code), text);
}

for (const phone of phones) {
  test(`${phone}: the code of a prepared network brings it onto the phone, and no other code does`, async ({
    page,
  }) => {
    await page.clock.install();
    const app = await AppDriver.open(page, { phone });
    await app.tap(header.settingsButton);
    await app.tap(network.disconnect);
    await app.tap(network.addButton);
    await app.tap(network.scan.option);
    if (phone === 'android') await app.tap(permissions.button.allow);
    await expect(page.getByTestId('simulatedCamera')).toBeVisible();
    const requests = await page.evaluateHandle(() => {
      const { cloud } = window.simulator!;
      const hosts: string[] = [];
      const { handle } = cloud;
      cloud.handle = (request) => {
        hosts.push(request.url.host);
        return handle.call(cloud, request);
      };
      return hosts;
    });
    for (const code of [
      '4006381333931',
      'https://linvo.example',
      'https://setup.linvo.example.evil.example/setup/1',
      'https://setup.linvo.example\\@evil.example/setup/1',
    ]) {
      await showCode(page, code);
      await expect(app.text("This QR code doesn't hold a network")).toBeVisible();
      await app.text('Dismiss').tap();
    }
    expect(await requests.jsonValue()).toEqual([]);

    const link = await page.evaluate((prepared) => {
      window.simulator!.cloud.internet.turn(false);
      return window.simulator!.cloud.autoSetup.prepare(prepared);
    }, JSON.stringify(formerHome));
    await showCode(page, link);
    await expect(app.text('Download failed')).toBeVisible();
    await page.evaluate(() => window.simulator!.cloud.internet.turn(true));
    await app.tap(network.import.retry);
    await app.text('Finish').tap();
    await expect(app.text('Cottage')).toBeVisible();
  });
}

for (const phone of phones) {
  test(`${phone}: three lamps are told what to do after a power outage, and a silent one is named`, async ({
    page,
  }) => {
    await page.clock.install();
    const app = await AppDriver.open(page, { phone });
    await app.furnish(['Desk', 'Shelf', 'Hall'].map((name) => ({ type: LAMP, names: [name] })));
    await app.connect();
    const power = (isOn: boolean) =>
      page.evaluate(
        (on) => window.simulator!.devices.find(({ record }) => record.label === 'Shelf')!.power(on),
        isOn,
      );
    const told = () =>
      page.evaluate(() =>
        window.simulator!.devices.flatMap(({ record }) =>
          Object.entries(record.memory.states).flatMap(([name, state]) =>
            name.startsWith('power-up ') && (state as { setting: number }).setting === 0
              ? [record.label]
              : [],
          ),
        ),
      );
    await power(false);

    await app.tap(header.settingsButton);
    await app.text('Network settings').tap();
    await app.tap(settings.powerSettings.button);
    await app.find(settings.powerSettings.option).filter({ hasText: 'Off' }).tap();
    await app.find(dialog.option).last().tap();
    await app.passTimeUntil(app.text('No connection!'));
    await expect(app.text('Configuring Shelf')).toBeVisible();
    await expect(app.text('Configuring Desk')).toBeHidden();
    expect((await told()).sort()).toEqual(['Desk', 'Hall']);

    await app.text('Retry later').tap();
    await power(true);
    await app.text('Set for all devices').last().tap();
    await app.passTimeUntil(app.find(button.finish));
    expect(await told()).toHaveLength(3);
    await app.tap(button.finish);
    await app.shows('SettingsPowerManagementScreen');
    await expect(page.getByRole('radio', { name: 'Off', checked: true })).toBeVisible();
  });

  test(`${phone}: the reset of the app ends where it was started first`, async ({ page }) => {
    const app = await AppDriver.open(page, { phone, mode: 'project' });
    await app.tap(header.settingsButton);
    await app.tap(settings.expert.button);
    await app.text('Reset app').tap();
    await app.find(dialog.option).last().tap();
    await app.shows('OnboardingScreen');
    await page.reload();
    await app.shows('OnboardingScreen');
  });
}
