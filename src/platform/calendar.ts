import { getLocalTimeZone } from '@internationalized/date';
import { getCalendars } from 'expo-localization';

// Dates may keep the offset that they have now for long, also on a journey. The library asks them for that of the zone
// which it meets here, and computes those of all others.
getLocalTimeZone();

/** How the phone's owner counts days and hours. */
export interface PhoneCalendar {
  /** 1 is Sunday, 7 is Saturday. */
  firstWeekday: number | null;
  /** An IANA name, such as "Europe/Berlin". */
  timeZone: string | null;
  uses24hourClock: boolean | null;
}

export const phoneCalendar = (): PhoneCalendar => getCalendars()[0];
