import { expect, test } from '@playwright/test';
import { accessLink, voiceAssistant } from '@/simulator/cloud/services';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { cloud, dashboard, dialog, header, network, onboarding, settings } = testIds;
const { account, login, register } = cloud;

const EMAIL = 'ada@home.example';
const PASSWORD = 'correct horse';
const LAMP = 'de.rozize.zen';

async function openAccount(app: AppDriver) {
  await app.tap(header.settingsButton);
  await app.tap(settings.account.button);
}

async function signUp(app: AppDriver) {
  await sendRegistration(app);
  await app.shows('CloudOverviewScreen');
}

async function sendRegistration(app: AppDriver) {
  await fillRegistration(app);
  await app.tap(register.accept.terms);
  await app.tap(register.accept.privacy);
  await app.tap(register.accept.next);
}

async function fillRegistration(app: AppDriver) {
  await openAccount(app);
  await app.tap(register.button);
  await app.find(register.email.input).fill(EMAIL);
  await app.tap(register.email.next);
  await app.find(register.password.input).fill(PASSWORD);
  await app.tap(register.password.next);
  await app.shows('CloudRegisterTermsScreen');
}

async function logOut(app: AppDriver) {
  await app.tap(account.settings.listItem);
  await app.tap(account.settings.logout);
  await app.shows('SettingsScreen');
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
  test(`${phone}: a network comes back from the cloud after the app has lost everything`, async ({
    page,
  }) => {
    test.slow();
    await page.addInitScript(() => {
      localStorage['kvo-app-db\\DebugLogStore'] ??= 'all';
    });
    const app = await AppDriver.open(page, { phone, reachesDevices: true, flags: 'cloudNetwork' });
    await signUp(app);
    await app.receive((await lastMail(app)).link);
    await app.shows('CloudVerificationScreen');
    await expect(app.find(account.verification.code)).toHaveValue((await lastMail(app)).code);
    await app.tap(account.verification.verify);
    await app.shows('CloudAccountSettingsScreen');

    await app.tap(header.cancel);
    await app.tap(settings.account.button);
    await app.tap(account.backup.listItem);
    const upload = app.find('page.CloudBackupScreen').getByRole('button', { name: 'Upload' });
    await page.evaluate(() => window.simulator!.cloud.internet.turn(false));
    await upload.tap();
    const failure = app.text(/can't be reached/);
    await expect(failure).toBeVisible();
    await page.evaluate(() => window.simulator!.cloud.internet.turn(true));
    await upload.tap();
    // Long before it would go by itself.
    await expect(failure).toBeHidden({ timeout: 2000 });
    await expect(app.text('No networks uploaded to your account yet.')).toBeHidden();
    await expectNoSecrets(app);

    await app.clearData();
    for (let press = 0; press < 3; press++) await app.tap(onboarding.next);
    await app.tap(network.create.option);
    await page.getByPlaceholder('Name').fill('Flat');
    await app.text('Next').last().tap();
    await app.text('Kitchen').tap();
    await app.text(phone === 'ios' ? 'Create' : 'Create network').tap();
    await app.text('Finish').tap();
    await openAccount(app);
    await app.tap(login.button);
    await app.find(login.email.input).fill(EMAIL);
    await app.tap(login.email.next);
    await app.find(login.password.input).fill('wrong horse');
    await app.tap(login.password.next);
    await expect(app.text('Wrong username or password.')).toBeVisible();
    const heard = await page.evaluate(() => window.simulator!.phone.announcements.at(-1));
    expect(heard).toContain('Wrong username or password.');
    await app.find(login.password.input).fill(PASSWORD);
    await app.tap(login.password.next);
    await app.tap(account.backup.listItem);
    const cardOf = (name: string) =>
      app
        .find('page.CloudBackupScreen')
        .getByText(name, { exact: true })
        .evaluate((text) => {
          let card = text;
          while (getComputedStyle(card).borderRadius === '0px') card = card.parentElement!;
          const { top, bottom } = card.getBoundingClientRect();
          return { top, bottom };
        });
    expect((await cardOf('Flat')).top - (await cardOf('Home')).bottom).toBe(8);
    await app.find('page.CloudBackupScreen').getByRole('button', { name: 'Delete' }).tap();
    await expect(app.text('Delete Home from the cloud?')).toBeVisible();
    await app.find(dialog.option).filter({ hasText: 'Cancel' }).tap();
    await app.find('page.CloudBackupScreen').getByRole('button', { name: 'Download' }).tap();
    await expect(app.find('page.CloudBackupScreen').getByRole('button', { name: 'Download' })).toBeHidden();
    await app.tap(header.cancel);
    await app.tap(header.cancel);
    await app.tap(network.disconnect);
    await app.tap(network.network('Home'));
    await app.tap(network.connect);
    await app.shows('Root');
    await app.openDevice(LAMP);
    await page.getByRole('button', { name: 'Turn on or off' }).filter({ visible: true }).tap();
    await expect.poll(() => app.isOn(LAMP)).toBe(true);
    await expectNoSecrets(app);
  });

  test(`${phone}: other services get their answer at the address that they have registered`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone });
    await signUp(app);
    const refusal = 'error=access_denied&state=s%26+1&error_description=Failed+to+allow+access';
    for (const address of voiceAssistant.redirectUris) {
      const start = `${address}${address.includes('?') ? '&' : '?'}`;
      const ask = async (answer: 'Allow' | 'Deny') => {
        await app.receive(accessLink(voiceAssistant, address, 's& 1'));
        await expect(app.text('- Change the state of your devices.')).toBeVisible();
        await app.text(answer).last().tap();
        await app.shows('CloudAccountSettingsScreen');
        return lastLink(app);
      };
      expect(await ask('Deny')).toBe(start + refusal);
      await page.evaluate(() =>
        window.simulator!.cloud.fail({
          call: 'POST /mobile/allowAccountLinking',
          does: 'refuse',
          times: 1,
        }),
      );
      expect(await ask('Allow')).toBe(start + refusal);
      const allowed = (await ask('Allow')) ?? '';
      expect(allowed.replace(/(?<=code=)[^&]+/, 'CODE')).toBe(`${start}code=CODE&state=s%26+1&source=app`);
    }

    const opened = await lastLink(app);
    await app.receive(accessLink(voiceAssistant, 'https://elsewhere.example/linked', 's'));
    await expect(app.text('Account Authentication')).toBeVisible();
    expect(await lastLink(app)).toBe(opened);
  });

  test(`${phone}: the voice assistant is linked from the app, and unlinked`, async ({ page }) => {
    const app = await AppDriver.open(page, { phone });
    await signUp(app);
    await page.evaluate(() => window.simulator!.cloud.internet.turn(false));
    await app.tap(account.services.listItem);
    await expect(app.text(/can't be reached/)).toBeVisible();
    await expect(app.text('Amazon Alexa')).toBeHidden();
    await page.evaluate(() => window.simulator!.cloud.internet.turn(true));
    await app.text(/^Try again$/).tap();
    await app.tap(account.services.listItem);
    await app.tap(account.services.link);
    await app.shows('CloudServicesScreen');
    const state = new URL((await lastLink(app)) ?? '').searchParams.get('state') ?? '';

    const comeBack = async (query: Record<string, string>) =>
      app.receive(`https://cloud.linvo.example/oauth2/link?${new URLSearchParams(query)}`);
    const code = await page.evaluate(() => window.simulator!.cloud.linvo.linking.issueAssistantCode());
    await comeBack({ code, state: 'of somebody else' });
    await expect(app.text('Linking failed')).toBeVisible();
    await comeBack({ code, state });
    await expect(app.text('Account successfully linked')).toBeVisible();
    const button = (await app.find(account.linking.back).boundingBox())!;
    const { bottom } = await page.evaluate(() => window.simulator!.phone.insets.edges);
    expect(button.y + button.height).toBeLessThanOrEqual(page.viewportSize()!.height - bottom);
    await app.tap(account.linking.back);

    await app.shows('CloudServicesScreen');
    await app.tap(account.services.listItem);
    await expect(app.text('Amazon Alexa is linked')).toBeVisible();
    await app.tap(account.services.unlink);
    await app.tap(account.services.listItem);
    await expect(app.text('Amazon Alexa is not linked')).toBeVisible();
  });

  test(`${phone}: a session that the cloud has ended leads to the login, and from there back`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone, flags: 'cloudNetwork' });
    await signUp(app);
    await app.tap(account.backup.listItem);
    await page.evaluate(() => window.simulator!.cloud.linvo.endSessions());
    const upload = app.find('page.CloudBackupScreen').getByRole('button', { name: 'Upload' });
    await upload.tap();
    await app.shows('CloudLoginPasswordScreen');
    await expect(app.text(EMAIL)).toBeVisible();
    await app.find(login.password.input).fill(PASSWORD);
    await app.tap(login.password.next);
    await app.shows('CloudBackupScreen');
    await upload.tap();
    // The button has gone as soon as the upload begins. One that still runs would notice the end of the next session.
    await expect(app.find('page.CloudBackupScreen').getByRole('button', { name: 'Delete' })).toBeVisible();
    await app.tap(header.cancel);
    await app.shows('CloudOverviewScreen');

    // Nobody has to log in again to get out.
    await page.evaluate(() => window.simulator!.cloud.linvo.endSessions());
    await app.tap(account.services.listItem);
    await app.shows('CloudLoginPasswordScreen');
    await app.tap(header.cancel);
    await app.shows('CloudInfoScreen');
    await app.tap(header.cancel);
    await app.shows('SettingsScreen');
  });
}

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a home that has changed since its last copy says so on its first page, until the next one`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, {
      phone,
      mode: 'user',
      reachesDevices: true,
      flags: 'cloudNetwork',
    });
    const backup = app.find('page.CloudBackupScreen');
    const upload = backup.getByRole('button', { name: 'Upload' });
    await signUp(app);
    await app.tap(account.backup.listItem);
    await upload.tap();
    await expect(backup.getByRole('button', { name: 'Delete' })).toBeVisible();
    await app.tap(header.cancel);
    await app.tap(header.cancel);
    await app.tap(settings.networkManager);
    await app.tap(network.networkDetail.edit);
    await page.getByRole('textbox').fill('Manor');
    await app.tap(network.edit.name);
    await app.tap(header.cancel);
    await app.tap(header.cancel);

    await app.tap(dashboard.backup);
    await app.shows('CloudBackupScreen');
    await upload.tap();
    await expect(upload).toBeHidden();
    await app.tap(header.cancel);
    await app.shows('Root');
    await expect(app.find(dashboard.backup)).toBeHidden();
  });
}

test('what another phone has uploaded comes down or is replaced, once the owner says so', async ({
  page,
}) => {
  const app = await AppDriver.open(page, { flags: 'cloudNetwork' });
  const backup = app.find('page.CloudBackupScreen');
  const download = backup.getByRole('button', { name: 'Download' });
  const upload = backup.getByRole('button', { name: 'Upload' });
  const changeElsewhere = () => page.evaluate(() => window.simulator!.cloud.linvo.renewNetworks());
  const refresh = () =>
    page.evaluate(() => {
      for (const state of ['background', 'active'] as const) window.simulator!.phone.appState.set(state);
    });
  /** On another page, from which somebody comes back. */
  const rename = async (name: string, meanwhile = async () => {}) => {
    await app.tap(header.cancel);
    await app.tap(header.cancel);
    await app.tap(settings.networkManager);
    await app.tap(network.networkDetail.edit);
    await page.getByRole('textbox').fill(name);
    await app.tap(network.edit.name);
    await meanwhile();
    await app.tap(header.cancel);
    await app.tap(settings.account.button);
    await app.tap(account.backup.listItem);
  };
  await signUp(app);
  await app.tap(account.backup.listItem);
  await upload.tap();
  await expect(backup.getByRole('button', { name: 'Delete' })).toBeVisible();
  await changeElsewhere();
  await refresh();
  // Nothing has changed here that could be lost.
  await download.tap();
  await expect(download).toBeHidden();
  await expect(app.text('Back up changes')).toBeHidden();

  await rename('Manor');
  await expect(app.text('Back up changes')).toBeVisible();
  await changeElsewhere();
  await upload.tap();
  await expect(app.text(/^Another phone has changed this network/)).toBeVisible();
  await app.find(dialog.option).filter({ hasText: 'Cancel' }).tap();
  await expect(download).toBeVisible();
  await expect(app.text('Back up changes')).toBeVisible();
  await download.tap();
  await expect(app.text('Replace network?')).toBeVisible();
  await app.find(dialog.option).filter({ hasText: 'Cancel' }).tap();
  await upload.tap();
  await app.find(dialog.option).filter({ hasText: 'Upload' }).tap();
  await expect(backup.getByRole('button', { name: 'Delete' })).toBeVisible();
  await expect(download).toBeHidden();

  // What its owner changes while the copy is on its way was no part of the question.
  await rename('Castle');
  await changeElsewhere();
  await refresh();
  await download.tap();
  await expect(app.text('Replace network?')).toBeVisible();
  const answer = await page.evaluateHandle(() =>
    window.simulator!.cloud.fail({ call: 'GET /networks/', does: 'hang' }),
  );
  await app.find(dialog.option).filter({ hasText: 'Replace' }).tap();
  await rename('Palace', () => answer.evaluate((mend) => mend()));
  await expect(download).toBeVisible();
  await expect(backup.getByText('Palace')).toBeVisible();
  await download.tap();
  await app.find(dialog.option).filter({ hasText: 'Replace' }).tap();
  await expect(backup.getByText('Manor')).toBeVisible();
  await expect(download).toBeHidden();
});

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: who reads the conditions on the way goes on with the registration`, async ({ page }) => {
    const app = await AppDriver.open(page, { phone });
    await fillRegistration(app);
    const terms = app.find(register.accept.terms);
    await app.text('I accept the Terms').tap({ position: { x: 10, y: 10 } });
    await expect(terms).toBeChecked();
    await app.text('Privacy Policy').tap();
    await app.shows('AboutPrivacyScreen');
    await app.tap(header.cancel);
    await app.shows('CloudRegisterTermsScreen');
    await expect(terms).toBeChecked();
    await expect(app.find(register.accept.privacy)).not.toBeChecked();
    await app.tap(register.accept.privacy);
    await app.tap(register.accept.next);
    await app.shows('CloudOverviewScreen');
  });
}

