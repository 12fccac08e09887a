import { expect, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';
import { Finger, middleOf } from './Finger';

const LAMP = 'de.rozize.zen';
const SWITCH = 'com.orvanta.wallswitch';
const REMOTE = 'com.orvanta.remote.v2';
const JUNG_SWITCH = 'de.jung.wallswitch.2button.mains';
const DETECTOR = 'de.jung.sensor.motion.1m';

test('a button is chosen on the picture of its switch, gets a room, and then switches that', async ({
  page,
}) => {
  const app = await AppDriver.open(page, { mode: 'project' });
  await app.connect();
  await app.openDevice(SWITCH);
  const button = (number: number) => page.getByRole('radio', { name: `Button ${number}` });
  await expect(button(1)).toBeChecked();
  await expect(app.text('Living room').first()).toBeVisible();
  await expect(app.text('Brighter or darker')).toBeVisible();

  await button(4).tap();
  await expect(button(4)).toBeChecked();
  await expect(button(1)).not.toBeChecked();
  await expect(app.text('Brighter or darker')).toBeHidden();

  await app.tap(testIds.device.target.select);
  await app.tap(testIds.device.target.room);
  await app.text('Living room').last().tap();
  await app.text(/^Done$/).tap();
  await app.shows('DeviceScreen');
  await expect(app.text('Not saved yet')).toBeVisible();
  await app.back();
  await app.shows('Root');
  await app.openDevice(SWITCH);
  await expect(app.text('Not saved yet')).toBeVisible();
  await app.tap(testIds.device.saveButton);
  await page.evaluate((type) => window.simulator!.device(type).wake(), SWITCH);
  await app.tap(testIds.button.finish);
  await app.shows('DeviceScreen');
  await expect(app.find(testIds.device.saveButton)).toBeHidden();
  expect(await app.isOn(LAMP)).toBe(false);
  await page.evaluate((type) => window.simulator!.device(type).press('Button 4'), SWITCH);
  await expect.poll(() => app.isOn(LAMP)).toBe(true);
});

test('what is chosen for a button and left without "Done" is forgotten', async ({ page }) => {
  const app = await AppDriver.open(page, { mode: 'project' });
  await app.connect();
  await app.openDevice(SWITCH);
  const done = page.getByRole('button', { name: 'Done' }).filter({ visible: true });
  const choose = async (gesture: RegExp, action: string) => {
    await app.text(gesture).tap();
    await app.shows('SwitchActionSelectionScreen');
    await app.text(action).tap();
  };
  await choose(/^Press$/, 'Turn off');
  await app.back();
  await app.shows('DeviceScreen');
  await expect(app.text('Not saved yet')).toBeHidden();
  await choose(/^Hold$/, 'Turn on');
  await done.tap();
  await expect(app.text('Not saved yet')).toBeVisible();
  await expect(app.text('Turn off')).toBeHidden();

  await page.getByRole('radio', { name: 'Button 4' }).tap();
  await app.tap(testIds.device.target.select);
  await app.tap(testIds.device.target.room);
  await app.text('Living room').last().tap();
  await expect(done).toBeEnabled();
  await app.back();
  await app.tap(testIds.device.target.room);
  await expect(done).toBeDisabled();
});

test('each channel of a remote has a page', async ({ page }) => {
  const app = await AppDriver.open(page, { mode: 'project' });
  // The remote sleeps: the phone reaches the network through the lamp.
  await app.furnish([LAMP, REMOTE]);
  await app.connect();
  await app.openDevice(REMOTE);
  await page.getByRole('tab', { name: '5' }).tap();
  await expect(page.getByRole('tab', { name: '5' })).toHaveAttribute('aria-selected', 'true');
  await app.text(/^Connect$/).tap();
  await app.shows('SensorAndRemoteTargetSelectionScreen');
});

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: the layouts of a switch are turned like pages, round and round`, async ({ page }) => {
    const app = await AppDriver.open(page, { mode: 'project', phone });
    await app.furnish([JUNG_SWITCH]);
    await app.connect();
    await app.openDevice(JUNG_SWITCH);
    await app.text('Change layout').tap();
    await app.shows('JungLayoutConfigurationScreen');
    const layout = page.getByRole('slider');
    await expect(layout).toHaveAccessibleName('Rocker + rocker');
    const finger = await Finger.over(page);
    for (const [distance, name] of [
      [-120, 'Rocker + 2 buttons'],
      [120, 'Rocker + rocker'],
      [120, '2 buttons + rocker'],
    ] as const) {
      // Waits until the page has come to rest.
      await layout.tap({ trial: true });
      const { x, y } = await middleOf(layout);
      await finger.down({ x, y });
      await finger.moveTo({ x: x + distance, y });
      await finger.up();
      await expect(layout).toHaveAccessibleName(name);
    }
  });

  test(`${phone}: settings that a detector refuses stay open until it has taken them`, async ({ page }) => {
    const app = await AppDriver.open(page, { mode: 'project', phone });
    await app.furnish([DETECTOR]);
    await app.connect();
    await app.openDevice(DETECTOR);
    await app.text('Advanced settings').tap();
    await app.shows('JungSensorSettingsScreen');
    await page.getByRole('switch', { name: 'Turn-off delay' }).tap();
    // Not typed key by key: the browser marks a field's number a moment after its focus, and may mark the first key.
    await page.getByRole('textbox', { name: 'Turn-off delay' }).fill('90');
    // Phones leave a field its focus when "Save" is pressed.
    await expect(page.getByRole('slider', { name: 'Turn-off delay' })).toHaveAttribute('aria-valuenow', '90');
    const refusal = await page.evaluateHandle(
      (type) => window.simulator!.device(type).fail({ does: 'refuse' }),
      DETECTOR,
    );
    await app.tap(testIds.device.saveButton);
    await expect(app.text('Device could not be configured')).toBeVisible();
    await app.shows('JungSensorSettingsScreen');

    await refusal.evaluate((mend) => mend());
    await app.text(/^Try again$/).tap();
    await app.shows('DeviceScreen');
    const runTime = async () => {
      const [settings] = await app.registers(DETECTOR, 'settings');
      return (settings as Record<number, number[]>)[0x6010];
    };
    await expect.poll(runTime).toEqual([90, 0]);
  });
}
