/*
 * Finds the next time that a register matches by walking day by day from the earliest allowed
 * moment and, on a matching day, trying hours, minutes and seconds in rising order. Times are
 * milliseconds handled as UTC, so no change to summer time gets in the way. Random fields are
 * drawn during the search, so two calls can differ.
 */
import type { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const EVERY_YEAR = 100;
const RANDOM_HOUR = 25;
const RANDOM_PART = 63;
/** From one 29 February to the next, at the longest. */
const LONGEST_GAP = 8 * 366;

/**
 * The next time at which a register acts, later than the one given, both as a clock on the wall shows them.
 * `hasActed`: the register has acted at that very time, so a random one waits for its next period.
 */
export function nextOccurrence(register: ScheduledTime, after: number, hasActed = false): number | undefined {
  // Rounding down and adding a second makes the result strictly later: 07:30:00 gives 07:30:01.
  const earliest = hasActed ? endOfPeriod(register, after) : Math.floor(after / SECOND) * SECOND + SECOND;
  const today = Math.floor(earliest / DAY) * DAY;
  // The search ends at 1 January after the register's year. For a year that is over the count is
  // negative, as -64 for year 25 on 6 March 2026, and the loop doesn't run.
  const lastDay = register.year === EVERY_YEAR ? LONGEST_GAP : daysUntil(2001 + register.year, today);
  for (let day = 0; day <= lastDay; day++) {
    const date = today + day * DAY;
    if (!isOnDay(register, new Date(date))) continue;
    const time = timeOfDay(register, day === 0 ? earliest - date : 0);
    if (time !== undefined) return date + time;
  }
  return undefined;
}

const daysUntil = (year: number, today: number): number => (Date.UTC(year, 0, 1) - today) / DAY;

function isOnDay({ year, month, day, dayOfWeek }: ScheduledTime, date: Date): boolean {
  // Turns Sunday = 0 into Monday = 0, so bit 0 of dayOfWeek is Monday and bit 6 is Sunday.
  const weekday = (date.getUTCDay() + 6) % 7;
  return (
    (year === EVERY_YEAR || date.getUTCFullYear() === 2000 + year) &&
    ((month >> date.getUTCMonth()) & 1) === 1 &&
    (day === 0 || date.getUTCDate() === day) &&
    ((dayOfWeek >> weekday) & 1) === 1
  );
}

function timeOfDay({ hour, minute, second }: ScheduledTime, earliest: number): number | undefined {
  for (const h of hoursOf(hour)) {
    // Hours that end by then are skipped; a random hour that has passed leaves this day without a
    // time.
    if ((h + 1) * HOUR <= earliest) continue;
    for (const m of partsOf(minute)) {
      if (h * HOUR + (m + 1) * MINUTE <= earliest) continue;
      for (const s of partsOf(second)) {
        const time = h * HOUR + m * MINUTE + s * SECOND;
        if (time >= earliest) return time;
      }
    }
  }
  return undefined;
}

const upTo = (end: number, step = 1): number[] =>
  Array.from({ length: end / step }, (_, index) => index * step);
const random = (end: number): number => Math.floor(Math.random() * end);

const HOURS: Record<number, () => number[]> = { 24: () => upTo(24), [RANDOM_HOUR]: () => [random(24)] };
/** Of minutes and seconds. */
const PARTS: Record<number, () => number[]> = {
  60: () => upTo(60),
  61: () => upTo(60, 15),
  62: () => upTo(60, 20),
  [RANDOM_PART]: () => [random(60)],
};
const hoursOf = (hour: number): number[] => HOURS[hour]?.() ?? [hour];
const partsOf = (part: number): number[] => PARTS[part]?.() ?? [part];

function endOfPeriod({ hour, minute, second }: ScheduledTime, time: number): number {
  const isRandom = [hour === RANDOM_HOUR, minute === RANDOM_PART, second === RANDOM_PART];
  // The widest random field decides: a random minute that acted at 07:12 waits until 08:00, so it
  // doesn't act twice in one hour.
  const period = [DAY, HOUR, MINUTE].find((_, index) => isRandom[index]) ?? SECOND;
  return (Math.floor(time / period) + 1) * period;
}
