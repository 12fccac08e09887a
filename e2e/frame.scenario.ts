import { expect, type Page, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { device, header, network, tabBar } = testIds;

for (const phone of ['android', 'ios'] as const) {
  for (const [mode, tabs] of [
    ['project', [tabBar.project, tabBar.devices, tabBar.groups, tabBar.scenes]],
    ['user', [tabBar.dashboard, tabBar.groups, tabBar.scenes, tabBar.schedules]],
  ] as const) {
    test(`${phone}: the home tabs of the ${mode} mode`, async ({ page }) => {
      const errors: string[] = [];
      page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
      page.on('pageerror', (error) => errors.push(String(error)));
      const app = await AppDriver.open(page, { phone, mode });
      await app.shows('Root');
      await expect(page.getByRole('tab')).toHaveCount(tabs.length);
      for (const tab of tabs) {
        await app.tap(tab);
        await expect(
          page
            .getByRole('tab', { selected: true })
            .getByTestId(tab)
            .or(page.getByTestId(tab).and(page.getByRole('tab', { selected: true }))),
        ).toBeVisible();
      }
      // A browser brings what is looked for into sight, also on a tab that is on its way.
      await page.evaluate(() => {
        for (const text of document.querySelectorAll('[aria-hidden=true] [dir]')) text.scrollIntoView();
      });
      await expect(app.find(header.settingsButton)).toBeInViewport({ ratio: 1 });
      expect(errors).toEqual([]);
    });
  }
}

test('the first page depends on how the app starts', async ({ page }) => {
  const app = await AppDriver.open(page, { home: 'new' });
  await app.shows('OnboardingScreen');
  await AppDriver.open(page, { link: 'content://downloads/home.linvo' });
  await app.shows('LaunchImportLoadingScreen');
  await AppDriver.open(page, { link: 'https://cloud.linvo.example/oauth2/link?code=1&state=2' });
  await app.shows('CloudOauthLinkScreen');
  await app.back();
  await app.shows('OnboardingScreen');
});

test('the back key closes pages, then leads to the first tab, then leaves the app alone', async ({
  page,
}) => {
  const app = await AppDriver.open(page);
  await app.tap(tabBar.scenes);
  await app.tap(header.settingsButton);
  await app.shows('SettingsScreen');
  expect(await app.back()).toBe(true);
  await app.shows('Root');
  expect(await app.back()).toBe(true);
  await expect(page.getByRole('tab', { selected: true })).toContainText('Dashboard');
  expect(await app.back()).toBe(false);
});

test('what closes a sheet of an iPhone lies below clock and battery', async ({ page }) => {
  const app = await AppDriver.open(page, { phone: 'ios' });
  await app.tap(header.settingsButton);
  await app.shows('SettingsScreen');
  const statusBar = await page.evaluate(() => window.simulator!.phone.insets.edges.top);
  await expect
    .poll(async () => (await app.find(header.cancel).boundingBox())?.y)
    .toBeGreaterThanOrEqual(statusBar);
});

test('links open their pages while the app runs, also when it is never idle', async ({ page }) => {
  await page.addInitScript(() => {
    window.requestIdleCallback = (work, { timeout } = {}) => (timeout ? window.setTimeout(work, timeout) : 0);
  });
  const app = await AppDriver.open(page);
  await app.shows('Root');
  await app.receive('https://cloud.linvo.example/auth-backend/self-service/verification?code=1&flow=2');
  await app.shows('CloudVerificationScreen');
  await app.receive('content://downloads/home.linvo');
  await app.shows('LaunchImportLoadingScreen');
  await app.receive('https://example.com/oauth2/link?code=1');
  await app.shows('LaunchImportLoadingScreen');
});

test('a toast tells how the connection is, and what keeps the phone from one', async ({ page }) => {
  const app = await AppDriver.open(page);
  await app.shows('Root');
  await expect(app.text('Access to nearby devices missing')).toBeVisible();
  await app.tap('permissions.button.allow');
  const messages = page.getByRole('status').filter({ visible: true });
  await expect(messages).toHaveCount(0);

  const toast = app.find('bluetoothIndicator.connecting');
  const reach = (whose: 'by everybody' | 'by nobody') =>
    page.evaluate((reachable) => {
      for (const device of window.simulator!.devices) device.reach = reachable;
    }, whose);
  await reach('by nobody');
  await expect(toast).toContainText('Searching...');
  await reach('by everybody');
  await expect(messages).toHaveCount(0);

  await page.evaluate(() => window.simulator!.phone.bluetooth.turn(false));
  await expect(app.text('Bluetooth off')).toBeVisible();
  await app.text('Turn on').tap();
  await expect(messages).toHaveCount(0);
});

test('an iPhone says that Bluetooth is off, or refused to the app, and leads to its settings', async ({
  page,
}) => {
  const app = await AppDriver.open(page, { phone: 'ios' });
  await app.shows('Root');
  const messages = page.getByRole('status').filter({ visible: true });
  await expect(messages).toHaveCount(0);
  const settings = () => page.evaluate(() => window.simulator!.phone.links.opened.length);
  await page.evaluate(() => window.simulator!.phone.bluetooth.turn(false));
  await expect(messages).toContainText('Bluetooth off');
  await messages.getByText('Settings').tap();
  await expect.poll(settings).toBe(1);
  await page.evaluate(() => {
    window.simulator!.phone.permissions.answers.BLUETOOTH_SCAN = 'denied';
    window.simulator!.phone.bluetooth.turn(true);
  });
  await expect(messages).toContainText('Bluetooth access missing');
  await messages.getByText('Settings').tap();
  await expect.poll(settings).toBe(2);
  await app.tap(tabBar.devices);
  await app.tap(testIds.home.add);
  await expect(app.text('The app needs Bluetooth to find and control your devices.')).toBeVisible();
});

test('a list that was left in the middle of a movement is found where it was', async ({ page }) => {
  const app = await AppDriver.open(page);
  await app.furnish(Array.from({ length: 60 }, () => 'com.orvanta.led.white' as const));
  await page.reload();
  await app.tap(tabBar.devices);
  const list = app.find(testIds.home.devices);
  const row = app.text(/ 30$/);
  await list.hover();
  await expect(async () => {
    await page.mouse.wheel(0, 200);
    await expect(row).toBeInViewport({ timeout: 50 });
  }).toPass({ intervals: [50] });
  // The list still moves when the page opens.
  await list.evaluate(
    (element, pressed) => {
      element.addEventListener('scroll', () => (pressed as HTMLElement).click(), { once: true });
      element.scrollBy(0, 40);
    },
    await row.elementHandle(),
  );
  await app.shows('DeviceScreen');
  // Longer than a list waits before it reports the end of its movement.
  await page.waitForTimeout(300);
  await app.back();
  await expect(row).toBeInViewport();
});

/** Words and controls that lie under a lasting notice however far their page is scrolled. */
async function coveredByNotice(page: Page): Promise<string[]> {
  await expect(page.getByRole('status').filter({ visible: true })).toBeVisible();
  return page.evaluate(() => {
    const inFront = (selector: string) =>
      [...document.querySelectorAll(selector)].filter(
        (element) => element.checkVisibility() && !element.closest('[aria-hidden=true]'),
      );
    const notice = inFront('[role=status]')[0]!;
    const edge = () => notice.getBoundingClientRect();
    return inFront('[data-testid=root] :is([dir], [role=button], [role=switch], [role=slider])')
      .filter(
        (element) => !notice.contains(element) && !element.contains(notice) && !element.closest('[role=tab]'),
      )
      .filter((element) => {
        element.scrollIntoView({ block: 'center' });
        const { top, bottom, height } = element.getBoundingClientRect();
        return height > 0 && bottom > edge().top + 2 && top < edge().bottom - 2;
      })
      .map((element) => element.textContent || element.ariaLabel || element.outerHTML);
  });
}

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: whatever a lasting notice covers can be scrolled free of it`, async ({ page }) => {
    await page.setViewportSize({ width: 360, height: 640 });
    const types = [
      'de.rozize.zen',
      'com.generic.led.rgb',
      'com.orvanta.wallswitch',
      'com.orvanta.remote',
      'com.orvanta.gateway',
      'de.kesseboehmer.flapfitting',
      'com.orvanta.enocean.switch.double',
    ] as const;
    const app = await AppDriver.open(page, { phone });
    await app.furnish(types);
    await page.evaluate(() => window.simulator!.phone.permissions.set('CAMERA', true));
    await app.connect();
    await page.evaluate(() => window.simulator!.phone.bluetooth.turn(false));
    await app.tap(tabBar.devices);
    // A page that has just opened still learns how high its notice is.
    const expectNothingCovered = (name: string) => expect.poll(() => coveredByNotice(page), name).toEqual([]);
    await expectNothingCovered('list');
    for (const type of types) {
      await app.find(device.deviceItem(type)).first().tap();
      await expect(app.find('page.Root')).toBeHidden();
      await expectNothingCovered(type);
      await app.tap(header.cancel);
      await app.shows('Root');
    }
  });
}

/** Words and controls under the bars that a phone on its side has at the left and right. */
const underBars = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const { left, right } = window.simulator!.phone.insets.edges;
    return [...document.querySelectorAll('[data-testid=root] :is([dir], [role=button], [role=tab])')]
      .filter((element) => element.checkVisibility() && !element.closest('[aria-hidden=true]'))
      .filter((element) => {
        const place = element.getBoundingClientRect();
        return place.width > 0 && (place.left < left || place.right > window.innerWidth - right);
      })
      .map((element) => element.textContent || element.ariaLabel || element.outerHTML);
  });

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a phone on its side has nothing to read or press under its bars`, async ({ page }) => {
    await page.setViewportSize({ width: 844, height: 390 });
    const app = await AppDriver.open(page, { phone, mode: 'project' });
    await app.furnish(['com.orvanta.remote', 'de.rozize.zen']);
    await app.connect();
    await page.evaluate(() => window.simulator!.phone.insets.set({ left: 59, right: 59 }));
    const expectAllClear = (name: string) => expect.poll(() => underBars(page), name).toEqual([]);
    await expectAllClear('home');
    for (const type of ['com.orvanta.remote', 'de.rozize.zen'] as const) {
      await app.openDevice(type);
      await expectAllClear(type);
      await app.tap(header.cancel);
      await app.shows('Root');
    }
    await app.tap(header.settingsButton);
    await app.shows('SettingsScreen');
    await expectAllClear('settings');
    await app.tap(network.disconnect);
    await app.tap(network.addButton);
    await expect(app.find(network.create.option)).toBeVisible();
    await expectAllClear('sheet');
  });
}
