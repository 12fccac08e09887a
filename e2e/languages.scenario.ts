import { join } from 'node:path';
import { expect, type Page, test } from '@playwright/test';
import { languages } from '@/i18n/languages';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { device, header, network, settings, tabBar } = testIds;

/** Whoever writes a language looks at its pages: PICTURES names the folder for them. */
const { PICTURES } = process.env;

/** Buttons, tabs, titles and messages whose words don't fit, or reach beyond what holds them. */
const cutOff = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const controls = ':is([role=button], [role=tab], [role=radio], [role=status]) *, h1';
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

/** Words that go on in the next line, and texts that burst the box around them. */
const unreadable = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const isBroken = (text: Node) =>
      [...text.textContent!.matchAll(/[\p{L}\p{M}]{4,}/gu)].some(({ 0: word, index }) => {
        // East Asian words may go on anywhere.
        if (/[\p{Ideographic}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u.test(word))
          return false;
        const range = document.createRange();
        range.setStart(text, index);
        range.setEnd(text, index + word.length);
        return new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size > 1;
      });
    const burstsBox = (element: HTMLElement) => {
      const box = element.parentElement!;
      const { backgroundColor, overflowX } = getComputedStyle(box);
      const isBox = backgroundColor !== 'rgba(0, 0, 0, 0)' && overflowX === 'visible';
      return isBox && element.getBoundingClientRect().right > box.getBoundingClientRect().right + 1;
    };
    return [...document.querySelectorAll<HTMLElement>('[dir]')]
      .filter((element) => element.checkVisibility() && !element.closest('[aria-hidden=true]'))
      .filter((element) => {
        const [text, ...others] = element.childNodes;
        const isPlain = text?.nodeType === Node.TEXT_NODE && others.length === 0;
        return isPlain && (isBroken(text) || burstsBox(element));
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
      await page.clock.install();
      const look = async (name: string) => {
        if (PICTURES) await page.screenshot({ path: join(PICTURES, code, `${name}.png`) });
        const problems = async () => [...(await cutOff(page)), ...(await unreadable(page))];
        // Words that are too long get smaller letters once they have been drawn.
        await expect.configure({ soft: true }).poll(problems, name).toEqual([]);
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

      await app.furnish(['de.rozize.zen', 'com.orvanta.socket.actuator', 'com.orvanta.24v.quendra.v2']);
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
      await app.power('de.rozize.zen', false);
      await app.openDevice('de.rozize.zen');
      // Whole sentences, unlike what tells of the connection.
      await app.passTimeUntil(page.getByRole('status').filter({ hasText: /[^.][.。]$/ }));
      await look('device-unreachable');

      await page.reload();
      await app.openDevice('com.orvanta.socket.actuator');
      await look('socket');

      await page.reload();
      await app.openDevice('com.orvanta.24v.quendra.v2');
      await app.tap(device.actions.menu.toggle);
      await app.tap(device.actions.menu.config);
      await app.shows('DeviceConfigScreen');
      await look('ports');

      await page.reload();
      await app.shows('Root');
      await app.tap(header.settingsButton);
      await app.tap(network.disconnect);
      await app.tap(network.network('Home'));
      await look('network-dialog');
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
