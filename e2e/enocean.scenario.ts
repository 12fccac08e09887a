/*
 * Adds EnOcean switches to a box in a simulated home and checks that they then control a lamp.
 * Each test builds its home with `openHome` and walks with `addSwitch` as far as the tap on the
 * box. From there the switch is taught in by its code or its buttons, after the box has become a
 * receiver if it wasn't one. `finish` takes over at the orientation page and leaves a switch that
 * controls the room.
 */
import { expect, type Page, test } from '@playwright/test';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';
import { tapTwice } from './Finger';

const BOX = 'com.orvanta.24v.quendra.v2';
const LAMP = 'de.rozize.zen';
const SWITCH = 'com.orvanta.enocean.switch.double' as const;
const { button, device, enocean, group, header, home, tabBar } = testIds;

interface Opening {
  phone?: 'android' | 'ios';
  /** The box can receive the signal of a switch already. */
  hears?: boolean;
  /** There is a light on the box. */
  shines?: boolean;
}

/** A home with a lamp, a box, and a new switch in somebody's hand. */
async function openHome(
  page: Page,
  { phone = 'android', hears = true, shines = true }: Opening = {},
): Promise<AppDriver> {
  const app = await AppDriver.open(page, { mode: 'project', phone });
  // A light takes up port 0, while the switch is entered without a port. With both options off,
  // the box starts with an empty configuration.
  const ports: BoxConfigurationEntryJson[] = [
    ...(shines ? [{ type: 'com.orvanta.led.white' as const, ports: [0] }] : []),
    ...(hears ? [{ type: SWITCH, ports: [] }] : []),
  ];
  await app.furnish([
    LAMP,
    { type: BOX, boxConfiguration: buildConfigArrayFromConfig(ports), names: ['Box'] },
  ]);
  // Added to the simulator only, so the switch exists but the app doesn't know it yet. The camera
  // is allowed beforehand, which keeps a question about it out of the way.
  await page.evaluate((type) => {
    const { simulator } = window;
    simulator!.add(type);
    simulator!.phone.permissions.set('CAMERA', true);
  }, SWITCH);
  await app.connect();
  return app;
}

/** From the devices tab to the box that is to receive the signal. */
async function addSwitch(app: AppDriver, beforeStart = async () => {}): Promise<void> {
  await app.tap(tabBar.devices);
  await app.tap(home.add);
  await app.tap(enocean.add_button);
  await app.tap(enocean.type.double);
  await app.tap(enocean.naming.next);
  await app.shows('EnoceanRoomSelectionScreen');
  await app.tap(enocean.room.next);
  await app.shows('EnoceanParentScreen');
  // The tap on the box needs a phone that has finished connecting. `beforeStart` runs only after
  // that, so a test can cut off the box at the last moment before the work begins.
  await expect(app.find(testIds.bluetoothIndicator.connecting)).toHaveCount(0);
  await beforeStart();
  // Two taps in a hurry must start the work only once. A test below counts the switches to make
  // sure.
  await tapTwice(app.text(/^Box$/));
}

const show = (page: Page, code?: string) =>
  page.evaluate(
    ([type, text]) => window.simulator!.phone.camera.show(text ?? window.simulator!.device(type).code!),
    [SWITCH, code] as const,
  );

const press = (page: Page, place: string) =>
  page.evaluate(([type, name]) => window.simulator!.device(type).press(name), [SWITCH, place] as const);

/** Ten seconds, then one. */
const teachIn = (page: Page) =>
  page.evaluate((type) => {
    const rocker = window.simulator!.device(type);
    rocker.hold('Top left');
    // This moves the simulator's own clock, so the long press takes no real time.
    window.simulator!.clock.advance(10_000);
    rocker.release('Top left');
    rocker.press('Top left');
  }, SWITCH);

/** Whether the box waits for a new switch. */
const isWaiting = async (app: AppDriver) => {
  // A box without such an entry counts as not waiting.
  const [receiver] = (await app.registers(BOX, 'enocean')) as { action: number }[];
  return receiver?.action === 1;
};

