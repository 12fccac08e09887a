/*
 * Drives the counter through restarts, a failing store, the end of the range and a change of IV
 * index. The store is a variable or an empty function, and a restart is a new object made from
 * what was stored last. The clock is given back after each test, since one of them fakes it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { firstSequenceNumber, SequenceNumbers, type SequenceState } from './SequenceNumbers';

afterEach(() => void vi.useRealTimers());

test('a number leaves only after it is written down, and starts anew with each IV index', () => {
  let stored: SequenceState = { ivIndex: 4, next: 500 };
  let isFull = false;
  const open = () =>
    new SequenceNumbers(stored, (state) => {
      if (isFull) throw new Error('The store is full');
      stored = state;
    });
  const numbers = open();
  expect([numbers.take(4), numbers.take(4)]).toEqual([500, 501]);
  // The first take wrote 532 down, a block of 32 beyond 500, so the reopened counter gives 532 and
  // leaves 502 to 531 out.
  expect(open().take(4)).toBeGreaterThan(501);

  isFull = true;
  const next = open();
  expect(() => next.take(4)).toThrow('full');
  expect(() => next.take(5)).toThrow('full');
  isFull = false;
  // The failed writes have changed nothing in the object, so index 5 still counts as new and
  // begins at 0.
  expect(next.take(5)).toBe(0);
  expect(() => next.take(4)).toThrow();
  expect(stored.ivIndex).toBe(5);
});

test('the last number is not followed by the first', () => {
  const numbers = new SequenceNumbers({ ivIndex: 0, next: 0xfffffe }, () => {});
  expect([numbers.take(0), numbers.take(0)]).toEqual([0xfffffe, 0xffffff]);
  expect(() => numbers.take(0)).toThrow('used up');
  expect([numbers.left(0), numbers.left(1)]).toEqual([0, 0x1000000]);
});

test('a phone whose memory is older than its latest messages starts above them', () => {
  const restored = { ivIndex: 3, next: 700 };
  expect(
    new SequenceNumbers(
      restored,
      () => {},
      () => 90_000,
    ).take(3),
  ).toBe(90_000);
  expect(
    new SequenceNumbers(
      restored,
      () => {},
      () => 50,
    ).take(3),
  ).toBe(700);
});

test.each([
  ['goes on counting', 0x900000, 0x900001],
  ['begins where the date says if few numbers are left', 0xf00000, 365 * 24 * 120],
])('under a new IV index, a phone %s', (_, next, expected) => {
  // 365 days after the count began, at 120 half minutes an hour, give 1,051,200. That is less than
  // 0x900000, which therefore goes on, while 0xf00000 lies above three quarters of the range and
  // falls back to it.
  vi.useFakeTimers({ now: Date.UTC(2026, 0, 1) });
  const numbers = new SequenceNumbers({ ivIndex: 3, next }, () => {}, firstSequenceNumber);
  expect([numbers.take(3), numbers.take(4)]).toEqual([next, expected]);
});
