/*
 * Drives the app through the life of a group of lamps: made, saved while one lamp is dark,
 * retried, edited, deleted, and its members picked from a long list. composeGroup fills in both
 * screens and hands the final tap back to its caller; createGroup uses that to stop at a save that
 * hangs on the ceiling light, and several tests set out from there. The state lies in the page, in
 * the simulated phone and devices and in localStorage, so each step builds on those before it.
 * Power and permissions have to change before the text that depends on them is awaited.
 */
import { expect, type Page, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

type Phone = 'android' | 'ios';

/**
 * The order counts. The next line takes the first two by position, and composeGroup taps the first
 * three rows of the app's list, which expectToSwitch takes to be these three lamps.
 */
const LAMPS = ['de.rozize.zen', 'de.rozize.esp.r1m', 'com.orvanta.zentrio.eco.rgb.1c'] as const;
const [FLOOR_LAMP, CEILING_LIGHT] = LAMPS;
const { creation, actions } = testIds.group;

/** Chooses three lights and a name for a new group. Answers how it is saved. */
async function composeGroup(app: AppDriver, phone: Phone) {
  const { page } = app;
  await app.tap(testIds.tabBar.groups);
  await app.find(testIds.group.create).first().tap();
  // The same button leads to the name and later saves the group, so the returned function taps
  // `next` a second time. On iOS it sits in the header.
  const next = phone === 'ios' ? testIds.header.next : creation.next;
  // `exact` keeps a short name such as 'Add' from matching longer ones that contain it. The filter
  // drops buttons that are in the document but hidden, since an expectation on two matches would
  // fail.
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
  await expect(button('Next')).toBeDisabled();
  for (const index of [0, 1, 2]) await app.find(creation.device).nth(index).tap();
  await app.tap(next);
  await app.shows('GroupNamingScreen');
  // This name is taken, which has to block the save. The later fill replaces the whole text, so
  // the group is called just 'Evening'.
  await page.getByRole('textbox').filter({ visible: true }).fill('Living room');
  await expect(app.text('Name already exists')).toBeVisible();
  await expect(button(phone === 'ios' ? 'Add' : 'Create group')).toBeDisabled();
  await page.getByRole('textbox').filter({ visible: true }).fill('Evening');
  // Saving is left to the caller, who can change the home between the choice of lamps and the
  // save. createGroup cuts the power of a lamp there.
  return () => app.tap(next);
}

/** Creates a group of three lights; the one at the ceiling has no power. */
async function createGroup(page: Page, phone: Phone) {
  // The clock has to be replaced before the app loads; timers started earlier would run on real
  // time.
  await page.clock.install();
  const app = await AppDriver.open(page, { phone, mode: 'user' });
  await app.connect();
  const save = await composeGroup(app, phone);
  const choose = async (item: string) => {
    await app.tap(actions.menu.toggle);
    await app.tap(item);
  };
  // Cut only now: the lamp had to be connected and chosen first, and after the save it might
  // already have been told of the group.
  await app.power(CEILING_LIGHT, false);
  await save();
  await app.passTimeUntil(app.text('Devices unreachable'));
  // The pending step of the ceiling light is still listed while that of the floor lamp is gone, so
  // the save is stuck at one lamp and not at the start.
  await expect(app.text('Adding Ceiling light')).toBeVisible();
  await expect(app.text('Adding Floor lamp')).toBeHidden();
  return { app, choose };
}

/** One press on the group's page reaches all its lights. */
async function expectToSwitch(app: AppDriver) {
  await app.shows('GroupScreen');
  await app.tap(testIds.group.controls.toggle);
  // isOn is handed over without its object, and map also passes it an index and the array, so it
  // mustn't count on `this` from the call.
  const states = () => Promise.all(LAMPS.map(app.isOn));
  // Lamps may differ at first: [true, false, true] makes a set of two, and polling goes on until
  // all answer alike. Whether that is on or off doesn't matter, as the second press is measured
  // against it.
  await expect.poll(async () => new Set(await states()).size).toBe(1);
  const [wasOn] = await states();
  await app.tap(testIds.group.controls.toggle);
  await expect.poll(states).toEqual(LAMPS.map(() => !wasOn));
}

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a new group waits for a lamp without power, and then switches all three`, async ({
    page,
  }) => {
    const { app } = await createGroup(page, phone);
    // The test taps nothing after this; the return of power alone has to bring the save to its
    // end.
    await app.power(CEILING_LIGHT, true);
    await app.passTimeUntil(app.text('The group is ready to use'));
    await app.tap(testIds.button.finish);
    await expectToSwitch(app);
    await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).tap();
    await expect(app.find(testIds.group.listItem)).toContainText('Evening');
  });
}

test('a locked phone tells the lamp that has missed a group, and asks for no PIN', async ({ page }) => {
  const { app } = await createGroup(page, 'android');
  await app.text('Retry later').tap();
  await app.shows('GroupScreen');
  await app.back();
  await app.tap(testIds.header.settingsButton);
  await app.tap(testIds.network.lock.toggle);
  await app.tap(testIds.network.lock.activate);
  for (const title of ['Set PIN', 'Repeat PIN']) {
    // Both rounds use the same digits, so each waits for its title. Otherwise digits meant for the
    // repetition could land in the first entry.
    await app.text(title).waitFor();
    for (const digit of '1234') await page.getByRole('button', { name: digit, exact: true }).tap();
  }
  await app.shows('SettingsScreen');
  await app.back();
  await app.find(testIds.group.listItem).tap();
  await app.power(CEILING_LIGHT, true);
  await app.text('Try again').tap();
  // Nothing enters digits after 'Try again', so a question for the PIN would keep this text away
  // and fail the test.
  await app.passTimeUntil(app.text('The group has been saved'));
});

test('whose Bluetooth goes off while a group is saved reads so at once, and goes on with it', async ({
  page,
}) => {
  const { app } = await createGroup(page, 'android');
  await page.evaluate(() => window.simulator!.phone.bluetooth.turn(false));
  const heading = page.getByRole('heading', { name: 'Bluetooth off' });
  await expect(heading).toBeVisible();
  await expect(app.text('Devices unreachable')).toBeHidden();
  // Power returns while Bluetooth is still off, which leaves Bluetooth as the one thing the save
  // waits for.
  await app.power(CEILING_LIGHT, true);
  await app.find('alert.noBluetooth').getByText('Turn on').tap();
  await expect(heading).toBeHidden();
  await app.passTimeUntil(app.text('The group is ready to use'));
  await app.tap(testIds.button.finish);
  await expectToSwitch(app);
});

for (const [phone, problem, wayOut] of [
  ['android', 'Access to nearby devices missing', 'Allow'],
  ['ios', 'Bluetooth access missing', 'Settings'],
] as const) {
  test(`${phone}: who saves a group without access to Bluetooth reads so, and goes on with it`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone, mode: 'user' });
    await page.evaluate(() => {
      const { permissions, bluetooth } = window.simulator!.phone;
      // The refusal is in place before Bluetooth goes off and on, so whatever the app asks after
      // that change is already denied.
      permissions.answers.BLUETOOTH_SCAN = 'denied';
      bluetooth.turn(false);
      bluetooth.turn(true);
    });
    // Unlike createGroup, this test never calls connect itself: lamps can be chosen and named
    // before the app has access to them.
    const save = await composeGroup(app, phone);
    await save();
    const heading = page.getByRole('heading', { name: problem });
    await expect(heading).toBeVisible();
    await expect(app.text('Devices unreachable')).toBeHidden();
    await expect(app.text(wayOut)).toBeVisible();
    await page.evaluate(() => {
      const { permissions, appState } = window.simulator!.phone;
      // Permissions change before the app becomes active again, as when someone returns from the
      // system settings. In the other order the app could look too early and find the old refusal.
      permissions.answers.BLUETOOTH_SCAN = 'granted';
      for (const name of ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT'] as const) permissions.set(name, true);
      appState.set('background');
      appState.set('active');
    });
    await expect(heading).toBeHidden();
    await expect(app.text('The group is ready to use')).toBeVisible();
  });
}

test('a lamp that had no power joins its group after the app was started again', async ({ page }) => {
  const { app } = await createGroup(page, 'android');
  await app.text('Retry later').tap();
  await app.shows('GroupScreen');
  // A reload wipes what the app holds in memory, so the unfinished part of the group has to come
  // back from storage.
  await page.reload();
  await app.tap(testIds.tabBar.groups);
  await app.text('Evening').tap();
  await app.text('Try again').tap();
  await expect(app.text('Adding Ceiling light')).toBeVisible();
  await expect(app.text('Adding Floor lamp')).toBeHidden();
  await app.back();
  await expect(app.text(/^The group is still being saved/)).toBeVisible();
  await app.text('Continue').tap();
  await app.power(CEILING_LIGHT, true);
  // A resumed save ends with this text, whereas the first one that runs through says 'The group is
  // ready to use'.
  await app.passTimeUntil(app.text('The group has been saved'));
  await app.tap(testIds.button.finish);
  await expectToSwitch(app);
});

test('devices leave a group that is changed or deleted, even when they could not be reached at first', async ({
  page,
}) => {
  const { app, choose } = await createGroup(page, 'android');
  await app.power(CEILING_LIGHT, true);
  await app.passTimeUntil(app.text('The group is ready to use'));
  await app.tap(testIds.button.finish);
  // Kept for comparison: the address that the floor lamp loses by leaving is the one that belongs
  // to this group. With A and B before and only A after, it is B.
  const joined = await app.groups(FLOOR_LAMP);

  await choose(actions.menu.edit);
  // Nothing has been changed yet, so there is nothing to save.
  await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled();
  await app.find(creation.device).first().tap();
  await app.tap(actions.save.edit);
  await app.passTimeUntil(app.text('The group has been saved'));
  await app.tap(testIds.button.finish);
  const left = new Set(await app.groups(FLOOR_LAMP));
  const ofGroup = joined.filter((address) => !left.has(address));
  // Without this check ofGroup[0] could be undefined, and the last loop would pass without having
  // looked for any address.
  expect(ofGroup.length).toBeGreaterThan(0);
  expect(await app.groups(CEILING_LIGHT)).toContain(ofGroup[0]);

  await app.power(CEILING_LIGHT, false);
  await choose(actions.menu.delete);
  await app.text('Delete').last().tap();
  await app.passTimeUntil(app.text('Devices unreachable'));
  await app.text('Retry later').tap();
  // The group stays for as long as the dark lamp hasn't been told to leave it. Its list item is
  // expected to vanish only after the retry.
  await app.shows('GroupScreen');
  await app.power(CEILING_LIGHT, true);
  await app.text('Try again').tap();
  await app.passTimeUntil(app.text('The group has been deleted'));
  await app.tap(testIds.button.finish);
  await app.shows('Root');
  await expect(app.find(testIds.group.listItem)).toHaveCount(0);
  for (const lamp of LAMPS) expect(await app.groups(lamp)).not.toContain(ofGroup[0]);
});

test('a device that can take no further group can leave the one that it is in', async ({ page }) => {
  const { app, choose } = await createGroup(page, 'android');
  await app.text('Retry later').tap();
  await app.shows('GroupScreen');
  // Within reach, they would be told to forget groups that the home doesn't have.
  for (const device of [...LAMPS, 'com.orvanta.socket.actuator'] as const) await app.power(device, false);
  await page.evaluate(() => {
    // Makes fourteen quoted addresses, "D010" to "D023", joined by commas and ready to be put into
    // JSON text.
    const others = Array.from({ length: 14 }, (_, index) => `"D0${index + 10}"`).join();
    for (const [key, text] of Object.entries<string>(localStorage)) {
      if (key.startsWith('kvo-mesh-db')) {
        // The lookahead wants a quote after the bracket, so only lists with an entry are filled:
        // ["C001"] becomes ["D010",…,"D023","C001"]. In an empty list the trailing comma would
        // break the JSON.
        localStorage[key] = text.replaceAll(/"subscribe":\[(?=")/g, `"subscribe":[${others},`);
      }
    }
  });
  // The app has to read the altered text from storage; without a reload it could go on with what
  // it has in memory.
  await page.reload();
  await app.tap(testIds.tabBar.groups);
  await app.text('Evening').tap();
  await choose(actions.menu.edit);
  await expect(app.text('Group limit reached')).toHaveCount(4);
  const box = (device: string) => page.getByRole('checkbox', { name: device }).filter({ visible: true });
  await expect(box('Floor lamp')).toBeChecked();
  await expect(box('Fairy lights')).toHaveCount(0);
  // A full device offers no checkbox, and `force` skips Playwright's wait for an element that can
  // be used. The tap must have no effect, so Save stays disabled.
  await app.text('Fairy lights').tap({ force: true });
  await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled();
  await box('Floor lamp').tap();
  await expect(box('Floor lamp')).not.toBeChecked();
  await expect(page.getByRole('button', { name: 'Save' })).toBeEnabled();
});

test('a home of many devices is searched for members without drawing them all', async ({ page }) => {
  const app = await AppDriver.open(page, { mode: 'user' });
  await app.furnish(Array.from({ length: 150 }, () => FLOOR_LAMP));
  await app.connect();
  await app.tap(testIds.tabBar.groups);
  await app.find(testIds.group.create).first().tap();
  const list = app.find(testIds.group.addDevice.deviceSelectionContainer);
  const rows = app.find(creation.device);
  await expect(rows.first()).toBeVisible();
  // Of more than 150 devices, fewer than 40 rows may be in the document at once. The same limit is
  // checked again at the end of the list, where rows scrolled past must have gone.
  expect(await rows.count()).toBeLessThan(40);
  await expect
    .poll(async () => {
      // Each round scrolls on and answers how many pixels remain below: 9000 high, 8400 scrolled
      // and 600 visible leaves 0. Less than 2 is enough, because scroll positions can be
      // fractions.
      await list.evaluate((element) => element.scrollBy(0, 3000));
      return list.evaluate((element) => element.scrollHeight - element.scrollTop - element.clientHeight);
    })
    .toBeLessThan(2);
  await rows.last().tap();
  await expect(rows.last().getByRole('checkbox').or(rows.last())).toBeChecked();
  expect(await rows.count()).toBeLessThan(40);
});
