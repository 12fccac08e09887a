/*
 * Shows the days of the week as rows to tick, and stores each tick in the shared schedule edit.
 * The row and its checkbox call the same toggle, so both presses have one effect. The order of the
 * rows is that of the map in the selection.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Checkbox, isIOS } from '@/design-system';
import type { DayOfWeek } from '@/mesh/schedules/daysOfWeek';
import { SectionCell, SettingsSection } from '@/ui/lists/settingsSections';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { testIds } from '@/ui/testIds';
import { scheduleRow } from './rowStyles';
import { useScheduleEdit } from './ScheduleEditContext';
import { useRepeatSelection } from './useRepeatSelection';

/** On which days a schedule repeats. Each change counts at once. */
export const ScheduleRepeatSelectionScreen = observer(function ScheduleRepeatSelectionScreen() {
  const { t } = useTranslation();
  // The schedule edit serves as the store of the selection, so no confirm button is needed.
  const selection = useRepeatSelection(useScheduleEdit());
  const toggle = (day: DayOfWeek) => {
    selection.toggleDay(day);
    // Must follow toggleDay, since it passes on the edited week as a whole. With Monday and Friday
    // ticked, a press on Monday commits a list of just Friday; unticking the last day commits an
    // empty list.
    selection.commitEdit();
  };
  return (
    <Screen title={t(tk.schedule.repeat.title)} variant="center-aligned" modal={isIOS}>
      <ScreenScrollView>
        <SettingsSection>
          {[...selection.daysOfWeekEdit].map(([day, isChosen]) => (
            <SectionCell
              key={day}
              primary={t(tk.schedule.repeat.days[day])}
              rightDetail={<Checkbox value={isChosen} onPress={() => toggle(day)} />}
              onPress={() => toggle(day)}
              testID={testIds.schedule.repeat.option}
              style={scheduleRow}
            />
          ))}
        </SettingsSection>
      </ScreenScrollView>
    </Screen>
  );
});
