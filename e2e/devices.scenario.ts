/*
 * Drives the app through `AppDriver` against simulated devices, which the page exposes as
 * `window.simulator`. A test opens a home, furnishes it first if it needs particular devices,
 * connects, and then acts on the pages as a user would. Results are checked on two sides: on the
 * screen, and in the simulator, by the messages it logged or the state its devices hold. Tests
 * about waiting install Playwright's clock before the app opens, so that long waits need not be
 * sat out.
 */
import { expect, type Page, test } from '@playwright/test';
import chunk from 'lodash/chunk';
import { isEnoceanSwitchType } from '@/catalogue/deviceTypes';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';
import { Finger, middleOf, tapTwiceUntil } from './Finger';

const LAMP = 'de.rozize.zen';
const BUTTONS = 'com.orvanta.wallswitch';
const DETECTOR = 'de.jung.sensor.motion.1m';
const { menu, ...actions } = testIds.device.actions;

/** One type of each kind. EnOcean switches appear when somebody teaches them in. */
const oneOfEachKind = new Map(
  [...vendorMap].flatMap(([type, { kind }]) => (isEnoceanSwitchType(type) ? [] : [[kind, type]])),
);

/**
 * Furnishes nothing, so `type` has to be a device that the home of project mode holds from the
 * start. The returned `choose` opens the menu anew for each item and needs the device page on the
 * screen.
 */
async function openDevice(page: Page, type: DeviceType, phone?: 'android' | 'ios') {
  const app = await AppDriver.open(page, { phone, mode: 'project' });
  await app.connect();
  await app.openDevice(type);
  const choose = async (item: string) => {
    await app.tap(menu.toggle);
    await app.tap(item);
  };
  return { app, choose };
}

/** What the phone has told the lamp of its light, from 0 to 1. */
const sentLightness = (page: Page) =>
  page.evaluate(() =>
    window
      .simulator!.log.messages.filter(({ name }) => name === 'LightLightnessSetUnacknowledged')
      .map(({ payload: [low = 0, high = 0] }) => (low + 256 * high) / 0xffff),
  );

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a lamp follows the finger, and the finger's last value is the last one it hears`, async ({
    page,
  }) => {
    const { app } = await openDevice(page, LAMP, phone);
    const thumb = page.getByTestId(testIds.controls.brightnessSlider);
    await expect(thumb).toBeEnabled();
    const button = page.getByRole('button', { name: 'Turn on or off' });
    // Waits until the page has come to rest.
    await button.tap({ trial: true });
    // The slider runs in a ring around this button, so the button's middle is the origin for the
    // angles below.
    const center = await middleOf(button);
    const finger = await Finger.over(page);
    await finger.down(await middleOf(thumb));
    // Angles are multiples of pi, counted anticlockwise from the right. 1.1 lies at the lower
    // left, about 127 pixels left of the middle and 41 below it; 0.5 lies 134 pixels straight
    // above it. The vertical part is subtracted because screen coordinates grow downwards.
    for (const angle of [1.1, 0.9, 0.7, 0.5]) {
      const [x, y] = [Math.cos(Math.PI * angle), Math.sin(Math.PI * angle)];
      await finger.moveTo({ x: center.x + 134 * x, y: center.y - 134 * y });
    }
    // The finger stops at the top and is lifted there, so the last message logged has to carry
    // that value. A payload that begins with 255 and 127 reads as 255 + 256 × 127 = 32767, which
    // is about 0.5; one decimal place of precision accepts a difference of less than 0.05.
    await finger.up();
    // Straight above the middle is half way round.
    await expect.poll(async () => (await sentLightness(page)).at(-1)).toBeCloseTo(0.5, 1);
    // The percentage may be plain text or the value of an input. `first` keeps the expectation
    // from failing if both are there.
    await expect(
      page.getByText('50%', { exact: true }).or(page.locator('input[value="50%"]')).first(),
    ).toBeVisible();
    // The drag alone has turned the lamp on, since the tap on the button was only a trial.
    await expect.poll(() => app.isOn(LAMP)).toBe(true);
  });

  test(`${phone}: a device gets another name, but none that is taken`, async ({ page }) => {
    const { app, choose } = await openDevice(page, LAMP, phone);
    await choose(menu.rename);
    const field = page.getByRole('textbox');
    const save = page.getByRole('button', { name: phone === 'ios' ? 'Next' : 'Save' });
    await expect(field).toHaveValue('Floor lamp');
    // A name that has not been changed can't be saved.
    await expect(save).toBeDisabled();
    // The space at the end doesn't make a taken name a new one: it is refused all the same.
    await field.fill('Ceiling light ');
    await expect(app.text(/already exists/)).toBeVisible();
    await expect(save).toBeDisabled();
    await field.fill('Reading lamp');
    await save.tap();
    await app.shows('DeviceScreen');
    await expect(app.text('Reading lamp').first()).toBeVisible();

    // This round is cancelled, so "Forgotten" must be gone when the field opens for the third time
    // with "Reading lamp".
    await choose(menu.rename);
    await field.fill('Forgotten');
    await app.tap(testIds.header.cancel);
    await app.shows('DeviceScreen');
    // On its side, an Android phone has the button at the top, too.
    await page.setViewportSize({ width: 740, height: 360 });
    await choose(menu.rename);
    await expect(field).toHaveValue('Reading lamp');
    await expect(save).toBeVisible();
  });
}

