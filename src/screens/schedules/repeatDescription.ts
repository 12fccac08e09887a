import type { Translate } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import type { DayOfWeek } from '@/mesh/schedules/daysOfWeek';
import { repeatLabel } from '../home/lists/repeatLabel';

/** On which days a schedule repeats, if it does. */
export const repeatDescription = (days: readonly DayOfWeek[], t: Translate): string =>
  days.length === 0 ? t(tk.schedule.repeat.never) : repeatLabel(days, t);
