/*
 * Drives connection tasks against a simulated radio and checks the states they publish, the device
 * they end up on and how often they try. Each test builds a fresh home with one lamp, creates
 * tasks through the connection store and moves a fake clock by hand, so time-outs of many seconds
 * run at once and exactly. The phone has a single connection, so many tests let two tasks compete
 * for it, and there the order of start, cancel, dispose and the passing of time is what is being
 * tested. Reading the followed states also empties them, so an expectation covers just what came
 * after the previous reading.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { PROXY_SERVICE } from '@/bluetooth-mesh/bearer/gattServices';
import { NETWORK_KEY, type TestHome } from '@/bluetooth-mesh/device/testHome';
import { NetworkId } from '@/bluetooth-mesh/values/NetworkId';
import type { NodeTarget, ScanTarget } from '../scan/ScanTarget';
import { testLink } from '../testLink';
import { connectionStateDebugDescription } from './ConnectionState';
import type { ConnectionTask } from './ConnectionTask';

const LAMP = 'VYN1210ABCDEF';
const SLEEPY_SWITCH = 'FWS1B10123456';

const network: ScanTarget = {
  type: 'network',
  networkId: NetworkId.ofKey(NETWORK_KEY),
  nodeAddresses: [0x10, 0x20],
};

/**
 * The digits are the last six characters of LAMP and the address is the one under which home()
 * adds it, so this target means that lamp. The three have to change together.
 */
const lampTarget: NodeTarget = { ...network, type: 'node', macBytes: 'ABCDEF', nodeAddress: 0x10 };

/**
 * The async variant lets promise callbacks run between the timers. Searching and connecting
 * alternate between both, so a synchronous advance would leave them stuck halfway.
 */
const pass = (milliseconds = 1) => vi.advanceTimersByTimeAsync(milliseconds);

/** The states that the task has published since the last call, without repetitions. */
function follow(task: ConnectionTask): () => string[] {
  const states: string[] = [];
  // The subject replays its current state on subscribing, which is why the first reading of a new
  // task begins with 'idle/unknown'.
  task.rxState.subscribe((state) => {
    const text = connectionStateDebugDescription(state);
    // Compares only with what is still in the list. After a reading the list is empty, so a state
    // equal to the last one read is recorded once more.
    if (text !== states.at(-1)) states.push(text);
  });
  return () => states.splice(0);
}

async function home() {
  const link = await testLink();
  const lamp = link.addNode(LAMP, 0x10);
  const taskFor = (target: ScanTarget) => {
    const task = link.connectionStore.createTaskForTarget(target, 'test');
    return { task, states: follow(task) };
  };
  return { ...link, lamp, taskFor };
}

// The clock has to be faked before home() builds anything, since a timer started on the real clock
// would not move with pass().
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a link that has worked is restored whenever it is cut', async () => {
  const { lamp, taskFor } = await home();
  const { task, states } = taskFor(network);
  // The way from a search to the connection. No idle state of the task itself stands in it: after
  // a loss handleEnd goes straight to the next search, and the first entry is the idle state of a
  // scan that has not started yet.
  const road = [
    'scanning/idle/unknown',
    'scanning/scanning',
    `scanning/idle/found/${LAMP}`,
    `connecting/${LAMP}`,
    `connected/${LAMP}`,
  ];
  task.start();
  await pass(1000);
  expect(states()).toEqual(['idle/unknown', ...road]);
  // Five losses are more than the three attempts that a lamp gets when no link succeeds, so this
  // fails if a successful connection does not give the retries back.
  for (let loss = 1; loss <= 5; loss++) {
    lamp.disconnect();
    await pass(1000);
    expect(states()).toEqual(road);
  }
});

/**
 * Accepts the link and offers the proxy service, but its callbacks do nothing, so the phone never
 * gets an answer. The other case returns undefined, which is a refusal.
 */
const silence = { services: [PROXY_SERVICE.uuid], write: () => {}, listening: () => {}, closed: () => {} };

