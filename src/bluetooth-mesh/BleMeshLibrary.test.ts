/*
 * Runs the mesh library against a simulated home and checks what the app is told and what goes
 * out. A test puts devices into a TestHome, builds a phone() on it, imports a network, connects,
 * and moves the fake clock with pass() until the exchange has happened. The results come from
 * events that the phone collected, from handlers on the nodes, or from taps on the air and the
 * link. Several tests wrap radio.connect to make the link slow, deaf or forgetful, which has to
 * happen before the phone connects.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { KeyValueStore } from '@/platform/keyValueStore';
import { BleMeshLibrary } from './BleMeshLibrary';
import { PROVISIONING_SERVICE, PROXY_SERVICE } from './bearer/gattServices';
import type { ConnectionEvent, MeshMessageEvent, ProvisioningEvent } from './client/events';
import type { ScanRecord } from './client/ScanRecord';
import { APPLICATION_KEY, answerTo, NETWORK_KEY, networkJson, PHONE, TestHome } from './device/testHome';
import { MeshBridge } from './MeshBridge';
import type { NodeMessage } from './stack/MeshNode';
import { NetworkKeys } from './stack/network-layer/NetworkKeys';
import { decodeNetworkPdu, type NetworkMessage } from './stack/network-layer/NetworkMessage';
import { decodeSecureBeacon, type SecureBeacon } from './stack/network-layer/secureBeacon';
import { type ProxyPdu, ProxyPduReader, ProxyPduType } from './stack/proxy/ProxyPdu';
import { fromHex } from './values/bytes';
import { NetworkId } from './values/NetworkId';

const applicationKey = fromHex(APPLICATION_KEY);

/**
 * Stands for what a phone keeps across restarts. Two calls of phone() with the same store are one
 * phone whose app was started again; a new store is a phone that remembers nothing.
 */
function memoryStore(): KeyValueStore {
  const values = new Map<string, string>();
  return {
    getString: (key) => values.get(key),
    set: (key, value) => void values.set(key, value),
    delete: (key) => void values.delete(key),
    clearAll: () => values.clear(),
  };
}

/**
 * Builds bridge and library on the home's radio and gathers their events in three lists from the
 * first moment, so nothing is missed that comes before a test looks.
 */
function phone(home: TestHome, store = memoryStore()) {
  const bridge = new MeshBridge(home.radio, store);
  const no = () => false;
  // 0xc001 is the one group this phone listens to, which is why tests send to it when a message
  // should reach the app.
  bridge.surroundings = { groups: () => [0xc001], listeners: () => [], passesOnAll: no, isLikelyQuick: no };
  const library = new BleMeshLibrary(bridge);
  const connection: ConnectionEvent[] = [];
  const messages: MeshMessageEvent[] = [];
  const provisioning: ProvisioningEvent[] = [];
  library.rxConnectionEventsShared.subscribe((event) => connection.push(event));
  bridge.addListener('bleMeshMessageUpdate', (event) => messages.push(event));
  library.rxProvisioningEventsShared.subscribe((event) => provisioning.push(event));
  // Takes the events out of the list while reading them, so that each call shows just what has
  // happened since the last one. Tests also call it to drop events they don't care about.
  const steps = () => connection.splice(0).map(({ type }) => type);
  return { bridge, library, connection, steps, messages, provisioning };
}

/** What phones tell their proxies. */
function recordProxyPdus({ radio }: TestHome): ProxyPdu[] {
  // Replaces connect with a version that taps write on every link it hands out. The tap looks at
  // the value and then passes it on unchanged, so the proxy behaves as without it.
  const pdus: ProxyPdu[] = [];
  const connect = radio.connect.bind(radio);
  radio.connect = async (...wanted) => {
    const link = await connect(...wanted);
    const write = link.write.bind(link);
    // One reader for each link, since a long PDU is written in several parts: read gives nothing
    // until the last part is there, and parts of two links must not be joined.
    const reader = new ProxyPduReader();
    link.write = (service, characteristic, value) => {
      const pdu = reader.read(value);
      if (pdu) pdus.push(pdu);
      return write(service, characteristic, value);
    };
    return link;
  };
  return pdus;
}

const networkKeys = NetworkKeys.from(Uint8Array.from(fromHex(NETWORK_KEY)));

/**
 * Decrypts a recorded PDU under the given IV index and gives its sequence number. Configuration
 * messages are encrypted in another way than network messages, hence the kind. What can't be
 * decoded gives undefined, which callers have to reckon with.
 */
function numberOf({ type, bytes }: ProxyPdu, ivIndex: number): number | undefined {
  const kind = type === ProxyPduType.Configuration ? 'proxy configuration' : 'network';
  return decodeNetworkPdu(bytes, networkKeys, () => ivIndex, kind)?.sequence;
}

/** Both sides work out their keys in pieces. */
const KEY_EXCHANGE = 1000;

/**
 * Moves the fake clock and lets promise callbacks run in between. Without an argument no time goes
 * by, but pending promises and timers that are due now still get their turn.
 */
const pass = (milliseconds = 0) => vi.advanceTimersByTimeAsync(milliseconds);

// Time stands still unless a test moves it, so timeouts of a minute cost nothing, and awaiting
// something that needs a timer before calling pass() would hang.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * The events of a connection that succeeds, in order. Failures share the first three and differ in
 * the last, so tests write ROAD.slice(0, 3) and add another end.
 */
const ROAD = ['onDeviceConnecting', 'onDeviceConnected', 'onServicesDiscovered', 'onDeviceReady'];

