/*
 * Plays roll calls through on simulated lamps whose neighbours have links that hang, fail, drop or
 * come late. Each test sets up a garden, where the radio's connect is wrapped, then lets a reset
 * lamp join again or asks the roll call directly. There, true means that the device has left,
 * false that it has answered, and undefined that nobody knows. Time is faked, so waits and limits
 * can be checked to the millisecond.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import type { ConnectOptions, GattConnection } from '@/bluetooth-mesh/bearer/GattRadio';
import { installer } from '@/simulator/bench/installer';
import { openBench } from '@/simulator/bench/openBench';
import { simulator } from '@/simulator/simulator';

const LAMP = 'com.orvanta.led.white';
const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

type Link = Promise<GattConnection>;

afterEach(() => void vi.restoreAllMocks());

/** A lamp and others in the garden, whose links become what `meet` makes of them. */
async function garden(others: number, meet: (link: () => Link, id: string) => Link) {
  const bench = await openBench({ devices: Array.from({ length: others + 1 }, () => LAMP) });
  const [lamp] = bench.hardware;
  const { radio } = bench.simulator;
  // Bound before the spy goes in: otherwise a link would call the spy again, without end.
  const connect = radio.connect.bind(radio);
  bench.network.link.disconnect();
  // Then it is no longer known who was there.
  await pass(11_000);
  vi.spyOn(radio, 'connect').mockImplementation((id: string, options: ConnectOptions) => {
    const link = () => connect(id, options);
    // The lamp keeps its real link, so that it can join after a reset. Everybody else goes through
    // `meet`, also lamps that are added later.
    return id === lamp!.id ? link() : meet(link, id);
  });
  const { rollCall } = bench.deviceStore.returning;
  return { ...bench, ...installer(bench), lamp: lamp!, node: bench.nodes[0]!, rollCall };
}

/**
 * Never settles, so only the roll call's own time limits get it past such a neighbour.
 */
const hang = () => new Promise<never>(() => {});
const refuse = () => Promise.reject(new Error('Refused'));

test.each([
  ['nobody', 0, hang],
  ['three others that are too far away', 3, hang],
  ['twelve others that are too far away', 12, hang],
  ['twelve others that refuse the link', 12, refuse],
])('a lamp that was reset by hand joins within ten seconds beside %s', async (_, others, meet) => {
  const { lamp, choose, start, simulator } = await garden(others, meet);
  lamp.peripheral.reset();
  await choose(lamp, 'Counter');
  const begin = Date.now();
  expect(await start()).toBe('complete/success');
  // The call may take 8 seconds, which leaves 2 for joining.
  expect(Date.now() - begin).toBeLessThan(10_000);
  expect((await simulator.radio.connectedPeripherals()).map(({ id }) => id)).toEqual([lamp.id]);
});

/** The link works for a moment. */
const drop = async (link: () => Link) => {
  const connection = await link();
  setTimeout(() => simulator.radio.disconnect(connection.id), 600);
  return connection;
};

test('a lamp that was reset by hand joins at the second try if its only neighbour drops each link', async () => {
  const { lamp, choose, start, retry } = await garden(1, drop);
  lamp.peripheral.reset();
  await choose(lamp, 'Counter');
  // The call loses its links, and it is the first to do so under this key: nobody knows whether
  // the lamp has left, so it isn't taken.
  expect([await start(), lamp.address]).toEqual(['error/provisioningError', undefined]);
  // The key is still noted as lost, so the second lost call counts as silence.
  expect(await retry()).toBe('complete/success');
});

test('two lost calls tell that a device has left, but not with an answer between them', async () => {
  const { lamp, node, rollCall } = await garden(1, drop);
  lamp.reach = 'by devices';
  const call = async (isAnswering: boolean) => {
    // An answer holds for 5 seconds. After 10, the roll call has to ask again instead of repeating
    // it.
    await pass(10_000);
    lamp.power(isAnswering);
    return rollCall.hasLeft(node);
  };
  // The lost call notes the key, and the answer strikes it out.
  expect([await call(false), await call(true)]).toEqual([undefined, false]);
  // So the count starts anew, and it again takes two lost calls in a row.
  expect([await call(false), await call(false)]).toEqual([undefined, true]);
});

