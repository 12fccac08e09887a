/*
 * Runs the phone's mesh client against a simulated home and checks what it learns about its proxy:
 * whether it hands on everything, how slow it is, and which groups the phone hears. `connect` puts
 * nodes on a shared air, starts the app and returns handles to both sides. `switched` records what
 * reached the lamps, `heard` what reached the phone. Most tests shape the air before they connect,
 * since the trial of the proxy begins with the connection. They then let fake time pass and
 * compare the records, or `isSlow` and `hearsAll`, with what that kind of proxy should yield.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { BleMeshLibrary } from '../BleMeshLibrary';
import { MemoryRadio } from '../bearer/MemoryRadio';
import { MeshAir } from '../device/MeshAir';
import { APPLICATION_KEY, answerTo, networkJson, PHONE, TestHome } from '../device/testHome';
import { MeshBridge } from '../MeshBridge';
import type { ProxyKind } from '../stack/proxy/ProxyServer';
import { fromHex } from '../values/bytes';

const [PROXY, LAMP, OTHER] = [0x10, 0x20, 0x30];
const GROUP = 0xc001;
const STATUS = Uint8Array.of(0x82, 0x04, 1);
const isSwitched = (pdu: Uint8Array) => pdu[0] === 0x82 && pdu[1] === 0x03;

// Time jumps to the next timer by itself while a test awaits something. Without that, awaiting
// `connect` or `tell` would hang on timers that nobody moves.
beforeEach(() => void vi.useFakeTimers().setTimerTickMode('nextTimerAsync'));
afterEach(() => void vi.useRealTimers());

/** Messages that nobody repeats don't reach the lamps in the garden. */
async function connect(
  kind: ProxyKind,
  isTrusted: boolean,
  air = new MeshAir(),
  garden: readonly number[] = [],
  isLikelyQuick = false,
) {
  const home = new TestHome(new MemoryRadio(), air, kind);
  const switched: number[] = [];
  // The order counts: `nodes[1]` is LAMP only while the garden is empty, and the tests that send
  // from it rely on that.
  const addresses = [PROXY, ...garden, LAMP, OTHER];
  const nodes = addresses.map((address) => {
    const device = home.addNode(`${address}`, address, ({ source, pdu, key }) => {
      if (isSwitched(pdu)) switched.push(address);
      const answer = answerTo(pdu);
      if (answer) void device.node!.send({ source: address, destination: source, pdu: answer, key });
    });
    return device.node!;
  });
  // Each call gets a store of its own, so no test knows a proxy from another one. All starts
  // within one call share it.
  const store = openKeyValueStore(crypto.randomUUID());
  const surroundings = {
    groups: () => [GROUP],
    listeners: () => addresses,
    passesOnAll: () => isTrusted,
    isLikelyQuick: () => isLikelyQuick,
  };
  const json = networkJson({
    nodes: nodes.map(({ state: { address, deviceKey } }) => ({
      unicastAddress: address.toString(16).padStart(4, '0'),
      deviceKey,
      elements: [{}, {}],
    })),
  });
  /** The app starts, and knows what it has stored. */
  const start = async (proxy = PROXY) => {
    const started = new BleMeshLibrary(new MeshBridge(home.radio, store));
    // Must be set before connecting: the session asks for the surroundings as soon as the proxy
    // has first told the state of its list.
    started.surroundings = surroundings;
    await started.asyncImportJson(json);
    await started.connectDevice(`${proxy}`);
    return started;
  };
  const library = await start();
  const tell = (destination: number, number: number) =>
    library.asyncSendAccessMessageUnacknowledged(
      destination,
      0x8203,
      [1, number],
      false,
      fromHex(APPLICATION_KEY),
    );
  const heard: number[] = [];
  // Only the destination is kept, which is enough to tell which kinds of messages the proxy hands
  // to the phone.
  library.rxTold.subscribe(({ source, destination }) => source !== undefined && heard.push(destination));
  return { library, surroundings, nodes, switched, heard, tell, json, start };
}

