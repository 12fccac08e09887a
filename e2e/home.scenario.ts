/*
 * Tests the home screen of the app against simulated devices, directly through Playwright's page.
 * In a narrow window the app is the page itself; in a wide one it runs in an iframe beside a panel
 * of the home, and the tests there act on one side and look at the other. window.simulator gives
 * access to the phone and devices behind the screen, so that what the app says can be compared
 * with what a device does. Settings and network are expected to survive a reload, which several
 * checks rest on.
 */
import { expect, type Page, test } from '@playwright/test';
import type { DeviceType } from '@/catalogue/vendorMap';

const LAMP = 'de.rozize.zen';
const wide = { width: 1280, height: 900 };

/**
 * Asks the simulated device and not the screen. The type travels as an argument, because the
 * function runs in the browser and can't see variables of the test.
 */
const isOn = (page: Page, type: DeviceType) =>
  page.evaluate((key) => window.simulator!.device(key).isOn, type);

/** Opens the app on a phone whose owner lets it look for devices. */
async function open(page: Page) {
  await page.goto('/?development');
  await page.getByText('Allow nearby devices').tap();
  // New devices appear only once the app may look for them, so this wait tells callers that access
  // is given and the search is running.
  await expect(page.getByTestId('new-devices')).toContainText('Tirsa MW');
}

test('a first visit finds a furnished room and new devices, and the app switches a lamp', async ({
  page,
}) => {
  await open(page);
  const lamp = page.getByTestId('device-Floor lamp');
  await expect(lamp).toContainText('Zen');
  await expect(lamp.getByRole('img', { name: /^Signal/ })).toBeVisible();
  await expect(page.getByTestId('device-Door switch')).toContainText('Asleep');

  // Starts with true because each tap toggles and the lamp is off at first. The app's text is
  // awaited before the device is asked, as that question is put only once.
  for (const state of [true, false]) {
    await page.getByRole('switch', { name: 'Floor lamp' }).tap();
    await expect(lamp).toContainText(state ? 'On' : 'Off');
    expect(await isOn(page, LAMP)).toBe(state);
  }
});

test('the app says what keeps it from devices, and helps where it can', async ({ page }) => {
  await open(page);
  await page.evaluate(() => window.simulator!.phone.bluetooth.turn(false));
  await expect(page.getByText('Bluetooth off')).toBeVisible();
  await page.getByRole('button', { name: 'Turn on' }).tap();
  await expect(page.getByText('Bluetooth off')).toBeHidden();
  const lamp = page.getByTestId('device-Floor lamp');
  await expect(lamp).not.toContainText('out of reach');

  await page.evaluate((type) => {
    // Out of reach from here on, though the app may still list it. The tap on its name is what
    // brings the failure to light.
    window.simulator!.device(type).reach = 'by nobody';
  }, LAMP);
  await page.getByText('Floor lamp').tap();
  await expect(page.getByText('Device unreachable')).toBeVisible();
  await page.evaluate((type) => {
    window.simulator!.device(type).reach = 'by everybody';
  }, LAMP);
  await page.getByRole('button', { name: 'Try again' }).tap();
  await expect(lamp).toContainText('Connected');
});

test('after a refusal, only the system settings give the app access to devices', async ({ page }) => {
  await page.goto('/?development');
  await page.evaluate(() => {
    // Set before the tap below, which raises the question that this answers.
    window.simulator!.phone.permissions.answers.BLUETOOTH_SCAN = 'denied';
  });
  await page.getByText('Allow nearby devices').tap();
  await expect(page.getByText('Access to nearby devices missing')).toBeVisible();
  await expect(page.getByTestId('new-devices')).toBeHidden();

  await page.getByRole('button', { name: 'Settings' }).tap();
  await page.evaluate(() => {
    const { phone } = window.simulator!;
    // Access is granted only if the app really opened the system settings. Otherwise nothing
    // happens here, and the wait for new devices at the end fails.
    if (phone.links.opened.at(-1) !== 'app-settings:') return;
    phone.permissions.set('BLUETOOTH_SCAN', true);
    phone.appState.set('active');
  });
  await expect(page.getByTestId('new-devices')).toContainText('Tirsa MW');
});

