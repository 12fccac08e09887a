import { expect, type Locator, type Page, test } from '@playwright/test';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';
import { Finger, middleOf } from './Finger';

const BOX = 'com.orvanta.24v.quendra.v2';
const SWITCH = 'com.orvanta.wallswitch';
const JUNG_SWITCH = 'de.jung.wallswitch.2button.mains';
const LAMP = 'de.rozize.zen';
const { actions, configActuator, configActuatorActiveSlot, configNext, saveButton, target } = testIds.device;

/** Follows a device that becomes another one, back to its page. */
async function follow(app: AppDriver): Promise<void> {
  await app.shows('DeviceConfigLoadingScreen');
  await expect(app.text('Finishing the configuration')).toBeVisible();
  await app.back();
  await expect(app.text('Mission completed!')).toBeVisible({ timeout: 20_000 });
  await expect(app.text('Please wait')).toBeHidden();
  await app.tap(testIds.button.finish);
  await app.shows('DeviceScreen');
}

const press = (page: Page, type: typeof SWITCH | typeof JUNG_SWITCH) =>
  page.evaluate((key) => window.simulator!.device(key).press(), type);

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a box gets one more lamp, which a finger moves to its port; the switch of the room knows both`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { mode: 'project', phone });
    await app.furnish([
      {
        type: BOX,
        boxConfiguration: buildConfigArrayFromConfig([{ type: 'com.orvanta.led.white', ports: [0] }]),
        names: ['Shelf'],
      },
      { type: SWITCH, switchesRoom: true },
    ]);
    await app.connect();
    await app.openDevice(BOX);
    await app.tap(actions.menu.toggle);
    await app.tap(actions.menu.config);
    await app.shows('DeviceConfigScreen');
    const tiles = app.find(configActuatorActiveSlot);
    await expect(tiles).toHaveCount(1);
    await app.find(configActuator).first().tap();
    await expect(tiles).toHaveCount(2);
    const places = () =>
      tiles.evaluateAll((all) => all.map((tile) => Math.round(tile.getBoundingClientRect().x)));
    const [first = 0, second = 0] = await places();
    const finger = await Finger.over(page);
    /** Rests before it lifts, as fingers do that aim. */
    const drag = async (tile: Locator, distance: number) => {
      const { x, y } = await middleOf(tile);
      await finger.down({ x, y });
      await finger.moveTo({ x: x + distance - 4, y });
      await finger.moveTo({ x: x + distance, y }, 4);
      await finger.up();
    };
    const step = second - first;
    // The next port is taken, so the lamp goes home; the one after the other lamp is free.
    await drag(tiles.first(), step);
    await expect.poll(places).toEqual([first, second]);
    await drag(tiles.last(), 2 * step);
    await expect.poll(places).toEqual([first, second + 2 * step]);
    await app.find(configNext).last().tap();
    await follow(app);
    await expect(app.text('Shelf').first()).toBeVisible();

    await press(page, SWITCH);
    const lamps = () =>
      page.evaluate(
        (type) => (window.simulator!.device(type).outputs as readonly { isOn: boolean }[]).map((l) => l.isOn),
        BOX,
      );
    await expect.poll(lamps).toEqual([true, true]);
  });

  test(`${phone}: a Jung switch gets other keys, which then get a room to switch`, async ({ page }) => {
    const app = await AppDriver.open(page, { mode: 'project', phone });
    await app.furnish([LAMP, JUNG_SWITCH]);
    await app.connect();
    await app.openDevice(JUNG_SWITCH);
    await app.tap(actions.menu.toggle);
    await app.tap(actions.menu.config);
    await page.getByRole('slider').press('ArrowRight');
    await app.tap(saveButton);
    await follow(app);

    await app.text('Quick setup').tap();
    await app.tap(target.room);
    await app.find(testIds.group.creation.device).first().tap();
    await app.tap(testIds.header.next);
    await expect(app.text('Mission completed!')).toBeVisible({ timeout: 20_000 });
    await app.tap(testIds.button.finish);
    await press(page, JUNG_SWITCH);
    await expect.poll(() => app.isOn(LAMP)).toBe(true);
  });
}

test('a box whose link is lost while it gets other ports has them at the next try, and is not to be reset', async ({
  page,
}) => {
  const app = await AppDriver.open(page, { mode: 'project' });
  const boxConfiguration = buildConfigArrayFromConfig([{ type: 'com.orvanta.led.white', ports: [0] }]);
  await app.furnish([{ type: BOX, boxConfiguration }]);
  await app.connect();
  await app.openDevice(BOX);
  await app.tap(actions.menu.toggle);
  await app.tap(actions.menu.config);
  await app.find(configActuator).first().tap();
  await page.evaluate((type) => {
    window.simulator!.device(type).fail({ does: 'drop the link', message: 'CompositionDataGet', times: 1 });
  }, BOX);
  await app.find(configNext).last().tap();
  await expect(app.text('Configuration error')).toBeVisible({ timeout: 20_000 });
  await expect(app.text(/[Rr]eset/)).toHaveCount(0);
  await app.text(/^Try again$/).tap();
  await follow(app);
});
