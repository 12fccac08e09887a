import { Option } from 'effect';
import { when } from 'mobx';
import { afterEach, expect, test, vi } from 'vitest';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import type { DeviceType } from '@/catalogue/vendorMap';
import { type LogRecord, logSettings } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { isOfKind } from '@/devices/families/DeviceOfKind';
import { installer } from '@/simulator/bench/installer';
import { openBench } from '@/simulator/bench/openBench';
import { logIn, openWithAccount, PASSWORD } from '@/simulator/bench/openWithAccount';
import { simulatedCloud } from '@/simulator/cloud/SimulatedCloud';
import { homeWifi } from '@/simulator/devices/homeWifi';
import { CertificateFileError, GatewayBlobChunksMissingError } from './CertificateUploadTask';
import { type CertificateSlot, certificateSlots } from './certificateSlots';
import type { Gateway } from './Gateway';

const { GatewayStatus, GatewayToken, GatewayWifi, MqttCredentials, MqttTopic, MqttUri } = KvoProperty.ids;
const block = (name: string) => `-----BEGIN ${name}-----\n${'mesh'.repeat(20)}\n-----END ${name}-----\n`;
/** With its key, as some brokers hand it out. */
const CERTIFICATE = block('CERTIFICATE') + block('RSA PRIVATE KEY');

afterEach(() => {
  logSettings.sinks = [];
});

async function openWithGateway(others: readonly DeviceType[] = []) {
  const bench = await openWithAccount({ devices: ['com.orvanta.gateway', ...others] });
  const device = bench.deviceStore.realDevices[0]!;
  if (!isOfKind(device, 'gateway')) throw new Error('The first device is no gateway');
  const hardware = bench.hardware[0]!;
  /** What the gateway holds. */
  const written = () => {
    const { texts, files } = hardware.record.memory.states['gateway 1'] as {
      texts: Record<number, number[]>;
      files: Record<string, number[]>;
    };
    const textOf = (bytes: readonly number[] = []) => new TextDecoder().decode(new Uint8Array(bytes));
    return {
      text: (id: number) => textOf(texts[id]?.slice(1)),
      file: (blobId: number) => textOf(files[`0${blobId}`.padEnd(16, '0')]),
    };
  };
  return { ...bench, device, gateway: device.own, hardware, written };
}

test('a gateway gets its place in the cloud once, however often it is asked for', async () => {
  const { gateway, network, cloudStore, deviceStore, written, restart } = await openWithGateway();
  expect(deviceStore.unconfiguredGateways).toHaveLength(1);
  await Promise.all([gateway.configure(network, cloudStore), gateway.configure(network, cloudStore)]);
  await gateway.configure(network, cloudStore);
  await runPromiseSafe(cloudStore.fetchNetworks());
  expect(cloudStore.networkList).toHaveLength(1);
  const { cloudNetworkId } = cloudStore.networkList[0]!;
  const { id, token } = Option.getOrThrow(await runPromiseSafe(cloudStore.getGateway(cloudNetworkId)));
  expect(written().text(GatewayToken)).toBe(`${id} ${token}`);
  expect((await restart()).deviceStore.configuredGateways).toHaveLength(1);
});

test('a gateway is connected also in a copy of the network that is older than its place in the cloud', async () => {
  const { gateway, network, cloudStore, networkStore, restart } = await openWithGateway();
  await gateway.configure(network, cloudStore);
  await cloudStore.networkList[0]?.download('replaced');
  expect(networkStore.networkActive?.deviceStore.configuredGateways).toHaveLength(1);
  expect(cloudStore.networkList).toMatchObject([{ cloudState: 'synced' }]);
  expect((await restart()).deviceStore.configuredGateways).toHaveLength(1);
});

