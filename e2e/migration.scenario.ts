import { expect, type Page, test } from '@playwright/test';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { Comeback } from '@/simulator/home/SimulatedDevice';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const LAMP = 'com.orvanta.led.white';
const SPOT = 'com.orvanta.led.rgb.spot';
const ZEN = 'de.rozize.zen';
const SWITCH = 'com.orvanta.wallswitch';
const { migration, dashboard, button, group, header, scene, tabBar } = testIds;

const device = (page: Page) => ({
  comesBack: (way: Comeback) =>
    page.evaluate((comeback) => {
      for (const each of window.simulator!.devices) each.comeback = comeback;
    }, way),
  wake: () => page.evaluate((type) => window.simulator!.device(type).wake(), SWITCH),
  press: () => page.evaluate((type) => window.simulator!.device(type).press(), SWITCH),
});

/** The first time that the owner of a home with old lamps opens this app. */
async function moveIn(
  page: Page,
  phone: 'android' | 'ios' = 'android',
  more: DeviceType[] = [],
  hasFirmware = true,
) {
  await page.clock.install();
  const app = await AppDriver.open(page, { phone, home: 'new', reachesDevices: true });
  await page.evaluate((hasPackages) => {
    window.simulator!.phone.firmware.hasPackages = hasPackages;
  }, hasFirmware);
  await app.importFormerHome({
    Kitchen: [
      { type: LAMP, names: ['Counter'] },
      { type: SWITCH, names: ['Door switch'], switchesRoom: true },
      ...more.map((type) => ({ type, names: ['Floor lamp'] })),
    ],
    'Hall between the garage and the garden': [{ type: SPOT, names: ['Spot'] }],
  });
  await app.passTimeUntil(app.find(dashboard.migration));
  return { ...device(page), app, lights: async () => [await app.isOn(LAMP), await app.isOn(SPOT)] };
}

async function enter(app: AppDriver, room: string) {
  await app.shows('MigrationRoomScreen');
  await app.text(room).tap();
  await app.tap(migration.location.confirm);
}

for (const [phone, comeback] of [
  ['android', 'as a member'],
  ['ios', 'as a new device'],
] as const) {
  test(`${phone}: rooms of the former app are brought over and used, their devices come back ${comeback}`, async ({
    page,
  }) => {
    const { app, comesBack, wake, press, lights } = await moveIn(page, phone);
    await comesBack(comeback);
    // The former app never knew how its devices call themselves, and the app asks once in each room.
    const claim = async () => {
      if (comeback === 'as a member') return;
      await app.passTimeUntil(app.text("Yes, it's mine"));
      await app.text("Yes, it's mine").tap();
    };
    // A room can't be switched yet: that leads to the migration.
    await app.find(group.control).first().tap();
    await app.shows('MigrationInfoScreen');
    await app.tap(migration.button.next);
    await expect(app.text('Wall switches change')).toBeVisible();
    await app.tap(migration.button.next);

    await app.shows('MigrationRoomScreen');
    const tile = app.find(group.control).last();
    const { height } = (await tile.locator('..').boundingBox())!;
    expect(height).toBeGreaterThan(60);
    expect(await tile.boundingBox()).toMatchObject({ height });
    await enter(app, 'Kitchen');
    await app.text('Update all').tap();
    await claim();
    await app.passTimeUntil(app.text('Wake up Door switch'));
    await wake();
    await app.passTimeUntil(app.find(button.finish));
    await app.tap(button.finish);
    // The hall waits for its turn, and goes on working.
    await press();
    await expect.poll(lights).toEqual([true, true]);

    await enter(app, 'Hall');
    await app.text('Spot').tap();
    await claim();
    await app.passTimeUntil(app.find(button.finish));
    await app.tap(button.finish);
    await app.shows('Root');
    await app.passTimeUntil(app.text('Kitchen'));
    await expect(app.find(dashboard.migration)).toBeHidden();
    await expect(app.find(group.control).first()).toBeEnabled();
    await press();
    await expect.poll(lights).toEqual([true, true]);
    await app.find(group.control).first().tap();
    await expect.poll(lights).toEqual([false, true]);
    await app.tap(tabBar.scenes);
    await app.find(scene.control).first().tap();
    await expect.poll(lights).toEqual([true, true]);
  });
}

