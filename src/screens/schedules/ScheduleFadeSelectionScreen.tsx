/*
 * Offers three ways of fading and writes the pressed one straight into the shared schedule edit.
 * There is no local state and no confirm button, so leaving the page neither saves nor discards
 * anything. Choosing the custom fade also brings up CustomFadeView, which works on the same edit.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { secondsToLabel } from '@/network/schedules/scheduleTexts';
import { ChoiceCell } from '@/ui/lists/ChoiceCell';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { Screen } from '@/ui/screen/Screen';
import { testIds } from '@/ui/testIds';
import { CustomFadeView } from './CustomFadeView';
import { useScheduleEdit } from './ScheduleEditContext';

/** How softly a schedule changes the light. Each change counts at once. */
export const ScheduleFadeSelectionScreen = observer(function ScheduleFadeSelectionScreen() {
  const { t } = useTranslation();
  // The selected row, the seconds and the custom view are read from this one object, so they can't
  // disagree. The custom row shows its seconds even while another fade is selected.
  const scheduleEdit = useScheduleEdit();
  return (
    <Screen title={t(tk.schedule.fading_title)} variant="center-aligned" modal={isIOS}>
      <KeyboardAwareScreenScrollView>
        <SettingsSection>
          {(['instant', 'smooth', 'custom'] as const).map((fade) => (
            <ChoiceCell
              key={fade}
              primary={t(tk.schedule.fading[fade])}
              secondary={fade === 'custom' ? secondsToLabel(scheduleEdit.fadeSeconds, t) : undefined}
              isSelected={scheduleEdit.fade === fade}
              onPress={() => scheduleEdit.onSetFade(fade)}
              testID={testIds.schedule.fade.option}
            />
          ))}
        </SettingsSection>
        {scheduleEdit.fade === 'custom' ? <CustomFadeView scheduleEdit={scheduleEdit} /> : null}
      </KeyboardAwareScreenScrollView>
    </Screen>
  );
});