describe.each([
  ['takes the link and stays silent', () => silence],
  ['refuses the link', () => undefined],
])('a radio that repeats the advertisements of a lamp, but %s,', (_, accept) => {
  /** The phone hears it before anybody else. */
  async function withFake(isLampHere: boolean) {
    const link = await home();
    const { radio } = link.home;
    const advertisement = () => link.lamp.advertisement();
    // The lamp leaves and comes back after the fake, because the order of adding decides who is
    // heard first.
    radio.remove(LAMP);
    radio.add({ id: 'Fake', name: LAMP, advertisement, accept });
    if (isLampHere) radio.add(link.lamp);
    return link;
  }

  test('is passed over as soon as it has failed', async () => {
    const { taskFor, lamp } = await withFake(true);
    const { task } = taskFor(network);
    task.start();
    // Shorter than the task's own 30 seconds for a connection, so a silent link has to be
    // recognised as failed before that timer runs out.
    await pass(15_000);
    expect(task.connectionState).toMatchObject({ type: 'connected', peripheral: { id: LAMP } });
    // The fake is still on the air and still ahead. One second is enough only if the task
    // remembers whom it has to pass over.
    lamp.disconnect();
    await pass(1000);
    expect(task.connectionState).toMatchObject({ type: 'connected', peripheral: { id: LAMP } });
  });

  test('does not hide the lamp among more of its kind than there are attempts', async () => {
    const { home: around, lamp, taskFor } = await withFake(false);
    // With the first fake these make four, against three attempts for a device that is alone. The
    // lamp comes last, so it is reached only if failures at its doubles do not use up the search.
    for (const id of ['Second', 'Third', 'Fourth'])
      around.radio.add({ id, name: LAMP, advertisement: () => lamp.advertisement(), accept });
    around.radio.add(lamp);
    const { task } = taskFor(network);
    task.start();
    await pass(60_000);
    expect(task.connectionState).toMatchObject({ type: 'connected', peripheral: { id: LAMP } });
  });

  test.each([
    ['that has worked before', 5000],
    ['that is new', 0],
  ])('and has another id each time keeps nobody from a lamp %s', async (_lamp, before) => {
    // With 5000 the lamp is connected before the first fake shows up, and removing it from the
    // radio cuts that link. With 0 the fake is there from the start and the lamp has no success to
    // its credit.
    const { home: around, lamp, taskFor } = await home();
    const { task } = taskFor(network);
    let attempts = 0;
    /** The phone always hears it first. */
    const appear = () => {
      const id = `Fake ${attempts++}`;
      around.radio.remove(LAMP);
      around.radio.add({
        id,
        name: LAMP,
        advertisement: () => lamp.advertisement(),
        accept: () => {
          // Waits until accept has given its answer, so that the fake does not vanish from the
          // radio while the radio is still asking it.
          queueMicrotask(() => {
            around.radio.remove(id);
            appear();
          });
          return accept();
        },
      });
      around.radio.add(lamp);
    };
    if (before === 0) appear();
    task.start();
    await pass(before);
    if (before > 0) appear();
    await pass(60_000);
    expect(task.connectionState).toMatchObject({ type: 'connected', peripheral: { id: LAMP } });
    // One fake appears at first and one more after each link that is tried, so four appearances
    // mean three links wasted on fakes. A fifth would be one too many.
    expect(attempts).toBeLessThan(5);
  });

  test('is given up after three attempts where it is alone, and the lamp found when somebody asks', async () => {
    const { home: around, lamp, taskFor } = await withFake(false);
    const { task, states } = taskFor(network);
    task.start();
    await pass(60_000);
    const attempts = states();
    // An attempt shows as one 'connecting' state, since the search between two attempts keeps them
    // from being merged as repetitions.
    expect(attempts.filter((state) => state.startsWith('connecting'))).toHaveLength(3);
    expect(attempts.at(-1)).toBe('idle/error');
    around.radio.add(lamp);
    // Works only on an idle task, which the line with 'idle/error' has made sure of. It renews all
    // retries before it searches.
    task.retry();
    await pass(1000);
    expect(task.connectionState).toMatchObject({ type: 'connected', peripheral: { id: LAMP } });
  });
});