test('a new device is found, shows itself, joins the network and then answers as a node', async () => {
  const home = new TestHome();
  const heard: NodeMessage[] = [];
  const device = home.add('A', undefined, (message) => heard.push(message));
  const { library, bridge, steps, messages, provisioning } = phone(home);
  await library.asyncImportJson(networkJson());

  const records: ScanRecord[] = [];
  const scan = library.rxScan.subscribe((record) => records.push(record));
  await pass(500);
  scan.unsubscribe();
  // The service data holds the sixteen bytes of the device's UUID, the same one that identifyNode
  // gets below with dashes, and then two more bytes.
  expect(records[0]?.data).toMatchObject({
    id: 'A',
    localName: 'Lamp A',
    serviceUUIDs: [PROVISIONING_SERVICE.uuid],
    serviceData: { [PROVISIONING_SERVICE.uuid]: `${'41'.repeat(16)}0000` },
  });

  library.connectDevice('A');
  await pass();
  expect(steps()).toEqual(ROAD);
  library.identifyNode(NETWORK_KEY, 5, '41414141-4141-4141-4141-414141414141');
  await pass();
  library.startProvisioningWithNoOOB();
  await pass(KEY_EXCHANGE);
  expect(provisioning).toMatchObject([
    { type: 'PROVISIONING_CAPABILITIES', data: { numberElements: 2 } },
    { type: 'PROVISIONING_ADMITTED', data: { source: 1, deviceKey: device.node?.state.deviceKey } },
    { type: 'PROVISIONING_COMPLETE', data: { source: 1, deviceKey: device.node?.state.deviceKey } },
  ]);
  // The link that was used for joining is closed first: the device has to be connected anew to be
  // spoken to as a node of the network.
  library.disconnect();
  await pass();
  expect(steps()).toEqual(['onDeviceDisconnected']);

  library.connectDevice('A');
  await pass();
  expect(steps()).toEqual(ROAD);
  const deviceKey = fromHex(device.node!.state.deviceKey);
  // Two key indexes of 12 bits, both 0, packed into three bytes, and then the 16 bytes of the key.
  // With the opcode that makes 20 bytes, more than the 11 that fit into one unsegmented message,
  // so this also exercises segmentation.
  const keyAndIndexes = [0, 0, 0, ...applicationKey];
  const sendId = bridge.sendAccessMessage(1, 0x00, keyAndIndexes, true, deviceKey);
  // The sendId is known at once, but the message counts as sent later; an event during the call
  // would reach the app before it has the id to match.
  expect(messages).toEqual([]);
  await pass(1000);
  expect(heard).toMatchObject([{ source: PHONE, destination: 1, key: 'device' }]);
  expect(Array.from(heard[0]!.pdu)).toEqual([0x00, ...keyAndIndexes]);
  expect(messages).toEqual([{ type: 'AccessMessageSent', data: { sendId } }]);

  device.node!.send({
    source: 1,
    destination: PHONE,
    pdu: Uint8Array.of(0x80, 0x03, 0, 0, 0, 0),
    key: 'device',
  });
  await pass();
  // The first entry is the AccessMessageSent from above, so the answer stands second.
  expect(messages[1]).toMatchObject({
    type: 'AccessMessageReceived',
    source: 1,
    data: { accessPdu: [0x80, 0x03, 0, 0, 0, 0] },
  });
});

describe('connected to a proxy', () => {
  // The phone links to P alone, so what it exchanges with the lamp at 0x0020 has to pass through
  // the proxy. Reading steps() here empties the list, and the tests start without old connection
  // events.
  async function connected() {
    const home = new TestHome();
    const lamp = vi.fn();
    const proxy = home.addNode('P', 0x0010);
    const other = home.addNode('L', 0x0020, lamp);
    const app = phone(home);
    await app.library.asyncImportJson(networkJson());
    app.library.connectDevice('P');
    await pass();
    expect(app.steps()).toEqual(ROAD);
    return { home, proxy, other, lamp, ...app };
  }

  test('messages reach other nodes, and what they say to groups reaches the phone', async () => {
    const { library, lamp, other, messages } = await connected();
    await library.asyncSendAccessMessageUnacknowledged(0x0020, 0x8203, [1, 7], false, applicationKey);
    await pass();
    expect(lamp).toHaveBeenCalledWith(
      expect.objectContaining({ source: PHONE, key: 0, pdu: Uint8Array.of(0x82, 0x03, 1, 7) }),
    );
    const status = Uint8Array.of(0x82, 0x04, 1);
    // The phone's group, the address of all nodes, the proxy's own address and the phone's. The
    // third is meant for the proxy and must not show up in the app, which leaves three of four.
    for (const destination of [0xc001, 0xffff, 0x0010, PHONE]) {
      other.node!.send({ source: 0x0021, destination, pdu: status, key: 0 });
    }
    await pass();
    expect(messages.map((event) => 'destination' in event && event.destination)).toEqual([
      0xc001,
      0xffff,
      PHONE,
    ]);
  });

  test('a request gets its own answer, whatever else the devices say', async () => {
    const { library, lamp, other, proxy } = await connected();
    // Two decoys come before the real answer: the right content from the wrong node, then the
    // right node with another opcode. A request that matched by source or by opcode alone would
    // resolve with one of them.
    lamp.mockImplementation(({ source }: NodeMessage) => {
      // Opcode 0x4e, the property id 0x000e with its low byte first, access 3, and then the value
      // 34 2E 31, which the result shows as hex.
      const value = [0x4e, 0x0e, 0x00, 3, 0x34, 0x2e, 0x31];
      proxy.node!.send({ source: 0x0010, destination: source, pdu: Uint8Array.from(value), key: 0 });
      other.node!.send({ source: 0x0020, destination: source, pdu: Uint8Array.of(0x52), key: 0 });
      other.node!.send({ source: 0x0020, destination: source, pdu: Uint8Array.from(value), key: 0 });
    });
    // Kept as a promise until time has moved on; awaited right here it would never settle.
    const property = library.asyncGetGenericUserProperty(0x0020, 0x000e);
    await pass();
    expect(await property).toMatchObject({ source: 0x0020, data: { data: '342E31', access: 3 } });
  });

  test('a lost link ends once, with data, and nothing counts as sent from then on', async () => {
    const { library, bridge, proxy, connection, messages } = await connected();
    bridge.sendAccessMessage(0x0020, 0x8203, [1, 7], false, applicationKey);
    await pass();
    // The next message is handed over in the same turn in which the link goes, before the app can
    // have reacted. It still gets an id and must end as failed, while the one delivered before
    // stays sent.
    proxy.disconnect();
    bridge.sendAccessMessage(0x0020, 0x8203, [0, 8], false, applicationKey);
    await pass(6000);
    // Disconnecting a link that is already lost must not report a second end, as the single entry
    // in the list shows.
    library.disconnect();
    await pass(6000);
    expect(connection).toEqual([
      { type: 'onDeviceDisconnected', data: { id: 'P', name: 'Lamp P', services: [PROXY_SERVICE.uuid] } },
    ]);
    expect(messages).toEqual([
      { type: 'AccessMessageSent', data: { sendId: 1 } },
      { type: 'AccessMessageFailed', data: { sendId: 2 } },
    ]);
    const late = library.asyncSendAccessMessageUnacknowledged(1, 0x8201, [], false, applicationKey);
    await expect(late).rejects.toThrow('no connection');
  });

  test('a text that is no network leaves the former one in use and shows no key', async () => {
    const { library, lamp } = await connected();
    const broken = networkJson({ nodes: [{ unicastAddress: '0001', deviceKey: 'SECRET' }] });
    // A node with a malformed key, a text that is cut off and so no JSON, and valid JSON of the
    // wrong shape. The error may name the field, such as nodes.0.deviceKey, but must not repeat
    // what stands in it.
    for (const text of [broken, broken.slice(0, -5), '[]']) {
      const error = await library.asyncImportJson(text).catch((reason: Error) => reason.message);
      expect(error).toMatch(/network|nodes\.0\.deviceKey/);
      expect(error).not.toMatch(/SECRET|7DD7/);
    }
    // The proof that the earlier network survived the three failed imports: the connection and its
    // keys still carry a message to the lamp.
    await library.asyncSendAccessMessageUnacknowledged(0x0020, 0x8201, [], false, applicationKey);
    await pass();
    expect(lamp).toHaveBeenCalledTimes(1);
  });

  test('the app may take another address of its own without connecting anew', async () => {
    const { library, other, messages } = await connected();
    // There is no connect after this import. The message to 0x7ffe arrives over the link that was
    // opened under the former address.
    await library.asyncImportJson(networkJson({ unicastAddress: '7FFE' }));
    other.node!.send({ source: 0x0020, destination: 0x7ffe, pdu: Uint8Array.of(0x82, 0x04, 1), key: 0 });
    await pass();
    expect(messages).toHaveLength(1);
  });
});

