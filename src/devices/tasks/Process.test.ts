/*
 * Checks the queue of `Process` with made-up steps: the order of attempts, repeating after
 * failures, cancelling, trying again and dropping items. Faked timers drive the pauses, so a test
 * can stop a millisecond before one ends. A pass that has to pause is not awaited at once, since
 * it would never settle while the clock stands still.
 */
import { Effect } from 'effect';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DeviceFullError } from '@/core/services/meshErrors';
import { Process } from './Process';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Steps that fail as often as their device says, and the order in which they were tried. */
function stepsFor(failures: Record<string, number>) {
  const attempts: string[] = [];
  const steps = Object.keys(failures).map((device) => ({
    uiContext: device,
    task: Effect.suspend(() => {
      attempts.push(device);
      // Counts down at each run, not when the step is built: with 2, the first two attempts fail
      // and the third succeeds.
      return failures[device]-- > 0 ? Effect.fail('no answer') : Effect.void;
    }),
  }));
  return { attempts, steps };
}

const states = (process: Process) => process.tasks.map(({ state }) => state).join(' ');

test('a device that fails comes again after the others, with a pause, until it answers', async () => {
  const { attempts, steps } = stepsFor({ one: 0, two: 2, three: 0 });
  const process = new Process(steps);
  const pass = process.process();
  await vi.advanceTimersByTimeAsync(999);
  // No problem is told yet: here the process raises its `retries` only when the failed item starts
  // again, 1000 ms after its failure.
  expect([attempts.join(' '), states(process), process.problem]).toEqual([
    'one two three',
    'done error done',
    false,
  ]);
  await vi.advanceTimersByTimeAsync(1);
  // The fourth attempt has failed, too, and a new pause has begun, so the fifth is another 1000 ms
  // away.
  expect([attempts.length, process.problem, process.running]).toEqual([4, true, true]);
  await vi.advanceTimersByTimeAsync(1000);
  await pass;
  expect(attempts.join(' ')).toBe('one two three two two');
  expect([states(process), process.done, process.problem, process.tasks[1].retries]).toEqual([
    'done done done',
    true,
    false,
    2,
  ]);
});

test('cancelled, it starts nothing more; tried again, it lists what is left and runs one item at a time', async () => {
  const running: string[] = [];
  const ends: (() => void)[] = [];
  const slowly = (uiContext: string) => ({
    uiContext,
    task: Effect.promise(async () => {
      running.push(uiContext);
      await new Promise<void>((resolve) => ends.push(resolve));
      running.splice(running.indexOf(uiContext), 1);
    }),
  });
  const process = new Process(['one', 'two', 'three'].map(slowly));
  const pass = process.process();
  await vi.advanceTimersByTimeAsync(0);
  ends.shift()?.();
  await vi.advanceTimersByTimeAsync(0);
  process.cancel();
  expect([states(process), process.running]).toEqual(['done active pending', false]);

  // The former pass still waits for `two`, so this joins it instead of starting another. The
  // running item heads the new list and is not begun a second time.
  const again = process.retry();
  await vi.advanceTimersByTimeAsync(0);
  expect([running, states(process), process.running]).toEqual([['two'], 'active pending', true]);
  process.cancel();
  ends.shift()?.();
  await pass;
  await again;
  expect([states(process), running]).toEqual(['done pending', []]);

  // The former pass has ended by now, so this begins a new one, with only `three` on its list.
  const last = process.retry();
  await vi.advanceTimersByTimeAsync(0);
  ends.shift()?.();
  await last;
  expect([states(process), process.done]).toEqual(['done', true]);
});

test('with its retries used up an item is left as an error, and leaves the list with the next try', async () => {
  const { steps } = stepsFor({ one: 5 });
  const process = new Process(steps, 1);
  const pass = process.process();
  await vi.advanceTimersByTimeAsync(1000);
  await pass;
  // The first attempt and the one retry have failed. An error doesn't count as finished, so the
  // process is neither done nor cancelled.
  expect([states(process), process.done, process.running]).toEqual(['error', false, true]);
  await process.retry();
  expect([process.tasks, process.done]).toEqual([[], true]);
});

test('between two items the mesh is free for a while; what is gone or has no work holds up nothing', async () => {
  const { attempts, steps } = stepsFor({ one: 0, two: 0, three: 0 });
  const process = new Process([{ uiContext: 'full' }, ...steps], undefined, 1000);
  const pass = process.process();
  await vi.advanceTimersByTimeAsync(999);
  expect([attempts, states(process)]).toEqual([['one'], 'skipped done pending pending']);
  process.drop((device) => device === 'two');
  // No pause follows the last item, so the pass settles without another move of the clock.
  await vi.advanceTimersByTimeAsync(1);
  await pass;
  expect([attempts, states(process), process.done]).toEqual([['one', 'three'], 'skipped done done', true]);
});

test('a full device that is deleted is no reason any more why another one still waits', async () => {
  const { steps } = stepsFor({ silent: 9 });
  const process = new Process([{ uiContext: 'full', task: Effect.fail(new DeviceFullError()) }, ...steps]);
  void process.process();
  await vi.advanceTimersByTimeAsync(0);
  expect(process.isDeviceFull).toBe(true);
  process.drop((device) => device === 'full');
  // Only items still on the list count for `isDeviceFull`; the silent one is left in error, so the
  // process isn't done.
  expect([process.isDeviceFull, process.done]).toEqual([false, false]);
  process.cancel();
});
