/*
 * Shows one schedule read-only: its target, action, fade and times, with header buttons for it and
 * a state indicator beside its name. Whether the schedule is over decides what else appears, since
 * only one that isn't over has its process and its problems shown. The state indicator and the
 * toast's retry both lead to the same progress screen.
 */
import { View } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, HStack, isIOS } from '@/design-system';
import { fadingDescription } from '@/network/schedules/scheduleTexts';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { schedulePage } from '@/ui/navigation/pagesAbout';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { AppBarContent } from '@/ui/screen/AppBarContent';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { ScreenWithCustomAppBar } from '@/ui/screen/ScreenWithCustomAppBar';
import { testIds } from '@/ui/testIds';
import { ScheduleState } from '../home/lists/ScheduleState';
import { actionText } from './actionText';
import { HeaderButtonsScheduleViewController } from './HeaderButtonsScheduleViewController';
import { OccuranceDisplay } from './OccuranceDisplay';
import { ScheduleListItem } from './ScheduleListItem';
import { ScheduleProblemsToastViewController } from './ScheduleProblemsToastViewController';
import { ScheduleProblemsViewController } from './ScheduleProblemsViewController';
import { ScheduleTargetView } from './ScheduleTargetView';

/**
 * Lets the title take the width that the state indicator leaves over, which keeps the indicator at
 * the end of the row.
 */
const filling = createViewStyle({ flex: 1 });

/** One schedule: what it does, when, and whether all its devices know. */
export const ScheduleScreen = schedulePage('ScheduleScreen', ({ schedule }) => {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const { name, target, fade, transitionTime } = schedule;
  // A schedule that is over counts as having no process even if it still holds one. The overlay
  // then falls back to the plain network toast, just as it does for a schedule whose process has
  // been cleared.
  const process = schedule.isOver ? undefined : schedule.process;
  // The progress screen lives inside the nested schedule flow, so the navigation names the flow
  // first and the screen within it. Only the id travels along, not the schedule itself.
  const openProgress = () =>
    navigate('RootScheduleScreen', { screen: 'ScheduleProgressScreen', params: { scheduleId: schedule.id } });
  const { action_title, fading_title } = tk.schedule;
  // The name is passed twice, once for the collapsed bar and once for the expanded content. The
  // section carries its title on iOS only, while the action row inside it shows the same text on
  // both platforms.
  return (
    <ScreenWithCustomAppBar
      testID={testIds.schedule.container}
      collapsedTitle={name}
      headerRight={<HeaderButtonsScheduleViewController schedule={schedule} />}
      AppBarContent={
        <HStack spacing={16} alignItems="center">
          <View style={filling}>
            <AppBarContent title={name} />
          </View>
          <ScheduleState schedule={schedule} onPress={openProgress} />
        </HStack>
      }
      ScreenOverlayContent={
        process ? (
          <ScheduleProblemsToastViewController scheduleProcess={process} onRetry={openProgress} />
        ) : (
          <NetworkToastViewController />
        )
      }
    >
      <ScreenScrollView>
        <ScheduleTargetView target={target} />
        <SettingsSection title={isIOS ? t(action_title) : undefined}>
          <ScheduleListItem
            icon="modules/circledIO"
            title={t(action_title)}
            description={t(actionText(target))}
          />
          <ScheduleListItem
            icon="ui/fade"
            title={t(fading_title)}
            description={fadingDescription(fade, transitionTime, t)}
          />
        </SettingsSection>
        <OccuranceDisplay store={schedule} />
        {schedule.isOver ? null : <ScheduleProblemsViewController schedule={schedule} />}
      </ScreenScrollView>
    </ScreenWithCustomAppBar>
  );
});