test('a proxy that misses the request for all messages is asked again', async () => {
  const home = new TestHome();
  const proxy = home.addNode('P', 0x0010);
  const connect = home.radio.connect.bind(home.radio);
  home.radio.connect = async (...wanted) => {
    const link = await connect(...wanted);
    const write = link.write.bind(link);
    // The lower six bits of the first byte hold the type of a proxy PDU; the upper two tell which
    // part of a longer PDU it is and have to be masked out.
    const isConfiguration = ([head = 0]: Uint8Array) => (head & 0x3f) === ProxyPduType.Configuration;
    let isDeaf = true;
    setTimeout(() => {
      isDeaf = false;
    }, 500);
    link.write = async (service, characteristic, value) => {
      // A swallowed write still resolves, so the phone can't tell from the write that the proxy
      // missed it. Reaching onDeviceReady shows that it asked again after the deaf 500 ms.
      if (!isDeaf || !isConfiguration(value)) await write(service, characteristic, value);
    };
    return link;
  };
  const { library, steps, messages } = phone(home);
  await library.asyncImportJson(networkJson());
  library.connectDevice('P');
  await pass(1000);
  expect(steps()).toEqual(ROAD);
  proxy.node!.send({ source: 0x0010, destination: 0xc001, pdu: Uint8Array.of(0x82, 0x04, 1), key: 0 });
  await pass();
  expect(messages).toHaveLength(1);
});

test('no number is used twice, although the app is killed again and again', async () => {
  // The sends below are awaited one by one without pass(), so the fake timers have to run on by
  // themselves.
  vi.setTimerTickMode('nextTimerAsync');
  const home = new TestHome();
  const numbers: number[] = [];
  home.air.join({ receive: ({ source, sequence }) => source === PHONE && numbers.push(sequence) });
  const lamp = vi.fn();
  home.addNode('P', 0x0010);
  home.addNode('L', 0x0020, lamp);
  const store = memoryStore();
  // Four lives of the app on one store, with 300 messages each, make the 1200 numbers expected
  // below. A restart that began again at a number already spent would make the set smaller, and
  // the lamp would drop the message as old.
  for (let start = 0; start < 4; start++) {
    const { library } = phone(home, store);
    await library.asyncImportJson(networkJson());
    library.connectDevice('P');
    await pass();
    for (let i = 0; i < 300; i++) {
      await library.asyncSendAccessMessageUnacknowledged(
        0x0020,
        0x8203,
        [1, i & 0xff],
        false,
        applicationKey,
      );
    }
    // The link is cut from the radio's side and the library isn't told to disconnect, so it gets
    // no chance to put its counter in order.
    home.radio.disconnect('P');
    await pass();
  }
  expect(new Set(numbers).size).toBe(1200);
  expect(lamp).toHaveBeenCalledTimes(1200);
});

test('a phone knows under which address it can go on counting', async () => {
  const home = new TestHome();
  home.addNode('P', 0x0010);
  const store = memoryStore();
  const { library } = phone(home, store);
  const id = NetworkId.ofKey(NETWORK_KEY);
  await library.asyncImportJson(networkJson());
  // Importing a network is not enough; the address is known after a connection has been made with
  // it.
  expect(library.ownAddressIn(id)).toBeUndefined();
  library.connectDevice('P');
  await pass();
  // The restarted library has imported nothing yet, so the address can come from the store alone.
  const restarted = phone(home, store).library;
  const otherId = NetworkId.ofKey(APPLICATION_KEY);
  expect(restarted.ownAddressIn(id)).toBe(PHONE);
  expect(restarted.ownAddressIn(otherId)).toBeUndefined();
});

