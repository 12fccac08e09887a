import { expect, type Page, test } from '@playwright/test';
import { fromUInt8StringWithLength, fromUInt8StringWithLengthArray } from '@/bluetooth-mesh/values/bytes';
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { homeWifi } from '@/simulator/devices/homeWifi';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { bluetoothIndicator, button, cloud, dashboard, device, dialog, header, settings, tabBar } = testIds;
const { wifi, mqtt } = device.gateway;
const { register } = cloud;

const GATEWAY = 'com.orvanta.gateway';

type Phone = 'android' | 'ios';

/** A home of an owner, whose gateway is new. */
async function openHome(page: Page, phone: Phone = 'android', mode: 'user' | 'project' = 'user') {
  const app = await AppDriver.open(page, { phone, mode });
  await app.furnish([GATEWAY, 'com.orvanta.led.white']);
  await app.connect();
  return app;
}

const pullCable = (app: AppDriver) =>
  app.page.evaluate((type) => window.simulator!.device(type).press('Network cable'), GATEWAY);

/** From the page that asks for an account, or from the settings. */
async function signUp(app: AppDriver) {
  await app.tap(register.button);
  await app.find(register.email.input).fill('ada@home.example');
  await app.tap(register.email.next);
  await app.find(register.password.input).fill('correct horse');
  await app.tap(register.password.next);
  await app.tap(register.accept.terms);
  await app.tap(register.accept.privacy);
  await app.tap(register.accept.next);
}

async function signUpBefore(app: AppDriver) {
  await app.tap(header.settingsButton);
  await app.tap(settings.account.button);
  await signUp(app);
  await app.shows('CloudOverviewScreen');
  await app.tap(header.cancel);
  await app.tap(header.cancel);
}

/** What the gateway has been told under a property. */
const written = (app: AppDriver, id: KvoPropertyId) =>
  app.page.evaluate(
    ([type, key]) => {
      const { texts } = window.simulator!.device(type).record.memory.states['gateway 1'] as {
        texts: Record<number, number[]>;
      };
      return texts[key];
    },
    [GATEWAY, id] as const,
  );

/** The place of the gateway in the cloud, as the cloud has it. */
const placeInCloud = (app: AppDriver) =>
  app.page.evaluate(() => {
    const { accounts } = JSON.parse(localStorage['simulated-cloud\\records']);
    const [{ gateway }, ...others] = accounts[0].networks;
    return others.length === 0 ? `${gateway.id} ${gateway.token}` : 'several networks';
  });

