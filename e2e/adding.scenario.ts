import { expect, type Locator, type Page, test } from '@playwright/test';
import type { Fault } from '@/simulator/home/Faults';
import type { Comeback } from '@/simulator/home/SimulatedDevice';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';
import { tapTwice } from './Finger';

const { button, deviceScanner, header, home, permissions, provision, room, tabBar } = testIds;
const LAMP = 'com.orvanta.tirsa.mw';
const NAME = 'Tirsa MW 1';

/** The devices tab of a home that a new lamp has come to. */
async function openDevices(page: Page, opening?: Parameters<typeof AppDriver.open>[1]) {
  const app = await AppDriver.open(page, { reachesDevices: true, ...opening });
  await app.tap(tabBar.devices);
  return app;
}

/** To the page that follows how the lamp is added, as somebody in a hurry does it. */
async function addLamp(app: AppDriver, beforeStart = async () => {}) {
  await app.tap(home.add);
  await app.tap(deviceScanner.itemType(LAMP));
  await app.shows('ProvisioningNamingScreen');
  await app.tap(provision.start);
  await app.shows('ProvisioningRoomSelectionScreen');
  await beforeStart();
  await app.tap(provision.start);
  await app.shows('ProvisioningScreen');
}

const fail = (page: Page, fault: Fault) =>
  page.evaluate(([type, what]) => void window.simulator!.device(type).fail(what), [LAMP, fault] as const);

const reach = (page: Page, by: 'by everybody' | 'by nobody') =>
  page.evaluate(
    ([type, whom]) => {
      window.simulator!.device(type).reach = whom;
    },
    [LAMP, by] as const,
  );

/** The lamp has been on a shelf for long. Answers how often it has been sent firmware. */
async function age(page: Page, comeback: Comeback = 'as a member') {
  await page.evaluate(
    ([type, how]) => {
      const lamp = window.simulator!.device(type);
      lamp.record.memory.settings.firmware = '5.1.0';
      lamp.comeback = how;
      const { firmware } = window.simulator!.phone;
      const { receiver } = firmware;
      document.body.dataset.uploads = '0';
      firmware.receiver = (...upload) => {
        document.body.dataset.uploads += '+1';
        return receiver(...upload);
      };
    },
    [LAMP, comeback] as const,
  );
  return () => page.evaluate(() => document.body.dataset.uploads);
}