test('a phone that has lost its memory overtakes the numbers that its proxy has heard', async () => {
  const home = new TestHome();
  const lamp = vi.fn();
  home.addNode('P', 0x0010, lamp);
  const before = phone(home);
  await before.library.asyncImportJson(networkJson());
  before.library.connectDevice('P');
  await pass();
  const send = ({ library }: typeof before) =>
    library.asyncSendAccessMessageUnacknowledged(0x0010, 0x8203, [1, 0], false, applicationKey);
  for (let i = 0; i < 3000; i++) await send(before);
  home.radio.disconnect('P');

  // No store is passed, so this phone has the same address and keys but counts from the start. The
  // proxy remembers the 3000 numbers from before and would ignore lower ones as replays.
  const after = phone(home);
  await after.library.asyncImportJson(networkJson());
  after.library.connectDevice('P');
  await pass(2500);
  expect(after.steps()).toEqual(ROAD);
  // Forgets the earlier calls, so that the single call expected below is the message of the new
  // phone.
  lamp.mockClear();
  await send(after);
  await pass();
  expect(lamp).toHaveBeenCalledTimes(1);
});

/**
 * Holds back what the proxy tells the phone by a fixed time. Since the delay is the same for each
 * value, their order stays as it was; writes of the phone still arrive at once.
 */
function answerLate({ radio }: TestHome, silence: number): void {
  const connect = radio.connect.bind(radio);
  radio.connect = async (...wanted) => {
    const link = await connect(...wanted);
    const listen = link.listen.bind(link);
    link.listen = (service, characteristic, listener) =>
      listen(service, characteristic, (value) => void setTimeout(() => listener(value), silence));
    return link;
  };
}

// The 15 seconds of the test lie between the two delays: an answer after 7 seconds comes in time,
// one after 60 doesn't. The last case has the same silence as the second, but a phone that
// couldn't ask must not blame the proxy.
test.each([
  ['is slow gets ready', 7000, false, ROAD],
  ['never says a word fails', 60_000, false, [...ROAD.slice(0, 3), 'onDeviceFailedToConnect']],
  ['never says a word stays, if the phone has no message number to ask with,', 60_000, true, ROAD],
])('a proxy that %s', async (_, silence, isStoreFull, expected) => {
  const home = new TestHome();
  home.addNode('P', 0x0010);
  answerLate(home, silence);
  const store = memoryStore();
  const { library, steps } = phone(home, store);
  await library.asyncImportJson(networkJson());
  // The store fills up after the import and before the connection, so the network itself is in
  // place and just the message numbers are missing.
  if (isStoreFull) {
    store.set = () => {
      throw new Error('The store is full');
    };
  }
  library.connectDevice('P');
  await pass(15_000);
  expect(steps()).toEqual(expected);
});

test('a connection gets ready although the phone never confirms its first write', async () => {
  const home = new TestHome();
  home.addNode('P', 0x0010);
  const connect = home.radio.connect.bind(home.radio);
  home.radio.connect = async (...wanted) => {
    const link = await connect(...wanted);
    const write = link.write.bind(link);
    link.write = (...message) => {
      // Puts the original back before writing, so exactly one write per link is affected. That
      // write does reach the proxy; only its confirmation is missing.
      link.write = write;
      void write(...message);
      return new Promise(() => {});
    };
    return link;
  };
  const { library, steps } = phone(home);
  await library.asyncImportJson(networkJson());
  library.connectDevice('P');
  await pass(10_000);
  expect(steps()).toEqual(ROAD);
});

test('a proxy that never answers does not use up the message numbers', async () => {
  const home = new TestHome();
  const numbers: number[] = [];
  // Listens on the air, beyond the proxy, so it sees the messages that were passed on and not the
  // configuration messages, which are dropped below.
  home.air.join({ receive: ({ source, sequence }) => source === PHONE && numbers.push(sequence) });
  home.addNode('P', 0x0010);
  const connect = home.radio.connect.bind(home.radio);
  home.radio.connect = async (...wanted) => {
    const link = await connect(...wanted);
    const write = link.write.bind(link);
    link.write = async (service, characteristic, value) => {
      if ((value[0]! & 0x3f) !== ProxyPduType.Configuration) await write(service, characteristic, value);
    };
    return link;
  };
  const { library } = phone(home);
  await library.asyncImportJson(networkJson());
  for (let i = 0; i < 20; i++) {
    library.connectDevice('P');
    await pass(5000);
    await library.asyncSendAccessMessageUnacknowledged(0x0020, 0x8203, [1, i], false, applicationKey);
  }
  await pass();
  expect(numbers).toHaveLength(20);
  // Between the first and the last of 20 messages lie 19 connections to a deaf proxy, so each may
  // use up about 50 numbers on average, lost reservations included.
  expect(numbers.at(-1)! - numbers[0]!).toBeLessThan(1000);
});

test('a proxy that is too slow to be told from a deaf one costs few message numbers, however often the phone connects', async () => {
  const home = new TestHome();
  home.addNode('P', 0x0010);
  answerLate(home, 2500);
  const { library, bridge } = phone(home);
  await library.asyncImportJson(networkJson());
  const before = bridge.network!.messagesLeft;
  for (let i = 0; i < 20; i++) {
    library.connectDevice('P');
    await pass(10_000);
  }
  // Twenty connections may cost 2500 numbers each on average. Sequence numbers have 24 bits, about
  // 16.7 million for one IV index, so larger jumps at each connection would wear them out.
  expect(before - bridge.network!.messagesLeft).toBeLessThan(50_000);
});

test('a device without a device key keeps its addresses, and the others stay within reach', async () => {
  const home = new TestHome();
  const lamp = vi.fn();
  home.addNode('P', 0x0010, lamp);
  home.add('A');
  const { library, provisioning } = phone(home);
  const elements = [{}, {}];
  // The node has no device key but two elements, so it occupies addresses 1 and 2.
  await library.asyncImportJson(networkJson({ nodes: [{ unicastAddress: '0001', elements }] }));
  library.connectDevice('P');
  await pass();
  await library.asyncSendAccessMessageUnacknowledged(0x0010, 0x8203, [1, 0], false, applicationKey);
  await pass();
  expect(lamp).toHaveBeenCalledTimes(1);
  library.connectDevice('A');
  await pass();
  library.identifyNode(NETWORK_KEY, 5, '');
  await pass();
  library.startProvisioningWithNoOOB();
  await pass(KEY_EXCHANGE);
  // The new device gets 3, the first address after those of the keyless node. Had that node been
  // ignored on import, two devices would share an address.
  expect(provisioning.at(-1)).toMatchObject({ type: 'PROVISIONING_COMPLETE', data: { source: 3 } });
});

