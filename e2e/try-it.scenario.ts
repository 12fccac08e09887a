import { expect, type Locator, type Page, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';

const { button, device, enocean, header, home, network, permissions, tabBar } = testIds;

test.use({ viewport: { width: 1400, height: 900 }, hasTouch: false });

/** The home, with the phone in the hands of somebody who has nothing but a mouse. */
async function visit(page: Page) {
  await page.goto('/');
  const app = page.frameLocator('iframe[title="App"]');
  const find = (testId: string) => app.getByTestId(testId).filter({ visible: true });
  const text = (words: string) => app.getByText(words, { exact: true }).filter({ visible: true });
  const shows = (route: string) => expect(find(`page.${route}`)).toBeVisible();
  const card = (name: string) => page.getByRole('listitem', { name, exact: true });
  await text('Allow').click();
  await app.getByRole('button', { name: 'Allow', exact: true }).last().click();
  /** Where devices are added. */
  const chooseSetupMode = async () => {
    await find(header.settingsButton).click();
    await text('Setup mode').click();
    await text('Switch').click();
    await page.getByRole('button', { name: 'Back' }).click();
  };
  return { app, find, text, shows, card, chooseSetupMode };
}

test('whoever presses, passes and unplugs things in the furnished room sees them act, and the app knows', async ({
  page,
}) => {
  const { app, card } = await visit(page);
  const roomForBars = await app
    .locator('div:visible')
    .evaluateAll((all: HTMLElement[]) => Math.max(...all.map((one) => one.offsetWidth - one.clientWidth)));
  expect(roomForBars).toBeLessThan(10);
  const lamp = app.getByRole('button', { name: 'Floor lamp' });
  const ceiling = app.getByRole('button', { name: 'Ceiling light' });
  const press = (button: string) => card('Door switch').getByRole('button', { name: button }).click();

  await press('Button 1');
  await expect(lamp).toContainText('On • 100%');
  await press('Button 2');
  await expect(card('Fairy lights')).toContainText('On');
  await expect(ceiling).toContainText('On • 100%');
  await press('Button 1');
  await expect(lamp).toContainText('Off');
  await press('Button 2');
  await expect(card('Fairy lights')).toContainText('Off');
  await expect(ceiling).toContainText('Off');
  await card('Motion sensor').getByRole('button', { name: 'Motion' }).click();
  await expect(card('Ceiling light')).toContainText('On');
  await press('Button 4');
  await expect(card('Shelf light')).toContainText('On, 25%');
  await expect(card('Ceiling light')).toContainText('Off');
  await expect(lamp).toContainText('On • 12%');
  await press('Button 3');
  await expect(card('Ceiling light')).toContainText('On, 50%');
  await expect(lamp).toContainText('On • 60%');
  await card('Floor lamp').getByRole('switch', { name: 'Power' }).click();
  await expect(card('Floor lamp')).toContainText('No power');
  await expect(card('Door switch')).toContainText('Awake');
  await card('Motion sensor').getByRole('slider', { name: 'Brightness of the room' }).fill('300');
  await expect(card('Motion sensor')).toContainText('300 lx');
});

for (const phone of ['android', 'ios']) {
  test(`the buttons at the door and the lamps that they light are in sight at once, ${phone}`, async ({
    page,
  }) => {
    await page.setViewportSize({ width: 1280, height: 800 });
    // Few times are as wide as this one.
    await page.clock.install({ time: new Date('2026-12-30T12:48') });
    await page.goto(`/?phone=${phone}`);
    const card = (name: string) => page.getByRole('listitem', { name, exact: true });
    await card('Door switch').getByRole('button', { name: 'Button 4' }).click();
    await expect(card('Floor lamp').getByText('On, 12%')).toBeInViewport({ ratio: 1 });
    expect(
      await page.locator('section[aria-label="Simulated home"]').evaluate((home) => home.scrollTop),
    ).toBe(0);
  });
}

test('an iPhone whose owner has refused the camera reads codes once they allow it in the settings', async ({
  page,
}) => {
  await page.goto('/?phone=ios');
  const app = page.frameLocator('iframe[title="App"]');
  const find = (testId: string) => app.getByTestId(testId).filter({ visible: true });
  const scan = async () => {
    await find(network.addButton).click();
    await find(network.scan.option).click();
  };
  await find(header.settingsButton).click();
  await find(network.disconnect).click();
  await scan();
  await app.getByRole('button', { name: "Don't allow" }).click();
  await find(permissions.button.settings).click();
  await page.getByRole('switch', { name: 'Camera' }).click();
  await scan();
  await expect(app.getByText('Simulated camera')).toBeVisible();
});

test('a mouse drags rows, and the browser goes back in the app before it leaves the site', async ({
  page,
}) => {
  await page.goto('about:blank');
  const { app, find, text, shows, card } = await visit(page);
  await find(tabBar.groups).click();
  await text('Reading corner').click();
  await shows('GroupScreen');
  const goBack = () => page.evaluate(() => history.back());
  const preset = text('Cozy');
  const middle = async () => {
    const { x, y, width, height } = (await text('Bright').boundingBox())!;
    return [x + width / 2, y + height / 2] as const;
  };
  const [x, y] = await middle();
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 250, y, { steps: 5 });
  await page.mouse.up();
  await expect(preset).toBeInViewport({ ratio: 1 });
  await expect(card('Floor lamp')).toContainText('Off');
  await preset.click();
  await expect(card('Floor lamp')).toContainText('On');

  await goBack();
  await expect(app.getByText('Create group')).toBeVisible();
  await find(header.settingsButton).click();
  await shows('SettingsScreen');
  await goBack();
  await expect(app.getByText('Create group')).toBeVisible();
});

