/*
 * Opens menus, dialogs, toasts, the PIN entry and the bottom sheet in stories of their own and
 * checks how they lie above each other, close, fit the window and treat the keyboard. Each test
 * loads its story afresh and reads the outcome from elements such as chosen, answers or pin-state,
 * so a press that counts twice or not at all shows up there. Touches at bare coordinates stand for
 * a finger beside an overlay, and trial taps wait until a movement has ended before something is
 * measured.
 */
import { expect, type Page, test } from '@playwright/test';

/**
 * Hands on what the press returns. True also comes back when a dialog takes the press and stays
 * open.
 */
const back = (page: Page) => page.evaluate(() => window.simulator!.phone.backKey.press());
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a menu reports what is chosen, after it has closed', async ({ page }) => {
  await page.goto('/?story=menu');
  await button(page, 'Menu').tap();
  await expect(page.getByRole('menuitem')).toHaveText(['Rename', 'Update firmware', 'Share', 'Remove']);
  await expect(page.getByRole('menuitem', { name: 'Remove' })).toBeInViewport({ ratio: 1 });
  // Playwright would wait for an item that takes presses; force makes the touch regardless.
  // Nothing may be reported, and the menu has to stay open for the tap on Rename.
  await page.getByRole('menuitem', { name: 'Share' }).tap({ force: true });
  await expect(page.getByTestId('chosen')).toBeEmpty();
  await page.getByRole('menuitem', { name: 'Rename' }).tap();
  await expect(page.getByRole('menu')).toBeHidden();
  await expect(page.getByTestId('chosen')).toHaveText('rename');
});

test('a touch beside a menu closes it', async ({ page }) => {
  await page.goto('/?story=menu');
  await button(page, 'Menu').tap();
  await expect(page.getByRole('menu')).toBeVisible();
  await page.touchscreen.tap(30, 700);
  await expect(page.getByRole('menu')).toBeHidden();
  await expect(page.getByTestId('chosen')).toBeEmpty();
});

test('a menu closes when the phone is turned, which moves its button, and not when the window gets lower', async ({
  page,
}) => {
  await page.goto('/?story=menu');
  await button(page, 'Menu').tap();
  const last = page.getByRole('menuitem', { name: 'Remove' });
  await page.setViewportSize({ width: 390, height: 300 });
  await last.tap({ trial: true });
  await expect(last).toBeInViewport({ ratio: 1 });
  // The width goes from 390 to 844, which moves the button. The menu has to close, or it would
  // stand where the button no longer is. The 300 points of height before it only left less room,
  // so the menu stayed.
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(page.getByRole('menu')).toBeHidden();
  await button(page, 'Menu').tap();
  await expect(last).toBeVisible();
});

// Here right is the width of a bar at the right edge; a bar of 48 at the bottom is added for both
// rows. The roles stay literal types through "as const", as getByRole does not accept a plain
// string.
for (const { story, opener, role, name, width, height, right } of [
  { story: 'menu', opener: 'Menu', role: 'menuitem', name: 'Remove', width: 640, height: 260, right: 48 },
  {
    story: 'dialogs',
    opener: 'Long message',
    role: 'button',
    name: 'Agree',
    width: 320,
    height: 568,
    right: 0,
  },
] as const) {
  test(`“${name}” stands beside the phone’s own bars where “${opener}” needs all the room`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height });
    await page.goto(`/?story=${story}`);
    const bars = { right, bottom: 48 };
    await page.evaluate((edges) => window.simulator!.phone.insets.set(edges), bars);
    await button(page, opener).tap();
    const last = page.getByRole(role, { name });
    // Waits until it is at rest.
    await last.tap({ trial: true });
    const box = (await last.boundingBox())!;
    // In the menu, the last item has to end by 640 - 48 = 592 across and 260 - 48 = 212 down. For
    // the dialog, the limits are 320 and 568 - 48 = 520.
    expect(box.x + box.width).toBeLessThanOrEqual(width - bars.right);
    expect(box.y + box.height).toBeLessThanOrEqual(height - bars.bottom);
  });
}