test('two services that ask at a time both get an answer, after the login that this takes', async ({
  page,
}) => {
  const app = await AppDriver.open(page);
  await signUp(app);
  await logOut(app);
  await app.tap(settings.account.button);
  await app.tap(login.button);
  const [address = '', otherAddress = ''] = voiceAssistant.redirectUris;
  await app.receive(accessLink(voiceAssistant, address, 'first'));
  await app.shows('CloudLoginPasswordScreen');
  await app.find(login.password.input).fill(PASSWORD);
  await page.evaluate(() =>
    window.simulator!.cloud.fail({ call: 'GET /mobile/accountLinkingInfo', does: 'refuse', times: 1 }),
  );
  await app.tap(login.password.next);
  await expect(app.text('Account Authentication')).toBeVisible();
  await app.receive(accessLink(voiceAssistant, otherAddress, 'second'));
  const answers: string[] = [];
  for (const question of ['second', 'first']) {
    await app.shows('CloudOauthConsentScreen');
    await app.text('Allow').last().tap();
    await expect.poll(() => lastLink(app)).toContain(`state=${question}`);
    answers.push((await lastLink(app)) ?? '');
    await page.getByRole('button', { name: 'Close' }).last().tap();
  }
  await app.shows('CloudAccountSettingsScreen');
  expect(answers.map((answer) => answer.includes('code='))).toEqual([true, true]);
});