const rows = (app: AppDriver) => app.find(home.devices);

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: five presses and a name add a lamp that switches`, async ({ page }) => {
    const app = await openDevices(page, { phone });
    const heard = () => page.evaluate(() => window.simulator!.phone.announcements.join());
    await app.tap(home.add);
    await expect.poll(heard).toContain('4 devices');
    await expect(page.getByRole('progressbar', { name: 'Add device', exact: true })).toBeVisible();
    await app.tap(deviceScanner.itemType(LAMP));
    await page.getByRole('textbox').filter({ visible: true }).fill('Reading lamp');
    await app.tap(provision.start);
    await app.shows('ProvisioningRoomSelectionScreen');
    await app.tap(provision.start);
    await expect(page.getByRole('heading', { name: 'Mission completed!' })).toBeFocused();
    expect(await heard()).toContain('Mission completed!');
    await app.tap(button.finish);

    await app.shows('DeviceScreen');
    await expect(app.text('Reading lamp').first()).toBeVisible();
    await page.getByRole('button', { name: 'Turn on or off' }).tap();
    await expect.poll(() => app.isOn(LAMP)).toBe(true);
    await app.tap(header.cancel);
    await expect(rows(app)).toContainText('Reading lamp');
    await page.reload();
    await app.tap(tabBar.devices);
    await expect(rows(app)).toContainText('Reading lamp');
  });
}

test('a lamp shows which one it is, and moves into a room that is made on the way', async ({ page }) => {
  const app = await openDevices(page);
  await app.tap(home.add);
  const row = (await app.find(deviceScanner.itemType(LAMP)).boundingBox())!;
  await page.touchscreen.tap(row.x - 30, row.y + row.height / 2);
  await expect
    .poll(() => page.evaluate((type) => window.simulator!.device(type).drawsAttention, LAMP))
    .toBe(true);
  await app.tap(deviceScanner.itemType(LAMP));
  await app.tap(provision.start);
  await app.tap(room.add);
  await page.getByPlaceholder('Room name').fill('Attic');
  await app.tap(room.create);
  await app.shows('ProvisioningRoomSelectionScreen');
  await app.tap(provision.start);
  await app.tap(button.finish);
  await app.shows('DeviceScreen');
  await expect(app.text('Attic').first()).toBeVisible();
});

test('who has removed animations still sees that the phone searches, and which lamp is to show itself', async ({
  page,
}) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  const app = await openDevices(page);
  await app.tap(home.add);
  const search = page.getByRole('progressbar', { name: 'Add device', exact: true });
  const find = page.getByRole('button', { name: 'Find ' }).first();
  const goesOn = (part: Locator) => {
    const looks = new Set<string>();
    const look = () =>
      part.evaluate((element) =>
        [...element.querySelectorAll('*')]
          .map((inner) => getComputedStyle(inner))
          .map(({ transform, backgroundColor }) => transform + backgroundColor)
          .join(),
      );
    return expect.poll(async () => looks.add(await look()).size, { intervals: [50] }).toBeGreaterThan(5);
  };
  await goesOn(search);
  await find.tap();
  await goesOn(find);
});

test('whoever turns the phone while typing a name sees the field above the keyboard, with all that was typed', async ({
  page,
}) => {
  const app = await openDevices(page);
  await app.tap(home.add);
  await app.tap(deviceScanner.itemType(LAMP));
  await app.shows('ProvisioningNamingScreen');
  const field = page.getByRole('textbox').filter({ visible: true });
  const next = app.find(provision.start);
  /** Whether nothing lies above its middle, not even the keyboard. */
  const isFree = (part: Locator) =>
    part.evaluate((element) => {
      const { left, top, width, height } = element.getBoundingClientRect();
      const [x, y] = [left + width / 2, top + height / 2];
      const keyboardTop = window.innerHeight - window.simulator!.phone.keyboard.height;
      return y < keyboardTop && element.contains(document.elementFromPoint(x, y));
    });
  const type = async (text: string, keyboardHeight: number) => {
    await page.evaluate((height) => window.simulator!.phone.keyboard.show(height), keyboardHeight);
    await page.keyboard.type(text);
    for (const part of [field, next]) await expect.poll(() => isFree(part)).toBe(true);
  };
  await field.fill('');
  await type('Reading', 300);
  expect((await next.boundingBox())!.y).toBeGreaterThan((await field.boundingBox())!.y);
  await page.setViewportSize({ width: 740, height: 360 });
  await type(' lamp', 190);
  await expect(field).toHaveValue('Reading lamp');
  await next.tap();
  await app.shows('ProvisioningRoomSelectionScreen');
});

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: who taps twice in a hurry is still asked for the room`, async ({ page }) => {
    const app = await openDevices(page, { phone });
    await app.tap(home.add);
    await app.tap(deviceScanner.itemType(LAMP));
    await app.shows('ProvisioningNamingScreen');
    await tapTwice(app.find(provision.start));
    await app.tap(room.add);
    await expect(page.getByPlaceholder('Room name')).toBeVisible();
  });
}

for (const message of [
  'ProvisioningInvite',
  'ProvisioningComplete',
  'CompositionDataGet',
  'ModelSubscriptionAdd',
] as const) {
  test(`a link that is lost at ${message} costs one more press`, async ({ page }) => {
    const app = await openDevices(page);
    await fail(page, { does: 'drop the link', message, times: 1 });
    await addLamp(app);
    await expect(app.text('Connection error')).toBeVisible();
    await expect(app.text(/[Rr]eset/)).toHaveCount(0);
    await app.tap(button.retry);
    await app.tap(button.finish);
    await app.shows('DeviceScreen');
    await app.back();
    await expect(rows(app).getByText(NAME)).toHaveCount(1);
  });
}