test('a dialog lies above a menu and a toast above both; the back button closes the menu and leaves a question open', async ({
  page,
}) => {
  await page.goto('/?story=overlays');
  await button(page, 'Open').tap();
  const menu = page.getByRole('menu');
  const dialog = page.getByRole('dialog', { name: 'Above the menu' });
  await expect(page.getByText('Above the dialog')).toBeVisible();
  await expect(dialog).toBeVisible();

  // The item is covered by the dialog, so a tap through its locator would wait for it to be free.
  // A touch at its coordinates goes to whatever lies on top, and the count of 0 shows that the
  // item did not get it.
  const item = await page.getByText('Below the dialog').boundingBox();
  await page.touchscreen.tap(item!.x + 5, item!.y + 5);
  await expect(page.getByTestId('menu-presses')).toHaveText('0');
  await expect(menu).toBeVisible();

  // The first press goes to the menu although the dialog lies above it. The second is taken as
  // well, but the dialog waits for its own button.
  expect(await back(page)).toBe(true);
  await expect(menu).toBeHidden();
  await expect(dialog).toBeVisible();
  expect(await back(page)).toBe(true);
  await expect(dialog).toBeVisible();
  await button(page, 'OK').tap();
  await expect(dialog).toBeHidden();
});

test('a dialog’s button can show another dialog', async ({ page }) => {
  await page.goto('/?story=dialogs');
  await button(page, 'One after another').tap();
  await button(page, 'More').tap();
  const second = page.getByRole('dialog', { name: 'Ask the owner of the network' });
  await expect(second).toBeVisible();
  await button(page, 'OK').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('each touch on a dialog counts once, and beside it only where it may be left so', async ({ page }) => {
  await page.goto('/?story=dialogs');
  await button(page, 'Warning').tap();
  // This touch lands beside the dialog and must not close it, or the heading and the Remove button
  // would no longer be there to tap.
  await page.touchscreen.tap(20, 800);
  await page.getByRole('heading', { name: 'Remove the device?' }).tap();
  await button(page, 'Remove').tap();
  await button(page, 'Question').tap();
  await page.getByText('Your changes are not saved yet.').tap();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.touchscreen.tap(20, 800);
  await expect(page.getByRole('dialog')).toBeHidden();
  // One entry is left from all these touches. Those on the heading and the text add none, nor does
  // the question that was left by a touch beside it.
  await expect(page.getByTestId('answers')).toHaveText('remove');
});

test('a long message scrolls between the title and the buttons', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto('/?story=dialogs');
  await button(page, 'Long message').tap();
  for (const part of [page.getByRole('heading', { name: 'About networks' }), button(page, 'Agree')]) {
    await expect(part).toBeInViewport({ ratio: 1 });
  }
  const message = page.getByRole('dialog').getByText('A network keeps its devices');
  const { y: before } = (await message.boundingBox())!;
  // The wheel scrolls what lies under the pointer, so the pointer has to be on the message first.
  await message.hover();
  await page.mouse.wheel(0, 400);
  // Of the 400 points wheeled, more than 300 have to arrive. A message that began at y 150 must
  // get above -150. The title and the buttons are no part of this movement, so Agree can still be
  // tapped.
  await expect.poll(async () => (await message.boundingBox())!.y).toBeLessThan(before - 300);
  await button(page, 'Agree').tap();
  await expect(page.getByTestId('answers')).toHaveText('agree');
});

test('long texts stay on the screen of a small phone', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  // Lists the texts of elements that stick out of the window to the left or right. At a width of
  // 360, a box from 300 to 380 is listed and one from 300 to 360 is not.
  const textsBesideScreen = () =>
    page.evaluate(() => {
      // The path starts at the root of the document, so it also finds elements such as the title
      // in the head. They are not drawn and drop out below with their width of 0.
      const texts = document.evaluate(
        '//*[text()]',
        document.body,
        null,
        XPathResult.ORDERED_NODE_SNAPSHOT_TYPE,
      );
      return Array.from({ length: texts.snapshotLength }, (_, index) => texts.snapshotItem(index) as Element)
        .filter((element) => {
          const { left, right, width } = element.getBoundingClientRect();
          return width > 0 && (left < 0 || right > window.innerWidth);
        })
        .map((element) => element.textContent);
    });
  await page.goto('/?story=long-texts');
  // The measuring happens once and does not wait. On a page that is still empty it would find no
  // texts and pass for nothing.
  await expect(page.getByRole('heading', { name: 'Long texts' })).toBeVisible();
  expect(await textsBesideScreen()).toEqual([]);

  await page.goto('/?story=dialogs');
  await button(page, 'Long buttons').tap();
  await expect(page.getByRole('dialog')).toBeVisible();
  expect(await textsBesideScreen()).toEqual([]);
});