test('a gateway that never got its key is connected in no copy of the network for long', async () => {
  const { gateway, network, cloudStore, networkStore, hardware, written } = await openWithGateway();
  const mend = hardware.fail({ does: 'refuse', property: GatewayToken });
  await gateway.configure(network, cloudStore);
  await cloudStore.networkList[0]?.download('replaced');
  mend();
  const copy = networkStore.networkActive!;
  copy.link.connect();
  const { own } = copy.deviceStore.realDevices[0] as unknown as { own: Gateway };
  await vi.advanceTimersByTimeAsync(10_000);
  await own.checkAccount(copy, cloudStore);
  expect(own.isInCloud).toBe(false);
  await own.configure(copy, cloudStore);
  expect([own.configState.state, written().text(GatewayToken)]).toEqual([
    'done',
    expect.stringContaining(' '),
  ]);
});

test('a network that could not be looked up is not uploaded a second time', async () => {
  const { gateway, network, cloudStore, written } = await openWithGateway();
  await runPromiseSafe(cloudStore.uploadNetwork(network));
  const mend = simulatedCloud.fail({ call: 'GET /networks', does: 'refuse' });
  await gateway.configure(network, cloudStore);
  expect(gateway.configState).toMatchObject({ state: 'error', error: { status: 500 } });
  mend();
  await gateway.configure(network, cloudStore);
  expect(gateway.configState).toEqual({ state: 'done' });
  expect(written().text(GatewayToken)).not.toBe('');
  expect(cloudStore.networkList).toHaveLength(1);
});

test('another account gets a gateway only if it takes it over, and its former one notices', async () => {
  const { gateway, device, hardware, network, cloudStore, email, written, restart } = await openWithGateway();
  await gateway.configure(network, cloudStore);
  const first = written().text(GatewayToken);
  await runPromiseSafe(cloudStore.logout());
  cloudStore.onChangeEmail(`other.${email}`);
  cloudStore.onChangePassword(PASSWORD);
  await runPromiseSafe(cloudStore.tryRegister());

  await gateway.configure(network, cloudStore);
  expect(gateway.configState.state).toBe('elsewhere');
  // As on a phone that got the network before the gateway was connected.
  const { gatewaySettings } = device.record;
  device.update({ gatewaySettings: null });
  await gateway.configure(network, cloudStore);
  expect(gateway.configState.state).toBe('elsewhere');
  expect([written().text(GatewayToken), cloudStore.networkList]).toEqual([first, []]);
  const failWith = async (does: 'lose the message' | 'refuse', property?: number) => {
    const mend = hardware.fail({ does, property });
    await gateway.configure(network, cloudStore, true);
    expect(gateway.configState.state).toBe('error');
    mend();
  };
  await failWith('lose the message');
  expect(cloudStore.networkList).toEqual([]);
  device.update({ gatewaySettings });
  await failWith('refuse', GatewayToken);
  await gateway.configure(network, cloudStore);
  expect(gateway.configState.state).toBe('done');
  expect(written().text(GatewayToken)).not.toBe(first);

  await runPromiseSafe(cloudStore.logout());
  const again = await restart();
  await logIn(again.cloudStore, email);
  const { own } = again.deviceStore.realDevices[0] as unknown as { own: Gateway };
  await own.checkAccount(again.network, again.cloudStore);
  expect(own.configState.state).toBe('elsewhere');
});

test('a gateway is connected to no account but the one that it was to be connected to', async () => {
  const { gateway, network, cloudStore, email, written } = await openWithGateway();
  const answer = simulatedCloud.fail({ call: 'GET /networks', does: 'hang', times: 1 });
  const linking = gateway.configure(network, cloudStore);
  await vi.advanceTimersByTimeAsync(100);
  await runPromiseSafe(cloudStore.logout());
  cloudStore.onChangeEmail(`other.${email}`);
  cloudStore.onChangePassword(PASSWORD);
  await runPromiseSafe(cloudStore.tryRegister());
  answer();
  await linking;
  await runPromiseSafe(cloudStore.fetchNetworks());
  expect([written().text(GatewayToken), cloudStore.networkList]).toEqual(['', []]);
});

test.each([null, '', {}, { token: 'x' }])('%j about a gateway says that the cloud has none', async (body) => {
  const { gateway, network, cloudStore, written } = await openWithGateway();
  await runPromiseSafe(cloudStore.uploadNetwork(network));
  const { handle } = simulatedCloud;
  simulatedCloud.handle = async (request) =>
    request.method === 'GET' && request.url.pathname.includes('/gateways/')
      ? { status: 200, body }
      : handle.call(simulatedCloud, request);
  await gateway.configure(network, cloudStore);
  simulatedCloud.handle = handle;
  expect(gateway.configState.state).toBe('done');
  expect(written().text(GatewayToken)).not.toContain('undefined');
});

