import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { work } from '@/platform/work';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
// The browser's form would be taken without the ending.
import { openGattBearer } from './GattBearer.ts';
import type { ScanListener } from './GattRadio';
import { PROVISIONING_SERVICE, PROXY_SERVICE } from './gattServices';

const store = openKeyValueStore('scans');

type Callback = (...values: unknown[]) => void;

const phone = vi.hoisted(() => ({
  state: 'PoweredOn',
  services: [] as string[],
  callbacks: new Map<string, (...values: unknown[]) => void>(),
  calls: [] as unknown[][],
  refusals: [] as number[],
  scanRefusals: [] as object[],
  scannedServices: [] as unknown[],
}));

vi.mock('react-native-ble-plx', () => {
  const remember = (name: string) => (callback: Callback) => {
    phone.callbacks.set(name, callback);
    return { remove: () => phone.callbacks.delete(name) };
  };
  const log =
    (name: string, result: unknown = undefined) =>
    async (...values: unknown[]) => {
      phone.calls.push([name, ...values]);
      return result;
    };
  class BleManager {
    state = async () => phone.state;
    onStateChange = remember('state');
    startDeviceScan = async (uuids: unknown, _options: unknown, found: Callback) => {
      phone.scannedServices.push(uuids);
      phone.callbacks.set('scan', found);
      const refusal = phone.scanRefusals.shift();
      if (refusal) found(refusal, null);
    };
    stopDeviceScan = log('stop');
    connectToDevice = async (...values: unknown[]) => {
      phone.calls.push(['connect', ...values]);
      const errorCode = phone.refusals.shift();
      if (errorCode) throw Object.assign(new Error('refused'), { errorCode });
      return { id: 'A', name: 'Lamp', mtu: 23 };
    };
    cancelDeviceConnection = log('cancel');
    onDeviceDisconnected = (_id: string, closed: Callback) => remember('closed')(closed);
    discoverAllServicesAndCharacteristicsForDevice = async () => ({
      serviceUUIDs: [phone.services.shift()],
      mtu: 69,
    });
    writeCharacteristicWithoutResponseForDevice = log('write');
    monitorCharacteristicForDevice = (
      _id: string,
      _service: string,
      _characteristic: string,
      changed: Callback,
    ) => remember('notify')(changed);
  }
  return {
    BleManager,
    State: { PoweredOn: 'PoweredOn', PoweredOff: 'PoweredOff', Unknown: 'Unknown' },
    ScanMode: {},
    BleErrorCode: { DeviceConnectionFailed: 200, DeviceDisconnected: 201, DeviceAlreadyConnected: 203 },
  };
});

beforeEach(() => {
  store.clearAll();
  phone.state = 'PoweredOn';
  phone.services = [PROXY_SERVICE.uuid.toLowerCase()];
  phone.callbacks.clear();
  phone.calls.length = 0;
  phone.refusals = [];
  simulatedPhone.appState.set('active');
});

/** Until the test ends, unless that is over before. */
function scan(listener: ScanListener, bearer = openGattBearer(store)) {
  const stop = bearer.scan(listener);
  onTestFinished(stop);
  return stop;
}

/** Waits end as soon as nothing else is left to do. */
function passTime(): void {
  vi.useFakeTimers().setTimerTickMode('nextTimerAsync');
  onTestFinished(() => void vi.useRealTimers());
}

test('an advertisement comes with bytes and full UUIDs in upper case', async () => {
  const found = vi.fn();
  const stop = scan({ found, failed: () => {} });
  await vi.waitUntil(() => phone.callbacks.has('scan'));
  const uuid = PROXY_SERVICE.uuid.toLowerCase();
  const device = { id: 'A', name: 'Lamp', localName: null, rssi: -50, serviceUUIDs: [uuid] };
  phone.callbacks.get('scan')!(null, {
    ...device,
    serviceData: { [uuid]: 'AP8=' },
    manufacturerData: 'JwU=',
  });
  expect(found).toHaveBeenCalledWith({
    id: 'A',
    name: 'Lamp',
    localName: null,
    rssi: -50,
    serviceUuids: [PROXY_SERVICE.uuid],
    serviceData: { [PROXY_SERVICE.uuid]: Uint8Array.of(0, 0xff) },
    manufacturerData: Uint8Array.of(0x27, 0x05),
  });
  stop();
  expect(phone.calls).toEqual([['stop']]);
});

