/*
 * Checks how the mesh service ends each send, hands on received messages and keeps secrets out of
 * the log. Most tests put a hand-driven bridge under it: a message begins, is confirmed or fails
 * only when the test says so, while faked timers decide what times out. One test uses a simulated
 * home with a real link instead, to see a message and its answer go the whole way.
 */
import { Effect, ManagedRuntime } from 'effect';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { MeshMessageEvent } from '@/bluetooth-mesh/client/events';
import type { Wish } from '@/bluetooth-mesh/client/Turns';
import { APPLICATION_KEY } from '@/bluetooth-mesh/device/testHome';
import type { MeshBridge } from '@/bluetooth-mesh/MeshBridge';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { encodePdu } from '@/bluetooth-mesh/messages/parse';
import { fromHex } from '@/bluetooth-mesh/values/bytes';
import { type LogRecord, logSettings } from '@/core/logger/Logger';
import { MeshService } from '@/core/services/MeshService';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { testLink } from '../testLink';
import { meshServiceLive } from './MeshServiceLive';

const KEY = new Array(16).fill(7);

/** A bridge that sends only when it is told to. */
function service() {
  // Does nothing until the service adds its listener, which then takes its place.
  let hear = (_event: MeshMessageEvent): void => {};
  const wishes: (Wish | undefined)[] = [];
  const bridge = {
    onDiagnostic: undefined,
    // The push returns the new length, which serves as the sendId: the first message gets 1, and
    // its wish lies at index 0. The wish is the sixth argument.
    sendAccessMessage: (...message: Parameters<MeshBridge['sendAccessMessage']>) => wishes.push(message[5]),
    setClearCacheRequired: vi.fn(async () => {}),
    addListener: (_name: string, listener: never) => {
      hear = listener;
      return { remove: () => {} };
    },
  };
  const runtime = ManagedRuntime.make(meshServiceLive(bridge));
  // This builds the layer, so the listener is in place before a test lets the bridge tell
  // anything.
  const mesh = runtime.runSync(MeshService);
  const outcomes: string[] = [];
  // The tests send opcodes 1 and 2 in this order, so that an opcode is also the sendId of its
  // message.
  const send = (opcode: number) =>
    Effect.runPromise(mesh.send(1, opcode, [1], false, KEY)).then(
      () => outcomes.push(`${opcode} sent`),
      (error) => outcomes.push(`${opcode} ${error._tag}`),
    );
  /** Its turn has come. */
  const begin = (sendId: number) => wishes[sendId - 1]!.begun!();
  const confirm = (sendId: number) => hear({ type: 'AccessMessageSent', data: { sendId } });
  const fail = (sendId: number) => hear({ type: 'AccessMessageFailed', data: { sendId } });
  const receive = (accessPdu: number[]) =>
    hear({ type: 'AccessMessageReceived', source: 1, destination: 0xc001, data: { accessPdu } });
  return { bridge, mesh, outcomes, send, begin, confirm, fail, receive };
}

/**
 * Promises settle as well while the time moves on, so even one millisecond lets an outcome arrive.
 */
const pass = (milliseconds = 1) => vi.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a message waits for its turn as long as that takes, and then 5 s for its own confirmation', async () => {
  const { outcomes, send, begin, confirm } = service();
  send(1);
  send(2);
  await pass(20_000);
  // Nothing has run out after 20 s, as no turn had come. The first message now has until 25 s, the
  // second, which begins at 24 s, until 29 s.
  begin(1);
  await pass(4000);
  begin(2);
  await pass(999);
  expect(outcomes).toEqual([]);
  await pass(1);
  expect(outcomes).toEqual(['1 MeshSendTimeoutError']);
  // Too late: the timeout has removed the entry for this message, so no second outcome may appear.
  confirm(1);
  await pass();
  expect(outcomes).toHaveLength(1);
  confirm(2);
  // Well beyond 29 s, which shows that the confirmation has stopped the second timer.
  await pass(10_000);
  expect(outcomes.slice(1)).toEqual(['2 sent']);
});