test('a name that is longer than people can type is changed, not cut off', async ({ page }) => {
  const app = await AppDriver.open(page, { mode: 'project' });
  await app.furnish([{ type: LAMP, names: ['Reading lamp behind the sofa'] }]);
  await app.connect();
  await app.openDevice(LAMP);
  await app.tap(menu.toggle);
  await app.tap(menu.rename);
  const field = page.getByRole('textbox');
  await field.press('End');
  // Typed key by key, because `fill` would replace the whole name. The name has 28 characters:
  // Backspace leaves 27, "e" makes it 28 again, and "s" is turned away because the name may not
  // grow beyond its old length.
  for (const key of ['Backspace', 'e', 's']) await field.press(key);
  await expect(field).toHaveValue('Reading lamp behind the sofe');
  await page.getByRole('button', { name: 'Save' }).tap();
  await expect(app.text('Reading lamp behind the sofe').first()).toBeVisible();
});

test('the brightness that a detector was set to is in sight, however long its name is', async ({ page }) => {
  const app = await AppDriver.open(page, { mode: 'project' });
  await app.furnish([DETECTOR]);
  await app.connect();
  await app.openDevice(DETECTOR);
  await app.text('Advanced settings').tap();
  await app.shows('JungSensorSettingsScreen');
  // This expectation doesn't scroll by itself, so the page must show the chosen entry on its own.
  // A ratio of 1 asks for the whole of it, not just an edge.
  await expect(page.getByRole('radio', { checked: true })).toBeInViewport({ ratio: 1 });
});

// The map holds one type for each kind, the last one listed, as later entries replace earlier
// ones. Groups of eight keep a single test short: 20 kinds would give parts of 8, 8 and 4.
for (const [part, types] of chunk([...oneOfEachKind.values()], 8).entries()) {
  test(`each kind of device opens its page, part ${part + 1}`, async ({ page }) => {
    const errors: string[] = [];
    // Attached before the app opens, so that errors during the start are caught too. They are
    // gathered and compared at the end, which lets a failure list them together.
    page.on('pageerror', (error) => errors.push(String(error)));
    const app = await AppDriver.open(page, { mode: 'project' });
    // Parts of a pad are listed with it.
    await app.furnish(['de.rozize.lighting.pad', ...types]);
    await app.connect();
    for (const type of types) {
      await app.openDevice(type);
      await expect(app.find(menu.toggle)).toBeVisible();
      await app.back();
    }
    expect(errors).toEqual([]);
  });
}

