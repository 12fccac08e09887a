/*
 * Gathers the whole schedule edit in one form and saves it. The name, target, action, fade, times
 * and repetition all read from and write to the shared edit from useScheduleEdit, so the form
 * keeps no state of its own. Saving goes through withRightDate, then commits the edit, and the
 * result of the commit picks the screen that follows. The same form serves new and existing
 * schedules.
 */
import { observer } from 'mobx-react-lite';
import { isJungDeviceType } from '@/catalogue/deviceTypes';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, VStack } from '@/design-system';
import { isGroupScheduleTargetType } from '@/network/schedules/scheduleTarget';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { NamingInput } from '@/ui/naming/NamingInput';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { GoneScreenView } from '@/ui/results/GoneScreenView';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { Screen } from '@/ui/screen/Screen';
import { testIds } from '@/ui/testIds';
import { ActionSelectionItem } from './ActionSelectionItem';
import { FadeSelectionItem } from './FadeSelectionItem';
import { RepeatSelectionItem } from './RepeatSelectionItem';
import { useScheduleEdit } from './ScheduleEditContext';
import { GroupScheduleTarget, SceneScheduleTarget } from './scheduleTargets';
import { TimeSelectionViewController } from './TimeSelectionViewController';
import { useTargetDevices } from './useTargetDevices';
import { useWithRightDate } from './useWithRightDate';

/** All of a schedule on one page, to look at, to change and to save. */
export const ScheduleSummaryScreen = observer(function ScheduleSummaryScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootScheduleNavigation();
  // Kept whole as well as destructured, because commit is called on it and the fade and repeat
  // rows take it as their store.
  const scheduleEdit = useScheduleEdit();
  const withRightDate = useWithRightDate();
  // The target may be undefined, in which case neither target view nor the action row appears. A
  // scene target has no action row either, since only group targets carry an action to choose.
  const { naming, target, isNew, repeat, schedule } = scheduleEdit;
  // One such device among the target's devices is enough. The warning also needs an empty repeat
  // list, so choosing a single weekday makes it disappear.
  const hasJungDevice = useTargetDevices(target).some(({ type }) => isJungDeviceType(type));
  // This return has to stay below the hooks above, as React needs the same hooks to run on each
  // render. A new edit without a schedule passes, because undefined has no isDeleted.
  if (schedule?.isDeleted) return <GoneScreenView />;
  // The commit sits inside the callback, so nothing is saved until withRightDate calls it.
  const save = () =>
    withRightDate(() => {
      // Has to run before navigating, since its result decides the destination: with an id the
      // progress of that schedule opens, without one the user lands on the schedules tab.
      const scheduleId = scheduleEdit.commit();
      if (scheduleId) navigate('ScheduleProgressScreen', { scheduleId });
      else navigate('Root', { screen: 'TabSchedules' });
    });
  // On Android the confirm button says create or save depending on isNew, while the ios override
  // says save in both cases. A name that isn't unique marks the input as wrong, but the button
  // itself depends on the edit's valid alone.
  const { edit, action_title, time, jung_warning, name_placeholder } = tk.schedule;
  return (
    <Screen
      title={t(isNew ? edit.title_new : edit.title_edit)}
      variant="center-aligned"
      modal={isIOS}
      confirm={{
        label: t(isNew ? tk.common.create : tk.common.save),
        testID: testIds.schedule.creation.next,
        ios: { label: t(tk.common.save), testID: testIds.header.next },
        disabled: !scheduleEdit.valid,
        onPress: save,
      }}
      ScreenOverlayContent={
        hasJungDevice && repeat.length === 0 ? <SnackBarWrapped label={t(jung_warning)} /> : undefined
      }
    >
      <KeyboardAwareScreenScrollView>
        <VStack padding={16}>
          <NamingInput
            autoFocus={false}
            name={naming.name}
            onChangeName={naming.setName}
            placeholder={t(name_placeholder)}
            testID={testIds.schedule.creation.name}
            {...(!naming.hasUniqueName && {
              error: true,
              supportingText: t(tk.common.input.warning_unique),
            })}
          />
        </VStack>
        {target && isGroupScheduleTargetType(target) ? (
          <GroupScheduleTarget groupId={target.groupId} />
        ) : null}
        {target && !isGroupScheduleTargetType(target) ? (
          <SceneScheduleTarget sceneNumber={target.sceneNumber} />
        ) : null}
        <SettingsSection title={t(action_title)}>
          {target && isGroupScheduleTargetType(target) ? <ActionSelectionItem target={target} /> : null}
          <FadeSelectionItem fadeStore={scheduleEdit} />
        </SettingsSection>
        <TimeSelectionViewController title={t(time.title)} {...scheduleEdit.timeSelectionType} />
        <SettingsSection>
          <RepeatSelectionItem repeatStore={scheduleEdit} />
        </SettingsSection>
      </KeyboardAwareScreenScrollView>
    </Screen>
  );
});