test('a gateway that refuses its token is not connected', async () => {
  const { gateway, network, cloudStore, hardware, deviceStore } = await openWithGateway();
  hardware.fail({ does: 'refuse', property: GatewayToken });
  await gateway.configure(network, cloudStore);
  expect(gateway.configState).toMatchObject({ state: 'error', error: { _tag: 'MeshRefusedError' } });
  expect(deviceStore.configuredGateways).toEqual([]);
});

test('a gateway is followed until it is on the internet, by one question at a time', async () => {
  const { gateway, hardware, simulator } = await openWithGateway();
  const connected = vi.fn();
  const questions = () => simulator.log.messages.filter(({ name }) => name === 'KvoPropertyGet').length;
  hardware.press('Network cable');
  gateway.awaitConnection(connected).unsubscribe();
  const page = gateway.awaitConnection(connected);
  await vi.advanceTimersByTimeAsync(14_000);
  expect(questions()).toBe(3);
  page.unsubscribe();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(questions()).toBe(3);

  gateway.awaitConnection(connected);
  await vi.advanceTimersByTimeAsync(1000);
  hardware.press('Network cable');
  expect(connected).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(5000);
  expect(connected).toHaveBeenCalledOnce();
});

test.each([
  ['the right password', homeWifi.password, undefined, ['connected']],
  ['a wrong password', 'sunny morning', undefined, ['failed']],
  ['a refusal', homeWifi.password, 'refuse', ['failed', 'failed']],
] as const)('a gateway joins the Wi-Fi or seems not to: %s', async (_, password, does, outcome) => {
  const { gateway, hardware } = await openWithGateway();
  const heard: string[] = [];
  hardware.press('Network cable');
  if (does) hardware.fail({ does, property: GatewayWifi });
  gateway.onSetSsid(homeWifi.ssid);
  gateway.onSetPassword(password);
  const joining = gateway.joinWifi(
    () => heard.push('connected'),
    () => heard.push('failed'),
  );
  await vi.advanceTimersByTimeAsync(30_000);
  expect(heard).toEqual(outcome);
  if (outcome[0] === 'failed') {
    hardware.press('Network cable');
    await vi.advanceTimersByTimeAsync(6000);
    expect(heard.at(-1)).toBe('connected');
  }
  joining.unsubscribe();
});

test('a gateway that tells nothing of itself counts as connected, but not one without power', async () => {
  const { gateway, hardware, network } = await openWithGateway(['com.orvanta.led.white']);
  const connected = vi.fn();
  hardware.press('Network cable');
  hardware.fail({ does: 'lose the answer', property: GatewayStatus });
  hardware.power(false);
  gateway.awaitConnection(connected);
  await vi.advanceTimersByTimeAsync(120_000);
  expect(connected).not.toHaveBeenCalled();
  hardware.power(true);
  network.link.connect();
  await vi.advanceTimersByTimeAsync(120_000);
  expect(connected).toHaveBeenCalledOnce();
});

test.each([
  ['its cable is out', 'offline', ({ hardware }) => hardware.press('Network cable')],
  ['it has no power', 'silent', ({ hardware }) => hardware.power(false)],
  ['the phone is away', undefined, ({ network }) => network.link.disconnect()],
  [
    'its cable is out and the phone lacks its key',
    'offline',
    ({ hardware, device }) => {
      device.node.deviceKey = undefined;
      hardware.press('Network cable');
    },
  ],
  [
    'it has no status',
    'online',
    ({ hardware }) => hardware.fail({ does: 'lose the answer', property: GatewayStatus }),
  ],
] satisfies [string, Gateway['uplink'], (home: Awaited<ReturnType<typeof openWithGateway>>) => unknown][])(
  'a gateway keeps its place in the cloud when %s, and is %s',
  async (_, uplink, befall) => {
    const home = await openWithGateway(['com.orvanta.led.white']);
    const { gateway, network, cloudStore } = home;
    await gateway.configure(network, cloudStore);
    befall(home);
    const page = gateway.awaitConnection(() => {});
    await vi.advanceTimersByTimeAsync(6000);
    expect([gateway.uplink, gateway.isInCloud]).toEqual([uplink, true]);
    page.unsubscribe();
  },
);

