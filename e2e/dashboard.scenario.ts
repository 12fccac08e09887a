/*
 * Drives the app's home, from its dashboard to its lists of devices, groups, scenes and schedules,
 * against simulated devices and a simulated phone. What a press did is checked twice over where it
 * matters: on the screen, and in the lamp or the log of mesh messages. Some tests prepare their
 * home by editing the network that the app keeps in local storage, others replace the radio's
 * connect function to hold the phone in the middle of connecting. Layout tests measure boxes and
 * scroll heights instead. Many steps wait by polling, because commands, reloads and page changes
 * take time.
 */
import { expect, type Page, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';
import { tapTwiceUntil } from './Finger';

const { device, group, header, home, scene, schedule, tabBar } = testIds;
const LAMP = 'de.rozize.zen';
const WALL_SWITCH = 'com.orvanta.wallswitch';

/** The home has a lamp of each name, and all of them are on its dashboard. */
async function makeFavourites(app: AppDriver, names: readonly string[]) {
  // The lamps share one type, so only their names tell them apart, here and on the tiles.
  await app.furnish(names.map((name) => ({ type: LAMP, names: [name] })));
  await app.connect();
  await app.tap(header.favoritesButton);
  for (const name of names) await app.text(name).tap();
  await app.text(/^Done$/).tap();
  await app.shows('Root');
}

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: one press on the dashboard switches a room by one command`, async ({ page }) => {
    const app = await AppDriver.open(page, { phone, mode: 'user', reachesDevices: true });
    /** By its transaction number: each one is sent several times, since any message can get lost. */
    const onOffCommands = () =>
      page.evaluate(() => {
        // The second byte of the payload is the transaction number, and the map keeps one entry
        // for each number. Three copies of number 7 sent to 0xC005 thus become a single true. The
        // value says whether the destination is 0xC000 or above, where the group addresses of
        // Bluetooth mesh lie.
        const sent = window.simulator!.log.messages.filter(
          ({ source, name }) => source > 0x7eff && name?.startsWith('GenericOnOffSet'),
        );
        return [
          ...new Map(sent.map(({ destination, payload }) => [payload[1], destination >= 0xc000])).values(),
        ];
      });
    await app.tap(group.control);
    await expect.poll(() => app.isOn(LAMP)).toBe(true);
    // One entry means one command, and true means that it went to a group. A command for each lamp
    // would give a longer list or a false.
    expect(await onOffCommands()).toEqual([true]);

    await app.tap(header.favoritesButton);
    await app.text('Floor lamp').tap();
    await app.text(/^Done$/).tap();
    await expect(app.text(/^On • 100%$/)).toBeVisible();
    // The state has to come back after a reload too, without a press that would make the lamp
    // report it.
    await page.reload();
    await expect(app.text(/^On • 100%$/)).toBeVisible();

    await app.tap(group.control);
    await expect.poll(() => app.isOn(LAMP)).toBe(false);
    await expect(app.text(/^Off$/)).toBeVisible();
    // This press happens at the wall, outside the app, so the dashboard has to learn of it from
    // the mesh.
    await page.evaluate((key) => window.simulator!.device(key).press('Button 1'), WALL_SWITCH);
    await expect.poll(() => app.isOn(LAMP)).toBe(true);
    await expect(app.text(/^On • 100%$/)).toBeVisible();
    // Somebody who sees light and presses the room wants it dark.
    await app.tap(group.control);
    await expect.poll(() => app.isOn(LAMP)).toBe(false);
  });
}

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a home that fits its page stands still, with nothing drawn behind the tab bar`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone });
    await app.connect();
    /** How far the page can be scrolled, and whether something raises the colours behind the bar. */
    const ground = () =>
      page.evaluate(() => {
        // Only what can be seen on the root page counts; parts inside an aria-hidden branch are
        // left out, or their scroll areas and filters would distort the result.
        const parts = [...document.querySelectorAll('[data-testid="page.Root"] *')].filter(
          (part) => part.checkVisibility() && !part.closest('[aria-hidden=true]'),
        );
        // The height of the content less the height of its window is the way left to scroll, 0
        // when the content fits. Without any scroll area Math.max would give -Infinity, and the
        // comparison with 0 would fail.
        const ways = parts
          .filter((part) => getComputedStyle(part).overflowY === 'auto')
          .map(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight);
        const filters = parts.map((part) => getComputedStyle(part).backdropFilter);
        // A filter of saturate(1) changes nothing and doesn't count as raised, while saturate(1.8)
        // does: the pattern rejects just a 1 that is followed at once by the bracket.
        return {
          way: Math.max(...ways),
          isRaised: filters.some((filter) => /saturate\((?!1\))/.test(filter)),
        };
      });
    await expect.poll(ground).toEqual({ way: 0, isRaised: false });
    // A window of 400 points is too low for the home, so there is something to scroll and, on iOS,
    // something to draw behind the bar.
    await page.setViewportSize({ width: 390, height: 400 });
    await expect.poll(ground).toEqual({ way: expect.any(Number), isRaised: phone === 'ios' });
    // The match above takes any number, 0 included, so it needs this check beside it.
    expect((await ground()).way).toBeGreaterThan(0);
  });

  test(`${phone}: the last device can be scrolled free of what floats above the tab bar`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone });
    // Twelve lamps make the list longer than the page, and the wall switch is the row looked for
    // at its end.
    await app.furnish([...Array<typeof LAMP>(12).fill(LAMP), WALL_SWITCH]);
    await app.connect();
    await app.tap(tabBar.devices);
    // A wheel event goes to what lies under the pointer, so the pointer has to be over the list
    // first.
    await page.mouse.move(200, 400);
    const last = app.find(device.deviceItem(WALL_SWITCH));
    await expect(async () => {
      await page.mouse.wheel(0, 5000);
      const { y, height } = (await last.boundingBox())!;
      // On iOS the tab bar itself is the lower limit, on Android the add button that floats above
      // it.
      const floor = phone === 'ios' ? app.find(tabBar.devices) : app.find(home.add);
      // The gap between the lower edge of the row and the upper edge of the limit. With the limit
      // at 700 and a row of 72 at 600 it is 28, which passes; a negative gap means that the row is
      // covered, and 48 or more that too much empty space follows it.
      const room = (await floor.boundingBox())!.y - y - height;
      expect(room).toBeGreaterThan(8);
      expect(room).toBeLessThan(48);
    }).toPass();
  });
}

