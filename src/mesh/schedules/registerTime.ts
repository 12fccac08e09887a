import { CalendarDateTime, Time } from '@internationalized/date';
import { Result } from 'effect';
import {
  EveryDay,
  EveryDayOfWeek,
  EveryFifteenMinutes,
  EveryFifteenSeconds,
  EveryHour,
  EveryMinute,
  EveryMonthByAll,
  EverySecond,
  EveryTwentyMinutes,
  EveryTwentySeconds,
  EveryYear,
  parseScheduleRegisterTime,
  type ScheduleRegisterTime,
} from '../formats/scheduleRegister';
import { type DayOfWeek, daysOfWeekToBitfield, monthsOfYear, monthsToBitfield } from './daysOfWeek';
import { NetworkDateTime, NetworkTime } from './networkTime';

/** The register time of a date-time, or of its time of day on the given days of every week. */
export function fromTimeAndRepeat(
  { year, month, day, hour, minute, second }: CalendarDateTime,
  repeat: readonly DayOfWeek[],
): ScheduleRegisterTime {
  const date =
    repeat.length === 0
      ? {
          year: year % 100,
          month: monthsToBitfield([month]),
          day,
          dayOfWeek: EveryDayOfWeek,
        }
      : {
          year: EveryYear,
          month: EveryMonthByAll,
          day: EveryDay,
          dayOfWeek: daysOfWeekToBitfield(repeat),
        };
  return parseScheduleRegisterTime({ ...date, hour, minute, second });
}

export type Recurrence = 'weekly' | 'one-off' | 'other';

const REPEATING_MINUTES = [EveryMinute, EveryFifteenMinutes, EveryTwentyMinutes];
const REPEATING_SECONDS = [EverySecond, EveryFifteenSeconds, EveryTwentySeconds];

export function getRecurrence(time: ScheduleRegisterTime): Recurrence {
  if (time.year === EveryYear) {
    const isWeekly = time.month === EveryMonthByAll && time.day === EveryDay && time.dayOfWeek !== 0;
    return isWeekly ? 'weekly' : 'other';
  }
  const repeats =
    monthsOfYear(time.month).length !== 1 ||
    time.day === EveryDay ||
    time.hour === EveryHour ||
    REPEATING_MINUTES.includes(time.minute) ||
    REPEATING_SECONDS.includes(time.second);
  return repeats ? 'other' : 'one-off';
}

/** The last of the times that special hours, minutes and seconds stand for. */
export const lastTimeOfDay = (time: ScheduleRegisterTime): ScheduleRegisterTime => ({
  ...time,
  hour: Math.min(time.hour, 23),
  minute: Math.min(time.minute, 59),
  second: Math.min(time.second, 59),
});

/** The date-time of a one-off register, else the time of day at which it repeats, as the failure side. */
export function getRecurringTimeOrDateTime(
  time: ScheduleRegisterTime,
): Result.Result<NetworkDateTime, NetworkTime> {
  const { year, month, day, hour, minute, second } = time;
  switch (getRecurrence(time)) {
    case 'weekly':
      return Result.fail(NetworkTime(new Time(hour, minute, second)));
    case 'other':
      return Result.fail(NetworkTime(new Time()));
    case 'one-off': {
      const [onlyMonth = 1] = monthsOfYear(month);
      const dateTime = new CalendarDateTime(2000 + year, onlyMonth, day, hour, minute, second);
      return Result.succeed(NetworkDateTime(dateTime));
    }
  }
}

/** A network time, which comes with the phone's own when the two clocks differ. */
export type TimeOnBothClocks = Result.Result<{ localTime: Time; meshTime: NetworkTime }, NetworkTime>;

export const getMeshTime: (time: TimeOnBothClocks) => NetworkTime = Result.match({
  onFailure: (time: NetworkTime) => time,
  onSuccess: ({ meshTime }: { meshTime: NetworkTime }) => meshTime,
});
