/*
 * Fetches a zone's summer-time data from a web service and works out when its offset changes next
 * and to what. The request is made first, `nextChange` then picks the change from the answer, and
 * the result is checked before it goes out. Offsets are counted in minutes throughout.
 */
import type { TimezoneOffsetChange } from './nextTimezoneOffsetChange';

/** What the service says about a zone's current summer time. */
interface ZoneAnswer {
  dst_from: string | null;
  dst_until: string | null;
  /** In seconds. */
  dst_offset: number | null;
  /** As it is now, such as "+02:00" in summer. */
  utc_offset: string;
}

/** Asks a public web service for the next change of a zone's offset. */
export async function askTimeZoneService(
  baseUrl: string,
  date: Date,
  timezone: string,
): Promise<TimezoneOffsetChange | undefined> {
  if (!baseUrl.startsWith('https://')) throw new Error('The time-zone service needs an https address');
  // Each part is encoded by itself, so the slash in "Europe/Berlin" stays a path separator.
  const path = timezone.split('/').map(encodeURIComponent).join('/');
  const response = await fetch(`${baseUrl}/api/timezone/${path}`);
  if (!response.ok) throw new Error(`The time-zone service answered with status ${response.status}`);
  const change = nextChange(await response.json(), date);
  // An offset that `minutesOf` can't read arrives here as NaN rather than as an exception.
  if (change && (Number.isNaN(change.offset) || Number.isNaN(change.at.getTime()))) {
    throw new Error('API returned unknown format');
  }
  return change;
}

function nextChange(answer: ZoneAnswer, date: Date): TimezoneOffsetChange | undefined {
  const { dst_from, dst_until, dst_offset, utc_offset } = answer;
  // Without all three values no change can be named, which isn't an error.
  if (dst_from == null || dst_until == null || dst_offset == null) return undefined;
  const [from, until] = [new Date(dst_from), new Date(dst_until)];
  const now = minutesOf(utc_offset);
  const summer = now + dst_offset / 60;
  if (date < from) return { offset: summer, at: from };
  // With "+02:00" and 3600 seconds, `now` is 120, so the offset from `until` on is 60.
  if (date <= until) return { offset: now - dst_offset / 60, at: until };
  const nextYear = new Date(from);
  nextYear.setUTCFullYear(from.getUTCFullYear() + 1);
  return { offset: summer, at: nextYear };
}

/**
 * The sign covers the minutes too: "-03:30" gives -210. Text of another form gives NaN.
 */
function minutesOf(offset: string): number {
  const [, sign, hours, minutes] = /^([+-])(\d\d):(\d\d)$/.exec(offset) ?? [];
  return (Number(hours) * 60 + Number(minutes)) * (sign === '-' ? -1 : 1);
}