test('a favourite whose name takes two lines is as high as the one beside it, and so are their tiles', async ({
  page,
}) => {
  const names = ['Lamp behind the green sofa', 'Desk'];
  const app = await AppDriver.open(page, { mode: 'user' });
  await makeFavourites(app, names);
  const tiles = names.map((name) => page.getByRole('switch', { name }).filter({ visible: true }));
  const boxes = await Promise.all(tiles.map((tile) => tile.boundingBox()));
  // More than 60 shows that the long name really made its tile taller. If both names took one
  // line, equal heights would prove nothing.
  expect(boxes[0]!.height).toBeGreaterThan(60);
  expect(boxes[1]).toMatchObject({ y: boxes[0]!.y, height: boxes[0]!.height });
  await app.text('Desk').tap();
  await app.shows('DeviceScreen');
  // A locator searches anew at each use, so this one now finds the visible switch called Desk on
  // the device screen, which has to be a square of 56.
  expect(await tiles[1]!.boundingBox()).toMatchObject({ width: 56, height: 56 });
});

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: favourites whose names begin alike can be told apart on a narrow phone`, async ({
    page,
  }) => {
    await page.setViewportSize({ width: 360, height: 740 });
    const names = ['Living room ceiling left', 'Living room ceiling right'];
    const app = await AppDriver.open(page, { phone, mode: 'user' });
    await makeFavourites(app, names);
    for (const name of names) {
      // Text that is cut off still counts in scrollHeight but not in clientHeight. A few points
      // are rounding or overhang; a whole lost line would be far more, and it would take the words
      // "left" and "right" with it.
      const hidden = await app.text(name).evaluate((text) => text.scrollHeight - text.clientHeight);
      expect(hidden).toBeLessThan(4);
    }
  });
}

test('the label of the last step of an installation stands in the middle of its button', async ({ page }) => {
  const app = await AppDriver.open(page);
  await app.shows('Root');
  const label = (await app.text('Finish installation').boundingBox())!;
  const button = (await page.getByRole('button', { name: 'Finish installation' }).boundingBox())!;
  expect(button.height).toBe(56);
  // With 0 digits, the two middles may differ by less than half a point.
  expect(label.y + label.height / 2).toBeCloseTo(button.y + button.height / 2, 0);
});

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: who ends an installation with two taps in a hurry is still asked how`, async ({ page }) => {
    // The clock is replaced before the app loads, so that the app's timers run on it from the
    // beginning.
    await page.clock.install();
    const app = await AppDriver.open(page, { phone });
    await tapTwiceUntil(app.text('Finish installation'), () => app.reaches('NetworkProjectExportScreen'));
    // The second tap must not have answered the question by itself: the choice is still open here,
    // and only this tap leaves the network.
    await app.text(/^Leave network$/).tap();
    await app.shows('NetworkManagerScreen');
  });
}

