import { expect, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { actions, creation } = testIds.group;

test('who has no room on the phone is told so, keeps what was typed, and goes on when there is room', async ({
  page,
}) => {
  const app = await AppDriver.open(page, { mode: 'user' });
  await app.connect();
  const fill = (isFull: boolean) =>
    page.evaluate((isFullNow) => {
      const { prototype } = Storage;
      const { setItem } = prototype;
      if (!isFullNow) return Reflect.deleteProperty(localStorage, 'setItem');
      return Object.defineProperty(localStorage, 'setItem', {
        configurable: true,
        value: (key: string, text: string) => {
          if (key.startsWith('kvo-')) throw new DOMException('No room', 'QuotaExceededError');
          setItem.call(localStorage, key, text);
        },
      });
    }, isFull);
  const name = page.getByRole('textbox').filter({ visible: true });
  const notSaved = app.text('Free up some space, then try again');
  const answer = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).tap();

  await app.tap(testIds.tabBar.groups);
  await app.find(testIds.group.create).first().tap();
  for (const index of [0, 1]) await app.find(creation.device).nth(index).tap();
  await app.tap(creation.next);
  await name.fill('Evening');
  await fill(true);
  await app.tap(creation.next);
  await expect(notSaved).toBeVisible();
  await fill(false);
  await answer('Try again');
  await app.text('The group is ready to use').waitFor();
  await app.tap(testIds.button.finish);
  await app.shows('GroupScreen');

  await fill(true);
  const star = app.find(actions.favorite);
  await star.tap();
  await expect(notSaved).toBeVisible();
  await answer('Cancel');
  await expect(page.getByRole('switch', { name: 'Favorites' })).not.toBeChecked();
  await app.tap(actions.menu.toggle);
  await app.tap(actions.menu.rename);
  await name.fill('Reading');
  await app.tap(actions.save.rename);
  await expect(notSaved).toBeVisible();
  await answer('Cancel');
  await expect(name).toHaveValue('Reading');
  await fill(false);
  await app.tap(actions.save.rename);
  await app.shows('GroupScreen');
  await expect(app.text('Reading')).toBeVisible();
});