/** Each page with a way out, and where that leads. */
const exits: Record<string, (app: AppDriver, page: Page) => Promise<void>> = {
  'the list leads home': async (app) => {
    await app.tap(home.add);
    await app.shows('DeviceScannerScreen');
    await app.back();
    await app.shows('Root');
  },
  'the name leads to the list': async (app) => {
    await app.tap(home.add);
    await app.tap(deviceScanner.itemType(LAMP));
    await app.shows('ProvisioningNamingScreen');
    await app.back();
    await app.shows('DeviceScannerScreen');
    await expect(app.find(deviceScanner.itemType(LAMP))).toBeVisible();
  },
  'work that runs asks for patience until it is done': async (app, page) => {
    await addLamp(app, () => reach(page, 'by nobody'));
    await app.shows('ProvisioningScreen');
    await app.back();
    await expect(app.text('Please wait')).toBeVisible();
    await app.shows('ProvisioningScreen');
    await reach(page, 'by everybody');
    await expect(app.find(button.finish)).toBeVisible();
    await expect(app.text('Please wait')).toBeHidden();
  },
  'a lamp that has not joined is not listed': async (app, page) => {
    await fail(page, { does: 'refuse', message: 'ProvisioningInvite' });
    await addLamp(app);
    await expect(app.find(button.retry)).toBeVisible();
    await app.back();
    await app.shows('Root');
    await expect(rows(app)).toContainText('Floor lamp');
    await expect(rows(app)).not.toContainText(NAME);
  },
  'a lamp that has joined waits in the list to be finished': async (app, page) => {
    await fail(page, { does: 'drop the link', message: 'CompositionDataGet', times: 1 });
    await addLamp(app);
    await expect(app.find(button.retry)).toBeVisible();
    await app.tap(header.cancel);
    await app.shows('Root');
    await page.reload();
    await app.tap(tabBar.devices);
    await rows(app).getByText(NAME).tap();
    await app.shows('UnconfiguredDeviceScreen');
    await app.text(/^Try again$/).tap();
    await app.tap(button.finish);
    await app.shows('DeviceScreen');
  },
  'the success leads to the lamp': async (app) => {
    await addLamp(app);
    await expect(app.find(button.finish)).toBeVisible();
    await app.back();
    await app.shows('DeviceScreen');
  },
  'an update that is not wanted now can wait, and the lamp keeps its name': async (app, page) => {
    await page.clock.install();
    await age(page, 'as a new device');
    await addLamp(app);
    await expect(app.find(provision.updateNow)).toBeVisible();
    await app.back();
    await rows(app).getByText(NAME).tap();
    await app.text(/^Try again$/).tap();
    await app.tap(provision.updateNow);
    await app.passTimeUntil(app.find(button.finish));
    await app.tap(button.finish);
    await app.shows('DeviceScreen');
    await expect(app.text(NAME).first()).toBeVisible();
    await expect(app.text('Living room').first()).toBeVisible();
  },
};

for (const [name, leave] of Object.entries(exits)) {
  test(`leaving: ${name}`, async ({ page }) => leave(await openDevices(page), page));
}

for (const comeback of ['as a member', 'as a new device'] as const) {
  test(`a lamp with old firmware is updated once and comes back ${comeback}`, async ({ page }) => {
    await page.clock.install();
    const app = await openDevices(page);
    const uploads = await age(page, comeback);
    await addLamp(app);
    await app.tap(provision.updateNow);
    await app.shows('ProvisioningUpdatingScreen');
    await expect.poll(uploads).toBe('0+1');
    await app.back();
    await app.shows('ProvisioningScreen');
    await app.back();
    await expect(app.text('Please wait')).toBeVisible();
    await app.text('Continue').tap();
    await app.tap(provision.updateNow);

    await app.passTimeUntil(app.find(button.finish));
    await app.tap(button.finish);
    await app.shows('DeviceScreen');
    await expect(app.text('Living room').first()).toBeVisible();
    await app.back();
    await expect(rows(app).getByText(NAME)).toHaveCount(1);
    expect(await uploads()).toBe('0+1');
  });
}

for (const comeback of ['silent', 'without firmware'] as const) {
  test(`a lamp that comes back from its update ${comeback} has another try, and its setup goes on`, async ({
    page,
  }) => {
    await page.clock.install();
    const app = await openDevices(page);
    await age(page, comeback);
    await addLamp(app);
    await app.tap(provision.updateNow);
    await app.passTimeUntil(app.text('Configuration error'));
    await app.power(LAMP, true);
    await page.evaluate((type) => {
      window.simulator!.device(type).comeback = 'as a member';
    }, LAMP);
    await app.tap(button.retry);
    await app.passTimeUntil(app.find(button.finish));
  });
}

test('a switch that sleeps is missing until somebody presses a button, and so again when it has its name', async ({
  page,
}) => {
  await page.clock.install();
  const SWITCH = 'com.orvanta.remote.eco';
  const app = await openDevices(page);
  const press = () => page.evaluate((type) => window.simulator!.device(type).wake(), SWITCH);
  await app.tap(home.add);
  await expect(app.find(deviceScanner.itemType(LAMP))).toBeVisible();
  await expect(app.text(/Press any of its buttons/)).toBeVisible();
  await expect(app.find(deviceScanner.itemType(SWITCH))).toHaveCount(0);
  await press();
  await app.tap(deviceScanner.itemType(SWITCH));
  await app.shows('ProvisioningNamingScreen');
  await page.clock.runFor(60_000);
  await app.tap(provision.start);
  await app.tap(provision.start);
  await app.passTimeUntil(app.text(/^Press and hold any button/));
  await press();
  await app.passTimeUntil(app.find(button.finish));
});