test('a scene on the dashboard comes on when it is opened, and claims no light without a connection', async ({
  page,
}) => {
  const app = await AppDriver.open(page, { mode: 'user' });
  // Makes the first stored scene a favourite called Dinner by rewriting the saved network. Its key
  // is searched by prefix, because the rest of it differs from home to home.
  await page.evaluate(() => {
    const record = Object.keys(localStorage).find((key) => key.startsWith('kvo-mesh-db\\network.'))!;
    const network = JSON.parse(localStorage[record]!);
    // The lamps hold the presets from the start.
    Object.assign(network.kvo_scenes[0], { kind: 'scene', name: 'Dinner', isFavorite: true });
    localStorage[record] = JSON.stringify(network);
  });
  await app.connect();
  const bluetooth = (isOn: boolean) =>
    page.evaluate((on) => window.simulator!.phone.bluetooth.turn(on), isOn);
  const openScene = async () => {
    await app.text('Dinner').tap();
    await app.shows('SceneScreen');
    await app.back();
    await app.shows('Root');
  };
  await bluetooth(false);
  await expect(app.text('Bluetooth off')).toBeVisible();
  await openScene();
  await app.tap(header.favoritesButton);
  await expect(app.text('Floor lamp')).toBeVisible();
  // The scene was opened without Bluetooth, so no lamp can have received it, and no row may say
  // that its light is on.
  await expect(app.text(/^On/)).toHaveCount(0);
  await app.back();

  await bluetooth(true);
  // The control is enabled again once the phone can send. Opening the scene before that would test
  // the disconnected case a second time.
  await expect(app.find(group.control).first()).toBeEnabled();
  await openScene();
  await expect.poll(() => app.isOn(LAMP)).toBe(true);
});

