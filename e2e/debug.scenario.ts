import { expect, type Page, test } from '@playwright/test';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { FeatureFlags } from '@/core/environment/FeatureFlags';
import type { Fault } from '@/simulator/home/Faults';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { menu } = testIds.device.actions;
const LIGHT = 'de.steinel.light';
const SENSOR = 'de.steinel.sensor.truepresence';

async function openDevice(
  page: Page,
  type: DeviceType,
  ...flags: (keyof FeatureFlags)[]
): Promise<AppDriver> {
  await page.clock.install();
  const app = await AppDriver.open(page, { flags });
  await app.furnish([type]);
  await app.connect();
  await app.openDevice(type);
  await app.tap(menu.toggle);
  await app.tap(menu.debug);
  return app;
}

const misbehave = (page: Page, type: DeviceType, fault: Fault): Promise<void> =>
  page.evaluate(([key, mistake]) => void window.simulator!.device(key).fail(mistake), [type, fault] as const);

/** What a device keeps under a name. */
const memory = async (app: AppDriver, type: DeviceType, name: string) =>
  JSON.stringify(await app.registers(type, name));

test('every model of a light is read and set on a page of its own', async ({ page }) => {
  const app = await openDevice(page, LIGHT, 'debugOptions');
  const inFront = page.getByTestId('page.ModelDebugScreen');
  const press = (name: string, index = 0) =>
    inFront.getByRole('button', { name, exact: true }).nth(index).tap();
  const openModel = async (name: string) => {
    await app.shows('NodeDebugScreen');
    await app
      .text(name)
      .and(page.getByText(name, { exact: true }))
      .first()
      .tap();
    await app.shows('ModelDebugScreen');
  };
  const raise = (name: string) => inFront.getByRole('slider', { name }).press('ArrowRight');

  await openModel('Generic On Off Server');
  await press('On');
  await expect.poll(() => app.isOn(LIGHT)).toBe(true);
  await press('Off', 1);
  await expect.poll(() => app.isOn(LIGHT)).toBe(false);
  await app.back();

  await openModel('Light Lightness Server');
  await raise('Lightness');
  await expect.poll(() => app.isOn(LIGHT)).toBe(true);
  await press('Get actual');
  await app.back();

  await openModel('Light LC Server');
  await press('Get');
  await press('Off');
  await expect.poll(() => memory(app, LIGHT, 'light control')).toContain('"mode":false');
  await app.back();

  await openModel('Light LC Setup Server');
  await press('Get All');
  await expect(inFront.getByText('60000')).toBeVisible();
  await raise('Regulator Accuracy');
  await expect(inFront.getByText('5', { exact: true })).toBeVisible();
  await app.back();

  await openModel('Scene Server');
  await press('Get');
  await expect(inFront.getByText('2, 3, 4, 5')).toBeVisible();
  await press('Clear all');
  await expect(inFront.getByText('2, 3, 4, 5')).toBeHidden();
  await expect.poll(() => memory(app, LIGHT, 'scenes')).toContain('"scenes":[]');
  await app.back();

  await openModel('Time Server');
  await press('Get time');
  await expect(inFront.getByText('Unknown')).toBeHidden();
  await inFront.getByText('Publish', { exact: true }).tap();
  await app.text('Do not publish messages').tap();
  await expect(inFront.getByText('Unbound')).toBeVisible();
  await inFront.getByText('Publish', { exact: true }).tap();
  await app.text('Publish to the all nodes').tap();
  await expect(inFront.getByText('"address":"FFFF"')).toBeVisible();
});

test('a sensor tells what it measures; a silent and a refusing one each mark the button', async ({
  page,
}) => {
  const app = await openDevice(page, SENSOR, 'debugOptions');
  const inFront = page.getByTestId('page.ModelDebugScreen');
  await app.text('Sensor Setup Server').tap();
  await expect(app.text('No sensor descriptors known')).toBeVisible();
  await app.text('Get Sensor Descriptors').tap();
  await app.text('Sensor Cadence Get').tap();
  await expect(inFront.getByText('Unknown')).toHaveCount(0);

  await misbehave(page, SENSOR, { does: 'lose the answer', message: 'SensorDescriptorGet' });
  await app.text('Get Sensor Descriptors').tap();
  await app.passTimeUntil(app.text('Get Sensor Descriptors ⚠'));
  await app.back();

  await app.text('Vendor Model 07E91000').tap();
  await misbehave(page, SENSOR, { does: 'refuse', message: 'KvoPropertyGet' });
  await app.text('Gateway Status').tap();
  await expect(app.text('Gateway Status ⚠')).toBeVisible();
});
