import { expect, type Page, test } from '@playwright/test';

/** Starts the process of three devices; the pause before another attempt passes at once. */
async function start(page: Page, way: 'Ask before leaving' | 'Cancel on leaving', phone = 'android') {
  await page.clock.install();
  await page.goto(`/?story=screens.processScreen&phone=${phone}`);
  const text = (content: string) => page.getByText(content, { exact: true }).filter({ visible: true });
  const press = (label: string) => text(label).tap();
  await press(way);
  await expect(text('Adding Lamp')).toBeVisible();
  return { text, press, passPause: () => page.clock.fastForward(1000) };
}

test('who leaves a running process is asked to wait, or cancels it', async ({ page }) => {
  const asking = await start(page, 'Ask before leaving');
  await asking.press('Leave');
  await expect(asking.text('Please wait...')).toBeVisible();
  await asking.press('Continue');
  await expect(asking.text('Please wait...')).toBeHidden();
  await expect(asking.text('Adding Lamp')).toBeVisible();
  await asking.press('Leave');
  for (let device = 0; device < 3; device++) {
    await asking.text('It answers').evaluate((button: HTMLElement) => button.click());
  }
  await expect(asking.text('Please wait...')).toBeHidden();

  const cancelling = await start(page, 'Cancel on leaving');
  await cancelling.press('Leave');
  await expect(cancelling.text('The process was cancelled')).toBeVisible();
});

for (const phone of ['android', 'ios']) {
  test(`${phone}: a device that doesn’t answer is tried again, and leaving then cancels`, async ({
    page,
  }) => {
    const { text, press, passPause } = await start(page, 'Ask before leaving', phone);
    for (const answer of ['It answers', 'It fails', 'It answers']) {
      await expect(text('No connection!')).toBeHidden();
      await press(answer);
    }
    await passPause();
    await expect(text('No connection!')).toBeVisible();
    await expect(text('Adding Spot')).toBeVisible();
    await expect(text('Adding Lamp')).toBeHidden();
    await expect(text('Adding Strip')).toBeHidden();

    await page.getByTestId('header.cancel').filter({ visible: true }).tap();
    await expect(text('The process was cancelled')).toBeVisible();
  });
}

test('a process that recovers ends in success, which one press leaves', async ({ page }) => {
  const { text, press, passPause } = await start(page, 'Ask before leaving');
  for (const answer of ['It fails', 'It answers', 'It answers']) await press(answer);
  await passPause();
  await expect(text('No connection!')).toBeVisible();
  await press('It answers');
  await expect(text('Group created')).toBeVisible();
  await press('Finish');
  await expect(text('All devices were added')).toBeVisible();
});