async function finish(app: AppDriver) {
  await expect(app.text('Your gateway is set up and ready to use')).toBeVisible();
  expect(await written(app, KvoPropertyId.GatewayToken)).toEqual(
    fromUInt8StringWithLength(await placeInCloud(app)),
  );
  await app.tap(button.finish);
  await app.shows('DeviceScreen');
  await expect(app.find(device.gateway.alexa)).toBeVisible();
  await app.page.evaluate(() => window.simulator!.cloud.internet.turn(false));
  await app.tap(device.gateway.alexa);
  await expect(app.text(/can't be reached/)).toBeVisible();
}

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a gateway is set up by cable, and its owner gets an account on the way`, async ({
    page,
  }) => {
    const app = await openHome(page, phone);
    await pullCable(app);
    await app.tap(dashboard.gateway);
    await expect(app.text('Connect the gateway to your router with an Ethernet cable')).toBeVisible();
    await expect(app.find(wifi.use)).toHaveCount(0);
    await pullCable(app);
    await app.shows('GatewayCloudConnectionScreen');
    await app.tap(device.gateway.connect);
    await signUp(app);
    await finish(app);
  });

  test(`${phone}: a gateway joins the Wi-Fi of the phone, after a wrong password`, async ({ page }) => {
    const app = await openHome(page, phone, 'project');
    await signUpBefore(app);
    await pullCable(app);
    await app.tap(header.settingsButton);
    await app.tap(settings.expert.button);
    await app.text('Activate expert settings').tap();
    await app.tap(settings.expert.gatewayWifi);
    await app.tap(header.cancel);
    await app.text('Control mode').tap();
    await app.find(dialog.option).last().tap();
    await app.tap(header.cancel);

    await app.tap(dashboard.gateway);
    await app.tap(wifi.use);
    await app.tap(wifi.ssid);
    await page.clock.install();
    await app.find(wifi.password).fill('sunny morning');
    await app.tap(wifi.connect);
    await expect(app.text('Connecting to WiFi')).toBeVisible();
    await app.passTimeUntil(app.text('No connection to the WiFi network'));
    await app.tap(button.retry);
    await app.find(wifi.password).fill(homeWifi.password);
    await app.tap(wifi.connect);
    await app.passTimeUntil(app.text('Your gateway is set up and ready to use'));
    await finish(app);
  });
}

test('a gateway whose owner the cloud has logged out asks for the account first', async ({ page }) => {
  const app = await openHome(page);
  await signUpBefore(app);
  await page.evaluate(() => window.simulator!.cloud.linvo.endSessions());
  await app.tap(dashboard.gateway);
  await app.shows('GatewayCloudConnectionScreen');
});

test('a gateway that tells nothing of itself is taken along, and nobody waits for a slow cloud', async ({
  page,
}) => {
  const app = await openHome(page);
  await signUpBefore(app);
  await pullCable(app);
  const mend = await page.evaluateHandle(
    ([type, property]) => {
      window.simulator!.device(type).fail({ does: 'lose the answer', property });
      return window.simulator!.cloud.fail({ call: 'POST /gateways', does: 'hang' });
    },
    [GATEWAY, KvoPropertyId.GatewayStatus] as const,
  );
  await page.clock.install();
  await app.tap(dashboard.gateway);
  const waiting = app.text('Your gateway is being connected to the cloud');
  await app.passTimeUntil(waiting);
  await app.back();
  await app.shows('Root');
  await app.tap(header.settingsButton);
  await app.text(/^Gateway$/).tap();
  await app.tap(device.gateway.connect);
  await app.passTimeUntil(waiting);
  await mend.evaluate((answer) => answer());
  await finish(app);
});

test('a gateway that loses its power on the way to the cloud gets there at the next try, and is not to be reset', async ({
  page,
}) => {
  const app = await openHome(page);
  await signUpBefore(app);
  const mend = await page.evaluateHandle(() =>
    window.simulator!.cloud.fail({ call: 'POST /gateways', does: 'hang' }),
  );
  await page.clock.install();
  await app.tap(dashboard.gateway);
  await app.passTimeUntil(app.text('Your gateway is being connected to the cloud'));
  await app.power(GATEWAY, false);
  await mend.evaluate((answer) => answer());
  await app.passTimeUntil(app.text('Configuration error'));
  await expect(app.text(/[Rr]eset/)).toHaveCount(0);
  await app.power(GATEWAY, true);
  await app.text(/^Try again$/).tap();
  await app.passTimeUntil(app.text('Your gateway is set up and ready to use'));
});

/** From the home page, which knows that it is no new one. */
async function openGateway(app: AppDriver) {
  await app.tap(tabBar.dashboard);
  await app.tap(dashboard.alexa);
}

/** The gateway is in the cloud, and once was on a Wi-Fi that has another password now. */
async function openLinkedHome(page: Page, phone: Phone) {
  const app = await openHome(page, phone);
  await signUpBefore(app);
  await app.tap(dashboard.gateway);
  await expect(app.text('Your gateway is set up and ready to use')).toBeVisible();
  await app.tap(button.finish);
  await expect(app.find(device.gateway.alexa)).toBeVisible();
  await page.evaluate(
    ([type, id, credentials]) => {
      const { texts } = window.simulator!.device(type).record.memory.states['gateway 1'] as {
        texts: Record<number, number[]>;
      };
      texts[id] = credentials;
    },
    [
      GATEWAY,
      KvoPropertyId.GatewayWifi,
      fromUInt8StringWithLengthArray([homeWifi.ssid, 'sunny morning']),
    ] as const,
  );
  return app;
}

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: a gateway that has lost the internet says so, and learns the new password`, async ({
    page,
  }) => {
    const app = await openLinkedHome(page, phone);
    await app.tap(header.cancel);
    await pullCable(app);
    await page.evaluate(() => window.simulator!.cloud.internet.turn(false));
    await openGateway(app);
    await expect(app.find(device.gateway.connect)).toHaveText('Connect to the internet');
    await page.evaluate(() => window.simulator!.cloud.internet.turn(true));
    await app.tap(device.gateway.connect);
    await app.shows('GatewayNetworkConfigurationScreen');
    await app.tap(wifi.use);
    await app.tap(wifi.ssid);
    await app.find(wifi.password).fill(homeWifi.password);
    await app.tap(wifi.connect);
    await finish(app);
  });
}

test('a gateway without power is unreachable until it has some again, and stays no new one', async ({
  page,
}) => {
  const app = await openLinkedHome(page, 'android');
  await app.tap(header.cancel);
  await page.clock.install();
  await app.power(GATEWAY, false);
  await openGateway(app);
  await app.passTimeUntil(app.text('Device unreachable'));
  await app.power(GATEWAY, true);
  await app.passTimeUntil(app.find(device.gateway.alexa));
});

