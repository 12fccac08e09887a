/*
 * Checks nextOccurrence with registers that change a few fields of one daily midnight register,
 * then the random hour with a mocked Math.random. Times are written without a zone and read as
 * UTC.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';
import { nextOccurrence } from './nextOccurrence';

const AT_ONCE = { steps: 0, resolution: 0 };
/**
 * Matches every day: 4095 sets all twelve month bits, 127 all seven weekday bits, and day 0 and
 * year 100 stand for any.
 */
const daily = {
  ...{ year: 100, month: 4095, day: 0, dayOfWeek: 127 },
  ...{ hour: 0, minute: 0, second: 0, action: 1, transition: AT_ONCE, scene: 0 },
} satisfies ScheduledTime;

afterEach(() => void vi.restoreAllMocks());

test.each<[string, Partial<ScheduledTime>, after: string, next: string | undefined]>([
  ['at a time', { hour: 7, minute: 30 }, '2026-03-06T07:30:00', '2026-03-07T07:30:00'],
  ['every quarter', { hour: 24, minute: 61 }, '2026-03-06T23:45:00', '2026-03-07T00:00:00'],
  [
    'every 20 seconds of a minute',
    { hour: 9, minute: 5, second: 62 },
    '2026-03-06T09:05:21',
    '2026-03-06T09:05:40',
  ],
  ['on a weekday of a month', { month: 2 ** 3, dayOfWeek: 1 }, '2026-03-06T00:00:00', '2026-04-06T00:00:00'],
  ['on 29 February', { month: 2, day: 29 }, '2096-03-01T00:00:00', '2104-02-29T00:00:00'],
  ['in a year that is over', { year: 25 }, '2026-03-06T00:00:00', undefined],
  ['in one year alone', { year: 26, day: 31, month: 2 ** 11 }, '2026-12-31T00:00:00', undefined],
])('a register acts %s', (_name, register, after, next) => {
  const time = nextOccurrence({ ...daily, ...register }, Date.parse(`${after}Z`));
  // Where no time is expected, both sides are undefined.
  expect(time && new Date(time).toISOString()).toBe(next && `${next}.000Z`);
});

test('a random hour comes once a day', () => {
  const register = { ...daily, hour: 25 };
  const [midnight, hour] = [Date.UTC(2026, 2, 6), 3_600_000];
  // The first draw gives floor(0.5 * 24) = 12 o'clock, the later ones floor(0.9 * 24) = 21, on the
  // next day because the register has acted.
  vi.spyOn(Math, 'random').mockReturnValueOnce(0.5).mockReturnValue(0.9);
  const first = nextOccurrence(register, midnight)!;
  expect(first).toBe(midnight + 12 * hour);
  expect(nextOccurrence(register, first, true)).toBe(midnight + (24 + 21) * hour);
});
