import { Data, Effect, Exit, Layer } from 'effect';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { type LogRecord, logSettings } from '../logger/Logger';
import { MeshService } from '../services/MeshService';
import { provideMeshService, runPromiseExit, runPromiseSafe, runSyncSafe } from './linvoRuntime';

class Refusal extends Data.TaggedError('Refusal') {}

const sent: number[] = [];
provideMeshService(
  Layer.succeed(MeshService, {
    send: (destination) => Effect.sync(() => void sent.push(destination)),
    setClearCacheRequired: Effect.void,
    addMessageListener: () => {},
    removeMessageListener: () => {},
  }),
);

let records: LogRecord[] = [];
beforeEach(() => {
  records = [];
  logSettings.sinks = [(record) => records.push(record)];
});
afterEach(() => {
  logSettings.sinks = [];
});

test('the first program may be one that cannot wait, and finds the service handed in', async () => {
  runSyncSafe(MeshService.use((mesh) => mesh.send(0xc000, 0x8202, [1], false, [])));
  expect(sent).toEqual([0xc000]);
  expect(() => provideMeshService(Layer.empty as never)).toThrow('before the first program');
});

test('a failure reaches the caller with its tag', async () => {
  const program = Effect.fail(new Refusal());
  await expect(runPromiseSafe(program)).rejects.toMatchObject({ _tag: 'Refusal' });
  expect(() => runSyncSafe(program)).toThrow(Refusal);
  expect(await runPromiseExit(program)).toEqual(Exit.fail(new Refusal()));
});

test('a signal interrupts a program', async () => {
  const controller = new AbortController();
  const events: string[] = [];
  const program = Effect.never.pipe(Effect.onInterrupt(() => Effect.sync(() => events.push('interrupted'))));
  const running = runPromiseSafe(program, { signal: controller.signal });
  controller.abort();
  await expect(running).rejects.toBeDefined();
  expect(events).toEqual(['interrupted']);
});

test.each([
  [Effect.logTrace, 'trace'],
  [Effect.logDebug, 'debug'],
  [Effect.logInfo, 'info'],
  [Effect.logWarning, 'warn'],
  [Effect.logError, 'error'],
  [Effect.logFatal, 'log'],
])("log records of programs reach the app's loggers (%#)", (log, level) => {
  runSyncSafe(log('found', 3).pipe(Effect.annotateLogs({ size: 2n ** 60n, node: { id: 1 } })));
  expect(records).toMatchObject([
    {
      logger: 'effect',
      level,
      message: 'found 3',
      details: [{ annotations: { size: '1152921504606846976', node: { id: 1 } } }],
    },
  ]);
});
