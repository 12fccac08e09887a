import { expect, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

for (const platform of ['android', 'ios']) {
  test(`every component is drawn without an error, in its ${platform} form`, async ({ page }) => {
    const errors: string[] = [];
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    page.on('pageerror', (error) => errors.push(String(error)));
    await page.goto(`/?story&phone=${platform}`);

    const groups = page.getByRole('button', { name: /Stories$/ });
    await expect(groups.first()).toBeVisible();
    for (const row of await groups.allTextContents()) {
      const [title, count] = row.match(/^.*?(\d+) Stories/)!;
      const group = groups.filter({ hasText: title });
      const stories = page.getByTestId(/^story-/);
      await group.press('Enter');
      await expect(stories).toHaveCount(Number(count));
      await group.press('Enter');
      await expect(stories).toHaveCount(0);
    }
    expect(errors).toEqual([]);
  });
}

test('every story opens on a page of its own, and none fails there', async ({ page }) => {
  test.setTimeout(180_000);
  const errors: string[] = [];
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  page.on('pageerror', (error) => errors.push(String(error)));
  const app = await AppDriver.open(page, { flags: 'showTestScreenOnly' });
  const buttons = app.find(testIds.testScreen.storyList).getByTestId(/^testScreen\.storyNavigation/);
  await expect(buttons.first()).toBeVisible();
  const ids = await buttons.evaluateAll((all) => all.map((button) => button.dataset.testid!));
  expect(ids.length).toBeGreaterThan(100);
  for (const id of ids) {
    const before = errors.length;
    await app.tap(id);
    // Much in them has nothing to do when it is pressed.
    await app.reaches(id.replace('testScreen.storyNavigation.', ''));
    expect(await app.back()).toBe(true);
    await app.reaches('StoriesScreen');
    expect(errors.slice(before), id).toEqual([]);
  }
});

test('the catalogue takes on a theme made from any colour', async ({ page }) => {
  await page.goto('/?story');
  const title = page.getByText('Design system');
  await page.getByRole('button', { name: 'Dark' }).tap();
  await expect(title).toHaveCSS('color', 'rgb(181, 188, 203)');
  await page.getByRole('button', { name: 'Themes' }).tap();
  await page.getByRole('slider', { name: 'Colour' }).press('ArrowRight');
  await expect(page.getByRole('radio', { name: 'custom' })).toBeChecked();
  await expect(title).not.toHaveCSS('color', 'rgb(181, 188, 203)');
});