test('a lamp is deleted and can be added anew', async ({ page }) => {
  const { app, choose } = await openDevice(page, LAMP);
  await choose(menu.delete);
  await app.tap(actions.delete.confirm);
  await expect(app.text('Floor lamp has been deleted')).toBeVisible();
  await app.tap(testIds.button.finish);
  await app.shows('Root');
  // Seeing another device first proves that the list is there. Without this, a count of zero for
  // the lamp would also hold on an empty page.
  await expect(app.find(testIds.device.deviceItem(BUTTONS))).toBeVisible();
  await expect(app.find(testIds.device.deviceItem(LAMP))).toHaveCount(0);
  // Having no address shows that the lamp itself has left the network, and was not just struck off
  // the list.
  expect(await page.evaluate((type) => window.simulator!.device(type).address, LAMP)).toBeUndefined();
});

test('a sleeping switch is woken to be deleted, and stays if somebody thinks better of it', async ({
  page,
}) => {
  await page.clock.install();
  const { app, choose } = await openDevice(page, BUTTONS);
  await choose(menu.delete);
  await app.tap(actions.delete.confirm);
  await expect(app.text(/^Press and hold any button/)).toBeVisible();
  // Leaving the page calls the deletion off while the switch is still asleep.
  await app.back();
  await app.shows('DeviceScreen');
  // Whoever presses a button now wants to use it.
  await page.evaluate((type) => window.simulator!.device(type).wake(), BUTTONS);
  // A deletion that was still pending would go through now that the switch is awake. The ten
  // seconds give it time to show, since a count of zero would otherwise hold at once and prove
  // nothing.
  await page.clock.runFor(10_000);
  await expect(app.text(/has been deleted/)).toHaveCount(0);
  expect(await page.evaluate((type) => window.simulator!.device(type).address, BUTTONS)).toBeDefined();

  // It falls asleep again once nobody looks at its page.
  await app.back();
  await page.clock.runFor(40_000);
  await app.openDevice(BUTTONS);
  await choose(menu.delete);
  await app.tap(actions.delete.confirm);
  // Being asked to press a button again shows that the switch has gone back to sleep.
  await expect(app.text(/^Press and hold any button/)).toBeVisible();
  await page.evaluate((type) => window.simulator!.device(type).wake(), BUTTONS);
  await app.passTimeUntil(app.text('Door switch has been deleted'));
});

test('a lamp that has gone for good is forgotten', async ({ page }) => {
  await page.clock.install();
  const { app, choose } = await openDevice(page, 'de.rozize.esp.r1m');
  // An enabled slider means that the lamp has been reached. Only then is it cut off, so the test
  // is about a lamp that was lost later, not one that never answered.
  await expect(page.getByTestId(testIds.controls.brightnessSlider)).toBeEnabled();
  await page.evaluate(() => {
    window.simulator!.device('de.rozize.esp.r1m').reach = 'by nobody';
  });
  await choose(menu.delete);
  await app.tap(actions.delete.confirm);
  await expect(app.text(/is being deleted/)).toBeVisible();
  await app.back();
  // Unlike the deletion of a sleeping switch, this one outlives leaving the page, which offers to
  // go on with it until the lamp counts as unreachable.
  await expect(app.text('Continue')).toBeVisible();
  await app.passTimeUntil(app.text('Device unreachable'));
  await expect(app.text('Continue')).toBeHidden();
  // Forgetting works without the lamp, which therefore still believes it belongs to the home. That
  // is why the next page asks for a reset by hand.
  await app.tap(menu.forget);
  await expect(app.text(/Reset it by hand before you add it again/)).toBeVisible();
  await app.tap(actions.forget.confirm);
  await app.tap(testIds.button.finish);
  await app.shows('Root');
  await expect(app.find(testIds.device.deviceItem(LAMP))).toBeVisible();
  await expect(app.find(testIds.device.deviceItem('de.rozize.esp.r1m'))).toHaveCount(0);
});