test('the keyboard stays inside a dialog and then returns to where it was', async ({ page }) => {
  await page.goto('/?story=dialogs');
  // Opened by key and not by touch, so that there is a focused button to which the keyboard can
  // return at the end.
  await button(page, 'Question').focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog')).toBeVisible();
  const reached = new Set<string>();
  // Six presses are more than the dialog has buttons, so the focus has to go round or it would get
  // out.
  for (let presses = 0; presses < 6; presses++) {
    await page.keyboard.press('Tab');
    reached.add(await page.evaluate(() => document.activeElement?.textContent ?? ''));
  }
  // The set keeps each text once, however often the focus comes by. The limit of 20 characters
  // leaves out longer texts, such as that of a whole container. Had the focus left the dialog, a
  // label like Warning would appear here.
  expect([...reached].filter((text) => text.length < 20).sort()).toEqual(['Cancel', 'Leave']);
  await button(page, 'Leave').focus();
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('answers')).toHaveText('leave');
  await expect(button(page, 'Question')).toBeFocused();
});

for (const phone of ['android', 'ios']) {
  test(`a menu takes the keyboard, and Escape closes it, in the ${phone} form`, async ({ page }) => {
    await page.goto(`/?story=menu&phone=${phone}`);
    await button(page, 'Menu').focus();
    await page.keyboard.press('Enter');
    await expect(page.getByRole('menu')).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('menu')).toBeHidden();
    await expect(button(page, 'Menu')).toBeFocused();
  });
}

test('a dialog takes the keyboard, and Escape leaves it where a touch beside it does', async ({ page }) => {
  await page.goto('/?story=dialogs');
  const dialog = page.getByRole('dialog');
  await button(page, 'Question').tap();
  await expect(dialog).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await button(page, 'Warning').tap();
  await expect(dialog).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeVisible();
});

for (const width of [320, 360, 390]) {
  test(`a dialog stands in the middle of a window of ${width} points, and its buttons can be read`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height: 640 });
    await page.goto('/?story=dialogs');
    await button(page, 'Long buttons').tap();
    const { x, width: own } = (await page.getByRole('dialog').boundingBox())!;
    // At least 16 points stay free on the left, and through the check of the middle about as many
    // on the right. In a window of 320, the dialog can therefore be about 288 wide at most. The
    // middle may be off by less than half a point.
    expect(x).toBeGreaterThanOrEqual(16);
    expect(x + own / 2).toBeCloseTo(width / 2, 0);
    const label = page.getByText('Abbrechen und später fortsetzen');
    // A text that is cut off is wider than the element that shows it. With 150 points of text in
    // 120, this gives 30; 0 means that the label fits.
    const hidden = await label.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth);
    expect(hidden).toBe(0);
  });
}

test('two long buttons of an iPhone’s alert stand below each other', async ({ page }) => {
  await page.goto('/?story=dialogs&phone=ios');
  await button(page, 'Long buttons').tap();
  const [first, second] = await page.getByRole('alertdialog').getByRole('button').all();
  const [upper, lower] = [(await first!.boundingBox())!, (await second!.boundingBox())!];
  // Side by side, both buttons would have the same y and fail here. If the first begins at 400 and
  // is 44 high, the second has to begin at 444 or lower.
  expect(lower.y).toBeGreaterThanOrEqual(upper.y + upper.height);
});

/**
 * Where the next thing that shakes is at each tenth of its way. A busy machine may draw none of it: the page itself turns
 * the movement to these moments as soon as it begins.
 */
