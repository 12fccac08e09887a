import { expect, type Page, test } from '@playwright/test';
import type { DeviceType } from '@/catalogue/vendorMap';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const LAMP = 'de.rozize.zen';
const SPOT = 'com.orvanta.led.white';
const SWITCH = 'com.orvanta.wallswitch';
const REMOTE = 'com.orvanta.remote.v2';
const SENSOR = 'com.orvanta.furniture.sensor.mains';
const SENSOR_WITH_BATTERY = 'com.orvanta.furniture.sensor.battery';
const { button, device, group, header } = testIds;

type Phone = 'android' | 'ios';
const phones: readonly Phone[] = ['android', 'ios'];

/** The page of a new device that controls nothing yet, in a room with two lamps. */
async function open(page: Page, type: DeviceType, phone: Phone) {
  const app = await AppDriver.open(page, { mode: 'project', phone });
  await app.furnish([LAMP, SPOT, type]);
  await app.connect();
  await app.openDevice(type);
  const use = (control: 'press' | 'hold' | 'wake' | 'release', name?: string) =>
    page.evaluate(
      ([key, how, what]) => {
        const used = window.simulator!.device(key);
        if (how === 'wake') used.wake();
        else used[how](what);
      },
      [type, control, name] as const,
    );
  const finish = async () => {
    await expect(app.text('Mission completed!')).toBeVisible({ timeout: 20_000 });
    await app.tap(button.finish);
    await app.shows('DeviceScreen');
  };
  return { app, use, finish };
}

const chooseFirst = (app: AppDriver) => app.find(group.creation.device).first().tap();

for (const phone of phones) {
  test(`${phone}: all buttons of a new wall switch get a room in one go, and switch it`, async ({ page }) => {
    const { app, use, finish } = await open(page, SWITCH, phone);
    await app.text('Quick setup').tap();
    await app.tap(device.target.room);
    await chooseFirst(app);
    await app.tap(header.next);
    await app.shows('SwitchLoadingScreen');
    await expect(app.text(/^Press and hold any button of the switch/)).toBeVisible();
    // Whoever goes back before that still chooses for all of them.
    await app.tap(header.cancel);
    await app.tap(header.next);
    await app.shows('SwitchLoadingScreen');
    await use('wake');
    await finish();
    const areOn = () => Promise.all([LAMP, SPOT].map((lamp) => app.isOn(lamp as DeviceType)));
    for (const [name, isOn] of [
      ['Button 1', true],
      ['Button 2', false],
      ['Button 3', true],
    ] as const) {
      await use('press', name);
      await expect.poll(areOn).toEqual([isOn, isOn]);
    }
  });

  test(`${phone}: a sleeping remote is woken, told and left; its channel and a button obey`, async ({
    page,
  }) => {
    const { app, use, finish } = await open(page, REMOTE, phone);
    await app.tap(device.remote.next);
    await app.tap(device.target.device);
    await chooseFirst(app);
    await app.tap(header.next);
    await page.getByRole('textbox').filter({ visible: true }).fill('Reading corner');
    const titles = await recordTitles(page, 'SensorAndRemoteLoadingScreen');
    await app.tap(header.next);
    await expect(app.text(/^Press and hold any button of the remote/)).toBeVisible();
    await use('wake');
    await expect(app.text('Configuring the device')).toBeVisible({ timeout: 20_000 });
    if (phone === 'android') {
      await app.back();
      await expect(app.text('Please wait')).toBeVisible();
    }
    await expect(app.text('Mission completed!')).toBeVisible({ timeout: 20_000 });
    await expect(app.text('Please wait')).toBeHidden();
    expect(await titles()).toEqual(['Wake up Remote 1', 'Configuring device', '']);
    await finish();

    await use('press', 'Brightness 1');
    await expect.poll(() => app.isOn(LAMP)).toBe(true);
    expect(await app.isOn(SPOT)).toBe(false);

    await app.text('Button A').tap();
    await app.text('Night').tap();
    await app.tap(header.next);
    await use('wake');
    await finish();
    await use('press', 'Scene A 1');
    await expect.poll(() => lightness(page, LAMP)).toBeCloseTo(0.05, 2);
  });

  test(`${phone}: a sensor lights up its room in the dark alone, and for as long as it was told`, async ({
    page,
  }) => {
    const sensor = phone === 'ios' ? SENSOR_WITH_BATTERY : SENSOR;
    const { app, use, finish } = await open(page, sensor, phone);
    await app.tap(device.remote.next);
    await app.tap(device.target.room);
    await chooseFirst(app);
    await app.tap(header.next);
    await use('wake');
    await finish();

    await app.text('Settings').tap();
    await use('wake');
    await page.getByRole('switch').filter({ visible: true }).tap();
    const runTime = page.getByRole('textbox', { name: 'Turn-off delay' });
    await expect(runTime).toHaveValue('18s');
    await runTime.fill('300');
    await runTime.press('Enter');
    await expect(runTime).toHaveValue('5min');
    await app.tap(device.saveButton);
    await app.shows('DeviceScreen');
    /** Somebody comes near, at this brightness, and some minutes pass. */
    const pass = (lux: number, minutes: number) =>
      page.evaluate(
        ([type, brightness, time]) => {
          const used = window.simulator!.device(type);
          used.light(brightness);
          used.move();
          window.simulator!.clock.advance(time * 60_000);
        },
        [sensor, lux, minutes] as const,
      );
    await pass(900, 0.1);
    expect(await app.isOn(LAMP)).toBe(false);
    await pass(10, 4);
    await expect.poll(() => app.isOn(LAMP)).toBe(true);
    await pass(900, 1.1);
    await expect.poll(() => app.isOn(LAMP)).toBe(false);
  });
}