test('a scan of an app that nobody sees names what it looks for, or phones would keep it to themselves', async () => {
  phone.scannedServices = [];
  for (const state of ['active', 'background'] as const) {
    simulatedPhone.appState.set(state);
    phone.callbacks.clear();
    const stop = scan({ found: () => {}, failed: () => {} });
    await vi.waitUntil(() => phone.callbacks.has('scan'));
    stop();
  }
  expect(phone.scannedServices).toEqual([null, expect.arrayContaining([PROXY_SERVICE.uuid])]);
});

const beginWork = () => onTestFinished(work.begin());

test.each([
  ['an iPhone', 'ios', () => {}],
  ['Android at work', 'android', beginWork],
])(
  'on %s a scan begins anew when the app is left, and hears everything again when somebody is back',
  async (_, name, prepare) => {
    const found = vi.fn();
    Object.assign(simulatedPhone.os, { name });
    onTestFinished(() => void Object.assign(simulatedPhone.os, { name: 'android' }));
    prepare();
    phone.scannedServices = [];
    const stop = scan({ found, failed: () => {} });
    for (const [scans, state] of ['active', 'background', 'active'].entries()) {
      simulatedPhone.appState.set(state as 'active');
      await vi.waitUntil(() => phone.scannedServices.length > scans);
      phone.callbacks.get('scan')!(null, { id: state });
    }
    expect(phone.scannedServices).toEqual([null, expect.arrayContaining([PROXY_SERVICE.uuid]), null]);
    expect(found.mock.calls).toMatchObject([[{ id: 'active' }], [{ id: 'background' }], [{ id: 'active' }]]);
    // The phone would go on with one that another takes the place of.
    expect(phone.calls).toEqual([['stop'], ['stop']]);
    stop();
    simulatedPhone.appState.set('background');
    await new Promise(setImmediate);
    expect(phone.scannedServices).toHaveLength(3);
  },
);

test('on Android a scan without work stays as it is when the app is left, until work begins', async () => {
  phone.scannedServices = [];
  scan({ found: () => {}, failed: () => {} });
  await vi.waitUntil(() => phone.callbacks.has('scan'));
  for (const state of ['background', 'active', 'background'] as const) {
    simulatedPhone.appState.set(state);
    await new Promise(setImmediate);
  }
  expect(phone.scannedServices).toEqual([null]);
  beginWork();
  await new Promise(setImmediate);
  expect(phone.scannedServices).toEqual([null, expect.arrayContaining([PROXY_SERVICE.uuid])]);
});

test.each([
  ['a scan', false],
  ['a scan of an app that is left', true],
])('%s never begins after its end, whenever that comes', async (_, isLeft) => {
  beginWork();
  for (let steps = 0; steps < 30; steps++) {
    store.clearAll();
    simulatedPhone.appState.set('active');
    const stop = scan({ found: () => {}, failed: () => {} });
    if (isLeft) {
      await vi.waitUntil(() => phone.callbacks.has('scan'));
      simulatedPhone.appState.set('background');
    }
    for (let step = 0; step < steps; step++) await Promise.resolve();
    stop();
    phone.callbacks.clear();
    await new Promise(setImmediate);
    expect([steps, phone.callbacks.has('scan')]).toEqual([steps, false]);
  }
});

test.each([
  ['a missing permission', 101, []],
  ['Bluetooth that is off', 102, []],
  ['location services that are off', 601, [[{ setting: 'location', isOn: false }]]],
])('a scan tells %s by its code', async (_name, errorCode, settings) => {
  const bearer = openGattBearer(store);
  const changed = vi.fn();
  const failed = vi.fn();
  bearer.onSettingChange(changed);
  scan({ found: () => {}, failed }, bearer);
  await vi.waitUntil(() => phone.callbacks.has('scan'));
  phone.callbacks.get('scan')!({ message: 'No', errorCode }, null);
  expect(failed).toHaveBeenCalledWith(expect.objectContaining({ errorCode }));
  expect(changed.mock.calls).toEqual(settings);
});

test.each([
  ['Android', 'android'],
  ['an iPhone, once the app has looked for devices', 'ios'],
] as const)('whoever turns Bluetooth off and on is heard on %s', (_, name) => {
  simulatedPhone.os.name = name;
  onTestFinished(() => void Object.assign(simulatedPhone.os, { name: 'android' }));
  const bearer = openGattBearer(store);
  const changed = vi.fn();
  bearer.onSettingChange(changed);
  if (name === 'ios') scan({ found: () => {}, failed: () => {} }, bearer);
  for (const state of ['PoweredOff', 'PoweredOn']) phone.callbacks.get('state')?.(state);
  const changes = [false, true].map((isOn) => [{ setting: 'bluetooth', isOn }]);
  expect(changed.mock.calls).toEqual(changes);
});