test('a lamp is added while the phone is put away, and the page that says so keeps nobody from the home', async ({
  page,
}) => {
  await page.clock.install();
  const app = await openDevices(page);
  const phone = () =>
    page.evaluate(() => {
      const {
        devices,
        phone: { timeUnseen, awakeFor },
      } = window.simulator!;
      const isConnected = devices.some(({ antenna }) => antenna.hasLink);
      return { isConnected, isAtWork: timeUnseen.isRunning, isLit: awakeFor.size > 0 };
    });
  await addLamp(app, () => reach(page, 'by nobody'));
  await page.evaluate(() => window.simulator!.phone.appState.set('background'));
  await page.clock.runFor(15_000);
  expect(await phone()).toEqual({ isConnected: false, isAtWork: true, isLit: true });
  await reach(page, 'by everybody');
  await app.passTimeUntil(app.find(button.finish));
  await page.clock.runFor(15_000);
  expect(await phone()).toEqual({ isConnected: false, isAtWork: false, isLit: true });
});

test('the search says what it lacks, and begins when it has it', async ({ page }) => {
  const app = await openDevices(page, { reachesDevices: false });
  await app.tap(home.add);
  await app.tap(permissions.button.allow);
  await expect(app.find(deviceScanner.itemType(LAMP))).toBeVisible();
  await page.evaluate(() => window.simulator!.phone.bluetooth.turn(false));
  await app.text('Turn on').tap();
  await app.tap(deviceScanner.itemType(LAMP));
  await app.shows('ProvisioningNamingScreen');
});

test('whoever looks for new devices from a demo network needs Bluetooth, and reads so', async ({ page }) => {
  const app = await openDevices(page, { flags: 'e2eDemoEnabled' });
  await app.tap(home.add);
  await expect(app.find(deviceScanner.itemType(LAMP))).toBeVisible();
  await page.evaluate(() => window.simulator!.phone.bluetooth.turn(false));
  await app.text('Turn on').tap();
  await app.tap(deviceScanner.itemType(LAMP));
  await app.shows('ProvisioningNamingScreen');
});

test('a new app asks for the permission before it asks for Bluetooth', async ({ page }) => {
  const app = await openDevices(page, { reachesDevices: false });
  await page.evaluate(() => window.simulator!.phone.bluetooth.turn(false));
  await app.tap(home.add);
  await app.text('Turn on').last().tap();
  await expect.poll(() => page.evaluate(() => window.simulator!.phone.bluetooth.isTurnedOn)).toBe(true);
  await page.evaluate(() => window.simulator!.phone.bluetooth.turn(false));
  await app.tap(home.add);
  await expect(app.text('Turn on Bluetooth!')).toBeVisible();
  await page.evaluate(() => window.simulator!.phone.bluetooth.turn(true));
  await expect(app.text('Turn on Bluetooth!')).toBeHidden();
  await app.tap(home.add);
  await expect(app.find(deviceScanner.itemType(LAMP))).toBeVisible();
});

test('a network file that arrives while a lamp is added waits until the lamp works', async ({ page }) => {
  const app = await openDevices(page);
  await addLamp(app);
  await app.receive('file:///downloads/broken.linvo');
  await app.tap(button.finish);
  await expect(app.text('Import failed')).toBeVisible();
  await page.reload();
  await app.tap(tabBar.devices);
  await rows(app).getByText(NAME).tap();
  await page.getByRole('button', { name: 'Turn on or off' }).tap();
  await expect.poll(() => app.isOn(LAMP)).toBe(true);
});

test('whose Bluetooth goes off half way turns it on and goes on', async ({ page }) => {
  const app = await openDevices(page);
  await addLamp(app, () => reach(page, 'by nobody'));
  await page.evaluate(() => window.simulator!.phone.bluetooth.turn(false));
  // Whoever is quicker needs no second try.
  await expect(app.find(button.retry)).toBeVisible();
  await app.text('Turn on').tap();
  await reach(page, 'by everybody');
  await app.tap(button.retry);
  await app.tap(button.finish);
  await app.shows('DeviceScreen');
});

test('the page of a new lamp follows the switch at the door', async ({ page }) => {
  const app = await openDevices(page);
  await addLamp(app);
  await app.tap(button.finish);
  await app.shows('DeviceScreen');
  await expect(app.text(/^0\s?%$/)).toBeVisible();
  await page.evaluate(() => window.simulator!.device('com.orvanta.wallswitch').press());
  await expect.poll(() => app.isOn(LAMP)).toBe(true);
  await expect(app.text(/^100\s?%$/)).toBeVisible();
});
