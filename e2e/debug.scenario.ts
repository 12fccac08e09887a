/*
 * Works through the debug screens of simulated devices: the page of each mesh model on a node, and
 * the debug screen reached after tapping the version number. Presses and slider steps go through
 * the app, and the outcome is read from the page or from what the simulated device has stored.
 * Devices can also be told to lose or refuse an answer, or be powered off, to see how a button
 * shows failure. The page's clock is installed before the app opens, so that waiting for a missing
 * answer can be shortened.
 */
import { expect, type Page, test } from '@playwright/test';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { Fault } from '@/simulator/home/Faults';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { menu } = testIds.device.actions;
const LIGHT = 'de.steinel.light';
const LAMP = 'com.orvanta.led.white';
const SENSOR = 'de.steinel.sensor.truepresence';

/** The menu of a device leads to its node while the build has the debug options on. */
async function openNode(page: Page, type: DeviceType): Promise<AppDriver> {
  await page.clock.install();
  const app = await AppDriver.open(page, { flags: 'debugOptions' });
  await app.furnish([type]);
  await app.connect();
  await openFromMenu(app, type);
  return app;
}

async function openFromMenu(app: AppDriver, type: DeviceType): Promise<void> {
  await app.openDevice(type);
  await app.tap(menu.toggle);
  await app.tap(menu.debug);
}

/**
 * An evaluate takes one argument, so type and fault travel as a pair; void keeps the return value
 * of fail from being sent back.
 */
const misbehave = (page: Page, type: DeviceType, fault: Fault): Promise<void> =>
  page.evaluate(([key, mistake]) => void window.simulator!.device(key).fail(mistake), [type, fault] as const);

/** What a device keeps under a name. */
const memory = async (app: AppDriver, type: DeviceType, name: string) =>
  JSON.stringify(await app.registers(type, name));