describe('the phone allows only so many scans', () => {
  beforeEach(() => {
    vi.useFakeTimers();
    onTestFinished(() => {
      simulatedPhone.os.name = 'android';
      vi.useRealTimers();
    });
  });

  function watch() {
    const start = Date.now();
    const begins: number[] = [];
    const failed = vi.fn();
    const begun = () => begins.push(Math.round((Date.now() - start) / 1000));
    return { begins, failed, listener: { begun, found: () => {}, failed } };
  }

  test.each([
    ['Android', 'android', [0, 1, 2, 3, 4, 31]],
    ['an iPhone', 'ios', [0, 1, 2, 3, 4, 5, 6, 7]],
  ] as const)(
    '%s begins those that it allows, and none that ended before its turn, also when the app starts anew',
    async (_, name, seconds) => {
      simulatedPhone.os.name = name;
      const { begins, listener } = watch();
      for (let count = 0; count < 8; count++) {
        const stop = scan(listener);
        await vi.advanceTimersByTimeAsync(1000);
        if (count < 7) stop();
      }
      await vi.advanceTimersByTimeAsync(60_000);
      expect(begins).toEqual(seconds);
    },
  );

  test.each([
    ['ready for an app that is left during work, since no other could take its place', beginWork, true],
    ['as good as the others without work', () => {}, false],
  ])('the last one is %s', async (_, prepare, isNamed) => {
    const { begins, listener } = watch();
    const bearer = openGattBearer(store);
    prepare();
    phone.scannedServices = [];
    for (let count = 0; count < 5; count++) {
      const stop = scan(listener, bearer);
      await vi.advanceTimersByTimeAsync(1000);
      if (count < 4) stop();
    }
    const names = expect.arrayContaining([PROXY_SERVICE.uuid]);
    expect(phone.scannedServices).toEqual([null, null, null, null, isNamed ? names : null]);
    simulatedPhone.appState.set('background');
    await vi.advanceTimersByTimeAsync(60_000);
    expect(begins).toEqual([0, 1, 2, 3, 4]);
  });

  test('who glances at other apps during work has a scan left for the next one', async () => {
    const { begins, listener } = watch();
    const bearer = openGattBearer(store);
    beginWork();
    const stop = scan(listener, bearer);
    for (const state of ['background', 'active', 'background', 'active', 'background', 'active'] as const) {
      await vi.advanceTimersByTimeAsync(1000);
      simulatedPhone.appState.set(state);
    }
    stop();
    await vi.advanceTimersByTimeAsync(1000);
    scan(listener, bearer);
    await vi.advanceTimersByTimeAsync(0);
    expect(begins).toEqual([0, 1, 2, 3, 7]);
  });

  test('one that is refused begins when no former one counts any more, and fails if that was not the reason', async () => {
    const { begins, failed, listener } = watch();
    const refusal = { message: 'Too many', errorCode: 600 };
    phone.scanRefusals = [refusal];
    scan(listener);
    await vi.advanceTimersByTimeAsync(60_000);
    expect(begins).toEqual([31]);
    phone.scanRefusals = [refusal, refusal];
    scan(listener);
    await vi.advanceTimersByTimeAsync(60_000);
    expect(failed).toHaveBeenCalledWith(expect.objectContaining({ errorCode: 600 }));
    expect(begins).toEqual([31]);
  });
});

test('a connection waits for a fresh manager, carries bytes both ways and tells its end', async () => {
  phone.state = 'Unknown';
  const closed = vi.fn();
  const connecting = openGattBearer(store).connect('A', { refreshServices: true, closed });
  await vi.waitUntil(() => phone.callbacks.has('state'));
  expect(phone.calls).toEqual([]);
  phone.callbacks.get('state')!('PoweredOn');
  const connection = await connecting;
  expect(phone.calls[0]).toEqual(['connect', 'A', expect.objectContaining({ refreshGatt: 'OnConnected' })]);
  expect(connection).toMatchObject({ services: [PROXY_SERVICE.uuid], longestWrite: 66 });

  const heard = vi.fn();
  await connection.listen(PROXY_SERVICE.uuid, PROXY_SERVICE.dataOut, heard);
  phone.callbacks.get('notify')!(null, { value: 'gP8=' });
  expect(heard).toHaveBeenCalledWith(Uint8Array.of(0x80, 0xff));
  await connection.write(PROXY_SERVICE.uuid, PROXY_SERVICE.dataIn, Uint8Array.of(0x80, 0xff));
  expect(phone.calls.at(-1)).toEqual(['write', 'A', PROXY_SERVICE.uuid, PROXY_SERVICE.dataIn, 'gP8=']);
  phone.callbacks.get('closed')!(null);
  expect(closed).toHaveBeenCalledTimes(1);
});

