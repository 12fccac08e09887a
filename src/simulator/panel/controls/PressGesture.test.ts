/*
 * Plays finger movements against a fake clock and compares the gestures reported. Each case gives
 * the actions a button knows, the times and the expected result, so the same movement can be tried
 * on buttons of different abilities.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Gesture } from '../../devices/Behaviour';
import { PressGesture } from './PressGesture';

// Here time stands still until a test moves it, which makes the limits exact.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * Empty functions will do, as PressGesture only looks whether an action is there and never calls
 * it.
 */
const all = { press() {}, pressTwice() {}, hold() {}, pressAndHold() {}, release() {} };
const { press, hold, release } = all;

/** Times in milliseconds: the finger is down for the first, away for the second, down for the third. */
test.each([
  ['a short press', all, [100], ['press']],
  ['two short presses', all, [100, 100, 100], ['pressTwice']],
  ['two slow presses', all, [100, 400, 100], ['press', 'press']],
  ['a hold', all, [800], ['hold', 'release']],
  ['a press and a hold', all, [100, 100, 800], ['pressAndHold', 'release']],
  ['two presses of a plain button', { press, hold, release }, [100, 100, 100], ['press', 'press']],
  ['a long press of a button that knows no hold', { press }, [800], ['press']],
])('%s', (_, able, times, expected) => {
  const reported: Gesture[] = [];
  const gesture = new PressGesture(able, (kind) => reported.push(kind));
  for (const [index, time] of times.entries()) {
    // Even places are times with the finger down, odd ones the pauses between.
    if (index % 2 === 0) gesture.down();
    vi.advanceTimersByTime(time);
    if (index % 2 === 0) gesture.up();
  }
  // The last press may still be waiting for a second one; this lets that wait run out before
  // comparing.
  vi.runAllTimers();
  expect(reported).toEqual(expected);
});
