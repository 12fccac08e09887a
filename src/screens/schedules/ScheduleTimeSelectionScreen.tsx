/*
 * Is the step of the schedule flow that sets the times. The time rows write straight into the
 * shared edit, so this screen only checks validity and moves on.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { nextButton } from './nextButton';
import { useScheduleEdit } from './ScheduleEditContext';
import { TimeSelectionViewController } from './TimeSelectionViewController';

export const ScheduleTimeSelectionScreen = observer(function ScheduleTimeSelectionScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootScheduleNavigation();
  // Both values come from the observed edit, so the button follows while times are being picked.
  const { isTimeValid, timeSelectionType } = useScheduleEdit();
  return (
    <Screen
      title={t(tk.schedule.time.title)}
      variant="center-aligned"
      modal={isIOS}
      confirm={{
        ...nextButton(t),
        disabled: !isTimeValid,
        // Passes no scheduleId, so the summary carries on with the edit already under way.
        onPress: () => navigate('ScheduleSummaryScreen'),
      }}
    >
      <ScreenScrollView>
        <TimeSelectionViewController {...timeSelectionType} />
      </ScreenScrollView>
    </Screen>
  );
});