describe('a store that refuses writes', () => {
  // A first app imports the network, so that the second, on the same store, meets it as a known
  // one. The spy is set in between and therefore sees the writes of the second app alone; until a
  // test gives it another behaviour, it passes them on.
  async function start() {
    const home = new TestHome();
    const lamp = vi.fn();
    const proxy = home.addNode('P', 0x0010, lamp);
    const store = memoryStore();
    const nodes = [{ unicastAddress: '0010', deviceKey: '10'.padStart(32, '0'), elements: [{}, {}] }];
    const first = phone(home, store);
    await first.library.asyncImportJson(networkJson({ nodes }));
    const set = vi.spyOn(store, 'set');
    const app = phone(home, store);
    const diagnostics: string[] = [];
    app.bridge.onDiagnostic = (message) => diagnostics.push(message);
    const send = () =>
      app.library.asyncSendAccessMessageUnacknowledged(0x0010, 0x8203, [1, 0], false, applicationKey);
    return { proxy, lamp, set, diagnostics, send, nodes, ...app };
  }
  const refuse = () => {
    throw new Error('The store is full');
  };

  test('is not written to when a known network opens', async () => {
    const { library, set, nodes } = await start();
    // The same nodes as in start(), so there is nothing new to store.
    await library.asyncImportJson(networkJson({ nodes }));
    expect(set).not.toHaveBeenCalled();
  });

  test('is no reason to give up the connection; everything works once it takes writes again', async () => {
    const { library, steps, set, diagnostics, send, lamp, proxy, messages } = await start();
    set.mockImplementation(refuse);
    await library.asyncImportJson(networkJson());
    library.connectDevice('P');
    await pass(5000);
    expect(steps()).toEqual(ROAD);
    // The error of the store itself reaches the sender: a message whose number can't be recorded
    // must not leave, as a restart might use that number again.
    await expect(send()).rejects.toThrow('full');
    expect(diagnostics).not.toEqual([]);

    set.mockRestore();
    // Not awaited, because the clock has to move for it. No new connect comes in between: the old
    // link has to recover by itself.
    void send();
    await pass(1000);
    expect(lamp).toHaveBeenCalledTimes(1);
    proxy.node!.send({ source: 0x0010, destination: 0xc001, pdu: Uint8Array.of(0x82, 0x04, 1), key: 0 });
    await pass();
    expect(messages).toHaveLength(1);
  });

  test('does not keep the phone from following a new IV index', async () => {
    const { library, steps, set, send, lamp, proxy } = await start();
    await library.asyncImportJson(networkJson());
    // Nobody understands a phone that is two behind.
    proxy.node!.ivIndex.follow({ ivIndex: 2, isIvUpdating: false });
    // Refuses the entries whose key begins with "network." and takes the others without keeping
    // them. The connection and the message below must succeed all the same.
    set.mockImplementation((key) => {
      if (key.startsWith('network.')) refuse();
    });
    library.connectDevice('P');
    await pass(5000);
    expect(steps()).toEqual(ROAD);
    await send();
    await pass();
    expect(lamp).toHaveBeenCalledTimes(1);
  });
});

/**
 * Shorthand for the two states a network can be in. While an update is under way, nodes accept the
 * new index and the one before, and still send with the one before.
 */
const running = (ivIndex: number): SecureBeacon => ({ ivIndex, isIvUpdating: false });
const updating = (ivIndex: number): SecureBeacon => ({ ivIndex, isIvUpdating: true });

// The last column lists the beacons the phone may pass on. With the house updating to 2, messages
// still go out with 1, so a garden at 0 is told that 1 is running. With the house updating to 1
// they go out with 0, which the garden understands, and nothing needs telling.
test.each<[string, SecureBeacon, garden: SecureBeacon, told: SecureBeacon[]]>([
  ['has missed a change of the IV index', running(1), running(0), [running(1)]],
  ['has missed many', running(30), running(4), [running(30)]],
  ['has missed the beginning of a change', updating(1), running(0), []],
  ['has missed a change and the beginning of the next one', updating(2), running(0), [running(1)]],
  ['has missed the end of a change', running(1), updating(1), []],
  ['is ahead of the house', running(1), running(3), []],
])('a lamp in the garden that %s is reached, and told nothing untrue', async (_, house, garden, told) => {
  const home = new TestHome();
  const lamp = vi.fn();
  home.addNode('H', 0x0010).node!.ivIndex.follow(house);
  home.addNode('G', 0x0020, lamp).node!.ivIndex.follow(garden);
  const pdus = recordProxyPdus(home);
  const { library, steps } = phone(home);
  await library.asyncImportJson(networkJson());
  // The house comes first, so that the phone knows its IV index before it meets the garden. The
  // second visit to the garden shows whether the phone repeats itself.
  for (const id of ['H', 'G', 'G']) {
    library.connectDevice(id);
    await pass(500);
    expect(steps()).toEqual(ROAD);
    await library.asyncSendAccessMessageUnacknowledged(0x0020, 0x8203, [1, 0], false, applicationKey);
    await library.disconnect();
    await pass();
    steps();
  }
  // At least the two messages sent while connected to the garden lamp itself. The one sent through
  // the house may arrive too, if the two indexes happen to fit.
  expect(lamp.mock.calls.length).toBeGreaterThanOrEqual(2);
  const beacons = pdus.filter(({ type }) => type === ProxyPduType.Beacon);
  // Compares the beacons of all three connections together, so a beacon repeated on the second
  // visit would fail as well.
  expect(beacons.map(({ bytes }) => decodeSecureBeacon(networkKeys, bytes))).toEqual(told);
});