test('an app without firmware brings a former home over as well, and does not call its lamps up to date', async ({
  page,
}) => {
  const { app, lights } = await moveIn(page, 'android', [], false);
  await app.find(group.control).first().tap();
  await app.shows('MigrationInfoScreen');
  await app.tap(migration.button.next);
  for (const room of ['Kitchen', 'Hall']) {
    await enter(app, room);
    await app.text('Update all').tap();
    await app.passTimeUntil(app.find(button.finish));
    await expect(app.text(new RegExp(`^The configuration of all devices in ${room}`))).toBeVisible();
    await app.tap(button.finish);
  }
  await app.shows('Root');
  await app.passTimeUntil(app.text('Kitchen'));
  await app.find(group.control).first().tap();
  await expect.poll(lights).toEqual([true, false]);
  await app.text('Kitchen').tap();
  await app.text('Counter').tap();
  await app.tap(testIds.device.actions.menu.toggle);
  await app.tap(testIds.device.actions.menu.settings);
  await app.text('Firmware version').tap();
  await expect(page.getByRole('heading', { name: 'Firmware version 4.9.0' })).toBeVisible();
  await expect(app.text(/^Your device is up to date|^Update$/)).toHaveCount(0);
});

/** From the home to the list of rooms. */
async function openRooms(app: AppDriver) {
  await app.passTimeUntil(app.find(dashboard.migration));
  await app.tap(dashboard.migration);
  await app.tap(migration.button.next);
  await app.tap(migration.button.next);
}

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a room of three: one lamp is current, one fails once, and a switch sleeps`, async ({
    page,
  }) => {
    const { app, wake } = await moveIn(page, phone, [ZEN]);
    await openRooms(app);
    await enter(app, 'Kitchen');
    await app.text('Counter').tap();
    await app.passTimeUntil(app.find(migration.device).filter({ hasText: /^Counter$/ }));
    await app.tap(header.cancel);
    await expect(app.text('Updated (1/3)')).toBeVisible();

    await enter(app, 'Kitchen');
    await app.power(ZEN, false);
    await app.text('Floor lamp').tap();
    await app.passTimeUntil(app.text('Get more information'));
    await app.power(ZEN, true);
    await app.text('Door switch').tap();
    await expect(app.text('Wake up Door switch')).toBeVisible();
    await wake();
    // One at a time: nobody can press the lamp before.
    await app.passTimeUntil(app.find(migration.device).filter({ hasText: /^Door switch$/ }));
    await expect(app.text('Update failed. Tap to try again.')).toBeVisible();
    await app.text('Floor lamp').tap();
    await app.passTimeUntil(app.find(button.finish));
    await app.tap(button.finish);
    await expect(app.text('Updated successfully')).toBeVisible();
  });
}

test('who stands too far from a lamp reads what to do, whatever else has failed before', async ({ page }) => {
  const { app, wake } = await moveIn(page, 'android', [ZEN]);
  await openRooms(app);
  await enter(app, 'Kitchen');
  await page.evaluate(
    ([switchType, lampType]) => {
      window.simulator!.device(switchType).isBatteryLow = true;
      window.simulator!.device(lampType).reach = 'by devices';
    },
    [SWITCH, ZEN] as const,
  );
  await app.text('Door switch').tap();
  await expect(app.text('Wake up Door switch')).toBeVisible();
  await wake();
  await app.passTimeUntil(app.text('Battery too low'));
  const help = app.text('Get more information');
  await expect(help).toBeHidden();
  await app.text('Floor lamp').tap();
  await app.passTimeUntil(help);
});

test('an app that is closed during an upload, and again between two devices, goes on with what is left', async ({
  page,
}) => {
  const { app } = await moveIn(page, 'ios');
  await openRooms(app);
  await enter(app, 'Kitchen');
  await app.text('Counter').tap();
  await expect
    .poll(async () => {
      await page.clock.runFor(200);
      return page.evaluate((type) => window.simulator!.device(type).bootloader !== undefined, LAMP);
    })
    .toBe(true);
  await page.reload();

  await openRooms(app);
  await expect(app.text('Updated (0/2)')).toBeVisible();
  await enter(app, 'Kitchen');
  await app.text('Counter').tap();
  await app.passTimeUntil(app.find(migration.device).filter({ hasText: /^Counter$/ }));
  await page.reload();

  await openRooms(app);
  await expect(app.text('Updated (1/2)')).toBeVisible();
});

test('a lamp that does not come back is found when it has power again', async ({ page }) => {
  const { app, comesBack, lights } = await moveIn(page);
  await comesBack('silent');
  await openRooms(app);
  await enter(app, 'Hall');
  await app.text('Spot').tap();
  await app.passTimeUntil(app.text('Update failed. Tap to try again.'));
  await app.power(SPOT, true);
  await app.text('Spot').tap();
  await app.passTimeUntil(app.find(button.finish));
  await expect.poll(lights).toEqual([false, false]);
});