test('every model of a light is read and set on a page of its own', async ({ page }) => {
  const app = await openNode(page, LIGHT);
  const inFront = page.getByTestId('page.ModelDebugScreen');
  // Exact names keep "Get" apart from "Get All". The index chooses among buttons with the same
  // name, such as the second "Off".
  const press = (name: string, index = 0) =>
    inFront.getByRole('button', { name, exact: true }).nth(index).tap();
  const openModel = async (name: string) => {
    await app.shows('NodeDebugScreen');
    // The first search may also match longer texts, so the exact one narrows it to the model
    // itself. The node page has to be in front first, as the tests come back from the previous
    // model.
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

  await openModel('Generic Level Server');
  await raise('Level');
  // The light was off, at the lowest level a signed 16-bit number can hold, -32768. One step above
  // that already counts as on.
  await expect.poll(() => app.isOn(LIGHT)).toBe(true);
  await expect(inFront.getByText('-32768')).toBeHidden();
  await app.back();

  await openModel('Light Lightness Server');
  await raise('Lightness');
  await expect.poll(() => app.isOn(LIGHT)).toBe(true);
  await press('Get actual');
  await app.back();

  await openModel('Light LC Server');
  await press('Get');
  await press('Off');
  // The page could show a mode that was never stored, so the device's own registers are read.
  await expect.poll(() => memory(app, LIGHT, 'light control')).toContain('"mode":false');
  await app.back();

  await openModel('Light LC Setup Server');
  await press('Get All');
  await expect(inFront.getByText('60000')).toBeVisible();
  await raise('Regulator Accuracy');
  // An exact match is needed, since other numbers on the page may contain a 5.
  await expect(inFront.getByText('5', { exact: true })).toBeVisible();
  await app.back();

  await openModel('Scene Server');
  await press('Get');
  await expect(inFront.getByText('2, 3, 4, 5')).toBeVisible();
  await press('Clear all');
  // The scenes have to vanish both from the page and from the device's memory.
  await expect(inFront.getByText('2, 3, 4, 5')).toBeHidden();
  await expect.poll(() => memory(app, LIGHT, 'scenes')).toContain('"scenes":[]');
  await app.back();

  await openModel('Scheduler Server');
  // The sixteen entries are unknown until the device is asked, and only then known to be empty.
  await expect(inFront.getByRole('img', { name: '16 unknown' })).toBeVisible();
  await press('Get schedules');
  await expect(inFront.getByRole('img', { name: '16 empty' })).toBeVisible();
  await app.back();

  await openModel('Time Setup Server');
  await press('Get time role');
  await expect(inFront.getByText('Time Relay')).toBeVisible();
  await app.back();

  await openModel('Time Server');
  await press('Get time');
  await expect(inFront.getByText('Unknown')).toBeHidden();
  await inFront.getByText('Publish', { exact: true }).tap();
  await app.text('Do not publish messages').tap();
  await expect(inFront.getByText('Unbound')).toBeVisible();
  await inFront.getByText('Publish', { exact: true }).tap();
  await app.text('Publish to the all nodes').tap();
  // FFFF is the mesh address that reaches all nodes, while C005 further down lies in the range of
  // group addresses, which begins at C000.
  await expect(inFront.getByText('"address": "FFFF"')).toBeVisible();
  await inFront.getByText('Publish', { exact: true }).tap();
  await app.text('Publish to a rooms group address').tap();
  await app.text('Living room').tap();
  await app.text('Save').tap();
  await expect(inFront.getByText('"address": "C005"')).toBeVisible();
});

test('a sensor tells what it measures; a silent and a refusing one each mark the button', async ({
  page,
}) => {
  const app = await openNode(page, SENSOR);
  const inFront = page.getByTestId('page.ModelDebugScreen');
  const openModel = (name: string) => app.text(name).first().tap();
  await openModel('Sensor Setup Server');
  // The setup page works with descriptors that the Sensor Server page fetches, so it has nothing
  // to offer until that page has been used. This is why it is opened twice.
  await expect(app.text('No sensor descriptors known')).toBeVisible();
  await app.back();
  await openModel('Sensor Server');
  await app.text('Get Sensor Descriptors').tap();
  await expect(inFront.getByText('MotionSensed')).toBeVisible();
  await app.back();
  await openModel('Sensor Setup Server');
  await app.text('Sensor Cadence Get').tap();
  await expect(inFront.getByText('Unknown')).toHaveCount(0);

  await misbehave(page, SENSOR, { does: 'lose the answer', message: 'SensorDescriptorGet' });
  await app.text('Get Sensor Descriptors').tap();
  // No answer ever arrives here, so the mark appears only once the app has given up waiting, and
  // time has to be moved on for that.
  await app.passTimeUntil(app.text('Get Sensor Descriptors ⚠'));
  await app.back();

  await openModel('Vendor Model 07E91000');
  await misbehave(page, SENSOR, { does: 'refuse', message: 'KvoPropertyGet' });
  await app.text('Gateway Status').tap();
  // A refusal is an answer, so the mark comes without any time being passed.
  await expect(app.text('Gateway Status ⚠')).toBeVisible();
});

test('the debug mode lets a developer ask a lamp, which falls silent and comes back', async ({ page }) => {
  await page.clock.install();
  const app = await AppDriver.open(page);
  await app.furnish([LAMP, SENSOR]);
  await app.connect();
  await app.tap(testIds.header.settingsButton);
  await app.text(/^About$/).tap();
  // No flag was set when this app was opened; the debug entry in the device menu depends on these
  // taps.
  for (let tap = 1; tap <= 11; tap++) await app.tap(testIds.settings.version.button);
  await app.back();
  await app.back();
  await openFromMenu(app, LAMP);
  await app.shows('DeviceDebugScreen');
  const answer = app.find('debugMessage');

  const drag = async (name: string, key: 'ArrowLeft' | 'ArrowRight') => {
    const slider = app.find('page.DeviceDebugScreen').getByRole('slider', { name });
    // 31 presses are enough to cross either slider from end to end: the interval goes up to 31,
    // and the retransmissions stop at 7, where further presses change nothing.
    for (let step = 0; step < 31; step++) await slider.press(key);
  };
  await drag('Relay retransmissions', 'ArrowRight');
  await drag('Relay retransmit interval', 'ArrowRight');
  await app.text('Set relay').tap();
  // The interval counts steps of 10 ms, starting with one: (31 + 1) × 10 = 320 ms.
  await expect(answer).toHaveText('relay: "on" count: 1 + 7 interval: 31 (320ms)');
  await drag('Relay retransmissions', 'ArrowLeft');
  await app.text('Set relay').tap();
  // With no retransmissions left, the relay is set to off; the interval keeps its value.
  await expect(answer).toHaveText('relay: "off" count: 1 + 0 interval: 31 (320ms)');

  await app.power(LAMP, false);
  await app.text('Get on power up').tap();
  await app.passTimeUntil(app.text('Get on power up ⚠'));
  await expect(answer).toHaveText('error: MeshMissingResponseError');
  await app.power(LAMP, true);
  await app.text('Get on power up').tap();
  await expect(answer).toHaveText('got generic power up: lastState');
  // A successful answer has to clear the mark that the earlier silence left on the same button.
  await expect(app.text('Get on power up ⚠')).toBeHidden();
});
