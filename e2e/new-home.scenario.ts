/*
 * Follows a new home from its first screen to a group and a scene that survive a restart, and
 * checks what an empty home shows on a small phone. The long test builds each step on the one
 * before: the network comes first, then two lamps, a group of both and a scene made from the
 * group. It compares what the simulated lamps put out, not just what the app says about them.
 * Searches and provisioning take their time from the installed clock, which passTimeUntil and
 * runFor move on.
 */
import { expect, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';
import { Finger } from './Finger';

const { button, deviceScanner, group, home, network, onboarding, provision, scene, tabBar } = testIds;

/** One that is dimmed, and one that has colours too. */
const LAMPS = ['com.orvanta.tirsa.mw', 'com.orvanta.zentrio.eco.rgb.1c'] as const;

test('new lamps in a new home become a group with a scene, and all of it outlives a restart', async ({
  page,
}) => {
  // Triples the timeout, as this one test goes the whole way from an empty home to a restart.
  test.slow();
  await page.clock.install();
  const app = await AppDriver.open(page, { home: 'new', reachesDevices: true });
  const textbox = page.getByRole('textbox').filter({ visible: true });
  // Reads the first output of both lamps in the order of LAMPS: index 0 is the one that is only
  // dimmed, index 1 the one with colours.
  const outputs = () =>
    page.evaluate((types) => types.map((type) => window.simulator!.device(type).outputs[0]!), LAMPS);

  for (let press = 0; press < 3; press++) await app.tap(onboarding.next);
  await app.tap(network.create.option);
  await textbox.fill('Villa');
  await app.text('Next').last().tap();
  for (const room of ['Living room', 'Kitchen']) await app.text(room).tap();
  await app.text('Create network').tap();
  await app.text('Finish').tap();

  await app.tap(tabBar.devices);
  for (const lamp of LAMPS) {
    await app.find(home.add).first().tap();
    // The second search waits until Android allows it.
    await app.passTimeUntil(app.find(deviceScanner.itemType(lamp)));
    await app.tap(deviceScanner.itemType(lamp));
    await app.tap(provision.start);
    await app.shows('ProvisioningRoomSelectionScreen');
    await app.tap(provision.start);
    await app.passTimeUntil(app.find(button.finish));
    await app.tap(button.finish);
    await app.shows('DeviceScreen');
    await app.back();
  }

  await app.tap(tabBar.groups);
  await app.find(group.create).first().tap();
  for (const index of [0, 1]) await app.find(group.creation.device).nth(index).tap();
  await app.tap(group.creation.next);
  await textbox.fill('Evening');
  await app.tap(group.creation.next);
  await app.tap(button.finish);
  await app.shows('GroupScreen');

  const finger = await Finger.over(page);
  await finger.drag(app.find(group.controls.brightness), -60, -120);
  await app.text(/^Color$/).tap();
  await app.find(group.controls.color).tap({ position: { x: 60, y: 160 } });
  // The colour reaches the lamp some time after the tap, hence the poll. Only the lamp at index 1
  // can show it.
  await expect.poll(async () => (await outputs())[1]!.saturation).toBeGreaterThan(0x4000);
  await app.back();

  await app.tap(group.actions.menu.toggle);
  await app.tap(group.actions.menu.scene);
  await app.tap(scene.creation.save);
  await textbox.fill('Reading');
  await app.tap(scene.creation.next);
  await app.tap(button.finish);
  await app.shows('SceneScreen');
  // These outputs are the measure for the rest of the test: both recalls of the scene and the
  // power cut have to end with exactly them. Equal lightness means that the group's brightness
  // went to both lamps alike.
  const [dimmed, coloured] = await outputs();
  expect(dimmed!.lightness).toBe(coloured!.lightness);
  expect(dimmed!.lightness).toBeLessThan(0xf000);

  await app.back();
  await app.tap(tabBar.groups);
  const areOn = async () => (await outputs()).map(({ isOn }) => isOn);
  // The first visit ends with app.connect, and the second goes through the same steps with what
  // the app has kept.
  for (const visit of ['first', 'second']) {
    // After a restart, the lamps tell what they do.
    await expect(app.find(group.listItem)).toContainText('On', { timeout: 10_000 });
    await app.find(group.listItem).getByText('Evening').tap();
    await app.tap(group.controls.toggle);
    // The lamps are off before the scene is recalled, so they have to change to reach the saved
    // outputs again.
    await expect.poll(areOn).toEqual([false, false]);
    await app.back();
    await app.tap(tabBar.scenes);
    await app.find(scene.listItem).getByText('Reading').tap();
    await app.tap(scene.actions.recall);
    await expect.poll(outputs).toEqual([dimmed, coloured]);
    await app.back();
    if (visit === 'second') break;
    await app.connect();
    await expect(app.text(/ 2 rooms$/)).toBeVisible();
    await app.tap(tabBar.groups);
  }

  // Both lamps lose their power before either gets it back, so the outputs must come from what the
  // lamps remember.
  for (const isOn of [false, true]) for (const lamp of LAMPS) await app.power(lamp, isOn);
  expect(await outputs()).toEqual([dimmed, coloured]);
});

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: small phones show what to press in an empty home, and after a search that found nothing`, async ({
    page,
  }) => {
    await page.setViewportSize({ width: 360, height: 640 });
    await page.clock.install();
    const app = await AppDriver.open(page, { phone, mode: 'project', reachesDevices: true });
    await app.furnish([]);
    await page.reload();
    const add = (await app.find(home.add).boundingBox())!;
    const tabs = (await app.find(tabBar.project).boundingBox())!;
    // The button may touch the tab bar but not reach under it. With y 500 and a height of 60, the
    // bar has to begin at 560 or lower.
    expect(add.y + add.height).toBeLessThanOrEqual(tabs.y);

    await app.tap(home.add);
    await app.shows('DeviceScannerScreen');
    // Skips a minute of page time, in which the search finds nothing.
    await page.clock.runFor(60_000);
    const again = app.text('Search again');
    await app.passTimeUntil(again);
    await expect(again).toBeInViewport({ ratio: 1 });
  });
}
