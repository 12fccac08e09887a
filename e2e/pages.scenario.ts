import { expect, type Page, test } from '@playwright/test';

const visible = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a page confirms what is complete, and asks before something is lost`, async ({ page }) => {
    await page.goto(`/?story=choose-and-name&phone=${phone}`);
    const next = page
      .getByTestId('header.next')
      .or(page.getByRole('button', { name: 'Next' }))
      .first();
    await expect(next).toBeDisabled();
    await visible(page, 'Garage').tap();
    await expect(next).toBeDisabled();
    await visible(page, 'Bathroom').tap();
    await expect(page.getByRole('radio', { name: 'Bathroom' })).toBeChecked();
    await next.tap();

    const save = visible(page, 'Save');
    const field = page.getByPlaceholder('Name');
    const leave = () => page.getByTestId('header.cancel').filter({ visible: true }).tap();
    await field.fill('Kitchen');
    await expect(visible(page, 'Name already exists')).toBeVisible();
    await save.tap();
    await expect(field).toBeVisible();

    await leave();
    await visible(page, 'Stay').tap();
    await expect(field).toHaveValue('Kitchen');
    await leave();
    await visible(page, 'Leave').tap();
    await expect(field).toBeHidden();

    await next.tap();
    await field.fill('Attic');
    await save.tap();
    await expect(field).toBeHidden();
    await expect(visible(page, 'Leave without the name?')).toBeHidden();
  });
}

test('a page shows what its route names, or says that it was deleted and leads back', async ({ page }) => {
  await page.goto('/?story=deleted-group');
  await visible(page, 'Attic').tap();
  await expect(visible(page, 'No longer there')).toBeVisible();
  await visible(page, 'Close').tap();
  await visible(page, 'Kitchen').tap();
  await expect(visible(page, 'All of Kitchen')).toBeVisible();
});

test('a tall app bar leaves with the content, and the title moves into the small one', async ({ page }) => {
  await page.goto('/?story=screens.customAppBar');
  const small = page.getByText('Group name').first();
  const subtitle = page.getByText('4 Devices');
  await expect(small.locator('..')).toHaveCSS('opacity', '0');
  await page.getByText('10', { exact: true }).hover();
  await page.mouse.wheel(0, 200);
  await expect(small.locator('..')).toHaveCSS('opacity', '1');
  await expect(subtitle.locator('xpath=ancestor::*[contains(@style, "opacity")][1]')).toHaveCSS(
    'opacity',
    '0',
  );
});

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a page moves as far as the keyboard covers the field in which one types, and back`, async ({
    page,
  }) => {
    await page.goto(`/?story=inputs-above-keyboard&phone=${phone}`);
    const inputs = page.getByTestId('inputs');
    /** Where the page comes to rest. */
    const offset = () =>
      inputs.evaluate(async (element) => {
        for (let frames = 0, last = element.scrollTop; frames < 10; frames++) {
          await new Promise(requestAnimationFrame);
          if (element.scrollTop !== last) frames = 0;
          last = element.scrollTop;
        }
        return Math.round(element.scrollTop);
      });
    const field = (number: number) => page.getByPlaceholder(`Field ${number}`, { exact: true });
    const end = async (number: number) => {
      const { y, height } = (await field(number).boundingBox())!;
      return y + height;
    };
    const typeIn = async (number: number) => {
      await field(number).evaluate((input) => input.focus({ preventScroll: true }));
      await page.evaluate(() => window.simulator!.phone.keyboard.show(300));
      return offset();
    };
    const keyboardTop = page.viewportSize()!.height - 300;
    await inputs.evaluate((element) => {
      element.scrollTop = 50;
    });
    expect(await offset()).toBe(50);

    expect(await typeIn(3)).toBe(50);
    expect(await end(9)).toBeGreaterThan(keyboardTop);
    const above = await typeIn(9);
    expect(await end(9)).toBe(keyboardTop - 32);
    expect(await typeIn(8)).toBe(above);
    await page.evaluate(() => window.simulator!.phone.keyboard.hide());
    expect(await offset()).toBe(50);
  });
}