test('a gateway that joins the network tells the other devices the time', async () => {
  const { add, deviceStore, simulator } = await openBench({ devices: ['com.orvanta.led.white'] });
  await add('com.orvanta.gateway');
  expect(deviceStore.unconfiguredGateways).toMatchObject([{ isModelKeyBound: true }]);
  expect(simulator.devices.at(-1)?.record.memory.states['time source 1']).toMatchObject({ role: 1 });
});

test('the settings of a broker are kept once the gateway has them all, but for the password', async () => {
  const { gateway, device, hardware, written, restart } = await openWithGateway();
  const { mqtt } = gateway;
  expect(mqtt.form.topic).toBe(`gw-${device.node.macBytes}`);
  mqtt.change('url', ' mqtt://home:1883 ');
  mqtt.change('username', 'ada');
  mqtt.change('password', ' secret ');
  const mend = hardware.fail({ does: 'refuse', property: MqttTopic });
  await mqtt.saveSettingsTask.runPromise();
  expect(mqtt.saveSettingsTask.hasError).toBe(true);
  expect(written().text(MqttUri)).toBe('');
  expect(device.record.gatewayMqttSettings).toBeUndefined();
  mend();
  await mqtt.saveSettingsTask.runPromise();
  expect(mqtt.saveSettingsTask.isComplete).toBe(true);
  expect(written().text(MqttUri)).toBe('mqtt://home:1883');
  expect(written().text(MqttCredentials)).toContain(' secret ');

  const [again] = (await restart()).deviceStore.realDevices;
  if (!again || !isOfKind(again, 'gateway')) throw new Error('The gateway is gone');
  expect(again.own.mqtt.form).toEqual({ ...mqtt.form, password: '' });
  again.update({ gatewayMqttSettingsClientKey: { name: 'key.pem', blobId: 3 } });
  await again.own.mqtt.deleteSettings();
  expect(again.own.mqtt.form).toMatchObject({ url: '', username: '' });
  expect(again.own.mqtt.certificateIn('clientKey')).toBeUndefined();
});

test('the gateway gets a name only with its password, and the form shows what it has', async () => {
  const { gateway, device, hardware, written, restart } = await openWithGateway();
  const { mqtt } = gateway;
  const type = (fields: Partial<typeof mqtt.form>) => {
    for (const [field, text] of Object.entries(fields)) mqtt.change(field as keyof typeof fields, text);
    return mqtt.isSendable;
  };
  expect(type({ url: 'mqtt://home', username: 'ada' })).toBe(false);
  expect(type({ username: '', password: 'secret' })).toBe(false);
  expect(type({ username: 'ada', clientId: 'linvo' })).toBe(true);
  await mqtt.saveSettingsTask.runPromise();

  const told = written().text(MqttCredentials);
  expect(type({ topic: 'attic', clientId: '' })).toBe(true);
  await mqtt.saveSettingsTask.runPromise();
  expect(mqtt.form).toMatchObject({ topic: 'attic', username: 'ada', clientId: 'linvo' });
  expect(written().text(MqttCredentials)).toBe(told);

  // What the gateway has taken before a failure is known after a restart.
  expect(type({ username: 'grace', password: 'other' })).toBe(true);
  hardware.fail({ does: 'refuse', property: MqttUri });
  await mqtt.saveSettingsTask.runPromise();
  const { own } = (await restart()).deviceStore.realDevices[0] as unknown as { own: Gateway };
  expect([own.mqtt.form.username, own.mqtt.isSendable]).toEqual(['grace', true]);
  device.own.forget();
  expect(mqtt.form).toMatchObject({ username: 'grace', password: 'other' });
  mqtt.forgetPassword();
  expect(mqtt.form).toMatchObject({ username: 'grace', password: '' });
  expect(type({ username: 'hedy' })).toBe(false);
});