/** Beside the room, the home has favourite devices, a group of the same lamps, a scene and a schedule. */
const addEvenings = (page: Page) =>
  page.evaluate(() => {
    const record = Object.keys(localStorage).find((key) => key.startsWith('kvo-mesh-db\\network.'))!;
    const network = JSON.parse(localStorage[record]!);
    // The first scene gets the name; the second lends its number to the schedule below.
    const [scene, { sceneNumber }] = network.kvo_scenes;
    const room = network.kvo_groups.at(-1);
    Object.assign(scene, { kind: 'scene', name: 'Dinner' });
    // The copy keeps the fields of the room, its lamps included, and differs in id, type and name.
    // Both entries therefore act on the same devices.
    network.kvo_groups.push({
      ...room,
      id: crypto.randomUUID().toUpperCase(),
      type: 'group',
      name: 'Evening',
    });
    const id = () => crypto.randomUUID().toUpperCase();
    // In a mesh scheduler entry, year 100 and day 0 stand for any year and any day. 4095 sets all
    // twelve month bits and 127 all seven weekday bits, so the entry applies daily at 20:00.
    const time = { year: 100, month: 4095, day: 0, hour: 20, minute: 0, second: 0, dayOfWeek: 127 };
    const transitionTime = { resolution: 0, steps: 0 };
    // Action 2 recalls a scene, which is why the entry needs a scene number.
    const scheduleRegister = { ...time, action: 2, transitionTime, sceneNumber };
    const target = { sceneNumber, start: { id: id(), scheduleRegister } };
    network.kvo_schedules.push({ id: id(), name: 'Every evening', state: 'active', target });
    localStorage[record] = JSON.stringify(network);
    // The replacement works on the raw text and relies on JSON without spaces, as JSON.stringify
    // writes it.
    for (const key of Object.keys(localStorage).filter((name) => name.startsWith('kvo-mesh-db\\node.')))
      localStorage[key] = localStorage[key]!.replaceAll('"isFavorite":false', '"isFavorite":true');
  });