test('devices that could have a blank page say what there is to do', async ({ page }) => {
  const app = await AppDriver.open(page, { mode: 'project' });
  const pages = [
    ['com.orvanta.24v.quendra.2wire', 'Add devices'],
    ['io.mirelo.ombrix.switch', "The app can't control this device."],
    ['de.rozize.leggera', 'Brightness'],
    ['de.jung.inset.curtain', 'Position'],
  ] as const;
  await app.furnish(pages.map(([type]) => type));
  await app.connect();
  for (const [type, text] of pages) {
    await app.openDevice(type);
    await expect(app.text(text)).toBeVisible();
    // The last page stays open, because the button tapped after the loop is on it.
    if (type !== 'de.jung.inset.curtain') await app.back();
  }
  await page.getByRole('button', { name: 'Turn on or off' }).tap();
  await expect.poll(() => app.isOn('de.jung.inset.curtain')).toBe(true);
});

test('the key on a socket switches the socket', async ({ page }) => {
  const { app } = await openDevice(page, 'com.orvanta.socket');
  // The socket whose page is open and the relay that holds the state are two devices, so the state
  // is asked of the relay.
  const relay = 'com.orvanta.socket.actuator';
  const key = page.getByRole('button', { name: 'Turn on or off' });
  for (const isOn of [true, false]) {
    await key.tap();
    // The patterns are anchored and heed upper case, so they match the state itself and not a
    // label such as "Turn on or off".
    await expect(app.text(isOn ? /^ON$/ : /^OFF$/)).toBeVisible();
    await expect.poll(() => app.isOn(relay)).toBe(isOn);
  }
});

test('a battery tells how it is once somebody has woken its device', async ({ page }) => {
  await page.clock.install();
  const { app, choose } = await openDevice(page, BUTTONS);
  for (const [isLow, answer] of [
    [true, 'The battery is low. Please replace it soon.'],
    [false, 'The battery is fine'],
  ] as const) {
    // The function runs in the page and can't see variables of the test, so the type and the value
    // are handed over as its argument.
    await page.evaluate(
      ([type, low]) => {
        window.simulator!.device(type).isBatteryLow = low;
      },
      [BUTTONS, isLow] as const,
    );
    await choose(menu.checkBattery);
    // Only the first round finds the switch asleep. In the second it is still awake from the press
    // before, and answers without being woken.
    if (isLow) {
      await expect(app.text(/^Press and hold any button/)).toBeVisible();
      await page.evaluate((type) => window.simulator!.device(type).wake(), BUTTONS);
    }
    await app.passTimeUntil(app.text(answer));
    await app.back();
    await app.shows('DeviceScreen');
  }
  // Without power the switch can't be woken, so the request to press a button stays until the hint
  // joins it. The hint must not come too early: after 15 seconds it is still absent.
  await app.power(BUTTONS, false);
  await choose(menu.checkBattery);
  await expect(app.text(/^Press and hold any button/)).toBeVisible();
  await page.clock.runFor(15_000);
  const hint = app.text(/^Make sure that the device has power/);
  await expect(hint).toHaveCount(0);
  await app.passTimeUntil(hint);
  // With Bluetooth off, the power of the device is no longer what keeps the answer away, so the
  // hint has to go.
  await page.evaluate(() => window.simulator!.phone.bluetooth.turn(false));
  await expect(hint).toHaveCount(0);
});

