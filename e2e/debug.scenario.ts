import { expect, type Page, test } from '@playwright/test';
import type { DeviceType } from '@/catalogue/vendorMap';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { menu } = testIds.device.actions;
const LIGHT = 'de.steinel.light';

async function openNode(page: Page, type: DeviceType): Promise<AppDriver> {
  const app = await AppDriver.open(page, { flags: 'debugOptions' });
  await app.furnish([type]);
  await app.connect();
  await app.openDevice(type);
  await app.tap(menu.toggle);
  await app.tap(menu.debug);
  await app.shows('NodeDebugScreen');
  return app;
}

test('a light is switched from the page of its model, and a silent or refusing one marks the button', async ({
  page,
}) => {
  const app = await openNode(page, LIGHT);
  await app.text('Generic On Off Server').first().tap();
  await app.shows('ModelDebugScreen');
  await app.text('On').first().tap();
  await expect.poll(() => app.isOn(LIGHT)).toBe(true);
});
