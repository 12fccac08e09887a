/*
 * Shows the times and the repetition of a schedule as rows that can't be edited. A schedule with
 * an end gets two rows joined as a timeline, and one without an end gets a single row with a clock
 * icon. The texts are made here and handed to ScheduleListItem, which places them according to the
 * platform.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import { getMeshTime } from '@/mesh/schedules/registerTime';
import type { Schedule } from '@/network/schedules/Schedule';
import { endTitle, toAdvancedTimeString, toTimeString } from '@/network/schedules/scheduleTexts';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { repeatDescription } from './repeatDescription';
import { timelineRow } from './rowStyles';
import { ScheduleListItem } from './ScheduleListItem';
import { ScheduleTime } from './ScheduleTime';
import { TimesSection } from './TimesSection';

/**
 * Just the two fields that are read, so anything with times and a repetition can be shown, not
 * only a stored schedule.
 */
type Occurrence = Pick<Schedule, 'times' | 'repeat'>;

/** When a schedule runs, and on which days again. */
export const OccuranceDisplay = observerFC<{ store: Occurrence }>('OccuranceDisplay', ({ store }) => {
  const { t } = useTranslation();
  const { start, startAdvanced, end } = store.times;
  const { time, repeat } = tk.schedule;
  // The advanced form of the start is used only without an end; a time span shows plain times on
  // both rows.
  const from = end ? toTimeString(start) : toAdvancedTimeString(start, startAdvanced, t);
  return (
    <>
      <TimesSection title={isIOS ? t(time.title) : undefined} hasEnd={end !== undefined}>
        <ScheduleListItem
          title={t(time.start)}
          description={from}
          icon={end ? undefined : 'ui/time'}
          iOSRightDeatail={startAdvanced ? undefined : <ScheduleTime time={from} />}
          style={end && timelineRow}
        />
        {end ? (
          <ScheduleListItem
            title={endTitle(getMeshTime(start), getMeshTime(end), t)}
            description={toTimeString(end)}
            iOSRightDeatail={<ScheduleTime time={toTimeString(end)} />}
            style={timelineRow}
          />
        ) : null}
      </TimesSection>
      <SettingsSection>
        <ScheduleListItem
          title={t(repeat.title)}
          description={repeatDescription(store.repeat, t)}
          icon="ui/repeat"
        />
      </SettingsSection>
    </>
  );
});
