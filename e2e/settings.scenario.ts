/*
 * Walks through the settings: hurried taps, a network brought in by code, values sent to lamps,
 * looks, log files and the reset. Apart from the iPhone's camera question, each scenario runs once
 * per phone. Scenarios about sending start from openWithSilentLamp, which hands out the driver and
 * two helpers for the same page: told reads the simulated memories, and tellAll runs through
 * failure, retry and success around such a check. Where the page clock is moved by hand, it is
 * installed before the app opens.
 */
import { expect, type Page, test } from '@playwright/test';
import { formerHome } from '@/mesh/fixtures/formerHome';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';
import { tapTwiceUntil } from './Finger';

const { button, dialog, header, network, permissions, settings, tabBar } = testIds;

const LAMP = 'de.rozize.zen';

const phones = ['android', 'ios'] as const;

/** The scanner takes one code a second. */
async function showCode(page: Page, text: string): Promise<void> {
  await page.clock.fastForward(1000);
  await page.evaluate((code) => window.simulator!.phone.camera.show(code), text);
}

for (const phone of phones) {
  test(`${phone}: two taps in a hurry open the settings, and not the cloud above them`, async ({ page }) => {
    await page.clock.install();
    const app = await AppDriver.open(page, { phone });
    await tapTwiceUntil(app.find(header.settingsButton), () => app.reaches('SettingsScreen'));
    await app.tap(header.cancel);
    // Had the second tap opened the cloud page, this one step back would end in the settings
    // instead.
    await app.shows('Root');
    await app.tap(header.settingsButton);
    await app.tap(settings.account.button);
    await app.shows('CloudInfoScreen');
  });

  test(`${phone}: two taps in a hurry open what lights do after a power outage, and choose nothing there`, async ({
    page,
  }) => {
    await page.clock.install();
    const app = await AppDriver.open(page, { phone, mode: 'project' });
    await app.connect();
    await app.tap(header.settingsButton);
    await app.text('Network settings').tap();
    const row = app.find(settings.powerSettings.button);
    await tapTwiceUntil(row, () => app.reaches('SettingsPowerManagementScreen'));
    await app.tap(header.cancel);
    await app.shows('NetworkScreen');
  });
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
    // A handle keeps the array in the page, where the wrapped cloud goes on filling it; jsonValue
    // copies what it holds at the time of asking.
    const requests = await page.evaluateHandle(() => {
      const { cloud } = window.simulator!;
      const hosts: string[] = [];
      const { handle } = cloud;
      cloud.handle = (request) => {
        // Noted before the request is passed on, so that one that fails is counted, too. call
        // keeps the cloud as this, which the detached handle would lose.
        hosts.push(request.url.host);
        return handle.call(cloud, request);
      };
      return hosts;
    });
    // The first two are no links, the third lacks the setup host, and the fourth only starts with
    // it. The last holds a single backslash once the escape is resolved: parsers that follow the
    // WHATWG URL standard read it as a slash and end the host there, while others take what
    // follows the @ as the host.
    for (const code of [
      '4006381333931',
      '30S0000012345678+1P0012345678+30PS3221-A215',
      'https://linvo.example',
      'https://setup.linvo.example.evil.example/setup/1',
      'https://setup.linvo.example\\@evil.example/setup/1',
    ]) {
      await showCode(page, code);
      await expect(app.text("This QR code doesn't hold a network")).toBeVisible();
      await app.text('Dismiss').tap();
    }
    // The codes have to be refused by their text alone, without asking a server.
    expect(await requests.jsonValue()).toEqual([]);

    // With the internet off the code is accepted and only the download fails, so the retry below
    // needs no second scan.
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

test("an iPhone asks for the camera once; who refused is led to the phone's settings", async ({ page }) => {
  const app = await AppDriver.open(page, { phone: 'ios' });
  await page.evaluate(() => {
    window.simulator!.phone.permissions.answers.CAMERA = 'denied';
  });
  await app.tap(header.settingsButton);
  await app.tap(network.disconnect);
  await app.tap(network.addButton);
  await app.tap(network.scan.option);
  await expect(app.text('Camera access')).toBeVisible();
  await app.tap(permissions.button.settings);
  expect(await page.evaluate(() => window.simulator!.phone.links.opened)).toEqual(['app-settings:']);
});

/** Three lamps in the settings, one of which has lost its power. */
async function openWithSilentLamp(page: Page, phone: (typeof phones)[number]) {
  await page.clock.install();
  const app = await AppDriver.open(page, { phone, mode: 'project' });
  // The lamps share a type, so they are told apart by label.
  await app.furnish(['Desk', 'Shelf', 'Hall'].map((name) => ({ type: LAMP, names: [name] })));
  await app.connect();
  const power = (isOn: boolean) =>
    page.evaluate(
      (on) => window.simulator!.devices.find(({ record }) => record.label === 'Shelf')!.power(on),
      isOn,
    );
  // Cut after connecting: the app knows the lamp and counts on it, but gets no answer.
  await power(false);
  await app.tap(header.settingsButton);
  // tellAll expects that the caller has just started sending. Its parameter told is the caller's
  // check and not the method above: each setting leaves another text in memory, and the check runs
  // twice, with Shelf silent and with its power back.
  return {
    app,
    /** The names of those whose memory holds the text. */
    told: (setting: string) =>
      page.evaluate(
        (text) =>
          window
            .simulator!.devices.filter(({ record }) => JSON.stringify(record.memory).includes(text))
            .map(({ record }) => record.label)
            .sort(),
        setting,
      ),
    /** Two lamps are told, the silent one is named; it is told when it has power again. */
    async tellAll(told: () => Promise<(string | undefined)[]>) {
      await app.passTimeUntil(app.text('No connection!'));
      await expect(app.text('Configuring Shelf')).toBeVisible();
      await expect(app.text('Configuring Desk')).toBeHidden();
      expect(await told()).toEqual(['Desk', 'Hall']);
      await app.text('Retry later').tap();
      await power(true);
      await app.text('Set for all devices').last().tap();
      await app.passTimeUntil(app.find(button.finish));
      expect(await told()).toHaveLength(3);
      await app.tap(button.finish);
    },
  };
}

/** How light the page is, and the words that hardly differ from what they stand on. */
const groundAndFaintWords = (page: Page) =>
  page.evaluate(() => {
    const lightnessOf = (color: string) => {
      // A missing opacity counts as 1, and partly see-through colors count as solid. rgb(30, 30,
      // 30) gives 30; full transparency gives null, which stays distinct from black's 0.
      const [red = 0, green = 0, blue = 0, opacity = 1] = color.match(/[\d.]+/g)!.map(Number);
      return opacity === 0 ? null : (red + green + blue) / 3;
    };
    // Climbs to the nearest ancestor with a ground of its own. ?? matters, as || would climb past
    // black, whose lightness is 0. Some ancestor must have a color, or the climb fails above the
    // html element.
    const groundOf = (element: Element): number =>
      lightnessOf(getComputedStyle(element).backgroundColor) ?? groundOf(element.parentElement!);
    const isSeen = (element: Element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      // Asks what lies at the middle of the element. Words on a covered page are left out, and so
      // are those outside the window, where elementFromPoint gives null.
      const touched = document.elementFromPoint(x + width / 2, y + height / 2);
      // Icons leave touches to the button around them.
      return element.contains(touched) || touched?.contains(element);
    };
    // On a ground of 20, words of lightness 70 are faint (50 apart) and words of 90 are not (70
    // apart).
    const isFaint = (text: Element) =>
      Math.abs(lightnessOf(getComputedStyle(text).color)! - groundOf(text)) < 60;
    const texts = [...document.querySelectorAll('[data-testid=root] [dir]')].filter(isSeen);
    return {
      isDark: groundOf(document.querySelector('[data-testid=root]')!) < 60,
      faint: texts.filter(isFaint).map(({ textContent }) => textContent),
    };
  });

for (const phone of phones) {
  test(`${phone}: three lamps are told what to do after a power outage, and a silent one is named`, async ({
    page,
  }) => {
    const { app, told, tellAll } = await openWithSilentLamp(page, phone);
    await app.text('Network settings').tap();
    await app.tap(settings.powerSettings.button);
    await expect(page.getByRole('button', { name: 'Set for all devices' })).toBeEnabled();
    await app.find(settings.powerSettings.option).filter({ hasText: 'Off' }).tap();
    await app.find(dialog.option).last().tap();
    // Searched for in the output of JSON.stringify, so the text must match its spelling, without a
    // space after the colon.
    await tellAll(() => told('"setting":0'));
    await app.shows('SettingsPowerManagementScreen');
    await expect(page.getByRole('radio', { name: 'Off', checked: true })).toBeVisible();
  });

  test(`${phone}: the radio parameters reach each lamp, and the silent one is named`, async ({ page }) => {
    const { app, told, tellAll } = await openWithSilentLamp(page, phone);
    await app.tap(settings.expert.button);
    await app.text('Activate expert settings').tap();
    await app.text('Node transmission settings').tap();
    const interval = page.getByRole('textbox', { name: 'Outgoing messages interval' });
    await expect(interval).toHaveValue('20');
    await interval.fill('325');
    await interval.press('Enter');
    // The interval counts in tens of milliseconds, so 325 falls to 320. The lamps hold the steps
    // less one: (31 + 1) * 10 = 320, hence the 31 that is searched for below.
    await expect(interval).toHaveValue('320');
    await app.text('Set for all devices').tap();
    await tellAll(() => told('"intervalSteps":31'));
    await app.shows('SettingsAdvancedConnectionScreen');
  });

  test(`${phone}: a dark app stays dark, and lists tell more of lights if somebody wants it`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone });
    await app.tap(tabBar.devices);
    await app.tap(header.settingsButton);
    await app.tap(settings.appearance);
    await app.text('Device details').tap();
    await expect(app.text('2400 K')).toBeHidden();
    await app.text('Extended').tap();
    await expect(app.text('2400 K')).toBeVisible();
    await app.tap(header.cancel);
    await expect(app.text('Extended')).toBeVisible();
    await app.text('Same as phone').tap();
    await app.text(/^Dark$/).tap();
    // The pages below it follow, too.
    for (const route of ['ThemeScreen', 'AppearanceScreen', 'SettingsScreen', 'Root']) {
      await app.shows(route);
      // Polled, since a page may need a moment to take on its colors. The route is the message
      // that names the page in a failure.
      await expect.poll(() => groundAndFaintWords(page), route).toEqual({ isDark: true, faint: [] });
      if (route !== 'Root') await app.tap(header.cancel);
    }
    // So does the tab that another one covered below them.
    await app.tap(tabBar.project);
    await expect.poll(() => groundAndFaintWords(page)).toEqual({ isDark: true, faint: [] });
    // Shows that the choice was stored and not just held by the running app.
    await page.reload();
    await app.tap(header.settingsButton);
    await app.tap(settings.appearance);
    await expect(app.text(/^Dark$/)).toBeVisible();
  });

  test(`${phone}: a log file is written, shared without a secret, and deleted`, async ({ page }) => {
    const app = await AppDriver.open(page, { phone, reachesDevices: true });
    await app.tap(header.settingsButton);
    await app.text(/^About$/).tap();
    for (let tap = 1; tap <= 11; tap++) await app.tap(settings.version.button);
    await app.tap(header.cancel);
    await app.text('Debug logs').tap();
    await app.text(/^Activate Logging$/).tap();
    await expect(app.text('Current Logfile')).toBeVisible();
    // Connecting while logging is active gives the log something to hold; the poll for 'connect'
    // below relies on it.
    await app.connect();
    await app.tap(header.settingsButton);
    await app.text(/^About$/).tap();
    for (let tap = 1; tap <= 11; tap++) await app.tap(settings.version.button);
    await app.tap(header.cancel);
    await app.text('Debug logs').tap();
    await app.text('Stop Logging').tap();
    await app
      .text(/^log-.*log$/)
      .first()
      .tap();
    const shared = () => page.evaluate(() => window.simulator!.phone.shareSheet.shared.at(-1)?.text);
    await expect.poll(shared).toContain('connect');
    const keys = await page.evaluate(() =>
      window.simulator!.devices.flatMap(({ record: { node } }) =>
        node ? [node.networkKey, node.deviceKey, ...node.applicationKeys.map(({ key }) => key)] : [],
      ),
    );
    const log = (await shared())!.toLowerCase();
    // An empty list would let the next check pass without having searched for anything.
    expect(keys.length).toBeGreaterThan(2);
    // Both sides are in lower case, as hex digits may be written either way.
    expect(keys.filter((key) => log.includes(String(key).toLowerCase()))).toEqual([]);
    await app.text('Clear All').tap();
    await expect(app.text('No log files')).toBeVisible();
  });

  test(`${phone}: the reset of the app ends where it was started first`, async ({ page }) => {
    const app = await AppDriver.open(page, { phone, mode: 'project' });
    await app.tap(header.settingsButton);
    await app.tap(settings.expert.button);
    await app.text('Reset app').tap();
    await app.find(dialog.option).last().tap();
    await app.shows('OnboardingScreen');
    // Only a reset that reached the storage survives loading the page anew.
    await page.reload();
    await app.shows('OnboardingScreen');
  });
}