test('a message that finds no link holds up no other', async () => {
  const { outcomes, send, confirm, fail } = service();
  send(1);
  send(2);
  await pass();
  // The failure is known at once but told only after 5 s, and the second message must get through
  // in between.
  fail(1);
  await pass();
  confirm(2);
  await pass();
  expect(outcomes).toEqual(['2 sent']);
  await pass(5000);
  expect(outcomes).toEqual(['2 sent', '1 MeshSendTimeoutError']);
});

test('every listener hears every message that can be read', () => {
  const { mesh, receive } = service();
  const heard: unknown[] = [];
  const listener = vi.fn();
  mesh.addMessageListener(({ source, opcode }) => heard.push([source?.asNumber, opcode.debugDescription]));
  mesh.addMessageListener(listener);
  // Neither this nor the next one reaches a listener: 0x7f is reserved as an opcode, and the
  // status 0x8204 lacks the byte with its state.
  receive([0x7f]);
  receive([0x82, 0x04]);
  receive([0x82, 0x04, 1]);
  mesh.removeMessageListener(listener);
  receive([0x82, 0x04, 0]);
  expect(heard).toEqual([
    [1, 'GenericOnOffStatus'],
    [1, 'GenericOnOffStatus'],
  ]);
  expect(listener).toHaveBeenCalledTimes(1);
});

test('the log names a received property without its value', () => {
  const records: LogRecord[] = [];
  const sink = (record: LogRecord) => records.push(record);
  logSettings.sinks.push(sink);
  const { receive } = service();
  const { opcode, payload } = Messages.KvoPropertyStatus(
    3,
    0,
    Array.from(new TextEncoder().encode('password')),
  );
  receive(encodePdu(opcode.value, payload));
  // Empties the list in place, so that later tests write nothing into these records.
  logSettings.sinks.splice(0);
  // The time may hold any number.
  const text = JSON.stringify(records.map(({ time: _, ...record }) => record));
  // The text would show as 112 if its bytes were logged as numbers, as 70617373 if they were
  // logged in hex, or as itself.
  expect(text).toContain('from 0001: KvoPropertyStatus');
  expect(text).not.toMatch(/112|70617373|password/i);
});

test('a lamp of the network is switched, and its answer comes back', async () => {
  const { home, bridge, connectionStore } = await testLink();
  // The lamp answers with a status that repeats the third byte it got, the wanted state after the
  // two bytes of the opcode. Switching on sends 1 there, so the answer says that it is on.
  const lamp = home.addNode('lamp', 0x10, ({ source, pdu }) =>
    lamp.node!.send({ source: 0x10, destination: source, pdu: Uint8Array.of(0x82, 0x04, pdu[2]!), key: 0 }),
  );
  const mesh = ManagedRuntime.make(meshServiceLive(bridge)).runSync(MeshService);
  const heard = vi.fn();
  mesh.addMessageListener(heard);
  connectionStore.createConnectionTaskForId('lamp', 'test').start();
  // Gives the link time to come up; before that there is no way to the lamp.
  await pass(1000);
  const { opcode, payload } = Messages.GenericOnOffSetUnacknowledged(true, 1);
  // Not awaited yet: under faked timers the message moves on only when the time does.
  const sent = Effect.runPromise(mesh.send(0x10, opcode.value, payload, false, fromHex(APPLICATION_KEY)));
  await pass();
  await sent;
  expect(heard).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ present: true }));
});

test.each([
  ['android', 1],
  ['ios', 0],
] as const)('on %s the services of a device are read anew %i times', async (name, times) => {
  // Has to come before the service is made, because the layer looks at the platform while it is
  // built.
  simulatedPhone.os.name = name;
  const { bridge, mesh } = service();
  await Effect.runPromise(mesh.setClearCacheRequired);
  expect(bridge.setClearCacheRequired).toHaveBeenCalledTimes(times);
  simulatedPhone.os.name = 'android';
});
