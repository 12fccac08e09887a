/*
 * Opens the help pages one by one and compares what they show with the English texts they are made
 * from. textsOf gathers those texts once, when the module loads, and the tests look up by title
 * how many drawings and which related pages to expect. Further tests cover the width of drawings
 * on a turned phone and the ways to an answer by tap or search. Each test opens its own page and
 * goes through openHelp first.
 */
import { expect, test } from '@playwright/test';
import en from '@/i18n/en';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

type Node = { readonly [name: string]: string | Node };

/** The texts of help pages, by their titles. */
const textsOf = (node: Node): [title: string, text: string][] => {
  // A node with a title and a description1 object counts as a page and isn't searched further. Any
  // other node is walked through and its plain strings are passed over, so { a: { title: 'T',
  // description1: { text: 'x' } } } gives [['T', 'x']].
  const { title, description1 } = node;
  if (typeof title === 'string' && typeof description1 === 'object') {
    return [[title, String(description1.text)]];
  }
  return Object.values(node).flatMap((part) => (typeof part === 'object' ? textsOf(part) : []));
};
const texts = textsOf(en.help);

const { help } = testIds;

/** Icons are letters, too. */
const withoutIcons = (text: string) => text.replace(/[\ue000-\uf8ff]/g, '').trim();

async function openHelp(app: AppDriver) {
  await app.tap(testIds.header.settingsButton);
  await app.tap(testIds.settings.help.button);
  await app.shows('HelpScreen');
}

// `first` is counted from zero and `end` is left out: 25 and 50 open rows 25 to 49, titled '26 to
// 50'.
for (const [phone, first, end] of [
  ['android', 0, 25],
  ['android', 25, 50],
  ['ios', 0, 25],
  ['ios', 25, 50],
] as const) {
  test(`${phone}: help pages ${first + 1} to ${end} show their drawings and lead to the pages they name`, async ({
    page,
  }) => {
    // Triples the time limit, as one test opens 25 pages and the related pages of each.
    test.slow();
    const app = await AppDriver.open(page, { phone });
    await openHelp(app);
    const rows = app
      .find(help.scrollview)
      .locator(`[data-testid^="help."]:not([data-testid="${help.search}"], [data-testid="${help.trouble}"])`);
    // Tied to the ranges above: when a page is added, this number and the last range have to grow
    // together, or the new page is never opened.
    await expect(rows).toHaveCount(50);
    // Spares repeated visits: a related page that several pages name is opened once per test.
    const opened = new Set<string>();

    for (let index = first; index < end; index++) {
      const title = withoutIcons(await rows.nth(index).innerText());
      await rows.nth(index).tap();
      const content = app.find(help.detailScreen.scrollview);
      await expect(app.text(title).first()).toBeVisible();
      // Marks of the source text mustn't reach the reader: link targets, bold signs, placeholders,
      // or a # at the start of a line, which the m flag finds on every line.
      await expect(content).not.toContainText(/local:|\*\*|{{|^#/m);

      // Pages may share a title, so all texts under it are taken and the highest count is
      // expected: 0 and 2 drawings make 2. For an unknown title Math.max() gives -Infinity, which
      // no count can meet.
      const sources = texts.filter(([name]) => name === title).map(([, text]) => text);
      const count = (pattern: RegExp) => Math.max(...sources.map((text) => text.match(pattern)?.length ?? 0));
      const drawings = content.getByRole('img').locator('svg');
      await expect(drawings).toHaveCount(count(/!\[/g));

      const related = app.find(help.related);
      const names = (await related.allInnerTexts()).map(withoutIcons);
      for (const [, name] of sources.join().matchAll(/pages? \*\*(.+?)\*\*/g)) expect(names).toContain(name);
      for (const [position, name] of names.entries()) {
        if (opened.has(name)) continue;
        opened.add(name);
        await related.nth(position).tap();
        // The name is gone from the related list once the new page has replaced the old one. Only
        // then does its text on the screen prove that the page has opened.
        await expect(related.getByText(name, { exact: true })).toHaveCount(0);
        await expect(app.text(name).first()).toBeVisible();
        await app.tap(testIds.header.cancel);
        // Waits until the first page is back with its full list; otherwise the next nth could pick
        // from the wrong one.
        await expect(related).toHaveCount(names.length);
      }
      await app.tap(testIds.header.cancel);
      await app.shows('HelpScreen');
    }
  });
}

test('the drawings of help pages are as wide as the phone, also when it is turned', async ({ page }) => {
  const app = await AppDriver.open(page);
  await openHelp(app);
  const [title] = texts.find(([, text]) => text.includes('!['))!;
  await app.find(help.search).fill(title);
  await app.find(help.scrollview).getByText(title, { exact: true }).tap();
  const drawing = app.find(help.detailScreen.scrollview).getByRole('img').locator('svg').first();
  // Resizes once and returns the measurement as a function, so that polling repeats only the
  // measuring while the layout settles.
  const widthAt = async (width: number, height: number) => {
    await page.setViewportSize({ width, height });
    return async () => Math.round((await drawing.boundingBox())!.width);
  };
  await expect.poll(await widthAt(390, 844)).toBeLessThan(360);
  await expect.poll(await widthAt(844, 390)).toBeGreaterThan(460);
  // Turned back, the drawing has to shrink again and not keep the width it had grown to.
  await expect.poll(await widthAt(390, 844)).toBeLessThan(360);
});

test('whoever stands in front of a dark lamp finds help by a tap, or by asking', async ({ page }) => {
  const app = await AppDriver.open(page);
  await openHelp(app);
  await app.tap(help.trouble);
  await expect(app.text('A light stays dark').first()).toBeVisible();
  await app.tap(testIds.header.cancel);

  await app.find(help.search).fill('My lamp is dark!');
  const found = app.find(help.scrollview).getByText("Something doesn't work?");
  await found.tap();
  await expect(app.text('Does it have power?')).toBeVisible();
  await app.tap(testIds.header.cancel);

  await app.find(help.search).fill('submarine');
  await expect(app.text('Nothing found')).toBeVisible();
  await page.getByRole('button', { name: 'Delete' }).tap();
  await expect(app.text('Place the device correctly')).toBeVisible();
});
