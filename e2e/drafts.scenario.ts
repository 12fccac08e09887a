import { expect, type Page, test } from '@playwright/test';
import { AppDriver } from './AppDriver';
import { EveryPage } from './EveryPage';

/** Pages that are about one kind of device say so for the others. */
const DEVICES = [
  'com.orvanta.led.rgb',
  'de.jung.sensor.motion.1m',
  'de.kesseboehmer.flapfitting',
  'com.orvanta.furniture.sensor.mains',
  'com.orvanta.gateway',
] as const;

/** They begin to work at once, or need what a service has answered. */
const WORK = /Loading|Progress|Process|Deletion|Configuring|Success|Fatal|Test|Oauth|ServiceScreen|^Root$/;
/** What is typed there belongs to a flow, whose next pages go on with it. */
const IN_FLOWS = /(?<!Device)NamingScreen$|EmailScreen$/;
/** What is chosen there holds until the app ends. */
const FOR_TODAY = 'SettingsAdvancedConnectionScreen';
/** They take time to fill in: what was typed waits there until it is saved, or the app ends. */
const FORMS = ['GatewayMqttSettingsScreen', 'FeedbackScreen'];

const FIELDS = 'input, textarea, [role=slider]';

/** What pages can be about, for each device: every page takes of it what it needs. */
const findSubjects = (page: Page) =>
  page.evaluate(() => {
    const records = Object.keys(localStorage)
      .filter((key) => /^kvo-mesh-db.(network|node)\./.test(key))
      .map((key) => JSON.parse(localStorage[key]!));
    const idsOf = (field: string): string[] =>
      records.flatMap((record) => record[field] ?? []).map(({ id }) => id);
    const [groupId] = idsOf('kvo_groups');
    const [sceneId] = idsOf('kvo_scenes');
    const others = { moduleId: 0, button: 'A', target: 'tap', allowedActions: [] };
    return idsOf('kvo_devices').map((deviceId) => ({
      ...others,
      ...{ deviceId, gatewayId: deviceId, groupId, sceneId, presetId: sceneId },
    }));
  });

test('what was typed or moved on a page ends with it, unless it is a long form', async ({ page }) => {
  test.setTimeout(300_000);
  const app = await AppDriver.open(page, { mode: 'project', reachesDevices: true });
  await app.furnish(DEVICES);
  await app.connect();
  const subjects = await findSubjects(page);
  let everyPage = await EveryPage.of(page);
  const fields = page.locator(FIELDS).filter({ visible: true });
  const read = () =>
    fields.evaluateAll((found) =>
      found.map((field) => (field as HTMLInputElement).value ?? field.ariaValueText),
    );

  const addresses = (await everyPage.list(subjects[0]!)).filter(
    ({ name }) => !WORK.test(name) && !IN_FLOWS.test(name) && name !== FOR_TODAY,
  );
  const visited = await everyPage.having(FIELDS, addresses, subjects);
  for (const [address, subject] of visited) {
    await everyPage.open(address, subject);
    for (const field of await fields.all()) {
      if (await field.isDisabled()) continue;
      if ((await field.getAttribute('role')) === 'slider') await field.press('ArrowRight');
      else await field.fill('12');
    }
    await everyPage.leave();
  }
  const openAgain = async () => {
    const found: Record<string, unknown> = {};
    for (const [address, subject] of visited) {
      await everyPage.open(address, subject);
      found[address.name] = await read();
      await everyPage.leave();
    }
    return found;
  };
  // An app that has just been started knows only what is stored, and what the devices say.
  const later = await openAgain();
  for (const name of FORMS) {
    expect(later[name]).toContain('12');
    delete later[name];
  }
  await app.connect();
  everyPage = await EveryPage.of(page);
  const afterStart = await openAgain();
  for (const name of FORMS) expect(afterStart[name]).not.toContain('12');
  expect(afterStart).toMatchObject(later);
});
