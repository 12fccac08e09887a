import { expect, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { onboarding, network, room, home, tabBar, header } = testIds;

for (const phone of ['android', 'ios'] as const) {
  const isIOS = phone === 'ios';

  test(`${phone}: a new user creates a network with rooms and is invited to add a device`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone, home: 'new' });
    for (let press = 0; press < 3; press++) await app.tap(onboarding.next);
    await app.tap(network.create.option);

    const next = app.text('Next').last();
    const name = page.getByPlaceholder('Name');
    await expect(name).toBeFocused();
    await name.fill('   ');
    await next.tap();
    await expect(name).toBeVisible();
    await name.fill('Villa');
    await next.tap();

    await app.text('Living room').tap();
    await app.find(room.add).scrollIntoViewIfNeeded();
    await app.tap(room.add);
    const roomName = page.getByPlaceholder('Room name');
    await expect(roomName).toBeFocused();
    await app.tap(header.cancel);
    // Now that its code is loaded, the page is there before the browser is done with the tap.
    await app.tap(room.add);
    await expect(roomName).toBeFocused();
    await page.keyboard.type('Attic', { delay: 30 });
    await expect(roomName).toHaveValue('Attic');
    await app.text(isIOS ? 'Done' : 'Create room').tap();
    await expect(app.text('Attic')).toBeInViewport();
    await app.text(isIOS ? 'Create' : 'Create network').tap();
    await expect(app.text('Finish')).toBeVisible();
    if (isIOS) await app.text('Finish').tap();
    else await app.back();

    for (const visit of ['first', 'second']) {
      await app.shows('Root');
      await expect(app.text('0 devices 2 rooms')).toBeVisible();
      await expect(app.find(home.add).first()).toBeVisible();
      if (visit === 'first') await page.reload();
    }
    await app.tap(tabBar.devices);
    await expect(app.text(/Add your first/)).toBeVisible();
    await app.tap(header.settingsButton);
    await expect(app.text('Villa')).toBeVisible();
  });
}

test('who closes the first page of a new network is back at the welcome, and it comes again', async ({
  page,
}) => {
  const app = await AppDriver.open(page, { home: 'new' });
  for (let press = 0; press < 3; press++) await app.tap(onboarding.next);
  await app.tap(network.create.option);
  await app.shows('NetworkNamingScreen');
  await app.back();
  await app.shows('OnboardingScreen');
  await expect(app.find(onboarding.next)).toHaveText('Start');
  await page.reload();
  await app.shows('OnboardingScreen');
  await expect(app.find(onboarding.next)).toHaveText('Next');
});