test('a lamp keeps what to do after a power outage, unless it refuses', async ({ page }) => {
  await page.clock.install();
  const { app, choose } = await openDevice(page, LAMP);
  await choose(menu.settings);
  await app.text('Behavior after power outage').tap();
  await app.shows('DevicePowerSettingsScreen');
  const option = (name: string) => app.find(testIds.settings.powerSettings.option).filter({ hasText: name });
  // Being checked is part of the search, so waiting for this locator to be visible waits for the
  // choice to take effect.
  const chosen = (name: string) => page.getByRole('radio', { name, checked: true });
  await expect(chosen('Last state')).toBeVisible();
  await option('Off').tap();
  await expect(chosen('Off')).toBeVisible();
  // The screen alone wouldn't prove that the lamp knows of the choice, so its own register is
  // read. "Off" is stored there as 0.
  expect(await app.registers(LAMP, 'power-up')).toContainEqual({ setting: 0 });

  await page.evaluate((type) => {
    // It has no way to say so, and is asked three times.
    window.simulator!.device(type).fail({ does: 'refuse', message: 'GenericOnPowerUpSet', times: 3 });
  }, LAMP);
  await option('Custom state').tap();
  const retry = app.find(testIds.dialog.option).last();
  await app.passTimeUntil(retry);
  // After the refusal the mark is on the last choice that the lamp accepted, not on the one just
  // tapped.
  await expect(chosen('Off')).toBeVisible();
  // The first attempt has used up the three refusals, so this one gets through.
  await retry.tap();
  await app.passTimeUntil(chosen('Custom state'));
});

test('a lift moves while a finger or a key holds its button, and for a screen reader from one press to the next', async ({
  page,
}) => {
  await page.clock.install();
  const app = await AppDriver.open(page, { mode: 'project' });
  await app.furnish(['com.orvanta.tvlift']);
  await app.connect();
  await app.openDevice('com.orvanta.tvlift');
  const up = page.getByRole('button', { name: 'Raise TV' });
  await up.tap({ trial: true });
  const commands = () =>
    page.evaluate(() =>
      window
        .simulator!.log.messages.filter(({ name }) => name === 'GenericOnOffSetUnacknowledged')
        .map(({ payload: [isOn] }) => isOn),
    );
  const finger = await Finger.over(page);
  const touch = async () => finger.down(await middleOf(up));
  // Without a pointer, as screen readers press.
  const click = () => up.evaluate((button: HTMLElement) => button.click());
  // The round with the Enter key needs the focus on this button.
  await up.focus();
  // Each pair starts the lift and ends the movement: by lifting the finger, releasing the key,
  // pressing a second time, sending the app to the background, or leaving the page. The last pair
  // has to stay last, because the button is gone after it.
  for (const [start, end] of [
    [touch, () => finger.up()],
    [() => page.keyboard.down('Enter'), () => page.keyboard.up('Enter')],
    [click, click],
    [touch, () => page.evaluate(() => window.simulator!.phone.appState.set('background'))],
    [click, () => app.back()],
  ] as const) {
    const before = (await commands()).length;
    await start();
    // One command would only prove the start. Two or more new ones show that commands are repeated
    // while the lift moves: with 6 logged before, the test waits for the eighth.
    await expect.poll(async () => (await commands()).length).toBeGreaterThan(before + 1);
    await end();
    // Both directions are told to stop, and nothing follows.
    await expect.poll(async () => (await commands()).slice(-2)).toEqual([0, 0]);
    // The number is taken after the stop has arrived. Two more seconds must not add to it.
    const { length } = await commands();
    await page.clock.runFor(2000);
    expect(await commands()).toHaveLength(length);
    // In the round that ends in the background the finger is still down and has to be lifted
    // before the next touch. In the others there may be nothing to lift, and the error is ignored.
    await finger.up().catch(() => {});
    await page.evaluate(() => window.simulator!.phone.appState.set('active'));
  }
});