test('nobody waits for a cloud that hangs, and no password stays behind', async ({ page }) => {
  const app = await AppDriver.open(page);
  await openAccount(app);
  await app.tap(login.button);
  await app.find(login.email.input).fill(EMAIL);
  await app.tap(login.email.next);
  await app.find(login.password.input).fill(PASSWORD);
  await page.evaluate(() => window.simulator!.cloud.fail({ does: 'hang' }));
  await app.tap(login.password.next);
  await app.back();
  await app.shows('CloudLoginEmailScreen');
  await app.tap(login.email.next);
  await expect(app.find(login.password.input)).toHaveValue('');
});

test('a mailed link asks for the login first, and then takes its code', async ({ page }) => {
  const app = await AppDriver.open(page);
  await signUp(app);
  await logOut(app);
  const { code, link } = await lastMail(app);
  await app.receive(link.replace(/flow=.*/, 'flow=of+an+older+mail&code=123'));
  await app.shows('CloudVerificationScreen');
  await app.text('Login').tap();
  await app.tap(login.button);
  await app.tap(login.email.next);
  await app.find(login.password.input).fill(PASSWORD);
  await app.tap(login.password.next);
  await expect(app.find(account.verification.code)).toHaveValue('123');
  await app.tap(account.verification.verify);
  await expect(app.text('Failed to verify account')).toBeVisible();
  await app.find(account.verification.code).fill(code);
  await app.tap(account.verification.verify);
  await app.shows('CloudAccountSettingsScreen');
});