// The phone tries for everything only if the surroundings vouch for the proxy, and gets it only if
// the proxy then passes the trial. So a sound proxy that nobody trusts yields no more than an old
// one: the message to OTHER is missing.
test.each<[ProxyKind, string, boolean, number[]]>([
  ['old', 'nobody trusts', false, [GROUP, PHONE]],
  ['old', 'passes for a sound one', true, [GROUP, PHONE]],
  ['newer', 'nobody trusts', false, [GROUP, PHONE]],
  ['sound', 'nobody trusts', false, [GROUP, PHONE]],
  ['sound', 'is known to be sound', true, [OTHER, GROUP, PHONE]],
])(
  'through an %s proxy that %s, all lamps hear the phone, and the phone hears what it can',
  async (kind, _, isTrusted, expected) => {
    const { nodes, switched, heard, tell } = await connect(kind, isTrusted);
    // The trial must be over first. LAMP and OTHER are its only candidates, and each may take up
    // to 2500 ms to answer.
    await vi.advanceTimersByTimeAsync(10_000);
    for (const [index, address] of [PROXY, LAMP, OTHER].entries()) await tell(address, index);
    for (const destination of [OTHER, GROUP, PHONE])
      void nodes[1]!.send({ source: LAMP, destination, pdu: STATUS, key: 0 });
    await vi.advanceTimersByTimeAsync(1000);
    expect(switched).toEqual([PROXY, LAMP, OTHER]);
    expect(heard).toEqual(expected);
  },
);

/**
 * The addresses run from 0x40 to 0x5c in steps of two, since each node has two elements. Fifteen
 * lamps are more than the eight vain pairs after which a trial gives up.
 */
const MANY = Array.from({ length: 15 }, (_, index) => 0x40 + 2 * index);
const GARDEN = MANY.slice(0, 5);
const largeAir = () => new MeshAir(({ ttl, destination }) => ttl > 1 || !MANY.includes(destination));

test.each([
  [150, 'near', []],
  [650, 'near', []],
  [650, 'too far away to tell that', GARDEN],
])(
  'all that leaves the phone at once arrives, though the proxy needs %i ms for a message, and most lamps are %s',
  async (sendingTime, _, garden) => {
    const air = largeAir();
    air.sendingTime = sendingTime;
    const { switched, tell, library } = await connect('old', false, air, garden);
    // It takes longer to find two lamps that hear the proxy itself.
    await vi.advanceTimersByTimeAsync(garden.length > 0 ? 15_000 : 2000);
    // At 650 ms for each message, 40 of them take 26 seconds. If the phone sent faster than the
    // proxy can pass on, some would be missing below.
    await Promise.all(Array.from({ length: 40 }, (_, number) => tell(LAMP, number)));
    await vi.advanceTimersByTimeAsync(1000);
    expect(switched).toHaveLength(40);
    expect(library.hearsAll).toBe(false);
  },
);

test('whoever is told something while the phone finds out what the proxy hands on hears it', async () => {
  const air = new MeshAir();
  air.sendingTime = 150;
  const { switched, tell } = await connect('old', true, air);
  // Sixty messages, 200 ms apart, cover twelve seconds and so the whole trial. It puts one lamp at
  // a time on the proxy's list, and an old proxy then keeps messages for that lamp to itself. As
  // the lamps alternate, some messages meet a listed one, which `takeTurn` has to take off the
  // list first.
  for (let number = 0; number < 60; number += 1) {
    void tell(number % 2 === 0 ? LAMP : OTHER, number);
    await vi.advanceTimersByTimeAsync(200);
  }
  await vi.advanceTimersByTimeAsync(5000);
  expect(switched).toHaveLength(60);
});

test('a proxy passes for slow only if it always is, and not since somebody else talks when it is tried', async () => {
  const air = new MeshAir();
  air.sendingTime = 150;
  let first: number | undefined;
  // Only the first question is late.
  air.delay = () => {
    first ??= Date.now();
    // With 150 ms for sending, what is sent in the first 149 ms comes 800 ms late, and everything
    // from 150 ms on comes without delay.
    return Date.now() - first < air.sendingTime ? 800 : 0;
  };
  const { switched, tell } = await connect('old', false, air);
  await vi.advanceTimersByTimeAsync(5000);
  const start = Date.now();
  await Promise.all(Array.from({ length: 20 }, (_, number) => tell(LAMP, number)));
  await vi.advanceTimersByTimeAsync(500);
  // The time shows which pace the phone chose: 20 messages take 3 seconds at 150 ms each, but 13
  // seconds at 650 ms.
  expect([switched.length, Date.now() - start < 5000]).toEqual([20, true]);
});