/** The phone connects anew, and gets no further until something is "near": real ones need seconds. */
async function connectSlowly(app: AppDriver) {
  await app.page.evaluate(() => {
    const { radio, phone } = window.simulator!;
    // The original is bound to the radio before it is replaced, otherwise it would lose its
    // receiver when called later.
    const connect = radio.connect.bind(radio);
    // The promise stays fulfilled after the first event, so connections requested later go through
    // without another one.
    const isNear = new Promise<void>((resolve) => addEventListener('near', () => resolve()));
    radio.connect = (...request) => isNear.then(() => connect(...request));
    // Bluetooth goes off and on only after connect is replaced, because this is what makes the app
    // connect again and run into the delay.
    phone.bluetooth.turn(false);
    phone.bluetooth.turn(true);
  });
  // Callers press right after this, so the state they need has to be on the screen already.
  await expect(app.text(/^Connecting to/)).toBeVisible();
}

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: while the phone still connects, a press on what switches something opens nothing`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone, mode: 'user' });
    await addEvenings(page);
    await app.connect();
    await connectSlowly(app);
    for (const [tab, row, control] of [
      [tabBar.dashboard, group.listItem, group.control],
      [tabBar.dashboard, group.listItem, home.itemIcon],
      [tabBar.groups, group.listItem, group.control],
      [tabBar.scenes, scene.listItem, scene.control],
      [tabBar.schedules, schedule.listItem, schedule.actions.toggle],
    ] as const) {
      await app.tap(tab);
      // The tab may still be on its way.
      await app.find(row).first().hover({ trial: true });
      // A forced tap skips Playwright's checks, among them the one that waits for a control to be
      // enabled. It also doesn't wait for a moving target, so the trial hover before it does that.
      await app.find(control).first().tap({ force: true });
    }
    await app.tap(tabBar.dashboard);
    // Had one of the presses fallen through to its row, a screen would have been opened on top of
    // the root page.
    await app.shows('Root');
    expect(await app.isOn(LAMP)).toBe(false);

    // Releases the held connection; the same control that did nothing before now has to switch the
    // lamp.
    await page.evaluate(() => dispatchEvent(new Event('near')));
    await app.find(group.control).first().tap();
    await expect.poll(() => app.isOn(LAMP)).toBe(true);
  });
}

test('while the phone still connects, a press on a symbol chooses its row where rows are to be chosen', async ({
  page,
}) => {
  const app = await AppDriver.open(page, { mode: 'user' });
  await addEvenings(page);
  await app.connect();
  await connectSlowly(app);
  await app.tap(header.favoritesButton);
  await app.shows('FavoritesScreen');
  const ticked = page.getByRole('checkbox', { checked: true });
  for (const control of [group.control, scene.control, home.itemIcon]) {
    const before = await ticked.count();
    await app.find(control).first().tap({ force: true });
    // The number may go up or down, since a press can tick a row or untick it. An unchanged number
    // means that the press was swallowed.
    await expect(ticked).not.toHaveCount(before);
  }
  await app.text(/^Done$/).tap();

  await app.tap(tabBar.schedules);
  await app.text('Create schedule').tap();
  await app.find(schedule.creation.name).fill('Night');
  await app.tap(schedule.creation.next);
  await app.tap(device.target.room);
  await app.find(group.control).tap({ force: true });
  await app.tap(schedule.creation.next);
  // The symbol normally activates the scene. Here, with no connection to do so, the press has to
  // select the scene's radio button.
  await page.getByRole('button', { name: 'Activate Dimmed' }).tap({ force: true });
  await expect(page.getByRole('radio', { name: 'Dimmed' })).toBeChecked();
});

test('devices are listed by room and category', async ({ page }) => {
  const app = await AppDriver.open(page);
  await app.tap(tabBar.devices);
  const rows = app.find(home.devices);
  await expect(rows).toContainText('Living room');
  await expect(rows).toContainText('Door switch');
  await page.getByRole('checkbox', { name: 'Lights' }).tap();
  await expect(rows).toContainText('Floor lamp');
  await expect(rows).not.toContainText('Door switch');
  // The second tap takes the filter away, and the switch, which isn't a light, returns.
  await page.getByRole('checkbox', { name: 'Lights' }).tap();
  await expect(rows).toContainText('Door switch');
});

test('what one lamp does redraws its own row alone', async ({ page }) => {
  const app = await AppDriver.open(page, { reachesDevices: true });
  await app.tap(tabBar.devices);
  const rows = app.find(home.devices);
  await expect(rows).toContainText('Door switch');
  // The others report what they do once the phone is connected.
  await expect(app.find('bluetoothIndicator.connecting')).toBeHidden();
  await rows.evaluate((list) => {
    const named = '[data-testid^="device."]';
    const drawn = new Set<string>();
    new MutationObserver((changes) => {
      for (const { target } of changes) {
        let part: Element | null = target instanceof Element ? target : target.parentElement;
        // Climbs from the changed node to the nearest element that contains device names. A change
        // within one row yields that row's name alone; a change to the list around it yields
        // several names joined by commas, which the final comparison rejects.
        while (part && !part.querySelector(named)) part = part.parentElement;
        drawn.add([...part!.querySelectorAll(named)].map((name) => name.getAttribute('data-testid')).join());
      }
    }).observe(list, { subtree: true, childList: true, characterData: true });
    // The set is kept on the window so that a later evaluate can read what was collected in the
    // meantime.
    Object.assign(window, { drawn });
  });
  await app.find(home.itemIcon).first().tap();
  await expect(app.text(/^On • 100%$/)).toBeVisible();
  const drawn = await page.evaluate(() => [...(window as unknown as { drawn: Set<string> }).drawn]);
  expect(drawn).toEqual([device.deviceItem(LAMP)]);
});

test('a home with a damaged record says which device is missing', async ({ page }) => {
  await AppDriver.open(page);
  await page.evaluate(() => {
    const records = Object.keys(localStorage).filter((key) => key.startsWith('kvo-mesh-db'));
    const lamp = records.find((key) => localStorage[key].includes('"Floor lamp"'));
    // A single brace isn't valid JSON, so the record exists but can't be parsed. The reload makes
    // the app read it.
    localStorage[lamp!] = '{';
  });
  const app = new AppDriver(page);
  await page.reload();
  await app.tap(tabBar.devices);
  await expect(app.text('Missing devices: 1')).toBeVisible();
  // One bad record must not take the other devices with it.
  await expect(app.text('Ceiling light')).toBeVisible();
});
