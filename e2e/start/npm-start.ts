import { expect, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';

const { tabBar, home, header, deviceScanner, provision, button } = testIds;
const settingsPages = [
  ['Expert settings', 'SettingsAdvancedScreen'],
  ['Appearance', 'AppearanceScreen'],
  ['Help and user manual', 'HelpScreen'],
  ['About', 'AboutScreen'],
] as const;

test('who follows the README lights a lamp and walks through the app, and the server lives on', async ({
  page,
  request,
}) => {
  const errors: string[] = [];
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  await page.goto('/', { timeout: 400_000 });
  const app = page.frameLocator('iframe[title="App"]');
  const find = (testId: string) => app.getByTestId(testId).filter({ visible: true });
  const text = (words: string) => app.getByText(words, { exact: true }).filter({ visible: true });
  const shows = (route: string) => expect(find(`page.${route}`)).toBeVisible();
  const back = () => page.getByRole('button', { name: 'Back' }).click();
  await app.getByText('Allow', { exact: true }).click();
  await app.getByRole('button', { name: 'Allow', exact: true }).last().click();

  await find(home.itemIcon).first().click();
  await expect(page.getByRole('listitem', { name: 'Floor lamp' })).toContainText('On, 100%');
  await text('Floor lamp').click();
  await shows('DeviceScreen');
  await back();

  await find(header.settingsButton).click();
  await text('Setup mode').click();
  await text('Switch').click();
  await back();
  await find(tabBar.devices).click();
  await find(home.add).click();
  await find(deviceScanner.itemType('com.orvanta.tirsa.mw')).click();
  await shows('ProvisioningNamingScreen');
  await find(provision.start).click();
  await shows('ProvisioningRoomSelectionScreen');
  await find(provision.start).click();
  await find(button.finish).click();
  await shows('DeviceScreen');
  await back();
  expect(errors).toEqual([]);

  for (const tab of [tabBar.groups, tabBar.scenes, tabBar.project]) {
    await find(tab).click();
    await expect(find(header.settingsButton)).toBeVisible();
  }
  await find(header.settingsButton).click();
  for (const [name, route] of settingsPages) {
    await shows('SettingsScreen');
    await text(name).click();
    await shows(route);
    await back();
  }

  // Quiet comes when the app has everything that it loads ahead, too.
  await page.reload({ waitUntil: 'networkidle' });
  expect((await request.get('/')).ok()).toBe(true);
});

test('whoever is in the same Wi-Fi can read the code, but no passwords', async ({ request }) => {
  const answerTo = async (file: string) => (await request.get(`/[metro-project]/${file}`)).status();
  expect(await answerTo('index.ts')).toBe(200);
  // Passwords stand in `.env.local`, which not everybody has. The server treats all files of this kind alike.
  expect(await answerTo('.env')).toBe(404);
  expect(await answerTo('.env.development')).toBe(404);
});
