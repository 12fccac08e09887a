import { expect, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { dialog, header, network, settings } = testIds;

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a locked phone lets nobody behind its PIN, by button, link, file or back key`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone, mode: 'user' });
    const type = async (pin: string) => {
      for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).tap();
    };
    await app.tap(header.settingsButton);
    await app.tap(network.share);
    const sharedText = () => page.evaluate(() => window.simulator!.phone.shareSheet.shared.at(-1)?.text);
    await expect.poll(sharedText).toBeTruthy();
    const file = '/storage/emulated/0/home.linvo';
    await page.evaluate(([path, text]) => window.simulator!.phone.files.writeFile(path, text), [
      file,
      (await sharedText())!,
    ] as const);

    await app.tap(network.lock.toggle);
    await app.tap(network.lock.activate);
    await type('1234');
    await expect(app.text('Repeat PIN')).toBeVisible();
    await type('1243');
    await expect(app.text('Set PIN')).toBeVisible();
    await expect(page.getByRole('button', { name: '1', exact: true })).toBeEnabled();
    await type('1234');
    await expect(app.text('Repeat PIN')).toBeVisible();
    await type('1234');
    await app.shows('SettingsScreen');

    await page.reload();
    await app.tap(header.settingsButton);
    await expect(app.find(settings.help.button)).toBeVisible();
    for (const hidden of [network.share, network.disconnect, network.appMode, settings.appearance]) {
      await expect(app.find(hidden)).toBeHidden();
    }
    await expect(app.text('Network settings')).toBeHidden();
    await app.tap(settings.account.button);
    await expect(app.text('Missing rights')).toBeVisible();
    await app.find(dialog.option).first().tap();

    for (const link of [
      'https://cloud.linvo.example/oauth2/link?code=1&state=2',
      'https://cloud.linvo.example/auth-backend/self-service/verification?code=1',
      `file://${file}`,
    ]) {
      await app.receive(link);
      await expect(
        page.getByRole('button', { name: '7', exact: true }).filter({ visible: true }),
      ).toBeVisible();
      await type('4321');
      await expect(app.text('Wrong PIN. Please retry.')).toBeVisible();
      if (!(await app.back())) await app.tap(header.cancel);
      await expect(app.text('Wrong PIN. Please retry.')).toBeHidden();
    }

    // The PIN counts for one file, and stays.
    for (const answer of ['Cancel', 'Replace']) {
      await app.receive(`file://${file}`);
      await type('1234');
      await expect(app.text('Replace network?')).toBeVisible();
      await app.find(dialog.option).filter({ hasText: answer }).tap();
      await app.text(answer === 'Cancel' ? /^Close$/ : /^Finish$/).tap();
      await app.shows('Root');
      await app.tap(header.settingsButton);
      await expect(app.find(settings.help.button)).toBeVisible();
      await expect(app.find(network.share)).toBeHidden();
    }
  });

  test(`${phone}: who goes back before the PIN is checked stays in the settings`, async ({ page }) => {
    const app = await AppDriver.open(page, { phone, mode: 'user' });
    const key = (digit: string) => page.getByRole('button', { name: digit, exact: true });
    const typeAndGoBack = async () => {
      for (const digit of '123') await key(digit).tap();
      const cancel = phone === 'ios' ? await app.find(header.cancel).elementHandle() : null;
      await key('4').evaluate((last: HTMLElement, button) => {
        last.click();
        if (button) (button as HTMLElement).click();
        else window.simulator!.phone.backKey.press();
      }, cancel);
    };
    await app.tap(header.settingsButton);
    await app.tap(network.lock.toggle);
    await app.tap(network.lock.activate);
    for (const digit of '1234') await key(digit).tap();
    await expect(app.text('Repeat PIN')).toBeVisible();
    await typeAndGoBack();
    await expect(app.text('Locked mode')).toBeVisible();
    await app.tap(network.lock.toggle);
    await typeAndGoBack();
    await expect(app.text('Network settings')).toBeVisible();
    await app.shows('SettingsScreen');
  });
}

test('a file is not imported for somebody who goes back before the PIN is checked, and the next one is', async ({
  page,
}) => {
  await page.clock.install();
  const app = await AppDriver.open(page, { mode: 'user' });
  const key = (digit: string) => page.getByRole('button', { name: digit, exact: true });
  const type = async (pin = '1234') => {
    for (const digit of pin) await key(digit).tap();
  };
  await app.tap(header.settingsButton);
  await app.tap(network.share);
  const shared = () => page.evaluate(() => window.simulator!.phone.shareSheet.shared.at(-1)?.url);
  await expect.poll(shared).toBeTruthy();
  const url = `file://${(await shared())!.replace('file://', '')}`;
  await app.tap(network.lock.toggle);
  await app.tap(network.lock.activate);
  await type();
  await expect(app.text('Repeat PIN')).toBeVisible();
  await type();
  await app.shows('SettingsScreen');

  await app.receive(url);
  await app.shows('LaunchImportLoadingScreen');
  await type('123');
  await key('4').evaluate((last: HTMLElement) => {
    last.click();
    window.simulator!.phone.backKey.press();
  });
  await app.shows('SettingsScreen');
  await page.clock.runFor(5000);
  await app.receive(url);
  await app.shows('LaunchImportLoadingScreen');
  await type();
  await expect(app.text('Replace network?')).toBeVisible();
});
