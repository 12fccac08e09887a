import type { Translate } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import { testIds } from '@/ui/testIds';

/** Leads to the next step of a new schedule. */
export const nextButton = (t: Translate) => ({
  label: t(tk.common.next),
  testID: testIds.schedule.creation.next,
  ios: { testID: testIds.header.next },
});