const nextShake = (page: Page) =>
  page.evaluateHandle(() => ({
    places: new Promise<number[]>((resolve) => {
      document.addEventListener('animationstart', ({ target }) => {
        const element = target as Element;
        const [movement] = element.getAnimations();
        // The event bubbles up from whatever is animated in the page. Only a direct child of an
        // element with the role status counts; the listener stays and waits when something else
        // moves.
        if (!movement || element.parentElement?.role !== 'status') return;
        const { duration } = movement.effect!.getComputedTiming();
        // A movement of 300 ms is put to 0, 30, 60 and so on up to 270 ms. Reading the box makes
        // the browser lay the element out for that moment, without a frame being drawn.
        const places = Array.from({ length: 10 }, (_, tenth) => {
          movement.currentTime = (Number(duration) * tenth) / 10;
          return element.getBoundingClientRect().x;
        });
        // Back to the beginning, so that the shake then runs as if it had not been measured. A
        // later shake changes nothing, since a promise settles once.
        movement.currentTime = 0;
        resolve(places);
      });
    }),
  }));

test('a wrong PIN shakes and can be typed again', async ({ page }) => {
  await page.clock.install();
  await page.goto('/?story=pin-entry');
  const type = async (pin: string) => {
    for (const digit of pin) await button(page, digit).tap();
  };
  await type('12');
  await button(page, 'Delete').tap();
  // The listener must be there before the last digit is typed. The promise comes wrapped in an
  // object, because evaluateHandle would wait for a bare one, and the shake can't begin before
  // this line is over.
  const shake = await nextShake(page);
  // The wrong PIN stays in sight until this page's time goes on.
  await page.clock.pauseAt(Date.now() + 60_000);
  // Delete has left the 1 of 12, so these digits complete 1345, a wrong PIN.
  await type('345');
  await page.clock.runFor(300);
  // The first place is the one at rest, at tenth 0. The others have to lie on both sides of it, so
  // a movement to one side alone would fail.
  const [start, ...swings] = await shake.evaluate(({ places }) => places);
  expect(Math.min(...swings)).toBeLessThan(start!);
  expect(Math.max(...swings)).toBeGreaterThan(start!);
  // The digits take no press while the wrong PIN is shown, and force touches one all the same. If
  // it counted, 2580 would be typed after a 1 and would not unlock.
  await button(page, '1').tap({ force: true });
  await page.clock.resume();
  await expect(button(page, '1')).toBeEnabled();
  await type('2580');
  await expect(page.getByTestId('pin-state')).toHaveText('Unlocked');
});

test('a bottom sheet opens, and closes with its button, a touch beside it or the back button', async ({
  page,
}) => {
  await page.goto('/?story=bottom-sheet');
  const title = page.getByText('Add a network');
  // These are functions, as a tap written out here would begin at once. Each has to run when the
  // sheet is open.
  const close = [() => button(page, 'Close').tap(), () => page.touchscreen.tap(200, 120), () => back(page)];
  for (const step of close) {
    // A closed sheet may still be part of the page, so the test asks whether it is out of the
    // window and not whether it is gone.
    await expect(title).not.toBeInViewport();
    await button(page, 'Open').tap();
    await expect(button(page, 'Close')).toBeInViewport({ ratio: 1 });
    await step();
  }
  await expect(title).not.toBeInViewport();
});

test('a bottom sheet that has not moved yet opens with the next press', async ({ page }) => {
  await page.goto('/?story=bottom-sheet');
  const open = button(page, 'Open');
  await expect(open).toBeVisible();
  await open.focus();
  // Both presses come before the sheet can move.
  await page.evaluate(() => {
    const press = (type: string) =>
      document.activeElement!.dispatchEvent(new KeyboardEvent(type, { key: 'Enter', bubbles: true }));
    // All four events run in one go, without a frame in between, which two taps from the test
    // could not promise. The second press must not undo the first.
    for (const type of ['keydown', 'keyup', 'keydown', 'keyup']) press(type);
  });
  await expect(button(page, 'Close')).toBeInViewport({ ratio: 1 });
  // Closing and opening once more shows that the double press has not left the sheet and its
  // button at odds.
  await button(page, 'Close').tap();
  await expect(page.getByText('Add a network')).not.toBeInViewport();
  await open.tap();
  await expect(button(page, 'Close')).toBeInViewport({ ratio: 1 });
});

test('iPhones ask in their own alert', async ({ page }) => {
  await page.goto('/?story=dialogs&phone=ios');
  await button(page, 'One after another').tap();
  await button(page, 'More').tap();
  // The role tells the forms apart: an iPhone's question is an alertdialog, where the other tests
  // find a dialog.
  await expect(page.getByRole('alertdialog', { name: 'Ask the owner of the network' })).toBeVisible();
});
