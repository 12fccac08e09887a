/*
 * Runs scan tasks and searches against a simulated link on a fake clock. Every test builds its own
 * link with one lamp through `home`, starts a task or a search, moves the clock with `pass` and
 * then reads the state, the list of peripherals or the calls to the radio. Where the phone has to
 * wait, fail or be counted, `radio.scan` is spied on or replaced. Times matter to the millisecond,
 * because many checks sit just before and just after a limit.
 */
import { Exit } from 'effect';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ScanFailure } from '@/bluetooth-mesh/bearer/GattRadio';
import { NETWORK_KEY } from '@/bluetooth-mesh/device/testHome';
import { NetworkId } from '@/bluetooth-mesh/values/NetworkId';
import { runPromiseExit } from '@/core/runtime/linvoRuntime';
import { testLink } from '../testLink';
import { scanStateDebugDescription } from './ScanState';
import type { ScanTarget } from './ScanTarget';
import type { ScanTask } from './ScanTask';

const LAMP = 'VYN1210ABCDEF';
const networkId = NetworkId.ofKey(NETWORK_KEY);
/**
 * A string pattern replaces just the first match, so the key differs in one digit, which is enough
 * for another network id.
 */
const foreignId = NetworkId.ofKey(NETWORK_KEY.replace('7', '8'));

/**
 * The async variant also lets pending promises run between timers, which the awaits in the code
 * under test need.
 */
const pass = (milliseconds = 1) => vi.advanceTimersByTimeAsync(milliseconds);
const stateOf = ({ scanState }: ScanTask) => scanStateDebugDescription(scanState);

async function home() {
  const link = await testLink();
  link.addNode(LAMP, 0x10);
  return { ...link, taskFor: (target: ScanTarget) => link.scanStore.scanTaskForTarget(target, 'test') };
}

// The fake clock covers `Date` too, so the `Date.now()` differences in a task move together with
// its timers.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const FOUND = `idle/found/${LAMP}`;
// The rows for nodes show that either proof is enough: matching `macBytes` in a foreign network,
// or the right network with address 0x10. An empty `macBytes` matches nothing. For a network, an
// empty address list accepts its nodes, while a listed address doesn't help in a foreign network.
test.each<[ScanTarget, string]>([
  [{ type: 'all' }, 'idle/timeout'],
  [{ type: 'filter', filter: () => true }, 'idle/timeout'],
  [{ type: 'find', find: (_, peripheral) => peripheral.macBytes === 'ABCDEF' }, FOUND],
  [{ type: 'id', id: LAMP }, 'idle/skipped'],
  [{ type: 'id', id: LAMP, serviceUUID: '1828' }, FOUND],
  [{ type: 'id', id: LAMP, serviceUUID: '1827' }, 'idle/timeout'],
  [{ type: 'id', id: LAMP, serviceUUID: '1828', meshUUID: 'of another device' }, 'idle/timeout'],
  [{ type: 'name', name: LAMP }, FOUND],
  [{ type: 'node', macBytes: 'ABCDEF', networkId: foreignId, nodeAddress: 1 }, FOUND],
  [{ type: 'node', macBytes: 'unknown', networkId, nodeAddress: 0x10 }, FOUND],
  [{ type: 'node', macBytes: 'unknown', networkId, nodeAddress: 0x20 }, 'idle/timeout'],
  [{ type: 'node', macBytes: '', networkId, nodeAddress: 0x20 }, 'idle/timeout'],
  [{ type: 'network', networkId, nodeAddresses: [] }, FOUND],
  [{ type: 'network', networkId: foreignId, nodeAddresses: [0x10] }, 'idle/timeout'],
])('a scan for %j ends in %s', async (target, end) => {
  const { taskFor } = await home();
  const task = taskFor(target);
  task.start();
  // The default duration is 30,000 ms: at 29,000 a scan without a match must still run, and 1000
  // ms later it must have timed out. The other results must stand at both moments.
  await pass(29_000);
  expect(stateOf(task)).toBe(end === 'idle/timeout' ? 'scanning' : end);
  await pass(1000);
  expect(stateOf(task)).toBe(end);
});

test('the delay is part of the duration', async () => {
  const { taskFor, scanStore } = await home();
  const task = taskFor({ type: 'all' });
  // Listening lasts from 2000 to 3000 ms: at 1999 the list is still empty, at 2999 it holds the
  // lamp, and at 3000 the task times out.
  task.start({ delay: 2000, duration: 3000 });
  await pass(1999);
  expect(scanStore.scanUIController.peripherals).toEqual([]);
  await pass(1000);
  expect(scanStore.scanUIController.peripherals).toMatchObject([{ id: LAMP }]);
  await pass(1);
  expect(stateOf(task)).toBe('idle/timeout');
});

test('the time in which the phone makes a search wait does not count', async () => {
  const { home: around, taskFor, scanStore } = await home();
  // This radio gets its turn after 25 s and never reports a device, so time alone can end the task
  // and the search.
  vi.spyOn(around.radio, 'scan').mockImplementation(({ begun }) => {
    const turn = setTimeout(() => begun?.(), 25_000);
    return () => clearTimeout(turn);
  });
  const task = taskFor({ type: 'all' });
  task.start({ duration: 10_000 });
  const search = vi.fn();
  runPromiseExit(scanStore.scanFor(() => true)).then(search);
  // The 10 s of the task count from the turn at 25 s, so it ends at 35,000 ms and not at 10,000.
  await pass(34_999);
  expect(stateOf(task)).toBe('scanning');
  await pass(1);
  expect(stateOf(task)).toBe('idle/timeout');
  // The search has 20 s from the same turn, so it ends at 45,000 ms: still pending at 44,990,
  // settled at 45,010.
  await pass(9990);
  expect(search).not.toHaveBeenCalled();
  await pass(20);
  expect(search).toHaveBeenCalled();
});

