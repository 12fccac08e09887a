/*
 * Lets two nodes talk to each other over a link that each test shapes for itself: it may lose,
 * delay, hold back, record or repeat what passes. Messages of both directions, confirmations
 * included, go through the same `carry`, and what either node receives ends up in one list. Time
 * is fake, so a test that needs timers starts its sending, moves the clock and only then awaits
 * the result; awaiting first would hang. Two tests skip the link and hand made-up network messages
 * straight to a node.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { MeshNode, type NodeMessage } from '../MeshNode';
import type { NetworkMessage } from '../network-layer/NetworkMessage';

/** Repeatable chance. */
function dice(seed: number): () => number {
  let state = seed;
  return () => {
    // The product stays below 2^53 and is therefore exact. A seed from 1 to 8 never leads to state
    // 0, so the results lie strictly between 0 and 1.
    state = (state * 48271) % 0x7fffffff;
    return state / 0x7fffffff;
  };
}

/** Two nodes; `carry` brings a message to the other one, or doesn't. */
function pair(carry: (deliver: () => void, message: NetworkMessage) => void = (deliver) => deliver()) {
  const received: NodeMessage[] = [];
  const nodes = new Map<number, MeshNode>();
  // The other node is looked up on delivery, since it doesn't exist yet when the first one is
  // made. Numbers start at 0x1ff0, 16 below 0x2000, so that a message of 32 segments crosses the
  // point where the 13 bits of `seqZero` wrap.
  const node = (address: number, other: number) =>
    new MeshNode(
      {
        address,
        elementCount: 1,
        networkKey: '7dd7364cd842ad18c17c2b820c84c3d6',
        deviceKey: '9d6dd0e96eb25dc19a40ed9914f8f03f',
        applicationKeys: [{ index: 0, key: '63964771734fbd76e3b40519d1d94a48' }],
        iv: { ivIndex: 9, isIvUpdating: false },
        sequence: { ivIndex: 9, next: 0x1ff0 },
      },
      {
        transmit: (message) => carry(() => nodes.get(other)?.receive(message), message),
        received: (message) => received.push(message),
        stateChanged: () => {},
      },
    );
  nodes.set(1, node(1, 2));
  nodes.set(2, node(2, 1));
  // Neighbouring segments differ in content, so parts joined in the wrong order would show.
  const text = (length: number) => Uint8Array.from({ length }, (_, i) => i * 7);
  const send = (length: number, destination = 2) =>
    nodes.get(1)!.send({ source: 1, destination, pdu: text(length), key: 0 });
  return { nodes, received, send, text };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

describe('a message of 380 bytes', () => {
  test.each([1, 2, 3, 4, 5, 6, 7, 8])(
    'crosses a link that loses, delays and reorders segments (%i)',
    async (seed) => {
      const random = dice(seed);
      const { send, received, text } = pair((deliver) => {
        // Loses about three in ten messages; the others take up to 400 ms and so overtake each
        // other.
        if (random() > 0.3) setTimeout(deliver, random() * 400);
      });
      const sending = send(380);
      await vi.advanceTimersByTimeAsync(60_000);
      await sending;
      expect(received.map(({ pdu }) => pdu)).toEqual([text(380)]);
    },
  );

  test('is given up by both sides when nothing arrives', async () => {
    let isOpen = true;
    // Only the very first segment gets through. The receiver starts a reassembly, but its
    // confirmation is lost.
    const { send, received, nodes } = pair((deliver) => {
      if (isOpen) deliver();
      isOpen = false;
    });
    const sending = send(380);
    // Longer than the 10 seconds after which the receiver forgets the message. The sender stops
    // after its silent rounds, and its promise resolves instead of rejecting.
    await vi.advanceTimersByTimeAsync(20_000);
    await sending;
    expect(received).toEqual([]);
    expect(vi.getTimerCount()).toBe(0);
    expect(nodes.size).toBe(2);
  });

  test('is the longest', async () => {
    const { send } = pair();
    // With a MIC of 4 bytes, 380 bytes fill 384 = 32 * 12, the most that segments can carry.
    await expect(send(381)).rejects.toThrow(RangeError);
    await expect(send(0)).rejects.toThrow(RangeError);
  });
});

test('long messages to one node arrive in order, short ones pass them', async () => {
  const { send, received } = pair((deliver) => setTimeout(deliver, 10));
  // The first two share a queue for their route. The third has 5 + 4 = 9 bytes, fits into one
  // message and doesn't queue.
  const sendings = [send(50), send(40), send(5)];
  await vi.advanceTimersByTimeAsync(5000);
  await Promise.all(sendings);
  expect(received.map(({ pdu }) => pdu.length)).toEqual([5, 50, 40]);
});

test('a node that stops gives up waiting messages too', async () => {
  let sent = 0;
  const { nodes, send } = pair(() => sent++);
  const results = Promise.allSettled([send(50), send(40)]);
  await vi.advanceTimersByTimeAsync(100);
  nodes.get(1)!.stop();
  expect((await results).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  // 50 + 4 bytes make five segments, sent once: the first wait for a confirmation outlasts these
  // 100 ms. The second message was still queued and never sent any.
  expect(sent).toBe(5);
});

test('an answer in segments may be overtaken by the confirmation of the next request', async () => {
  const held: (() => void)[] = [];
  const { nodes, received, send, text } = pair((deliver, { source, isControl }) => {
    // Holds back the answer's segments while node 2's confirmation of the request, which has a
    // later sequence number, goes ahead.
    if (source === 2 && !isControl) held.push(deliver);
    else deliver();
  });
  const answer = nodes.get(2)!.send({ source: 2, destination: 1, pdu: text(20), key: 0 });
  await send(20);
  for (const deliver of held) deliver();
  // Would never settle if node 1 took the held segments for old ones, as the clock stands still.
  await answer;
  expect(received).toHaveLength(2);
});

test('a short message that overtakes the segments of an earlier one keeps none of them away', async () => {
  let isOvertaken = true;
  const { received, send } = pair((deliver, { payload }) => {
    // The top bit of the first byte marks a segment, so at first only the short message passes.
    // The long one succeeds with its repeats, though its own number is the earlier one.
    if (!isOvertaken || payload[0]! < 0x80) deliver();
  });
  const long = send(20);
  await send(5);
  isOvertaken = false;
  await vi.advanceTimersByTimeAsync(1000);
  await long;
  expect(received.map(({ pdu }) => pdu.length)).toEqual([5, 20]);
});

test('one confirmation answers all segments that are repeated for want of it', async () => {
  const segments: (() => void)[] = [];
  const confirmations: number[] = [];
  const { send } = pair((deliver, { isControl }) => {
    if (!isControl) segments.push(deliver);
    if (isControl) confirmations.push(Date.now());
    deliver();
  });
  await send(100);
  // No fake time has passed since the confirmation, so these repeats fall into the pause of 150 ms
  // and stay unanswered. After 500 ms the first repeat is answered and starts a new pause for the
  // others.
  for (const repeat of segments) repeat();
  expect(confirmations).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(500);
  for (const repeat of segments) repeat();
  expect(confirmations).toHaveLength(2);
});

test('a recorded message is not taken twice, whole or in segments', async () => {
  const record: (() => void)[] = [];
  const { send, received } = pair((deliver) => {
    record.push(deliver);
    deliver();
  });
  await send(5);
  await send(30);
  await send(5);
  // Replays everything in the order sent, then backwards. The list is copied before the loop, so
  // confirmations recorded meanwhile aren't replayed.
  for (const deliver of [...record, ...record.reverse()]) deliver();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(received).toHaveLength(3);
});

test('unfinished messages without end take no room', async () => {
  const { nodes, received } = pair();
  const receiver = nodes.get(2)!;
  for (let source = 100; source < 5000; source++) {
    // The first of 32 segments, so none of these messages can get complete.
    const payload = Uint8Array.of(0x80, 0, 0, 31, ...new Uint8Array(12));
    const { keys } = receiver;
    const message = {
      keys,
      ivIndex: 9,
      isControl: false,
      ttl: 5,
      sequence: 0,
      source,
      destination: 2,
      payload,
    };
    receiver.receive(message);
  }
  // Each reassembly holds two timers, one to confirm and one to give up; 32 at once make 64,
  // whatever the number of sources.
  expect(vi.getTimerCount()).toBeLessThan(100);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(vi.getTimerCount()).toBe(0);
  expect(received).toEqual([]);
});

test('damaged segments and acknowledgments change nothing', async () => {
  const { nodes, received } = pair();
  const receiver = nodes.get(2)!;
  const payloads = [
    [],
    [0x80],
    [0x80, 0, 0, 0x20, 1],
    [0xc0, 0, 0, 1, 1, 2],
    [0],
    [0, 0, 0],
    [0x40],
    [0x7f, 1, 2, 3],
  ];
  let sequence = 0x3000;
  for (const payload of payloads) {
    for (const isControl of [true, false]) {
      const { keys } = receiver;
      // Every message gets a higher number than the one before, so none is turned away as a replay
      // before its payload is looked at.
      sequence++;
      const payloadBytes = Uint8Array.from(payload);
      receiver.receive({
        keys,
        ivIndex: 9,
        isControl,
        ttl: 5,
        sequence,
        source: 1,
        destination: 2,
        payload: payloadBytes,
      });
    }
  }
  expect(received).toEqual([]);
});
