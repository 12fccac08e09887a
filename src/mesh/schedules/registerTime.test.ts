/*
 * Pins how date-times and repeat days become register times, and how those are classified and read
 * back. Two sample registers, one for a single date and one for a weekly time, serve both
 * directions. The table then changes a few of their fields to find the borders between the
 * recurrences.
 */
import { CalendarDateTime, Time } from '@internationalized/date';
import { Result } from 'effect';
import { expect, test } from 'vitest';
import type { DayOfWeek } from './daysOfWeek';
import { NetworkTime } from './networkTime';
import { fromTimeAndRepeat, getMeshTime, getRecurrence, getRecurringTimeOrDateTime } from './registerTime';

/**
 * The year keeps its last two digits, March is bit 2 of the month field, and 127 has all seven day
 * bits set.
 */
const once = { year: 25, month: 0b100, day: 14, hour: 8, minute: 30, second: 0, dayOfWeek: 127 };
/**
 * The date given below is dropped once there are repeat days; Monday and Friday are bits 0 and 4.
 */
const weekly = { year: 100, month: 4095, day: 0, hour: 7, minute: 0, second: 0, dayOfWeek: 0b10001 };
const midnight = Result.fail(new Time(0, 0, 0));

test('a date-time without repeat days goes into a register and comes back', () => {
  const dateTime = new CalendarDateTime(2025, 3, 14, 8, 30);
  expect(fromTimeAndRepeat(dateTime, [])).toEqual(once);
  expect(getRecurringTimeOrDateTime(once)).toEqual(Result.succeed(dateTime));
});

test('a time of day goes into a register with its days and comes back', () => {
  expect(fromTimeAndRepeat(new CalendarDateTime(2030, 12, 31, 7), ['monday', 'friday'])).toEqual(weekly);
  expect(getRecurringTimeOrDateTime(weekly)).toEqual(Result.fail(new Time(7)));
});

test('a register without any day is read as midnight', () => {
  // The cast lets an unknown name through. The list isn't empty, so the register takes the weekly
  // form, yet its day bits stay 0.
  const never = fromTimeAndRepeat(new CalendarDateTime(2025, 3, 14, 8), ['someday' as DayOfWeek]);
  expect(getRecurrence(never)).toBe('other');
  expect(getRecurringTimeOrDateTime(never)).toEqual(midnight);
});

test.each([
  ['weekly', { ...weekly, hour: 24, minute: 60 }],
  ['other', { ...weekly, month: 1 }],
  ['other', { ...weekly, day: 1 }],
  ['one-off', { ...once, hour: 25, minute: 63, second: 63 }],
  ['other', { ...once, month: 0b101 }],
  ['other', { ...once, month: 0 }],
  ['other', { ...once, day: 0 }],
  ['other', { ...once, hour: 24 }],
  ['other', { ...once, minute: 62 }],
  ['other', { ...once, second: 61 }],
])('recurs %s: %j', (recurrence, time) => {
  expect(getRecurrence(time)).toBe(recurrence);
});

test("the network's time stands beside the phone's when their clocks differ", () => {
  const meshTime = NetworkTime(new Time(8));
  expect(getMeshTime(Result.fail(meshTime))).toBe(meshTime);
  expect(getMeshTime(Result.succeed({ localTime: new Time(9), meshTime }))).toBe(meshTime);
});
