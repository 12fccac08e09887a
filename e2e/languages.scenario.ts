import { join } from 'node:path';
import { expect, type Page, test } from '@playwright/test';
import { languages } from '@/i18n/languages';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { device, header, network, settings, tabBar } = testIds;

/** Whoever writes a language looks at its pages: PICTURES names the folder for them. */
const { PICTURES } = process.env;

/** Buttons, tabs and titles whose words don't fit, or reach beyond what holds them. */
const cutOff = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const controls = ':is([role=button], [role=tab], [role=radio]) *, h1';
    const texts = [...document.querySelectorAll<HTMLElement>(controls)];
    const isShown = (element: HTMLElement) =>
      element.checkVisibility({ opacityProperty: true }) && !element.closest('[aria-hidden=true]');
    const reachesOut = (element: HTMLElement) => {
      const { left, right } = element.getBoundingClientRect();
      for (let holder = element.parentElement; holder; holder = holder.parentElement) {
        const { overflowX } = getComputedStyle(holder);
        if (overflowX === 'auto' || overflowX === 'scroll') return false;
        const edge = holder.getBoundingClientRect();
        if (overflowX === 'hidden' && (left < edge.left - 1 || right > edge.right + 1)) return true;
      }
      return false;
    };
    return texts
      .filter((element) => element.childElementCount === 0 && element.textContent && isShown(element))
      .filter((element) => {
        const { scrollWidth, clientWidth, scrollHeight, clientHeight } = element;
        return scrollWidth > clientWidth + 1 || scrollHeight > clientHeight + 4 || reachesOut(element);
      })
      .map(({ textContent }) => textContent);
  });

for (const code of Object.keys(languages)) {
  test.describe(code, () => {
    test.use({
      locale: { 'zh-CN': 'zh-Hans-CN', 'zh-TW': 'zh-Hant-TW' }[code] ?? code,
      viewport: { width: 360, height: 640 },
    });

    test('small phones have room for its words', async ({ page }) => {
      const problems: Record<string, string[]> = {};
      const look = async (name: string) => {
        if (PICTURES) await page.screenshot({ path: join(PICTURES, code, `${name}.png`) });
        const texts = await cutOff(page);
        if (texts.length > 0) problems[name] = texts;
      };
      const app = await AppDriver.open(page, { mode: 'user', reachesDevices: true });
      await app.shows('Root');
      await expect(page.locator('html')).toHaveAttribute('lang', code);
      await look('home');
      await app.tap(tabBar.schedules);
      await look('schedules');
      await app.tap(header.settingsButton);
      await app.shows('SettingsScreen');
      await look('settings');

      await page.evaluate(() => {
        const key = 'kvo-app-db\\mirelo_appstore';
        localStorage[key] = localStorage[key].replace('"user"', '"project"');
      });
      await page.reload();
      await app.shows('Root');
      await look('dashboard');
      for (const tab of ['groups', 'scenes'] as const) {
        await app.tap(tabBar[tab]);
        await look(tab);
      }
      await app.openDevice('de.rozize.zen');
      await look('device');
      await app.tap(device.actions.menu.toggle);
      await look('device-menu');

      await page.reload();
      await app.shows('Root');
      await app.tap(header.settingsButton);
      await app.tap(network.disconnect);
      await app.tap(network.network('Home'));
      await look('network-dialog');
      expect(problems).toEqual({});
    });

    test('an iPhone has room for its titles between their buttons', async ({ page }) => {
      const app = await AppDriver.open(page, { phone: 'ios' });
      await app.tap(header.settingsButton);
      await app.tap(settings.networkManager);
      await app.tap(network.networkDetail.edit);
      await app.shows('NetworkRenamingScreen');
      await expect.poll(() => cutOff(page)).toEqual([]);
      if (PICTURES) await page.screenshot({ path: join(PICTURES, code, 'network-name-ios.png') });
    });
  });
}