/** Every second question of the phone, at first. */
function losesQuestions() {
  // A set keeps the order in which numbers were added, and a number seen again keeps its place, so
  // a repeated message shares the fate of the first. Of the phone's messages, those at index 1 and
  // 3 are lost; 0, 2, 4 and all later ones arrive.
  const numbers = new Set<number>();
  return new MeshAir(({ source, sequence }) => {
    if (source === PHONE) numbers.add(sequence);
    const index = [...numbers].indexOf(sequence);
    return source !== PHONE || index > 4 || index % 2 === 0;
  });
}

test.each<[string, MeshAir, garden: number[]]>([
  ['most lamps are too far away to tell', largeAir(), MANY],
  ['some questions get lost', losesQuestions(), []],
])('a usual proxy never passes for slow, though %s', async (_, air, garden) => {
  air.sendingTime = 150;
  const { library } = await connect('old', false, air, garden);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(library.isSlow).toBe(false);
});

test('a usual proxy that was late once, just before the link ended, is no slow one over the next', async () => {
  const air = new MeshAir();
  air.sendingTime = 150;
  air.delay = () => 500;
  const { library } = await connect('old', false, air);
  await vi.advanceTimersByTimeAsync(1500);
  // Makes sure that the lateness was noticed; otherwise the last check would prove nothing. The
  // trial remembers slowness for this proxy only after three slow pairs, and 1500 ms are too short
  // for three that take over 600 ms each.
  expect(library.isSlow).toBe(true);
  await library.disconnect();
  air.delay = undefined;
  await vi.advanceTimersByTimeAsync(5000);
  await library.connectDevice(`${PROXY}`);
  await vi.advanceTimersByTimeAsync(5000);
  expect(library.isSlow).toBe(false);
});

/**
 * On either side of the 600 ms below which a trial calls a proxy quick.
 */
const [QUICK, SLOW] = [150, 650];

// Three seconds show the first guess, twenty what repeated measuring makes of it. In the first
// row, passing the trial for soundness sets the expected slowness to 1, so one late pair no longer
// counts. The second row lacks the likely quick types, the third fails that trial. In the last
// row, four slow pairs cast doubt on the expectation.
test.each<[string, ProxyKind, isLikelyQuick: boolean, sendingTime: number, seconds: number, isSlow: boolean]>(
  [
    ['a sound one among quick types never passes for slow', 'sound', true, QUICK, 3, false],
    ['one among types that may be slow is spared at first', 'sound', false, QUICK, 3, true],
    ['one that keeps messages to itself is spared at first', 'old', true, QUICK, 3, true],
    ['one that is slow against all expectation is known for that soon', 'sound', true, SLOW, 20, true],
  ],
)(
  'of proxies that are tried while another phone talks, %s',
  async (_, kind, isLikelyQuick, sendingTime, seconds, expected) => {
    const air = new MeshAir();
    air.sendingTime = sendingTime;
    const start = Date.now();
    air.delay = () => (Date.now() - start < 1000 ? 300 : 0);
    const { library } = await connect(kind, true, air, [], isLikelyQuick);
    await vi.advanceTimersByTimeAsync(seconds * 1000);
    expect(library.isSlow).toBe(expected);
  },
);

// The expected pair is `isSlow` right after the restart and a minute later. OTHER was never the
// proxy before, so its first value comes from what the network's last proxy was like.
test.each([
  ['quick', 'quick', PROXY, [false, false]],
  ['slow', 'slow', PROXY, [true, true]],
  ['slow', 'like the others', OTHER, [true, true]],
  ['quick', 'slow', PROXY, [false, true]],
  ['slow', 'quick', PROXY, [true, false]],
])(
  'after a restart, the phone takes a proxy for %s if it was, and knows within a minute that it is %s',
  async (before, now, proxy, expected) => {
    const air = new MeshAir();
    air.sendingTime = before === 'slow' ? SLOW : QUICK;
    const { library, start } = await connect('old', false, air);
    await vi.advanceTimersByTimeAsync(60_000);
    await library.disconnect();
    await vi.advanceTimersByTimeAsync(5000);
    if (now === 'quick') air.sendingTime = QUICK;
    if (now === 'slow') air.sendingTime = SLOW;
    // The new library shares the radio and the store with the first one, but none of its objects.
    const next = await start(proxy);
    const isSlow = [next.isSlow];
    await vi.advanceTimersByTimeAsync(60_000);
    isSlow.push(next.isSlow);
    expect(isSlow).toEqual(expected);
  },
);

