/*
 * Checks the timing of a PIN entry against a faked clock: when it locks, when it reports a full
 * PIN, how long an error lasts and what closing it stops. `openEntry` plays the owner, which keeps
 * the value, and it writes presses and reports into one list, so the tests see their order too.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { KeySymbol } from './KeySymbol';
import { PinEntry } from './PinEntry';

// Time moves only when a test advances it, which makes it possible to tell 199 ms from 200 ms.
beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
});
afterEach(() => {
  vi.useRealTimers();
});

/** The page that owns the entry adds each digit to the value. */
function openEntry({ value = '', length = 4, reportsFull = true } = {}) {
  const entry = new PinEntry();
  const calls: string[] = [];
  const press = (symbol: KeySymbol) =>
    entry.press(symbol, {
      value,
      length,
      maskDelay: 200,
      // Changes the value while `press` is still running. The entry works with the value it was
      // given before, so '123' and '4' make '1234' and not '12344'.
      onPress: (pressed) => {
        calls.push(pressed);
        if (pressed !== 'delete') value += pressed;
      },
      onFill: reportsFull ? (pin) => calls.push(`full ${pin}`) : undefined,
    });
  return { entry, calls, press };
}

test('the last digit locks the pad, and the PIN is reported after the mask delay', () => {
  const { entry, calls, press } = openEntry({ value: '123' });
  press('4');
  expect([entry.isActive, calls]).toEqual([false, ['4']]);
  vi.advanceTimersByTime(199);
  expect(calls).toEqual(['4']);
  vi.advanceTimersByTime(1);
  expect([entry.isActive, calls]).toEqual([true, ['4', 'full 1234']]);
});

test.each<[string, Parameters<typeof openEntry>[0], KeySymbol]>([
  ['a digit before the last', { value: '12' }, '3'],
  ['the delete key of an empty entry', { length: 6 }, 'delete'],
  ['any digit of an entry whose page checks it itself', { value: '123', reportsFull: false }, '4'],
])('%s doesn’t fill the entry', (_, options, symbol) => {
  const { entry, calls, press } = openEntry(options);
  press(symbol);
  expect(entry.isActive).toBe(true);
  // Runs whatever is still waiting, so a late report would turn up in the list.
  vi.runAllTimers();
  expect(calls).toEqual([symbol]);
});

test('an error locks the pad for 700 ms, and shows again only after it was taken back', () => {
  const { entry } = openEntry();
  entry.setError(true);
  vi.advanceTimersByTime(699);
  expect([entry.error.isOn, entry.isActive]).toEqual([true, false]);
  vi.advanceTimersByTime(1);
  expect([entry.error.isOn, entry.isActive]).toEqual([false, true]);

  entry.setError(false);
  entry.setError(true);
  // Well within the 700 ms, so it is the call that takes the error back, and not the timer, that
  // unlocks the pad.
  vi.advanceTimersByTime(300);
  entry.setError(false);
  expect(entry.isActive).toBe(true);
});

test('a closed entry reports nothing', () => {
  const { entry, calls, press } = openEntry({ value: '123' });
  press('4');
  // Comes between the press and the end of the mask delay, while the report is still waiting.
  entry.close();
  vi.runAllTimers();
  expect(calls).toEqual(['4']);
});
