import { expect, test } from '@playwright/test';
import { accessLink, voiceAssistant } from '@/simulator/cloud/services';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { cloud, dialog, header, network, onboarding, settings } = testIds;
const { account, login, register } = cloud;

const EMAIL = 'ada@home.example';
const PASSWORD = 'correct horse';
const LAMP = 'de.rozize.zen';

async function openAccount(app: AppDriver) {
  await app.tap(header.settingsButton);
  await app.tap(settings.account.button);
}

async function signUp(app: AppDriver) {
  await openAccount(app);
  await app.tap(register.button);
  await app.find(register.email.input).fill(EMAIL);
  await app.tap(register.email.next);
  await app.find(register.password.input).fill(PASSWORD);
  await app.tap(register.password.next);
  await app.tap(register.accept.terms);
  await app.tap(register.accept.privacy);
  await app.tap(register.accept.next);
  await app.shows('CloudOverviewScreen');
}

const lastMail = (app: AppDriver) => app.page.evaluate(() => window.simulator!.cloud.linvo.mails.at(-1)!);
const lastLink = (app: AppDriver) => app.page.evaluate(() => window.simulator!.phone.links.opened.at(-1));

/** Everything that the app has logged since its data was last cleared. */
const readLog = (app: AppDriver) =>
  app.page.evaluate(async () => {
    const { files } = window.simulator!.phone;
    const folder = files.paths.CachesDirectoryPath;
    const logs = (await files.readDir(folder)).filter(({ name }) => name.endsWith('.log'));
    return (await Promise.all(logs.map(({ path }) => files.readFile(path)))).join('\n');
  });

/** What nobody may find in a log: passwords, sessions, mailed codes, keys and the state of a linking. */
const readSecrets = (app: AppDriver) =>
  app.page.evaluate((password) => {
    const { sessions, mails, accounts } = JSON.parse(localStorage['simulated-cloud\\records']);
    const state = localStorage['kvo-app-db\\appToAppLinkingState'];
    return [
      password,
      ...(state ? [state, encodeURIComponent(state)] : []),
      ...Object.keys(sessions),
      ...mails.map((mail: { code: string }) => mail.code),
      ...accounts.flatMap(({ networks }: { networks: { networkKey: string }[] }) =>
        networks.map(({ networkKey }) => networkKey),
      ),
    ];
  }, PASSWORD);

async function expectNoSecrets(app: AppDriver) {
  const log = await readLog(app);
  expect(log).toContain('store:cloud');
  const secrets = await readSecrets(app);
  expect(secrets.length).toBeGreaterThan(2);
  expect(secrets.filter((secret) => log.toLowerCase().includes(secret.toLowerCase()))).toEqual([]);
}


for (const phone of ['android', 'ios'] as const) {
test(`${phone} look`, async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  const app = await AppDriver.open(page, { phone, reachesDevices: true, flags: 'cloudNetwork' });
  await signUp(app);
  await page.evaluate(() => {
    window.simulator!.cloud.fail({ call: 'POST /networks', does: 'refuse', times: 9 } as never);
    window.simulator!.cloud.fail({ call: 'PUT /networks', does: 'refuse', times: 9 } as never);
  });
  await page.screenshot({ path: `/work/wt/log/pages/cloud-${phone}-0.png` });
  await app.tap(account.backup.listItem);
  await app.shows('CloudBackupScreen');
  await page.waitForTimeout(500);
  await page.screenshot({ path: `/work/wt/log/pages/cloud-${phone}-1.png` });
  await app.find('page.CloudBackupScreen').getByRole('button', { name: 'Upload' }).tap();
  await page.waitForTimeout(1500);
  await page.screenshot({ path: `/work/wt/log/pages/cloud-${phone}-2.png` });
});
}
