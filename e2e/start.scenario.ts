import { expect, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

for (const phone of ['android', 'ios']) {
  test(`the app opens in its ${phone} form without an error`, async ({ page }) => {
    const errors: string[] = [];
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    page.on('pageerror', (error) => errors.push(String(error)));
    await page.goto(`/?development&phone=${phone}`);
    await expect(page.getByText('Floor lamp')).toBeVisible();
    expect(errors).toEqual([]);
  });
}

test('a view that fails to draw gives a page that helps, not a white screen', async ({ page }) => {
  await page.goto('/?development');
  await expect(page.getByText('Floor lamp')).toBeVisible();
  // The rows of devices join their texts this way, and no other code does while they are drawn.
  await page.evaluate(() => {
    const { filter } = Array.prototype;
    Array.prototype.filter = function (this: unknown[], ...[test]: [never]) {
      if (test === Boolean) throw new Error('broken on purpose');
      return filter.call(this, test);
    } as typeof filter;
    Object.assign(window, {
      mend: () => {
        Array.prototype.filter = filter;
      },
    });
  });
  // The row shows that the phone tries to reach the device.
  await page.getByText('Floor lamp').click();
  await expect(page.getByRole('heading', { name: 'Something went wrong' })).toBeVisible();

  await page.evaluate('mend()');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Floor lamp')).toBeVisible();
});

test('the page opens although what it kept of phone and home is damaged', async ({ page }) => {
  const app = await AppDriver.open(page, { reachesDevices: true });
  await app.shows('Root');
  // The page that goes would write the home anew.
  await page.goto('/favicon.ico');
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) {
      if (key.startsWith('simulat')) localStorage[key] = '{"a';
    }
  });
  await page.goto('/');
  await app.shows('Root');
});

test('a file that the browser takes back counts as not written', async ({ page }) => {
  await AppDriver.open(page);
  const write = () =>
    page.evaluate(() => {
      const { files } = window.simulator!.phone;
      const path = `${files.paths.DocumentDirectoryPath}/note.txt`;
      return files.writeFile(path, 'text').then(
        () => 'written',
        () => 'refused',
      );
    });
  expect(await write()).toBe('written');
  await page.evaluate(() => {
    const { add } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.add = function (...values) {
      const request = add.apply(this, values);
      // As when the disk is full.
      request.addEventListener('success', () => this.transaction.abort());
      return request;
    };
  });
  expect(await write()).toBe('refused');
});

test('a first visit starts quickly: what the first screen can do without is loaded after it', async ({
  page,
}) => {
  await page.addInitScript(() => {
    // The bundle hands each of its modules to `__d`, as a function that runs the module.
    type Define = (run: (...parts: unknown[]) => unknown, ...rest: unknown[]) => void;
    let modulesRun = 0;
    let counting: Define | undefined;
    Object.defineProperty(window, '__d', {
      // Newer bundles bring theirs only if there is none.
      get: () => counting,
      set: (define: Define) => {
        counting = (run, ...rest) =>
          define(
            (...parts) => {
              modulesRun++;
              return run(...parts);
            },
            ...rest,
          );
      },
    });
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[data-testid="page.Root"]')) return;
      observer.disconnect();
      document.documentElement.dataset.modulesRun = String(modulesRun);
    }).observe(document, { childList: true, subtree: true });
  });
  await page.goto('/');
  await expect(page.getByTestId(testIds.tabBar.groups)).toBeVisible();
  const modulesRun = Number(await page.locator('html').getAttribute('data-modules-run'));
  expect(modulesRun).toBeGreaterThan(500);
  // `npm run bench app` tells what a start costs. A library that loads all of its parts is the usual reason for more.
  expect(modulesRun).toBeLessThan(1450);
});
