/*
 * Opens single stories of the design system by the `story` parameter of the address and checks
 * what shows only in a running browser: touch, scrolling, focus, styles and fonts. Each test gets
 * a page of its own and loads its story there, so none depends on what another left behind. Values
 * that settle after a gesture are awaited with retrying expectations or `expect.poll`.
 */
import { expect, test } from '@playwright/test';

test('of nested touch targets only the innermost enabled one reacts', async ({ page }) => {
  await page.goto('/?story=buttons.touchable');
  const corner = { position: { x: 5, y: 5 } };
  await page.getByTestId('inner').tap();
  await page.getByTestId('outer').tap(corner);
  // `force` skips the wait for an enabled element. The disabled target lets the tap through to the
  // one around it, which accounts for the second "outer" in the log.
  await page.getByTestId('disabled').tap({ force: true });
  await expect(page.getByTestId('presses')).toHaveText('inner outer outer');

  await page.getByTestId('inner').focus();
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('presses')).toHaveText('inner outer outer inner');
});

test('a finger that scrolls presses nothing', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 240 });
  await page.goto('/?story=buttons.touchable');
  const story = page.getByTestId('story-buttons.touchable');
  await expect(page.getByTestId('outer')).toBeVisible();
  const browser = await page.context().newCDPSession(page);
  // The first point puts the finger down, the other four move it, 80 pixels upwards in all. Asking
  // for more than 40 leaves room for the stretch that passes before the browser takes the movement
  // for scrolling.
  for (const y of [200, 180, 160, 140, 120]) {
    const type = y === 200 ? 'touchStart' : 'touchMove';
    await browser.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 200, y }] });
  }
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect.poll(() => story.evaluate(({ scrollTop }) => scrollTop)).toBeGreaterThan(40);
  await expect(page.getByTestId('presses')).toHaveText('');
});

for (const [platform, distance] of [
  ['android', 88],
  ['ios', 52],
] as const) {
  test(`a large app bar collapses while the content scrolls, in the ${platform} form`, async ({ page }) => {
    await page.goto(`/?platform=${platform}&story=app-bar-large`);
    // The title is in the document twice, first in the small bar. The step to the parent reaches
    // the element whose opacity changes.
    const [small, large] = [0, 1].map((index) => page.getByText('Living room').nth(index).locator('..'));
    const scrollTo = (offset: number) =>
      page.getByTestId('scroll').evaluate((view, top) => {
        view.scrollTop = top;
      }, offset);
    await expect(small).toHaveCSS('opacity', '0');
    // Half the distance is half the change: on Android, 44 of 88 pixels leave both at 0.5.
    await scrollTo(distance / 2);
    await expect(small).toHaveCSS('opacity', '0.5');
    await expect(large).toHaveCSS('opacity', '0.5');
    await scrollTo(distance);
    await expect(small).toHaveCSS('opacity', '1');
    await expect(large).toHaveCSS('opacity', '0');
  });
}

test('tabs keep what was typed on their pages, and hide pages from the Tab key', async ({ page }) => {
  await page.goto('/?story=transparent-tabs');
  const notes = page.getByTestId('notes-devices');
  await notes.fill('Lamp by the window');
  await page.getByTestId('tab-rooms').tap();
  await expect(notes).toBeHidden();
  await expect(page.getByTestId('notes-rooms')).toBeVisible();
  await page.getByTestId('notes-rooms').focus();
  await page.keyboard.press('Tab');
  // The notes on the hidden page are skipped, so focus goes on to the first tab.
  await expect(page.getByRole('tab', { name: 'Devices' })).toBeFocused();
  await page.getByTestId('tab-devices').tap();
  await expect(notes).toHaveValue('Lamp by the window');
});

test('the navigation bar makes way for the keyboard', async ({ page }) => {
  await page.goto('/?story=transparent-tabs');
  const top = async () => (await page.getByRole('tablist').boundingBox())!.y;
  const rest = await top();
  await page.evaluate(() => window.simulator!.phone.keyboard.show(300));
  await expect.poll(top).toBe(rest + 80);
  await page.evaluate(() => window.simulator!.phone.keyboard.hide());
  await expect.poll(top).toBe(rest);
});

test('icons are drawn', async ({ page }) => {
  await page.goto('/?story=list-icons');
  // A browser loads a font face once some text needs it, so a declared face alone would not count.
  const isLoaded = () =>
    page.evaluate(() =>
      [...document.fonts].some(({ family, status }) => family === 'MireloIcons' && status === 'loaded'),
    );
  await expect.poll(isLoaded).toBe(true);
});

test('texts are drawn in the bundled font', async ({ page }) => {
  await page.goto('/?story=type-scale');
  await expect(page.getByText('bodyMedium')).toBeVisible();
  const loaded = await page.evaluate(() =>
    [...document.fonts]
      .filter(({ family, status }) => family === 'Inter' && status === 'loaded')
      .map(({ weight }) => weight),
  );
  expect(loaded.sort()).toEqual(['400', '500', '700']);
});
