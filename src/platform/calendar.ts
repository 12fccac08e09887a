import { getCalendars } from 'expo-localization';

/** How the phone's owner counts days and hours. */
export interface PhoneCalendar {
  /** 1 is Sunday, 7 is Saturday. */
  firstWeekday: number | null;
  /** An IANA name, such as "Europe/Berlin". */
  timeZone: string | null;
  uses24hourClock: boolean | null;
}

export const phoneCalendar = (): PhoneCalendar => getCalendars()[0];
