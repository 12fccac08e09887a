import { fromAbsolute } from '@internationalized/date';
import { Data, Effect } from 'effect';
import once from 'lodash/once';
import type { DayOfWeek } from '@/mesh/schedules/daysOfWeek';
import { phoneCalendar } from '@/platform/calendar';
import { DeviceTimezone } from '../time/deviceTime';
import { knownTimezone } from '../time/knownTimezone';
import { nextTimezoneOffsetChange, type TimezoneOffsetChange } from '../time/nextTimezoneOffsetChange';
import { getTaiTimeSinceEpoch, getTaiUTCDeltaMs, getUnixTime } from '../time/taiTime';

/** The phone counts weekdays from 1, Sunday. */
const WEEKDAYS: readonly DayOfWeek[] = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
];

export class TimezoneOffsetChangeError extends Data.TaggedError('TimezoneOffsetChange')<{
  cause: unknown;
}> {}

/** No change of the offset is known. */
export class ZoneKeepsOffsetError extends Error {
  constructor(timezone: string) {
    super(`${timezone} keeps its offset`);
  }
}

// Read once, but not while the app starts: a browser takes long to open its calendar.
const readClockForm = once(() => phoneCalendar().uses24hourClock ?? false);

export const timeService = {
  getFirstDayOfWeek: (): DayOfWeek | undefined => WEEKDAYS[(phoneCalendar().firstWeekday ?? 1) - 1],
  getCurrentTimezone: (): DeviceTimezone =>
    DeviceTimezone(knownTimezone(phoneCalendar().timeZone ?? 'Europe/Berlin')),
  /** Minutes ahead of UTC. On phones, dates may keep the offset that they had when the app started. */
  getTimezoneOffset: (date = new Date()): number =>
    fromAbsolute(date.getTime(), timeService.getCurrentTimezone()).offset / 60_000,
  getTaiTimeSinceEpoch,
  getTaiUTCDeltaMs,
  getUnixTime,
  /** Fails, too, when no change is known. */
  nextTimezoneOffsetChange: (
    date: Date,
    timezone: string,
  ): Effect.Effect<TimezoneOffsetChange, TimezoneOffsetChangeError> =>
    Effect.tryPromise({
      try: async () => {
        const change = await nextTimezoneOffsetChange(date, timezone);
        if (!change) throw new ZoneKeepsOffsetError(timezone);
        return change;
      },
      catch: (cause) => new TimezoneOffsetChangeError({ cause }),
    }),
  get uses24hourClock(): boolean {
    return readClockForm();
  },
};
