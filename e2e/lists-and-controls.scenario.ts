import { expect, type Page, test } from '@playwright/test';
import { Finger } from './Finger';

async function open(page: Page, story: string, platform = 'android') {
  await page.goto(`/?platform=${platform}&story=${story}`);
  await expect(page.getByTestId(`story-${story}`)).toBeVisible();
}

for (const platform of ['android', 'ios']) {
  test(`a settings page is made of rows, in the ${platform} form`, async ({ page }) => {
    await open(page, 'list-settings', platform);

    const lock = page.getByRole('switch', { name: 'Lock settings' });
    await page.getByText('Only the owner').tap();
    await expect(lock).toBeChecked();
    await lock.tap();
    await expect(lock).not.toBeChecked();

    await page.getByTestId('name-row').tap();
    await expect(page.getByText('Opened 1 times')).toBeVisible();

    await page.getByRole('radio', { name: 'Dark' }).tap();
    await expect(page.getByRole('radio', { name: 'Dark' })).toBeChecked();
    await expect(page.getByRole('radio', { name: 'Light' })).not.toBeChecked();

    const field = page.getByRole('textbox', { name: 'Repetitions' });
    await field.fill('99');
    await field.press('Enter');
    await expect(field).toHaveValue('8');
    await expect(page.getByRole('slider', { name: 'Repetitions' })).toHaveAttribute('aria-valuenow', '8');

    await page.getByRole('radio', { name: 'Fast' }).tap();
    await expect(page.getByRole('radio', { name: 'Fast' })).toBeChecked();
  });
}

test('a press on a control in a row is reported once, by the control alone', async ({ page }) => {
  await open(page, 'nested-controls');
  const expected: string[] = [];
  for (const [testId, report] of [
    ['switch', 'switch'],
    ['phone-switch', 'phone-switch'],
    ['radio', 'radio'],
    ['checkbox', 'checkbox'],
    ['item-box', 'item'],
    ['row-with-switch', 'row'],
    ['row-with-checkbox', 'row'],
  ] as const) {
    await page.getByTestId(testId).tap();
    expected.push(report);
    await expect(page.getByTestId('reports')).toHaveText(expected.join(' '));
  }
  await page.getByText('Checkbox with label').tap();
  await expect(page.getByTestId('reports')).toHaveText([...expected, 'item'].join(' '));
});

test('a control and its row are read out as one, unless the control has a name of its own', async ({
  page,
}) => {
  await open(page, 'nested-controls');
  await expect(page.getByTestId('story-nested-controls')).toMatchAriaSnapshot(`
    - heading "Controls in rows"
    - switch "Switch"
    - switch "Phone switch"
    - radio "Radio button"
    - checkbox "Checkbox"
    - checkbox "Checkbox with label"
    - button "Schedule Evening":
      - switch "Evening" [checked]
  `);
});

test('neither the second button of a card nor a drag on its slider presses the card', async ({ page }) => {
  await open(page, 'state-cards');
  await page.getByRole('button', { name: 'Living room' }).last().tap();
  await expect(page.getByText('Opened 1 times')).toBeVisible();
  await page.getByText('0', { exact: true }).last().hover();
  await page.mouse.down();
  await page.mouse.move(300, 500, { steps: 4 });
  await page.mouse.up();
  await expect(page.getByRole('switch', { name: 'Reading corner' })).toBeChecked();

  await page.getByText('Living room').tap();
  await expect(page.getByRole('switch', { name: 'Reading corner' })).not.toBeChecked();
});

test('a switch and a slider return when their owner refuses the change', async ({ page }) => {
  await open(page, 'refusing-owner');
  const requests = page.getByTestId('requests');
  await page.getByRole('switch').tap();
  await expect(requests).toHaveText('true');
  await page.getByRole('switch').tap();
  await expect(requests).toHaveText('true true');

  const slider = page.getByRole('slider');
  const thumbPlace = async () => (await slider.locator('> div').last().boundingBox())!.x;
  const { width, height } = (await slider.boundingBox())!;
  const before = await thumbPlace();
  await slider.tap({ position: { x: 0.8 * width, y: height / 2 } });
  await expect(requests).toHaveText(/^true true \d+$/);
  await expect.poll(thumbPlace).toBe(before);
});

test('a press on a switch that slides off it changes nothing', async ({ page }) => {
  await open(page, 'nested-controls');
  const { x, y } = (await page.getByTestId('switch').boundingBox())!;
  await page.mouse.move(x + 10, y + 10);
  await page.mouse.down();
  await page.mouse.move(x + 10, y + 80, { steps: 4 });
  await page.mouse.up();
  await page.getByTestId('radio').tap();
  await expect(page.getByTestId('reports')).toHaveText('radio');
});

for (const platform of ['android', 'ios']) {
  test(`a scroll that begins on a control moves the page, not the control, in the ${platform} form`, async ({
    page,
  }) => {
    await page.setViewportSize({ width: 390, height: 400 });
    await open(page, 'list-settings', platform);
    const finger = await Finger.over(page);
    const offset = () => page.getByTestId('story-list-settings').evaluate(({ scrollTop }) => scrollTop);
    const lock = page.getByRole('switch', { name: 'Lock settings' });
    const slider = page.getByRole('slider');
    for (const control of [lock, slider]) {
      await control.scrollIntoViewIfNeeded();
      const before = await offset();
      await finger.drag(control, 0, before > 100 ? 150 : -150);
      await expect.poll(async () => Math.abs((await offset()) - before)).toBeGreaterThan(80);
    }
    await expect(lock).not.toBeChecked();
    await expect(slider).toHaveAttribute('aria-valuenow', '3');

    await slider.scrollIntoViewIfNeeded();
    await finger.drag(slider, 100, 0);
    await expect(slider).not.toHaveAttribute('aria-valuenow', '3');
  });

  test(`a click without a pointer presses, as some screen readers do, in the ${platform} form`, async ({
    page,
  }) => {
    await open(page, 'nested-controls', platform);
    const expected: string[] = [];
    for (const [testId, report] of [
      ['switch', 'switch'],
      ['radio', 'radio'],
      ['checkbox', 'checkbox'],
      ['row-with-switch', 'row'],
    ] as const) {
      await page.getByTestId(testId).evaluate((control: HTMLElement) => control.click());
      expected.push(report);
      await expect(page.getByTestId('reports')).toHaveText(expected.join(' '));
    }
  });
}

test('every control is reached and pressed with the keyboard', async ({ page }) => {
  await open(page, 'list-settings');
  const lock = page.getByRole('switch', { name: 'Lock settings' });
  await page.keyboard.press('Tab');
  await expect(lock).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(lock).toBeChecked();
  await page.keyboard.press('Space');
  await expect(lock).not.toBeChecked();

  for (const [role, name] of [
    ['button', 'Name of this home'],
    ['radio', 'Same as the phone'],
    ['radio', 'Light'],
  ] as const) {
    await page.keyboard.press('Tab');
    await expect(page.getByRole(role, { name })).toBeFocused();
  }
  await page.keyboard.press('Space');
  await expect(page.getByRole('radio', { name: 'Light' })).toBeChecked();

  await page.getByRole('slider').focus();
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('textbox')).toHaveValue('4');
});
