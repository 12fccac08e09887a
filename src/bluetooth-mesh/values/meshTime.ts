import { integerBetween } from './integerBetween';

/** 2000-01-01T00:00:00Z, where mesh time starts, in seconds of Unix time. */
const EPOCH = 946_684_800;
/** How far atomic time (TAI) runs ahead of UTC, in seconds; unchanged since 2017. */
const LEAD = 37;

/** Atomic time in seconds since the year 2000: the clock of mesh nodes. 0 means that a node doesn't know the time. */
export const TaiSeconds = {
  fromSeconds: (seconds: number): number => integerBetween(0, 2 ** 40 - 1, seconds, 'TAI time'),
  fromDate: (date: Date): number => TaiSeconds.fromSeconds(Math.floor(date.getTime() / 1000) - EPOCH + LEAD),
  toDate: (seconds: number): Date => new Date((seconds + EPOCH - LEAD) * 1000),
};

/** The lead of atomic time over UTC in seconds. */
export const TaiUtcDelta = {
  fromSeconds: (seconds: number): number => integerBetween(-255, 32_512, seconds, 'TAI-UTC delta'),
  fromCurrent: (): number => LEAD,
};

/** The lead of local time over UTC in quarter hours, positive east of Greenwich. */
export const TimeZoneOffset = {
  fromQuarterHours: (quarters: number): number => integerBetween(-64, 191, quarters, 'time-zone offset'),
  fromHours: (hours: number): number => TimeZoneOffset.fromQuarterHours(hours * 4),
  /** Zones off the quarter hour, which only history knows, take the nearest one. */
  fromMinutes: (minutes: number): number => TimeZoneOffset.fromQuarterHours(Math.round(minutes / 15)),
  /** From what `Date.getTimezoneOffset` answers: minutes, positive west of Greenwich. */
  fromDateTimezoneOffset: (minutes: number): number => TimeZoneOffset.fromMinutes(0 - minutes),
};