test('what is typed while the gateway is told the rest waits for the next time', async () => {
  const { mqtt } = (await openWithGateway()).gateway;
  mqtt.change('url', 'mqtt://ada:secret@home');
  const isSaved = mqtt.saveSettingsTask.runPromise();
  mqtt.change('topic', 'attic');
  await isSaved;
  expect(mqtt.form).toMatchObject({ url: 'mqtt://home', topic: 'attic', username: 'ada', password: '' });
});

test('a gateway leaves its broker when it is given no address', async () => {
  const { gateway, written } = await openWithGateway();
  const { mqtt } = gateway;
  for (const url of ['mqtt://home', '']) {
    mqtt.change('url', url);
    expect(mqtt.isSendable).toBe(true);
    await mqtt.saveSettingsTask.runPromise();
    expect([written().text(MqttUri), mqtt.form.url]).toEqual([url, url]);
  }
});

test.each([
  ['mqtts://ada:s%40fe@home:8883/ws', 'mqtts://home:8883/ws', 'ada', 's@fe'],
  ['mqtt://ada:a:b%@home', 'mqtt://home', 'ada', 'a:b%'],
  ['mqtt://TOKEN@home', 'mqtt://TOKEN@home', '', ''],
  ['mqtt://ada:secret@', 'mqtt://ada:secret@', '', ''],
  ['mqtt://home/a@b', 'mqtt://home/a@b', '', ''],
])('a name and a password in %j have fields of their own', async (address, url, username, password) => {
  const { mqtt } = (await openWithGateway()).gateway;
  mqtt.change('url', address);
  expect(mqtt.form).toMatchObject({ url, username, password });
});

test('a password that was once stored within the address stays on the phone, and can be saved anew', async () => {
  const { device, network, simulator, restart } = await openWithGateway();
  device.update({ gatewayMqttSettings: { url: 'mqtt://ada:secret@home', topic: 'attic' } });
  await device.saveToStorage();
  const file = await simulator.phone.files.readFile(await network.prepareNetworkForUpload());
  expect(file).toContain(device.id);
  expect(file).not.toContain('secret');
  const { own } = (await restart()).deviceStore.realDevices[0] as unknown as { own: Gateway };
  expect(own.mqtt.form).toMatchObject({ url: 'mqtt://home', username: 'ada', password: 'secret' });
  expect(own.mqtt.isSendable).toBe(true);
});

test('texts that a gateway has no room for are told apart before they are sent', async () => {
  const { gateway } = await openWithGateway();
  const { mqtt } = gateway;
  mqtt.change('url', 'mqtt://home');
  const attempt = async (username: string, password: string) => {
    mqtt.change('username', username);
    mqtt.change('password', password);
    await mqtt.saveSettingsTask.runPromise();
    return [
      mqtt.isTooLong('username'),
      mqtt.isTooLong('password'),
      mqtt.isSendable,
      mqtt.saveSettingsTask.isComplete,
    ];
  };
  expect(await attempt('ü'.repeat(127), 'p'.repeat(118))).toEqual([false, false, true, true]);
  expect(await attempt('ü'.repeat(127), 'p'.repeat(119))).toEqual([false, true, false, false]);
  expect(await attempt('ü'.repeat(128), 'p')).toEqual([true, false, false, false]);
});

async function openWithFile(content = CERTIFICATE) {
  const bench = await openWithGateway();
  const { files } = bench.simulator.phone;
  const uri = `${files.paths.DocumentDirectoryPath}/broker.pem`;
  await files.writeFile(uri, content);
  const load = (slot: CertificateSlot = 'clientKey') =>
    bench.gateway.mqtt.loadCertificateTask(slot, { uri, name: 'broker.pem' });
  return { ...bench, load, mqtt: bench.gateway.mqtt };
}