test('a code that is typed belongs to the link that has opened the page', async ({ page }) => {
  const app = await AppDriver.open(page);
  await signUp(app);
  const { code, link } = await lastMail(app);
  const withoutCode = link.replace(/&?code=[^&]*/, '');
  const verify = async (address: string) => {
    await app.receive(address);
    await app.find(account.verification.code).fill(code);
    await app.tap(account.verification.verify);
  };
  await verify(withoutCode.replace(/flow=[^&]*/, 'flow=of+another+account'));
  await expect(app.text('Failed to verify account')).toBeVisible();
  await verify(withoutCode);
  await app.shows('CloudAccountSettingsScreen');
});

test('a code that is typed anew, since its link was damaged, still belongs to that link', async ({
  page,
}) => {
  const app = await AppDriver.open(page);
  await signUp(app);
  const { code, link } = await lastMail(app);
  const flows = () => page.evaluate(() => JSON.parse(localStorage['simulated-cloud\\records']).flows);
  // The service mails each new code with the same form.
  for (const mailed of ['99', '123']) {
    await app.receive(link.replace(/code=[^&]*/, `code=${mailed}`));
    await expect(app.find(account.verification.code)).toHaveValue(mailed);
  }
  const known = await flows();
  await app.find(account.verification.code).fill(code);
  await app.tap(account.verification.verify);
  await app.shows('CloudAccountSettingsScreen');
  expect(await flows()).toEqual(known);
});

