/*
 * Checks conversions between dates, mesh seconds and quarter-hour zone offsets.
 */
import { expect, test } from 'vitest';
import { TaiSeconds, TimeZoneOffset } from './meshTime';

test('mesh time counts from the year 2000, with the leap seconds', () => {
  expect(TaiSeconds.fromDate(new Date('1999-12-31T23:59:23Z'))).toBe(0);
  // The fraction .999 is dropped, not rounded up.
  expect(TaiSeconds.fromDate(new Date('2026-03-01T12:00:00.999Z'))).toBe(825681637);
  expect(TaiSeconds.toDate(37).toISOString()).toBe('2000-01-01T00:00:00.000Z');
});

test('time-zone offsets count quarter hours, positive in the east', () => {
  expect(TimeZoneOffset.fromMinutes(330)).toBe(22);
  expect(TimeZoneOffset.fromHours(-5)).toBe(-20);
  // JavaScript counts minutes positive in the west, hence the sign change: 345 / 15 = 23.
  expect(TimeZoneOffset.fromDateTimezoneOffset(-345)).toBe(23);
  // toBe tells -0 from 0.
  expect(TimeZoneOffset.fromDateTimezoneOffset(0)).toBe(0);
});
