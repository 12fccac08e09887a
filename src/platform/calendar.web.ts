import type { PhoneCalendar } from './calendar';

export type { PhoneCalendar } from './calendar';

/** Not yet in the language's own types. */
interface WeekInfo {
  /** 1 is Monday, 7 is Sunday. */
  firstDay: number;
}
type LocaleWithWeek = Intl.Locale & { getWeekInfo?(): WeekInfo; weekInfo?: WeekInfo };

export function phoneCalendar(): PhoneCalendar {
  const locale: LocaleWithWeek = new Intl.Locale(navigator.language);
  const firstDay = (locale.getWeekInfo?.() ?? locale.weekInfo)?.firstDay;
  const { timeZone, hourCycle } = new Intl.DateTimeFormat(navigator.language, {
    hour: 'numeric',
  }).resolvedOptions();
  return {
    firstWeekday: firstDay === undefined ? null : (firstDay % 7) + 1,
    timeZone,
    uses24hourClock: hourCycle ? hourCycle.startsWith('h2') : null,
  };
}
