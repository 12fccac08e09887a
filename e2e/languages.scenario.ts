import { join } from 'node:path';
import { expect, type Page, test } from '@playwright/test';
import { languages } from '@/i18n/languages';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { device, header, tabBar } = testIds;

/** Whoever writes a language looks at its pages: PICTURES names the folder for them. */
const { PICTURES } = process.env;

/** Buttons, tabs and titles whose words don't fit. */
const cutOff = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const texts = [...document.querySelectorAll<HTMLElement>(':is([role=button], [role=tab], h1) *')];
    const isShown = (element: HTMLElement) =>
      element.checkVisibility({ opacityProperty: true }) && !element.closest('[aria-hidden=true]');
    return texts
      .filter((element) => element.childElementCount === 0 && element.textContent && isShown(element))
      .filter(({ scrollWidth, clientWidth, scrollHeight, clientHeight }) => {
        return scrollWidth > clientWidth + 1 || scrollHeight > clientHeight + 4;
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
      expect(problems).toEqual({});
    });
  });
}
