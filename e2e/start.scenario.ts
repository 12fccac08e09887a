import { expect, test } from '@playwright/test';

for (const platform of ['android', 'ios']) {
  test(`the app opens in its ${platform} form without an error`, async ({ page }) => {
    const errors: string[] = [];
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    page.on('pageerror', (error) => errors.push(String(error)));
    await page.goto(`/?platform=${platform}`);
    await expect(page.getByTestId('root')).toBeVisible();
    expect(errors).toEqual([]);
  });
}
