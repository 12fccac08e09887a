import { fromAbsolute } from '@internationalized/date';
import { os } from '@/platform/os';
import { buildSettings } from '../environment/buildSettings';
import { askTimeZoneService } from './timeZoneService';

export interface TimezoneOffsetChange {
  /** Local time ahead of UTC from then on, in minutes. */
  offset: number;
  at: Date;
}

const MINUTE = 60_000;
/** Shorter than any summer time and any pause in one. */
const STEP = 7 * 24 * 60 * MINUTE;
/** More than a year: the clocks of a zone that has summer time change within it. */
const STEPS = 60;

/** Android 8 brought the first complete time-zone data. */
const knowsTimeZones = (): boolean => os.name === 'ios' || os.version >= 26;

/** When the clocks of a time zone are put forward or back next; nothing when they aren't. */
export async function nextTimezoneOffsetChange(
  date: Date,
  timezone: string,
): Promise<TimezoneOffsetChange | undefined> {
  const { timeZoneServiceUrl } = buildSettings;
  if (timeZoneServiceUrl && !knowsTimeZones()) return askTimeZoneService(timeZoneServiceUrl, date, timezone);
  return searchNextChange(date.getTime(), timezone);
}

function searchNextChange(start: number, timezone: string): TimezoneOffsetChange | undefined {
  const offsetAt = (time: number) => fromAbsolute(time, timezone).offset;
  const current = offsetAt(start);
  const steps = Array.from({ length: STEPS }, (_, index) => start + (index + 1) * STEP);
  const firstAfter = steps.find((time) => offsetAt(time) !== current);
  if (firstAfter === undefined) return undefined;

  let [before, after] = [firstAfter - STEP, firstAfter];
  while (after - before > 1) {
    const middle = Math.floor((before + after) / 2);
    if (offsetAt(middle) === current) before = middle;
    else after = middle;
  }
  return { offset: offsetAt(after) / MINUTE, at: new Date(after) };
}
