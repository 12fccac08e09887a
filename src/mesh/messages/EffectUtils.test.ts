/*
 * Runs retryMessage and tapAll on small programs and checks attempt times, outcomes and clean-up
 * calls.
 */
import { Effect, Exit } from 'effect';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EffectUtils } from './EffectUtils';

// Fake timers that advance by themselves let the pauses pass without real waiting, and Date.now()
// moves with them.
beforeEach(() => void vi.useFakeTimers().setTimerTickMode('nextTimerAsync'));
afterEach(() => void vi.useRealTimers());

test.each([
  [0, [0], 'done'],
  [2, [0, 500, 1500], 'done'],
  [3, [0, 500, 1500], 'failure 3'],
])('after %i failures the attempts were at %j', async (failures, times, outcome) => {
  const start = Date.now();
  const attempts: number[] = [];
  // Suspended, so the body runs anew on each attempt and records its time. With two failures the
  // third attempt succeeds, at 500 + 1000 = 1500 ms.
  const program = Effect.suspend(() => {
    attempts.push(Date.now() - start);
    return attempts.length > failures ? Effect.succeed('done') : Effect.fail(`failure ${attempts.length}`);
  });
  expect(await Effect.runPromise(Effect.catch(EffectUtils.retryMessage(program), Effect.succeed))).toBe(
    outcome,
  );
  expect(attempts).toEqual(times);
});

test.each([
  ['success', Effect.succeed(1), Exit.succeed(1)],
  ['a failure', Effect.fail('no'), Exit.fail('no')],
  ['an interruption', Effect.interrupt, expect.objectContaining({ _tag: 'Failure' })],
])('cleaning up after %s leaves the outcome as it is', async (_, program, outcome) => {
  const cleanUp = vi.fn();
  // The exit is taken as a value, since a failed program would otherwise reject the promise.
  const exit = await Effect.runPromiseExit(EffectUtils.tapAll(Effect.sync(cleanUp))(program));
  expect(cleanUp).toHaveBeenCalledTimes(1);
  expect(exit).toEqual(outcome);
});