test('a certificate arrives whole although parts of it get lost', async () => {
  const { hardware, load, mqtt, written } = await openWithFile();
  for (let chunk = 0; chunk * 8 < CERTIFICATE.length; chunk += 3) {
    hardware.fail({ does: 'lose the message', chunk, times: 1 });
  }
  const upload = load();
  await upload.runPromise();
  expect(upload.isComplete).toBe(true);
  expect(written().file(3)).toBe(CERTIFICATE);
  expect(mqtt.certificateIn('clientKey')).toEqual({ name: 'broker.pem', blobId: 3 });
  mqtt.removeCertificate('clientKey');
  expect(mqtt.certificateIn('clientKey')).toBeUndefined();
});

test('each certificate has a place of its own, and is known after a restart', async () => {
  const { load, written, restart } = await openWithFile();
  const slots = Object.keys(certificateSlots) as CertificateSlot[];
  for (const slot of slots) await load(slot).runPromise();
  expect([1, 2, 3].map(written().file)).toEqual(slots.map(() => CERTIFICATE));
  const { own } = (await restart()).deviceStore.realDevices[0] as unknown as { own: Gateway };
  expect(slots.map((slot) => own.mqtt.certificateIn(slot)?.name)).toEqual(slots.map(() => 'broker.pem'));
});

test('an upload that ended with the app leaves nothing in the next file', async () => {
  const { hardware, load, written, restart, simulator } = await openWithFile(
    CERTIFICATE.replaceAll('mesh', 'MESH'),
  );
  void load().runPromise();
  await vi.advanceTimersByTimeAsync(1000);
  const mend = hardware.fail({ does: 'lose the message', message: 'BLOBTransferCancel' });
  const { deviceStore } = await restart();
  mend();
  const { files } = simulator.phone;
  const uri = `${files.paths.DocumentDirectoryPath}/broker.pem`;
  await files.writeFile(uri, CERTIFICATE);
  const { own } = deviceStore.realDevices[0] as unknown as { own: Gateway };
  await own.mqtt.loadCertificateTask('clientKey', { uri, name: 'broker.pem' }).runPromise();
  expect(written().file(3)).toBe(CERTIFICATE);
});

test('a gateway that was reset has lost its certificates and its key to the cloud', async () => {
  const bench = await openWithFile();
  const { gateway, hardware, network, cloudStore, load, mqtt, written } = bench;
  await load().runPromise();
  await gateway.configure(network, cloudStore);
  hardware.peripheral.reset();
  const owner = installer(bench);
  await owner.choose(hardware, 'Gateway');
  await owner.start();
  expect([gateway.isInCloud, mqtt.certificateIn('clientKey')]).toEqual([false, undefined]);
  await gateway.configure(network, cloudStore);
  expect(gateway.configState.state).toBe('done');
  expect(written().text(GatewayToken)).not.toBe('');
});

test('a second file waits until the gateway has the first one', async () => {
  const { load, written } = await openWithFile();
  const uploads = [load('clientKey'), load('clientCertificate')];
  await Promise.all(uploads.map((upload) => upload.runPromise()));
  expect(uploads.map(({ state }) => state._tag)).toEqual(['complete', 'complete']);
  expect([written().file(2), written().file(3)]).toEqual([CERTIFICATE, CERTIFICATE]);
});

test.each([
  ['refuse', 'BLOBTransferStart'],
  ['refuse', 'BLOBBlockStart'],
  ['lose the message', 'BLOBTransferStart'],
  ['lose the message', 'BLOBBlockStart'],
] as const)('a gateway has no certificate after it did %s %s', async (does, message) => {
  const { hardware, load, mqtt, written } = await openWithFile();
  const mend = hardware.fail({ does, message });
  const upload = load();
  await upload.runPromise();
  expect([upload.hasError, mqtt.certificateIn('clientKey')]).toEqual([true, undefined]);
  mend();
  await upload.runPromise();
  expect(written().file(3)).toBe(CERTIFICATE);
});

test.each(['BLOBTransferStart', 'BLOBBlockStart'] as const)(
  'a gateway that does not answer to %s gets its certificate',
  async (message) => {
    const { hardware, load, written } = await openWithFile();
    hardware.fail({ does: 'lose the answer', message });
    const upload = load();
    await upload.runPromise();
    expect([upload.isComplete, written().file(3)]).toEqual([true, CERTIFICATE]);
  },
);

