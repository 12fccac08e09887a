/*
 * Measures how long messages of many parts take through a proxy that is slow or loses some of
 * them. `SlowAir` gives each sender a queue of its own, `homeBehind` connects the phone to node P
 * and returns a function that sends 250 bytes to node L and tells the time they took. The fake
 * clock jumps to the next timer by itself, so tests can simply await, and the times don't depend
 * on the computer.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { BleMeshLibrary } from '../BleMeshLibrary';
import { MemoryRadio } from '../bearer/MemoryRadio';
import { type AirReceiver, MeshAir } from '../device/MeshAir';
import { APPLICATION_KEY, networkJson, TestHome } from '../device/testHome';
import { MeshBridge } from '../MeshBridge';
import type { NetworkMessage } from '../stack/network-layer/NetworkMessage';
import { fromHex } from '../values/bytes';

/** Each device repeats a message several times before it takes the next one, and has little room for more. */
class SlowAir extends MeshAir {
  /** Every so many messages, one gets lost. */
  losesEach = Number.POSITIVE_INFINITY;
  private sent = 0;
  private readonly waiting = new Map<AirReceiver, NetworkMessage[]>();

  constructor(
    public interval: number,
    private readonly room: number,
  ) {
    super();
  }

  override transmit(message: NetworkMessage, sender: AirReceiver): void {
    const waiting = this.waiting.get(sender) ?? [];
    this.waiting.set(sender, waiting);
    // The message on its way stays in the queue until its time is over, so it counts here: with
    // room for 2, three fit, and a fourth is dropped without a word to the sender.
    if (waiting.length > this.room) return;
    waiting.push(message);
    // Only the first message starts the chain of timers. Later ones are picked up by `sendNext`,
    // or two chains would empty one queue.
    if (waiting.length === 1) this.sendNext(waiting, sender);
  }

  private sendNext(waiting: NetworkMessage[], sender: AirReceiver): void {
    setTimeout(() => {
      const message = waiting.shift()!;
      // A lost message has taken its time all the same. The count is shared by all senders, and
      // any number modulo infinity is the number itself, so by default nothing gets lost.
      if (++this.sent % this.losesEach !== 0) super.transmit(message, sender);
      if (waiting.length > 0) this.sendNext(waiting, sender);
    }, this.interval);
  }
}

beforeEach(() => void vi.useFakeTimers().setTimerTickMode('nextTimerAsync'));
afterEach(() => void vi.useRealTimers());

async function homeBehind(air: SlowAir) {
  const home = new TestHome(new MemoryRadio(), air);
  const heard = vi.fn();
  home.addNode('P', 0x10);
  home.addNode('L', 0x20, heard);
  const library = new BleMeshLibrary(new MeshBridge(home.radio, openKeyValueStore(crypto.randomUUID())));
  await library.asyncImportJson(networkJson());
  await library.connectDevice('P');
  /** Answers how long 250 bytes take. */
  const send = async () => {
    heard.mockClear();
    // The first part waits for nobody.
    await new Promise((resolve) => setTimeout(resolve, 1000));
    const start = Date.now();
    const [opcode, payload] = [0xc10001, new Array(247).fill(7)];
    await library.asyncSendAccessMessageUnacknowledged(
      0x20,
      opcode,
      payload,
      false,
      fromHex(APPLICATION_KEY),
    );
    expect(heard).toHaveBeenCalledTimes(1);
    return Date.now() - start;
  };
  return send;
}

/**
 * Three bytes of opcode, 247 of payload and 4 that authenticate them make 254, at 12 bytes in each
 * segment.
 */
const SEGMENTS = 22;

test.each([
  [110, 1],
  [110, 2],
  [110, 8],
  [110, 16],
  [200, 16],
])(
  'a proxy that needs %i ms for a message and has room for %i more passes long ones on almost without a loss',
  async (interval, room) => {
    const send = await homeBehind(new SlowAir(interval, room));
    const times = [];
    for (let i = 0; i < 5; i++) times.push(await send());
    const mean = times.reduce((sum, time) => sum + time, 0) / times.length;
    // At 110 ms, 22 segments take 2420 ms without any loss, and the mean may reach 3025. Much room
    // makes it harder to notice a slow proxy: with 16, nothing is dropped before 17 messages are
    // in the queue.
    expect(mean).toBeLessThan(1.25 * SEGMENTS * interval);
  },
);

test('after a slow time, long messages get as fast as before', async () => {
  const air = new SlowAir(20, 2);
  const send = await homeBehind(air);
  const fast = await send();
  air.interval = 200;
  expect(await send()).toBeGreaterThan(SEGMENTS * 200);
  air.interval = 20;
  // Three messages are granted to get back to the old pace. The fourth has to match it to the
  // millisecond.
  for (let i = 0; i < 3; i++) await send();
  expect(await send()).toBe(fast);
});

test('chance losses do not slow a fast proxy down for long', async () => {
  const air = new SlowAir(20, 2);
  const send = await homeBehind(air);
  air.losesEach = 10;
  for (let i = 0; i < 10; i++) expect(await send()).toBeLessThan(2500);
});
