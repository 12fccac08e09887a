/*
 * Plays timed steps against a fresh store under a fake clock and checks the message at given
 * moments. Each case lists its actions, then the messages expected just before and at the moments
 * of change.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ToastStore } from './ToastStore';

// The clock starts at 0, so the times in the table can be compared with `Date.now()` directly.
beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
});
afterEach(() => {
  vi.useRealTimers();
});

type Step = [time: number, action: (store: ToastStore) => void];

test.each<[string, Step[], [time: number, message: string | null][]]>([
  [
    'goes after 1.5 seconds',
    [[0, (t) => t.show('A')]],
    [
      [1499, 'A'],
      [1500, null],
    ],
  ],
  [
    'stays as long as asked',
    [[0, (t) => t.show('A', 5000)]],
    [
      [4999, 'A'],
      [5000, null],
    ],
  ],
  [
    'stays its full time after it replaced another',
    [
      [0, (t) => t.show('A')],
      [1000, (t) => t.show('B')],
    ],
    [
      [999, 'A'],
      [1000, 'B'],
      [2499, 'B'],
      [2500, null],
    ],
  ],
  [
    'isn’t hidden by the timer of one that was taken away',
    [
      [0, (t) => t.show('A')],
      [500, (t) => t.hide()],
      [1000, (t) => t.show('B')],
    ],
    [
      [500, null],
      [1500, 'B'],
      [2500, null],
    ],
  ],
])('a message %s', (_, steps, expected) => {
  const store = new ToastStore();
  // The steps are timers themselves, so they run in order of time among the store's own.
  for (const [time, action] of steps) setTimeout(() => action(store), time);
  // Expected times must ascend, as only the difference is advanced: from 999 to 1000 is 1 ms.
  for (const [time, message] of expected) {
    vi.advanceTimersByTime(time - Date.now());
    expect([time, store.message]).toEqual([time, message]);
  }
});