test('a lamp that is too far behind to follow is told the IV index once, and costs few message numbers', async () => {
  const home = new TestHome();
  const { ivIndex } = home.addNode('H', 0x0010).node!;
  // A node may jump ahead by 42 at most, so this one gets from 0 to 43 in two steps. The other
  // stays at 0, and for it 43 is one too many.
  for (const index of [42, 43]) ivIndex.follow(running(index));
  home.addNode('G', 0x0020);
  const pdus = recordProxyPdus(home);
  const { library } = phone(home);
  await library.asyncImportJson(networkJson());
  for (const id of ['H', 'G']) {
    library.connectDevice(id);
    await pass(10_000);
  }
  expect(pdus.filter(({ type }) => type === ProxyPduType.Beacon)).toHaveLength(1);
  // Beacons and other PDUs that don't decode under index 43 give undefined and are left out, so
  // the range below covers encrypted messages alone.
  const numbers = pdus.flatMap((pdu) => numberOf(pdu, 43) ?? []);
  expect(numbers.length).toBeGreaterThan(3);
  expect(numbers.at(-1)! - numbers[0]!).toBeLessThan(100);
});

test('a network that is imported just when a message may leave gives no number out twice', async () => {
  const home = new TestHome();
  home.addNode('P', 0x0010);
  const pdus = recordProxyPdus(home);
  const { library, bridge } = phone(home);
  await library.asyncImportJson(networkJson());
  library.connectDevice('P');
  await pass(500);
  // Runs at the moment a message is about to leave, which is when its number is being taken.
  // Importing then replaces the network in the middle of that.
  const begun = () => void library.asyncImportJson(networkJson());
  // The phone reserves a number of them at once.
  for (let before = 0; before < 32; before++) {
    // Each round sends one message more than the last, and its final one triggers the import, so
    // the import meets the block of reserved numbers at shifting places. The rounds add up to 1 +
    // 2 + … + 32 = 528 messages.
    for (let count = 0; count <= before; count++) {
      const wish = count === before ? { begun } : {};
      // The import may break off a message that is on its way. That is no failure here, so the
      // rejection is swallowed.
      bridge.send(0x0020, 0x8203, [1, count], false, applicationKey, wish).catch(() => {});
      await pass();
    }
  }
  const numbers = pdus.map((pdu) => numberOf(pdu, 0));
  expect(numbers.length).toBeGreaterThan(500);
  // Configuration messages draw on the same numbers and are counted too. A PDU that can't be
  // decoded stands in the list as undefined, so two of those would also make the test fail.
  expect(new Set(numbers).size).toBe(numbers.length);
});

test('a radio that forgets to confirm a write blocks nothing; one that forgets more of them is left', async () => {
  const home = new TestHome();
  const lamp = vi.fn();
  home.addNode('P', 0x0010, lamp);
  const connect = home.radio.connect.bind(home.radio);
  let forgotten = 0;
  let isStuck = false;
  home.radio.connect = async (...wanted) => {
    const link = await connect(...wanted);
    const write = link.write.bind(link);
    link.write = async (...values) => {
      // The value is delivered first and just the confirmation withheld, so the lamp hears a
      // message that the phone must take for unconfirmed.
      await write(...values);
      // The upper two bits of the header are 0 for a whole PDU and 3 for its last part. Counting
      // those alone makes forgotten a number of messages, however many parts each has.
      const endsMessage = [0, 3].includes(values[2][0]! >> 6);
      if (isStuck || (endsMessage && forgotten-- > 0)) await new Promise(() => {});
    };
    return link;
  };
  const { library, bridge, steps } = phone(home);
  await library.asyncImportJson(networkJson());
  library.connectDevice('P');
  await pass();
  steps();
  const send = () => bridge.sendAccessMessage(0x0010, 0x8203, [1, 0], false, applicationKey);
  forgotten = 1;
  // The first of these is not confirmed, yet the second and third get through, and the empty list
  // of events afterwards shows that the link was kept.
  for (const expected of [1, 2, 3]) {
    send();
    await pass(5000);
    expect(lamp).toHaveBeenCalledTimes(expected);
  }
  expect(steps()).toEqual([]);

  // From here on no write is confirmed. The phone then gives up the link by itself, and a new
  // connection has to work as if nothing had happened.
  isStuck = true;
  for (let i = 0; i < 3; i++) send();
  await pass(10_000);
  expect(steps()).toEqual(['onDeviceDisconnected']);
  isStuck = false;
  library.connectDevice('P');
  await pass();
  expect(steps()).toEqual(ROAD);
});

test.each([
  ['a short message', 1, false],
  ['a long message', 30, false],
  ["a message under the device's own key", 1, true],
])('%s that tells the time tells that at which it leaves', async (_, length, useDeviceKey) => {
  const home = new TestHome();
  home.air.sendingTime = 150;
  const errors: number[] = [];
  home.addNode('P', 0x0010);
  // How much older the time in the message is than its arrival, in tenths of a second. The payload
  // repeats one value, so its last byte will do for any length.
  const lamp = home.addNode('L', 0x0020, ({ pdu }) => void errors.push(Date.now() / 100 - pdu.at(-1)!));
  const { library, bridge } = phone(home);
  // The clock starts at 0 so that tenths of a second fit into one byte. The test takes about 11
  // seconds, which is 110 and well below 256.
  vi.setSystemTime(0);
  await library.asyncImportJson(networkJson());
  library.connectDevice('P');
  await pass(1000);
  // Twenty messages are queued ahead of the one that tells the time, so there is a wait between
  // handing that over and its leaving.
  for (let index = 0; index < 20; index += 1)
    bridge.sendAccessMessage(0xc002, 0x8203, [1, index], false, applicationKey);
  // A function instead of bytes: it is evaluated late. Worked out at the call, the time would be
  // as old as the wait in the queue; the test allows less than half a second.
  const payload = () => new Array(length).fill(Math.floor(Date.now() / 100));
  const key = useDeviceKey ? fromHex(lamp.node!.state.deviceKey) : applicationKey;
  bridge.sendAccessMessage(0x0020, 0x5c, payload, useDeviceKey, key);
  await pass(10_000);
  expect(errors).toHaveLength(1);
  expect(errors[0]).toBeLessThan(5);
});