test('an account is left, entered again and deleted; its networks stay on the phone', async ({ page }) => {
  const app = await AppDriver.open(page);
  await signUp(app);
  await logOut(app);

  await app.tap(settings.account.button);
  await app.tap(login.button);
  await app.tap(login.email.next);
  await app.find(login.password.input).fill(PASSWORD);
  await page.evaluate(() =>
    window.simulator!.cloud.fail({ call: 'GET /clients/linked', does: 'refuse', times: 1 }),
  );
  await app.find(login.password.input).press('Enter');
  await app.shows('CloudOverviewScreen');
  await app.tap(account.settings.listItem);
  await app.tap(account.settings.delete);
  await app.find(dialog.option).last().tap();
  await app.shows('SettingsScreen');
  await expect(app.text('Home')).toBeVisible();

  await app.tap(settings.account.button);
  await app.shows('CloudInfoScreen');
});

test('what the cloud has begun goes on without its page, and nobody is taken elsewhere', async ({ page }) => {
  const app = await AppDriver.open(page);
  const slowly = async (call: string, press: () => Promise<void>) => {
    const answer = await page.evaluateHandle(
      (call) => window.simulator!.cloud.fail({ call, does: 'hang', times: 1 }),
      call,
    );
    await press();
    await app.back();
    await answer.evaluate((mend) => mend());
  };
  await slowly('POST /self-service/registration', () => sendRegistration(app));
  await app.shows('CloudOverviewScreen');
  const address = voiceAssistant.redirectUris[0]!;
  await app.receive(accessLink(voiceAssistant, address, 'state'));
  await slowly('POST /mobile/allowAccountLinking', () => app.text('Allow').last().tap());
  await expect.poll(() => lastLink(app)).toContain('code=');
  await page.getByRole('button', { name: 'Close' }).last().tap();
  await app.tap(account.settings.listItem);
  await slowly('DELETE /auth/account', async () => {
    await app.tap(account.settings.delete);
    await app.find(dialog.option).last().tap();
  });
  await app.shows('CloudInfoScreen');
});