test('a lamp at which the link hangs is left for another one', async () => {
  const { home: around, addNode, taskFor } = await home();
  addNode('VYN1210FEDCBA', 0x20);
  // Only the first link hangs; later calls reach the real method of the radio again.
  vi.spyOn(around.radio, 'connect').mockReturnValueOnce(new Promise(() => {}));
  const { task } = taskFor(network);
  task.start();
  // The timer of the task ends the hanging link after 30 seconds. For a network target it
  // publishes no time-out of its own, so the end counts as a plain failure, and 5 seconds remain
  // to reach the other lamp.
  await pass(35_000);
  expect(task.connectionState).toMatchObject({ type: 'connected', peripheral: { id: 'VYN1210FEDCBA' } });
});

test.each<[string, ScanTarget]>([
  ['by its id', { type: 'id', id: LAMP }],
  ['as a node', lampTarget],
  ['as a proxy', network],
])('a lamp at which each link hangs, known %s, is tried three times, not for ever', async (_name, target) => {
  const { home: around, taskFor } = await home();
  const connect = vi.spyOn(around.radio, 'connect').mockReturnValue(new Promise(() => {}));
  taskFor(target).task.start();
  // Three links of 30 seconds take about 90 seconds. The rest of the ten minutes shows that no
  // fourth one follows.
  await pass(600_000);
  expect(connect).toHaveBeenCalledTimes(3);
});

test('a lamp that is alone and refuses the link twice is reached the third time', async () => {
  const { home: around, taskFor } = await home();
  const refusal = new Error('Refused');
  vi.spyOn(around.radio, 'connect').mockRejectedValueOnce(refusal).mockRejectedValueOnce(refusal);
  const { task } = taskFor(network);
  task.start();
  await pass(10_000);
  expect(task.connectionState.type).toBe('connected');
});

test('work on one device begins after two failed links, and is told when its own is lost', async () => {
  const { home: around, lamp, taskFor } = await home();
  const refusal = new Error('Refused');
  vi.spyOn(around.radio, 'connect').mockRejectedValueOnce(refusal).mockRejectedValueOnce(refusal);
  const { task, states } = taskFor(lampTarget);
  // The option concerns a connection that has been lost, not one that has yet to succeed: the two
  // refusals are still followed by new attempts.
  task.start({ isRestored: false });
  await pass(10_000);
  expect(task.connectionState.type).toBe('connected');
  // Throws away the states of the way to the connection, so that the last expectation sees the
  // loss alone.
  states();
  lamp.disconnect();
  await pass(10_000);
  expect(states()).toEqual(['idle/error']);
});

test.each([
  ['by its id', { type: 'id', id: LAMP }],
  ['as a node', lampTarget],
  ['as a proxy', network],
] as [string, ScanTarget][])(
  'a task takes over the current connection to its target, known %s',
  async (_name, target) => {
    const { taskFor } = await home();
    taskFor(network).task.start();
    await pass(1000);
    const { task, states } = taskFor(target);
    task.start();
    // No time passes between start and this line: a fitting connection is taken over
    // synchronously, without a search or a state in between.
    expect(states()).toEqual(['idle/unknown', `connected/${LAMP}`]);
  },
);

test('a connection to another device ends first, and costs no retry', async () => {
  const { addNode, taskFor } = await home();
  addNode('Other', 0x20);
  const former = taskFor({ type: 'id', id: 'Other' }).task;
  former.start();
  await pass(1000);
  // Leaves the connection to 'Other' in place, so the next task meets a device that is not its
  // target.
  former.dispose();
  const { task, states } = taskFor(lampTarget);
  // With no retry to spend, the task would give up if the end of the foreign connection counted as
  // a failure. handleEnd searches straight away when the task was disconnecting, without asking
  // the retries.
  task.start({ retryCount: 0 });
  await pass(1000);
  expect(states()).toEqual([
    'idle/unknown',
    'disconnecting/Other',
    'scanning/idle/unknown',
    'scanning/scanning',
    `scanning/idle/found/${LAMP}`,
    `connecting/${LAMP}`,
    `connected/${LAMP}`,
  ]);
});