test('late answers from before the phone has connected again make no proxy sound', async () => {
  const air = new MeshAir();
  air.delay = () => 700;
  const { library } = await connect('old', true, air);
  // Ends the link while answers are still 700 ms away, so that they arrive during the next
  // connection. Successive questions differ in the answer they expect, which keeps an old answer
  // from counting for a new question.
  await vi.advanceTimersByTimeAsync(300);
  await library.disconnect();
  await library.connectDevice(`${PROXY}`);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(library.hearsAll).toBe(false);
});

test('a sound proxy proves to be sound although nobody is near it', async () => {
  const { library } = await connect('sound', true, largeAir(), GARDEN);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(library.hearsAll).toBe(true);
});

test('a network that comes anew takes no number of messages that still wait, and tells which groups count now', async () => {
  const air = new MeshAir();
  air.sendingTime = 150;
  const { library, surroundings, nodes, heard, switched, tell, json } = await connect('old', false, air);
  await vi.advanceTimersByTimeAsync(5000);
  const numbers: number[] = [];
  air.join({ receive: ({ source, sequence }) => source === PHONE && numbers.push(sequence) });
  const waiting = Array.from({ length: 40 }, (_, number) => tell(LAMP, number));
  // Handles the rejections from the start. The import ends the turns of messages that still wait,
  // and their promises would otherwise reject with nobody listening.
  const outcomes = Promise.allSettled(waiting);
  library.surroundings = { ...surroundings, groups: () => [GROUP + 1] };
  await library.asyncImportJson(json);
  await Promise.all(Array.from({ length: 40 }, (_, number) => tell(LAMP, 40 + number)));
  await vi.advanceTimersByTimeAsync(1000);
  expect((await outcomes).at(-1)).toMatchObject({ status: 'rejected' });
  // Some of the first 40 may have left before the import, so the total can exceed the 40 sent
  // after it.
  expect(switched.length).toBeGreaterThanOrEqual(40);
  // Nodes in a mesh ignore a sequence number that they have already seen from a sender, so one
  // given out twice would cost a message.
  expect(new Set(numbers).size).toBe(numbers.length);
  // Emptied in place, because the subscription goes on pushing into this very array.
  heard.splice(0);
  for (const destination of [GROUP, GROUP + 1])
    void nodes[1]!.send({ source: LAMP, destination, pdu: STATUS, key: 0 });
  await vi.advanceTimersByTimeAsync(1000);
  expect(heard).toEqual([GROUP + 1]);
});

test('groups that matter more now take the place of others on the list of a proxy that has room for two', async () => {
  const { library, surroundings, nodes, heard } = await connect('old', false);
  const groups = [GROUP, GROUP + 1, GROUP + 2, GROUP + 3];
  const hears = async (order: readonly number[]) => {
    library.surroundings = { ...surroundings, groups: () => order };
    library.groupsChanged();
    await vi.advanceTimersByTimeAsync(1000);
    heard.splice(0);
    for (const destination of groups) void nodes[1]!.send({ source: LAMP, destination, pdu: STATUS, key: 0 });
    await vi.advanceTimersByTimeAsync(1000);
    return [...heard];
  };
  expect(await hears(groups)).toEqual([GROUP, GROUP + 1]);
  // Reversed, the list begins with GROUP + 3 and GROUP + 2, which take the two free places after
  // the phone's own address. They are heard in ascending order because `hears` sends in the order
  // of `groups`, which `toReversed` leaves as it is.
  expect(await hears(groups.toReversed())).toEqual([GROUP + 2, GROUP + 3]);
});
