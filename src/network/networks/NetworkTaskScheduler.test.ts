/*
 * Runs the scheduler of a simulated network with three lamps and checks what the phone sends. A
 * full run gives five messages: two for the clocks and one query for each lamp. The cases differ
 * in what cuts the run off: nothing, a pause or a lost connection.
 */
import { expect, test, vi } from 'vitest';
import { openBench } from '@/simulator/bench/openBench';

// A zone with a summer time.
vi.mock('@/platform/calendar', () => ({ phoneCalendar: () => ({ timeZone: 'Europe/Berlin' }) }));

const LAMP = 'com.orvanta.led.white';
const ALL_NODES = 0xffff;

async function open() {
  const app = await openBench({ devices: [LAMP, LAMP, LAMP] });
  const { network, simulator } = app;
  const phone = network.provisionerMeshAddress.asNumber;
  return {
    ...app,
    scheduler: network.networkTaskScheduler,
    /** What the phone has sent, and to whom. */
    sent: () =>
      simulator.log.messages
        .filter(({ source }) => source === phone)
        .map(({ name, destination }) => `${name} ${destination === ALL_NODES ? 'all' : destination}`),
  };
}

test('the clocks are set first, then each lamp is asked, once', async () => {
  const { scheduler, sent, network } = await open();
  const addresses = network.deviceStore.devices.map((device) => device.deviceMeshAddress.asNumber);
  // Until resume sets shouldRun, even a connected scheduler sends nothing.
  expect(sent()).toEqual([]);
  scheduler.resume();
  await vi.waitUntil(() => scheduler.tasks.length === 0, { timeout: 5000 });
  const queries = addresses.map((address) => `LightLightnessGet ${address}`);
  expect(sent()).toEqual(['TimeSet all', 'TimeZoneSet all', ...queries]);

  // The tasks are listed once, in the constructor, so a second run finds none left and the count
  // stays at five.
  await scheduler.pause();
  scheduler.resume();
  await vi.advanceTimersByTimeAsync(5000);
  expect(sent()).toHaveLength(5);
});

test('interrupted work goes on where it was', async () => {
  const { scheduler, sent, network } = await open();
  const [, second] = network.deviceStore.devices;
  const query = vi.spyOn(second!.output, 'queryStatus');
  query.mockImplementationOnce(async () => {
    // The user leaves the home page.
    scheduler.pause();
  });
  scheduler.resume();
  await vi.waitUntil(() => scheduler.state === 'paused');
  await vi.advanceTimersByTimeAsync(10_000);
  // Two clock messages and the first lamp's query; the mocked query sends nothing.
  expect(sent()).toHaveLength(3);
  scheduler.resume();
  await vi.waitUntil(() => scheduler.tasks.length === 0, { timeout: 5000 });
  // The abort came before the second lamp's task was shifted off the list, so that task runs
  // again, now with the real query. The clocks aren't set anew: 3 + 2 = 5.
  expect(query).toHaveBeenCalledTimes(2);
  expect(sent()).toHaveLength(5);
});

test('a lamp whose turn came as the connection was lost is asked once that is back', async () => {
  const { scheduler, sent, network, simulator } = await open();
  const { bluetooth } = simulator.phone;
  const [, second] = network.deviceStore.devices;
  vi.spyOn(second!.output, 'queryStatus').mockImplementationOnce(() => {
    bluetooth.turn(false);
    // This promise never settles, so only the abort on disconnection can end the task.
    return new Promise(() => {});
  });
  scheduler.resume();
  await vi.waitUntil(() => !network.isNetworkConnected);
  // However long the connection is away, the third lamp's turn doesn't come.
  await vi.advanceTimersByTimeAsync(120_000);
  expect(sent()).toHaveLength(3);
  bluetooth.turn(true);
  await vi.waitUntil(() => scheduler.tasks.length === 0, { timeout: 5000 });
  expect(sent()).toHaveLength(5);
});
