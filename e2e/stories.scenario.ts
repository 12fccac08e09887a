import { expect, test } from '@playwright/test';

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
