import { Schema, SchemaTransformation } from 'effect';

const CALENDAR = /^(\d{4})-(\d\d)(?:-(\d\d)(?:T(\d\d):(\d\d)(?::(\d\d))?)?)?/;

/** Phones count on from a day or an hour that doesn't exist, and read another date out of a damaged record. */
function isPossible(text: string): boolean {
  const [, year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0] =
    CALENDAR.exec(text)
      ?.map(Number)
      .map((field) => (Number.isNaN(field) ? undefined : field)) ?? [];
  const lastDay = new Date(Date.UTC(year, month, 0)).getUTCDate();
  const isDay = month >= 1 && month <= 12 && day >= 1 && day <= lastDay;
  return isDay && hour <= 23 && minute <= 59 && second <= 59;
}

/** A date as stored records hold it. */
export const StoredDate = Schema.String.check(
  Schema.makeFilter(isPossible, { expected: 'a date that exists' }),
).pipe(Schema.decodeTo(Schema.Date, SchemaTransformation.dateFromString));
