/*
 * Shows the repetition in the summary of a schedule and leads to the page where days are chosen.
 * The row and the switch share one store: its text comes from the repeated days, and the switch is
 * on while at least one of them is stored.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { testIds } from '@/ui/testIds';
import { ControlledSwitch } from '../home/lists/ControlledSwitch';
import { repeatDescription } from './repeatDescription';
import { ScheduleSummaryListItem } from './ScheduleSummaryListItem';
import { type RepeatStore, useRepeatSelection } from './useRepeatSelection';

export const RepeatSelectionItem = observerFC<{ repeatStore: RepeatStore }>(
  'RepeatSelectionItem',
  ({ repeatStore }) => {
    const { t } = useTranslation();
    const { navigate } = useRootScheduleNavigation();
    const selection = useRepeatSelection(repeatStore);
    // The switch can't turn on by itself, since no day is known yet. Pressed while off it opens
    // the page, and pressed while on it clears the days.
    const chooseDays = () => navigate('ScheduleRepeatSelectionScreen');
    const title = t(tk.schedule.repeat.title);
    return (
      <ScheduleSummaryListItem
        title={title}
        description={repeatDescription(repeatStore.repeat, t)}
        icon="ui/repeat"
        androidRightDetail={
          <ControlledSwitch
            value={selection.hasDays}
            onPress={selection.hasDays ? () => selection.clearFlags() : chooseDays}
            aria-label={title}
          />
        }
        onPress={chooseDays}
        testID={testIds.schedule.creation.summary.repeat}
      />
    );
  },
);