test('a lamp that loses its power is replaced at once, one that was let go is found again', async () => {
  const { home: around, lamp, addNode, taskFor } = await home();
  const first = taskFor(network).task;
  first.start();
  await pass(1000);
  around.radio.remove(LAMP);
  addNode('VYN1210FEDCBA', 0x20);
  await pass(600);
  expect(first.connectionState).toMatchObject({ type: 'connected', peripheral: { id: 'VYN1210FEDCBA' } });

  around.radio.remove('VYN1210FEDCBA');
  around.radio.add(lamp);
  await pass(1000);
  // Ends the connection on purpose, unlike the loss of power above, so the lamp keeps its good
  // name for the next task.
  first.cancel();
  first.dispose();
  // Puts the new lamp ahead of the known one. The second task still picks the known one, so the
  // preference outlives the task that earned it.
  around.radio.remove(LAMP);
  addNode('VYN1210ABABAB', 0x20);
  around.radio.add(lamp);
  const second = taskFor(network).task;
  second.start();
  await pass(1000);
  expect(second.connectionState).toMatchObject({ type: 'connected', peripheral: { id: LAMP } });
});

test('devices that sleep become proxies only when nothing better is around', async () => {
  const { home: around, addNode, taskFor } = await home();
  addNode(SLEEPY_SWITCH, 0x20);
  const { task, states } = taskFor(network);
  task.start();
  await pass(1000);
  expect(states().at(-1)).toBe(`connected/${LAMP}`);
  around.radio.remove(LAMP);
  // The switch has been on the air all along, yet after 7 seconds without the lamp it is still not
  // taken. It gets its turn somewhere in the following 2 seconds.
  await pass(7000);
  expect(states().at(-1)).toBe('scanning/scanning');
  await pass(2000);
  expect(states().at(-1)).toBe(`connected/${SLEEPY_SWITCH}`);
});

test('a device that was chosen from the list of a scan is connected without another one, while it offers itself', async () => {
  const { home: around, scanStore, taskFor } = await home();
  around.add('new');
  scanStore.startScan();
  await pass(1000);
  scanStore.stopScan();
  // Set up after the scan of the list has stopped, so it counts only scans that the task starts
  // itself.
  const scan = vi.spyOn(around.radio, 'scan');
  const { task } = taskFor({ type: 'id', id: 'new' });
  task.setRequiredServiceUUID('1827', false);
  task.start();
  await pass(100);
  expect([task.connectionState.type, scan.mock.calls.length]).toEqual(['connected', 0]);
  task.cancel();
  // The lamp was heard as well, but it offers 1828 and not 1827. Having been heard is thus not
  // enough, and the task has to go on searching.
  const member = taskFor({ type: 'id', id: LAMP });
  member.task.setRequiredServiceUUID('1827', false);
  member.task.start();
  await pass(1000);
  expect(member.states().at(-1)).toBe('scanning/scanning');
});

test('out of reach, the task looks for 30 seconds', async () => {
  const { home: around, taskFor } = await home();
  around.radio.remove(LAMP);
  const { task, states } = taskFor(network);
  task.start();
  await pass(29_000);
  expect(states().at(-1)).toBe('scanning/scanning');
  await pass(1000);
  // The search reports its end first, then the task its own. These 30 seconds belong to the scan,
  // as the timer of the task starts only with a connect request.
  expect(states()).toEqual(['scanning/idle/timeout', 'idle/timeout']);
});

test('a device that never gets ready is given up after the time-out and its delay', async () => {
  const { home: around, taskFor } = await home();
  vi.spyOn(around.radio, 'connect').mockReturnValue(new Promise(() => {}));
  const { task, states } = taskFor({ type: 'id', id: LAMP });
  task.start({ timeout: 45_000, delayConnection: 5000, retryCount: 0 });
  // The limit is 45,000 + 5000 = 50,000 milliseconds from the connect request, so at 49,000 the
  // task still waits and the next second ends it.
  await pass(49_000);
  expect(states().at(-1)).toBe('connecting/null');
  await pass(1000);
  // Only the first state is checked, because the end of the connection reaches the task after its
  // time-out and makes it publish again.
  expect(states()[0]).toBe('idle/timeout');
});

