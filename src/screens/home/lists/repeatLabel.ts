import { listText } from '@/core/translation/listText';
import type { Translate } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import type { DayOfWeek } from '@/mesh/schedules/daysOfWeek';

/** On which days something repeats: the more of them, the shorter their names. */
export function repeatLabel(days: readonly DayOfWeek[], t: Translate): string {
  const { everyday, abbreviations, days: names } = tk.schedule.repeat;
  if (days.length === 7) return t(everyday);
  return listText(days.map((day) => t((days.length > 2 ? abbreviations : names)[day])));
}