/** The last press of the set-up, then a room for the buttons, which they switch at once. */
async function finish(page: Page, app: AppDriver): Promise<void> {
  await app.shows('EnoceanOrientationScreen');
  await expect(app.text(/Waiting for the switch/)).toBeVisible();
  await press(page, 'Bottom left');
  await app.shows('DeviceScreen');
  await app.text('Quick setup').tap();
  await app.tap(device.target.room);
  await app.find(group.creation.device).first().tap();
  await app.tap(header.next);
  await app.tap(button.finish);
  // The lamp is switched off last, so a later check that a press changes nothing starts from a
  // dark lamp.
  for (const [place, isOn] of [
    ['Top left', true],
    ['Bottom left', false],
  ] as const) {
    await press(page, place);
    await expect.poll(() => app.isOn(LAMP)).toBe(isOn);
  }
}

test('a box that hears a switch and carries nothing yet says so', async ({ page }) => {
  const app = await openHome(page, { shines: false });
  await app.openDevice(BOX);
  await expect(app.find(device.configurationAdd)).toBeVisible();
  await app.tap(header.cancel);
  await addSwitch(app);
  await app.shows('EnoceanScanQRScreen');
  await show(page);
  await finish(page, app);
  await app.tap(header.cancel);
  await app.openDevice(BOX);
  // The switch is now listed with the box, and the way to add more must still lead to the
  // configuration.
  await expect(app.text(/^EnOcean double 1$/)).toBeVisible();
  await app.tap(device.configurationAdd);
  await app.shows('DeviceConfigScreen');
});

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a switch is taught in by its code and switches a lamp; a wrong code is refused`, async ({
    page,
  }) => {
    const app = await openHome(page, { phone });
    await addSwitch(app);
    await app.shows('EnoceanScanQRScreen');
    await show(page, '4006381333931');
    await expect(app.text(/belongs to something else/)).toBeVisible();
    // The code may be missed while the page is still busy with the refused one, so it is shown
    // again until the message goes. The short timeout ends a vain attempt after half a second.
    await expect(async () => {
      await show(page);
      await expect(app.text(/belongs to something else/)).toBeHidden({ timeout: 500 });
    }).toPass();
    await finish(page, app);

    await app.tap(device.actions.menu.toggle);
    await app.tap(device.actions.menu.orientation);
    await expect(app.text(/Waiting for the switch/)).toBeVisible();
    await press(page, 'Bottom left');
    await app.shows('DeviceScreen');

    await app.tap(header.cancel);
    await app.openDevice(BOX);
    await expect(app.text(/^EnOcean double 1$/)).toBeVisible();
    await app.tap(device.actions.menu.toggle);
    await app.tap(device.actions.menu.delete);
    await expect(app.text(/Deleted with it/)).toBeVisible();
  });

  test(`${phone}: a switch is taught in at its buttons, for which the box waits only meanwhile`, async ({
    page,
  }) => {
    const app = await openHome(page, { phone });
    await addSwitch(app);
    await app.text(/Use the buttons/).tap();
    await expect(app.text(/Waiting for the switch/)).toBeVisible();
    expect(await isWaiting(app)).toBe(true);
    // Going over to the camera has to end the waiting, or the box would go on listening for a
    // switch that nobody teaches in. Going back starts it again.
    await app.text(/Scan QR code instead/).tap();
    await expect.poll(() => isWaiting(app)).toBe(false);
    await app.text(/Use the buttons/).tap();
    await expect(app.text(/Waiting for the switch/)).toBeVisible();
    await teachIn(page);
    await finish(page, app);
    expect(await isWaiting(app)).toBe(false);
  });

  test(`${phone}: a box that becomes a receiver after two failures gets exactly one switch`, async ({
    page,
  }) => {
    await page.clock.install();
    const app = await openHome(page, { phone, hears: false });
    const switches = app.find(device.deviceItem(SWITCH));
    const reach = (whom: 'by nobody' | 'by everybody') =>
      page.evaluate(
        ([type, by]) => {
          window.simulator!.device(type).reach = by;
        },
        [BOX, whom] as const,
      );
    // The box is cut off just before the tap and comes back once the app has given up, so that a
    // following attempt can succeed.
    const addInVain = async () => {
      await addSwitch(app, () => reach('by nobody'));
      await app.passTimeUntil(app.find(button.retry));
      await reach('by everybody');
    };
    await addInVain();
    await app.tap(header.cancel);
    await app.shows('Root');
    await expect(app.text(/^Box$/)).toBeVisible();
    // The failed attempt must not leave a half-added switch behind.
    await expect(switches).toHaveCount(0);

    await addInVain();
    await app.tap(button.retry);
    // Android has a back button of its own. It must not leave the page while the box is being
    // changed.
    if (phone === 'android') {
      await app.back();
      await expect(app.text('Please wait')).toBeVisible();
    }
    await app.passTimeUntil(app.find(button.finish));
    await app.tap(button.finish);
    await app.shows('EnoceanScanQRScreen');
    await app.tap(header.cancel);
    await app.shows('DeviceScannerScreen');
    await app.tap(header.cancel);
    // Two failures and a retry, each failure begun with a double tap, have produced a single
    // switch. It hasn't been taught in yet, so tapping it leads to the scanner.
    await expect(switches).toHaveCount(1);
    await switches.tap();
    await app.shows('EnoceanScanQRScreen');
  });

  test(`${phone}: an app that ends half way goes on where it was`, async ({ page }) => {
    const app = await openHome(page, { phone, hears: false });
    await addSwitch(app);
    await app.shows('EnoceanLoadingScreen');
    await expect(app.text('Finishing the configuration')).toBeVisible();
    // Ends the app while the box is being turned into a receiver. Afterwards the page of the box
    // offers to try again.
    await page.reload();
    await app.tap(tabBar.devices);
    await app.text(/^Box$/).tap();
    await app.text(/^Try again$/).tap();
    await app.tap(button.finish);
    await app.shows('DeviceScreen');
    await app.tap(header.cancel);

    await addSwitch(app);
    await app.text(/Use the buttons/).tap();
    await expect.poll(() => isWaiting(app)).toBe(true);
    // The app starts anew without anybody having left the page, and the box must still be told to
    // stop waiting.
    await app.connect();
    await expect.poll(() => isWaiting(app)).toBe(false);
    await app.tap(tabBar.devices);
    await app.find(device.deviceItem(SWITCH)).tap();
    await app.shows('EnoceanScanQRScreen');
    await show(page);
    await app.shows('EnoceanOrientationScreen');
    // Interrupted once more, this time after the code was accepted. "Continue" leads to the
    // orientation page, where `finish` expects to begin.
    await app.connect();
    await app.openDevice(SWITCH);
    await app.text(/^Continue$/).tap();
    await finish(page, app);
  });

  test(`${phone}: a switch that is deleted switches nothing, and can be added again`, async ({ page }) => {
    const app = await openHome(page, { phone });
    for (const time of ['first', 'second']) {
      await addSwitch(app);
      await app.shows('EnoceanScanQRScreen');
      await show(page);
      await finish(page, app);
      // The second round only has to show that the same switch can be added and works again.
      if (time === 'second') return;
      await app.tap(device.actions.menu.toggle);
      await app.tap(device.actions.menu.delete);
      await app.tap(device.actions.delete.confirm);
      await app.tap(button.finish);
      await app.shows('Root');
      await expect(app.find(device.deviceItem(SWITCH))).toHaveCount(0);
      // `finish` left the lamp off, and "Top left" used to turn it on. If it stays off, the
      // deleted switch no longer has any effect.
      await press(page, 'Top left');
      await press(page, 'Top left');
      expect(await app.isOn(LAMP)).toBe(false);
    }
  });
}
