import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { ScheduleEdit } from '@/network/schedules/ScheduleEdit';
import { fadingDescription } from '@/network/schedules/scheduleTexts';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { testIds } from '@/ui/testIds';
import { ScheduleSummaryListItem } from './ScheduleSummaryListItem';

type FadeStore = Pick<ScheduleEdit, 'fade' | 'customTransition'>;

export const FadeSelectionItem = observerFC<{ fadeStore: FadeStore }>(
  'FadeSelectionItem',
  ({ fadeStore }) => {
    const { t } = useTranslation();
    const { navigate } = useRootScheduleNavigation();
    return (
      <ScheduleSummaryListItem
        title={t(tk.schedule.fading.title)}
        description={fadingDescription(fadeStore.fade, fadeStore.customTransition, t)}
        icon="ui/fade"
        onPress={() => navigate('ScheduleFadeSelectionScreen')}
        testID={testIds.schedule.creation.summary.fade}
      />
    );
  },
);
