/*
 * Checks which texts `StoredDate` reads, with offsets turned into UTC, and that it refuses
 * impossible dates even where the engine's own `Date` would accept them.
 */
import { Schema } from 'effect';
import { expect, test } from 'vitest';
import { StoredDate } from './storedDate';

const decode = Schema.decodeUnknownSync(StoredDate);

test.each([
  ['2028-02-29T23:59:59.999Z', '2028-02-29T23:59:59.999Z'],
  ['2026-03-01', '2026-03-01T00:00:00.000Z'],
  ['2026-03-01T01:30:00+02:00', '2026-02-28T23:30:00.000Z'],
])('reads %s', (text, expected) => {
  expect(decode(text).toISOString()).toBe(expected);
});

test.each([
  '2026-02-29T10:00:00.000Z',
  '2026-04-31',
  '2026-13-01',
  '2026-00-10',
  '2026-03-00',
  '2026-03-01T25:00:00.000Z',
  '2026-03-01T10:60:00.000Z',
  'yesterday',
  '',
])('refuses "%s", on engines that count on from it, too', (text) => {
  const RealDate = Date;
  // Such an engine takes any numbers.
  globalThis.Date = class extends RealDate {
    constructor(...values: [string]) {
      const [year, month, day, hour, minute] = `${values[0]}`.split(/\D/).map(Number);
      // `UTC` counts on: 2026-02-29 becomes 1 March. Numbers, and texts without a year such as
      // 'yesterday', go to the real constructor.
      if (typeof values[0] !== 'string' || !year) super(...values);
      else super(RealDate.UTC(year, month! - 1, day, hour || 0, minute || 0));
    }
  } as DateConstructor;
  try {
    expect(() => decode(text)).toThrow();
  } finally {
    // The class is global, so it has to go back even when the expectation fails.
    globalThis.Date = RealDate;
  }
});
