import { phoneLanguages } from '@/simulator/phone/languages';
import type { PhoneCalendar } from './calendar';

export type { PhoneCalendar } from './calendar';

/** Not yet in the language's own types. */
interface WeekInfo {
  /** 1 is Monday, 7 is Sunday. */
  firstDay: number;
}
type LocaleWithWeek = Intl.Locale & { getWeekInfo?(): WeekInfo; weekInfo?: WeekInfo };

/** Each answer is looked up when somebody wants it: together they take a browser longer than drawing a page. */
const calendar: PhoneCalendar = {
  get firstWeekday() {
    const [locale]: LocaleWithWeek[] = phoneLanguages();
    const firstDay = (locale?.getWeekInfo?.() ?? locale?.weekInfo)?.firstDay;
    return firstDay === undefined ? null : (firstDay % 7) + 1;
  },
  get timeZone() {
    return new Intl.DateTimeFormat().resolvedOptions().timeZone;
  },
  get uses24hourClock() {
    const { hourCycle } = new Intl.DateTimeFormat(phoneLanguages()[0], {
      hour: 'numeric',
    }).resolvedOptions();
    return hourCycle ? hourCycle.startsWith('h2') : null;
  },
};

export const phoneCalendar = (): PhoneCalendar => calendar;