test('services from before a device joined a network are read anew', async () => {
  const bearer = openGattBearer(store);
  scan({ found: () => {}, failed: () => {} }, bearer);
  await vi.waitUntil(() => phone.callbacks.has('scan'));
  phone.callbacks.get('scan')!(null, { id: 'A', serviceUUIDs: [PROXY_SERVICE.uuid] });
  phone.services.unshift(PROVISIONING_SERVICE.uuid);
  const connection = await bearer.connect('A', { refreshServices: false, closed: () => {} });
  expect(connection.services).toEqual([PROXY_SERVICE.uuid]);
  expect(phone.calls.map(([name]) => name)).toEqual(['connect', 'cancel', 'connect']);
  expect(phone.calls[2]).toContainEqual(expect.objectContaining({ refreshGatt: 'OnConnected' }));
});

test.each([
  ['is tried again while the phone lets go of the device', 203, 3],
  ['ends when somebody gives up', 2, 2],
])('a connection for reading services anew %s', async (_name, errorCode, attempts) => {
  passTime();
  const bearer = openGattBearer(store);
  scan({ found: () => {}, failed: () => {} }, bearer);
  await vi.waitUntil(() => phone.callbacks.has('scan'));
  phone.callbacks.get('scan')!(null, { id: 'A', serviceUUIDs: [PROXY_SERVICE.uuid] });
  phone.services.unshift(PROVISIONING_SERVICE.uuid);
  phone.refusals = [0, errorCode];
  await bearer.connect('A', { refreshServices: false, closed: () => {} }).catch(() => {});
  expect(phone.calls.filter(([name]) => name === 'connect')).toHaveLength(attempts);
});

test.each([
  ['is made at the third attempt', [201, 203], 3, true],
  ['fails when the phone refuses each time', [201, 201, 201], 3, false],
  ['ends when somebody gives up', [2], 1, false],
])('a connection that Android refuses for no reason %s', async (_name, refusals, attempts, isMade) => {
  passTime();
  phone.refusals = refusals;
  const connecting = openGattBearer(store).connect('A', { refreshServices: false, closed: () => {} });
  expect(await connecting.then(Boolean, () => false)).toBe(isMade);
  expect(phone.calls.filter(([name]) => name === 'connect')).toHaveLength(attempts);
});

test.each([
  ['at once', 0, ['cancel']],
  ['after a refusal', 100, ['connect', 'cancel']],
])('nobody goes on connecting to a device that is given up %s', async (_, patience, calls) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  phone.refusals = [201];
  const bearer = openGattBearer(store);
  const failed = vi.fn();
  bearer.connect('A', { refreshServices: false, closed: () => {} }).catch(failed);
  if (patience > 0) await vi.advanceTimersByTimeAsync(patience);
  await bearer.disconnect('A');
  await vi.advanceTimersByTimeAsync(1000);
  expect(failed).toHaveBeenCalled();
  expect(phone.calls.map(([name]) => name)).toEqual(calls);
});

test('a device that has joined a network since the last connection is no new one, without a scan between', async () => {
  const bearer = openGattBearer(store);
  const connect = () => bearer.connect('A', { refreshServices: false, closed: () => {} });
  phone.services = [PROVISIONING_SERVICE.uuid];
  await connect();
  phone.services = [PROXY_SERVICE.uuid];
  await connect();
  phone.services = [PROXY_SERVICE.uuid];
  await connect();
  const looksAgain = phone.calls.map(([, , options]) => (options as { refreshGatt?: string }).refreshGatt);
  expect(looksAgain).toEqual([undefined, 'OnConnected', undefined]);
});

test('a connection over which nothing can be heard ends', async () => {
  const connection = await openGattBearer(store).connect('A', { refreshServices: false, closed: () => {} });
  await connection.listen(PROXY_SERVICE.uuid, PROXY_SERVICE.dataOut, () => {});
  const notify = phone.callbacks.get('notify')!;
  notify({ message: 'The descriptor could not be written', errorCode: 403 }, null);
  expect(phone.calls.at(-1)).toEqual(['cancel', 'A']);
  phone.callbacks.get('closed')!(null);
  notify({ message: 'Disconnected', errorCode: 201 }, null);
  expect(phone.calls.filter(([name]) => name === 'cancel')).toHaveLength(1);
});
