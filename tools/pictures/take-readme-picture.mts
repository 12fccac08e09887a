import { chromium } from '@playwright/test';
import { findChromium } from '../browser/chromium.mts';
import { serveBuild } from '../browser/serveBuild.mts';

/** Takes the picture at the top of the README: the simulated home on a film evening, and a lamp in the app. */
const server = await serveBuild();
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({
  viewport: { width: 1280, height: 990 },
  // Readers see it at two thirds of this size, many with two pixels to the point.
  deviceScaleFactor: 1.4,
  colorScheme: 'light',
  locale: 'en-US',
  timezoneId: 'UTC',
});
await page.clock.install({ time: '2027-01-01T20:05Z' });
await page.goto(server.address);
const app = page.frameLocator('iframe[title="App"]');
const card = (name: string) => page.getByRole('listitem', { name, exact: true });

await page.getByRole('switch', { name: 'Nearby devices' }).click();
await card('Door switch').getByRole('button', { name: 'Button 4' }).click();
await app.getByText('Shelf light', { exact: true }).click();
await app.getByRole('button', { name: 'Brightness' }).click();
await app.getByRole('textbox', { name: 'Brightness' }).fill('67');
await page.keyboard.press('Enter');
await card('Shelf light').getByText('On, 67%').waitFor();

// Until the switch sleeps again.
await page.getByRole('button', { name: '+10 min' }).click();
await card('Door switch').getByText('Asleep').waitFor();
await page.mouse.move(0, 0);
// The ring takes its time to get there.
await page.clock.runFor(2000);
await page.screenshot({ path: 'assets/readme/simulated-home.png', animations: 'disabled' });
await browser.close();
await server.close();
