/*
 * Drives a ConnectionManager with a fake library whose events come from a Subject, so each test
 * decides when the device answers. The fake's connectDevice and disconnect report nothing by
 * themselves; a promise of the manager settles when the matching event is reported or another
 * request replaces it. Every test builds its own set with managed.
 */
import { Subject } from 'rxjs';
import { expect, test, vi } from 'vitest';
import type { ConnectionEvent } from '@/bluetooth-mesh/client/events';
import { ConnectionManager } from './ConnectionManager';

const PROXY = '00001828-0000-1000-8000-00805F9B34FB';

function managed() {
  const events = new Subject<ConnectionEvent>();
  const library = {
    rxConnectionEventsShared: events,
    connectDevice: vi.fn(async () => {}),
    disconnect: vi.fn(async () => {}),
  };
  const manager = new ConnectionManager(library);
  const states: string[] = [];
  // An idle state is noted by its reason, which tells an error from a disconnect. The subject
  // hands its current value to a new subscriber, hence the leading 'unknown' in the lists.
  manager.rxState.subscribe((state) => states.push(state.type === 'idle' ? state.reason : state.type));
  const report = (type: ConnectionEvent['type'], id = 'P') =>
    events.next({ type, data: { id, name: 'VYN1210ABCDEF', services: [PROXY] } });
  return { library, manager, report, states };
}

test('a connection settles when the device is ready', async () => {
  const { manager, report, states } = managed();
  const connected = manager.connectAsync('P');
  report('onDeviceConnecting');
  report('onDeviceReady');
  expect(await connected).toBe('P');
  expect(states).toEqual(['unknown', 'connecting', 'connected']);
  // From the name VYN1210ABCDEF come the last six characters as macBytes and the two before them
  // as revision. The long service id is shortened to 1828.
  expect(manager.state).toMatchObject({
    peripheral: { id: 'P', macBytes: 'ABCDEF', revision: '10', serviceUUID: '1828' },
  });
});

test.each([
  ['onDeviceFailedToConnect', 'error'],
  ['onDeviceNotSupported', 'error'],
  ['onDeviceDisconnected', 'disconnect'],
] as const)('%s settles whoever waits', async (end, reason) => {
  const { manager, report, states } = managed();
  const connected = manager.connectAsync('P');
  report('onDeviceConnecting');
  report(end);
  // The waiting connect is rejected with the peripheral that the event named, not with an Error.
  await expect(connected).rejects.toMatchObject({ id: 'P' });
  expect(states.at(-1)).toBe(reason);

  report('onDeviceConnecting');
  // A disconnect resolves with each of these ends, failures included, because it only waits for
  // the connection to be gone.
  const disconnected = manager.disconnectAsync();
  report(end);
  await disconnected;
});

test('a connection that the app never asked for can be ended and replaced', async () => {
  const { library, manager, report } = managed();
  report('onDeviceReady', 'Q');
  const connected = manager.connectAsync('P');
  expect(library.disconnect).toHaveBeenCalledTimes(1);
  // The library is told to disconnect within the call itself, but P must wait until the end of Q
  // is reported.
  expect(library.connectDevice).not.toHaveBeenCalled();
  report('onDeviceDisconnected', 'Q');
  // The connect goes on only after several promises have settled, so the call can't be expected
  // right after the event.
  await vi.waitFor(() => expect(library.connectDevice).toHaveBeenCalledWith('P'));
  report('onDeviceReady');
  expect(await connected).toBe('P');
});

test('everybody hears the states in their order, also when one of them causes the next', () => {
  const { library, manager, report } = managed();
  const heard: string[] = [];
  // This listener connects while it is hearing of the idle state, and the fake then reports the
  // next event within that call. Without the manager's queue the second listener would hear
  // 'connecting' before 'idle'.
  manager.rxState.subscribe(({ type }) => void (type === 'idle' && manager.connectAsync('P')));
  manager.rxState.subscribe(({ type }) => heard.push(type));
  library.connectDevice.mockImplementation(async () => report('onDeviceConnecting'));
  report('onDeviceReady');
  report('onDeviceDisconnected');
  expect(heard).toEqual(['idle', 'connected', 'idle', 'connecting']);
});

test('a request that another one replaces does not wait for ever', async () => {
  const { manager, report } = managed();
  const first = manager.connectAsync('P');
  // No event has come yet, so the state is still idle: the second request replaces the first
  // directly, with no disconnect between them.
  const second = manager.connectAsync('Q');
  await expect(first).rejects.toBe('disconnecting');
  report('onDeviceConnecting', 'Q');
  // The first call rejects the waiting connect. Both calls then wait in the manager's list, and
  // the one event below resolves them together.
  const disconnections = [manager.disconnectAsync(), manager.disconnectAsync()];
  await expect(second).rejects.toBe('disconnecting');
  report('onDeviceDisconnected', 'Q');
  await Promise.all(disconnections);
});

test('a connect that waits for a former connection to end can be called off', async () => {
  const { library, manager, report } = managed();
  report('onDeviceReady', 'Q');
  const connected = manager.connectAsync('P');
  // Raises the manager's count of requests from 1 to 2. When the end of Q wakes the connect, it
  // finds that its own number, 1, is outdated, and throws instead of calling connectDevice.
  const disconnected = manager.disconnectAsync();
  report('onDeviceDisconnected', 'Q');
  await expect(connected).rejects.toBe('disconnecting');
  await disconnected;
  expect(library.connectDevice).not.toHaveBeenCalled();
});