/** Every key of the stored network, as hexadecimal text and as JSON has its bytes. */
const storedKeys = (page: Page) =>
  page.evaluate(() => {
    const records = Object.entries<string>(localStorage).filter(([key]) => key.startsWith('kvo-mesh-db'));
    // Finds 32 hexadecimal digits, 16 bytes, after any property whose name ends in key or Key. The
    // lookbehind keeps the name itself out of the result.
    const keys = records.flatMap(([, text]) => text.match(/(?<=[kK]ey":")[0-9A-Fa-f]{32}/g) ?? []);
    // Each key gives two entries, since a log could hold either: '0a1f…' as it stands, and
    // '10,31,…' as an array of bytes looks in JSON.
    return keys.flatMap((key) => [
      key,
      key
        .match(/../g)!
        .map((byte) => Number.parseInt(byte, 16))
        .join(),
    ]);
  });

test('the log holds a record a line and no key of the network; it is shared and deleted', async ({
  page,
}) => {
  await open(page);
  const recording = page.getByRole('switch', { name: 'Debug logs' });
  await recording.tap();
  // Runs inside the page, so it may use only what is there. A log file that is still empty doesn't
  // count as begun.
  const begun = async () => {
    const { files } = window.simulator!.phone;
    const caches = await files.readDir(files.paths.CachesDirectoryPath);
    return caches.some(({ name, size }) => name.endsWith('.log') && size > 0);
  };
  // What happens before the phone has made the file isn't in it.
  await expect.poll(() => page.evaluate(begun)).toBe(true);
  await page.getByRole('switch', { name: 'Floor lamp' }).tap();
  // Recording may stop only after the lamp has switched, so that the log covers the traffic this
  // takes.
  await expect.poll(() => isOn(page, LAMP)).toBe(true);
  await recording.tap();
  await page.getByText(/^log-.*\.log$/).tap();

  const shared = () => page.evaluate(() => window.simulator!.phone.shareSheet.shared[0]?.text);
  await expect.poll(shared).toContain('task:connection');
  const text = (await shared())!;
  // Without trimEnd a final line break would leave an empty last line, which JSON.parse rejects.
  // As each line is parsed alone, a record spread over two lines would fail here.
  const times = text
    .trimEnd()
    .split('\n')
    .map((line) => JSON.parse(line).time);
  // sort works in place, so it gets a copy; sorting `times` itself would compare the array with
  // itself.
  expect(times).toEqual([...times].sort());
  const keys = await storedKeys(page);
  // Of the network, its application and its six devices, and the one for guests.
  expect(keys).toHaveLength(2 * 9);
  expect(keys.filter((key) => text.toLowerCase().includes(key.toLowerCase()))).toEqual([]);

  await page.getByText('Delete').tap();
  await expect(page.getByText(/^log-/)).toBeHidden();
});

test('the network and the settings of the app outlive a reload', async ({ page }) => {
  await open(page);
  await page.getByRole('switch', { name: 'Debug logs' }).tap();
  // The page starts anew and `open` isn't called again: the lamp and the switch have to come back
  // from storage alone.
  await page.reload();
  await expect(page.getByTestId('device-Floor lamp')).toBeVisible();
  await expect(page.getByRole('switch', { name: 'Debug logs' })).toBeChecked();
});