test('a recorded message is still an old one after a restart', async () => {
  const home = new TestHome();
  const recorded: NetworkMessage[] = [];
  const listener = { receive: (message: NetworkMessage) => void recorded.push(message) };
  home.air.join(listener);
  home.addNode('P', 0x0010);
  const lamp = home.addNode('L', 0x0020);
  const store = memoryStore();
  // Each call makes a new app on the same store, so what the first has heard can reach the second
  // through the store alone.
  const restart = async () => {
    const app = phone(home, store);
    await app.library.asyncImportJson(networkJson());
    app.library.connectDevice('P');
    await pass(3000);
    return app;
  };
  const before = await restart();
  lamp.node!.send({ source: 0x0020, destination: 0xc001, pdu: Uint8Array.of(0x82, 0x04, 1), key: 0 });
  await pass(3000);
  expect(before.messages).toHaveLength(1);
  home.radio.disconnect('P');
  const after = await restart();
  // Plays the lamp's message again, number and all. The phone has to know that number from before
  // the restart.
  home.air.transmit(recorded.find(({ source }) => source === 0x0020)!, listener);
  await pass();
  expect(after.messages).toEqual([]);
  // A fresh message with a higher number gets through, so the silence before was not that of a
  // phone that hears nothing.
  lamp.node!.send({ source: 0x0020, destination: 0xc001, pdu: Uint8Array.of(0x82, 0x04, 0), key: 0 });
  await pass();
  expect(after.messages).toHaveLength(1);
});

test('what a lamp says to others may overtake what it says to the phone, and nothing is heard twice', async () => {
  const home = new TestHome();
  const recorded: NetworkMessage[] = [];
  const listener = { receive: (message: NetworkMessage) => void recorded.push(message) };
  home.air.join(listener);
  home.addNode('P', 0x0010);
  const lamp = home.addNode('L', 0x0020, ({ source, pdu, key }) => {
    void lamp.node!.send({ source: 0x0020, destination: source, pdu: answerTo(pdu)!, key });
  });
  const { library, bridge } = phone(home);
  // The phone asks its proxy for the messages to all destinations and not just for its own. The
  // lamp at 0x0020 answers it, and hearsAll confirms that this is in force before the test goes
  // on.
  bridge.surroundings = { ...bridge.surroundings!, listeners: () => [0x0020], passesOnAll: () => true };
  const nodes = [{ unicastAddress: '0020', deviceKey: '20'.padStart(32, '0'), elements: [{}, {}] }];
  await library.asyncImportJson(networkJson({ nodes }));
  library.connectDevice('P');
  await pass(1000);
  expect(bridge.hearsAll).toBe(true);
  // Drops the traffic of the connection, so that the replay below consists of the four messages
  // that follow.
  recorded.splice(0);
  const told: number[] = [];
  bridge.rxTold.subscribe(({ destination }) => told.push(destination));
  const OTHER_PHONE = PHONE - 1;
  const say = (destination: number, delay: number) => {
    home.air.delay = () => delay;
    lamp.node!.send({ source: 0x0020, destination, pdu: Uint8Array.of(0x82, 0x04, 1), key: 0 });
  };
  // Sent in this order, they arrive in reverse because of the shrinking delays. The group's and
  // the phone's messages carry lower numbers than the one that came first and are told
  // nevertheless. The first for the other phone arrives last, after a later one to the same
  // destination, and is dropped: three are left.
  say(OTHER_PHONE, 50);
  say(PHONE, 40);
  say(0xc001, 30);
  say(OTHER_PHONE, 20);
  await pass(100);
  expect(told).toEqual([OTHER_PHONE, 0xc001, PHONE]);
  // Repeats everything at once and again after a minute, so that the memory of what was heard
  // doesn't merely last for a moment.
  for (const pause of [0, 60_000]) {
    await pass(pause);
    for (const message of recorded) home.air.transmit(message, listener);
    await pass(100);
  }
  expect(told).toHaveLength(3);
});

/** Somebody close by who plays what a proxy has said to this phone before. */
test.each([
  ['a message', [ProxyPduType.NetworkPdu]],
  ['a beacon', [ProxyPduType.Beacon]],
  ['everything', [ProxyPduType.NetworkPdu, ProxyPduType.Beacon, ProxyPduType.Configuration]],
])('who has recorded %s of a proxy is none', async (_, types) => {
  const home = new TestHome();
  const lamp = home.addNode('P', 0x0010);
  const connect = home.radio.connect.bind(home.radio);
  const recorded: Uint8Array[] = [];
  home.radio.connect = async (...wanted) => {
    const link = await connect(...wanted);
    const listen = link.listen.bind(link);
    link.listen = (service, characteristic, listener) =>
      listen(service, characteristic, (value) => {
        recorded.push(value);
        listener(value);
      });
    return link;
  };
  const { library, steps } = phone(home);
  await library.asyncImportJson(networkJson());
  library.connectDevice('P');
  await pass();
  lamp.node!.send({ source: 0x0010, destination: 0xc001, pdu: Uint8Array.of(0x82, 0x04, 1), key: 0 });
  await pass();
  expect(steps()).toEqual(ROAD);
  // Stops the taping before the next connection, so the tape holds what the real proxy said to the
  // earlier one.
  home.radio.connect = connect;

  const isPlayed = (part: Uint8Array) => types.some((type) => type === (part[0]! & 0x3f));
  const tape = recorded.filter(isPlayed);
  // Makes sure that each wanted type is on the tape. With an empty tape the test would pass
  // without having played anything.
  expect(new Set(tape.map((part) => part[0]! & 0x3f)).size).toBe(types.length);
  home.radio.add({
    id: 'R',
    name: 'Lamp',
    advertisement: () => undefined,
    accept: (link) => ({
      services: [PROXY_SERVICE.uuid],
      write: () => {},
      // Plays the tape as soon as the phone listens and ignores what the phone writes. Old
      // messages are correctly encrypted but answer nothing that was asked on this connection.
      listening: () => {
        for (const part of tape) link.notify(PROXY_SERVICE.dataOut, part);
      },
      closed: () => {},
    }),
  });
  library.connectDevice('R');
  await pass(15_000);
  // The events of the former link come first, so the last two are compared: the services look
  // right, but the device must not become ready.
  expect(steps().slice(-2)).toEqual(['onServicesDiscovered', 'onDeviceFailedToConnect']);
});

