import { expect, type Page, test } from '@playwright/test';
import type { DeviceType } from '@/catalogue/vendorMap';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

type Phone = 'android' | 'ios';

const FLOOR_LAMP: DeviceType = 'de.rozize.zen';
const COLOR_LIGHT: DeviceType = 'com.orvanta.zentrio.eco.rgb.1c';
const LAMPS = [FLOOR_LAMP, COLOR_LIGHT];
const SWITCH: DeviceType = 'com.orvanta.wallswitch';
/** Every lamp holds them from the start. */
const PRESETS = 4;
const { scene, preset, header, tabBar, button, device, network } = testIds;
const { creation, actions } = scene;

class Scenes extends AppDriver {
  constructor(
    page: Page,
    readonly phone: Phone,
  ) {
    super(page);
  }

  static async of(page: Page, phone: Phone, mode: 'project' | 'user'): Promise<Scenes> {
    await page.clock.install();
    const app = new Scenes(page, phone);
    await AppDriver.open(page, { phone, mode });
    await app.connect();
    return app;
  }

  confirm = (androidId: string) => this.tap(this.phone === 'ios' ? header.next : androidId);

  /** By whatever the page in front has for it. */
  leave = () =>
    this.page
      .getByRole('button', { name: /^(back|done|cancel)$/i })
      .filter({ visible: true })
      .last()
      .tap();

  /** What the lamp itself shows. */
  look = (type: DeviceType) => this.page.evaluate((key) => window.simulator!.device(key).outputs[0], type);

  /** The brightness of each scene that the lamp holds. */
  async sceneLevels(type: DeviceType): Promise<number[]> {
    const [register] = (await this.registers(type, 'scenes')) as { scenes: { values: number[] }[] }[];
    return register!.scenes.map(({ values }) => values[0]!);
  }

  sceneCount = async (type: DeviceType): Promise<number> => (await this.sceneLevels(type)).length;

  async type(name: string, value: string): Promise<void> {
    await this.page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().tap();
    const field = this.page.getByRole('textbox').filter({ visible: true }).last();
    await field.fill(value);
    await field.press('Enter');
  }