test('nobody is known to have left because a neighbour is gone whose link was there', async () => {
  const { lamp, node, rollCall, hardware } = await garden(1, drop);
  lamp.power(false);
  // Goes before `drop` would cut the link at 600 ms. The next attempt finds nobody, which alone
  // would be silence; after a lost link it only makes a lost call, so the result is undefined and
  // not true.
  setTimeout(() => hardware[1]!.power(false), 300);
  expect(await rollCall.hasLeft(node)).toBe(undefined);
});

test('a device at work is heard through its only neighbour, which refuses the first link', async () => {
  let attempts = 0;
  const { lamp, node, rollCall } = await garden(1, (link) => (attempts++ === 0 ? refuse() : link()));
  lamp.reach = 'by devices';
  // A refusal that ended the attempt would count as silence and give true, so the link has to be
  // tried again within it.
  expect(await rollCall.hasLeft(node)).toBe(false);
});

test('a device at work is heard through the lamp that has worked, whoever else was heard before', async () => {
  const { lamp, nodes, rollCall, hardware, find, provisionStore } = await garden(4, hang);
  hardware[4]!.reach = 'by devices';
  // As while the phone is connected to it.
  lamp.power(false);
  await find(simulator.add(LAMP));
  provisionStore.onStopScan();
  lamp.power(true);
  expect(await rollCall.hasLeft(nodes[4]!)).toBe(false);
});

test('nothing is known of a device while Android allows no search', async () => {
  const { node, rollCall } = await garden(1, (link) => link());
  // Android lets an app start five searches within 30 seconds. These use them up, although they
  // are stopped.
  const stops = Array.from({ length: 5 }, () => simulator.radio.scan({ found: () => {}, failed: () => {} }));
  await pass(100);
  for (const stop of stops) stop();
  const begin = Date.now();
  // The call uses its whole limit of 8000 ms. Not having been able to look isn't silence, so it
  // doesn't give true.
  expect([await rollCall.hasLeft(node), Date.now() - begin]).toEqual([undefined, 8000]);
});

test('a link that comes after the call is closed', async () => {
  const late = (link: () => Link) => new Promise((resolve) => setTimeout(resolve, 9000)).then(link);
  const { lamp, node, rollCall } = await garden(1, late);
  lamp.power(false);
  expect(await rollCall.hasLeft(node)).toBe(true);
  // A link begun just before the call ended comes 9 seconds later, still within these 10.
  await pass(10_000);
  expect(await simulator.radio.connectedPeripherals()).toEqual([]);
});

type Garden = Awaited<ReturnType<typeof garden>>;

describe.each([
  ['is being connected to', hang],
  ['is connected', (link: () => Link) => link()],
])('a call never counts if, while its neighbour %s,', (_, begin) => {
  // Each case interrupts the call in its own way. The last one moves the clock by 60 seconds, far
  // beyond the limit of 8 and the 2 of grace, so that the outcome is dropped.
  test.each<[string, (home: Garden) => unknown]>([
    ['it is stopped', ({ rollCall }) => rollCall.stop()],
    [
      'another lamp is to show itself',
      ({ provisionStore, scanStore }) =>
        provisionStore.onPressStartInvitation(scanStore.scanUIController.dataList[0]!),
    ],
    ['the phone lets go of all lamps', (home) => home.connectionStore.connectionManager.disconnectAsync()],
    ['Bluetooth is turned off', ({ phone }) => phone.bluetooth.turn(false)],
    ['the phone holds up the app', () => vi.setSystemTime(Date.now() + 60_000)],
  ])('%s', async (_, stop) => {
    // The garden looks this up at each link, so it can be changed for the later calls.
    let meet: (link: () => Link) => Link = begin;
    const home = await garden(1, (link) => meet(link));
    const { lamp, node, rollCall, phone } = home;
    lamp.power(false);
    await home.find(simulator.add(LAMP));
    home.provisionStore.onStopScan();
    const call = rollCall.hasLeft(node);
    await pass(300);
    stop(home);
    expect(await call).toBe(undefined);
    phone.bluetooth.turn(true);
    home.provisionStore.onStopScan();
    await home.connectionStore.connectionManager.disconnectAsync();
    meet = drop;
    // Until Android allows more searches.
    await pass(30_000);
    // Had the interrupted call been noted as lost, the first of these would already give true.
    expect([await rollCall.hasLeft(node), await rollCall.hasLeft(node)]).toEqual([undefined, true]);
  });
});