test('a certificate that has arrived is known, though the phone was away when it asked for that', async () => {
  const { hardware, load } = await openWithFile();
  const upload = load();
  const end = upload.runPromise();
  await when(() => upload.progress > 0.95);
  await vi.advanceTimersByTimeAsync(200);
  hardware.reach = 'by nobody';
  await vi.advanceTimersByTimeAsync(10_000);
  hardware.reach = 'by everybody';
  await end;
  expect(upload.isComplete).toBe(true);
});

test('an upload without an end fails, and can be started again', async () => {
  const { hardware, load, mqtt, written } = await openWithFile();
  const mend = hardware.fail({ does: 'lose the message', chunk: 3 });
  const upload = load();
  await upload.runPromise();
  expect(upload.state).toMatchObject({ error: expect.any(GatewayBlobChunksMissingError) });
  expect(mqtt.certificateIn('clientKey')).toBeUndefined();
  mend();
  await upload.runPromise();
  expect(written().file(3)).toBe(CERTIFICATE);
});

test('a new upload takes the place of the one that runs, and nothing of that one is left', async () => {
  const { load, written, simulator } = await openWithFile(CERTIFICATE.replaceAll('mesh', 'MESH'));
  const first = load();
  const end = first.runPromise();
  await vi.advanceTimersByTimeAsync(1000);
  expect(first.progress).toBeGreaterThan(0);
  const { files } = simulator.phone;
  await files.writeFile(`${files.paths.DocumentDirectoryPath}/broker.pem`, CERTIFICATE);
  const second = load();
  simulator.log.clear();
  await Promise.all([end, second.runPromise()]);
  expect([first.state._tag, second.state._tag]).toEqual(['idle', 'complete']);
  const chunks = simulator.log.messages.filter(({ name }) => name === 'BLOBChunkTransfer');
  expect(chunks).toHaveLength(Math.ceil(CERTIFICATE.length / 8));
  expect(written().file(3)).toBe(CERTIFICATE);
});

test.each([
  ['a photo', '\uFFFD\uFFFDJFIF'],
  ['a certificate in place of its key', block('CERTIFICATE')],
  ['a key with a password', block('CERTIFICATE') + block('ENCRYPTED PRIVATE KEY')],
  [
    'a key that an older tool has given a password',
    block('RSA PRIVATE KEY').replace('-\n', '-\nProc-Type: 4,ENCRYPTED\nDEK-Info: AES-256-CBC,00\n\n'),
  ],
  ['a key for SSH, with or without a password', block('OPENSSH PRIVATE KEY')],
])('%s is not sent', async (_, content) => {
  const { load, simulator } = await openWithFile(content);
  simulator.log.clear();
  const upload = load();
  await upload.runPromise();
  expect(upload.state).toMatchObject({ error: expect.any(CertificateFileError) });
  expect(simulator.log.messages).toEqual([]);
});

test('no secret of a gateway is in the log', async () => {
  const records: LogRecord[] = [];
  logSettings.sinks = [(record) => records.push(record)];
  const { gateway, network, cloudStore, hardware, load, mqtt, written } = await openWithFile();
  const [wifiPassword, brokerPassword] = ['sunny morning', 'rainy night'];
  gateway.onSetPassword(wifiPassword);
  mqtt.change('username', 'ada');
  mqtt.change('password', brokerPassword);
  const runAll = async () => {
    await gateway.setWifiCredentials().catch(() => {});
    await gateway.configure(network, cloudStore);
    await mqtt.saveSettingsTask.runPromise();
    await load().runPromise();
  };
  await runAll();
  hardware.fail({ does: 'refuse' });
  await runAll();

  const log = JSON.stringify(records).toLowerCase();
  expect(log).toContain('error while blob transfer');
  const [, token = ''] = written().text(GatewayToken).split(' ');
  for (const secret of [wifiPassword, brokerPassword, token, CERTIFICATE.slice(30, 60)]) {
    const bytes = [...new TextEncoder().encode(secret)];
    for (const form of [secret, toHex(bytes).toLowerCase(), bytes.join()]) expect(log).not.toContain(form);
  }
});
