/*
 * Runs SnackbarStore on a fake clock to check order, expiry and closing by hand.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SnackbarStore } from './SnackbarStore';

// The clock starts at 0 and moves only when told, so the first two messages share a millisecond
// and get the ids 0 and 1.
beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
});
afterEach(() => {
  vi.useRealTimers();
});

test('messages stand in their order, each for its own time, sticky ones until they are closed', () => {
  const store = new SnackbarStore();
  const labels = () => store.items.map(({ label }) => label);
  store.addItem({ label: 'sticky', type: 'error', sticky: true });
  store.addItem({ label: 'same millisecond', type: 'info' });
  vi.advanceTimersByTime(2000);
  store.addItem({ label: 'later', type: 'success' });
  expect(labels()).toEqual(['sticky', 'same millisecond', 'later']);

  // At 4999 ms all three still stand. At 5000 the second goes; the third, added at 2000, goes at
  // 7000.
  vi.advanceTimersByTime(2999);
  expect(labels()).toEqual(['sticky', 'same millisecond', 'later']);
  vi.advanceTimersByTime(1);
  expect(labels()).toEqual(['sticky', 'later']);
  vi.advanceTimersByTime(60_000);
  expect(labels()).toEqual(['sticky']);

  store.items[0]?.dismiss();
  expect(labels()).toEqual([]);
});