test.each([
  ['Bluetooth is off', 'adapterError', { isBleAvailable: false }],
  ['Bluetooth is not allowed', 'missingPermissions', { isBleMeshPermissionsGranted: false }],
])('the task tells that %s', async (_name, reason, state) => {
  const { bleAdapterStore, permissionsStore, taskFor } = await home();
  // Both stores get the same state, so the table need not say which of them a property belongs to.
  Object.assign(bleAdapterStore, state);
  Object.assign(permissionsStore, state);
  const { task } = taskFor(network);
  task.start();
  // The search fails within start, so no time has to pass. The state of the scan is kept whole as
  // the cause, from which `problem` takes its word.
  expect(task.connectionState).toEqual({
    type: 'idle',
    reason: 'scanError',
    cause: { type: 'idle', reason },
  });
});

test('a device with another service than the required one ends the task, or is passed over', async () => {
  const { home: around, taskFor } = await home();
  const strict = taskFor(lampTarget);
  // Kept in the task and compared when the lamp has been found: 1828 is not 1827, so the task
  // ends.
  strict.task.setRequiredServiceUUID('1827');
  strict.task.start();
  await pass(1000);
  expect(strict.task.connectionState).toMatchObject({
    reason: 'wrongService',
    advertisement: { serviceUUID: '1828' },
  });
  const patient = taskFor({ ...lampTarget, hearOffer: ({ id }) => id === 'new' });
  // Becomes part of the scan target instead, so the lamp is never reported as found and the search
  // goes on.
  patient.task.setRequiredServiceUUID('1827', false);
  patient.task.start();
  await pass(1000);
  expect(patient.states().at(-1)).toBe('scanning/scanning');
  // The name ends in the digits of the node target, which makes the new device pass for it.
  Object.assign(around.add('new'), { name: LAMP });
  await pass(1000);
  expect(patient.task.connectionState).toMatchObject({ type: 'connected', peripheral: { id: 'new' } });
});

test('a cancelled task ends its connection and makes no other', async () => {
  const { taskFor, connectionStore } = await home();
  const { task, states } = taskFor(network);
  task.start();
  await pass(1000);
  states();
  task.cancel();
  await pass(60_000);
  // A cancelled task ends in 'idle/unknown', not in 'idle/error', and stops listening to the
  // manager.
  expect(states()).toEqual([`disconnecting/${LAMP}`, 'idle/unknown']);
  expect(connectionStore.connectionManager.state).toMatchObject({ reason: 'disconnect' });

  const scanning = taskFor({ type: 'id', id: 'nobody', serviceUUID: '1828' });
  scanning.task.start();
  await pass(1000);
  scanning.states();
  // There is no connection to end while the task merely searches, so it falls silent without a
  // closing state.
  scanning.task.cancel();
  await pass(60_000);
  expect(scanning.states()).toEqual([]);
});

test('a connection that is about to end is made anew, which costs no retry', async () => {
  const { taskFor } = await home();
  const former = taskFor(network).task;
  former.start();
  await pass(1000);
  former.cancel();
  former.dispose();
  const { task, states } = taskFor(network);
  // No time has passed since the cancel, so the old connection still stands but is on its way out.
  // Taking it over would leave the task with a link that dies at once.
  task.start({ retryCount: 0 });
  await pass(1000);
  expect(states().at(-1)).toBe(`connected/${LAMP}`);
});

/** Some phones take a while to let go of a device. */
function partSlowly({ radio }: TestHome, milliseconds: number) {
  // Taken before the spy replaces the method; otherwise the replacement would call itself without
  // end.
  const disconnect = radio.disconnect.bind(radio);
  vi.spyOn(radio, 'disconnect').mockImplementation(async (id) => {
    await new Promise((resolve) => setTimeout(resolve, milliseconds));
    await disconnect(id);
  });
}