test.each([
  ['out of reach', 'X', ['onDeviceConnecting', 'onDeviceFailedToConnect']],
  ['without a mesh service', 'S', [...ROAD.slice(0, 3), 'onDeviceNotSupported']],
  ['that leaves on the way', 'D', [...ROAD.slice(0, 3), 'onDeviceFailedToConnect']],
])('a connection to a device %s has one end', async (_name, id, expected) => {
  const home = new TestHome();
  const server = { write: () => {}, listening: () => {}, closed: () => {} };
  home.radio.add({
    id: 'S',
    name: 'Watch',
    advertisement: () => undefined,
    accept: () => ({ ...server, services: ['0000180F-0000-1000-8000-00805F9B34FB'] }),
  });
  home.radio.add({
    id: 'D',
    name: 'Lamp',
    advertisement: () => undefined,
    // Closes the link in the moment the phone begins to listen, after the services were found and
    // before the connection is ready.
    accept: (link) => ({ ...server, services: [PROXY_SERVICE.uuid], listening: () => link.close() }),
  });
  const { library, steps } = phone(home);
  await library.asyncImportJson(networkJson());
  library.connectDevice(id);
  await pass(10_000);
  // The whole list is compared after ten seconds, so a second end that came late, for instance
  // from a timeout, would show.
  expect(steps()).toEqual(expected);
});

test('asked to disconnect or to connect elsewhere on the way, the first connection ends first', async () => {
  const home = new TestHome();
  // Nodes are two addresses apart, at 0x0010, 0x0012 and 0x0014, as each may have a second
  // element.
  for (const [index, id] of ['P', 'N', 'Q'].entries()) home.addNode(id, 0x0010 + 2 * index);
  const { library, connection } = phone(home);
  await library.asyncImportJson(networkJson());
  // Three wishes without a pause. P has begun and is ended properly, N is overtaken before its
  // turn and leaves no event, and Q, the last, is carried out.
  for (const id of ['P', 'N', 'Q']) library.connectDevice(id);
  await pass();
  library.disconnect();
  await pass();
  expect(connection.map(({ type, data }) => `${data.id} ${type}`)).toEqual([
    'P onDeviceConnecting',
    'P onDeviceDisconnected',
    ...ROAD.map((type) => `Q ${type}`),
    'Q onDeviceDisconnected',
  ]);
});

test('provisioning fails without a device, but a lost link is reported as such only', async () => {
  const home = new TestHome();
  const device = home.add('A');
  const { library, provisioning, steps } = phone(home);
  await library.asyncImportJson(networkJson());
  library.identifyNode(NETWORK_KEY, 5, '');
  await pass();
  // splice empties the list, so the next expectation starts afresh.
  expect(provisioning.splice(0)).toEqual([{ type: 'PROVISIONING_FAILED' }]);

  library.connectDevice('A');
  await pass();
  library.identifyNode('00'.repeat(16), 5, '');
  await pass();
  expect(provisioning.splice(0)).toEqual([{ type: 'PROVISIONING_FAILED' }]);
  // This failure also closes the connection, and both are reported, each in its own list.
  expect(steps()).toEqual([...ROAD, 'onDeviceDisconnected']);

  library.connectDevice('A');
  await pass();
  library.identifyNode(NETWORK_KEY, 5, '');
  device.disconnect();
  // Two minutes are enough for a forgotten timeout to go off. It must not report a failed
  // provisioning for a link whose loss the app already knows of.
  await pass(120_000);
  expect(provisioning).toEqual([]);
  expect(steps()).toEqual([...ROAD, 'onDeviceDisconnected']);
});

describe('scanning', () => {
  test('the end of one scan does not silence another', async () => {
    const home = new TestHome();
    home.add('A');
    const { library, bridge } = phone(home);
    const streamed = vi.fn();
    const listened = vi.fn();
    library.rxScan.subscribe(streamed);
    bridge.addListener('bleScanUpdate', listened);
    bridge.startScan();
    // Starts are counted: after two of them one stop leaves the scan running, and the second one
    // ends it for this listener.
    bridge.startScan();
    await pass(500);
    bridge.stopScan();
    listened.mockClear();
    await pass(500);
    expect(listened).toHaveBeenCalledTimes(1);
    bridge.stopScan();
    listened.mockClear();
    streamed.mockClear();
    await pass(500);
    expect(listened).not.toHaveBeenCalled();
    // The stream has its own scan and goes on after both stops, with one report in these 500 ms.
    expect(streamed).toHaveBeenCalledTimes(1);
  });

  test('company ids stand high byte first, and a missing permission has its code', async () => {
    const home = new TestHome();
    home.radio.add({
      id: 'J',
      name: '',
      accept: () => undefined,
      advertisement: () => ({
        name: null,
        localName: null,
        rssi: -70,
        serviceUuids: [],
        serviceData: {},
        manufacturerData: Uint8Array.of(0x27, 0x05, 0x01, 0xab),
      }),
    });
    const { library } = phone(home);
    const found = vi.fn();
    library.rxScan.subscribe(found).add(() => {});
    await pass();
    // On the air the company id comes low byte first, as 27 05; the text turns it round to 0527
    // and leaves the remaining bytes 01 AB in their order.
    expect(found).toHaveBeenCalledWith({ data: expect.objectContaining({ manufacturerData: '052701AB' }) });

    home.radio.isPermitted = false;
    const failed = vi.fn();
    // The missing permission ends the stream as an error with a code, so a subscriber without an
    // error handler would not learn the reason.
    phone(home).library.rxScan.subscribe({ error: failed });
    await pass();
    expect(failed).toHaveBeenCalledWith(expect.objectContaining({ errorCode: 101 }));
  });

  test('settings of the phone arrive as events', async () => {
    const home = new TestHome();
    const { library } = phone(home);
    const changed = vi.fn();
    library.rxManagerEventsShared.subscribe(changed);
    home.radio.switch('bluetooth', false);
    home.radio.switch('location', false);
    // No time has to pass between the switch and its event; both calls have been recorded by now,
    // in the order of the switches.
    expect(changed.mock.calls).toEqual([
      [{ type: 'onBluetoothSettingsChanged', data: { enabled: false } }],
      [{ type: 'onLocationSettingsChanged', data: { enabled: false } }],
    ]);
    expect(await library.checkBluetoothEnabled()).toBe(false);
  });
});