test('a sensor that has not told how its battery is has none that is fine, whatever else it was told', async ({
  page,
}) => {
  await page.clock.install();
  const { app, use, finish } = await open(page, SENSOR_WITH_BATTERY, 'android');
  await app.tap(device.remote.next);
  await app.tap(device.target.room);
  await chooseFirst(app);
  await app.tap(header.next);
  await use('wake');
  await app.passTimeUntil(app.text('Mission completed!'));
  await finish();
  await app.text('Settings').tap();
  await use('wake');
  await page.getByRole('switch').filter({ visible: true }).tap();
  await app.power(SENSOR_WITH_BATTERY, false);
  await app.tap(device.saveButton);
  await app.back();
  await app.shows('DeviceScreen');
  await app.tap(device.actions.menu.toggle);
  await app.tap(device.actions.menu.checkBattery);
  await page.clock.runFor(60_000);
  await expect(app.text(/^Move your hand/)).toBeVisible();
  await expect(app.text('The battery is fine')).toHaveCount(0);
});

const lightness = (page: Page, type: DeviceType) =>
  page.evaluate((key) => {
    const [lamp] = window.simulator!.device(key).outputs as readonly { lightness: number }[];
    return lamp!.lightness / 0xffff;
  }, type);

/** What the headings of a page say, one after the other. */
async function recordTitles(page: Page, route: string): Promise<() => Promise<string[]>> {
  await page.evaluate((testId) => {
    const titles: string[] = [];
    Object.assign(window, { titles });
    new MutationObserver(() => {
      const headings = document.querySelectorAll(`[data-testid="page.${testId}"] [role=heading]`);
      const title = headings[0]?.textContent;
      if (typeof title === 'string' && title !== titles.at(-1)) titles.push(title);
    }).observe(document.body, { subtree: true, childList: true, characterData: true });
  }, route);
  return () => page.evaluate(() => (window as unknown as { titles: string[] }).titles);
}

test('what was chosen for a remote that nobody woke stays a wish, and can be saved later', async ({
  page,
}) => {
  const { app, use, finish } = await open(page, REMOTE, 'android');
  const chooseRoom = async () => {
    await app.tap(device.remote.next);
    await app.tap(device.target.room);
    await chooseFirst(app);
    await app.tap(header.next);
    await app.shows('SensorAndRemoteLoadingScreen');
    for (const _ of ['its waking', 'rooms', 'targets']) await app.back();
    await app.shows('DeviceScreen');
    // Not as long as the app waits for the remote.
    await expect(app.text('Not saved yet')).toBeVisible();
    await expect(app.text('Living room')).toBeVisible();
  };
  await chooseRoom();
  await app.tap(device.dropChoice);
  await expect(app.text('Not saved yet')).toBeHidden();
  await chooseRoom();

  await app.tap(device.saveButton);
  await use('wake');
  await finish();
  await expect(app.text('Not saved yet')).toBeHidden();
  await use('press', 'Brightness 1');
  await expect.poll(() => app.isOn(LAMP)).toBe(true);

  // What changes is named, not the room that stays.
  await app.power(REMOTE, false);
  const isOpen = async (change: string) => {
    await app.shows('SensorAndRemoteLoadingScreen');
    for (const _ of ['its waking', 'the choice']) await app.back();
    await app.shows('DeviceScreen');
    await expect(app.text(change)).toBeVisible();
    await app.tap(device.dropChoice);
    await expect(app.text('Not saved yet')).toBeHidden();
  };
  await app.text('Left and right').tap();
  await app.text(/^Prioritize color$/).tap();
  await app.tap(header.next);
  await isOpen('Control wheel: Prioritize color');
  await app.tap(device.target.select);
  await app.tap(device.target.none);
  await app.text(/^Disconnect$/).tap();
  await isOpen('Disconnect it from its devices');
});

for (const [type, failure] of [
  [SWITCH, 'Configuration failed'],
  [REMOTE, 'Cancel'],
] as const) {
  test(`${type}: whoever presses an empty device learns what else may be wrong`, async ({ page }) => {
    await page.clock.install();
    const { app } = await open(page, type, 'android');
    await app.power(type, false);
    await (type === SWITCH ? app.text('Quick setup') : app.find(device.remote.next)).tap();
    await app.tap(device.target.room);
    await chooseFirst(app);
    await app.tap(header.next);
    const hint = app.text(/Make sure that the device has power/);
    await expect(app.text(/^Press and hold any button/)).toBeVisible();
    await page.clock.runFor(15_000);
    await expect(hint).toBeHidden();
    await app.passTimeUntil(hint);
    await page.clock.runFor(60_000);
    await app.passTimeUntil(app.text(failure));
    await expect(hint).toBeVisible();
  });
}
