/*
 * Translates between day names or month numbers and the bitfields that a schedule register holds.
 * Both directions count bits from the same end, Monday and January at bit 0, so what one function
 * packs its counterpart unpacks in the order of the week or year.
 */
import { Schema } from 'effect';
import { parseScheduledDayOfWeek, parseScheduledMonth } from '../formats/scheduleRegister';

/** In the order of their bits. */
const DAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const;
export const DayOfWeek = Schema.Literals(DAYS);
export type DayOfWeek = typeof DayOfWeek.Type;

export const ScheduleTimeSettings = Schema.Struct({ repeats: Schema.Array(DayOfWeek) });
export type ScheduleTimeSettings = typeof ScheduleTimeSettings.Type;

/**
 * Duplicates change nothing and a name that is no day adds no bit: monday and friday give 1 | 16 =
 * 17, an empty list gives 0.
 */
export const daysOfWeekToBitfield = (days: readonly string[]): number =>
  parseScheduledDayOfWeek(
    DAYS.reduce((bits, day, bit) => (days.includes(day) ? bits | (1 << bit) : bits), 0),
  );

export const getDaysOfWeek = (bitfield: number): DayOfWeek[] =>
  DAYS.filter((_, bit) => bitfield & (1 << bit));

/** The week from its first day on; from Monday when that is no day name. */
export function getSortedDaysOfWeek(firstDay: string = 'monday'): DayOfWeek[] {
  const first = Math.max(0, (DAYS as readonly string[]).indexOf(firstDay));
  return [...DAYS.slice(first), ...DAYS.slice(0, first)];
}

const MONTHS = Array.from({ length: 12 }, (_, index) => index + 1);

/** Months count from 1. */
export const monthsToBitfield = (months: readonly number[]): number =>
  parseScheduledMonth(months.reduce((bits, month) => bits | (1 << (month - 1)), 0));

/**
 * The shift is one less than the month, so 0b100 gives [3].
 */
export const monthsOfYear = (bitfield: number): number[] =>
  MONTHS.filter((month) => bitfield & (1 << (month - 1)));