test('away from home, the page of a gateway says what is known, and waits for no connection', async ({
  page,
}) => {
  const app = await openLinkedHome(page, 'android');
  await app.tap(header.cancel);
  await page.clock.install();
  await page.evaluate(() => {
    for (const hardware of window.simulator!.devices) hardware.reach = 'by nobody';
  });
  await app.tap(header.settingsButton);
  await app.text(/^Gateway$/).tap();
  const isSearching = page.locator('body').filter({ has: app.find(bluetoothIndicator.connecting) });
  await app.passTimeUntil(isSearching.filter({ has: app.find(device.gateway.alexa) }));
});

test('a certificate arrives whole although every third part gets lost, at the second start', async ({
  page,
}) => {
  const app = await openHome(page, 'android', 'project');
  const certificate = `-----BEGIN CERTIFICATE-----\n${'bWVzaA'.repeat(40)}\n-----END CERTIFICATE-----\n`;
  await app.openDevice(GATEWAY);
  await app.tap(device.actions.menu.toggle);
  await app.tap(device.actions.menu.mqtt);
  await expect(app.find(mqtt.upload.serverCertificate)).toHaveCount(0);
  await app.find(mqtt.input.url).fill('mqtts://home:8883');
  const upload = async (name: string) => {
    await page.evaluate((file) => window.simulator!.phone.filePicker.choose(file), {
      name,
      text: certificate,
    });
    await app.tap(mqtt.upload.serverCertificate);
    await app.shows('GatewayMqttUploadLoadingScreen');
  };
  await upload('first.pem');
  await app.text('Cancel').tap();
  await app.shows('GatewayMqttSettingsScreen');

  await page.evaluate(
    ([type, parts]) => {
      for (let chunk = 0; chunk < parts; chunk += 3) {
        window.simulator!.device(type).fail({ does: 'lose the message', chunk, times: 1 });
      }
    },
    [GATEWAY, certificate.length / 8] as const,
  );
  await page.clock.install();
  await upload('second.pem');
  await app.passTimeUntil(app.text('File uploaded'));
  await app.tap(button.finish);
  await expect(app.text('second.pem')).toBeVisible();
  const files = await page.evaluate((type) => {
    const held = window.simulator!.device(type).record.memory.states['gateway 1'] as { files: object };
    return Object.values(held.files);
  }, GATEWAY);
  expect(files.map((bytes: number[]) => String.fromCharCode(...bytes))).toEqual([certificate]);

  await app.find(mqtt.input.username).fill('ada');
  await app.find(mqtt.input.password).fill('secret');
  await app.tap(mqtt.button.save);
  await app.passTimeUntil(app.text('Saved mqtt settings'));
  await app.tap(button.finish);
  await app.shows('DeviceScreen');
  expect(await written(app, KvoPropertyId.MqttUri)).toEqual(fromUInt8StringWithLength('mqtts://home:8883'));
});

test('whoever tells a gateway something without Bluetooth reads so, and can try again', async ({ page }) => {
  const app = await openHome(page, 'android', 'project');
  const turn = (isOn: boolean) => page.evaluate((on) => window.simulator!.phone.bluetooth.turn(on), isOn);
  /** Bluetooth is off. */
  const tryAgainAfter = async (failure: string) => {
    await app.passTimeUntil(app.text(failure));
    await expect(app.text(/[Rr]eset/)).toHaveCount(0);
    await expect(app.text('Bluetooth off')).toBeVisible();
    await turn(true);
    await expect(app.text('Bluetooth off')).toBeHidden();
    await app.tap(button.retry);
  };
  await app.openDevice(GATEWAY);
  await app.tap(device.actions.menu.toggle);
  await app.tap(device.actions.menu.mqtt);
  await app.find(mqtt.input.url).fill('mqtts://home:8883');
  await page.evaluate(() => {
    const text = '-----BEGIN CERTIFICATE-----\nbWVzaA\n-----END CERTIFICATE-----\n';
    window.simulator!.phone.filePicker.choose({ name: 'home.pem', text });
  });
  await page.clock.install();
  await turn(false);
  await app.tap(mqtt.upload.serverCertificate);
  await tryAgainAfter('Upload failed');
  await app.passTimeUntil(app.text('File uploaded'));
  await app.tap(button.finish);

  await turn(false);
  await app.tap(mqtt.button.save);
  await tryAgainAfter('Configuration error');
  await app.passTimeUntil(app.text('Saved mqtt settings'));
});