test.each<[string, (link: Awaited<ReturnType<typeof home>>) => Promise<ConnectionTask>]>([
  [
    'is being made',
    async ({ home: around, taskFor }) => {
      vi.spyOn(around.radio, 'connect').mockReturnValueOnce(new Promise(() => {}));
      const { task } = taskFor(lampTarget);
      task.start();
      await pass(1000);
      return task;
    },
  ],
  [
    'waits for the search after a former one',
    async ({ taskFor }) => {
      const former = taskFor({ type: 'id', id: 'Former' }).task;
      former.start();
      await pass(1000);
      former.dispose();
      const { task } = taskFor({ type: 'id', id: LAMP });
      task.start();
      return task;
    },
  ],
  [
    'waits for the end of a former one',
    async ({ home: around, lamp, taskFor }) => {
      around.radio.remove(LAMP);
      const { task } = taskFor(lampTarget);
      task.start();
      const former = taskFor({ type: 'id', id: 'Former' }).task;
      former.start();
      await pass(1000);
      former.dispose();
      around.radio.add(lamp);
      // Less than the 800 milliseconds of parting, so the lamp has been found but the former
      // connection is still ending. A longer wait would let the task connect, and the case would
      // test nothing.
      await pass(600);
      return task;
    },
  ],
])('a task whose connection %s ends when another one asks, and leaves it alone', async (_, ask) => {
  const link = await home();
  link.addNode('Former', 0x20);
  link.addNode('Other', 0x30);
  partSlowly(link.home, 800);
  const first = await ask(link);
  expect(first.connectionState.type).not.toBe('connected');
  const connect = vi.spyOn(link.home.radio, 'connect');
  // Spying again on a method that is already spied on gives the same spy with its earlier calls,
  // as in the case with the hanging link. They are subtracted below.
  const calls = connect.mock.calls.length;
  const { task, states } = link.taskFor({ type: 'id', id: 'Other' });
  task.start();
  await pass(2000);
  expect([first.connectionState.type, states().at(-1)]).toEqual(['idle', 'connected/Other']);
  await pass(60_000);
  // The replaced task is idle by now, so its late cancel must not touch the connection of the
  // other one.
  first.cancel();
  await pass(2000);
  // One call in all, the one for 'Other': the first task has not tried again.
  expect([first.connectionState.type, states(), connect.mock.calls.length - calls]).toEqual(['idle', [], 1]);
});

test('a connection whose time is over before a former one has ended is asked for again', async () => {
  const { home: around, lamp, taskFor } = await home();
  around.add('new');
  partSlowly(around, 1500);
  around.radio.remove(LAMP);
  const { task } = taskFor(network);
  // The time includes waiting for the former connection to end. 1000 milliseconds are over while
  // that takes 1500, so the connection is called off before it began. The manager publishes
  // nothing then, and the task learns of it from the rejected promise.
  task.start({ timeout: 1000 });
  const former = taskFor({ type: 'id', id: 'new' }).task;
  former.start();
  await pass(1000);
  former.dispose();
  around.radio.add(lamp);
  await pass(10_000);
  expect(task.connectionState.type).toBe('connected');
});

test('a task that has given up stays quiet', async () => {
  const { home: around, bleAdapterStore, taskFor } = await home();
  vi.spyOn(around.radio, 'connect').mockImplementation(async () => {
    bleAdapterStore.isBleAvailable = false;
    throw new Error('Bluetooth is off');
  });
  const { task, states } = taskFor(network);
  task.start();
  await pass(1000);
  expect(states().at(-1)).toBe('idle/scanError');
  // Outlasts the 30-second timer of the failed connect, which is cleared as the task becomes idle.
  await pass(60_000);
  expect(states()).toEqual([]);
});

test('a disposed task leaves the connection to others', async () => {
  const { taskFor, connectionStore } = await home();
  const { task } = taskFor(network);
  task.start();
  await pass(1000);
  task.dispose();
  await pass(60_000);
  expect(connectionStore.connectionManager.state.type).toBe('connected');
});

test.each([
  ['ends', false, []],
  ['goes on for whoever needs it at once', true, [`connected/${LAMP}`]],
])('the connection of a question that is called off %s', async (_, isNeeded, expected) => {
  const { home: around, connectionStore, taskFor } = await home();
  const run = new AbortController();
  const { signal } = run;
  const question = connectionStore.whileConnectedTo(network, 'test', () => pass(60_000), { signal });
  await pass(1000);
  run.abort();
  const { task, states } = taskFor(network);
  // Has to follow the abort without any waiting in between, so that the task can claim the
  // connection before it is ended.
  if (isNeeded) task.start();
  await expect(question).rejects.toThrow('no connection');
  await pass(1000);
  // Leaves out the state that a new subscriber gets at once. The length of the same list serves
  // below as the number of devices still connected, 0 or 1.
  expect(states().slice(1)).toEqual(expected);
  expect(await around.radio.connectedPeripherals()).toHaveLength(expected.length);
});