test('who searches again and again lets the phone scan once', async () => {
  const { home: around, scanStore } = await home();
  const scan = vi.spyOn(around.radio, 'scan');
  for (let search = 0; search < 8; search++) {
    scanStore.startScan();
    // Each start empties the list at once, and the lamp has to be heard again although the radio's
    // scan goes on.
    expect(scanStore.scanUIController.peripherals).toEqual([]);
    await pass(1000);
    expect(scanStore.scanUIController.peripherals).toMatchObject([{ id: LAMP }]);
  }
  expect(scan).toHaveBeenCalledTimes(1);
  // The last of the eight starts fell at 7 s, so the clock now stands 30 s after it.
  await pass(29_000);
  expect(scanStore.scanStateType).toBe('idle');
});

test('who leaves a search and comes back goes on with the same scan, unless the phone has connected meanwhile', async () => {
  const { home: around, bridge, scanStore } = await home();
  const scan = vi.spyOn(around.radio, 'scan');
  const visit = async () => {
    scanStore.startScan();
    await pass(1000);
    scanStore.stopScan();
    // The page stops it again when it closes.
    scanStore.stopScan();
  };
  await visit();
  await pass(5000);
  await visit();
  expect(scan).toHaveBeenCalledTimes(1);
  // Starts as true so that the expected false can come only from the bridge.
  let isScanning = true;
  bridge.rxIsScanning.subscribe((is) => {
    isScanning = is;
  });
  bridge.connectDevice(LAMP);
  expect(isScanning).toBe(false);
  // Connecting has ended the earlier scan, so this visit needs a second one, and that must have
  // stopped by itself 7 s after the visit.
  await visit();
  await pass(7000);
  expect(isScanning).toBe(false);
  expect(scan).toHaveBeenCalledTimes(2);
});

test('a device that the phone is connected to already needs no scan, if the task may look there', async () => {
  const { taskFor, library } = await home();
  library.connectDevice(LAMP);
  await pass();
  // Address 0x20 belongs to no node here, so only `macBytes` can identify the lamp.
  const target: ScanTarget = { type: 'node', macBytes: 'ABCDEF', networkId, nodeAddress: 0x20 };
  const [looking, scanning] = [taskFor(target), taskFor(target)];
  looking.start({ includeConnected: true });
  scanning.start();
  await pass(1000);
  expect(looking.scanState).toEqual({ type: 'idle', reason: 'skipped', id: LAMP });
  // A connected lamp doesn't advertise, so the task that wasn't allowed to look there goes on
  // listening.
  expect(stateOf(scanning)).toBe('scanning');
});

// The last column counts the calls of `handleScanPermissionError`: only a missing permission may
// trigger it.
test.each([
  [101, 'missingPermissions', 1],
  [102, 'adapterError', 0],
  [601, 'adapterError', 0],
  [600, 'error', 0],
])('a scan that fails with the code %i ends in "%s"', async (code, reason, refusals) => {
  const { home: around, taskFor, permissionsStore, scanStore } = await home();
  const refused = vi.spyOn(permissionsStore, 'handleScanPermissionError');
  vi.spyOn(around.radio, 'scan').mockImplementation(({ failed }) => {
    failed(new ScanFailure('no scan', code));
    return () => {};
  });
  const task = taskFor({ type: 'all' });
  task.start();
  await pass();
  expect(task.scanState).toEqual({ type: 'idle', reason });
  expect(refused).toHaveBeenCalledTimes(refusals);
  const search = vi.fn();
  runPromiseExit(scanStore.scanFor(() => true)).then(search);
  // A search over the same failing radio must settle too and not hang; `runPromiseExit` resolves
  // with the failure as an exit.
  await pass(30_000);
  expect(search).toHaveBeenCalled();
});

test('a cancelled scan stays quiet until it is tried again', async () => {
  const { taskFor } = await home();
  const task = taskFor({ type: 'name', name: LAMP });
  task.start();
  task.cancel();
  // `cancel` holds against a plain `start`; 40 s would be enough for either a match or a timeout
  // to show.
  task.start();
  await pass(40_000);
  expect(stateOf(task)).toBe('idle/unknown');
  task.retry();
  await pass(1000);
  expect(stateOf(task)).toBe(FOUND);
});

test('the search for one device ends with it, or after 20 seconds, and the phone stops scanning', async () => {
  const { home: around, scanStore } = await home();
  const stopped = vi.fn();
  // Bound before the spy takes its place, otherwise the replacement would call itself.
  const scan = around.radio.scan.bind(around.radio);
  vi.spyOn(around.radio, 'scan').mockImplementation((listener) => {
    const stop = scan(listener);
    return () => {
      stopped();
      stop();
    };
  });
  const search = async (name: string) => {
    const exit = runPromiseExit(scanStore.scanFor((advertisement) => advertisement.name === name));
    // Waits just past the limit of 20 s in both cases, so the stop callback has had its chance to
    // run before it is counted.
    await pass(20_010);
    return exit;
  };
  expect(await search(LAMP)).toMatchObject({ value: { id: LAMP } });
  expect(stopped).toHaveBeenCalledTimes(1);
  const missed = await search('nobody');
  // If the search had succeeded, the expression would be `false` and the match would fail.
  expect(Exit.isFailure(missed) && missed.cause.reasons).toMatchObject([
    { error: { _tag: 'ScanTimeoutError' } },
  ]);
  expect(stopped).toHaveBeenCalledTimes(2);
});
