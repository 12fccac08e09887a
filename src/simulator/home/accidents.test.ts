/*
 * Puts a simulated home through trouble and checks what the phone, the devices and the log make of
 * it: lost messages and answers, dropped links, distance, sleep, power cuts, restarts and damaged
 * records. Most tests start from a seeded home with a connected phone, while those about joining
 * begin with an empty one. Faults are set on a device or on the radio before the message that they
 * are to hit. A test then compares what the phone was told with the state of the device, because
 * the two may differ.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { fromUInt8StringWithLengthArray } from '@/bluetooth-mesh/values/bytes';
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { TaiSeconds } from '@/bluetooth-mesh/values/meshTime';
import { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';
import { MessageStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { type KeyValueStore, openKeyValueStore } from '@/platform/keyValueStore';
import { homeWifi } from '../devices/homeWifi';
import { Simulator } from './Simulator';
import { homeWith, settled, TestPhone } from './TestPhone';

const { LIGHT_LIGHTNESS_SERVER } = ModelId.mesh;

// Waiting costs no real time, and Date.now() follows the same fake clock, so tests can measure
// exact delays.
beforeEach(() => void vi.useFakeTimers().setTimerTickMode('nextTimerAsync'));
afterEach(() => void vi.useRealTimers());

test('a model listens to 16 groups and refuses the next one', async () => {
  const { phone, address } = await homeWith('com.orvanta.led.white');
  const answers = [];
  // The loop asks for 15 groups, 0xc100 to 0xc10e. With the two that the lamp has already, the
  // fourteenth fills the sixteenth place and the fifteenth is refused.
  for (let group = 0xc100; group < 0xc10f; group++) {
    const answer = await phone.configure(
      address,
      Messages.ModelSubscriptionAdd(address, group, LIGHT_LIGHTNESS_SERVER),
    );
    // An answer of another kind puts false in the list, which then fails the comparison below.
    answers.push(Messages.isModelSubscriptionStatus(answer) && answer.status);
  }
  // Two groups are those of the whole home and of the room.
  const { Success, InsufficientResources } = MessageStatusCode;
  expect(answers).toEqual([...Array(14).fill(Success), InsufficientResources]);
});

test('a misbehaving device loses messages or answers, refuses, and drops the link', async () => {
  const { simulator, phone, first: lamp, address } = await homeWith('com.orvanta.led.white');
  // Each call has its own id, because a mesh server may take a repeated transaction number for a
  // repetition and ignore it.
  const switchOn = (isOn: boolean, id: number) => phone.ask(address, Messages.GenericOnOffSet(isOn, id));
  lamp.fail({ does: 'lose the message', message: 'GenericOnOffSet', times: 1 });
  await expect(switchOn(true, 1)).rejects.toThrow();
  expect(lamp.isOn).toBe(false);
  // Here the phone sees the same failure as before, but the lamp has obeyed. A rejected request
  // therefore doesn't prove that nothing has changed.
  lamp.fail({ does: 'lose the answer', times: 1 });
  await expect(switchOn(true, 2)).rejects.toThrow();
  expect(lamp.isOn).toBe(true);

  // The answer has no room for a refusal.
  lamp.fail({ does: 'refuse', message: 'GenericOnOffSet', times: 1 });
  await expect(switchOn(false, 3)).rejects.toThrow();
  expect(lamp.isOn).toBe(true);

  // Without a number of times the fault lasts until the function that fail() answers is called.
  const mend = lamp.fail({ does: 'refuse', property: KvoPropertyId.SceneRegisterAllStates });
  const write = () =>
    phone.ask(address, Messages.KvoPropertySet(KvoPropertyId.SceneRegisterAllStates, [1, 5, 0, 2, 1, 0]));
  // Unlike the on/off message, a property can be refused in words: an answer arrives, with a
  // status other than success.
  expect(await write()).not.toMatchObject({ status: MessageStatusCode.Success });
  mend();
  expect(await write()).toMatchObject({ status: MessageStatusCode.Success });
  expect(await phone.ask(address, Messages.SceneRegisterGet())).toMatchObject({ sceneList: [5] });

  lamp.fail({ does: 'drop the link', message: 'GenericOnOffGet', times: 1 });
  // Whether the question gets its answer is left open; only the lost connection counts.
  await phone.ask(address, Messages.GenericOnOffGet()).catch(() => {});
  expect(await simulator.radio.connectedPeripherals()).toEqual([]);
});

// Each row holds the message that goes wrong, what the device does then, and the event that the
// attempt rejects with.
test.each([
  ['ProvisioningInvite', 'refuse', 'PROVISIONING_FAILED'],
  ['ProvisioningStart', 'refuse', 'PROVISIONING_FAILED'],
  ['ProvisioningStart', 'drop the link', 'onDeviceDisconnected'],
] as const)('a new device joins only after the trouble at %s: %s', async (message, does, event) => {
  const simulator = new Simulator();
  const phone = new TestPhone(simulator);
  await phone.start();
  const lamp = simulator.add('com.orvanta.led.white');
  lamp.fail({ does, message, times: 1 });
  // The rejection is the bare name of the event and not an Error, hence toBe instead of toThrow.
  await expect(phone.provision(lamp)).rejects.toBe(event);
  expect(lamp.address).toBeUndefined();
  // Ends whatever connection the failed attempt has left. The fault was good for one time, so the
  // second attempt goes through.
  await phone.library.disconnect();
  // The address on the right is read after provisioning has ended, when the lamp has one.
  expect(await phone.provision(lamp)).toBe(lamp.address);
});

test('a lamp that is too far from the phone is reached through the others, and one behind walls is not', async () => {
  const {
    simulator,
    phone,
    first,
    second: lamp,
  } = await homeWith('com.orvanta.gateway', 'com.orvanta.led.white');
  const ask = () => phone.ask(lamp.address!, Messages.GenericOnOffGet());
  lamp.reach = 'by devices';
  // This settles without an error although no connection comes about, and the earlier one to the
  // gateway is gone too. Only the list of connected peripherals shows it.
  await phone.connect(lamp);
  expect(await simulator.radio.connectedPeripherals()).toEqual([]);
  await phone.connect(first);
  expect(await ask()).toMatchObject({ present: false });
  lamp.reach = 'by nobody';
  await expect(ask()).rejects.toThrow();
});

test('the phone may learn late, or never, that a message has left it', async () => {
  const { simulator, phone, first: lamp, address } = await homeWith('com.orvanta.led.white');
  const send = async (isOn: boolean) => {
    const start = Date.now();
    await phone.send(address, Messages.GenericOnOffSetUnacknowledged(isOn, Number(isOn)));
    return Date.now() - start;
  };
  // One entry is used up by each message, in this order: the first confirmation never comes, the
  // second comes after 500 ms.
  simulator.radio.confirmations = ['lost', 500];
  // The sender gets an error although the message has arrived, as the lamp shows.
  await expect(send(true)).rejects.toThrow('confirmation');
  expect(lamp.isOn).toBe(true);
  expect(await send(false)).toBe(500);
  expect(lamp.isOn).toBe(false);
});

test('a confirmation that never comes holds up the next message only for a while', async () => {
  const { simulator, phone, first: lamp, address } = await homeWith('com.orvanta.led.white');
  const send = (isOn: boolean) =>
    phone.send(address, Messages.GenericOnOffSetUnacknowledged(isOn, Number(isOn)));
  // 1e8 ms are more than 27 hours, so the first message has to be given up long before its
  // confirmation.
  simulator.radio.confirmations = [1e8];
  const first = send(true);
  // Sent without awaiting the first, so that it has to queue behind it.
  const second = send(false);
  await expect(first).rejects.toThrow('confirm');
  await second;
  expect(lamp.isOn).toBe(false);
});

test('a device may join without being able to say so', async () => {
  const simulator = new Simulator();
  const phone = new TestPhone(simulator);
  await phone.start();
  const lamp = simulator.add('com.orvanta.led.white');
  // The link breaks at the very last message, when the lamp has already taken its address. The
  // phone sees a failure and can only note the device as perhaps joined.
  lamp.fail({ message: 'ProvisioningComplete', does: 'drop the link' });
  await expect(phone.provision(lamp)).rejects.toBe('onDeviceDisconnected');
  expect(phone.library.perhapsJoinedDevices).toMatchObject([{ address: lamp.address }]);
});

test('the log holds what the phone says to devices that do not hear it', async () => {
  const {
    simulator,
    phone,
    second: lamp,
    address,
  } = await homeWith('com.orvanta.gateway', 'com.orvanta.led.white');
  lamp.power(false);
  // Forgets the traffic of the set-up, so that the comparison below can name every message.
  simulator.log.clear();
  await phone.ask(lamp.address!, Messages.LightLightnessSet(9, 1)).catch(() => {});
  await phone.configure(address, Messages.GATTProxyGet());
  // The request to the dark lamp is logged without an answer after it. The answer of the gateway
  // goes to 0x7fff, the address of the phone.
  expect(simulator.log.messages.map(({ name, destination }) => [name, destination])).toEqual([
    ['LightLightnessSet', lamp.address],
    ['GATTProxyGet', address],
    ['GATTProxyStatus', 0x7fff],
  ]);
});

test('a gateway asks for the parts of a file that got lost', async () => {
  const { phone, first: gateway, address } = await homeWith('com.orvanta.gateway');
  const file = Array.from({ length: 70 }, (_, index) => index);
  const id = [1, 0, 0, 0, 0, 0, 0, 0];
  // 70 bytes in chunks of 8 make nine chunks, 0 to 8. The last one starts at 64 and has only 6
  // bytes, since slice() stops at the end of the file.
  const push = (chunk: number) =>
    phone.send(address, Messages.BLOBChunkTransfer(chunk, file.slice(8 * chunk, 8 * chunk + 8)));
  // Each fault hits its chunk once, so sending the same chunk again succeeds.
  for (const chunk of [3, 7]) gateway.fail({ does: 'lose the message', chunk, times: 1 });
  await phone.send(address, Messages.BLOBTransferStart(2, id, file.length, 25, 0xffff));
  await phone.send(address, Messages.BLOBBlockStart(0, 8));
  for (let chunk = 0; chunk < 9; chunk++) await push(chunk);
  expect(await phone.ask(address, Messages.BLOBBlockGet())).toMatchObject({ missingChunks: [3, 7] });
  for (const chunk of [3, 7]) await push(chunk);
  expect(await phone.ask(address, Messages.BLOBBlockGet())).toMatchObject({ format: 1, missingChunks: [] });
  // Looks for the file as text anywhere in the states, so the test needn't know under which key
  // the gateway keeps it.
  expect(JSON.stringify(gateway.record.memory.states)).toContain(JSON.stringify(file));
});

test('a gateway is on the network by cable or by Wi-Fi', async () => {
  const { phone, first: gateway, address } = await homeWith('com.orvanta.gateway');
  // The status is a sum of these flags: 16 alone means known but not joined, and 2 + 16 = 18 means
  // joined.
  const [CABLE, WIFI, WIFI_KNOWN] = [1, 2, 16];
  const status = async () => {
    const answer = await phone.ask(address, Messages.KvoPropertyGet(KvoPropertyId.GatewayStatus));
    return Messages.isKvoPropertyStatus(answer) && answer.value;
  };
  expect(await status()).toEqual([CABLE]);
  gateway.press('Network cable');
  expect(await status()).toEqual([0]);
  const join = (password: string) => {
    const credentials = fromUInt8StringWithLengthArray([homeWifi.ssid, password]);
    return phone.ask(address, Messages.KvoPropertySet(KvoPropertyId.GatewayWifi, credentials));
  };
  // A wrong password is kept all the same, so the network counts as known.
  await join('not that one');
  expect(await status()).toEqual([WIFI_KNOWN]);
  await join(homeWifi.password);
  expect(await status()).toEqual([WIFI + WIFI_KNOWN]);
});

test('battery devices sleep, but for a while after a press or as long as they draw attention', async () => {
  const {
    simulator,
    phone,
    second: remote,
  } = await homeWith('com.orvanta.led.white', 'com.orvanta.remote.eco');
  // The question itself prolongs the waking: once heard, it makes the device draw attention for 60
  // seconds.
  const ask = () =>
    phone.ask(remote.address!, Messages.HealthAttentionSet(60)).then(
      () => 'awake',
      () => 'asleep',
    );
  expect(await ask()).toBe('asleep');
  remote.press();
  expect(await ask()).toBe('awake');
  simulator.clock.advance(50_000);
  expect(remote.isAwake).toBe(true);
  // Now 70 seconds have passed since the question, more than the 60 that it asked for.
  simulator.clock.advance(20_000);
  expect(await ask()).toBe('asleep');
});

test('a home outlives a restart, and its devices have lived on meanwhile', async () => {
  const [homeStore, phoneStore] = ['home', 'phone'].map(openKeyValueStore);
  const noon = Date.UTC(2026, 5, 1, 12);
  vi.setSystemTime(noon);
  // From here on no timer fires by itself, so time passes only where the test sets it.
  vi.setTimerTickMode('manual');
  const before = new Simulator(homeStore);
  const network = before.seed(['com.orvanta.led.white', 'com.orvanta.motor', 'de.rozize.lighting.pad']);
  const [lamp, motor] = before.devices.map(({ address }) => address!);
  const phone = new TestPhone(before, phoneStore);
  await phone.start(network);
  await phone.ask(lamp!, Messages.TimeSet(TaiSeconds.fromDate(new Date(noon)), 0, 0, false, 37, 0));
  const atOne = ScheduledTime(100, 4095, 0, 13, 0, 0, 127, 1, { steps: 0, resolution: 0 }, 0);
  // The lamp needs the time set above to know when it is one o'clock, an hour after noon and
  // within the two hours that the home is closed.
  await phone.ask(lamp!, Messages.SchedulerActionSet(0, atOne));
  await phone.ask(motor!, Messages.GenericOnOffSet(true, 1));
  before.device('de.rozize.lighting.pad').move();
  expect(before.devices.map(({ isOn }) => isOn)).toEqual([false, true, true]);
  // Changes are otherwise written by a timer after a pause, and that timer doesn't fire while the
  // clock stands still.
  before.storeNow();

  vi.setSystemTime(noon + 2 * 3_600_000);
  const after = new Simulator(homeStore);
  expect(after.clock.now).toBe(Date.now());
  // Reading the devices opens the stored home, which makes up for the missed hours. The schedule
  // has lit the lamp meanwhile, and the motor and the pad are off again.
  expect([after.isNew, ...after.devices.map(({ isOn }) => isOn)]).toEqual([false, true, false, false]);
  const samePhone = new TestPhone(after, phoneStore);
  await samePhone.start(network);
  expect(await samePhone.ask(lamp!, Messages.GenericOnOffGet())).toMatchObject({ present: true });
});

test('a home opens without what can’t be read of it', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const records = new Map<string, string>();
  // A plain map lets the test overwrite single records with damaged text.
  const store: KeyValueStore = {
    getString: (key) => records.get(key),
    set: (key, value) => void records.set(key, value),
    delete: (key) => void records.delete(key),
    clearAll: () => records.clear(),
  };
  const simulator = new Simulator(store);
  // Adding a device writes its record and the list of the home at once, so there is nothing to
  // wait for.
  const ids = [0, 1, 2, 3].map(() => simulator.add('de.rozize.zen').id);
  // One record is cut off, one has an unknown type and one is null. Each costs only its own
  // device, and the fourth comes back.
  records.set(`device.${ids[0]}`, '{"type":');
  records.set(`device.${ids[1]}`, '{"type":"of.another.version"}');
  records.set(`device.${ids[2]}`, 'null');
  const later = new Simulator(store);
  expect([later.isNew, ...later.devices.map(({ id }) => id)]).toEqual([false, ids[3]]);

  // Without a readable list of devices the home counts as new and empty, even though a good device
  // record is still in the store.
  for (const damaged of ['{"devices":', '{}', '[]', 'null', '{"devices":[7]}']) {
    records.set('home', damaged);
    expect(new Simulator(store)).toMatchObject({ isNew: true, devices: [] });
  }
});

test('after a power cut a light has the time from another device', async () => {
  const { simulator, phone, second: light, address } = await homeWith('com.orvanta.gateway', 'de.rozize.zen');
  await phone.ask(address, Messages.TimeSet(900_000_000, 0, 0, false, 37, 4));
  light.power(false);
  light.power(true);
  // Two and a half seconds make two whole ones, hence 900,000,002 below.
  await settled(2500);
  expect(await phone.ask(light.address!, Messages.TimeGet())).toMatchObject({
    taiSeconds: 900_000_002,
    rest: { timezoneOffset: 4 },
  });
  const told = simulator.log.messages.filter(({ name }) => name === 'TimeStatus');
  // 0xffff addresses all nodes. Exactly two such messages may occur in the whole test.
  expect(told.filter(({ destination }) => destination === 0xffff)).toHaveLength(2);
});

test('after a power cut a light does what it was told to, and has forgotten the time', async () => {
  const { phone, first: lamp, address } = await homeWith('de.rozize.zen');
  const cut = async () => {
    lamp.power(false);
    expect(lamp.isOn).toBe(false);
    lamp.power(true);
    // The lamp is the only device, so its power cut has taken the phone's connection along.
    await phone.connect(lamp);
    return lamp.outputs[0];
  };
  await phone.ask(address, Messages.TimeSet(900_000_000, 0, 0, false, 37, 4));
  await phone.ask(address, Messages.LightCtlSet(5000, 4000, 0, 1));
  // With no other instruction the lamp returns to the light it had before the cut.
  expect(await cut()).toEqual({ isOn: true, lightness: 5000, temperature: 4000 });
  // No other device is there to tell the time, so it stays at 0, which means unknown.
  expect(await phone.ask(address, Messages.TimeGet())).toMatchObject({ taiSeconds: 0 });
  await phone.ask(address, Messages.GenericOnPowerUpSet(1));
  await phone.ask(address, Messages.LightCtlDefaultSet(20_000, 3000, 0));
  // With 1 the lamp comes on with its defaults instead of the last light; with 0, below, it stays
  // off.
  expect(await cut()).toEqual({ isOn: true, lightness: 20_000, temperature: 3000 });
  await phone.ask(address, Messages.GenericOnPowerUpSet(0));
  expect(await cut()).toMatchObject({ isOn: false });
});