  async choose(item: string): Promise<void> {
    await this.tap(actions.menu.toggle);
    await this.tap(item);
  }
}

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a scene keeps what two lights show, and a switch brings them back to it`, async ({
    page,
  }) => {
    const app = await Scenes.of(page, phone, 'project');
    await app.tap(tabBar.scenes);
    await app.text('Create scene').tap();
    for (const name of ['Floor lamp', 'Shelf light']) await app.text(name).tap();
    await app.confirm(creation.next);

    await app.shows('SceneSettingsScreen');
    await app.text('Floor lamp').tap();
    await app.type('Brightness', '30');
    await expect.poll(() => app.look(FLOOR_LAMP)).toMatchObject({ lightness: 19661 });
    await app.leave();
    await app.text('Shelf light').tap();
    await app.type('Brightness', '80');
    await app.text('Color').first().tap();
    await app.type('Color', '0000ff');
    await expect.poll(() => app.look(COLOR_LIGHT)).toMatchObject({ hue: 43690, saturation: 65535 });
    await app.leave();
    await app.leave();
    const looks = () => Promise.all(LAMPS.map(app.look));
    const sceneCounts = () => Promise.all(LAMPS.map((lamp) => app.sceneCount(lamp)));
    const use = (does: 'wake' | 'press' | 'hold' | 'release', name: string) =>
      page.evaluate(([type, how, what]) => window.simulator!.device(type)[how](what), [
        SWITCH,
        does,
        name,
      ] as const);
    const chosen = await looks();
    await app.confirm(creation.save);
    // Somebody dims the lights before the scene has a name.
    await use('hold', 'Button 1');
    await expect.poll(looks).not.toEqual(chosen);
    await use('release', 'Button 1');
    await app.tap(button.changeSymbol);
    await app.shows('SceneIconScreen');
    await app.find(testIds.symbol.icon).nth(3).tap();
    await app.leave();
    await page.getByRole('textbox').filter({ visible: true }).fill('Film night');
    await app.confirm(creation.next);
    await app.passTimeUntil(app.text('The scene is ready to use'));
    await app.tap(button.finish);
    await app.shows('SceneScreen');

    // Tries another light for the scene, and thinks better of it.
    await app.choose(actions.menu.edit);
    await app.confirm(creation.next);
    await app.text('Bright').tap();
    await expect.poll(looks).toMatchObject([{ lightness: 65535 }, { lightness: 65535 }]);
    await app.leave();
    await app.leave();
    await app.shows('SceneScreen');
    expect(await looks()).not.toEqual(chosen);
    await app.tap(actions.recall);
    await expect.poll(looks).toEqual(chosen);

    await app.leave();
    await app.openDevice(SWITCH);
    await page.getByRole('radio', { name: 'Button 4' }).tap();
    await app.tap(device.target.select);
    await app.tap(device.target.scene);
    await app.text('Film night').last().tap();
    await app.text(/^Done$/).tap();
    await app.tap(device.saveButton);
    await use('wake', '');
    await app.passTimeUntil(app.text('Mission completed!'));
    await app.tap(button.finish);
    await app.shows('DeviceScreen');
    await use('hold', 'Button 1');
    await expect.poll(looks).not.toEqual(chosen);
    await use('release', 'Button 1');
    await use('press', 'Button 4');
    await expect.poll(looks).toEqual(chosen);

    // The list shows what was picked there since the app started, not what the button does.
    const expectPicked = async (checked: boolean) => {
      await app.tap(device.target.select);
      await app.tap(device.target.scene);
      await expect(app.find(scene.container).getByRole('radio')).toBeChecked({ checked });
      await app.connect();
    };
    await expectPicked(true);
    await app.openDevice(SWITCH);
    await page.getByRole('radio', { name: 'Button 4' }).tap();
    await expectPicked(false);
    await app.tap(tabBar.scenes);
    await app.text('Film night').tap();

    // Picks another light, and saves it before the last lamp has been told.
    await app.choose(actions.menu.edit);
    await app.confirm(creation.next);
    await app.shows('SceneSettingsEditScreen');
    await page.evaluate(() => {
      window.simulator!.radio.confirmations = [1000, 1000];
    });
    await app.text('Bright').tap();
    await app.tap(creation.next);
    await app.passTimeUntil(app.text('The scene has been saved'));
    await app.tap(button.finish);
    await app.shows('SceneScreen');
    const kept = await Promise.all(LAMPS.map((lamp) => app.sceneLevels(lamp)));
    expect(kept.map((levels) => levels.at(-1))).toEqual([65535, 65535]);

    await app.power(COLOR_LIGHT, false);
    await app.choose(actions.menu.delete);
    await app.text('Delete').last().tap();
    await app.passTimeUntil(app.text('Devices unreachable'));
    await app.text('Retry later').tap();
    await app.shows('Root');
    expect(await sceneCounts()).toEqual([PRESETS, PRESETS + 1]);
    await page.reload();
    await app.tap(tabBar.scenes);
    await app.text('Film night').tap();
    await app.text('Try again').tap();
    await expect(app.text('Deleting scene')).toBeVisible();
    await app.power(COLOR_LIGHT, true);
    await app.passTimeUntil(app.text('The scene has been deleted'));
    await app.tap(button.finish);
    await app.shows('Root');
    await expect(app.find(scene.listItem)).toHaveCount(0);
    expect(await sceneCounts()).toEqual([PRESETS, PRESETS]);
    await page.reload();
    await app.tap(tabBar.scenes);
    await expect(app.text('Create scene')).toBeVisible();
    await expect(app.find(scene.listItem)).toHaveCount(0);
  });

  test(`${phone}: a changed preset is saved in all lamps, and they come back to it`, async ({ page }) => {
    const app = await Scenes.of(page, phone, 'user');
    await app.find(header.settingsButton).first().tap();
    await app.text('Network settings').tap();
    await app.text(/^Presets/).tap();
    await app.shows('PresetsScreen');
    await app.text('Cozy').tap();
    await app.shows('PresetScreen');
    const before = await app.look(FLOOR_LAMP);
    await app.text('Brightness').tap();
    await app.type('Brightness', '70');
    await expect.poll(() => app.look(FLOOR_LAMP)).not.toEqual(before);
    await page.evaluate(() => window.simulator!.phone.appState.set('background'));
    await expect.poll(() => app.look(FLOOR_LAMP)).toEqual(before);
    await page.evaluate(() => window.simulator!.phone.appState.set('active'));
    await app.leave();
    await app.text('Color').last().tap();
    await app.type('Color', '00ff00');
    await app.leave();
    await app.power(COLOR_LIGHT, false);
    await app.text('Save to all devices').tap();
    await app.passTimeUntil(app.text('Devices unreachable'));
    await app.text('Retry later').tap();
    // What the app is at ends first.
    await page.clock.runFor(20_000);
    await app.power(COLOR_LIGHT, true);
    await app.text('Save to all devices').tap();
    await app.passTimeUntil(app.text('The preset has been saved'));
    await app.tap(button.finish);
    await app.shows('PresetScreen');
    await expect(app.text('Save to all devices')).toBeHidden();
    // Renamed, it starts with the name that people see.
    await app.tap(preset.actions.menu.rename);
    await app.tap(actions.menu.rename);
    const name = page.getByRole('textbox').filter({ visible: true });
    await expect(name).toHaveValue('Cozy');
    await name.fill('Jungle');
    await app.confirm(actions.rename.save);
    await app.shows('PresetScreen');
    await app.leave();

    const recall = (index: number) => app.find(scene.control).nth(index).tap();
    const green = { isOn: true, lightness: 45875, hue: 21845, saturation: 65535 };
    await recall(0);
    await expect.poll(() => app.look(COLOR_LIGHT)).toMatchObject({ lightness: 65535, saturation: 0 });
    await expect(app.text('Jungle')).toBeVisible();
    await recall(3);
    await expect.poll(() => app.look(COLOR_LIGHT)).toEqual(green);
    await expect.poll(() => app.look(FLOOR_LAMP)).toMatchObject({ isOn: true, lightness: 45875 });
  });
}

test('a deleted scene comes back with an older file if its owner replaces the network, and is saved again', async ({
  page,
}) => {
  const app = await Scenes.of(page, 'android', 'user');
  await app.tap(tabBar.scenes);
  await app.text('Create scene').tap();
  await app.text('Floor lamp').tap();
  await app.tap(creation.next);
  await app.tap(creation.save);
  await page.getByRole('textbox').filter({ visible: true }).fill('Film night');
  await app.tap(creation.next);
  await app.passTimeUntil(app.text('The scene is ready to use'));
  await app.tap(button.finish);
  await app.leave();
  await app.tap(header.settingsButton);
  await app.tap(network.share);
  const shared = () => page.evaluate(() => window.simulator!.phone.shareSheet.shared.at(-1)?.url);
  await expect.poll(shared).toBeTruthy();
  const file = await shared();
  await app.leave();
  await app.text('Film night').tap();
  await app.choose(actions.menu.delete);
  await app.text('Delete').last().tap();
  await app.passTimeUntil(app.text('The scene has been deleted'));
  await app.tap(button.finish);

  await app.receive(`file://${file!.replace('file://', '')}`);
  await expect(app.text(/not in the new network: Film night/)).toBeVisible();
  await expect(app.text(/^Combine$/)).toBeVisible();
  await app.text('Replace').last().tap();
  await app.tap(button.finish);
  await app.tap(tabBar.scenes);
  await app.text('Not saved to all devices yet').tap();
  await app.shows('SceneScreen');
  await app.text('Try again').tap();
  await app.passTimeUntil(app.text('The scene is ready to use'));
  await app.tap(button.finish);
  await app.leave();
  await expect(app.text('Film night')).toBeVisible();
  await expect(app.text('Not saved to all devices yet')).toBeHidden();
  expect(await app.sceneCount(FLOOR_LAMP)).toBe(PRESETS + 1);
});
