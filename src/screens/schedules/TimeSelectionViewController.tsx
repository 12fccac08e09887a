/*
 * Picks the rows for the kind of time selection in the edit. A start with an end gets two rows on
 * a timeline, any other kind a single row for its start. The rows write to the start and end
 * stores they are given, so nothing is kept here.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isAndroid, observerFC } from '@/design-system';
import type { TimeSelectionType } from '@/network/schedules/ScheduleEdit';
import { endTitle } from '@/network/schedules/scheduleTexts';
import { LeadingIcon } from '@/ui/lists/CardListItemIcon';
import { testIds } from '@/ui/testIds';
import { timelineRow } from './rowStyles';
import { TimeSelectionItem } from './TimeSelectionItem';
import { TimesSection } from './TimesSection';

/**
 * Indexed below by the selection's type, so each kind without an end needs a text under the same
 * key.
 */
const texts = tk.schedule.time;
const ids = testIds.schedule.time;

/** When a schedule begins, and when it ends if it can. */
export const TimeSelectionViewController = observerFC<TimeSelectionType & { title?: string }>(
  'TimeSelectionVC',
  ({ title, ...selection }) => {
    const { t } = useTranslation();
    // Narrows the union as well: selection.end may be used only after this branch has returned.
    if (selection.type !== 'start-end') {
      return (
        <TimesSection title={title} hasEnd={false}>
          <TimeSelectionItem
            timeStore={selection.start}
            primary={t(texts[selection.type])}
            leftDetail={isAndroid ? <LeadingIcon kind="ui/time" /> : undefined}
            testID={ids.start}
          />
        </TimesSection>
      );
    }
    // The end is optional, so it can be switched off while the start can't. Its title is worked
    // out from both times and therefore changes when either of them does.
    return (
      <TimesSection title={title} hasEnd>
        <TimeSelectionItem
          timeStore={selection.start}
          primary={t(texts.start)}
          testID={ids.start}
          style={timelineRow}
        />
        <TimeSelectionItem
          timeStore={selection.end}
          optional
          primary={endTitle(selection.start.time, selection.end.time, t)}
          testID={ids.end}
          style={timelineRow}
        />
      </TimesSection>
    );
  },
);