test('a name given in the app stands in the home, a lamp that is reset is a new one, and a second tab leaves the home to the first', async ({
  page,
  context,
}) => {
  const { app, find, text, card } = await visit(page);
  await text('Living room').click();
  await text('Fairy lights').click();
  await find(device.actions.menu.toggle).click();
  await find(device.actions.menu.rename).click();
  await app.getByPlaceholder('Name').fill('Balcony');
  await app.getByText('Save', { exact: true }).filter({ visible: true }).click();
  await expect(card('Balcony')).toBeVisible();

  await card('Floor lamp').getByRole('button', { name: 'More' }).click();
  await card('Floor lamp').getByRole('button', { name: 'Reset' }).click();
  const newcomers = page.getByRole('region', { name: 'New' });
  await expect(newcomers.getByRole('listitem', { name: 'Floor lamp' })).toBeInViewport({ ratio: 1 });

  const second = await context.newPage();
  await second.goto('/');
  await expect(second.getByText('The home is open in another tab')).toBeVisible();
  await page.close();
  await expect(second.getByRole('heading', { name: 'Simulated home' })).toBeVisible();
});

test('a browser that refuses to store anything says so', async ({ page }) => {
  await page.addInitScript(() =>
    Object.defineProperty(window, 'localStorage', {
      get: () => {
        throw new DOMException('Access is denied for this document.', 'SecurityError');
      },
    }),
  );
  await page.goto('/');
  await expect(page.getByText('Allow cookies and site data')).toBeVisible();
});

test('codes bring a switch, whose buttons stay in sight, and a prepared network; starting over brings back room and time', async ({
  page,
}) => {
  const { app, find, text, shows, card, chooseSetupMode } = await visit(page);
  const hold = async (code: Locator, way: RegExp) => {
    await code.click();
    const answer = app.getByRole('alertdialog', { name: 'The camera is off' });
    await expect(answer).toContainText(way);
    await expect(answer).toHaveCSS('font-family', /^Inter/);
    await app.getByRole('button', { name: 'OK', exact: true }).click();
  };
  const ofSwitch = page.getByRole('button', { name: 'Hold its QR code before the camera' });
  await hold(ofSwitch, /Setup mode.+Add EnOcean switch/);
  await chooseSetupMode();
  await find(tabBar.devices).click();
  for (const step of [home.add, enocean.add_button, enocean.type.double, enocean.naming.next])
    await find(step).click();
  await find(enocean.room.next).click();
  await text('Floor lamp').click();
  await find(button.finish).click();
  await find(permissions.button.allow).click();
  await app.getByRole('button', { name: 'Allow', exact: true }).click();
  await expect(app.getByText('Simulated camera')).toBeVisible();
  await ofSwitch.click();
  await shows('EnoceanOrientationScreen');
  const highlighted = card('EnOcean double').getByRole('button', { name: 'Bottom left' });
  await expect(highlighted).toBeInViewport({ ratio: 1 });
  await highlighted.click();
  await shows('DeviceScreen');
  await find(header.cancel).click();

  const code = page.getByRole('button', { name: 'QR code of a prepared network' });
  await hold(code, /Leave.+Scan QR code/);
  await expect(card('Reading lamp')).toBeHidden();
  await find(header.settingsButton).click();
  await find(network.disconnect).click();
  await find(network.addButton).click();
  await find(network.scan.option).click();
  await expect(app.getByText('Simulated camera')).toBeVisible();
  await code.click();
  await text('Finish').click();
  await expect(app.getByText('Holiday flat').last()).toBeVisible();
  await expect(card('Reading lamp')).toBeVisible();

  const time = page.getByRole('group', { name: 'Clock of the home' }).locator('output');
  const now = await time.textContent();
  await page.getByRole('button', { name: '+1 day' }).click();
  await expect(time).not.toHaveText(now!);
  await page.getByRole('button', { name: 'Add device' }).click();
  await page.getByLabel('Search device types').fill('curtain');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('region', { name: 'New' })).toContainText('Jung curtain');
  await page.getByText('Start over').click();
  await page.getByRole('button', { name: 'With a furnished room' }).click();
  await expect(card('Reading lamp')).toBeHidden();
  await expect(card('Floor lamp')).toBeVisible();
  await expect(find(tabBar.dashboard)).toBeVisible();
  await expect(time).toContainText(now!.slice(0, 3));
});