test('a favourite colour stays marked, and a colour run starts, hurries and stops', async ({ page }) => {
  const light = 'com.generic.led.rgb';
  const app = await AppDriver.open(page, { mode: 'project' });
  await app.furnish([light]);
  await app.connect();
  await app.openDevice(light);
  await app.text('Color').first().tap();
  await app.shows('DeviceControlHSLScreen');
  const favorite = (color: string) => page.getByRole('radio', { name: color });
  for (const color of ['#00ff88', '#ff8800']) {
    // The filter picks the button that shows a colour code, as others may bear the same name.
    await page.getByRole('button', { name: 'Color', exact: true }).filter({ hasText: '#' }).tap();
    await page.getByRole('textbox').last().fill(color.slice(1));
    await page.keyboard.press('Enter');
    await page.getByRole('button', { name: 'Add color' }).first().tap();
    await expect(favorite(color)).toBeChecked();
  }
  // The second colour was added last and holds the mark. Choosing the first one has to move the
  // mark, not add another.
  await favorite('#00ff88').tap();
  await expect(favorite('#00ff88')).toBeChecked();
  await expect(favorite('#ff8800')).not.toBeChecked();
  await app.back();

  await app.text('Color run').tap();
  /** By transaction number: each command is sent several times. */
  const speeds = () =>
    page.evaluate(() => {
      const sent = window.simulator!.log.messages.filter(
        ({ name }) => name === 'GenericMoveSetUnacknowledged',
      );
      // Repeats share their transaction number and fall together into one entry, which keeps the
      // place of the first. The bytes 102 and 6 give 102 + 256 × 6 = 1638.
      return [
        ...new Map(
          sent.map(({ payload: [low = 0, high = 0, number] }) => [number, low + 256 * high]),
        ).values(),
      ];
    });
  await page.getByRole('button', { name: 'Start color run' }).tap();
  await app.text('Fast').tap();
  await page.getByRole('button', { name: 'Stop color run' }).tap();
  // One entry for each tap: the start, twice that speed for "Fast", and 0 to stop.
  await expect.poll(speeds).toEqual([1638, 3276, 0]);
});

test('the switch at the door lights the furnished room, and the list of devices shows it', async ({
  page,
}) => {
  const app = await AppDriver.open(page);
  await app.connect();
  // The list is opened before the switch is pressed, so its rows have to change while they are in
  // view.
  await app.tap(testIds.tabBar.devices);
  await page.evaluate(() => window.simulator!.device('com.orvanta.wallswitch').press());
  for (const type of [
    'de.rozize.zen',
    'de.rozize.esp.r1m',
    'com.orvanta.led.rgb.spot',
    'com.orvanta.socket.actuator',
  ]) {
    await expect(app.find(testIds.device.deviceItem(type))).toContainText('On');
  }
});

for (const phone of ['android', 'ios'] as const) {
  // The last of so many rows lies where the page has its button.
  for (const [type, count] of [
    [LAMP, 3],
    ['com.orvanta.socket.actuator', 2],
    ['com.orvanta.pushlock', 3],
  ] as const) {
    test(`${phone}: two taps in a hurry open the page of ${type}, and nothing else`, async ({ page }) => {
      await page.clock.install();
      const app = await AppDriver.open(page, { phone, mode: 'project' });
      await app.furnish(new Array(count).fill(type));
      await app.connect();
      await app.tap(testIds.tabBar.devices);
      const row = app.find(testIds.device.deviceItem(type)).last();
      // A state in the row shows that the device has been heard from before the hurried taps
      // begin.
      await expect(row).toContainText(/Off|Locked/);
      await tapTwiceUntil(row, () => app.reaches('DeviceScreen'));
      await app.tap(testIds.header.cancel);
      await app.shows('Root');
      // A second tap that fell through to the new page would have hit its button and turned a
      // device on.
      expect(await page.evaluate(() => window.simulator!.devices.some(({ isOn }) => isOn))).toBe(false);
    });
  }

  test(`${phone}: two taps in a hurry open the page of a switch, and leave what its buttons do`, async ({
    page,
  }) => {
    await page.clock.install();
    const app = await AppDriver.open(page, { phone, mode: 'project' });
    // Its row lies where the page has the first thing to choose.
    await app.furnish([LAMP, LAMP, LAMP, LAMP, { type: BUTTONS, switchesRoom: true }]);
    await app.connect();
    await app.tap(testIds.tabBar.devices);
    await tapTwiceUntil(app.find(testIds.device.deviceItem(BUTTONS)), () => app.reaches('DeviceScreen'));
    // A single step back must reach the root, so the second tap has opened no further page.
    await app.tap(testIds.header.cancel);
    await app.shows('Root');
  });
}

