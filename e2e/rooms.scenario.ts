import { expect, type Page, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';
import { tapTwice } from './Finger';

type Phone = 'android' | 'ios';

const SOCKET = 'com.orvanta.socket.actuator';
const MOVED = ['de.rozize.zen', 'de.rozize.esp.r1m', 'com.orvanta.zentrio.eco.rgb.1c', SOCKET] as const;
const { menu } = testIds.room.actions;

async function openRooms(page: Page, phone: Phone) {
  await page.clock.install();
  const app = await AppDriver.open(page, { phone, mode: 'project' });
  await app.connect();
  await app.find(testIds.header.settingsButton).first().tap();
  await app.text('Network settings').tap();
  await app.tap(testIds.settings.roomManager);
  await app.shows('RoomManagerScreen');
  const confirm = (androidId: string) => app.tap(phone === 'ios' ? testIds.header.next : androidId);
  const choose = async (item: string) => {
    await app.tap(menu.toggle);
    await app.tap(item);
  };
  /** The symbol gives the room its name. */
  const nameKitchen = async () => {
    await app.shows('RoomNamingScreen');
    await app.tap(testIds.button.changeSymbol);
    await app.find(testIds.symbol.icon).nth(1).tap();
    if (phone === 'ios') await app.tap(testIds.header.next);
    else await app.back();
    await app.shows('RoomNamingScreen');
    await confirm(testIds.room.create);
  };
  return { app, confirm, choose, nameKitchen };
}

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a room is emptied in two moves, one past a silent socket, and deleted`, async ({
    page,
  }) => {
    const { app, confirm, choose, nameKitchen } = await openRooms(page, phone);
    await app.tap(testIds.room.add);
    await nameKitchen();
    await app.text('Living room').tap();
    const before = new Set(await app.groups(SOCKET));
    await choose(menu.delete);
    await expect(app.text('Delete Living room?')).toBeVisible();
    await expect(app.text(/: Door switch$/)).toBeVisible();
    await app.text('Delete').last().tap();

    const move = async () => {
      await confirm(testIds.room.move.next);
      await app.shows('RoomMoveTargetSelectionScreen');
      await app.text('Kitchen').tap();
      await confirm(testIds.room.move.save);
    };
    await app.shows('RoomMoveDeviceSelectionScreen');
    for (const index of [0, 1]) await app.find(testIds.group.creation.device).nth(index).tap();
    await move();
    await app.passTimeUntil(app.find(testIds.group.creation.device).filter({ hasText: 'Fairy lights' }));
    await expect(app.find(testIds.group.creation.device)).toHaveCount(3);
    await app.power(SOCKET, false);
    await app.text('Select all').tap();
    await move();
    await app.passTimeUntil(app.text('Devices unreachable'));
    await app.power(SOCKET, true);
    await app.text('Try again').tap();
    await app.passTimeUntil(app.text('The room has been deleted'));
    await app.tap(testIds.button.finish);
    await app.shows('RoomManagerScreen');
    await expect(app.text('Living room')).toHaveCount(0);

    const joined = (await app.groups(SOCKET)).filter((address) => !before.has(address));
    expect(joined.length).toBeGreaterThan(0);
    for (const device of MOVED) expect(await app.groups(device)).toEqual(expect.arrayContaining(joined));
    expect(await app.groups(SOCKET)).toHaveLength(before.size);
  });
}

/** All devices move to the kitchen. The socket has missed it, and the page of their former room is open. */
async function moveWithoutPower(page: Page) {
  const rooms = await openRooms(page, 'android');
  const { app, nameKitchen } = rooms;
  await app.tap(testIds.room.add);
  await nameKitchen();
  await app.text('Living room').tap();
  await app.power(SOCKET, false);
  await app.tap(menu.toggle);
  await app.text('Move devices').tap();
  await app.text('Select all').tap();
  await app.tap(testIds.room.move.next);
  await app.text('Kitchen').tap();
  await app.tap(testIds.room.move.save);
  // The others have long been told.
  await expect(app.text(/^\(\d+\/\d+\)$/)).toBeVisible();
  await expect(app.text('Fairy lights')).toBeVisible();
  await app.passTimeUntil(app.text('Devices unreachable'));
  await expect(app.text('Fairy lights')).toBeVisible();
  await app.back();
  await app.shows('RoomScreen');
  return rooms;
}

test('a room that a silent socket still obeys goes once the socket answers', async ({ page }) => {
  const { app, choose } = await moveWithoutPower(page);
  await expect(app.text('This room is empty')).toBeVisible();

  await choose(menu.delete);
  await app.text('Delete').last().tap();
  await app.shows('RoomDeletionScreen');
  await app.back();
  await app.shows('RoomScreen');
  await choose(menu.delete);
  await app.text('Delete').last().tap();
  await expect(app.text('Try again')).toBeVisible();
  const before = await app.groups(SOCKET);
  await app.power(SOCKET, true);
  // The app tells the socket by itself, and the page still offers to go on.
  await expect(async () => {
    await page.clock.runFor(1000);
    expect(await app.groups(SOCKET)).not.toEqual(before);
  }).toPass();
  await app.text('Try again').tap();
  await app.passTimeUntil(app.text('The room has been deleted'));
});

test('a device that was told of its room in vain is there once it has power again, and its row says so', async ({
  page,
}) => {
  const { app } = await moveWithoutPower(page);
  await app.back();
  await app.text('Kitchen').tap();
  const retry = page.getByRole('button', { name: 'Try again' }).filter({ visible: true });
  await retry.tap();
  await expect(retry).toBeHidden();
  await app.passTimeUntil(retry);
  await app.power(SOCKET, true);
  await page.clock.runFor(10_000);
  await expect(retry).toBeHidden();
});

test('a lamp moves from its own page, and follows its new room', async ({ page }) => {
  const { app, nameKitchen } = await openRooms(page, 'android');
  await app.tap(testIds.room.add);
  await nameKitchen();
  for (const below of ['NetworkScreen', 'SettingsScreen', 'Root']) {
    await app.back();
    await app.shows(below);
  }
  const [LAMP, OTHER_LAMP] = MOVED;
  await app.openDevice(LAMP);
  await app.tap(testIds.device.actions.menu.toggle);
  await app.tap(testIds.device.actions.menu.move);
  await expect(app.text('Living room')).toHaveCount(0);
  await app.text('Kitchen').tap();
  await app.tap(testIds.room.move.save);
  await app.passTimeUntil(app.text('The device is in its new room'));
  await app.tap(testIds.button.finish);
  await app.shows('DeviceScreen');
  await expect(app.text('Kitchen').first()).toBeVisible();
  const others = new Set(await app.groups(OTHER_LAMP));
  expect((await app.groups(LAMP)).some((address) => !others.has(address))).toBe(true);
  await app.back();
  await expect(app.find(testIds.device.deviceItem(LAMP))).toBeVisible();
});

test('a room that is created on the way is no other room’s new name', async ({ page }) => {
  const { app, choose, nameKitchen } = await openRooms(page, 'android');
  await app.tap(testIds.room.add);
  await nameKitchen();
  await app.text('Living room').tap();
  await app.tap(menu.toggle);
  await app.text('Move devices').tap();
  await app.text('Select all').tap();
  await app.tap(testIds.room.move.next);
  await app.tap(testIds.room.add);
  await app.shows('RoomNamingScreen');
  for (const page of ['RoomMoveTargetSelectionScreen', 'RoomMoveDeviceSelectionScreen', 'RoomScreen']) {
    await app.back();
    await app.shows(page);
  }
  await choose(menu.rename);
  await expect(page.getByRole('textbox').filter({ visible: true })).toHaveValue('Living room');
});

test('a double tap creates one room, and begins no other', async ({ page }) => {
  const { app } = await openRooms(page, 'android');
  await app.tap(testIds.room.add);
  await app.shows('RoomNamingScreen');
  await page.getByRole('textbox').filter({ visible: true }).fill('Attic');
  await tapTwice(app.find(testIds.room.create));
  // The button that adds another one lies in the same place.
  await app.find(testIds.room.add).tap({ trial: true });
  await expect(app.text('Attic')).toBeVisible();
});