test.describe('in a wide window', () => {
  test.use({ viewport: wide });

  test('the home stands beside the phone: its wall switch lights the lamps, and the app sees it', async ({
    page,
  }) => {
    await page.goto('/?development');
    const app = page.frameLocator('iframe[title="App"]');
    await app.getByText('Allow nearby devices').click();
    // `exact` is needed because 'Allow nearby devices' contains the same word.
    await app.getByRole('button', { name: 'Allow', exact: true }).click();
    await app.getByText('Floor lamp').click();
    // Seen as off before the wall switch is pressed, so the 'On' at the end can only come from
    // that press.
    await expect(app.getByTestId('device-Floor lamp')).toContainText('Off');

    const card = (name: string) => page.getByRole('listitem', { name });
    await card('Door switch').getByRole('button', { name: 'Button 1' }).click();
    await expect(card('Floor lamp')).toContainText('On, 100%');
    expect(await isOn(page, LAMP)).toBe(true);
    // Nothing was tapped in the app since, so it has to learn of the change from the devices.
    await expect(app.getByTestId('device-Floor lamp')).toContainText('On');
  });

  test('the clock of the home is that of the phone, and the panel works on when the app starts anew', async ({
    page,
  }) => {
    await page.goto('/?development');
    const app = page.frameLocator('iframe[title="App"]');
    await expect(app.getByText('Floor lamp')).toBeVisible();
    // Compares the clock inside the iframe with that of the test, passed in as `now`. Rounding to
    // hours hides the time the call takes: 3,600,450 ms still makes 1.
    const hoursAhead = () =>
      app.locator('body').evaluate((_, now) => Math.round((Date.now() - now) / 3_600_000), Date.now());
    await page.getByRole('button', { name: '+1 h' }).click();
    expect(await hoursAhead()).toBe(1);
    await app.locator('body').evaluate((body) => {
      // Marks the old document, which can stay visible for a moment after reload is called.
      // Looking for a body without this id makes sure that the lamp is found in the new one.
      body.id = 'former';
      location.reload();
    });
    await expect(app.locator('body:not(#former)').getByText('Floor lamp')).toBeVisible();
    // The hour gained before the restart has to hold for the new page too.
    expect(await hoursAhead()).toBe(1);
    const card = (name: string) => page.getByRole('listitem', { name });
    await card('Door switch').getByRole('button', { name: 'Button 1' }).click();
    await expect(card('Floor lamp')).toContainText('On, 100%');
  });

  test('people can start over with devices that are all new, and no network', async ({ page }) => {
    await page.goto('/?development');
    const app = page.frameLocator('iframe[title="App"]');
    await expect(app.getByTestId('home-devices')).toBeVisible();
    await page.getByText('Start over').click();
    await page.getByRole('button', { name: 'With new devices only' }).click();
    await expect(page.getByRole('region', { name: 'New' })).toContainText('Zen');
    await expect(page.getByRole('region', { name: 'In a network' })).toBeHidden();
    // The app is back at its first question, so access to devices was forgotten along with the
    // network.
    await expect(app.getByText('Allow nearby devices')).toBeVisible();
    await expect(app.getByTestId('home-devices')).toBeHidden();
  });

  test('a device is added by its type, found among many others, and removed', async ({ page }) => {
    await page.goto('/?development');
    await expect(page.getByRole('region', { name: 'New' })).toContainText('Zen');
    await page.evaluate(() => {
      // Forty more cards make the home long enough that a new one could land outside the window.
      for (let count = 0; count < 40; count++) window.simulator!.add('com.orvanta.wallswitch');
    });
    await page.getByRole('button', { name: 'Add device' }).click();
    await page.getByLabel('Search device types').fill('push lock 5');
    // The click fails if more than one button matches, so the search has to narrow the list to a
    // single type.
    await page.getByRole('dialog').getByRole('listitem').getByRole('button').click();
    const lock = page.getByRole('listitem', { name: 'Push lock 5 s' });
    await expect(lock).toContainText('Locked');
    // A ratio of 1 asks for the whole card within the window: the panel has to bring the added
    // device into view by itself, as the test doesn't scroll.
    await expect(lock).toBeInViewport({ ratio: 1 });
    await lock.getByRole('button', { name: 'More' }).click();
    await lock.getByRole('button', { name: 'Remove' }).click();
    await expect(lock).toBeHidden();
  });
});
