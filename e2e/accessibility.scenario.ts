import { expect, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';
import { findFaults } from './findFaults';

const { device, header, network, onboarding, tabBar } = testIds;
const LAMP = 'de.rozize.zen';
const SWITCH = 'com.orvanta.wallswitch';
const REMOTE = 'com.orvanta.remote';

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a screen reader names every button, and switches a lamp beside the row that opens it`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone, mode: 'project', reachesDevices: true });
    for (const tab of [tabBar.project, tabBar.groups, tabBar.scenes, tabBar.devices]) {
      await app.tap(tab);
      expect(await findFaults(page)).toEqual([]);
    }
    const row = page.getByRole('button', { name: /^Floor lamp/ });
    const light = page.getByRole('switch', { name: 'Floor lamp' });
    await expect(light).not.toBeChecked();
    await light.press('Enter');
    await expect(light).toBeChecked();
    expect(await app.isOn(LAMP)).toBe(true);

    await row.press('Enter');
    await app.shows('DeviceScreen');
    await expect(app.find(device.actions.menu.toggle)).toBeVisible();
    expect(await findFaults(page)).toEqual([]);
    const ring = page.getByRole('slider', { name: 'Brightness' });
    await expect(ring).toHaveAttribute('aria-valuetext', '100%');
    await ring.press('ArrowDown');
    await expect(ring).toHaveAttribute('aria-valuetext', '95%');
    await page.getByRole('button', { name: 'Turn on or off' }).press('Enter');
    await expect.poll(() => app.isOn(LAMP)).toBe(false);
    await page.getByRole('button', { name: 'Back' }).press('Enter');
    await expect(row).toBeFocused();
  });

  test(`${phone}: a preset is tried and chosen side by side, and the gesture that got it is both too`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone, mode: 'project' });
    await app.connect();
    await app.openDevice(SWITCH);
    await page.getByRole('button', { name: /^Press/ }).press('Enter');
    await app.shows('SwitchActionSelectionScreen');
    expect(await findFaults(page)).toEqual([]);
    const preset = page.getByRole('radio', { name: 'Bright', exact: true });
    await preset.press('Enter');
    await expect(preset).toBeChecked();
    await app.text(/^Done$/).tap();

    await app.shows('DeviceScreen');
    expect(await findFaults(page)).toEqual([]);
    await page.getByRole('button', { name: 'Activate Bright' }).press('Enter');
    await expect.poll(() => app.isOn(LAMP)).toBe(true);
    await page.getByRole('button', { name: /^Press/ }).press('Enter');
    await app.shows('SwitchActionSelectionScreen');
    await expect(preset).toBeChecked();
  });

  test(`${phone}: the ways to a network say what they are, and keep people from the page behind until they close`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone, home: 'new' });
    for (let press = 0; press < 2; press++) await app.tap(onboarding.next);
    const start = page.getByRole('button', { name: 'Start', exact: true });
    const sheet = page.getByRole('dialog', { name: 'Add network' });
    await start.press('Enter');
    await expect(sheet).toBeFocused();
    expect(await page.evaluate(() => window.simulator!.phone.announcements)).toContain('Add network');
    await start.focus();
    await expect(sheet).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(sheet).toBeHidden();
    await expect(start).toBeFocused();
  });
}

test('on the page of a remote, too, a screen reader names what shows that the phone is connecting', async ({
  page,
}) => {
  const app = await AppDriver.open(page, { mode: 'project' });
  await app.furnish([REMOTE, LAMP]);
  await app.connect();
  await app.power(LAMP, false);
  await app.tap(tabBar.devices);
  await app.tap(device.deviceItem(REMOTE));
  await app.reaches('DeviceScreen');
  await expect(page.getByRole('progressbar', { name: 'Remote 1', exact: true })).toBeVisible();
});

test('a closed sheet stays out of reach of the keyboard when a dialog above it has closed', async ({
  page,
}) => {
  const app = await AppDriver.open(page);
  await app.tap(header.settingsButton);
  await app.tap(network.disconnect);
  const isReached = () =>
    page.getByTestId(network.create.option).evaluate((option: HTMLElement) => {
      option.focus();
      return option === document.activeElement;
    });
  await app.tap(network.network('Home'));
  await app.find(network.forget).press('Escape');
  await expect(app.find(network.forget)).toBeHidden();
  expect(await isReached()).toBe(false);
  await app.tap(network.addButton);
  await expect.poll(isReached).toBe(true);
});

test('the keyboard reaches all rows of a long list one after another', async ({ page }) => {
  const app = await AppDriver.open(page, { mode: 'project' });
  await app.furnish(Array.from({ length: 30 }, () => LAMP));
  await page.reload();
  await app.tap(tabBar.devices);
  const lamp = (number: number) => page.getByRole('button', { name: `Zen ${number} Off`, exact: true });
  await lamp(1).focus();
  for (let number = 2; number <= 30; number++) {
    await page.keyboard.press('Tab');
    await expect(lamp(number)).toBeFocused();
  }
});