test('a lamp without power looks dark wherever it is shown, and lit again once it has power', async ({
  page,
}) => {
  await page.clock.install();
  const app = await AppDriver.open(page, { mode: 'project' });
  await app.furnish(['com.orvanta.led.white', { type: LAMP, names: ['Floor lamp'] }]);
  await app.connect();
  await app.tap(testIds.tabBar.devices);
  // Locators search anew at each use: this one finds the tile in the list first, and the switch on
  // the device page later. The filter leaves out the one on a page that is hidden at the time.
  const tile = page.getByRole('switch', { name: 'Floor lamp' }).filter({ visible: true });
  await tile.tap();
  await expect(tile).toBeChecked();
  // The lamp says so itself.
  await page.clock.runFor(3000);
  await app.power(LAMP, false);
  // The lamp can't answer this tap, and after a while it is shown as unreachable.
  await tile.tap();
  await app.passTimeUntil(app.text('Unreachable'));
  await expect(tile).not.toBeChecked();
  await app.openDevice(LAMP);
  const brightness = app.find(testIds.controls.brightnessSlider);
  await expect(tile).not.toBeChecked();
  await expect(brightness).toHaveAttribute('aria-valuenow', '0');

  await app.power(LAMP, true);
  // Nobody taps here: the lamp has to appear lit again by itself. The condition is in the locator
  // because that is what `passTimeUntil` waits for.
  await app.passTimeUntil(
    page.getByRole('switch', { name: 'Floor lamp', checked: true }).filter({ visible: true }),
  );
  await expect(brightness).toHaveAttribute('aria-valuenow', '100');
});

test('whose Bluetooth goes off while a lamp is deleted reads so at once, and is not sent to the lamp', async ({
  page,
}) => {
  await page.clock.install();
  const { app, choose } = await openDevice(page, LAMP);
  await choose(menu.delete);
  // Power is cut before the deletion is confirmed, so the lamp can't answer and the deletion is
  // still under way when Bluetooth goes off.
  await app.power(LAMP, false);
  await app.tap(actions.delete.confirm);
  await expect(app.text('Floor lamp is being deleted')).toBeVisible();
  await page.evaluate(() => window.simulator!.phone.bluetooth.turn(false));
  await expect(app.find('alert.noBluetooth')).toBeVisible();
  await app.passTimeUntil(app.find(testIds.button.retry));
  await expect(page.getByRole('heading', { name: 'Bluetooth off' })).toBeVisible();
  // With Bluetooth back, the page names the cause that remains: the lamp still has no power.
  await app.find('alert.noBluetooth').getByText('Turn on').tap();
  await expect(app.text('Device unreachable')).toBeVisible();
});

test('devices are asked when somebody comes back, not when a message of the phone lay over the app', async ({
  page,
}) => {
  await page.clock.install();
  const app = await AppDriver.open(page, { phone: 'ios', mode: 'user', reachesDevices: true });
  await app.passTimeUntil(app.find(testIds.group.control).first());
  // Lets the questions asked at the start come to an end, so that they aren't counted below.
  await page.clock.runFor(20_000);
  const asksAfter = async (state: 'inactive' | 'background') => {
    // The length of the log is read in the same call that changes the state, so no message can
    // slip in between. More messages five seconds later mean that devices were asked.
    const begin = await page.evaluate((name) => {
      const { phone, log } = window.simulator!;
      const { length } = log.messages;
      phone.appState.set(name);
      phone.appState.set('active');
      return length;
    }, state);
    await page.clock.runFor(5000);
    return page.evaluate((length) => window.simulator!.log.messages.length > length, begin);
  };
  // This comes first because questions after a return from the background could still be under way
  // and be counted here.
  expect(await asksAfter('inactive')).toBe(false);
  expect(await asksAfter('background')).toBe(true);
});
